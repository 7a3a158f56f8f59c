/*
 * Shows a sheet with a strip of days and, beneath it, the times of the chosen day, and sends the
 * confirmed time to the cart. The slots come in as a flat list, are grouped by day, and are
 * reduced to the open ones for useSlotChoice, which starts from the slot that the cart already
 * has. Choosing only changes the state of the sheet; the cart is touched when confirm dispatches
 * the action. The sheet closes when the action reports success, or when the experience switch
 * reports a change of mode.
 */
import dayjs from "dayjs";
import { useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { CartActions } from "../../../../../src/cart/CartActions";
import { useSlotChoice } from "../../../../../src/delivery/useSlotChoice";
import { I18n } from "../../../../../src/i18n/I18n";
import { Overlay, type OverlayHandle } from "../../../../../src/kit/Overlay";
import { PrimaryButton } from "../../../../../src/kit/PrimaryButton";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { useAppDispatch, useAppSelector } from "../../../../../src/store/AppHooks";
import { leftToRight } from "../../../../../src/utils/leftToRight";
import type { DailySlot } from "../../DailyCartData";
import { DailyExperienceSwitch } from "../DailyExperienceSwitch";
import { styles } from "./styles";

export interface DailyDeliverySlotsScreenProps extends ScreenProps {
  /** The cart's group that is to come at another time. */
  groupIx: number;
  deliverySlots: readonly DailySlot[];
}

/**
 * A missing code becomes "", which isOpen takes as not bookable.
 */
const codeOf = ({ deliveryTimeSlotCode = "" }: DailySlot) => deliveryTimeSlotCode;
/**
 * Only an explicit false marks a slot as taken; a slot that says nothing about it is open. Without
 * a code there is nothing to send, so such a slot is shown but can't be chosen.
 */
const isOpen = (slot: DailySlot) => slot.isAvailable !== false && codeOf(slot) !== "";

/** The times of each day, which may all be taken. */
function daysOf(slots: readonly DailySlot[]): Map<string, DailySlot[]> {
  const days = new Map<string, DailySlot[]>();
  for (const slot of slots) {
    // Slots without a date are left out. A Map keeps the order of first insertion, so days appear
    // as the list first names them: slots of 2 May, 1 May and 2 May give two days, 2 May first
    // with two times.
    if (slot.deliveryDate) days.set(slot.deliveryDate, [...(days.get(slot.deliveryDate) ?? []), slot]);
  }
  return days;
}

/** On which day, and when, a part of the cart comes. */
export function DailyDeliverySlotsScreen(props: DailyDeliverySlotsScreenProps) {
  const { navigator, groupIx, deliverySlots } = props;
  const dispatch = useAppDispatch();
  const sheet = useRef<OverlayHandle>(null);
  // The cart may have no groups yet, or none at this index; then no day or time is handed on as
  // current.
  const current = useAppSelector(({ cart }) => cart.dailyDeliverySlotGroup?.[groupIx]);
  const hasSwitch = useAppSelector(({ cart }) => cart.isDailyExperienceSwitchEnabled);
  const [isChanging, setChanging] = useState(false);

  const days = daysOf(deliverySlots);
  // Every day stays a key even when all its times are taken, with an empty list. The day can so
  // still be opened to show its booked times, which come from days and not from here.
  const choices = new Map(
    [...days].map(([day, slots]) => [
      day,
      slots.filter(isOpen).map((slot) => ({ value: codeOf(slot), slot })),
    ]),
  );
  const choice = useSlotChoice(choices, {
    day: current?.deliveryDate,
    value: current?.deliveryTimeSlotCode,
  });
  const close = () => sheet.current?.close();
  // The choice wraps each slot together with its code; this takes the slot itself, which also
  // carries the date.
  const chosen = choice.slot?.slot;
  const confirm = () => {
    // Without a chosen slot there is nothing to send. The check also narrows the date to a string
    // for the call below.
    if (!chosen?.deliveryDate) return;
    setChanging(true);
    // Code and date go together, since the same code can stand on several days.
    dispatch(
      CartActions.setDailyCartDeliverySlot(groupIx, codeOf(chosen), chosen.deliveryDate, (isDone) => {
        setChanging(false);
        // After a failure the sheet stays open with the choice in place, so the customer can try
        // again or take another time.
        if (isDone) close();
      }),
    );
  };

  return (
    <Overlay scrollsItself ref={sheet} navigator={navigator} accessibilityLabel={I18n.t("daily_slots_title")}>
      {() => (
        <View style={styles.sheet}>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("daily_slots_title")}
          </Text>
          <ScrollView
            horizontal
            accessibilityRole="radiogroup"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.days}
            style={styles.dayStrip}
          >
            {[...days].map(([day, [first]]) => (
              <Day
                key={day}
                date={day}
                name={first?.deliveryDateParam}
                isChosen={day === choice.day}
                onPress={() => choice.chooseDay(day)}
              />
            ))}
          </ScrollView>
          <ScrollView
            accessibilityRole="radiogroup"
            contentContainerStyle={styles.times}
            style={styles.timeBand}
          >
            {(days.get(choice.day ?? "") ?? []).map((slot, index) => {
              // Compared by identity: filtering and wrapping pass the same slot objects on, so the
              // chosen one is the very object in this list. Copying slots on the way would leave
              // no time marked.
              const isChosen = slot === chosen;
              return (
                <Touchable
                  key={codeOf(slot) || index}
                  accessibilityLabel={undefined}
                  accessibilityRole="radio"
                  aria-checked={isChosen}
                  disabled={!isOpen(slot)}
                  onPress={() => choice.chooseSlot({ value: codeOf(slot), slot })}
                  style={[styles.time, isChosen && styles.chosen, !isOpen(slot) && styles.taken]}
                >
                  <Text allowFontScaling style={[styles.timeText, !isOpen(slot) && styles.takenText]}>
                    {leftToRight(slot.deliveryTimeSlotName ?? "")}
                  </Text>
                  {isOpen(slot) ? null : <Text style={styles.takenText}>{I18n.t("daily_slot_taken")}</Text>}
                </Touchable>
              );
            })}
          </ScrollView>
          {hasSwitch ? (
            <View style={styles.mode}>
              <DailyExperienceSwitch
                navigator={navigator}
                // The other mode has times of its own.
                onClose={close}
                style={styles.switch}
              />
              <Text style={styles.modeText}>{I18n.t("daily_slots_auto_checkout")}</Text>
            </View>
          ) : null}
          <PrimaryButton
            title={I18n.t("daily_slots_confirm")}
            disabled={!chosen}
            isLoading={isChanging}
            onPress={confirm}
            style={[styles.confirm, !chosen && styles.disabled]}
          />
        </View>
      )}
    </Overlay>
  );
}

interface DayProps {
  date: string;
  /**
   * Taken from the first slot of the day, as the name belongs to the slots and not to the day.
   */
  name: string | undefined;
  isChosen: boolean;
  onPress: () => void;
}

function Day({ date, name, isChosen, onPress }: DayProps) {
  // A date that dayjs can't read leaves the number blank instead of showing NaN; the name still
  // shows.
  const day = dayjs(date);
  return (
    <View>
      <Touchable
        accessibilityLabel={undefined}
        accessibilityRole="radio"
        aria-checked={isChosen}
        onPress={onPress}
        style={[styles.day, isChosen && styles.chosen]}
      >
        <Text style={styles.dayNumber}>{day.isValid() ? day.date() : ""}</Text>
        <Text style={styles.dayName}>{name}</Text>
      </Touchable>
      {isChosen ? <View style={styles.arrow} /> : null}
    </View>
  );
}
