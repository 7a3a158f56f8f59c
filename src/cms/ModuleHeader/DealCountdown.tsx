/*
 * Shows the time left until a deal ends, as a clock picture and two units. The effect works out
 * the next end, starts a timer on it and turns each report of the timer into text; the component
 * renders nothing while that text is empty. The effect depends on the end and its repetition, and
 * its cleanup clears the timer.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { ThemeManager } from "../../theme/ThemeManager";
import { type TimeLeft, Timer } from "../../utils/Timer";
import { type TimerUnit, TimerUnitValues } from "../../utils/TimerUnitValues";
import type { CmsModuleHeader } from "../CmsPage";
import { styles } from "./styles";

const DAY = 86_400_000;

/** A deal that comes back every day has its next end ahead, however long ago the given one was. */
function nextEnd(endTime: number, enableRecursive = true, time = Date.now()): number {
  // Cut to the whole second, so an end at 12:00:00.200 still counts as ahead at 12:00:00.900.
  const now = Math.floor(time / 1000) * 1000;
  if (!enableRecursive || endTime >= now) return endTime;
  // Whole days past, plus one: an end 30 hours ago gives 1 + 1 days, so the next one lies 18 hours
  // ahead.
  return endTime + (Math.floor((now - endTime) / DAY) + 1) * DAY;
}

/** The two largest units: "01d : 04h". Nothing when the time is up. */
export function countdownText({ days, hours, minutes, seconds }: TimeLeft, isRTL: boolean): string {
  if (!(hours || minutes || seconds)) return "";
  const part = (count: number, unit: TimerUnit) =>
    `${Timer.padNumber(count)}${isRTL ? "" : TimerUnitValues.TIMER_UNIT_VALUES[unit]}`;
  if (days) return `${part(days, "DAYS")} : ${part(hours, "HOURS")}`;
  if (hours) return `${part(hours, "HOURS")} : ${part(minutes, "MINUTES")}`;
  return `${part(minutes, "MINUTES")} : ${part(seconds, "SECONDS")}`;
}

export function DealCountdown({ data }: { data: CmsModuleHeader }) {
  const { endTime, enableRecursive, timerFontColor, timerBgColor } = data;
  const [text, setText] = useState("");
  useVisibleEffect(() => {
    if (!endTime) return;
    // `Number` is needed for an end that arrives as a string of digits: in `nextEnd` a `+` would
    // otherwise join text instead of adding.
    const timer = new Timer(nextEnd(Number(endTime), enableRecursive), (left) =>
      setText(countdownText(left, I18n.isRTL())),
    );
    timer.start();
    return () => timer.clear();
  }, [endTime, enableRecursive]);

  if (!text) return null;
  const color = timerFontColor || ThemeManager.colors.blackColor();
  return (
    <View style={[styles.countdown, timerBgColor ? { backgroundColor: timerBgColor } : null]}>
      <Image source={ThemeManager.icons.creditsPending()} style={[styles.clock, { tintColor: color }]} />
      <Text role="timer" style={[styles.timeLeft, { color }]}>
        {text}
      </Text>
    </View>
  );
}
