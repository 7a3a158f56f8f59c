export { GroceryFilterSortOptions, SORT_BY } from "./GroceryFilterSortOptions";
