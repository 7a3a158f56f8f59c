export {
  ListingMultiSelectScreen as default,
  type ListingMultiSelectScreenProps,
} from "./ListingMultiSelectScreen";
