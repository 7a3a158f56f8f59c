import { useCallback, useEffect, useRef, useState } from "react";
import { Alert } from "react-native";
import type { AddressData } from "../../address/AddressData";
import { getSelectedAddress } from "../../address/getSelectedAddress";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsAdjust } from "../../analytics/AnalyticsAdjust";
import { Recommendation } from "../../analytics/Recommendation";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { isRefusal } from "../../api/isRefusal";
import { showGenericError } from "../../api/showGenericError";
import { CartActions } from "../../cart/CartActions";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { OrderService } from "../../orders/OrderService";
import { type PaymentIntentRequest, PaymentService } from "../../payment/PaymentService";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { isRecord } from "../../utils/isRecord";
import { present } from "../../utils/present";
import { CheckoutService } from "../CheckoutService";
import type {
  CheckoutSessionData,
  CheckoutV2OrderStatusData,
  SessionResolution,
} from "../CheckoutSessionData";
import { followOrder, reasonOf, stateOf } from "../followOrder";
import type { EditSession } from "../SessionEdits";
import { unsettledOrder } from "../unsettledOrder";
import { selectionOf } from "./selection";

type Failure = { response?: { status?: number; data?: unknown } } | undefined;

function resolutionOf(error: unknown): SessionResolution | undefined {
  const data = (error as Failure)?.response?.data;
  return isRecord(data) && data.screenType === "resolution"
    ? (data as object as SessionResolution)
    : undefined;
}

const stillOpen = (orderNr: string): SessionResolution => ({
  screenType: "resolution",
  error: I18n.t("payment_unconfirmed_message"),
  actions: [
    {
      action: "goto-order-status",
      title: I18n.t("payment_unconfirmed_check"),
      params: { orderNr },
      styleEmphasis: true,
    },
    { action: "goto-cart", title: I18n.t("checkout_back_to_cart") },
  ],
});

/** When the cart is loaded again after an order: by then the server has emptied it. */
const cartDelay = 4000;

/** The checkout's session, and the one order that comes out of it. */
export function useCheckout(navigator: ScreenNavigator) {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector(({ customer }) => customer.id);
  const currencyCode = useAppSelector(({ settings }) => settings.country.currencyCode);
  const selected = useAppSelector(({ address }) => getSelectedAddress(address.addresses));
  const [chosen, setChosen] = useState<AddressData>();
  const address = chosen ?? selected;
  const [state, setState] = useState<ScreenState>(ScreenState.LOADING);
  const [session, setSession] = useState<CheckoutSessionData>();
  const [resolution, setResolution] = useState<SessionResolution>();
  const [message, setMessage] = useState("");
  const [cvv, setCvv] = useState("");
  const isOpen = useRef(true);
  /** One thing at a time: a second finger finds the first one's request under way. */
  const isBusy = useRef(false);

  const show = (data: CheckoutSessionData) => {
    setSession(data);
    setState(ScreenState.SUCCESS);
  };
  const resolve = (next: SessionResolution) => {
    setResolution(next);
    setState(ScreenState.RESOLUTION);
  };
  const alone = async (waiting: ScreenState, work: () => Promise<void>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setState(waiting);
    try {
      await work();
    } finally {
      isBusy.current = false;
    }
  };

  const confirm = async (orderNumber: string, order: CheckoutV2OrderStatusData) => {
    await unsettledOrder.forget(customerId);
    setTimeout(() => dispatch(CartActions.getCartData()), cartDelay);
    const transaction = {
      currencyCode,
      orderNr: orderNumber,
      invoice: { total: session?.total, subtotal: session?.subtotal },
      items: present(session?.shipments ?? order.shipments).flatMap(({ items }) => present(items)),
    };
    const postOrderInfo = await OrderService.getPostOrderInfo(orderNumber).then(
      ({ data }) => data,
      () => undefined,
    );
    if (isOpen.current) {
      void navigator.push({
        screen: "zarn.OrderConfirmationV2Screen",
        passProps: { placeOrderResponse: order, selectedAddress: address, orderNumber, postOrderInfo },
        options: { bottomTabs: { visible: false, drawBehind: true } },
      });
    }
    AnalyticsAdjust.trackZarnTransaction(orderNumber, transaction, session?.trackAdjustFirstOrderEvent);
    Analytics.trackTransaction(orderNumber, transaction);
    Recommendation.track(Recommendation.EVENTS.TRANSACTION, transaction);
  };

  /** An order whose payment is not over comes first: until the server knows how it ended there is no other. */
  const load = async () => {
    const open = await unsettledOrder.read(customerId);
    let isSettled = !open;
    if (open) {
      try {
        const { data } = await CheckoutService.getOrderStatus(open);
        const orderState = stateOf(data);
        if (orderState === "placed") return await confirm(open, data);
        isSettled = orderState === "failed";
        if (isSettled) Alert.alert(I18n.t("common_something_went_wrong"), reasonOf(data));
      } catch (error) {
        isSettled = (error as Failure)?.response?.status === 404;
      }
      if (isSettled) await unsettledOrder.forget(customerId);
    }
    try {
      const { data } = await CheckoutService.getSession();
      if (open && !isSettled) resolve(stillOpen(open));
      else show(data);
    } catch (error) {
      const next = resolutionOf(error) ?? (open && !isSettled ? stillOpen(open) : undefined);
      if (next) return resolve(next);
      setMessage(getDefaultApiError(error));
      setState(ScreenState.ERROR);
    }
  };
  const reload = (isReloading = false) =>
    alone(isReloading ? ScreenState.RELOADING : ScreenState.LOADING, load);

  const fail = (text: string, retry?: () => void) =>
    Alert.alert(
      I18n.t("common_something_went_wrong"),
      text,
      [
        { text: I18n.t("alert_ok"), onPress: () => void reload() },
        ...(retry ? [{ text: I18n.t("retry"), onPress: retry }] : []),
      ],
      { cancelable: false },
    );

  const edit: EditSession = (request) =>
    void alone(ScreenState.RELOADING, async () => {
      try {
        show((await request()).data);
      } catch (error) {
        const next = resolutionOf(error);
        if (next) return resolve(next);
        setState(ScreenState.SUCCESS);
        showGenericError(getDefaultApiError(error));
      }
    });

  const follow = async (orderNumber: string, payment?: Omit<PaymentIntentRequest, "clientSecret">) => {
    await unsettledOrder.keep(customerId, orderNumber);
    const result = await followOrder({ navigator, orderNumber, payment });
    if (result.end === "placed") return confirm(orderNumber, result.order);
    if (result.end === "open") return load();
    if (result.end === "refused") {
      return fail(result.message, () => void alone(ScreenState.LOADING, () => follow(orderNumber, payment)));
    }
    await unsettledOrder.forget(customerId);
    fail(result.message);
  };

  const isEligible = async () => {
    const { bnplEligibilityCheckApi: path, bnplEligibilityCheckPayload: payload } = session ?? {};
    if (!path) return {};
    try {
      const { data } = await PaymentService.checkBNPLEligibility(path, { ...payload, phone: address.phone });
      if (data?.is_eligible_customer === true) {
        return { paymentType: data.available_payment_types?.[0], installments: data.installments?.[0] };
      }
      Alert.alert("", data?.message || I18n.t("payment_method_not_eligible"), [{ text: I18n.t("alert_ok") }]);
    } catch (error) {
      showGenericError(getDefaultApiError(error));
    }
    return undefined;
  };

  const placeOrder = () =>
    alone(ScreenState.RELOADING, async () => {
      const offer = await isEligible();
      if (!offer) return setState(ScreenState.SUCCESS);
      const { method, card, plan } = selectionOf(session);
      let orderNumber: string;
      try {
        const { data } = await CheckoutService.placeOrderV2({ total: session?.total });
        if (typeof data !== "string" && typeof data !== "number")
          throw new Error("An order without a number");
        orderNumber = String(data);
      } catch (error) {
        const next = resolutionOf(error);
        if (next) return resolve(next);
        if (isRefusal(error)) return fail(getDefaultApiError(error), () => void placeOrder());
        // Nobody knows whether there is an order: the server is asked, and nothing is sent again.
        return fail(I18n.t("checkout_answer_lost"));
      }
      await follow(orderNumber, {
        orderNumber,
        paymentMethodCode: method?.code ?? "",
        idCustomerToken: card?.id,
        cvv: session?.isCvvRequired ? cvv : "",
        idEmiPlan: plan?.id,
        ...offer,
      });
    });

  const changeAddress = (id: AddressData["id"], addresses: readonly AddressData[]) => {
    const next = addresses.find((one) => one.id === id);
    const addressKey = next?.addressKey;
    if (!addressKey) return;
    edit(async () => {
      const answer = await CheckoutService.setAddress({ addressKey });
      setChosen(next);
      return answer;
    });
  };

  const first = useRef(reload);
  useEffect(() => {
    isOpen.current = true;
    void first.current();
    return () => {
      isOpen.current = false;
    };
  }, []);

  return {
    state,
    session,
    resolution,
    message,
    address,
    cvv,
    setCvv: useCallback((text: string) => setCvv(text.replace(/\D/g, "")), []),
    edit,
    reload,
    placeOrder,
    changeAddress,
    followAgain: (orderNumber: string) => void alone(ScreenState.LOADING, () => follow(orderNumber)),
    /** What the server offers may settle an open payment: what it says about that comes first. */
    settle: (params: unknown) =>
      void alone(ScreenState.LOADING, async () => {
        try {
          await CheckoutService.resolve({ params });
        } catch (error) {
          const next = resolutionOf(error);
          if (next) return resolve(next);
          setState(ScreenState.RESOLUTION);
          return showGenericError(getDefaultApiError(error));
        }
        await load();
      }),
  };
}

export type Checkout = ReturnType<typeof useCheckout>;
