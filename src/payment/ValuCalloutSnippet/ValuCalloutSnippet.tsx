/*
 * Draws a bordered row in which the caller's instalment text takes the free width and the Valu
 * logo follows it. It has no press handler and loads no text itself. The caller's style comes
 * after the row's own, so it wins where both set the same property.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface ValuCalloutSnippetProps {
  /**
   * Without it the border and the logo are still drawn, next to an empty text.
   */
  installmentsText?: string;
  style?: StyleProp<ViewStyle>;
}

/** Splits the price with Valu. */
export function ValuCalloutSnippet({ installmentsText, style }: ValuCalloutSnippetProps) {
  return (
    <View style={[styles.callout, style]}>
      <Text style={styles.text}>{installmentsText}</Text>
      <Image
        source={ThemeManager.icons.valuPaymentMethodCallout()}
        accessibilityLabel="Valu"
        resizeMode="contain"
        style={styles.logo}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  callout: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    marginTop: 12,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: "#31E8A8",
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  text: { flex: 1, fontSize: 14, color: "$charcoalGreyColor" },
  logo: { width: 60, height: 30 },
});
