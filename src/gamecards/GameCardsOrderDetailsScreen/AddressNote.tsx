/*
 * Shows two translated paragraphs in a white box, parted by a thin line. It takes no props and
 * holds no state, so useProceed can hand it to the address map as a component.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";

/** Why somebody who buys a code is asked where they live. */
export const AddressNote = () => (
  <View style={styles.note}>
    <Text allowFontScaling style={styles.text}>
      {I18n.t("gm_c_map_note1")}
    </Text>
    <View style={styles.line} />
    <Text allowFontScaling style={styles.text}>
      {I18n.t("gm_c_map_note2")}
    </Text>
  </View>
);

/**
 * The line has a height but no width: it stretches across the column, inside the padding.
 */
const styles = StyleSheet.create({
  note: {
    gap: 8,
    marginBottom: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: "$whiteColor",
    boxShadow: "0 2px 10px rgba(0, 0, 0, 0.16)",
  },
  text: { fontSize: 13, lineHeight: 18 },
  line: { height: 1, backgroundColor: "$borderColor" },
});
