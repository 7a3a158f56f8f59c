/*
 * Shows a sheet with a heading and a text that explains a price, taken from the caller or, failing
 * that, from the translations.
 */
import { ScrollView } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface PriceInfoScreenProps extends ScreenProps {
  /**
   * Missing and empty count alike: the fallback uses ||, so "" also gives the general description.
   */
  priceInfoText?: string;
}

/** Where the struck price comes from. */
export function PriceInfoScreen({ navigator, priceInfoText }: PriceInfoScreenProps) {
  // The sheet leaves scrolling to its child, so a long text moves inside the ScrollView.
  return (
    <Overlay
      scrollsItself
      navigator={navigator}
      accessibilityLabel={I18n.t("price_info_title")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <ScrollView contentContainerStyle={styles.content}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("price_info_title")}
          </Text>
          <Text allowFontScaling style={styles.text}>
            {priceInfoText || I18n.t("price_info_description")}
          </Text>
        </ScrollView>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: {
    maxHeight: "0.9 * $screenHeight",
    borderTopStartRadius: 12,
    borderTopEndRadius: 12,
    // The inset at the bottom replaces the 10 and is not added to it: an inset of 34 gives 34, an
    // inset of 0 gives 10.
    paddingBottom: () => ThemeManager.metrics.safeAreaBottomSpacing() || 10,
  },
  content: { padding: "$edgeSpacing", gap: 12 },
  title: { fontSize: "$appFontTitleSmall", fontWeight: "bold" },
  text: { fontSize: 14, lineHeight: 20 },
});
