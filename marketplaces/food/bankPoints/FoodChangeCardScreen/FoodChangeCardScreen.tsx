/*
 * Asks in a pop-up whether to change the card, and tells the caller only of a yes. Both buttons
 * close the pop-up, but only the one for proceeding calls onProceed, after a pause of 200
 * milliseconds. The two share a ref that records that an answer was given, so that a press during
 * the closing can't lead on a second time.
 */
import { useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, type OverlayHandle } from "../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../src/kit/PrimaryButton";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

export interface FoodChangeCardScreenProps extends ScreenProps {
  onProceed: () => void;
}

/** The pop-up has to be gone before the next sheet comes. */
const untilClosed = 200;

/** Asks whether the points of another card should pay. */
export function FoodChangeCardScreen({ navigator, onProceed }: FoodChangeCardScreenProps) {
  const popup = useRef<OverlayHandle>(null);
  // A ref changes at once, without waiting for a render, so the second of two quick presses
  // already finds it true.
  const hasAnswered = useRef(false);
  const close = () => popup.current?.close();
  const proceed = () => {
    // Without this, two presses would start two timers, and onProceed would run twice.
    if (hasAnswered.current) return;
    hasAnswered.current = true;
    close();
    // The timer is not cleared on unmounting: the pop-up may be gone by then, and the caller still
    // has to hear of the yes.
    setTimeout(onProceed, untilClosed);
  };
  const cancel = () => {
    // Keeps a later press on the other button from leading on while the pop-up is still closing.
    hasAnswered.current = true;
    close();
  };
  return (
    <Overlay
      ref={popup}
      navigator={navigator}
      isPopup
      hideCloseButton
      canBeClosed={false}
      animationArbitraryHeight={300}
      accessibilityLabel={I18n.t("food_change_adcb_card")}
      popupContainerStyle={styles.card}
    >
      {() => (
        <View style={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            {I18n.t("food_change_adcb_card")}
          </Text>
          <Text style={styles.text}>{I18n.t("food_change_adcb_card_description")}</Text>
          <PrimaryButton title={I18n.t("food_proceed_change")} onPress={proceed} style={styles.button} />
          <PrimaryButton title={I18n.t("common_cancel")} isOutlined onPress={cancel} style={styles.button} />
        </View>
      )}
    </Overlay>
  );
}

/**
 * The width is a share of the screen: one of 400 gives a card of 280.
 */
const styles = StyleSheet.create({
  card: { alignSelf: "center", width: "0.7 * $screenWidth", borderRadius: 14 },
  content: { gap: 12, padding: 20 },
  title: {
    ...ThemeManager.styles.semiboldTextStyle(),
    fontSize: "$appFontTitleSmall",
    textAlign: "center",
    textTransform: "capitalize",
    color: "$foodChineseBlack",
  },
  text: { marginBottom: 4, fontSize: 14, lineHeight: 20, textAlign: "center", color: "$foodSlateGray" },
  button: { minHeight: 44, borderRadius: 12 },
});
