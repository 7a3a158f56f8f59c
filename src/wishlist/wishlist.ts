import { resettable } from "../store/resettable";
import { ScreenState } from "../store/states";

export interface WishlistState {
  screenState: ScreenState;
  wishlistsData: readonly unknown[];
  wishlistItemsMap: Readonly<Record<string, unknown>>;
  defaultWishlistCode: string;
  message: string;
  wishlistItemsCount: number;
  cms: readonly unknown[];
}

declare module "../store/AppState" {
  interface AppState {
    wishlist: WishlistState;
  }
}

export const wishlistReducer = resettable<WishlistState>({
  screenState: ScreenState.DEFAULT,
  wishlistsData: [],
  wishlistItemsMap: {},
  defaultWishlistCode: "",
  message: "",
  wishlistItemsCount: 0,
  cms: [],
});
