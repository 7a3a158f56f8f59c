/*
 * Shows a month calendar and, below it, the deliveries of the selected day. `useSubscriptions`
 * loads the month and keeps the screen's state; the answer is turned into a sorted list of days,
 * which marks the calendar and supplies the items. Selecting a day picks from what is loaded,
 * whereas moving to another month loads again. Changes made in an item come back through `update`.
 */
import { useRef } from "react";
import { ScrollView } from "react-native";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { ScreenState } from "../../../../../src/store/states";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { toAmount } from "../../../../../src/utils/toAmount";
import type { DailySubscriptionCalendar, DailySubscriptionDay } from "../DailySubscriptionData";
import { DailySubscriptionOneDayItem } from "../DailySubscriptionOneDayItem";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { NoDeliveries } from "../NoDeliveries";
import { useSelectedDay } from "../useSelectedDay";
import { useSubscriptions } from "../useSubscriptions";
import { DeliveryCalendar } from "./DeliveryCalendar";

/**
 * The server keys the days by date, and the key is written last so that it wins over a date inside
 * the entry. Dates start with the year, then the month, so comparing them as text puts them in
 * order of time.
 */
const daysOf = ({ subsDates = {} }: DailySubscriptionCalendar): DailySubscriptionDay[] =>
  Object.entries(subsDates)
    .map(([deliveryDate, day]) => ({ ...day, deliveryDate }))
    .sort((one, other) => one.deliveryDate.localeCompare(other.deliveryDate));

/** A month of deliveries, past and to come. */
export const DailySubscriptionCalendarScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  /** The server's choice at first. */
  const month = useRef<number>(undefined);
  // The month is read from the ref when the request is made, not when the component is drawn.
  // State would still hold the old month in a load started right after the change.
  const { info, screenState, message, load, update } = useSubscriptions(() =>
    DailySubscriptionService.getSubscriptions("calendar", month.current),
  );
  const { subsCalendar = {}, skuEnricher } = info;
  const days = daysOf(subsCalendar);
  const [date, select] = useSelectedDay(info, days);
  // A date without an entry falls back to a count of 0 and shows the empty message. The date is
  // part of each item's key below, so an item does not carry its state over to the same product on
  // another day.
  const { count = 0, subs = [] } = days.find(({ deliveryDate }) => deliveryDate === date) ?? {};

  return (
    <FeedbackView
      state={screenState}
      errorView={{
        message,
        buttonAction: () => {
          // Trying again starts over without a month, leaving the choice to the server as on the
          // first load. Otherwise a month that failed would be asked for again.
          month.current = undefined;
          void load();
        },
      }}
    >
      {() => (
        <ScreenView>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            <DeliveryCalendar
              calendar={subsCalendar}
              days={days}
              selected={date}
              onDayPress={select}
              onMonthChange={(next) => {
                // Set before loading, because the request reads it; the other way round could load
                // the month just left.
                month.current = next;
                void load(ScreenState.RELOADING);
              }}
            />
            {toAmount(count) === 0 ? (
              <NoDeliveries
                title={I18n.t("daily_sub_empty_calendar_day_title")}
                text={I18n.t("daily_sub_empty_calendar_day_text")}
              />
            ) : (
              subs.map((item) => (
                <DailySubscriptionOneDayItem
                  key={`${item.sku}-${date}`}
                  item={item}
                  skuEnricher={skuEnricher}
                  deliveryDate={date}
                  navigator={navigator}
                  onUpdateSuccess={update}
                  view="calendar"
                />
              ))
            )}
          </ScrollView>
        </ScreenView>
      )}
    </FeedbackView>
  );
};
// A function, so the title is translated when the options are asked for and not when the module
// loads.
DailySubscriptionCalendarScreen.options = () => ({
  topBar: { title: { text: I18n.t("daily_sub_calendar") } },
});

/**
 * The bottom padding adds the safe area, so the last delivery can be scrolled clear of the
 * screen's lower edge.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: 12,
    padding: "$edgeSpacing",
    paddingBottom: "$edgeSpacing + $safeAreaBottomSpacing",
  },
});
