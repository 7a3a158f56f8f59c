export {
  WishlistManageScreen,
  WishlistManageScreen as default,
  type WishlistManageScreenProps,
} from "./WishlistManageScreen";
