/*
 * Draws a past order as a card with its picture, name, number, date and status, and two buttons
 * below. getOrderStatusDetails turns the status into a text, an icon and the flag hasCodes, and
 * that flag decides whether the email can be sent again. What a press does is left to the parent,
 * through onResend and onPress.
 */
import { View } from "react-native";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { InfoRow } from "../../kit/InfoRow";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { leftToRight } from "../../utils/leftToRight";
import { type GameCardOrder, wire } from "../wire";

interface Props {
  order: GameCardOrder;
  /**
   * Reached only while the order has codes, since the button is disabled otherwise. onPress has no
   * such condition, so a failed or pending order can be opened too.
   */
  onResend: () => void;
  onPress: () => void;
}

/**
 * Sorts a status into one of three groups. PAYMENT_PENDING and PURCHASE_PENDING share the pending
 * text and icon, so the customer doesn't see which of the two steps is open.
 */
function getOrderStatusDetails({ status }: GameCardOrder) {
  // Taken out of ThemeManager.icons, these are called as plain functions and so get no "this" to
  // rely on.
  const { gameCardsFailedStatus, gameCardsPendingStatus, gameCardsPurchasedStatus } = ThemeManager.icons;
  if (status === "FAILED") return { text: I18n.t("gm_c_failed_status"), icon: gameCardsFailedStatus() };
  // The last branch takes what is neither failed nor pending, with no check for a name: SUCCESS
  // lands here and gets hasCodes.
  return status === "PAYMENT_PENDING" || status === "PURCHASE_PENDING"
    ? { text: I18n.t("gm_c_pending_status"), icon: gameCardsPendingStatus() }
    : { text: I18n.t("gm_c_purchased_status"), icon: gameCardsPurchasedStatus(), hasCodes: true };
}

/** One order of the past, with the ways to its codes. */
export function PastOrderRow({ order, onResend, onPress }: Props) {
  // The failed and pending results leave hasCodes out, so the default makes it false and the
  // resend button is faded and disabled.
  const { text, icon, hasCodes = false } = getOrderStatusDetails(order);
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Image source={wire.pictureOf(order)} resizeMode="contain" style={styles.picture} />
        <View style={styles.facts}>
          <Text allowFontScaling style={styles.name}>
            {order.name}
          </Text>
          <InfoRow label={I18n.t("gm_c_order_id")}>{leftToRight(order.orderNr)}</InfoRow>
          <InfoRow label={I18n.t("gm_c_order_date")}>
            {leftToRight(formatDate(wire.dateOf(order), "DD/MM/YYYY"))}
          </InfoRow>
          <InfoRow label={I18n.t("gm_c_status")}>
            <View style={styles.status}>
              <Image source={icon} style={styles.icon} />
              <Text allowFontScaling style={styles.statusText}>
                {text}
              </Text>
            </View>
          </InfoRow>
        </View>
      </View>
      <View style={styles.line} />
      <View style={styles.buttons}>
        <Button
          title={I18n.t("gm_c_resend_email")}
          disabled={!hasCodes}
          onPress={onResend}
          style={[styles.button, !hasCodes && styles.faded]}
          textStyle={styles.link}
        />
        <Button
          title={I18n.t("gm_c_see_order")}
          onPress={onPress}
          style={styles.button}
          textStyle={styles.link}
        />
      </View>
    </View>
  );
}

/**
 * Facts takes the width that the picture's fixed 101 leaves, and statusText may shrink so that a
 * long status wraps inside it. The small paddingBottom is enough because the buttons below already
 * have a minHeight of 48.
 */
const styles = StyleSheet.create({
  card: { marginTop: 12, padding: 14, paddingBottom: 2, borderRadius: 12, backgroundColor: "$whiteColor" },
  top: { flexDirection: "row", gap: 12 },
  picture: { width: 101, height: 103 },
  facts: { flex: 1 },
  name: { fontSize: 15, lineHeight: 22, fontWeight: "bold" },
  status: { flexDirection: "row", flexShrink: 1, alignItems: "center", gap: 6 },
  icon: { width: 16, height: 16 },
  statusText: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
  line: { height: 1, marginTop: 12, backgroundColor: "$borderColor" },
  buttons: { flexDirection: "row", justifyContent: "space-between", gap: 12 },
  button: { minHeight: 48, justifyContent: "center" },
  faded: { opacity: 0.4 },
  link: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
