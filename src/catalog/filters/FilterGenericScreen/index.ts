export { FilterGenericScreen, FilterGenericScreen as default } from "./FilterGenericScreen";
