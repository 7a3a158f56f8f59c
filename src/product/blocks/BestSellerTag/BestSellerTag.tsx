/*
 * Draws a small dark label with an icon and a text, ending in a point like an arrow's. The point
 * is a rotated square half hidden behind the label. A caller's style comes after the tag's own and
 * can override it.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";

/** Marks what others buy most. */
export function BestSellerTag({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.place, style]}>
      <View style={styles.point} />
      <View style={styles.label}>
        <Image source={ThemeManager.icons.bestSellerTag()} style={styles.icon} />
        <Text style={styles.text}>{I18n.t("best_seller")}</Text>
      </View>
    </View>
  );
}

/**
 * The square is centred by (20 - 14) / 2 = 3 from the top, and end: -7 puts its middle on the
 * label's edge. Its diagonal, about 19.8, nearly fills the height of 20, and the tip reaches about
 * 9.9 out, within the marginEnd of 10.
 */
const styles = StyleSheet.create({
  place: { alignSelf: "flex-start", height: 20, marginEnd: 10 },
  /** Its outer half shows beyond the label. */
  point: {
    position: "absolute",
    top: 3,
    end: -7,
    width: 14,
    height: 14,
    backgroundColor: "$charcoalGreyColor",
    transform: [{ rotate: "45deg" }],
  },
  label: { flexDirection: "row", alignItems: "center", height: 20, backgroundColor: "$charcoalGreyColor" },
  icon: { width: 9, height: 9, marginHorizontal: 4 },
  text: { fontSize: "$increasedMediumFont", color: "$yellowColor" },
});
