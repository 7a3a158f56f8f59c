import { present } from "../../utils/present";
import type { Nationality, NationalityList } from "../CustomerService";

/** A country, or the name of the section that begins. */
export type NationalityRow = { key: string; header?: string; country?: Nationality };

const section = (header: string, countries: NationalityList["countries"]): NationalityRow[] => {
  const rows = present(countries).map((country) => ({ key: `${header} ${country.countryCode}`, country }));
  return rows.length ? [{ key: header, header }, ...rows] : [];
};

/** While the customer searches, all countries are searched once, the often chosen ones among them. */
export function nationalityRows(list: NationalityList | null, search: string): NationalityRow[] {
  const wanted = search.trim().toLowerCase();
  if (!wanted) {
    return [
      ...section("nationality_frequently_selected", list?.frequentlyUsed),
      ...section("other_nationalities", list?.countries),
    ];
  }
  const found = present(list?.countries).filter(({ name }) => name?.toLowerCase().includes(wanted));
  return section("nationality_search_results", found);
}
