export {
  WishlistSelectScreen,
  WishlistSelectScreen as default,
  type WishlistSelectScreenProps,
} from "./WishlistSelectScreen";
