export { FilterPriceScreen, FilterPriceScreen as default } from "./FilterPriceScreen";
