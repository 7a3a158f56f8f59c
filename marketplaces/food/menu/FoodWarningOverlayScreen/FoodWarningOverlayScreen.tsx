/*
 * Shows the warning from the props as a bottom sheet with up to two HTML texts and one button.
 * Text goes straight from modalDetails to the views, and an absent title or message leaves no gap.
 * The button runs the opener's callback and then closes the sheet through useSheet. Showing and
 * closing are both reported to analytics.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { FoodWarningData } from "../../FoodCheckoutSessionData";
import { sheetStyles } from "../sheetStyles";

export interface FoodWarningOverlayScreenProps extends ScreenProps {
  /**
   * Left out, it counts as an empty object, so the sheet still opens with its button alone.
   */
  modalDetails?: FoodWarningData;
  onDismiss?: () => void;
}

/** What the server warns of in a basket. Only its button closes it, so there always is one. */
export function FoodWarningOverlayScreen(props: FoodWarningOverlayScreenProps) {
  const { navigator, modalDetails = {}, onDismiss } = props;
  const { title, message, buttonText } = modalDetails;
  const { sheet, close } = useSheet();
  // Counted on mount, and once more if the title changes while the sheet is open; other renders
  // don't count again.
  useEffect(() => AnalyticsZAT.track("warn_impression", { msg: title }), [title]);
  // The opener hears of it before the sheet begins to close, so an onDismiss that throws would
  // leave the sheet open and the click uncounted.
  const dismiss = () => {
    onDismiss?.();
    close();
    AnalyticsZAT.track("warn_click", { ac: "dismiss" });
  };
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      canBeClosed={false}
      hideCloseButton
      contentContainerStyle={sheetStyles.sheet}
    >
      {() => (
        <View style={sheetStyles.content}>
          <View style={styles.texts}>
            {title ? (
              <HtmlView value={title} stylesheet={{ p: styles.title }} nodeComponentProps={unscaled} />
            ) : null}
            {message ? (
              <HtmlView value={message} stylesheet={{ p: styles.message }} nodeComponentProps={unscaled} />
            ) : null}
          </View>
          <PrimaryButton
            style={sheetStyles.primary}
            title={buttonText || I18n.t("got_it")}
            onPress={dismiss}
          />
        </View>
      )}
    </Overlay>
  );
}

/**
 * Kept outside the component so that both texts get the same object on each render. The texts
 * don't grow with the font size set on the device.
 */
const unscaled = { allowFontScaling: false };

const styles = StyleSheet.create({
  texts: { gap: 10, marginBottom: 24 },
  title: { fontSize: "$appFontTitleSmall", fontWeight: "bold", color: "$foodChineseBlack" },
  message: { fontSize: "$increasedLargeFont", lineHeight: 23, color: "$foodDarkCharcoal" },
});
