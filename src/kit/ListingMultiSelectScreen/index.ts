export { ListingMultiSelectScreen as default } from "./ListingMultiSelectScreen";
