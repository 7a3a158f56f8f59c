export { FiltersScreen, FiltersScreen as default, type FiltersScreenProps } from "./FiltersScreen";
