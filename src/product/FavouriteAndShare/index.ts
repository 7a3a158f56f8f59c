export { FavouriteAndShare } from "./FavouriteAndShare";
