export {
  WishlistManageOptionsScreen,
  WishlistManageOptionsScreen as default,
  type WishlistManageOptionsScreenProps,
} from "./WishlistManageOptionsScreen";
