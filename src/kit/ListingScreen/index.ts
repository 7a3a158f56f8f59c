export { ListingScreen as default, type ListingScreenProps } from "./ListingScreen";
