import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

interface HTDiscountBadgeProps {
  discountPercentage: string;
  containerCustomStyle?: StyleProp<ViewStyle>;
  textCustomStyle?: StyleProp<TextStyle>;
}

/** How much less a product costs, in the corner of its parent. */
export const HTDiscountBadge = (props: HTDiscountBadgeProps) => (
  <View style={[styles.badge, props.containerCustomStyle]}>
    <Text style={[styles.text, props.textCustomStyle]}>
      {leftToRight(` ${props.discountPercentage} % off`)}
    </Text>
  </View>
);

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
