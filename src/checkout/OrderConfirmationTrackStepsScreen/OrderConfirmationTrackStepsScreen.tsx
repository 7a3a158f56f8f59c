/*
 * Shows a sheet with a picture of the steps for finding an order again and one button to go on
 * shopping. The button closes the sheet through a ref and then calls the function that the opener
 * passed in, if there was one.
 */
import { useRef } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

export interface OrderConfirmationTrackStepsScreenProps extends ScreenProps {
  /**
   * Without it the button just closes the sheet.
   */
  continueShopping?: () => void;
}

/** Where the customer finds the order again. */
export function OrderConfirmationTrackStepsScreen(props: OrderConfirmationTrackStepsScreenProps) {
  const { navigator, continueShopping } = props;
  // Null until the overlay has mounted, hence the optional call in goOn.
  const sheet = useRef<OverlayHandle>(null);
  // Closing comes first, so the sheet is already told to go when the callback starts to navigate.
  // The check at run time also skips a value that isn't a function.
  const goOn = () => {
    sheet.current?.close();
    if (typeof continueShopping === "function") continueShopping();
  };
  const title = I18n.t("how_to_track_update_order");
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      accessibilityLabel={title}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <View style={styles.content}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Image source={ThemeManager.images.trackOrderSteps()} resizeMode="contain" style={styles.picture} />
          <PrimaryButton title={I18n.t("CONTINUE_SHOPPING")} onPress={goOn} style={styles.button} />
        </View>
      )}
    </Overlay>
  );
}

/**
 * The picture is 330 wide but shrinks on narrow screens: at 320, the padding of 24 on both sides
 * leaves it 272.
 */
const styles = StyleSheet.create({
  sheet: { borderTopStartRadius: 16, borderTopEndRadius: 16 },
  content: { alignItems: "center", gap: 20, padding: 24, paddingBottom: "$safeAreaBottomSpacing + 20" },
  title: { fontSize: 19, fontWeight: "bold", textAlign: "center" },
  picture: { width: 330, maxWidth: "100%", height: 120 },
  button: { alignSelf: "stretch" },
});
