/*
 * Draws one tappable tag with two texts side by side: the highest of the discount's stages and an
 * invitation to subscribe. It keeps no state and loads nothing, so what it shows depends on its
 * props and the theme alone. A tap passes the navigator, the sku and the offer code on to
 * `subscribe`, which does the rest.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import type { DailySubscriptionDiscountData } from "../DailySubscriptionData";
import { subscribe } from "../subscribe";

export interface DailyProductBoxSubscribeAndSaveProps {
  /**
   * The stages go through `Math.max`, so their order does not matter: [5, 10] and [10, 5] both
   * show 10.
   */
  subDiscount: DailySubscriptionDiscountData;
  navigator: ScreenNavigator;
  /**
   * Goes to `subscribe` as it is, undefined included, just as `offerCode` does.
   */
  sku?: string;
  offerCode?: string;
  /**
   * Merged after the tag's own style, so a caller's entries win where both set the same one.
   */
  style?: StyleProp<ViewStyle>;
}

/** On a product's tile: what a subscription saves at best, and the way to it. */
export function DailyProductBoxSubscribeAndSave(props: DailyProductBoxSubscribeAndSaveProps) {
  const { subDiscount, navigator, sku, offerCode, style } = props;
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={() => subscribe(navigator, { sku, offerCode })}
      style={[styles.tag, style]}
    >
      <Text style={styles.discount}>
        {I18n.t("daily_off", { value: Math.max(...(subDiscount.stages ?? [])) })}
      </Text>
      <Text numberOfLines={1} style={styles.subscribe}>
        {I18n.t("daily_subscribe")}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tag: { flexDirection: "row", alignSelf: "flex-start", overflow: "hidden", borderRadius: 4 },
  discount: {
    paddingHorizontal: 6,
    fontSize: 11,
    lineHeight: 20,
    fontWeight: "bold",
    color: "$whiteColor",
    backgroundColor: "$dailyFlameOrangeColor",
  },
  subscribe: {
    flexShrink: 1,
    paddingHorizontal: 6,
    fontSize: 11,
    lineHeight: 20,
    fontWeight: "bold",
    color: "$blackColor",
    // A function, because the colour is asked for with an argument, 0.12, whereas the plain
    // colours here are given by name.
    backgroundColor: () => ThemeManager.colors.dailyFlameOrangeColor(0.12),
  },
});
