export { SearchListItem, type SearchListItemProps } from "./SearchListItem";
