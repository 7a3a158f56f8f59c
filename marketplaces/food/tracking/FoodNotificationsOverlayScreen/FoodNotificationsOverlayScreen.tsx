/*
 * Shows a sheet with two answers: one opens the device's settings, the other declines. Each tells
 * the parent through its own callback and then closes the sheet with the close function of
 * useSheet, whose sheet props are spread into the Overlay. Closing it any other way calls neither
 * callback here, so the parent can tell an answer from none.
 */
import { View } from "react-native";
import { platform } from "../../../../platform";
import { SafeArea } from "../../../../src/device/SafeArea";
import { I18n } from "../../../../src/i18n/I18n";
import { Gradient } from "../../../../src/kit/Gradient";
import { Image } from "../../../../src/kit/Image";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

export interface FoodNotificationsOverlayScreenProps extends ScreenProps {
  /** The customer wants notifications. */
  onSuccess?: () => void;
  /** The customer said "not now"; a sheet that is merely closed is no answer. */
  onDismiss?: () => void;
}

/** Offers to say when the food is there, to who has turned notifications off. */
export function FoodNotificationsOverlayScreen(props: FoodNotificationsOverlayScreenProps) {
  const { navigator, onSuccess, onDismiss } = props;
  const { sheet, close } = useSheet();
  // Tells of the wish before the settings open, and nothing here waits for what the customer does
  // there. onSuccess therefore means that the button was pressed, not that notifications are on.
  const turnOn = () => {
    onSuccess?.();
    // Not awaited, and a failure is swallowed, so the sheet closes even where the settings can't
    // be opened and no rejection is left unhandled.
    void platform.permissions.openSettings().catch(() => undefined);
    close();
  };
  // onDismiss belongs here and not in close, or a sheet that is merely closed would count as a
  // "not now".
  const decline = () => {
    onDismiss?.();
    close();
  };
  // The ground comes first, so that the picture and the texts are drawn over it. Its second
  // gradient runs from clear to white downwards, which lets the colours of the first fade out
  // before the ground ends at half the height.
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      hideCloseButton
      animationArbitraryHeight={400}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <View style={styles.content}>
          <View style={styles.ground}>
            <Gradient from="#FDF9CF" to="#FCE2E8" />
            <platform.views.Gradient
              colors={["rgba(255, 255, 255, 0)", "#FFFFFF"]}
              start={{ x: 0, y: 0 }}
              end={{ x: 0, y: 1 }}
              style={fill}
            />
          </View>
          <Image source={ThemeManager.images.foodNotification()} style={styles.picture} />
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("food_miss_out")}
          </Text>
          <Text style={styles.text}>{I18n.t("food_enable_notification")}</Text>
          <PrimaryButton title={I18n.t("food_turn_on")} onPress={turnOn} style={styles.turnOn} />
          <PrimaryButton
            title={I18n.t("food_not_now")}
            onPress={decline}
            style={styles.notNow}
            textStyle={styles.notNowText}
          />
        </View>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { overflow: "hidden", borderTopStartRadius: 16, borderTopEndRadius: 16 },
  content: {
    alignItems: "center",
    paddingTop: 28,
    paddingHorizontal: "$edgeSpacing",
    // Where a safe area is required, its spacing replaces the edge spacing and isn't added to it.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
  },
  ground: { position: "absolute", top: 0, start: 0, end: 0, height: "50%" },
  picture: { width: 64, height: 64 },
  title: {
    marginTop: 16,
    fontSize: 20,
    lineHeight: 26,
    fontWeight: "bold",
    textAlign: "center",
    color: "$foodChineseBlack",
  },
  text: {
    marginTop: 8,
    marginBottom: 24,
    fontSize: "$increasedLargeFont",
    lineHeight: 23,
    textAlign: "center",
    color: "$foodPaleBlack",
  },
  turnOn: { width: "100%", borderRadius: 14, backgroundColor: "$foodChineseBlack" },
  notNow: { width: "100%", marginTop: 8, borderRadius: 14, backgroundColor: "$whiteColor" },
  notNowText: { color: "$foodChineseBlack" },
});
