import { useEffect, useRef } from "react";
import { Alert } from "react-native";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { isRefusal } from "../../api/isRefusal";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { openPayment } from "../../marketplace/openPayment";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { OrderEnd } from "../../ordering/OrderKind";
import { followOrder, placeOrder } from "../../ordering/placeOrder";
import { tellOrderEnd } from "../../ordering/tellOrderEnd";
import { useEarlierPayment } from "../../ordering/useEarlierPayment";
import { useShowsOpenOrders } from "../../ordering/useShowsOpenOrders";
import type { PaymentIntentRequest } from "../../payment/PaymentService";
import { payIntent } from "../../payment/payIntent";
import { useCardCode } from "../../payment/useCardCode";
import { ScreenState } from "../../store/states";
import { present } from "../../utils/present";
import { toAmount } from "../../utils/toAmount";
import { useIsHere } from "../../utils/useIsHere";
import { CheckoutService } from "../CheckoutService";
import type { CheckoutSessionData, CheckoutV2OrderStatusData } from "../CheckoutSessionData";
import { isOtherBasket } from "../isOtherBasket";
import { orderIsLost, orderIsOpen, resolutionOf } from "../resolutions";
import { shopOrders } from "../shopOrders";
import { useCheckoutReload } from "../useCheckoutReload";
import { checkEligibility } from "./checkEligibility";
import { selectionOf } from "./selection";
import { useCheckoutSession } from "./useCheckoutSession";
import { useConfirmation } from "./useConfirmation";
import { useDeliveryAddress } from "./useDeliveryAddress";

type Payment = Omit<PaymentIntentRequest, "clientSecret">;
type End = OrderEnd<CheckoutV2OrderStatusData>;

/** What some ways to pay are asked for right before the order goes out. */
export type LateChoice = Pick<Payment, "tenorMonth" | "applePayToken">;

const itemsIn = ({ shipments }: Pick<CheckoutSessionData, "shipments">) =>
  present(shipments).flatMap(({ items }) => present(items));

/** The checkout's session, and the one order that comes out of it. */
export function useCheckout(navigator: ScreenNavigator) {
  const { setState, show, resolve, breakDown, alone, edit, isUnsure, ...checkout } = useCheckoutSession();
  const { session } = checkout;
  const { cvv, setCvv } = useCardCode(selectionOf(session).card?.id);
  const delivery = useDeliveryAddress(navigator, edit);
  const { address } = delivery;

  const isHere = useIsHere();
  const visit = { isHere, onLost: () => resolve(undefined) };

  const celebrate = useConfirmation({ navigator, session, address, isHere });
  /** Nothing can be ordered here any more once the confirmation covers the screen. */
  const isOver = useRef(false);
  const confirm = (orderNumber: string, order: CheckoutV2OrderStatusData) => {
    isOver.current = true;
    return celebrate(orderNumber, order);
  };

  /** Until the server knows what became of an order there is no other. `found` is one that was asked about already. */
  const load = async (
    isFailureExpected = false,
    found?: End,
    waiting: ScreenState = ScreenState.LOADING,
  ): Promise<void> => {
    const earlier = found ?? (await followOrder(shopOrders, { ...visit, isAskedOnce: true }));
    if (!isHere()) return;
    const isPlaced = earlier?.end === "placed";
    if (earlier?.end === "open" && !earlier.orderNumber) return resolve(orderIsLost());
    const open =
      earlier?.end === "open" && earlier.orderNumber
        ? orderIsOpen(earlier.orderNumber, earlier.message)
        : undefined;
    if (earlier && !isPlaced && !open && !isFailureExpected) tellOrderEnd(shopOrders, earlier);
    setState(waiting);
    try {
      const { data } = await CheckoutService.getSession();
      if (open) return resolve(open);
      if (isPlaced) {
        const isNew = earlier.isEarlier || isOtherBasket(itemsIn(data ?? {}), itemsIn(earlier.order));
        if (!isNew) return await confirm(earlier.orderNumber, earlier.order);
        tellOrderEnd(shopOrders, earlier);
      }
      await delivery.awaitBook();
      show(data);
    } catch (error) {
      // With nothing left to order, that was the order.
      if (isPlaced && isRefusal(error)) return confirm(earlier.orderNumber, earlier.order);
      if (isPlaced) tellOrderEnd(shopOrders, earlier);
      const next = resolutionOf(error) ?? open;
      if (next) resolve(next);
      else breakDown(error);
    }
  };
  const reload = (isReloading = false) => {
    const waiting = isReloading ? ScreenState.RELOADING : ScreenState.LOADING;
    return alone(waiting, () => load(false, undefined, waiting));
  };

  /** The customer is told why, if there is more to say, and decides anew. */
  const fail = (text: string, retry?: () => void) => {
    const title = I18n.t("common_something_went_wrong");
    Alert.alert(
      title,
      text === title ? undefined : text,
      [
        { text: I18n.t("alert_ok"), onPress: () => void reload() },
        ...(retry ? [{ text: I18n.t("retry"), onPress: retry }] : []),
      ],
      { cancelable: false },
    );
  };

  /** What came of an order, and of what was to pay it. */
  const conclude = async (
    result: End | undefined,
    payment?: Payment,
    orderAgain?: () => void,
  ): Promise<void> => {
    if (result?.end === "placed" && !result.isEarlier) return confirm(result.orderNumber, result.order);
    if (!isHere()) return;
    switch (result?.end) {
      case "placed":
        return load(false, result);
      case "declined": {
        const next = resolutionOf(result.error);
        return next ? resolve(next) : fail(getDefaultApiError(result.error), orderAgain);
      }
      case "refused":
        return fail(result.message, () => followAgain(result.orderNumber, payment));
      case "unclear":
        return fail(I18n.t("payment_refused"), () => followAgain(result.orderNumber));
      case "failed":
        return fail(result.message);
      case "none":
      case "doubtful":
        tellOrderEnd(shopOrders, result);
    }
    if (result?.end === "open" && !result.orderNumber) resolve(orderIsLost());
    else await load();
  };

  /** Without a payment the one that was sent off before is followed. */
  const followAgain = (orderNumber: string, payment?: Payment) =>
    void alone(ScreenState.LOADING, async () => {
      const pay = payIntent(navigator, payment);
      await openPayment.during(async () => {
        const result = await followOrder(shopOrders, { ...visit, orderNumber, pay });
        // By now the cart may hold something else.
        const isToCompare = result?.end === "placed" && isHere();
        await (isToCompare ? load(false, result) : conclude(result, payment));
      });
    });

  const order = async (choice: LateChoice) => {
    const offer = await checkEligibility(session, address.phone);
    if (!offer) return setState(ScreenState.SUCCESS);
    const { method, card, plan } = selectionOf(session);
    const payment: Payment = {
      paymentMethodCode: method?.code ?? "",
      idCustomerToken: card?.id,
      cvv: session?.isCvvRequired ? cvv : "",
      idEmiPlan: plan?.id,
      ...choice,
      ...offer,
    };
    const result = await placeOrder(shopOrders, {
      ...visit,
      send: () => CheckoutService.placeOrderV2({ total: toAmount(session?.total) }),
      numberOf: (number: unknown) => (["string", "number"].includes(typeof number) ? `${number}` : undefined),
      pay: payIntent(navigator, payment),
    });
    await conclude(result, payment, () => void press(choice));
  };
  /** Nobody orders what isn't on the screen: after a lost answer that is made sure of first. Says whether it has to be. */
  const settleDoubt = (): boolean => {
    if (delivery.correctAddress()) return true;
    if (!isUnsure.current) return false;
    void reload(true);
    return true;
  };
  const press = async (choice: LateChoice = {}) => {
    if (settleDoubt()) return;
    await alone(ScreenState.RELOADING, async () => {
      if (!isOver.current) await openPayment.during(() => order(choice));
    });
  };

  useEarlierPayment(() => {
    if (checkout.state === ScreenState.RESOLUTION) void reload();
  });
  useShowsOpenOrders(shopOrders);
  useCheckoutReload(navigator, () => void reload(true));
  const first = useRef(reload);
  useEffect(() => void first.current(), []);

  return {
    ...checkout,
    ...delivery,
    /** Nobody knows yet whether an order has arrived. */
    isSeeking: checkout.state === ScreenState.RESOLUTION && !checkout.resolution,
    cvv,
    setCvv,
    edit,
    reload,
    /** To be asked before the customer approves or chooses anything for the order. */
    settleDoubt,
    placeOrder: press,
    followAgain: (orderNumber: string) => followAgain(orderNumber),
    /** What the server offers may settle an open payment: what it says about that comes first. */
    settle: (params: unknown) =>
      void alone(ScreenState.LOADING, async () => {
        try {
          await CheckoutService.resolve({ params });
          await delivery.readAddress().catch(() => undefined);
          await load(true);
        } catch (error) {
          const next = resolutionOf(error);
          if (next) return resolve(next);
          setState(ScreenState.RESOLUTION);
          showGenericError(getDefaultApiError(error));
        }
      }),
  };
}

export type Checkout = ReturnType<typeof useCheckout>;
