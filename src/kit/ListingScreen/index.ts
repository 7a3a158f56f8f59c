export { ListingScreen as default } from "./ListingScreen";
