import type { GiftCardCategory } from "../GiftCardData";

const nameOf = ({ category_name: name = "" }: GiftCardCategory) => name;
const isLatin = (category: GiftCardCategory) => /^[a-z]/i.test(nameOf(category));

/** Those whose name holds the query, in the catalog's order; without one all of them by name, Latin ones first. */
export function findCategories(
  categories: readonly GiftCardCategory[],
  query: string,
): readonly GiftCardCategory[] {
  if (query) {
    const wanted = query.toLowerCase();
    return categories.filter((category) => nameOf(category).toLowerCase().includes(wanted));
  }
  return [...categories].sort(
    (one, other) => Number(isLatin(other)) - Number(isLatin(one)) || nameOf(one).localeCompare(nameOf(other)),
  );
}
