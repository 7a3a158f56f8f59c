export { Favourite } from "./Favourite";
export type { FavouriteProps } from "./FavouriteProps";
