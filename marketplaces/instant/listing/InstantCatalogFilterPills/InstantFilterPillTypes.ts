/** The first three are the server's; the others always stand before them. */
export const InstantFilterPillTypes = {
  SINGLE: "single",
  DROPDOWN: "dropdown",
  PRICE: "price",
  FILTER: "filter_pill",
  SORT: "sort_pill",
} as const;
