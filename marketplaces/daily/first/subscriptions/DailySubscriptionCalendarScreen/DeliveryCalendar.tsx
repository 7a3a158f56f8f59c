/*
 * Translates the server's calendar into the props of the platform's native month view: the month
 * shown, its limits, the marked dates and the arrows. It keeps no state; taps on a day or a move
 * to another month go straight to the parent, which passes new data down.
 */
import { I18nManager, View } from "react-native";
import { platform } from "../../../../../platform";
import { Image } from "../../../../../src/kit/Image";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import type { DailySubscriptionCalendar, DailySubscriptionDay } from "../DailySubscriptionData";

interface Props {
  calendar: DailySubscriptionCalendar;
  days: readonly DailySubscriptionDay[];
  /**
   * Its mark is added after those of the delivery days, so the filled circle replaces the outline
   * when the selected day has a delivery.
   */
  selected: string;
  onDayPress: (date: string) => void;
  /**
   * Gets a month number without a year.
   */
  onMonthChange: (month: number) => void;
}

/**
 * Cut out of the text and not read through `Date`, so no time zone can shift the day: "2025-03-09"
 * gives 2025 here and 3 below.
 */
const yearOf = (date: string) => Number(date.slice(0, 4));
const monthOf = (date: string) => Number(date.slice(5, 7));

/** A month in which the days with deliveries are marked. */
export function DeliveryCalendar({ calendar, days, selected, onDayPress, onMonthChange }: Props) {
  const now = new Date();
  // `getMonth` counts from 0, the calendar's months from 1, hence the added 1. Month 3 is later
  // padded to "03" for the date given to the view.
  const { month = now.getMonth() + 1, year = now.getFullYear(), dateMin = "", dateMax = "" } = calendar;
  const { colors, icons, styles: theme } = ThemeManager;
  const [green, white] = [colors.greenColor(), colors.whiteColor()];
  // The year is compared as well, for ranges across New Year: from December 2024 with a limit in
  // January 2025, 12 < 1 fails but 2024 < 2025 lets the arrow appear. A direction that cannot be
  // taken gets no arrow.
  const canMove = {
    next: month < monthOf(dateMax) || year < yearOf(dateMax),
    previous: month > monthOf(dateMin) || year > yearOf(dateMin),
  };
  // Days listed with a count of 0 or with none stay unmarked.
  const subscribed = days.filter(({ count = 0 }) => count > 0).map(({ deliveryDate = "" }) => deliveryDate);
  const { MonthCalendar } = platform.views;
  return (
    <MonthCalendar
      month={`${year}-${String(month).padStart(2, "0")}-01`}
      minimumDate={dateMin || undefined}
      maximumDate={dateMax || undefined}
      markedDates={{
        ...Object.fromEntries(subscribed.map((date) => [date, { color: green, borderColor: green }])),
        [selected]: { color: white, backgroundColor: green, borderColor: green },
      }}
      todayColor={colors.charcoalGreyColor()}
      fontFamily={theme.baseTextStyle().fontFamily}
      weekdayFontSize={I18nManager.isRTL ? 10 : 12}
      weekdayWidth={I18nManager.isRTL ? 40 : 32}
      renderArrow={(direction) =>
        canMove[direction] ? (
          // The icon itself turns round in Arabic.
          <View style={direction === "previous" && styles.mirrored}>
            <Image source={icons.dailyArrowRightCalendar()} style={styles.arrow} />
          </View>
        ) : null
      }
      onDayPress={onDayPress}
      onMonthChange={onMonthChange}
      style={styles.calendar}
    />
  );
}

/**
 * The negative margin cancels the side padding of the screen's scroll content; the two share
 * `$edgeSpacing` and have to change together. `mirrored` lets one arrow icon serve both
 * directions.
 */
const styles = StyleSheet.create({
  /** Seven days need all the width of a narrow phone. */
  calendar: { marginHorizontal: "-1 * $edgeSpacing", paddingHorizontal: 4 },
  arrow: { width: 20, height: 20 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
