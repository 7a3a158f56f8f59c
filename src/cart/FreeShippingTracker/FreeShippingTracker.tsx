/*
 * Tells the shopper how much is missing for free delivery, or that the cart already qualifies,
 * above a bar from 0 to the minimum. The minimum and the switch for the whole card come from the
 * country settings in the store, the subtotal from the caller.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Price } from "../../kit/Price";
import { ProgressBar } from "../../kit/ProgressBar";
import { Text } from "../../kit/Text";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";

/** How much more makes delivery free. */
export function FreeShippingTracker(props: { subtotal?: number }) {
  const subtotal = amountOf(props.subtotal);
  const { freeShippingMin, showShippingTracker } = useAppSelector(({ settings }) => settings.country);
  // A minimum of 0 passes this check, as it means that any cart qualifies; only null or undefined
  // hides the card. A subtotal of 0 hides it too.
  if (!showShippingTracker || !subtotal || freeShippingMin == null) return null;
  // With a minimum of 100, a subtotal of 60 leaves 40 missing. At 130 the difference would be -30,
  // which is cut to 0 and so shows the eligible text.
  const missing = Math.max(0, freeShippingMin - subtotal);
  // The bar's value is capped for the same reason: 130 of 100 is drawn as 100 of 100. A minimum of
  // 0 gives no scale to draw, so the bar and its two ends are left out and just the text remains.
  return (
    <View style={styles.card}>
      {missing > 0 ? (
        <Text style={styles.text}>
          {I18n.t("free_shipping_tracker_1")} <Price price={missing} style={styles.bold} />{" "}
          {I18n.t("free_shipping_tracker_2")}{" "}
          <Text style={styles.accent}>{I18n.t("free_shipping_tracker_3")}</Text>
        </Text>
      ) : (
        <Text style={styles.accent}>{I18n.t("free_shipping_tracker_eligible")}</Text>
      )}
      {freeShippingMin > 0 ? (
        <>
          <ProgressBar
            value={Math.min(subtotal, freeShippingMin)}
            max={freeShippingMin}
            color={ThemeManager.colors.accentColor()}
            backgroundColor={ThemeManager.colors.zarnGrey3()}
            showText="none"
          />
          <View style={styles.ends}>
            <Text style={styles.end}>0</Text>
            <Price price={freeShippingMin} isCompact style={styles.end} />
          </View>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    padding: 14,
    gap: 8,
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow(0.08),
  },
  text: { fontSize: 12, textAlign: "center" },
  bold: { fontSize: 12, fontWeight: "bold" },
  accent: { fontSize: 12, fontWeight: "bold", textAlign: "center", color: "$accentColor" },
  ends: { flexDirection: "row", justifyContent: "space-between" },
  end: { fontSize: 10, color: "$grayColor" },
});
