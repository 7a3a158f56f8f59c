/*
 * Lets the customer pick a day and a time for the delivery and books the cart on it. `load`
 * fetches the offer, `daysOf` sorts the times that fit the cart's checkout mode under their days,
 * `useSlotChoice` keeps the choice and `useSlotChange` sends it on Continue. Mode and booked time
 * are read from the store's cart, so a change made there moves the choice too. The offer is
 * fetched again when a booking fails, when the experience switch reports a change and when a time
 * can no longer be ordered.
 */
import { useEffect, useEffectEvent } from "react";
import { ScrollView, View } from "react-native";
import { readList } from "../../../../src/api/readList";
import { useAPI } from "../../../../src/api/useAPI";
import { useSlotChoice } from "../../../../src/delivery/useSlotChoice";
import { getWeekDay } from "../../../../src/device/getWeekDay";
import { formatDate } from "../../../../src/i18n/formatDate";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { present } from "../../../../src/utils/present";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { ChoiceCell } from "../../ChoiceCell";
import { orderEndOf } from "../../cart/orderEndOf";
import type { GroceryDeliverySlot, GroceryDeliverySlotsData } from "../../GroceryCartData";
import { GroceryCartService } from "../../GroceryCartService";
import { GroceryModal } from "../../GroceryModalHeader";
import { GroceryUtils } from "../../GroceryUtils";
import { isAutoCheckout } from "../../isAutoCheckout";
import { GroceryButton, ScreenFooter } from "../../ScreenFooter";
import { GroceryExperienceSwitch, type GroceryTrackSource } from "../GroceryExperienceSwitch";
import { useDeliveryPlace } from "../useDeliveryPlace";
import { DeliveryPlace } from "./DeliveryPlace";
import { useSlotChange } from "./useSlotChange";

export interface GroceryDeliverySlotsScreenProps extends ScreenProps {
  /** What the cart is booked on. */
  defaultSlot?: GroceryDeliverySlot | null;
  trackSource?: GroceryTrackSource;
  /** Gets each offer that is loaded. */
  onGetSlots?: (offer: GroceryDeliverySlotsData) => void;
  /** The cart has another time. */
  onSubmit?: () => void;
}

/**
 * In milliseconds; the longest that the reload timer waits.
 */
const DAY = 86_400_000;

/** The customer's own day, however the server writes it. */
const dayOf = (date: string | null | undefined) => formatDate(date, "YYYY-MM-DD");

/** The times of each day that has any in this mode. */
function daysOf({ deliveryDateSlots, deliverySlots }: GroceryDeliverySlotsData, isAuto: boolean) {
  // `Boolean` lets a slot without the flag count as manual; compared directly, `undefined ===
  // false` would drop it from both modes.
  const slots = present(deliverySlots).filter((slot) => Boolean(slot.isAutoCheckout) === isAuto);
  // The days keep the order of `deliveryDateSlots`, and a time whose day isn't listed there is not
  // offered.
  const entries = present(deliveryDateSlots).map(({ deliveryDate }) => {
    const day = dayOf(deliveryDate);
    // Both dates pass through `dayOf`, so "May 1, 2031" finds the times of "2031-05-01".
    const own = slots.filter((slot) => dayOf(slot.deliveryDate) === day);
    return [day, own.map((slot) => ({ value: slot.code ?? "", slot }))] as const;
  });
  // Entries without a day go, even if dateless times matched them, and so do days with nothing in
  // this mode: a day that has only an automatic time is missing in manual mode. A day listed twice
  // becomes one key, with the same times.
  return new Map(entries.filter(([day, own]) => day && own.length > 0));
}

/** When the groceries come: a day, a time of it, and whether the shop orders by itself. */
export function GroceryDeliverySlotsScreen(props: GroceryDeliverySlotsScreenProps) {
  const { navigator, trackSource, onGetSlots } = props;
  const cartSlot = useAppSelector(({ groceryCart }) => groceryCart.cartData.deliverySlot);
  const isAuto = useAppSelector(({ groceryCart }) => isAutoCheckout(groceryCart.cartData.checkoutMode));
  const { address } = useDeliveryPlace();

  // An answer without a list of times has to end as an error with a retry, not as an empty offer,
  // so `readList` comes before `onGetSlots`. The list it returns is put after the spread and
  // replaces the raw one.
  const load = async () => {
    const answer = await GroceryCartService.getCartDeliverySlots();
    const deliverySlots = readList(answer.data?.deliverySlots);
    const data = { ...withoutNulls(answer.data), deliverySlots };
    onGetSlots?.(data);
    return { data };
  };
  const [offer, state, message, , reload] = useAPI(load, address?.id);
  // There is no offer until the first answer. The empty object lets the hooks below run on every
  // render, as React demands.
  const { isAutoCheckoutAvailable, earliestAutoCheckoutSlot, deliverySlots } = offer ?? {};

  // Fetches the offer again when the nearest order end passes. With ends in one hour and in five,
  // the timer runs after 3,600,000 ms; with the nearest three days off, it runs after one day, and
  // the new list sets the next timer.
  useEffect(() => {
    // A slot without an order end gives `NaN`, which is not above 0, so the filter removes it
    // together with the ends already past.
    const left = present(deliverySlots)
      .map((slot) => Date.parse(orderEndOf(slot) ?? "") - Date.now())
      .filter((time) => time > 0);
    // `Math.min` of nothing is `Infinity`, which the cap would turn into a reload every day.
    if (left.length === 0) return undefined;
    // A timer that is too long for the phone would run at once.
    const timer = setTimeout(() => void reload(), Math.min(...left, DAY));
    // Runs before the next list's timer is set and when the screen goes, so no more than one timer
    // is waiting.
    return () => clearTimeout(timer);
  }, [deliverySlots, reload]);

  // The store's cart comes first; `defaultSlot` counts only while the cart has no slot.
  const current = cartSlot ?? props.defaultSlot;
  // The starting choice is given as a day and a code, because the cart's slot and the offer's are
  // different objects.
  const choice = useSlotChoice(daysOf(offer ?? {}, isAuto), {
    day: dayOf(current?.deliveryDate),
    value: current?.code,
  });
  // The other mode and another address bring a time of their own.
  const takeCartSlot = useEffectEvent(() => {
    // A cart without a booked time leaves the choice alone. The event function reads the latest
    // `cartSlot` and `choice`, while the effect below it depends on the code alone.
    if (!cartSlot?.code) return;
    choice.chooseDay(dayOf(cartSlot.deliveryDate));
    choice.chooseSlot({ value: cartSlot.code, slot: cartSlot });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the customer has chosen stays while it is the same one
  useEffect(() => takeCartSlot(), [cartSlot?.code]);
  // A booking that fails may mean that the offer is out of date, hence the reload. `isChanging`
  // also stays true while the server's question about costs is open; it ends with a cancel or a
  // result.
  const { isChanging, change } = useSlotChange({ ...props, onFailure: () => void reload() });

  // Cells of times are compared with `choice.slot` by identity, so `choice.slots` must hold the
  // very object that is chosen. Continue can't be pressed without a chosen time, and the
  // experience switch needs both the flag and an earliest automatic slot.
  return (
    <GroceryModal navigator={navigator}>
      <FeedbackView
        state={state}
        offsetHeader="none"
        errorView={{ message, buttonText: I18n.t("retry"), buttonAction: () => void reload() }}
      >
        {() => (
          <>
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
              <Text allowFontScaling accessibilityRole="header" style={styles.title}>
                {I18n.t("grocery_arrives_to")}
              </Text>
              <DeliveryPlace navigator={navigator} />
              {isAutoCheckoutAvailable && earliestAutoCheckoutSlot ? (
                <GroceryExperienceSwitch
                  navigator={navigator}
                  gmmSlot={earliestAutoCheckoutSlot}
                  manualCheckoutSlot={GroceryUtils.getFirstManualCheckoutSlot(deliverySlots)}
                  trackSource={trackSource}
                  onChange={() => void reload()}
                />
              ) : null}
              <Text allowFontScaling accessibilityRole="header" style={styles.title}>
                {I18n.t("grocery_pick_date")}
              </Text>
              <ScrollView
                horizontal
                showsHorizontalScrollIndicator={false}
                accessibilityRole="radiogroup"
                accessibilityLabel={I18n.t("grocery_pick_date")}
                style={styles.days}
                contentContainerStyle={styles.dayRow}
              >
                {choice.days.map((day) => (
                  <ChoiceCell
                    key={day}
                    title={getWeekDay(day, true)}
                    note={formatDate(day, "D MMM")}
                    isChosen={day === choice.day}
                    onPress={() => choice.chooseDay(day)}
                    style={styles.day}
                  />
                ))}
              </ScrollView>
              <Text allowFontScaling accessibilityRole="header" style={styles.title}>
                {I18n.t("grocery_pick_slot")}
              </Text>
              <View
                accessibilityRole="radiogroup"
                accessibilityLabel={I18n.t("grocery_pick_slot")}
                style={styles.slots}
              >
                {choice.slots.map((one) => (
                  <ChoiceCell
                    key={one.value}
                    title={leftToRight(one.slot.name ?? "")}
                    isChosen={one === choice.slot}
                    onPress={() => choice.chooseSlot(one)}
                    style={styles.slot}
                  />
                ))}
              </View>
              {choice.days.length === 0 ? (
                <Text allowFontScaling style={styles.none}>
                  {I18n.t("grocery_no_slots")}
                </Text>
              ) : null}
            </ScrollView>
            <ScreenFooter>
              <GroceryButton
                title={I18n.t("continue")}
                disabled={!choice.slot}
                isLoading={isChanging}
                onPress={() => choice.slot && change(choice.slot.slot)}
              />
            </ScreenFooter>
          </>
        )}
      </FeedbackView>
    </GroceryModal>
  );
}

/**
 * The negative margin of `days` undoes the padding of `content`, so the row scrolls to the
 * screen's edges, and `dayRow` pads it again to line up the first cell. Two slots of 48% leave 4%
 * for the gap of 10, so a pair fits from a width of 250 on.
 */
const styles = StyleSheet.create({
  content: { gap: 14, padding: "$edgeSpacing", paddingBottom: 32 },
  title: { marginTop: 6, fontSize: 17, fontWeight: "bold" },
  days: { flexGrow: 0, marginHorizontal: "-1 * $edgeSpacing" },
  dayRow: { gap: 10, paddingHorizontal: "$edgeSpacing" },
  day: { width: 76, height: 76 },
  slots: { flexDirection: "row", flexWrap: "wrap", gap: 10 },
  slot: { width: "48%" },
  none: { fontSize: 14, color: "$steelColor" },
});
