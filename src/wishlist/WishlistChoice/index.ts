export { WishlistChoice } from "./WishlistChoice";
