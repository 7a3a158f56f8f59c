/*
 * Renders the time left until an end time as a row of flip cards with colons between them.
 * `useTimeLeft` supplies the counts; from them the component picks the units, builds one spoken
 * label and hands each count to a `FlipNumber`. The hook runs before the check of `enabled`, so a
 * clock that draws nothing still calls `onExpire`. Cards and separators are hidden from screen
 * readers, because the label on the outer view already says everything.
 */
import { Fragment, useState } from "react";
import { I18nManager, View } from "react-native";
import { getBottomTimerValue } from "../../device/getBottomTimerValue";
import { StyleSheet } from "../../theme/StyleSheet";
import type { TimeLeft } from "../../utils/Timer";
import type { TimerUnit } from "../../utils/TimerUnitValues";
import { getTimerPosition, type TimerPosition } from "../getTimerPosition";
import { Text } from "../Text";
import { useTimeLeft } from "../Timer";
import { FlipNumber } from "./FlipNumber";

/** A flip clock, as the server wants it to look. */
export interface CountDown {
  /** A date text. A clock keeps its first one: for another, give it a new `key`. */
  endTime?: string | null;
  enabled?: boolean | null;
  /**
   * Drops the days without adding them to the hours.
   */
  disableDays?: boolean | null;
  /**
   * The measure for the whole clock: cards, digits and colons scale with it.
   */
  flipFontSize?: number | null;
  position?: TimerPosition | null;
  /** Of the separators and the unit names. */
  fontColor?: string;
  /**
   * Size of the unit names only; the colons follow `flipFontSize`.
   */
  fontSize?: number;
  bgColor?: string;
  flipTopColor?: string;
  flipTopBgColor?: string;
  flipBottomColor?: string;
  flipBottomBgColor?: string;
  displayUnitsBottom?: boolean | null;
}

export interface CountDownTimerProps {
  countDown?: CountDown | null;
  /**
   * Drops the days, drops the hours when they are 0, ignores `position` and puts a border on the
   * cards.
   */
  isFlurraDealCountDown?: boolean;
  onExpire?: () => void;
}

/**
 * Stands in while `useTimeLeft` has no value, as for a clock without an end time.
 */
const zero: TimeLeft = { days: 0, hours: 0, minutes: 0, seconds: 0 };

/** A flip clock over its parent; that of a flash deal stands among its parent's content. */
export function CountDownTimer({ countDown, isFlurraDealCountDown, onExpire }: CountDownTimerProps) {
  // State without a setter holds the end time of the first render, while the other fields of
  // `countDown` are read anew each time.
  const [endTime] = useState(countDown?.endTime);
  const left = useTimeLeft(endTime, onExpire) ?? zero;
  if (!countDown?.enabled) return null;

  // With 1 day, 2 hours and 5 minutes left, a plain clock shows all four units and a deal shows 2,
  // 5 and 0. With only 5 minutes left, the plain clock still shows 0 hours, while the deal starts
  // at the minutes.
  const hasDays = !isFlurraDealCountDown && left.days > 0 && !countDown.disableDays;
  const hasHours = !isFlurraDealCountDown || left.hours > 0;
  const units: TimerUnit[] = [
    ...(hasDays ? (["DAYS"] as const) : []),
    ...(hasHours ? (["HOURS"] as const) : []),
    "MINUTES",
    "SECONDS",
  ];
  // Relies on the unit names being the keys of `TimeLeft` in capitals: "HOURS" reads `left.hours`.
  const countOf = (unit: TimerUnit) => left[unit.toLowerCase() as keyof TimeLeft];
  // 0 falls back to 20 just as null does. At 20 a card gets size 30 and so a side of 1.2 × 30 =
  // 36; the separator's 1.8 × 20 is the same 36, which keeps the colon level with the middle of
  // the card. Change these factors together.
  const fontSize = countDown.flipFontSize || 20;
  return (
    <View
      accessible
      accessibilityRole="timer"
      accessibilityLabel={units
        .map((unit) => `${countOf(unit)} ${getBottomTimerValue(unit, countOf(unit))}`)
        .join(" ")}
      style={[
        styles.clock,
        !isFlurraDealCountDown && styles.over,
        !isFlurraDealCountDown && getTimerPosition(countDown.position),
      ]}
    >
      <View style={styles.row}>
        {units.map((unit, index) => (
          <Fragment key={unit}>
            {index > 0 && (
              <View aria-hidden style={[styles.separator, { height: 1.8 * fontSize }]}>
                <Text style={[styles.colon, { fontSize, color: countDown.fontColor }]}>:</Text>
              </View>
            )}
            <FlipNumber
              unit={unit}
              count={countOf(unit)}
              size={1.5 * fontSize}
              look={countDown}
              cardStyle={isFlurraDealCountDown && styles.dealCard}
            />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  clock: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  /** Reads like a clock in both directions. */
  row: { flexDirection: () => (I18nManager.isRTL ? "row-reverse" : "row"), alignItems: "flex-start" },
  over: { position: "absolute" },
  separator: { justifyContent: "center", margin: 3 },
  colon: { fontWeight: "bold", paddingBottom: 2 },
  dealCard: {
    borderWidth: 1,
    borderColor: "#de3b3f",
    borderRadius: 8,
    boxShadow: "-1px 3px 3px rgba(23, 23, 23, 0.5)",
  },
});
