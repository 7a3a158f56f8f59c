export { WishlistItem } from "./WishlistItem";
