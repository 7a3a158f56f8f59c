import { resettable } from "../store/resettable";
import { ScreenState } from "../store/states";

/** The first-generation checkout. */
export interface CheckoutState {
  screenState: ScreenState;
}

declare module "../store/AppState" {
  interface AppState {
    checkout: CheckoutState;
  }
}

export const checkoutReducer = resettable<CheckoutState>({ screenState: ScreenState.DEFAULT });
