export { FilterBrandScreen, FilterBrandScreen as default } from "./FilterBrandScreen";
