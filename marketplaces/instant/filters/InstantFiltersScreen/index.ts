export { InstantFiltersScreen as default, type InstantFiltersScreenProps } from "./InstantFiltersScreen";
