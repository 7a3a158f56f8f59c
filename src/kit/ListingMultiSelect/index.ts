export { ListingMultiSelect, type ListingMultiSelectProps } from "./ListingMultiSelect";
