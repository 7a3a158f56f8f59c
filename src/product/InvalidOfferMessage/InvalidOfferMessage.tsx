/*
 * Shows a red note with a grey hint below it, both translated and both growing with the reader's
 * font size. It takes no props and keeps no state, so its parent decides when it appears.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";

/** The offer that was asked for has gone; others are there. */
export function InvalidOfferMessage() {
  return (
    <View style={styles.message}>
      <Text allowFontScaling style={styles.note}>
        {I18n.t("offer_note_text")}
      </Text>
      <Text allowFontScaling style={styles.hint}>
        {I18n.t("offer_note_sub_text")}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  message: { gap: 4 },
  note: {
    fontSize: 16,
    // A function, so that the weight can follow the marketplace: normal in zarn, bold elsewhere.
    fontWeight: () => (Marketplace.isZarn() ? "normal" : "bold"),
    color: "$redColor",
  },
  hint: { fontSize: 14, color: "$charcoalGreyColor" },
});
