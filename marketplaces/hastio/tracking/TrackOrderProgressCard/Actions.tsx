/*
 * Offers the actions for an order as a row of text buttons. The list is put together from the
 * order's status code and the tracking status, two separate values that are checked independently.
 * Cancelling goes through a question first; the other actions navigate at once.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { OrderStatus } from "../../codes";
import { showMessage } from "../../kit/showMessage";
import { htNavigation } from "../../navigation/htNavigation";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import type { TrackOrderProgressCardProps } from "./TrackOrderProgressCard";

/** What a customer can do about an order that is on its way. */
export function Actions({ order, trackOrder, navigator, cancelOrder }: TrackOrderProgressCardProps) {
  const { orderNr, orderStatusCode } = order;
  const { goToOrderDetails, goToPaymentReview } = htNavigation(navigator);
  // A press only opens the question. cancelOrder is handed over as its action, and its promise
  // isn't awaited here.
  const askToCancel = () =>
    showMessage(navigator, {
      msg: I18n.t("ht_tracking_cancel_hint"),
      title: I18n.t("ht_tracking_cancel_question"),
      action: () => void cancelOrder(),
      buttonText: I18n.t("ht_tracking_cancel"),
      cancelBtnTitle: I18n.t("ht_tracking_keep"),
    });
  // Pending payment puts its button first. With that code and a status of "preparing" there are
  // three buttons, with "delivering" two, and with "delivering" alone just the order's details.
  // Missing tracking data counts as not delivering, so cancelling is offered.
  const ways = [
    ...(orderStatusCode === OrderStatus.PENDING_PAYMENT_UPDATE
      ? [{ title: I18n.t("ht_payment_review_update_order"), open: () => goToPaymentReview(orderNr) }]
      : []),
    { title: I18n.t("ht_tracking_view_order"), open: () => goToOrderDetails(orderNr) },
    // What is on the road comes.
    ...(trackOrder?.status === "delivering"
      ? []
      : [{ title: I18n.t("ht_tracking_cancel"), open: askToCancel }]),
  ];
  // Titles are the keys here, so they must differ from one another in every language.
  return (
    <View style={styles.row}>
      {ways.map(({ title, open }) => (
        <Button key={title} title={title} onPress={open} style={styles.way} textStyle={styles.link} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: HTSpacing.level9 },
  way: { minHeight: 44 },
  link: {
    fontSize: HTFontSizes.level7,
    fontWeight: "bold",
    textDecorationLine: "underline",
    color: HTColors.primary,
  },
});
