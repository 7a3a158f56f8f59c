/*
 * Shows a popup with an icon, a sentence and a button that closes it. `useSheet` links the two
 * halves: `sheet` is spread into the overlay, and `close` goes to the button.
 */
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Overlay, useSheet } from "../../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../../src/kit/PrimaryButton";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";

/** Says that the shop knows how to be paid. */
export function DailyPaymentMethodSuccessScreen({ navigator }: ScreenProps) {
  // Both have to come from the same call, or the button would close another sheet than the one
  // shown.
  const { sheet, close } = useSheet();
  return (
    <Overlay
      {...sheet}
      navigator={navigator}
      isPopup
      hideCloseButton
      animationArbitraryHeight={600}
      contentContainerStyle={styles.content}
    >
      {() => (
        <>
          <Image source={ThemeManager.icons.dailySubscriptionSuccess()} style={styles.icon} />
          <Text allowFontScaling style={styles.text}>
            {I18n.t("daily_payment_method_success")}
          </Text>
          <PrimaryButton title={I18n.t("done")} onPress={close} style={styles.button} />
        </>
      )}
    </Overlay>
  );
}

/**
 * Stands below the component, which reads it only when it renders. `content` centres its children,
 * so the button needs `stretch` to fill the width.
 */
const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 16, padding: 24 },
  icon: { width: 56, height: 56 },
  text: { fontSize: 15, lineHeight: 22, fontWeight: "600", textAlign: "center" },
  button: { alignSelf: "stretch" },
});
