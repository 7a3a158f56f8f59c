/*
 * Fills the free space of a page with a picture, a title, a message and a retry button. It keeps
 * no state: the caller decides when it appears and what a retry does. `ZURScreenView` uses it for
 * a load that has failed.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ZURButton } from "./ZURButton";
import { ZURText } from "./ZURText";

interface Props {
  /**
   * An empty string is treated like a missing one, because `||` picks the general text for both.
   * The same goes for `message`.
   */
  title?: string;
  message?: string;
  /**
   * Without it no retry button appears, since `ZURButton` returns null when it has no press
   * handler.
   */
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Why there is nothing to see, and a way to try again. */
export function ZURError({ title, message, onRetry, style }: Props) {
  return (
    <View style={[styles.place, style]}>
      <Image source={ThemeManager.images.zurError()} style={styles.picture} />
      <ZURText accessibilityRole="header" style={styles.title}>
        {title || I18n.t("common_something_went_wrong")}
      </ZURText>
      <ZURText accessibilityLiveRegion="polite" style={styles.message}>
        {message || I18n.t("common_request_failed")}
      </ZURText>
      <ZURButton title={I18n.t("retry")} onPress={onRetry} style={styles.retry} />
    </View>
  );
}

/**
 * The button is as wide as its text plus 24 on either side, and a radius of 16 at a height of 32
 * makes its ends round.
 */
const styles = StyleSheet.create({
  place: { flex: 1, alignItems: "center", justifyContent: "center", padding: 24 },
  picture: { width: 96, height: 96, marginBottom: 16 },
  title: { fontSize: 22, fontWeight: "bold", textAlign: "center", color: "$whiteColor" },
  message: { marginTop: 8, fontSize: 12, textAlign: "center", color: "$whiteColor" },
  retry: {
    alignSelf: "center",
    height: 32,
    marginTop: 20,
    paddingHorizontal: 24,
    borderRadius: 16,
    backgroundColor: "$yellowColor",
  },
});
