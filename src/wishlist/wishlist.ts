import type { UnknownAction } from "redux";
import { StoreActionTypes } from "../store/StoreActions";
import { ScreenState } from "../store/states";
import { present } from "../utils/present";
import { WishlistActionTypes as Types, type WishlistActions } from "./WishlistActions";
import type { WishlistData, WishlistEntry } from "./WishlistService";

/** The customer's lists, as the server last gave them all. */
export interface WishlistState {
  /** Of the last load or change, for the screens that show the lists. */
  screenState: ScreenState;
  wishlistsData: readonly WishlistEntry[];
  /** By `skuConfig`: the codes of the lists that hold the product, one for each time it stands there. */
  wishlistItemsMap: Readonly<Record<string, readonly string[] | undefined>>;
  /** The list that the heart adds to; empty when none is marked. */
  defaultWishlistCode: string;
  message: string;
  /** Of all lists together. */
  wishlistItemsCount: number;
  /** What the screen shows while there is no list. */
  cms?: WishlistData["cms"];
}

declare module "../store/AppState" {
  interface AppState {
    wishlist: WishlistState;
  }
}

type Action = ReturnType<(typeof WishlistActions)[keyof typeof WishlistActions]>;

const initialState: WishlistState = {
  screenState: ScreenState.DEFAULT,
  wishlistsData: [],
  wishlistItemsMap: {},
  defaultWishlistCode: "",
  message: "",
  wishlistItemsCount: 0,
  cms: {},
};

function readAnswer({ wishlists, cms }: WishlistData): Omit<WishlistState, "screenState" | "message"> {
  const wishlistsData = present(wishlists);
  const holders = new Map<string, string[]>();
  let wishlistItemsCount = 0;
  for (const { wishlistCode, items } of wishlistsData) {
    for (const { skuConfig } of present(items)) {
      holders.set(skuConfig, [...(holders.get(skuConfig) ?? []), wishlistCode]);
      wishlistItemsCount += 1;
    }
  }
  return {
    wishlistsData,
    wishlistItemsMap: Object.fromEntries(holders),
    defaultWishlistCode: wishlistsData.find(({ isDefault }) => isDefault)?.wishlistCode ?? "",
    wishlistItemsCount,
    cms,
  };
}

export function wishlistReducer(state = initialState, unknownAction: UnknownAction): WishlistState {
  if (unknownAction.type === StoreActionTypes.STORE_RESET_ALL) return initialState;
  const action = unknownAction as Action;
  switch (action.type) {
    case Types.WISHLIST_GET:
      return { ...state, screenState: ScreenState.LOADING, message: "" };
    case Types.WISHLIST_ADD_ITEM:
    case Types.WISHLIST_REMOVE_ITEM:
    case Types.WISHLIST_MOVE: {
      const { RELOADING, SUCCESS } = ScreenState;
      return { ...state, screenState: action.isWishlistManageScreen ? RELOADING : SUCCESS, message: "" };
    }
    case Types.WISHLIST_GET_SUCCESS:
    case Types.WISHLIST_ADD_ITEM_SUCCESS:
    case Types.WISHLIST_REMOVE_ITEM_SUCCESS:
    case Types.WISHLIST_MOVE_SUCCESS:
    case Types.WISHLIST_CREATE_SUCCESS:
    case Types.WISHLIST_UPDATE_SUCCESS:
    case Types.WISHLIST_DELETE_SUCCESS:
    case Types.WISHLIST_EMPTY_SUCCESS:
      return { ...readAnswer(action.wishlistsData), screenState: ScreenState.SUCCESS, message: "" };
    case Types.WISHLIST_GET_FAILURE:
      return { ...state, screenState: ScreenState.ERROR, message: action.message };
    case Types.WISHLIST_ADD_ITEM_FAILURE:
    case Types.WISHLIST_REMOVE_ITEM_FAILURE:
    case Types.WISHLIST_MOVE_FAILURE:
    case Types.WISHLIST_EMPTY_FAILURE:
      return { ...state, screenState: ScreenState.SUCCESS, message: "" };
    case Types.WISHLIST_CLEAR:
      return initialState;
    default:
      return state;
  }
}
