/*
 * Shows a sheet with three steps that lead through the phone's settings to the location services.
 * It switches nothing on itself: the steps are plain texts with pictures, and the button only
 * closes the sheet. The location prompt opens it on iOS when its last failure counted as disabled,
 * and asks for the position again once the app returns to the foreground.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { sheetStyles } from "../../menu/sheetStyles";

/** Where the location services of an iPhone are switched on. */
export function FoodEnableLocationScreen({ navigator }: ScreenProps) {
  const { sheet, close } = useSheet();
  const { icons } = ThemeManager;
  // Pairs a text key with the function that makes its picture, in the order in which the customer
  // has to go. The text key is also the React key of the row, so it may occur only once. The const
  // assertion keeps the pairs as tuples; without it, text and icon would share one mixed type.
  const steps = [
    ["food_go_settings", icons.foodSettings],
    ["food_go_privacy", icons.foodPrivacy],
    ["food_go_location_services", icons.foodLocationService],
  ] as const;
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("food_location_disabled")}
      animationArbitraryHeight={350}
      contentContainerStyle={sheetStyles.sheet}
    >
      {() => (
        <View style={sheetStyles.content}>
          <Text accessibilityRole="header" style={sheetStyles.title}>
            {I18n.t("food_location_disabled")}
          </Text>
          <Text style={sheetStyles.text}>{I18n.t("food_needs_access_location")}</Text>
          <View style={styles.steps}>
            {steps.map(([text, icon]) => (
              <View key={text} style={styles.step}>
                <Image source={icon()} style={styles.icon} />
                <Text style={styles.stepText}>{I18n.t(text)}</Text>
              </View>
            ))}
          </View>
          <PrimaryButton addBorder title={I18n.t("food_okay")} onPress={close} />
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  steps: { gap: 16, marginVertical: 24 },
  step: { flexDirection: "row", alignItems: "center", gap: 12 },
  icon: { width: 24, height: 24 },
  stepText: { flex: 1, fontSize: "$appFontBody", color: "$foodChineseBlack" },
});
