import { names } from "../store/names";

export const WishlistActionTypes = names("WISHLISTS_GET");

export const WishlistActions = {
  getWishlists: () => ({ type: WishlistActionTypes.WISHLISTS_GET }),
};
