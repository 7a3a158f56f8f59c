/*
 * Draws an address label as a pill with one line of text. The label may be an id or a text of its
 * own: AddressLabel turns either into what is shown.
 */
import { View } from "react-native";
import { AddressLabel } from "../../../../src/address/AddressLabel";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

/** "Home", "Work" and the like. */
export const HTAddressLabelTag = ({ label }: { label: string }) => (
  <View style={styles.pill}>
    <Text numberOfLines={1} style={styles.label}>
      {AddressLabel.getLabelTextFromIdOrText(label)}
    </Text>
  </View>
);

/**
 * With flexShrink the pill gives way in a row, so a long label is cut short.
 */
const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    paddingHorizontal: HTSpacing.level4,
    paddingVertical: HTSpacing.level1,
    borderRadius: HTSpacing.level6,
    backgroundColor: HTColors.tagBackground,
  },
  label: { fontSize: HTFontSizes.level5, color: HTColors.fontPrimary },
});
