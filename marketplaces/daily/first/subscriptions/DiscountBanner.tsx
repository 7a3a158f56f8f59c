/*
 * Announces the discount of a subscription in a banner, and renders nothing where no discount
 * stage is given.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { DailySubscriptionDiscountData } from "./DailySubscriptionData";

/** What a subscription would save, over the form for it. */
export function DiscountBanner({ subDiscount }: { subDiscount?: DailySubscriptionDiscountData }) {
  // Only the first two stages are read, in the order they come: [5] gives the title with the
  // single discount 5, [5, 10] the range from 5 to 10, and a third stage would not show.
  const [from, to] = subDiscount?.stages ?? [];
  // Compares with undefined, so a first stage of 0 would still show the banner.
  if (from === undefined) return null;
  return (
    <View style={styles.banner}>
      <Image source={ThemeManager.images.dailyScheduleDiscount()} style={styles.picture} />
      <View style={styles.texts}>
        <Text allowFontScaling style={styles.title}>
          {to === undefined
            ? I18n.t("daily_subscription_save_title", { discount: from })
            : I18n.t("daily_subscription_save_title_range", { from, to })}
        </Text>
        <Text allowFontScaling style={styles.text}>
          {I18n.t("daily_subscription_save_text")}
        </Text>
      </View>
    </View>
  );
}

/**
 * `texts` takes the width left beside the picture, so long translations wrap instead of running
 * out of the banner.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 10,
    borderRadius: 8,
    backgroundColor: "$dailyLightGreen",
  },
  picture: { width: 40, height: 40 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: "bold" },
  text: { fontSize: 12, lineHeight: 17, color: "$steelColor" },
});
