/*
 * Shows a sheet that asks for a choice between collecting the order and having it delivered. Each
 * button first tells the caller through its own callback and then closes the sheet; the choice
 * isn't stored here, and the sheet doesn't change the order itself.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { sheetStyles } from "../sheetStyles";

export interface FoodPickupOverlayScreenProps extends ScreenProps {
  /** The customer comes for it. */
  onSuccess?: () => void;
  /** The customer wants it delivered. */
  onDismiss?: () => void;
}

/** Asks whether the customer really comes to the restaurant. */
export function FoodPickupOverlayScreen({ navigator, onSuccess, onDismiss }: FoodPickupOverlayScreenProps) {
  // The sheet's props are spread into the overlay below, which ties close to this overlay.
  const { sheet, close } = useSheet();
  // Both callbacks are optional; without one the button merely closes the sheet. The caller hears
  // of the choice before closing begins.
  const collect = () => {
    onSuccess?.();
    close();
  };
  // Despite its name, onDismiss is an answer and not a mere closing: it runs only when delivery is
  // chosen. That choice alone is tracked, since it is the one that changes how the order is
  // received.
  const deliver = () => {
    onDismiss?.();
    AnalyticsZAT.track("pickup_confirmation_change");
    close();
  };
  const { icons } = ThemeManager;
  // Closing is turned off and the close button hidden, so that the question is answered with one
  // of the two buttons.
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("food_pickup_from_restaurant")}
      canBeClosed={false}
      hideCloseButton
      contentContainerStyle={sheetStyles.sheet}
    >
      {() => (
        <View style={sheetStyles.content}>
          <View style={sheetStyles.centred}>
            <icons.foodPickupBag />
            <Text accessibilityRole="header" style={sheetStyles.title}>
              {I18n.t("food_pickup_from_restaurant")}
            </Text>
            <Text style={styles.question}>{I18n.t("food_pickup_confirmation")}</Text>
          </View>
          <PrimaryButton style={sheetStyles.primary} title={I18n.t("food_yes_pickup")} onPress={collect} />
          <Button
            title={I18n.t("food_no_delivery")}
            onPress={deliver}
            style={sheetStyles.secondary}
            textStyle={sheetStyles.secondaryText}
          />
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  question: { textAlign: "center", fontSize: "$appFontSubhead", lineHeight: 22, color: "$foodSlateGray" },
});
