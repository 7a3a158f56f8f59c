export {
  WishlistItemOptionsScreen,
  WishlistItemOptionsScreen as default,
  type WishlistItemOptionsScreenProps,
} from "./WishlistItemOptionsScreen";
