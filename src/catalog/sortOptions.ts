import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import type { CatalogSearchQuery } from "./CatalogPageData";

export const SortValues = Object.freeze({ POPULARITY: "popularity", DESC: "desc", ASC: "asc" });

type SortValue = (typeof SortValues)[keyof typeof SortValues];
type Sort = NonNullable<CatalogSearchQuery["sort"]>;

export interface SortOption {
  id: string;
  /** The key that goes into the search. */
  by: string;
  value: SortValue;
  name: string;
}

const { POPULARITY, DESC, ASC } = SortValues;

const option = (by: string, value: SortValue, name: string): SortOption => ({
  id: `${by}_${value}`,
  by,
  value,
  name,
});

const priceOptions = () => [
  option("price", DESC, I18n.t("price_high_low")),
  option("price", ASC, I18n.t("price_low_high")),
];

/** The orders that the selected marketplace offers for its listings. */
export function getSortOptions(): SortOption[] {
  const popularity = { id: POPULARITY, by: POPULARITY, value: POPULARITY, name: I18n.t("popularity") };
  const isZarn = Marketplace.isZarn();
  return [
    popularity,
    ...(Marketplace.isFood() ? [option("delivery_time", ASC, I18n.t("food_delivery_time"))] : []),
    ...priceOptions(),
    ...(isZarn ? [option("new_arrivals", DESC, I18n.t("new_arrivals"))] : []),
    ...(isZarn ? [option("best_rating", DESC, I18n.t("best_rated"))] : []),
  ];
}

export const getGrocerySortOptions = priceOptions;

/** What a search holds once the option is chosen. Popularity has no direction. */
export const sortOf = ({ by, value }: SortOption): Sort =>
  value === POPULARITY ? { by } : { by, dir: value };

/** The option that a search is sorted by. */
export const sortIdOf = (sort: Sort | null | undefined): string | undefined =>
  sort?.by === POPULARITY ? POPULARITY : sort?.by && `${sort.by}_${sort.dir}`;
