/*
 * Shows a band telling how much is still missing for free delivery, with a progress bar beneath.
 * The figures come from the store's shipping tracker and pass through toAmount before they are
 * compared or subtracted. The band vanishes when the tracker is off, a figure is lacking or
 * nothing is missing.
 */
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Price } from "../../../../../src/kit/Price";
import { ProgressBar } from "../../../../../src/kit/ProgressBar";
import { Text } from "../../../../../src/kit/Text";
import { useAppSelector } from "../../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { toAmount } from "../../../../../src/utils/toAmount";

/** How much more makes the delivery free. */
export function DailyFreeShippingTracker() {
  const tracker = useAppSelector(({ cart }) => cart.dailyShippingTracker);
  const { showShippingTracker, freeShippingMin, remainingAmountForFreeShipping } = tracker ?? {};
  const least = toAmount(freeShippingMin);
  const missing = toAmount(remainingAmountForFreeShipping);
  // A missing amount of 0 hides the band, since the goal is reached. The minimum is compared with
  // undefined instead, so a minimum of 0 still shows the sentence, only without the bar.
  if (!showShippingTracker || !missing || least === undefined) return null;
  const { blueColor, zarnGrey3 } = ThemeManager.colors;
  // The bar shows what is already reached: with a minimum of 200 and 50 missing it stands at 150
  // of 200. If 250 were missing, the difference of -50 is raised to 0. A bar needs a maximum above
  // 0, hence the check around it.
  return (
    <View style={styles.band}>
      <Text style={styles.text}>
        {I18n.t("free_shipping_tracker_1")} <Price price={missing} style={styles.bold} />{" "}
        {I18n.t("free_shipping_tracker_2")}{" "}
        <Text style={styles.accent}>{I18n.t("free_shipping_tracker_3")}</Text>
      </Text>
      {least > 0 ? (
        <>
          <ProgressBar
            value={Math.max(0, least - missing)}
            max={least}
            color={blueColor()}
            backgroundColor={zarnGrey3()}
            showText="none"
          />
          <View style={styles.ends}>
            <Price price={0} isCompact style={styles.end} />
            <Text style={styles.note}>{I18n.t("daily_shipping_tracker_additional_note")}</Text>
            <Price price={least} isCompact style={styles.end} />
          </View>
        </>
      ) : null}
    </View>
  );
}

/**
 * The shadow is worked out once, when the module loads, and its properties are merged into the
 * band.
 */
const styles = StyleSheet.create({
  band: {
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "#EEF4FD",
    ...ThemeManager.styles.shadow(0.08),
  },
  text: { fontSize: 12, textAlign: "center" },
  bold: { fontSize: 12, fontWeight: "bold" },
  accent: { fontSize: 12, fontWeight: "bold", color: "$blueColor" },
  ends: { flexDirection: "row", justifyContent: "space-between", gap: 8 },
  end: { fontSize: 11 },
  note: { flexShrink: 1, fontSize: 10, fontStyle: "italic", textAlign: "center" },
});
