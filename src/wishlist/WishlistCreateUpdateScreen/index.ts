export {
  WishlistCreateUpdateScreen,
  WishlistCreateUpdateScreen as default,
  type WishlistCreateUpdateScreenProps,
} from "./WishlistCreateUpdateScreen";
