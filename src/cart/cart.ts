import type { CmsPage } from "../cms/CmsPage";
import { resettable } from "../store/resettable";
import { ScreenState } from "../store/states";

export interface CartItem {
  quantity: number;
  quantityTotal?: number;
  quantityMax?: number;
}

/** The main shop's cart, as the server last gave it. */
export interface CartState {
  count: number;
  /** By offer code. */
  itemsMap: Readonly<Record<string, CartItem | undefined>>;
  screenState: ScreenState;
  /** Sections that came with the cart, each for the place that its position names. */
  cms?: CmsPage;
  /** The checkout mode of the first daily generation. */
  dailyExperience?: string;
}

declare module "../store/AppState" {
  interface AppState {
    cart: CartState;
  }
}

export const cartReducer = resettable<CartState>({
  count: 0,
  itemsMap: {},
  screenState: ScreenState.DEFAULT,
});
