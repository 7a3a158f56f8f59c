/*
 * Lets a shopper add pieces of a product to the coming days and sends the result as a one-time
 * schedule. Additions are kept by date, apart from the quantities that come anyway, and the two
 * are summed wherever a number is shown or sent. The chosen day is a separate state that affects
 * the highlighted cell and the sentence below, not the request. `useChange` runs the request, and
 * while it does the step buttons are locked.
 */
import { useState } from "react";
import { View } from "react-native";
import { formatDate } from "../../../../../src/i18n/formatDate";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../../src/utils/amountOf";
import { GroceryButton } from "../../../ScreenFooter";
import { useChange } from "../../../useChange";
import type {
  DailyScheduleDay,
  DailySubscriptionInfo,
  DailySubscriptionSkuData,
} from "../DailySubscriptionData";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { DayCell } from "../DayCell";
import { DiscountBanner } from "../DiscountBanner";
import { styles } from "./styles";

export interface DailyScheduleProps {
  sku: string;
  subscriptionInfo: DailySubscriptionInfo;
  scheduleInfo: readonly DailyScheduleDay[];
  /**
   * Handed to `change` along with the request, not called from here.
   */
  onScheduleSuccess: (data?: DailySubscriptionSkuData) => void;
  /**
   * Lets the form fill the height given by its parent, so that the button can sit at the bottom
   * even when the content is short.
   */
  minHeight: number;
}

/** Has a product brought once, on one or more of the coming days. */
export function DailySchedule(props: DailyScheduleProps) {
  const { sku, subscriptionInfo, scheduleInfo, onScheduleSuccess, minHeight } = props;
  // The first day at the start, or undefined if there are no days, in which case the general text
  // is shown.
  const [chosen, setChosen] = useState(scheduleInfo[0]?.deliveryDate);
  /** What is to come beside what comes anyway, by day. */
  const [added, setAdded] = useState<Readonly<Record<string, number>>>({});
  // Guards the quantities while a request is under way: a step taken then would show a number that
  // was not sent.
  const { isChanging, change } = useChange();

  // With 2 coming anyway and 1 added this gives 3. A day without an entry in `added` counts as 0
  // added.
  const quantityOf = ({ deliveryDate = "", quantity = 0 }: DailyScheduleDay) =>
    amountOf(quantity) + (added[deliveryDate] ?? 0);
  const add = (deliveryDate: string, step: number) => {
    // Stepping a day also chooses it, so the sentence below speaks of the day being changed.
    setChosen(deliveryDate);
    // Built on the last state and not on the rendered one, so two quick taps add 2 and not 1.
    setAdded((last) => ({ ...last, [deliveryDate]: (last[deliveryDate] ?? 0) + step }));
  };
  // Days without an addition are dropped, including those stepped back to 0. The others carry the
  // whole quantity, not the difference: 2 coming and 1 added is sent as 3. An empty list disables
  // the submit button.
  const days = scheduleInfo.flatMap((day) =>
    day.deliveryDate && added[day.deliveryDate]
      ? [{ deliveryDate: day.deliveryDate, quantity: quantityOf(day) }]
      : [],
  );
  const chosenDay = scheduleInfo.find(({ deliveryDate }) => deliveryDate === chosen);
  const { plusTicker, minusTicker } = ThemeManager.icons;

  return (
    <View style={[styles.form, { minHeight }]}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {I18n.t("daily_schedule_title")}
      </Text>
      <View style={styles.days}>
        {scheduleInfo.map((day) => {
          // Without a maximum the limit is infinite, so the button for more stays enabled.
          const { deliveryDate = "", deliveryDateParam, quantityMax = Number.POSITIVE_INFINITY } = day;
          const count = quantityOf(day);
          const name = formatDate(deliveryDate, "dddd, MMM D");
          // `isAtEnd` both disables and fades the button, while a running request just disables
          // it. More stops when the total reaches the maximum: 2 coming with a maximum of 3 allows
          // one step. Less stops when nothing is added, so what comes anyway cannot be reduced
          // here.
          const button = (label: string, icon: typeof plusTicker, step: number, isAtEnd: boolean) => (
            <Touchable
              accessibilityLabel={`${label}, ${name}`}
              disabled={isAtEnd || isChanging}
              onPress={() => add(deliveryDate, step)}
              style={[styles.step, isAtEnd && styles.atEnd]}
            >
              <Image source={icon()} style={styles.stepIcon} />
            </Touchable>
          );
          return (
            <View key={deliveryDate} style={styles.day}>
              <DayCell
                date={deliveryDate}
                name={deliveryDateParam}
                isChosen={deliveryDate === chosen}
                onPress={() => setChosen(deliveryDate)}
              />
              <View style={styles.quantity}>
                {button(I18n.t("quantity_more"), plusTicker, 1, count >= quantityMax)}
                <Text style={styles.count}>{count}</Text>
                {button(I18n.t("quantity_less"), minusTicker, -1, !added[deliveryDate])}
              </View>
            </View>
          );
        })}
      </View>
      <Text allowFontScaling accessibilityLiveRegion="polite" style={styles.text}>
        {chosenDay && quantityOf(chosenDay) > 0
          ? I18n.t("daily_schedule_day", {
              count: quantityOf(chosenDay),
              date: formatDate(chosen, "dddd, MMM D"),
            })
          : I18n.t("daily_schedule_text")}
      </Text>
      <DiscountBanner subDiscount={subscriptionInfo.subDiscount} />
      <GroceryButton
        title={I18n.t("daily_schedule")}
        disabled={days.length === 0}
        isLoading={isChanging}
        onPress={() =>
          change(() => DailySubscriptionService.createSchedule(sku, { days }), onScheduleSuccess)
        }
        style={styles.button}
      />
    </View>
  );
}
