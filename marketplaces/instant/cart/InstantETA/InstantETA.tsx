/*
 * Shows a caption and, below it, an icon with the estimated delivery text that the store keeps
 * with the cart. Without an estimate it draws nothing, so a caller needs no check of its own. The
 * caller's styles reach the outer box, the caption, the icon and the estimate separately.
 */
import {
  I18nManager,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface Props {
  style?: StyleProp<ViewStyle>;
  getItInStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  /**
   * Replaces the estimate's own style instead of adding to it, so it has to bring size and colour
   * along. The caption's and the icon's styles are laid over their defaults.
   */
  textStyle?: StyleProp<TextStyle>;
}

/** How soon the present cart would arrive. */
export function InstantETA({ style, getItInStyle, iconStyle, textStyle }: Props) {
  const estimate = useAppSelector(({ instantCart }) => instantCart.cartData.estimatedDeliveryText);
  if (!estimate) return null;
  // The icon is mirrored where the layout runs from right to left. The caller's icon style comes
  // last, so a transform in it would undo the mirroring.
  return (
    <View style={style}>
      <Text style={[styles.caption, getItInStyle]}>{I18n.t("instant_get_it_in")}</Text>
      <View style={styles.row}>
        <Image
          source={ThemeManager.icons.instantETA()}
          style={[styles.icon, I18nManager.isRTL && styles.mirrored, iconStyle]}
        />
        <HtmlView value={estimate} stylesheet={{ p: textStyle ?? styles.estimate }} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { fontStyle: "italic", fontWeight: "600", color: "$steelColor" },
  row: { flexDirection: "row", alignItems: "center" },
  icon: { width: 9, height: 17, marginEnd: 4 },
  mirrored: { transform: [{ scaleX: -1 }] },
  estimate: { fontSize: 16, fontStyle: "italic", color: "#E84442" },
});
