export { EmptyWishlist } from "./EmptyWishlist";
export { WishlistPage } from "./WishlistPage";
