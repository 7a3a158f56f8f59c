/*
 * Shows what became of a gift card order after the checkout: a loader at first, then either the
 * cards or an explanation of why there are none. The order's end comes from useOrderEnd. A placed
 * order goes straight to Success, while any other end first makes the screen ask giftCardPayments
 * about the money, and Unfinished is drawn only when both answers are there. Both results are left
 * through the one function that useLeaving gives.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { GiftCardsShareUtils } from "../../device/GiftCardsShareUtils";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { InfoRow } from "../../kit/InfoRow";
import { Loader } from "../../kit/Loader";
import { Price } from "../../kit/Price";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useNoWayBack } from "../../navigation/useNoWayBack";
import { useLeaving } from "../../ordering/byCard/useLeaving";
import { useOrderEnd } from "../../ordering/byCard/useOrderEnd";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { leftToRight } from "../../utils/leftToRight";
import { present } from "../../utils/present";
import { toAmount } from "../../utils/toAmount";
import { countCards } from "../countCards";
import type { GiftCardOrder } from "../GiftCardData";
import { GiftCardVoucher } from "../GiftCardVoucher";
import { giftCardOrders } from "../giftCardOrders";
import { type Charge, giftCardPayments } from "../giftCardPayments";
import { useCopying } from "../useCopying";
import { styles } from "./styles";
import { Unfinished } from "./Unfinished";

export interface GiftCardsPaymentStatusScreenProps extends ScreenProps {
  orderId: string;
}

interface SuccessProps {
  order: GiftCardOrder;
  onLeave: () => void;
}

/** The gift cards, ready to be passed on. */
function Success({ order, onLeave }: SuccessProps) {
  // The list may be absent, so it goes through present before it is drawn.
  const { order_nr: number, giftcard_list: cards } = order;
  // The fallback to 1 keeps the division below from dividing by zero. An order without a usable
  // quantity is then shown as one card that is worth the whole total.
  const quantity = amountOf(order.quantity) || 1;
  // The value of one card is worked out from this: a total of 1000 for 2 cards gives 500. The
  // check before the division passes a missing total or a zero on as it is, so Price never gets
  // NaN.
  const total = toAmount(order.total_amount);
  // The notice is drawn beside the scroll view, not inside it, so it doesn't scroll away with the
  // vouchers.
  const { copy, notice } = useCopying();
  return (
    <>
      <ScrollView offsetHeader="statusbar" style={styles.screen} contentContainerStyle={styles.content}>
        <Image
          source={ThemeManager.images.giftCardsOrderSuccess()}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("gc_payment_success")}
        </Text>
        <View style={styles.info}>
          <InfoRow label={I18n.t("gc_order_id")}>{leftToRight(number)}</InfoRow>
          <InfoRow label={I18n.t("gc_gift_card_value")}>
            <Price allowFontScaling price={total && total / quantity} style={styles.value} />
          </InfoRow>
          <InfoRow label={I18n.t("quantity")}>{countCards(quantity)}</InfoRow>
          <View style={styles.line} />
          <InfoRow isBold label={I18n.t("total")}>
            <Price allowFontScaling price={total} style={styles.total} />
          </InfoRow>
        </View>
        {present(cards).map((card, index) => (
          <GiftCardVoucher
            key={card.reference_nr ?? index}
            card={card}
            onShareViaWhatsApp={(text, picture) => void GiftCardsShareUtils.shareViaWhatsApp(text, picture)}
            onCopy={copy}
            onShare={(text) => void GiftCardsShareUtils.shareGeneral(text)}
          />
        ))}
        <PrimaryButton title={I18n.t("common_done")} onPress={onLeave} style={styles.button} />
      </ScrollView>
      {notice}
    </>
  );
}

/** Follows a paid order until its gift cards are there. There is no way back to the checkout. */
export const GiftCardsPaymentStatusScreen: ScreenComponent<GiftCardsPaymentStatusScreenProps> = ({
  navigator,
  orderId,
}) => {
  // Undefined for as long as the order is being followed, which is what keeps the loader on the
  // screen.
  const end = useOrderEnd(giftCardOrders, orderId);
  const order = end?.end === "placed" ? end.order : undefined;
  // True once the end is known and brought no cards, be it a failure or an order that is still
  // open. It is false while nothing is known, so the payment isn't asked about too early.
  const isUnfinished = end !== undefined && !order;
  /** Of an order without cards; until then nothing is said of money. */
  const [charge, setCharge] = useState<Charge>();
  // Runs only for an order without cards. chargeOf turns a failed or slow request into "unknown"
  // after at most about four seconds, so the loader doesn't stay for want of an answer.
  useEffect(() => {
    if (isUnfinished) void giftCardPayments.chargeOf(orderId).then(setCharge);
  }, [isUnfinished, orderId]);
  useNoWayBack();
  const leave = useLeaving(navigator);

  // The order of the checks matters: a placed order is shown at once and never waits for a charge,
  // since none is asked for in that case.
  const renderContent = () => {
    if (order) return <Success order={order} onLeave={() => leave()} />;
    if (!end || !charge) {
      return (
        <View style={styles.waiting}>
          <Loader />
          <Text allowFontScaling style={styles.text}>
            {I18n.t("gc_preparing")}
          </Text>
        </View>
      );
    }
    // Here the end is known and isn't "placed", so whatever isn't "failed" counts as still open.
    return (
      <Unfinished
        orderId={orderId}
        isFailed={end.end === "failed"}
        charge={charge}
        onPressContinueShopping={() => leave("/gift-cards")}
      />
    );
  };
  // This view stays mounted while its content changes, so that a screen reader can tell of the
  // step from waiting to the result.
  return (
    <View accessibilityLiveRegion="polite" style={styles.region}>
      {renderContent()}
    </View>
  );
};

// The swipe back and the top bar are off to go with useNoWayBack, so the buttons on the results
// are the way out.
GiftCardsPaymentStatusScreen.options = () => ({
  popGesture: false,
  topBar: { visible: false },
  bottomTabs: { visible: false, drawBehind: true },
});
