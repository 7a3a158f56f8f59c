/*
 * Draws the centred column for a wishlist screen with nothing to list: a looping animation, a
 * heading, a message and a button. It keeps no state, so the words and the press handler come from
 * the caller. `WishlistScreen` hands it to `WishlistPage` as the header, which lets rows of the
 * server follow below it in the same scroll.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

interface EmptyWishlistProps {
  title: string;
  message: string;
  /** Of the animation, as a part of the screen's width. */
  width: number;
  buttonText?: string;
  onPress?: () => void;
}

/** Hearts slide over a phone: nothing is saved yet, and a way on where there is one. */
export function EmptyWishlist({ title, message, width, buttonText, onPress }: EmptyWishlistProps) {
  // The animation is a square with this side: a `width` of 0.7 on a screen 400 wide gives 280 by
  // 280.
  const side = width * ThemeManager.metrics.screenWidth();
  return (
    <View style={styles.column}>
      <platform.views.VectorAnimation
        source={ThemeManager.images.wishlistEmptyStateAnimation()}
        autoPlay
        loop
        style={{ width: side, height: side }}
      />
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text allowFontScaling style={styles.message}>
        {message}
      </Text>
      <PrimaryButton title={buttonText} onPress={onPress} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", paddingHorizontal: 32, paddingBottom: 24 },
  title: { fontSize: 20, fontWeight: "bold", textAlign: "center" },
  message: { marginTop: 8, lineHeight: 20, color: "$steelColor", textAlign: "center" },
  button: { marginTop: 20, alignSelf: "stretch" },
});
