export { FilterCategoryScreen, FilterCategoryScreen as default } from "./FilterCategoryScreen";
