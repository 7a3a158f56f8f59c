/*
 * Draws a small coloured label with the discount. It lies over its parent and takes up no room in
 * it, so the parent sets where it ends up.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

interface HTDiscountBadgeProps {
  /**
   * Goes into the translated text as it is. The badge doesn't check for "0"; the caller has to
   * leave it out then.
   */
  discountPercentage: string;
  containerCustomStyle?: StyleProp<ViewStyle>;
  textCustomStyle?: StyleProp<TextStyle>;
}

/** How much less a product costs, in the corner of its parent. */
export const HTDiscountBadge = (props: HTDiscountBadgeProps) => (
  <View style={[styles.badge, props.containerCustomStyle]}>
    <Text style={[styles.text, props.textCustomStyle]}>
      {I18n.t("ht_basket_discount", { discount: props.discountPercentage })}
    </Text>
  </View>
);

/**
 * Defaults for the parent's top corner. The caller's styles come later in the array and win, as
 * when `HTBasketItem` sets `top` to -6.
 */
const styles = StyleSheet.create({
  badge: {
    position: "absolute",
    top: 0,
    start: 0,
    paddingHorizontal: HTSpacing.level2,
    borderTopStartRadius: HTSpacing.level4,
    borderBottomEndRadius: HTSpacing.level4,
    backgroundColor: HTColors.statusOpen,
  },
  text: { fontSize: HTFontSizes.level6, fontWeight: "bold", color: HTColors.white },
});
