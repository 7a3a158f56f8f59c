/*
 * Draws the two ways to have a product delivered by itself: a subscription with its discount, and
 * a single scheduled delivery. Neither keeps state; presses go back to the caller, except that the
 * title of the subscription offer opens the savings explanation through `showSavings`. The
 * subscription offer hides itself when there is no discount to show, whereas the one-time offer is
 * drawn whenever the caller includes it.
 */
import { View } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { Button } from "../../../../../src/kit/Button";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import type { DailySubscriptionDiscountData } from "../DailySubscriptionData";
import { DailySubscriptionDiscount } from "../DailySubscriptionDiscount";
import { showSavings } from "../showSavings";
import { styles } from "./styles";

interface SubscriptionOfferProps {
  navigator: ScreenNavigator;
  /** Absent where the product is subscribed already. */
  subDiscount?: DailySubscriptionDiscountData;
  /**
   * Called by the button alone. The title beside it is a separate touch area that explains the
   * savings and subscribes nothing.
   */
  onSubscribe: () => void;
}

/** Have it again and again, for less. */
export function SubscriptionOffer({ navigator, subDiscount, onSubscribe }: SubscriptionOfferProps) {
  // An empty object counts as no discount too. The caller relies on this to hide the offer: it
  // passes undefined once a delivery slot is known.
  if (!subDiscount || Object.keys(subDiscount).length === 0) return null;
  // The first two stages choose the line below: [10, 15] reads as a range from 10 to 15, [10] as a
  // single discount of 10, and no stages leave the line out. A third stage would not be read here.
  const [from, to] = subDiscount.stages ?? [];
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <DailySubscriptionDiscount subDiscount={subDiscount} size={38} arrowSize={10} fontSize={12} />
        <Touchable
          accessibilityLabel={undefined}
          onPress={() => void showSavings(navigator, subDiscount)}
          style={styles.texts}
        >
          <Text allowFontScaling style={styles.title}>
            {I18n.t("daily_subscribe_and_save")}
          </Text>
          <View style={styles.how}>
            <Text allowFontScaling style={styles.text}>
              {I18n.t("daily_learn_how")}
            </Text>
            <Image source={ThemeManager.icons.productFlagInfo()} style={styles.smallIcon} />
          </View>
        </Touchable>
        <Button
          title={I18n.t("daily_subscribe")}
          onPress={onSubscribe}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      </View>
      {from === undefined ? null : (
        <Text allowFontScaling style={styles.text}>
          {to === undefined
            ? I18n.t("daily_get_discount", { discount: from })
            : I18n.t("daily_get_discount_range", { from, to })}
        </Text>
      )}
    </View>
  );
}

/** Have it once, with a delivery of the coming week. */
export const ScheduleOffer = ({ onSchedule }: { onSchedule: () => void }) => (
  <View style={[styles.section, styles.row]}>
    <Image source={ThemeManager.icons.dailySubEditExpire()} style={styles.icon} />
    <View style={styles.texts}>
      <Text allowFontScaling style={styles.title}>
        {I18n.t("daily_one_time_schedule")}
      </Text>
      <Text allowFontScaling style={styles.text}>
        {I18n.t("daily_receive_items")}
      </Text>
    </View>
    <Button
      title={I18n.t("daily_schedule")}
      onPress={onSchedule}
      style={styles.button}
      textStyle={styles.buttonText}
    />
  </View>
);
