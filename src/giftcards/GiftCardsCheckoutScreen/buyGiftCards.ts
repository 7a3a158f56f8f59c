import { Alert } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { Pay } from "../../ordering/OrderKind";
import { forgetOrder, placeOrder } from "../../ordering/placeOrder";
import { tellOrderEnd } from "../../ordering/tellOrderEnd";
import { followPayment } from "../../payment/followPayment";
import { openBankPage } from "../../payment/openBankPage";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { PaymentService } from "../../payment/PaymentService";
import { ThreeDSecure } from "../../payment/ThreeDSecure";
import { PaymentStatus } from "../../store/statuses";
import type { GiftCardBuyRequest, GiftCardCategory, GiftCardOrderDraft } from "../GiftCardData";
import { GiftCardsService } from "../GiftCardsService";
import { giftCardOrders } from "../giftCardOrders";

export interface CardAndCode {
  cardId: string;
  cvv: string;
}

interface Purchase extends CardAndCode {
  navigator: ScreenNavigator;
  orderDetails: GiftCardOrderDraft;
  selectedCategory: GiftCardCategory;
  /** Says no once the checkout is gone. */
  isHere: () => boolean;
  /** False while the bank's page is there, or a question about it. */
  onBusy: (isBusy: boolean) => void;
}

/** A payment whose page the customer has closed: nobody makes it any more, unless the bank has the answer already. */
let leftAtBank: string | undefined;

async function releaseLeftOrder(): Promise<void> {
  if (!leftAtBank) return;
  const answer = await PaymentService.getStatus(leftAtBank).catch(() => undefined);
  if (!answer) return;
  if (answer.data?.status === PaymentStatus.PaymentReadyToRedirect) await forgetOrder(giftCardOrders);
  leftAtBank = undefined;
}

const requestOf = (order: GiftCardOrderDraft): GiftCardBuyRequest => ({
  amount: order.giftCardAmount,
  currency_code: order.currency_code,
  quantity: order.qty,
  theme_code: order.selectedTheme.theme_code,
  delivery_option: 1,
  receiver_email: order.receiverEmail,
  receiver_name: order.receiverName,
  is_for_self: order.forSelf,
});

function track(order: GiftCardOrderDraft, { category_code: category }: GiftCardCategory, orderId?: string) {
  AnalyticsZAT.track("giftcard_place_order", {
    type: order.forSelf ? "buy_self" : "gift_friend",
    theme_code: order.selectedTheme.theme_code,
    category,
    amt: order.giftCardAmount,
    qty: order.qty,
    order_id: orderId,
  });
}

/**
 * Orders gift cards and pays them, once. Says whether the status screen has taken over. A payment that came to nothing
 * says no more than that the customer may order again.
 */
export async function buyGiftCards(purchase: Purchase): Promise<boolean> {
  const { navigator, orderDetails, selectedCategory, cardId, cvv, isHere, onBusy } = purchase;
  let isHandedOver = false;
  let isSent = false;
  const showStatus = (orderId: string) => {
    if (isHandedOver || !isHere()) return;
    isHandedOver = true;
    void navigator.push({ screen: "zarn.GiftCardsPaymentStatusScreen", passProps: { orderId } });
  };

  const pay: Pay = async ({ clientSecret, orderNumber }) => {
    const payment = await followPayment({
      getStatus: () => PaymentService.getStatus(clientSecret),
      complete: () =>
        PaymentService.completePaymentIntent({
          clientSecret,
          paymentMethodCode: PaymentMethods.CC,
          idCustomerToken: cardId,
          cvv,
        }),
      openPage: async (uri) => {
        onBusy(false);
        const onReturn = () => showStatus(orderNumber);
        const way = await openBankPage({ navigator, uri, orderNumber, onReturn });
        return isHandedOver ? "left" : way;
      },
      onPageClosed: (leave, retry) => {
        if (isHandedOver) return leave();
        ThreeDSecure.cancellationAlert(leave, () => {
          onBusy(true);
          retry();
        });
      },
    });
    if (payment.end === "paid") showStatus(orderNumber);
    // From here on the status screen follows the order.
    if (isHandedOver) return { end: "left" };
    if (payment.end === "left") leftAtBank = clientSecret;
    return payment;
  };

  await releaseLeftOrder();
  const result = await placeOrder(giftCardOrders, {
    isHere,
    pay,
    send: async () => {
      isSent = true;
      const { data } = await GiftCardsService.buy(requestOf(orderDetails));
      track(orderDetails, selectedCategory, data?.data?.order_id);
      return { data: data?.data };
    },
    numberOf: (answer) => answer?.order_id,
    orderOf: (answer) => answer && { order_nr: answer.order_id, client_secret: answer.client_secret },
  });
  // An earlier order came first: this one wasn't sent.
  if (!isSent && isHere()) {
    if (result) tellOrderEnd(giftCardOrders, result);
    // It is still being paid, from a checkout that was left.
    else Alert.alert(I18n.t("earlier_order_open_title"), I18n.t("gc_earlier_order_open"));
  }
  return isHandedOver;
}
