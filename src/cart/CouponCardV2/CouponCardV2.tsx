/*
 * Draws a coupon as a notched ticket: an optional strip with the saving and a countdown on top,
 * then the text, the code and the actions. Everything shown comes from the coupon passed in, and
 * presses are handed to the parent with the code. Nothing is remembered here, so the card changes
 * to its applied look only when the parent passes a coupon with isApplied set.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Ticket } from "../../kit/Ticket";
import { Timer } from "../../kit/Timer";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { OlderCoupon } from "../CartData";
import { CouponCode } from "../CouponCode";

export interface CouponCardV2Props {
  coupon: OlderCoupon;
  /**
   * Not reachable for an applied coupon, whose button gives way to a plain label.
   */
  onCouponApply: (code: string) => void;
  /**
   * Called only where the coupon has a link, so the link is never empty.
   */
  showDiscountedProducts: (link: string, code: string) => void;
}

/** A coupon of the coupon centre in its older look: a ticket that may run out. */
export function CouponCardV2({ coupon, onCouponApply, showDiscountedProducts }: CouponCardV2Props) {
  // Either a saving or an expiry is enough for the strip, so the timer can be handed no expiry at
  // all. The header may hold mark-up, and both its paragraphs and its bold parts get the same
  // style, so they look alike. The body is plain text, in which tags would be shown as they are
  // written.
  const { code = "", savingsMessage, expiresAt, header, body, linkUrl, isApplied } = coupon;
  return (
    <Ticket notch={18} style={styles.card}>
      {savingsMessage || expiresAt ? (
        <View style={styles.strip}>
          <Text style={styles.savings}>{savingsMessage}</Text>
          <Timer
            expiry={expiresAt}
            title={I18n.t("coupon_ends_in")}
            textStyle={styles.timer}
            digitsStyle={styles.timeLeft}
          />
        </View>
      ) : null}
      <View style={styles.body}>
        <HtmlView value={header} stylesheet={{ p: styles.header, b: styles.header }} />
        {body ? <Text style={styles.text}>{body}</Text> : null}
        <View style={styles.row}>
          <CouponCode code={code} />
          {isApplied ? (
            <View style={styles.button}>
              <Image source={ThemeManager.icons.couponValid()} style={styles.icon} />
              <Text style={styles.applied}>{I18n.t("coupon_applied")}</Text>
            </View>
          ) : (
            <Button
              title={I18n.t("apply_common")}
              onPress={() => onCouponApply(code)}
              style={[styles.button, styles.apply]}
              textStyle={styles.applyText}
            />
          )}
        </View>
        {linkUrl ? (
          <Button
            title={I18n.t("view_products")}
            onPress={() => showDiscountedProducts(linkUrl, code)}
            style={styles.link}
            textStyle={styles.linkText}
          />
        ) : null}
      </View>
    </Ticket>
  );
}

/**
 * The button style is shared by the apply button and the applied label, so the row keeps its
 * height of 32 and its minimum width of 94 when one replaces the other. Corners of the strip are
 * named by start and end rather than left and right, and so follow the reading direction. The link
 * aligns itself to the start, as a child of a column would otherwise stretch across the card.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 10, backgroundColor: "$whiteColor" },
  strip: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopStartRadius: 9,
    borderTopEndRadius: 9,
    backgroundColor: "$lightGreenColor",
  },
  savings: { fontSize: 12, color: "$greenColor" },
  timer: { fontSize: 12 },
  timeLeft: { fontSize: 12, fontWeight: "bold" },
  body: { paddingVertical: 12, paddingHorizontal: 16, gap: 8 },
  header: { fontSize: 16, fontWeight: "bold", color: "$greenColor" },
  text: { fontSize: 13 },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 10 },
  button: {
    minWidth: 94,
    height: 32,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 5,
    borderRadius: 6,
  },
  apply: { backgroundColor: "$accentColor" },
  applyText: { fontWeight: "bold", color: "$whiteColor" },
  icon: { width: 15, height: 15 },
  applied: { fontWeight: "bold", color: "$greenColor" },
  link: { alignSelf: "flex-start" },
  linkText: { fontWeight: "bold", color: "$blueColor" },
});
