import { resettable } from "../store/resettable";
import { ScreenState } from "../store/states";
import { CheckoutActionTypes } from "./CheckoutActions";

/** The first-generation checkout. */
export interface CheckoutState {
  screenState: ScreenState;
}

declare module "../store/AppState" {
  interface AppState {
    checkout: CheckoutState;
  }
}

export const checkoutReducer = resettable<CheckoutState>(
  { screenState: ScreenState.DEFAULT },
  undefined,
  CheckoutActionTypes.CHECKOUT_CLEAR,
);
