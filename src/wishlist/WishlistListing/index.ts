export { WishlistListing, type WishlistListingProps } from "./WishlistListing";
