/*
 * Shows a fixed warning that the `alert` role marks as important for screen readers; it checks no
 * balance itself, so the caller must mount it only while the chosen credits fall short.
 */
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/** Credits pay all of an order here, or none. */
export const ShortOfCredits = () => (
  <Text accessibilityRole="alert" style={styles.text}>
    {I18n.t("ht_payment_short_of_credits")}
  </Text>
);

const styles = StyleSheet.create({
  text: {
    paddingHorizontal: HTSpacing.level8,
    paddingVertical: HTSpacing.level5,
    fontSize: HTFontSizes.level6,
    color: HTColors.statusClosed,
    backgroundColor: HTColors.serviceabilityWarningBackground,
  },
});
