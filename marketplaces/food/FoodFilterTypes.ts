/** The kinds of search options that a food listing offers. */
export const FoodFilterTypes = Object.freeze({
  SORT: "sort",
  MULTI_SELECT: "multiselect",
  RADIO: "radio",
  NAVPILL: "navpill",
});
