/*
 * Shows the delivery time of one group in the groceries' cart and, where it may be changed,
 * fetches other times on a press and hands them to an overlay. The component holds nothing but
 * whether that request is running. It doesn't learn of a new choice itself: what it shows comes
 * from `deliverySlot`, so a change appears when its parent passes another one.
 */
import dayjs from "dayjs";
import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import { CartService } from "../../../src/cart/CartService";
import { Image } from "../../../src/kit/Image";
import { Loader } from "../../../src/kit/Loader";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { present } from "../../../src/utils/present";
import type { DailySlot, DailySlotData } from "../first/DailyCartData";

export interface DailyDeliverySlotProps {
  /**
   * Without it, or when it has neither hours nor a date nor a day, nothing is drawn.
   */
  deliverySlot?: DailySlotData | null;
  /** The cart's group that it is the time of. */
  groupIx?: number;
  /**
   * Without it the times are still fetched on a press, but no overlay opens.
   */
  navigator?: ScreenNavigator;
  /**
   * True unless the parent says otherwise, which leaves the decision to the slot's own
   * `isChangeAllowed`.
   */
  isEditable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The number that groups have whose riders come at once. */
const QUICK = 3;

/** When groceries come: the day as on a calendar, and between what hours. A press offers other times. */
export function DailyDeliverySlot(props: DailyDeliverySlotProps) {
  const { deliverySlot, groupIx, navigator, isEditable = true, style } = props;
  const [isLoadingSlots, setLoadingSlots] = useState(false);
  const { deliveryTimeSlotName: hours, deliveryDate, deliveryDateParam: day } = deliverySlot ?? {};
  // This has to stay below useState, since hooks must run in the same order at each render. Any
  // one of the three is enough to go on, and the parts that are missing are left out below.
  if (!hours && !deliveryDate && !day) return null;

  const showDailySlotsOverlay = (groupIx: number, deliverySlots: readonly DailySlot[]) =>
    navigator?.showOverlay({
      screen: "zarn.DailyDeliverySlotsScreen",
      passProps: { groupIx, deliverySlots },
    });
  // Asks for the group's times and opens the overlay if there are any. An empty answer ends
  // without a message, while a failure is shown even if the customer has left the screen.
  const getDeliverySlots = async () => {
    // Compared with undefined, because a group numbered 0 is a valid one.
    if (groupIx === undefined) return;
    // While this is set the cell is disabled, so a second press can't start another request.
    setLoadingSlots(true);
    try {
      const { data } = await CartService.getDailyCartDeliverySlots(groupIx);
      const slots = present(data?.deliverySlots);
      // Who has gone on meanwhile isn't asked.
      if (slots.length > 0 && navigator?.screenIsCurrentlyVisible()) {
        void showDailySlotsOverlay(groupIx, slots);
      }
    } catch (error) {
      showGenericError(getDefaultApiError(error));
    }
    // Reached after a failure too, as the catch above doesn't throw again, so the cell can be
    // pressed once more.
    setLoadingSlots(false);
  };

  // For undefined, dayjs gives the present moment, so the date is drawn only if `deliveryDate` is
  // set, or a slot without one would show today's number. Of a date on 14 May only the 14 is
  // drawn, beneath the day's name.
  const date = dayjs(deliveryDate);
  const look = [styles.slot, groupIx === QUICK && styles.quick, style];
  const content = (
    <>
      <View style={styles.leaf}>
        <Text style={styles.day}>{day}</Text>
        {deliveryDate && date.isValid() ? <Text style={styles.date}>{date.date()}</Text> : null}
      </View>
      {hours ? <Text style={styles.hours}>{hours}</Text> : null}
    </>
  );
  // A slot that can't be changed gets the same look without the arrow, and isn't announced as
  // something to press.
  if (!isEditable || !deliverySlot?.isChangeAllowed) return <View style={look}>{content}</View>;
  return (
    <Touchable
      accessibilityLabel={undefined}
      disabled={isLoadingSlots}
      onPress={() => void getDeliverySlots()}
      style={look}
    >
      {isLoadingSlots ? (
        <Loader size={20} style={styles.loader} />
      ) : (
        <>
          {content}
          <Image source={ThemeManager.icons.dailyDeliverySlotArrow()} style={styles.arrow} />
        </>
      )}
    </Touchable>
  );
}

/**
 * The caller's style comes after these in `look`, so it can override even the brighter background
 * of a quick group.
 */
const styles = StyleSheet.create({
  slot: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 44,
    padding: 5,
    paddingEnd: 8,
    borderRadius: 8,
    backgroundColor: "rgba(255, 255, 255, 0.55)",
  },
  quick: { backgroundColor: "rgba(255, 255, 255, 0.85)" },
  leaf: {
    minWidth: 32,
    alignItems: "center",
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 5,
    backgroundColor: "$whiteColor",
  },
  day: { fontSize: 10 },
  date: { fontSize: 14, fontWeight: "bold", textAlign: "center" },
  hours: { fontSize: 12, fontWeight: "bold" },
  arrow: { width: 12, height: 12 },
  loader: { width: 96 },
});
