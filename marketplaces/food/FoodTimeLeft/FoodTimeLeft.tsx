/*
 * Counts the whole seconds until `endsAt` and splits them into boxes of two digits.
 * `useVisibleEffect` runs the timer, and each tick reads the clock anew instead of subtracting
 * one, so late or missed ticks add no error.
 */
import { Fragment, useState } from "react";
import { I18nManager, View } from "react-native";
import { Text } from "../../../src/kit/Text";
import { useVisibleEffect } from "../../../src/navigation/useVisibleEffect";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

export interface FoodTimeLeftProps {
  /** ISO 8601. */
  endsAt?: string;
  /** Of the digits. */
  color?: string;
  /** Of the boxes around them. */
  bgColor?: string;
}

/**
 * An unreadable time gives NaN. Fractions are cut towards zero: 2.9 seconds give 2, and 0.4
 * seconds past the end still count as zero.
 */
const secondsUntil = (endsAt = "") => Math.trunc((Date.parse(endsAt) - Date.now()) / 1000);

/** A countdown of hours, minutes and seconds, gone once its time is over. Days count as hours. */
export function FoodTimeLeft({ endsAt, color, bgColor }: FoodTimeLeftProps) {
  const [left, setLeft] = useState(() => secondsUntil(endsAt));
  useVisibleEffect(() => {
    const tick = () => setLeft(secondsUntil(endsAt));
    // Without this first tick the old number would stay for another second when the effect starts
    // again.
    tick();
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [endsAt]);
  // NaN needs its own check, since `NaN < 0` is false.
  if (Number.isNaN(left) || left < 0) return null;

  const { whiteColor, pinkColor } = ThemeManager.colors;
  const background = bgColor || pinkColor();
  const hours = Math.floor(left / 3600);
  // 3725 seconds give 1, 2 and 5, shown as 01:02:05; 125 give 02:05 without hours. The keys count
  // from the end, so minutes and seconds keep theirs when the hours drop out.
  const groups = [...(hours > 0 ? [hours] : []), Math.floor(left / 60) % 60, left % 60];
  return (
    <View style={styles.row}>
      {groups.map((group, index) => (
        <Fragment key={groups.length - index}>
          {index > 0 ? <Text style={[styles.separator, { color: background }]}>:</Text> : null}
          <View style={[styles.box, { backgroundColor: background }]}>
            <Text style={[styles.digits, { color: color || whiteColor() }]}>
              {String(group).padStart(2, "0")}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Clocks read from left to right in every language.
  row: { flexDirection: () => (I18nManager.isRTL ? "row-reverse" : "row"), alignItems: "center" },
  box: { minWidth: 25, padding: 3, borderRadius: 4, alignItems: "center" },
  digits: { fontSize: "$appFontFootnote", fontWeight: "bold" },
  separator: { marginHorizontal: 2, fontSize: "$appFontFootnote", fontWeight: "bold" },
});
