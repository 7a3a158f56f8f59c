/*
 * Shows a sheet on the way to the checkout of a scheduled order and asks for one of two answers.
 * The message is HTML that goes through keepTimesTogether before it is drawn, and is left out if
 * the result is empty. Both buttons run through one function, which calls the caller's callback,
 * closes the sheet and tracks the answer.
 */
import { useEffect, useMemo } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { sheetStyles } from "../sheetStyles";
import { keepTimesTogether } from "./keepTimesTogether";

export interface FoodCheckoutConfirmationOverlayScreenProps extends ScreenProps {
  /** HTML. */
  message?: string;
  /**
   * Called when the customer goes on with the scheduled order.
   */
  onConfirm?: () => void;
  /**
   * Called by the second button alone: closing the sheet in another way gives no answer.
   */
  onDeny?: () => void;
}

/** Reminds the customer on the way to the checkout that the food comes later. */
export function FoodCheckoutConfirmationOverlayScreen(props: FoodCheckoutConfirmationOverlayScreenProps) {
  const { navigator, message = "", onConfirm, onDeny } = props;
  const { sheet, close } = useSheet();
  // Kept until the message changes, so other renders don't prepare the text again.
  const disclaimer = useMemo(() => keepTimesTogether(message), [message]);
  useEffect(() => AnalyticsZAT.track("schd_confirmation_impression"), []);

  // The callback runs before the sheet is told to close, so if it throws, the sheet stays and
  // nothing is tracked. Without a callback the button still closes and tracks, with ac telling the
  // two answers apart.
  const choose = (answer: (() => void) | undefined, ac: "cta" | "skip") => {
    answer?.();
    close();
    AnalyticsZAT.track("schd_confirmation_click", { ac });
  };
  const { icons } = ThemeManager;
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("food_schedule_order")}
      contentContainerStyle={sheetStyles.sheet}
    >
      {() => (
        <View style={sheetStyles.content}>
          <View style={sheetStyles.centred}>
            <icons.foodCalendarUtensilsWhite />
            <Text accessibilityRole="header" style={sheetStyles.title}>
              {I18n.t("food_schedule_order")}
            </Text>
            {disclaimer ? (
              <HtmlView
                value={disclaimer}
                stylesheet={{ p: styles.paragraph }}
                nodeComponentProps={{ allowFontScaling: false }}
              />
            ) : null}
          </View>
          <PrimaryButton
            title={I18n.t("food_continue_scheduled_order")}
            onPress={() => choose(onConfirm, "cta")}
            style={sheetStyles.primary}
          />
          <Button
            title={I18n.t("food_i_want_delivery")}
            onPress={() => choose(onDeny, "skip")}
            style={sheetStyles.secondary}
            textStyle={sheetStyles.secondaryText}
          />
        </View>
      )}
    </Overlay>
  );
}

/**
 * Reaches the p tags of the message through HtmlView; the rest of the sheet takes its looks from
 * the shared sheetStyles.
 */
const styles = StyleSheet.create({
  paragraph: { textAlign: "center", fontSize: "$appFontSubhead", lineHeight: 22, color: "$foodDarkCharcoal" },
});
