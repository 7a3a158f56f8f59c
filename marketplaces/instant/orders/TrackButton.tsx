/*
 * Draws a button in one row: an icon, the delivery estimate and the words for tracking. The
 * estimate arrives with mark-up, so it goes through HtmlView, where paragraphs get their look from
 * the p entry of the stylesheet.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { HtmlView } from "../../../src/kit/HtmlView";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

interface Props {
  /** With mark-up. */
  estimatedDeliveryText?: string;
  /**
   * The button knows no order, so where it leads is up to the caller.
   */
  onPress: () => void;
  /**
   * Comes after the button's own style and wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** When an order comes, and the way to where it is now. */
export const TrackButton = ({ estimatedDeliveryText, onPress, style }: Props) => (
  <Touchable accessibilityLabel={undefined} onPress={onPress} style={[styles.button, style]}>
    <Image source={ThemeManager.icons.instantTrackOrder()} style={styles.icon} />
    <HtmlView value={estimatedDeliveryText} stylesheet={{ p: styles.estimate }} style={styles.texts} />
    <Text style={styles.track}>{I18n.t("instant_track_order")}</Text>
  </Touchable>
);

/**
 * The estimate takes the free width, which keeps the tracking words at the far end. The button has
 * a least height and no fixed one, so a wrapped estimate makes it taller.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 46,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: "$instantCTAColor",
  },
  icon: { width: 20, height: 20, tintColor: "$whiteColor" },
  texts: { flex: 1 },
  estimate: { fontSize: 14, color: "$whiteColor" },
  track: { fontSize: 14, fontWeight: "bold", color: "$whiteColor" },
});
