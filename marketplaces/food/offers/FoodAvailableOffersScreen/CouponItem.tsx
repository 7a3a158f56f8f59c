/*
 * Draws one offer as a ticket, with its message and state above a perforation and its terms below.
 * Whether the offer holds is worked out on each render from its own code and the basket's, and
 * that picks the colours, the place of the detailed message and what `drawState` returns. A press
 * on the button goes through `apply`, which shows it as loading until `onApply` settles. Success
 * isn't stored here: the ticket turns to applied when `appliedCouponCode` changes.
 */
import { useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Collapsible } from "../../../../src/kit/Collapsible";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { presentTexts } from "../../../../src/utils/presentTexts";
import type { FoodDiscountData } from "../../FoodDiscountData";

interface CouponItemProps {
  item: FoodDiscountData;
  /** What is missing for the offer, with mark-up. */
  nudgeMessage?: string;
  /**
   * The basket's code, compared with the item's own. While it is undefined, no offer that has a
   * code counts as applied.
   */
  appliedCouponCode?: string;
  /** Settles when the answer is there, and tells of a failure itself. */
  onApply: (code: string) => Promise<unknown>;
}

/** An offer on a ticket, with its terms on the lower half. */
export function CouponItem({ item, nudgeMessage, appliedCouponCode, onApply }: CouponItemProps) {
  const { couponCode, shortDisplayMessage, displayMessageDetailed, bankInfo } = item;
  const [collapsed, setCollapsed] = useState(true);
  const [isLoading, setLoading] = useState(false);
  // What has no code holds by itself.
  const isApplied = !couponCode || couponCode === appliedCouponCode;
  // An applied offer without a short message has its detailed message as the title, and the part
  // below then leaves it out so that it isn't said twice. With the short message "10%", that is
  // the title and the detailed message follows beneath.
  const isTitled = !shortDisplayMessage && isApplied;
  // `HtmlView` takes its styles by tag, so the look of a paragraph is passed under `p`.
  const text = { p: isApplied ? styles.appliedText : styles.text };

  // Takes the code as an argument because `couponCode` may be missing; the button that calls this
  // is drawn only where there is one.
  const apply = async (code: string) => {
    setLoading(true);
    // `finally` ends the loading after a refusal too, so the offer can be tried again. It also
    // passes a rejection on, and the button drops the promise of `apply`, which is why `onApply`
    // has to deal with its failures itself.
    const applying = onApply(code).finally(() => setLoading(false));
    // Reported once `onApply` has been called but before its answer, so the event counts presses
    // and not offers that were accepted.
    AnalyticsZAT.track("apply_click", { discount_code: code });
    await applying;
  };
  // The order of the checks matters. An offer without a code also counts as applied, so it has to
  // be caught first or it would get the mark of a chosen coupon. With "SAVE" in the basket, an
  // offer with the code "OTHER" gets the button and one with "SAVE" gets the mark.
  const drawState = () => {
    // While a nudge says that something is missing, the words turn from green to grey, as the
    // offer is not earned yet.
    if (!couponCode) {
      return (
        <Text style={[styles.state, nudgeMessage ? styles.missed : null]}>{I18n.t("food_auto_applied")}</Text>
      );
    }
    if (!isApplied) {
      return (
        <Button
          title={I18n.t("apply").toUpperCase()}
          isLoading={isLoading}
          onPress={() => void apply(couponCode)}
          style={styles.apply}
          textStyle={styles.applyText}
        />
      );
    }
    // What is left has a code, and it is the one in the basket.
    return (
      <View style={styles.applied}>
        <Image source={ThemeManager.icons.zuviraApplied()} style={styles.appliedIcon} />
        <Text style={styles.state}>{I18n.t("food_applied")}</Text>
      </View>
    );
  };
  // `appliedCard` sets nothing but the border colour, so the notches can take it too and keep the
  // same outline as the card.
  return (
    <View style={[styles.card, isApplied && styles.appliedCard]}>
      <View style={styles.part}>
        <View style={styles.header}>
          {bankInfo?.logoImage ? (
            <Image source={{ uri: bankInfo.logoImage }} resizeMode="contain" style={styles.bank} />
          ) : null}
          <View style={styles.title}>
            {isTitled ? (
              <HtmlView value={displayMessageDetailed} stylesheet={text} />
            ) : (
              <View style={[styles.code, isApplied && styles.appliedCode]}>
                <HtmlView value={shortDisplayMessage} stylesheet={{ p: [text.p, styles.codeText] }} />
              </View>
            )}
          </View>
          {drawState()}
        </View>
        {isTitled || !displayMessageDetailed ? null : (
          <HtmlView value={displayMessageDetailed} stylesheet={text} />
        )}
        {nudgeMessage ? <HtmlView value={nudgeMessage} stylesheet={{ p: styles.nudge }} /> : null}
      </View>
      <View style={styles.perforation}>
        <View style={[styles.notch, styles.startNotch, isApplied && styles.appliedCard]} />
        <View style={styles.dashes} />
        <View style={[styles.notch, styles.endNotch, isApplied && styles.appliedCard]} />
      </View>
      <View style={styles.part}>
        <Collapsible isCollapsed={collapsed}>
          {presentTexts(item.displayMessageDetails).map((term, index) => (
            <View key={index} style={styles.term}>
              <View style={styles.bullet} />
              <HtmlView value={term} stylesheet={text} style={styles.termText} />
            </View>
          ))}
        </Collapsible>
        <Button
          title={I18n.t(collapsed ? "food_see_more" : "food_see_less")}
          aria-expanded={!collapsed}
          onPress={() => setCollapsed(!collapsed)}
          style={styles.toggle}
          textStyle={styles.toggleText}
        />
      </View>
    </View>
  );
}

/**
 * A notch is a circle 14 wide that begins 8 outside the card. `overflow: "hidden"` on the card
 * cuts that part off, and what remains looks like a bite out of the edge.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: 12,
    borderColor: "$foodLavenderGray",
    backgroundColor: "$whiteColor",
    overflow: "hidden",
  },
  appliedCard: { borderColor: "$foodGreen" },
  part: { gap: 8, paddingHorizontal: 14, paddingVertical: 10 },
  header: { flexDirection: "row", alignItems: "center", gap: 10 },
  bank: { width: 32, height: 32 },
  title: { flex: 1, alignItems: "flex-start" },
  code: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 6,
    borderColor: "$foodLavenderGray",
    backgroundColor: "$foodLightGray",
  },
  appliedCode: { borderColor: "$foodGreen", backgroundColor: "#EAF6EF" },
  codeText: { fontWeight: "bold" },
  text: { fontSize: 14, lineHeight: 20, color: "$foodSlateGray" },
  appliedText: { fontSize: 14, lineHeight: 20, color: "$foodChineseBlack" },
  nudge: { fontSize: 13, lineHeight: 18, color: "$accentColor" },
  state: { fontSize: 13, fontWeight: "600", color: "$foodGreen" },
  missed: { color: "$foodGullGray" },
  applied: { flexDirection: "row", alignItems: "center", gap: 4 },
  appliedIcon: { width: 16, height: 16 },
  apply: { minHeight: 36, justifyContent: "center", paddingHorizontal: 6 },
  applyText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
  perforation: { height: 14, justifyContent: "center" },
  dashes: {
    marginHorizontal: 14,
    borderTopWidth: 1,
    borderStyle: "dashed",
    borderColor: "$foodLavenderGray",
  },
  notch: {
    position: "absolute",
    width: 14,
    height: 14,
    borderWidth: 1,
    borderRadius: 7,
    borderColor: "$foodLavenderGray",
    backgroundColor: "$whiteColor",
  },
  startNotch: { start: -8 },
  endNotch: { end: -8 },
  term: { flexDirection: "row", marginBottom: 6 },
  termText: { flex: 1 },
  bullet: {
    width: 5,
    height: 5,
    marginTop: 8,
    marginEnd: 8,
    borderRadius: 3,
    backgroundColor: "$foodLavenderGray",
  },
  toggle: { alignSelf: "flex-start", minHeight: 28, justifyContent: "center" },
  toggleText: { fontSize: 13, fontWeight: "600", color: "$foodDuskBlueGray" },
});
