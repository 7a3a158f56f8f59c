/*
 * Draws a box to tick and, next to it, a link that opens the terms of sale in a web view. It holds
 * no state: a tap reports the opposite of value through onChange, and the tick changes only when
 * the parent passes the new value back. The link is a button of its own, so reading the terms
 * doesn't tick the box.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { RadioRow } from "../../../../../src/kit/RadioRow";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { pushWebViewScreen } from "../../../../../src/webview/pushWebViewScreen";

interface Props {
  value: boolean;
  onChange: (isAgreed: boolean) => void;
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
}

/** Has the customer agree to the terms of sale. */
export const DailyPaymentTermsCheckbox = ({ value, onChange, navigator, style }: Props) => (
  <View style={[styles.row, style]}>
    <RadioRow
      isMulti
      isSelected={value}
      title={I18n.t("daily_card_form_terms_agreement")}
      titleStyle={styles.text}
      onPress={() => onChange(!value)}
    />
    <Button
      title={I18n.t("terms_and_conditions")}
      accessibilityRole="link"
      onPress={() => pushWebViewScreen(navigator, "/terms-of-sale")}
      textStyle={[styles.text, styles.link]}
    />
  </View>
);

/**
 * The link wraps onto a second line where both don't fit.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 4 },
  text: { fontSize: 13, fontWeight: "normal" },
  link: { textDecorationLine: "underline" },
});
