import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Alert } from "react-native";
import { I18n } from "../../i18n/I18n";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { present } from "../../utils/present";
import { CheckoutActions } from "../CheckoutActions";
import { CheckoutRequestConfig } from "../CheckoutRequestConfig";
import { CheckoutService } from "../CheckoutService";
import { findOrder } from "../findOrder";
import { getOrderOwner } from "../getOrderOwner";
import { type UnsettledOrder, unsettledOrder } from "../unsettledOrder";
import { useEarlierPayment } from "../useEarlierPayment";
import type { OrderPreview } from "./useOrderPreview";
import type { PlaceOrder } from "./usePlaceOrder";

/** Opens the checkout: an order that nobody knows the end of comes before another. */
export function useUnsettledOrder(
  { checkout, getOrderInfo, orderPreview }: OrderPreview,
  { getPlaceOrderStatus }: PlaceOrder,
) {
  const dispatch = useAppDispatch();
  const { tradeInRef } = getOrderInfo();
  const owner = useAppSelector((state) => getOrderOwner(state, Boolean(tradeInRef)));
  const [unsettled, setUnsettled] = useState<UnsettledOrder>();
  const [isSeeking, setSeeking] = useState(false);

  /** Whose checkout is on the screen; nobody's once the customer has left it. */
  const shownTo = useRef<string>(undefined);
  const isHere = () => shownTo.current === owner;

  const load = () => orderPreview({}, { getPaymentCards: true });

  const askCheckout = async () => {
    const { tradeInOrderPreview, orderPreview: preview } = CheckoutService;
    const headers = CheckoutRequestConfig.checkoutSessionHeader();
    const { data } = await (tradeInRef ? tradeInOrderPreview : preview)(getOrderInfo(), false, { headers });
    return { canOrder: present(data?.items).length > 0 };
  };
  const seek = async (order: UnsettledOrder) => {
    setSeeking(true);
    const result = await findOrder({ owner, order, askCheckout, isWanted: isHere });
    setSeeking(false);
    if (!isHere() || result.end === "open") return;
    if (result.end === "found") return getPlaceOrderStatus(result.orderNumber, true);
    Alert.alert(I18n.t("lost_order_none_title"), I18n.t("lost_order_none"));
    load();
  };

  const open = useEffectEvent(async () => {
    const order = await unsettledOrder.read(owner);
    if (!isHere()) return;
    if (!order) load();
    else if (order.orderNumber) getPlaceOrderStatus(order.orderNumber, false);
    else dispatch(CheckoutActions.placeOrderFailure(I18n.t("lost_order_open"), false));
  });
  useEffect(() => {
    shownTo.current = owner;
    dispatch(CheckoutActions.clear());
    void open();
    return () => {
      shownTo.current = undefined;
    };
  }, [dispatch, owner]);

  const explainFailure = useEffectEvent(async () => {
    const order = await unsettledOrder.read(owner);
    if (!isHere()) return;
    setUnsettled(order);
    if (order && !order.orderNumber) void seek(order);
  });
  const hasFailed = checkout.screenState === ScreenState.ERROR;
  useEffect(() => {
    if (hasFailed) void explainFailure();
    else setUnsettled(undefined);
  }, [hasFailed]);

  const askAgain = () => {
    if (unsettled?.orderNumber) getPlaceOrderStatus(unsettled.orderNumber, true);
    else if (unsettled) void seek(unsettled);
  };
  useEarlierPayment(() => {
    if (hasFailed && unsettled?.orderNumber) getPlaceOrderStatus(unsettled.orderNumber, false);
  });
  return { isSeeking, load, askAgain: unsettled && askAgain };
}
