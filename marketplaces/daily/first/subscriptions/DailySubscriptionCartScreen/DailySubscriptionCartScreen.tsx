/*
 * Shows the coming week's automatic deliveries one day at a time. The week read through
 * useSubscriptions is the single source: the chosen date only points into it, and the day cells,
 * the countdown, the preferences and the products are all derived from that on each render.
 * Children hand their answers back through update, which is why they ask for the "week" view too.
 * Two empty states are kept apart, one for a week without deliveries and one for a day without
 * them.
 */
import { ScrollView, View } from "react-native";
import { OfCustomer } from "../../../../../src/account/OfCustomer";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { Image } from "../../../../../src/kit/Image";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { Text } from "../../../../../src/kit/Text";
import { TimerDefault } from "../../../../../src/kit/Timer";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import { ScreenState } from "../../../../../src/store/states";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { toAmount } from "../../../../../src/utils/toAmount";
import { whenPast } from "../../../../../src/utils/whenPast";
import { DailySubscriptionOneDayItem } from "../DailySubscriptionOneDayItem";
import { DailySubscriptionService } from "../DailySubscriptionService";
import { DayCell } from "../DayCell";
import { NoDeliveries } from "../NoDeliveries";
import { useSelectedDay } from "../useSelectedDay";
import { useSubscriptions } from "../useSubscriptions";
import { DayPreferences } from "./DayPreferences";
import { styles } from "./styles";

/** What is delivered by itself in the coming week. */
export const DailySubscriptionCartScreen: ScreenComponent = ({ navigator }: ScreenProps) => (
  <OfCustomer navigator={navigator}>
    <SubscriptionWeek navigator={navigator} />
  </OfCustomer>
);
// A function, so the title is translated when the options are asked for and not when the module
// loads.
DailySubscriptionCartScreen.options = () => ({
  topBar: { title: { text: I18n.t("daily_account_auto_deliveries") } },
});

/**
 * A component of its own, so that its hooks run only once OfCustomer renders its children.
 */
function SubscriptionWeek({ navigator }: Pick<ScreenProps, "navigator">) {
  const { info, screenState, message, load, update } = useSubscriptions(() =>
    DailySubscriptionService.getSubscriptions("week"),
  );
  // An answer without subsWeek counts as an empty week, so the searches below still have a list to
  // run on.
  const { subsWeek = [], skuEnricher } = info;
  // The date is kept and not the day object, so after an update the same day is looked up again in
  // the new list.
  const [date, select] = useSelectedDay(info, subsWeek);
  // Must stay the very object from subsWeek, because the cells find the chosen one by identity.
  // Where no day has this date it is an empty object, and no cell is marked.
  const selected = subsWeek.find(({ deliveryDate }) => deliveryDate === date) ?? {};
  const { deliveryDate = "", subs = [], preferences, editingExpires } = selected;

  // A missing count is taken as 0. Counts of 0, 0 and 2 show the row of days, while 0 and 0 show
  // the note for the whole week instead.
  const hasDeliveries = subsWeek.some(({ count = 0 }) => count > 0);
  // A function, so the day is built only when it has deliveries. The timer is keyed by its
  // deadline, so a new deadline starts a new timer, and when it runs out the week is loaded again.
  // Items are keyed by sku and date: the same product on two days gets two keys and carries no
  // state from one day to the other.
  const day = () => (
    <>
      {editingExpires ? (
        <View style={styles.expiry}>
          <Image source={ThemeManager.icons.dailySubEditExpire()} style={styles.icon} />
          <Text allowFontScaling style={styles.expiryText}>
            {I18n.t("daily_sub_edit_time")}
          </Text>
          <TimerDefault
            key={editingExpires}
            expiry={editingExpires}
            only2Units
            digitsStyle={styles.digits}
            onExpire={() => whenPast(editingExpires, () => void load(ScreenState.RELOADING))}
          />
        </View>
      ) : null}
      <DayPreferences
        navigator={navigator}
        deliveryDate={deliveryDate}
        preferences={preferences}
        onUpdate={update}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {subs.map((item) => (
          <DailySubscriptionOneDayItem
            key={`${item.sku}-${deliveryDate}`}
            item={item}
            skuEnricher={skuEnricher}
            deliveryDate={deliveryDate}
            navigator={navigator}
            onUpdateSuccess={update}
            view="week"
            enableItemLink
          />
        ))}
      </ScrollView>
    </>
  );

  return (
    <FeedbackView state={screenState} errorView={{ message, buttonAction: () => void load() }}>
      {() => (
        <ScreenView>
          {hasDeliveries ? (
            <>
              <View accessibilityRole="radiogroup" style={styles.week}>
                {subsWeek.map((one) => (
                  <DayCell
                    key={one.deliveryDate}
                    date={one.deliveryDate ?? ""}
                    name={one.deliveryDateParam}
                    count={one.count}
                    isChosen={one === selected}
                    onPress={() => select(one.deliveryDate ?? "")}
                  />
                ))}
              </View>
              {toAmount(selected.count) === 0 ? (
                <NoDeliveries
                  title={I18n.t("daily_sub_empty_day_title")}
                  text={I18n.t("daily_sub_empty_day_text")}
                />
              ) : (
                day()
              )}
            </>
          ) : (
            <NoDeliveries
              title={I18n.t("daily_sub_empty_auto_deliveries_title")}
              text={I18n.t("daily_sub_empty_auto_deliveries_text")}
            />
          )}
        </ScreenView>
      )}
    </FeedbackView>
  );
}
