export { FilterListItem } from "./FilterListItem";
