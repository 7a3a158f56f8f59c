export { ExternalWishlistView } from "./ExternalWishlistView";
