/*
 * Asks for the home's data at once and then on a timer, keeps it through the basket hook, and
 * draws a banner for each part that came back. A signed-out customer sees nothing, and signing out
 * also clears the data that the hook holds.
 */
import { useEffect } from "react";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useVisibleEffect } from "../../../src/navigation/useVisibleEffect";
import { useAppSelector, useAppStore } from "../../../src/store/AppHooks";
import { CustomerState } from "../../../src/store/states";
import { amountOf } from "../../../src/utils/amountOf";
import { HTHomeActiveOrdersBaner } from "../orders/HTHomeActiveOrdersBaner";
import { HTActiveCartBanner } from "./HTActiveCartBanner";
import { useHTBasket } from "./useHTBasket";

const pace = 3000;

/** At the foot of the home: the orders that are on their way, and a basket that was left open. */
export function HTCartAndActiveOrdersBanners({ navigator }: { navigator: ScreenNavigator }) {
  const { homePage, fetchHomeActive, clearHomePage } = useHTBasket({ storeCode: "", navigator });
  const isGuest = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_OUT);
  const store = useAppStore();

  useVisibleEffect(() => {
    const ask = () => {
      // Addresses are read from the store on each tick, not selected, so one added later counts at
      // the next tick without restarting the timer.
      if (store.getState().address.addresses.length > 0) void fetchHomeActive(true);
    };
    ask();
    const timer = setInterval(ask, pace);
    // Without this, each rerun of the effect would leave another timer asking.
    return () => clearInterval(timer);
  }, [store, fetchHomeActive]);
  useEffect(() => {
    if (isGuest) clearHomePage();
  }, [isGuest, clearHomePage]);

  if (isGuest) return null;
  // Until an answer is there, both are undefined and no banner shows.
  const { active, cart } = homePage ?? {};
  return (
    <>
      {active ? <HTHomeActiveOrdersBaner activeOrders={active} navigator={navigator} /> : null}
      {cart && amountOf(cart.productCount) ? (
        <HTActiveCartBanner basketMini={cart} navigator={navigator} />
      ) : null}
    </>
  );
}
