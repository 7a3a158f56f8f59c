import { Alert } from "react-native";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { OrderEnd } from "../../../src/ordering/OrderKind";
import { followOrder, forgetOrder, isUnsettled, placeOrder } from "../../../src/ordering/placeOrder";
import { tellOrderEnd } from "../../../src/ordering/tellOrderEnd";
import { isPaymentStatus } from "../../../src/payment/isPaymentStatus";
import { ThreeDSecure } from "../../../src/payment/ThreeDSecure";
import { pause } from "../../../src/utils/pause";
import { InstantPostOrderTipService } from "../orders/InstantPostOrderTipService";
import { attemptWith, type InstantMeans } from "../orders/instantPayment";
import type { TippedOrder } from "./InstantPostOrderTip";
import { tipOrders } from "./tipOrders";

interface Tip {
  orderNr: string;
  tipAmount: number;
  means: InstantMeans;
  isTracking: boolean;
  /** Of the order's page, which outlives the sheet. */
  navigator: ScreenNavigator;
  /** Has the order's page show how the tip stands. */
  onUpdate?: (order: TippedOrder) => void;
  /** The bank's page is about to cover the screen. */
  onBankPage: () => void;
  /** An answer was lost. Until the promise settles it is asked what became of the tip. */
  onLost: () => void;
}

/** How long the bank's word may take to reach the server. */
const NEWS_TIME = 4000;

/** Pays the tip of an order, once. Says whether that is over: if not, the customer can choose again. */
export async function payTip(tip: Tip): Promise<boolean> {
  const { orderNr, tipAmount, means, isTracking, navigator, onUpdate, onBankPage, onLost } = tip;
  const occasion = {
    navigator,
    kind: tipOrders({ isTracking, onUpdate }),
    termsOf: ({ rider }: TippedOrder) => rider?.postOrderTipDetails,
    onBankPage,
    onPageClosed: (leave: () => void) => {
      ThreeDSecure.instantCancelationAlert();
      leave();
    },
  };
  const { kind, pay, hasLeft } = attemptWith({ ...occasion, means });
  /** Of a tip whose payment was sent off before. */
  const { pay: goOn } = attemptWith(occasion);
  const isHere = () => navigator.screenIsCurrentlyVisible();
  const visit = { basket: orderNr, isHere, onLost };
  const ask = () => followOrder(kind, { ...visit, isAskedOnce: true });

  const conclude = async (end: OrderEnd<TippedOrder> | undefined): Promise<boolean> => {
    // Who has left the order's page is told by an alert.
    if (!end || end.end === "placed" || !isHere()) return true;
    if (end.end === "open") {
      // Who has closed the bank's page may have confirmed the payment there.
      if (hasLeft()) void pause(NEWS_TIME).then(ask);
      else {
        tellOrderEnd(kind, end, {
          askAgain: async () => void conclude(await ask()),
          pay: async () =>
            void conclude(await followOrder(kind, { ...visit, orderNumber: orderNr, pay: goOn })),
          giveUp: () => void forgetOrder(kind, orderNr),
        });
      }
      return true;
    }
    if (end.end === "refused" || end.end === "unclear") {
      const isRetried = await offerPayment(end.message);
      if (isRetried) return conclude(await followOrder(kind, { ...visit, orderNumber: orderNr, pay }));
      await forgetOrder(kind, orderNr);
      return false;
    }
    if (end.end === "declined") showGenericError(getDefaultApiError(end.error));
    else tellOrderEnd(kind, end);
    // From then on the order's page offers a tip again.
    return end.end === "failed";
  };
  const end = await placeOrder(kind, {
    ...visit,
    send: () => InstantPostOrderTipService.confirmTip({ orderNr, tipAmount }),
    numberOf: () => orderNr,
    pay,
  });
  // An earlier tip for the same order is still being looked for: this one wasn't sent.
  if (!end && isHere() && (await isUnsettled(kind, orderNr))) {
    tellOrderEnd(kind, { end: "open", message: "", isEarlier: true });
  }
  return conclude(end);
}

/** Nothing was paid: the same payment once more, or none. */
const offerPayment = (message: string) =>
  new Promise<boolean>((resolve) => {
    Alert.alert(
      I18n.t("common_something_went_wrong"),
      isPaymentStatus(message) ? I18n.t("payment_refused") : message,
      [
        { text: I18n.t("common_cancel"), style: "cancel", onPress: () => resolve(false) },
        { text: I18n.t("retry"), onPress: () => resolve(true) },
      ],
      { cancelable: false },
    );
  });
