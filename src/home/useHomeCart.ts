/*
 * Loads the cart for the home and reports its progress as a screen state and message. For daily
 * and grocery the page is requested at the same moment, kept in a ref, and handed out once through
 * takePage.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { GroceryCartActions } from "../../marketplaces/daily/GroceryCartActions";
import { Analytics } from "../analytics/Analytics";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { ResolutionControl } from "../api/ResolutionControl";
import { CartActions } from "../cart/CartActions";
import { CatalogService } from "../catalog/CatalogService";
import { EventEmitter } from "../links/EventEmitter";
import { Marketplace } from "../marketplace/Marketplace";
import { ScreenState } from "../store/states";
import type { HomeContext } from "./HomeContext";

/** Loads the cart with the home; the daily marketplaces show their page only once it is there. */
export function useHomeCart({ store, navigator }: HomeContext) {
  const [screenState, setScreenState] = useState<ScreenState>(ScreenState.DEFAULT);
  const [message, setMessage] = useState("");
  /** The page that waits for the cart is asked for with it. */
  const page = useRef<ReturnType<typeof CatalogService.getDynamicLoaderData>>(undefined);

  const load = useCallback(() => {
    setScreenState(ScreenState.LOADING);
    if (Marketplace.isDaily() || Marketplace.isGrocery()) {
      page.current = CatalogService.getDynamicLoaderData("/");
      // Keeps a page that fails before it is taken from raising an unhandled rejection. The ref
      // still holds the original promise, so whoever takes it sees the failure.
      page.current.catch(() => undefined);
    }
    if (Marketplace.isGrocery()) {
      // Grocery reports its end through onDone, where a missing argument means an error; onFailure
      // only adds the message and the alert.
      const onDone = (isLoaded?: true) => setScreenState(isLoaded ? ScreenState.SUCCESS : ScreenState.ERROR);
      const onFailure = (error: unknown) => {
        setMessage(getDefaultApiError(error));
        ResolutionControl.alert(navigator, error);
      };
      store.dispatch(GroceryCartActions.getCartData(false, undefined, onDone, onFailure));
      return;
    }
    const onSuccess = () => {
      setScreenState(ScreenState.SUCCESS);
      if (!Marketplace.isDaily()) return;
      Analytics.userProperties({ dailyExperience: store.getState().cart.dailyExperience ?? "" });
    };
    const onFailure = (text: string) => {
      setScreenState(ScreenState.ERROR);
      setMessage(text);
    };
    store.dispatch(CartActions.getCartData(false, false, onSuccess, onFailure));
  }, [store, navigator]);

  // A catalog reload drops the page requested earlier, which may no longer fit. Shops without a
  // basket load nothing here, so their state stays DEFAULT until load is called.
  useEffect(() => {
    if (Marketplace.shop.basket) load();
    const subscription = EventEmitter.onCatalogReload(() => {
      page.current = undefined;
    });
    return () => subscription.remove();
  }, [load]);

  // Clears the ref as it hands the promise over, so a second call gets undefined and can't reuse
  // an old answer.
  const takePage = useCallback(() => {
    const asked = page.current;
    page.current = undefined;
    return asked;
  }, []);

  return { screenState, message, load, takePage };
}
