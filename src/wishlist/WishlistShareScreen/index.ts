export {
  WishlistShareScreen,
  WishlistShareScreen as default,
  type WishlistShareScreenProps,
} from "./WishlistShareScreen";
