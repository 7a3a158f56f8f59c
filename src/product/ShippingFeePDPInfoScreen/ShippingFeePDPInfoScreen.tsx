/*
 * Shows a sheet that lists texts about the delivery fee as bullet points. The caller hands over
 * the texts and the navigator; Overlay gets the navigator and draws the title and the list through
 * a render function. The title stays in place while the list beneath it scrolls.
 */
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { HtmlView } from "../../kit/HtmlView";
import { Overlay } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface ShippingFeePDPInfoScreenProps extends ScreenProps {
  /** Texts with mark-up. */
  details: readonly string[];
}

/** What the delivery fee is for. */
export function ShippingFeePDPInfoScreen({ navigator, details }: ShippingFeePDPInfoScreenProps) {
  // One text serves as both the visible header and the sheet's accessibility label, so the two
  // can't differ.
  const title = I18n.t("shipping_fee_info_text");
  return (
    <Overlay
      scrollsItself
      navigator={navigator}
      accessibilityLabel={title}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
            {details.map((detail, index) => (
              <View key={index} style={styles.row}>
                <Text style={styles.bullet}>•</Text>
                <HtmlView value={detail} stylesheet={textStyle} style={styles.detail} />
              </View>
            ))}
          </ScrollView>
        </>
      )}
    </Overlay>
  );
}

/**
 * Styles the p elements inside each detail. The component can use it although it stands further
 * down, since it is read on rendering, after the module has loaded.
 */
const textStyle = StyleSheet.create({ p: { fontSize: 14, color: "$charcoalGreyColor" } });

const styles = StyleSheet.create({
  sheet: {
    padding: "$edgeSpacing",
    // An inset of 0 falls back to 20, while one of 34 stays 34 and is not added to the 20.
    paddingBottom: () => ThemeManager.metrics.safeAreaBottomSpacing() || 20,
  },
  title: { marginBottom: 8, fontSize: "$appFontTitleSmall", fontWeight: "bold" },
  list: { maxHeight: "0.4 * $screenHeight" },
  row: { flexDirection: "row", gap: 8, paddingVertical: 6 },
  bullet: { fontSize: 14, fontWeight: "bold" },
  detail: { flex: 1 },
});
