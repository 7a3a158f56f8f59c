import { useEffect, useRef, useState } from "react";
import { Alert } from "react-native";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { FormUtils } from "../../kit/FormUtils";
import { openPayment } from "../../marketplace/openPayment";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { PaymentIntentRequest } from "../../payment/PaymentService";
import { useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { present } from "../../utils/present";
import { CheckoutService } from "../CheckoutService";
import type { CheckoutV2OrderStatusData } from "../CheckoutSessionData";
import { findOrder } from "../findOrder";
import { followOrder, reasonOf, stateOf } from "../followOrder";
import { getOrderOwner } from "../getOrderOwner";
import { type SendingEnd, sendOrder } from "../sendOrder";
import { type UnsettledOrder, unsettledOrder } from "../unsettledOrder";
import { useEarlierPayment } from "../useEarlierPayment";
import { checkEligibility } from "./checkEligibility";
import { orderIsLost, orderNumberIn, paymentIsOpen, resolutionOf } from "./resolutions";
import { selectionOf } from "./selection";
import { useCheckoutSession } from "./useCheckoutSession";
import { useConfirmation } from "./useConfirmation";
import { useDeliveryAddress } from "./useDeliveryAddress";

type Payment = Omit<PaymentIntentRequest, "clientSecret">;

/** Until then a server that doesn't find an order may just not have heard of it yet. */
const LATEST_NEWS = 60_000;

/** What some ways to pay are asked for right before the order goes out. */
export type LateChoice = Pick<Payment, "tenorMonth" | "applePayToken">;

async function askCheckout() {
  try {
    const { data } = await CheckoutService.getSession();
    return { canOrder: present(data?.shipments).length > 0 };
  } catch (error) {
    return { canOrder: false, orderNumber: orderNumberIn(resolutionOf(error)) };
  }
}

/** The checkout's session, and the one order that comes out of it. */
export function useCheckout(navigator: ScreenNavigator) {
  const owner = useAppSelector((store) => getOrderOwner(store, false));
  const [typed, setTyped] = useState<{ cvv: string; cardId?: string }>({ cvv: "" });
  const [isSeeking, setSeeking] = useState(false);
  const { setState, show, resolve, breakDown, alone, edit, ...checkout } = useCheckoutSession();
  const { session } = checkout;
  const chosenCard = selectionOf(session).card?.id;
  /** The code that was typed belongs to one card, whoever chooses another. */
  const cvv = typed.cardId === chosenCard ? typed.cvv : "";
  const delivery = useDeliveryAddress(edit);
  const { address } = delivery;

  /** Whose checkout is on the screen; nobody's once the customer has left it. */
  const shownTo = useRef<string>(undefined);
  useEffect(() => {
    shownTo.current = owner;
    return () => {
      shownTo.current = undefined;
    };
  }, [owner]);
  const isHere = () => shownTo.current === owner;

  const celebrate = useConfirmation({ navigator, session, address, isHere });
  /** Nothing can be ordered here any more once the confirmation covers the screen. */
  const isOver = useRef(false);
  const confirm = async (orderNumber: string, order: CheckoutV2OrderStatusData) => {
    isOver.current = true;
    await celebrate(orderNumber, order);
    await unsettledOrder.forget(owner, orderNumber);
  };

  /** Until the server knows what became of an order there is no other. */
  const load = async (isFailureExpected = false, earlier?: string): Promise<void> => {
    const unsettled = await unsettledOrder.read(owner);
    if (unsettled && !unsettled.orderNumber) return seek(unsettled);
    let open = unsettled?.orderNumber ?? earlier;
    if (open) {
      try {
        const { data } = await CheckoutService.getOrderStatus(open);
        const state = stateOf(data);
        if (state === "placed") return await confirm(open, data);
        if (state === "failed") {
          open = undefined;
          if (!isFailureExpected) Alert.alert(I18n.t("common_something_went_wrong"), reasonOf(data));
        }
      } catch (error) {
        const isNotFound = (error as { response?: { status?: number } }).response?.status === 404;
        if (isNotFound && Math.abs(Date.now() - (unsettled?.since ?? 0)) > LATEST_NEWS) open = undefined;
      }
      if (!open) await unsettledOrder.forget(owner);
    }
    try {
      const { data } = await CheckoutService.getSession();
      if (open) resolve(paymentIsOpen(open));
      else show(data);
    } catch (error) {
      const next = resolutionOf(error) ?? (open && paymentIsOpen(open));
      if (next) resolve(next);
      else breakDown(error);
    }
  };
  const reload = (isReloading = false) =>
    alone(isReloading ? ScreenState.RELOADING : ScreenState.LOADING, () => load());

  /** Somebody who has left is told, and decides anew when back. */
  const fail = (text: string, retry?: () => void) => {
    if (!isHere()) return showGenericError(text);
    Alert.alert(
      I18n.t("common_something_went_wrong"),
      text,
      [
        { text: I18n.t("alert_ok"), onPress: () => void reload() },
        ...(retry ? [{ text: I18n.t("retry"), onPress: retry }] : []),
      ],
      { cancelable: false },
    );
  };

  const follow = async (orderNumber: string, payment?: Payment) => {
    const known = await unsettledOrder.read(owner);
    if (known?.orderNumber !== orderNumber) {
      await unsettledOrder.keep(owner, { since: Date.now(), orderNumber });
    }
    const result = await followOrder({
      navigator,
      orderNumber,
      payment: payment && { orderNumber, ...payment },
    });
    if (result.end === "placed") return confirm(orderNumber, result.order);
    if (result.end === "open") return isHere() ? load() : undefined;
    if (result.end === "refused") {
      return fail(result.message, () => void alone(ScreenState.LOADING, () => follow(orderNumber, payment)));
    }
    if (result.end === "unclear") {
      return fail(result.message, () => void alone(ScreenState.LOADING, () => follow(orderNumber)));
    }
    await unsettledOrder.forget(owner, orderNumber);
    fail(result.message);
  };

  /** Without a payment nobody knows any more how the customer wanted to pay. */
  const seek = async (order: UnsettledOrder, payment?: Payment): Promise<void> => {
    setSeeking(true);
    setState(ScreenState.RESOLUTION);
    const result = await findOrder({ owner, order, askCheckout, isWanted: isHere });
    setSeeking(false);
    if (!isHere()) return;
    if (result.end === "open") return resolve(orderIsLost());
    setState(ScreenState.LOADING);
    if (result.end === "found" && payment) return follow(result.orderNumber, payment);
    if (result.end === "none") Alert.alert(I18n.t("lost_order_none_title"), I18n.t("lost_order_none"));
    await load();
  };

  const order = async (choice: LateChoice) => {
    // Another checkout of the same customer may have left one behind.
    if (await unsettledOrder.read(owner)) return load();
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
    let sent: SendingEnd<unknown>;
    try {
      sent = await sendOrder({
        owner,
        send: () => CheckoutService.placeOrderV2({ total: session?.total }),
        numberOf: (number) => (["string", "number"].includes(typeof number) ? `${number}` : undefined),
      });
    } catch (error) {
      const next = resolutionOf(error);
      if (next) return resolve(next);
      return fail(getDefaultApiError(error), () => void placeOrder(choice));
    }
    await (sent.end === "lost" ? seek(sent.order, payment) : follow(sent.orderNumber, payment));
  };
  const placeOrder = (choice: LateChoice = {}) =>
    alone(ScreenState.RELOADING, async () => {
      if (isOver.current) return;
      const close = openPayment.begin();
      try {
        await order(choice);
      } finally {
        close();
      }
    });

  useEarlierPayment(() => {
    if (checkout.state !== ScreenState.RESOLUTION) return;
    void alone(ScreenState.LOADING, () => load(true, orderNumberIn(checkout.resolution)));
  });
  const first = useRef(reload);
  useEffect(() => void first.current(), []);

  return {
    ...checkout,
    ...delivery,
    isSeeking,
    cvv,
    setCvv: (text: string, cardId = chosenCard) =>
      setTyped({ cvv: FormUtils.toLatinDigits(text).replace(/\D/g, ""), cardId }),
    edit,
    reload,
    placeOrder,
    followAgain: (orderNumber: string) => void alone(ScreenState.LOADING, () => follow(orderNumber)),
    /** What the server offers may settle an open payment: what it says about that comes first. */
    settle: (params: unknown) =>
      void alone(ScreenState.LOADING, async () => {
        try {
          const { data } = await CheckoutService.resolve({ params });
          await ((await unsettledOrder.read(owner)) ? load(true) : show(data));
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
