/*
 * Draws a small label with the word for a bundle in capitals and the bundle's number.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";

/** The bundle that an item belongs to. */
export function BundleTag({ bundleIx }: { bundleIx?: number }) {
  // A 0 counts as no bundle too, so numbers have to start from 1 to be shown.
  if (!bundleIx) return null;
  return (
    <View style={styles.tag}>
      <Text style={styles.text}>
        {I18n.t("bundle_account").toUpperCase()} {bundleIx}
      </Text>
    </View>
  );
}

/**
 * The automatic margin takes up the free space before the tag, which moves it to the end of a row.
 */
const styles = StyleSheet.create({
  tag: {
    marginStart: "auto",
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: "$greenColor",
  },
  text: { fontSize: 10, fontWeight: "bold", color: "$whiteColor" },
});
