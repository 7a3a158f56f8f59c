/*
 * Stacks a fixed label over the store's name, centred except on Android, where both lines begin at
 * the start edge. The name keeps to one line, so a long one is cut and the header's height stays
 * the same.
 */
import { Platform, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import type { ScreenComponent } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes } from "../../theme/tokens";

/** The title of a basket's screen. */
export const HTHeader: ScreenComponent<{ storeName?: string }> = ({ storeName }) => (
  <View style={[styles.column, Platform.OS === "android" && styles.start]}>
    <Text style={styles.title}>{I18n.t("ht_basket_your_cart_from")}</Text>
    <Text numberOfLines={1} style={styles.store}>
      {storeName}
    </Text>
  </View>
);

/**
 * "start" follows "column" in the style list, so its alignment wins on Android.
 */
const styles = StyleSheet.create({
  column: { alignItems: "center" },
  start: { alignItems: "flex-start" },
  title: { fontSize: HTFontSizes.level5, lineHeight: 17, fontWeight: "bold", color: HTColors.fontSecondary },
  store: { fontSize: HTFontSizes.level8, lineHeight: 22, fontWeight: "bold", color: HTColors.fontPrimary },
});
