import { useSyncExternalStore } from "react";
import type { FoodCheckout } from "./FoodCheckout";

/** What every part of the page is given. */
export interface CheckoutPartProps {
  checkout: FoodCheckout;
}

export const useCheckoutState = (checkout: FoodCheckout) =>
  useSyncExternalStore(checkout.subscribe, checkout.getState);
