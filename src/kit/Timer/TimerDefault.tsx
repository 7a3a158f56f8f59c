/*
 * Draws the time left until an end as a row of units. The end time is checked first, then a hook
 * turns it into the time left and reports the end, and unitsOf picks the units to show. Two flags
 * derived from the props decide between three looks: short names beside the digits, full names
 * below them, or digits alone.
 */
import { Fragment, type ReactNode } from "react";
import { I18nManager, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { StyleSheet } from "../../theme/StyleSheet";
import { Timer } from "../../utils/Timer";
import { Text } from "../Text";
import { type UnitOptions, unitsOf } from "./units";
import { useTimeLeft } from "./useTimeLeft";

/**
 * Includes the unit options, so the props can go to unitsOf as they are.
 */
export interface TimerDefaultProps extends UnitOptions {
  /** An ISO 8601 time. */
  expiry?: string | null;
  /**
   * Passed on to useTimeLeft, which calls it; nothing here does.
   */
  onExpire?: () => void;
  digitsOnly?: boolean;
  /** Unit names under the digits instead of beside them. */
  displayUnitsBottom?: boolean;
  appendText?: string;
  /**
   * Stands between two units, not before the first. Returning null brings the default separator
   * back.
   */
  renderCustomSeparator?: () => ReactNode;
  title?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches every text in the countdown, the title and separators included. For the numbers,
   * digitsStyle comes later and wins.
   */
  textStyle?: StyleProp<TextStyle>;
  digitsStyle?: StyleProp<TextStyle>;
  digitsWrapperStyle?: StyleProp<ViewStyle>;
}

/** Counts down to an end time. */
export function TimerDefault(props: TimerDefaultProps) {
  const { expiry, onExpire, digitsOnly, displayUnitsBottom, appendText, renderCustomSeparator, title } =
    props;
  const { style, textStyle, digitsStyle, digitsWrapperStyle } = props;
  // Null, an empty string and text that is no date all count as no end. The hook is still called,
  // with undefined, because hooks have to run in the same order at each render; leaving early is
  // possible after it.
  const isReadable = expiry && !Number.isNaN(Date.parse(expiry));
  const left = useTimeLeft(isReadable ? expiry : undefined, onExpire);
  if (!left) return null;

  const units = unitsOf(left, props);
  // At most one of these two is true. With digitsOnly both are false, even if displayUnitsBottom
  // is set.
  const hasLabelsBeside = !digitsOnly && !displayUnitsBottom;
  const hasNames = displayUnitsBottom && !digitsOnly;
  // A colon makes sense between bare numbers, while units with their short names beside them need
  // just a space.
  const separator = renderCustomSeparator?.() ?? (
    <Text style={[styles.separator, textStyle]}>{hasLabelsBeside ? " " : ":"}</Text>
  );
  // Counts are padded, so 1 minute and 2 seconds read 01:02. The short name shares the number's
  // text and style; the full name is a text of its own below.
  return (
    <View style={[styles.container, style]} accessibilityRole="timer">
      {title ? <Text style={textStyle}>{title}</Text> : null}
      <View style={[styles.digits, !hasLabelsBeside && styles.clock, hasNames && styles.named]}>
        {units.map(({ unit, count }, index) => (
          <Fragment key={unit}>
            {index > 0 && separator}
            <View style={[styles.unit, hasNames && styles.namedUnit, digitsWrapperStyle]}>
              <Text style={[styles.number, textStyle, digitsStyle]}>
                {Timer.padNumber(count)}
                {hasLabelsBeside && I18n.t(`timer_${unit}_short`)}
              </Text>
              {hasNames && <Text style={[styles.label, textStyle]}>{I18n.t(`timer_${unit}`)}</Text>}
            </View>
          </Fragment>
        ))}
      </View>
      {appendText ? <Text style={textStyle}>{appendText}</Text> : null}
    </View>
  );
}

/**
 * In a right-to-left app a plain row starts at the right, so clock reverses it to keep the largest
 * unit at the left. The look with names beside the digits doesn't use clock and follows the app's
 * direction. Tabular digits keep the row from shifting as the seconds change.
 */
const styles = StyleSheet.create({
  container: { flexDirection: "row", alignItems: "center", columnGap: 6 },
  digits: { flexDirection: "row", alignItems: "center" },
  /** Reads like a clock in both directions. */
  clock: { flexDirection: () => (I18nManager.isRTL ? "row-reverse" : "row") },
  /** The separators stand between the digits, not between the names. */
  named: { alignItems: "flex-start" },
  unit: { alignItems: "center" },
  /** Of one width, whatever the names. */
  namedUnit: { minWidth: 32 },
  number: { fontWeight: "bold", fontVariant: ["tabular-nums"] },
  separator: { marginHorizontal: 2, fontWeight: "bold" },
  label: { fontSize: 10, lineHeight: 14 },
});
