/*
 * Shows one offer in a bottom sheet: its message, a button that copies the code if there is one,
 * and its conditions as a bulleted list. Copying puts the code on the clipboard and then closes
 * the sheet through the overlay's handle. The sheet keeps no state of its own; everything comes
 * from the discount that it was opened with.
 */
import { useRef } from "react";
import { View } from "react-native";
import { platform } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { presentTexts } from "../../../../src/utils/presentTexts";
import type { FoodDiscountData } from "../../FoodDiscountData";
import { sheetStyles } from "../../menu/sheetStyles";

export interface FoodDiscountDetailsScreenProps extends ScreenProps {
  /**
   * May be left out: the sheet then opens with its title and no button or conditions.
   */
  discount?: FoodDiscountData;
}

/** An offer in full, with its code to take along. */
export function FoodDiscountDetailsScreen({ navigator, discount = {} }: FoodDiscountDetailsScreenProps) {
  // Gives copy a way to close the sheet from outside the overlay's render function; it is null
  // until the overlay has mounted.
  const sheet = useRef<OverlayHandle>(null);
  const { displayMessage, couponCode } = discount;
  // The conditions are keyed by index below, which holds because the list is not reordered while
  // open and the same text may occur twice.
  const details = presentTexts(discount.displayMessageDetails);
  const { appFontBody, increasedBaseFont } = ThemeManager.metrics;
  // The button exists only where there is a code, so the check mainly narrows the type. Closing
  // does not depend on it.
  const copy = () => {
    if (couponCode) platform.clipboard.setString(couponCode);
    sheet.current?.close();
  };
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      animationArbitraryHeight={350}
      accessibilityLabel={I18n.t("food_discount_details")}
      contentContainerStyle={sheetStyles.sheet}
    >
      {() => (
        <View style={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("food_discount_details")}
          </Text>
          <View style={styles.row}>
            <HtmlView
              value={displayMessage}
              stylesheet={{ p: { fontSize: appFontBody() } }}
              style={styles.message}
            />
            {couponCode ? (
              <Button title={I18n.t("copy_coupon_code")} onPress={copy} textStyle={styles.copy} />
            ) : null}
          </View>
          {details.length > 0 ? (
            <View style={styles.details}>
              {details.map((detail, index) => (
                <View key={index} style={styles.detail}>
                  <View style={styles.bullet} />
                  <HtmlView
                    value={detail}
                    stylesheet={{ p: { fontSize: increasedBaseFont() } }}
                    style={styles.text}
                  />
                </View>
              ))}
            </View>
          ) : null}
        </View>
      )}
    </Overlay>
  );
}

/**
 * The message asks for a basis of 160 times the text scale in a row that wraps. When that and the
 * button no longer fit side by side, as with large text, the button moves to the next line instead
 * of squeezing the message.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 16" },
  title: {
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: "$foodBrightGray",
    fontSize: "$appFontBody",
    fontWeight: "bold",
  },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12, paddingVertical: 16 },
  message: { flexGrow: 1, flexShrink: 1, flexBasis: "160 * $textScale" },
  text: { flex: 1 },
  copy: { fontSize: 14, fontWeight: "600", color: "$accentColor" },
  details: { gap: 10, paddingTop: 16, borderTopWidth: 1, borderColor: "$foodBrightGray" },
  detail: { flexDirection: "row" },
  bullet: {
    width: 6,
    height: 6,
    marginTop: 7,
    marginEnd: 10,
    borderRadius: 3,
    backgroundColor: "$accentColor",
  },
});
