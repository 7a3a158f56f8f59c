/*
 * Loads one order by its number and lists its cards, with the order's summary as the list's
 * header. useAPI runs the load, and its outcome picks what shows: a loader at first, then the
 * list. Without an order the empty slot holds the error message with a retry; with an order that
 * has no cards it holds a reason picked by the order's status. From each card the customer can
 * copy, share, or have the mail sent again. The guard against double sending lives in the module,
 * so it outlasts a single mount of the screen.
 */
import { Alert, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { useAPI } from "../../api/useAPI";
import { withRecord } from "../../api/withRecord";
import { GiftCardsShareUtils } from "../../device/GiftCardsShareUtils";
import { I18n } from "../../i18n/I18n";
import { EmptyView } from "../../kit/EmptyView";
import { useBeginAnew } from "../../kit/FeedbackView";
import { FlatList } from "../../kit/FlatList";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { withoutNulls } from "../../utils/withoutNulls";
import { wire } from "../../wallet/wire";
import { GiftCardsService } from "../GiftCardsService";
import { GiftCardVoucher } from "../GiftCardVoucher";
import { useCopying } from "../useCopying";
import { OrderInfo } from "./OrderInfo";
import { styles } from "./styles";

export interface GiftCardsOrderDetailsScreenProps extends ScreenProps {
  orderId: string;
  parentContext?: object;
}

const loadOrder = async (orderId: string) => {
  // An empty number is refused before any request goes out. As the function is async, the throw
  // becomes a rejected promise and reaches useAPI the same way as a failed request.
  if (!orderId) throw new Error("No order is meant");
  const { data } = await GiftCardsService.fetchOrderDetails(orderId);
  // The outer data is the body of the reply, the inner one the order inside it.
  return withRecord({ data: withoutNulls(data?.data) });
};

/** Why there are no cards. */
const reasons: Readonly<Record<ReturnType<typeof wire.orderStatus>, string>> = {
  completed: "gc_preparing",
  pending: "gc_txn_pending",
  failed: "gc_order_failed",
};

/** Two presses send one mail. */
const resending = new Set<string>();

/** Sends the mail with a card to its receiver once more. */
async function resendEmail(reference: string): Promise<void> {
  // No await stands between this check and the add below, so a second press while the request runs
  // finds the reference here and stops. Another card has another reference and isn't held up.
  if (resending.has(reference)) return;
  resending.add(reference);
  // A rejected request becomes false instead of an exception, so the delete below still runs and
  // the card can be tried again. A reply whose status isn't "OK" counts as not sent, too.
  const isSent = await GiftCardsService.resendNotification(reference).then(
    ({ data }) => data?.status === "OK",
    () => false,
  );
  // The reference goes before the alert shows, so the customer can ask for another mail right
  // after this one was answered.
  resending.delete(reference);
  Alert.alert("", I18n.t(isSent ? "gc_resent_notification" : "common_something_went_wrong"));
}

/**
 * The event is tracked before the share begins and nothing waits for the outcome, so it counts
 * presses, not completed shares.
 */
const shareViaWhatsApp = (text: string, picture: string) => {
  AnalyticsZAT.track("giftcard_pastorders_share", { type: "whatsapp" });
  void GiftCardsShareUtils.shareViaWhatsApp(text, picture);
};
const share = (text: string) => {
  AnalyticsZAT.track("giftcard_pastorders_share", { type: "share" });
  void GiftCardsShareUtils.shareGeneral(text);
};

/** A past order with all its cards, which can be passed on from here. */
export const GiftCardsOrderDetailsScreen: ScreenComponent<GiftCardsOrderDetailsScreenProps> = ({
  orderId,
}) => {
  const [order, state, message, , reload] = useAPI(loadOrder, orderId);
  useBeginAnew(state === ScreenState.ERROR);
  const copying = useCopying();
  const copy = (text: string) => {
    AnalyticsZAT.track("giftcard_pastorders_copydetails", { pn: "giftcard_pastorders_page" });
    copying.copy(text);
  };
  // This return stands below all the hooks because React needs the same hooks in the same order at
  // each render; moved above them, it would change their number once loading ends.
  if (state === ScreenState.LOADING) return <Loader style={styles.loader} />;
  return (
    <ScreenView style={styles.screen}>
      <FlatList
        data={order?.giftcard_list}
        offsetHeader="none"
        keyExtractor={({ reference_nr: reference }) => reference}
        ListHeaderComponent={order ? <OrderInfo order={order} /> : null}
        ListEmptyComponent={
          order ? (
            <Text style={styles.unfinished}>{I18n.t(reasons[wire.orderStatus(order)])}</Text>
          ) : (
            <EmptyView message={message} buttonAction={() => void reload()} />
          )
        }
        contentContainerStyle={styles.content}
        renderItem={({ item }) => (
          <GiftCardVoucher card={item} onShareViaWhatsApp={shareViaWhatsApp} onCopy={copy} onShare={share}>
            <View style={styles.resend}>
              <Text allowFontScaling style={styles.resendTitle}>
                {I18n.t("gc_resend_title")}
              </Text>
              <Touchable
                accessibilityLabel={I18n.t("gc_resend")}
                onPress={() => void resendEmail(item.reference_nr)}
                style={styles.resendButton}
              >
                <Image source={ThemeManager.icons.giftCardsResend()} style={styles.resendIcon} />
                <Text allowFontScaling style={styles.resendText}>
                  {I18n.t("gc_resend")}
                </Text>
              </Touchable>
            </View>
          </GiftCardVoucher>
        )}
      />
      {copying.notice}
    </ScreenView>
  );
};

// The number in the title comes from the screen's props, not from the loaded order, so the title
// doesn't wait for the server.
GiftCardsOrderDetailsScreen.options = ({ orderId }) => ({
  topBar: { title: { text: `${I18n.t("gc_order_id")} ${String(orderId)}` } },
  bottomTabs: { visible: false, drawBehind: true },
});
