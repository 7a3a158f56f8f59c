/*
 * Decides what the checkout starts with: the follow-up of an order left without a known end, or a
 * fresh preview. The effect clears the checkout, open waits for isUnsettled, and then either ask
 * or load runs. An answer comes back through onEarlierPlaced or onNothing, and these load the
 * preview unless the earlier order goes on to its confirmation. While the doubt is "open", the two
 * hooks near the end and askAgain can repeat the question.
 */
import { useEffect, useEffectEvent } from "react";
import { forgetOrder, isUnsettled } from "../../ordering/placeOrder";
import { tellOrderEnd } from "../../ordering/tellOrderEnd";
import { useEarlierPayment } from "../../ordering/useEarlierPayment";
import { useShowsOpenOrders } from "../../ordering/useShowsOpenOrders";
import { useAppDispatch, useAppSelector, useAppStore } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { useIsHere } from "../../utils/useIsHere";
import { CheckoutActions } from "../CheckoutActions";
import type { PlaceOrderResponse } from "../CheckoutData";
import { firstOrders, tradeInOrders } from "../firstOrders";
import { isOtherBasket } from "../isOtherBasket";
import type { OrderPreview } from "./useOrderPreview";
import type { PlaceOrder } from "./usePlaceOrder";

/** Opens the checkout: an order that nobody knows the end of comes before another. */
export function useUnsettledOrder(
  { checkout, getOrderInfo, orderPreview }: OrderPreview,
  { followOrder, handlePlaceOrderSuccess }: PlaceOrder,
) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const customerId = useAppSelector(({ customer }) => customer.id);
  const isHere = useIsHere();
  const isTradeIn = Boolean(getOrderInfo().tradeInRef);
  const kind = isTradeIn ? tradeInOrders() : firstOrders();
  const load = () => orderPreview({}, { getPaymentCards: true });

  // If the cart still holds what was ordered, the customer gets the confirmation as if the order
  // had just been placed. Otherwise its end is told separately and the checkout goes on with the
  // present basket.
  const onEarlierPlaced = (order: PlaceOrderResponse) => {
    // An order for an old device doesn't say which one.
    if (!isTradeIn && !isOtherBasket(store.getState().cart.items, order.items)) {
      return handlePlaceOrderSuccess(order);
    }
    tellOrderEnd(kind, { end: "placed", orderNumber: order.orderNr ?? "", order });
    load();
  };
  // The answer may come late, so nothing is loaded once the screen is gone or the customer differs
  // from the one this render asked for.
  const onNothing = () => {
    if (isHere() && store.getState().customer.id === customerId) load();
  };
  const ask = () => followOrder(false, onEarlierPlaced, onNothing);
  const open = useEffectEvent(async (isWanted: () => boolean) => {
    const isLeft = await isUnsettled(kind);
    // The screen may close or the customer change during the wait above, so this is checked before
    // anything is requested.
    if (!isWanted()) return;
    if (isLeft) ask();
    else load();
  });
  useEffect(() => {
    let isWanted = true;
    // Comes before open, since load builds its request from the checkout in the store.
    dispatch(CheckoutActions.clear());
    // Another customer has other orders.
    void open(() => isWanted && store.getState().customer.id === customerId);
    // The flag stops an earlier run after an unmount or a new customer; the store check above also
    // catches a change that React hasn't rendered yet.
    return () => {
      isWanted = false;
    };
  }, [dispatch, store, customerId]);

  const isOpen = checkout.screenState === ScreenState.ERROR && checkout.doubt === "open";
  const lookAgain = () => {
    if (isOpen) ask();
  };
  useEarlierPayment(lookAgain);
  useShowsOpenOrders(kind, lookAgain);
  return {
    isSeeking: checkout.screenState === ScreenState.ERROR && checkout.doubt === "sought",
    load,
    askAgain: isOpen ? ask : undefined,
    /** Leads back to the bank's page where that waits for the customer. */
    pay: () => followOrder(true, onEarlierPlaced, onNothing),
    // The preview is loaded after the order is forgotten, not alongside; if forgetting fails, load
    // doesn't run.
    giveUp: () => void forgetOrder(kind).then(load),
  };
}
