export { WishlistScreen, WishlistScreen as default, type WishlistScreenProps } from "./WishlistScreen";
