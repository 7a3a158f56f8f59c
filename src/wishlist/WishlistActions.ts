/*
 * Builds the actions by which wishlists are fetched and changed. A request is one action with its
 * data and the caller's callbacks; its outcome is another, of a `_SUCCESS` or `_FAILURE` type.
 * Each success action carries `wishlistsData`, whatever the change was, so all of them can be
 * handled alike. The functions only return objects and send nothing themselves.
 */
import { names } from "../store/names";
import type { ItemsRequest, MoveRequest, WishlistData, WishlistRequest } from "./WishlistService";

/**
 * Creating, updating and deleting have no `_FAILURE` type, so among these actions only their
 * `onFailure` callback can tell of a failure.
 */
export const WishlistActionTypes = names(
  "WISHLIST_GET",
  "WISHLIST_GET_SUCCESS",
  "WISHLIST_GET_FAILURE",
  "WISHLIST_ADD_ITEM",
  "WISHLIST_ADD_ITEM_SUCCESS",
  "WISHLIST_ADD_ITEM_FAILURE",
  "WISHLIST_REMOVE_ITEM",
  "WISHLIST_REMOVE_ITEM_SUCCESS",
  "WISHLIST_REMOVE_ITEM_FAILURE",
  "WISHLIST_MOVE",
  "WISHLIST_MOVE_SUCCESS",
  "WISHLIST_MOVE_FAILURE",
  "WISHLIST_CREATE",
  "WISHLIST_CREATE_SUCCESS",
  "WISHLIST_UPDATE",
  "WISHLIST_UPDATE_SUCCESS",
  "WISHLIST_DELETE",
  "WISHLIST_DELETE_SUCCESS",
  "WISHLIST_EMPTY",
  "WISHLIST_EMPTY_SUCCESS",
  "WISHLIST_EMPTY_FAILURE",
  "WISHLIST_CLEAR",
);

const Types = WishlistActionTypes;

/** Gets all lists as they are after the change. */
type OnSuccess = (wishlistsData: WishlistData) => void;
/**
 * Is told no reason: the one text about a failure travels in `getWishlistFailure`.
 */
type OnFailure = () => void;

/** `isWishlistManageScreen` is true for the sheet that shows the lists of a product: it waits for the answer. */
export const WishlistActions = {
  // A callback that is left out is still in the action, as undefined, so it has to be checked
  // before it is called.
  getWishlists: (onSuccess?: OnSuccess, onFailure?: OnFailure) => ({
    type: Types.WISHLIST_GET,
    onSuccess,
    onFailure,
  }),
  // The flag has no default and stands before the callbacks, so each caller has to decide about
  // it.
  addItemToWishlist: (
    data: ItemsRequest,
    isWishlistManageScreen: boolean,
    onSuccess?: OnSuccess,
    onFailure?: OnFailure,
  ) => ({ type: Types.WISHLIST_ADD_ITEM, data, isWishlistManageScreen, onSuccess, onFailure }),
  removeItemFromWishlist: (
    data: ItemsRequest,
    isWishlistManageScreen: boolean,
    onSuccess?: OnSuccess,
    onFailure?: OnFailure,
  ) => ({ type: Types.WISHLIST_REMOVE_ITEM, data, isWishlistManageScreen, onSuccess, onFailure }),
  // One action for the whole move, not a removal and an addition, so there is one outcome and one
  // pair of callbacks.
  moveToWishlists: (
    data: MoveRequest,
    isWishlistManageScreen: boolean,
    onSuccess?: OnSuccess,
    onFailure?: OnFailure,
  ) => ({ type: Types.WISHLIST_MOVE, data, isWishlistManageScreen, onSuccess, onFailure }),
  // Takes no `wishlistCode`, unlike `updateWishlist`, as the list doesn't exist yet.
  createWishlist: (wishlistData: WishlistRequest, onSuccess?: OnSuccess, onFailure?: OnFailure) => ({
    type: Types.WISHLIST_CREATE,
    wishlistData,
    onSuccess,
    onFailure,
  }),
  updateWishlist: (
    wishlistCode: string,
    wishlistData: WishlistRequest,
    onSuccess?: OnSuccess,
    onFailure?: OnFailure,
  ) => ({ type: Types.WISHLIST_UPDATE, wishlistCode, wishlistData, onSuccess, onFailure }),
  deleteWishlist: (wishlistCode: string, onSuccess?: OnSuccess, onFailure?: OnFailure) => ({
    type: Types.WISHLIST_DELETE,
    wishlistCode,
    onSuccess,
    onFailure,
  }),
  // Has the same fields as `deleteWishlist`, so the type alone tells emptying a list from deleting
  // it.
  emptyWishlist: (wishlistCode: string, onSuccess?: OnSuccess, onFailure?: OnFailure) => ({
    type: Types.WISHLIST_EMPTY,
    wishlistCode,
    onSuccess,
    onFailure,
  }),

  // From here on the actions report outcomes. They carry no callbacks: those are found only in the
  // action that made the request.
  getWishlistSuccess: (wishlistsData: WishlistData) => ({ type: Types.WISHLIST_GET_SUCCESS, wishlistsData }),
  getWishlistFailure: (message: string) => ({ type: Types.WISHLIST_GET_FAILURE, message }),
  addItemToWishlistSuccess: (wishlistsData: WishlistData) => ({
    type: Types.WISHLIST_ADD_ITEM_SUCCESS,
    wishlistsData,
  }),
  // Doesn't repeat the request's data, so a reducer can't learn from it which items failed.
  addItemToWishlistFailure: () => ({ type: Types.WISHLIST_ADD_ITEM_FAILURE }),
  removeItemFromWishlistSuccess: (wishlistsData: WishlistData) => ({
    type: Types.WISHLIST_REMOVE_ITEM_SUCCESS,
    wishlistsData,
  }),
  removeItemFromWishlistFailure: () => ({ type: Types.WISHLIST_REMOVE_ITEM_FAILURE }),
  moveToWishlistsSuccess: (wishlistsData: WishlistData) => ({
    type: Types.WISHLIST_MOVE_SUCCESS,
    wishlistsData,
  }),
  moveToWishlistsFailure: () => ({ type: Types.WISHLIST_MOVE_FAILURE }),
  createWishlistSuccess: (wishlistsData: WishlistData) => ({
    type: Types.WISHLIST_CREATE_SUCCESS,
    wishlistsData,
  }),
  updateWishlistSuccess: (wishlistsData: WishlistData) => ({
    type: Types.WISHLIST_UPDATE_SUCCESS,
    wishlistsData,
  }),
  deleteWishlistSuccess: (wishlistsData: WishlistData) => ({
    type: Types.WISHLIST_DELETE_SUCCESS,
    wishlistsData,
  }),
  emptyWishlistSuccess: (wishlistsData: WishlistData) => ({
    type: Types.WISHLIST_EMPTY_SUCCESS,
    wishlistsData,
  }),
  emptyWishlistFailure: () => ({ type: Types.WISHLIST_EMPTY_FAILURE }),
  // Names no list and has no outcome types, unlike `emptyWishlist`.
  clear: () => ({ type: Types.WISHLIST_CLEAR }),
};
