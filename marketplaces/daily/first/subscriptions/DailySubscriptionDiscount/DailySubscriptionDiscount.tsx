/*
 * Draws the discount of a subscription as one or two tags with percentages, joined by an arrow.
 * The sizes all derive from a few numbers, so a caller can shrink the whole without styles of its
 * own. With a navigator the row can be pressed and opens the explanation through showSavings;
 * without one it is a plain view.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image, type ImageSource } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { fill } from "../../../../../src/theme/fill";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import type { DailySubscriptionDiscountData } from "../DailySubscriptionData";
import { showSavings } from "../showSavings";

export interface DailySubscriptionDiscountProps {
  subDiscount?: DailySubscriptionDiscountData;
  style?: StyleProp<ViewStyle>;
  /**
   * Width of the first tag in points; the later tag and both heights follow from it.
   */
  size?: number;
  arrowSize?: number;
  fontSize?: number;
  /** A press then explains the discount. */
  navigator?: ScreenNavigator;
}

/** What a subscription saves at first, and what later. */
export function DailySubscriptionDiscount(props: DailySubscriptionDiscountProps) {
  const { subDiscount, style, size = 35, arrowSize = 10, fontSize = 12, navigator } = props;
  // Only the first two stages are used. [5, 10] gives 5 and then 10, and [5] gives a single tag
  // without an arrow.
  const [first, later] = subDiscount?.stages ?? [];
  // Compared with undefined, so a first stage of 0 is still drawn.
  if (!subDiscount || first === undefined) return null;

  const { dailySubscriptionDiscountMin, dailySubscriptionDiscountMax } = ThemeManager.images;
  // The picture lies behind the text and fills the tag, so width and height have to be given for
  // each.
  const tag = (stage: number, picture: ImageSource, width: number, height: number, isFirst: boolean) => (
    <View style={[styles.tag, { width, height }]}>
      <Image source={picture} style={fill} />
      <Text numberOfLines={1} style={[styles.text, isFirst && styles.first, { fontSize }]}>
        {I18n.t("daily_subscription_discount_percent", { value: stage })}
      </Text>
    </View>
  );
  // The later tag is smaller. A size of 40 gives a first tag of 40 by 24.8 and a later one of 26
  // by 21.06.
  const laterSize = 0.65 * size;
  const tags = (
    <>
      {tag(first, dailySubscriptionDiscountMin(), size, 0.62 * size, true)}
      {later === undefined ? null : (
        <>
          <Image
            source={ThemeManager.icons.dailyDiscountArrow()}
            style={{ width: arrowSize, height: arrowSize }}
          />
          {tag(later, dailySubscriptionDiscountMax(), laterSize, 0.81 * laterSize, false)}
        </>
      )}
    </>
  );
  return navigator ? (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() => void showSavings(navigator, subDiscount)}
      style={[styles.row, style]}
    >
      {tags}
    </Touchable>
  ) : (
    <View style={[styles.row, style]}>{tags}</View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 2 },
  tag: { alignItems: "center", justifyContent: "center" },
  text: { textAlign: "center" },
  first: { fontWeight: "bold", color: "$whiteColor" },
});
