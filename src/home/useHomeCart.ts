import { useCallback, useEffect, useState } from "react";
import { GroceryCartActions } from "../../marketplaces/daily/GroceryCartActions";
import { Analytics } from "../analytics/Analytics";
import { CartActions } from "../cart/CartActions";
import { Marketplace } from "../marketplace/Marketplace";
import type { AppStore } from "../store/appStore";
import { ScreenState } from "../store/states";

/** Loads the cart with the home; the daily marketplaces show their page only once it is there. */
export function useHomeCart(store: AppStore) {
  const [screenState, setScreenState] = useState<ScreenState>(ScreenState.DEFAULT);
  const [message, setMessage] = useState("");

  const load = useCallback(() => {
    setScreenState(ScreenState.LOADING);
    if (Marketplace.isGrocery()) {
      const onDone = (isLoaded?: true) => setScreenState(isLoaded ? ScreenState.SUCCESS : ScreenState.ERROR);
      store.dispatch(GroceryCartActions.getCartData(false, undefined, onDone));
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
  }, [store]);

  useEffect(() => {
    if (Marketplace.shop.basket) load();
  }, [load]);

  return { screenState, message, load };
}
