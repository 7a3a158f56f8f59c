export { Favourite } from "./Favourite";
export type { FavouriteProps } from "./FavouriteProps";
export { openWishlists } from "./openWishlists";
