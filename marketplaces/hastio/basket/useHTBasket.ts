import { useEffect, useMemo, useSyncExternalStore } from "react";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { HTBasket } from "./HTBasket";

interface Options {
  /** "" on screens that belong to no store. */
  storeCode: string;
  /** Shows why something failed. */
  navigator?: ScreenNavigator;
}

/**
 * The basket at a store, for the screen that shows or changes it. Nothing is loaded before the screen asks; from then
 * on it stays as other screens leave it.
 */
export function useHTBasket({ storeCode, navigator }: Options) {
  const model = useMemo(() => new HTBasket(storeCode, navigator), [storeCode, navigator]);
  useEffect(() => model.follow(), [model]);
  const { basket, homePage, isLoading, screenState, message } = useSyncExternalStore(
    model.subscribe,
    model.getState,
  );
  return useMemo(
    () => ({
      basket,
      homePage,
      isLoading,
      screenState,
      message,
      fetchHomeActive: model.fetchHomeActive,
      clearHomePage: model.clearHomePage,
      fetchBasket: model.fetchBasket,
      editItem: model.editItem,
      incrementItemQty: model.incrementItemQty,
      decrementItemQty: model.decrementItemQty,
      editCartAddress: model.editCartAddress,
      followAddress: model.followAddress,
      correctAddress: model.correctAddress,
      editPayment: model.editPayment,
      editRiderTip: model.editRiderTip,
      editCoupon: model.editCoupon,
      placeOrder: model.placeOrder,
      validateBasket: model.validateBasket,
      reOrder: model.reOrder,
    }),
    [model, basket, homePage, isLoading, screenState, message],
  );
}

export type HTBasketHook = ReturnType<typeof useHTBasket>;
