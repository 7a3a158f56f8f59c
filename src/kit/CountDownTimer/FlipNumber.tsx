/*
 * Draws one unit of the clock: a `NumberCard` and, if wanted, the unit's name under it. The number
 * to turn away from is computed, not remembered, since a countdown falls by one. `memo` spares the
 * units whose count did not change at a tick, as long as `look` stays the same object.
 */
import { memo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { getBottomTimerValue } from "../../device/getBottomTimerValue";
import { StyleSheet } from "../../theme/StyleSheet";
import { Timer } from "../../utils/Timer";
import type { TimerUnit } from "../../utils/TimerUnitValues";
import { Text } from "../Text";
import type { CountDown } from "./CountDownTimer";
import { NumberCard } from "./NumberCard";

/**
 * The largest count each unit can show before it wraps; days never wrap.
 */
const highest: Record<TimerUnit, number> = {
  DAYS: Number.POSITIVE_INFINITY,
  HOURS: 23,
  MINUTES: 59,
  SECONDS: 59,
};

interface Props {
  unit: TimerUnit;
  count: number;
  size: number;
  look: CountDown;
  cardStyle?: StyleProp<ViewStyle>;
}

/** One unit of the clock; its card turns away from the number one step up. */
export const FlipNumber = memo(function FlipNumber({ unit, count, size, look, cardStyle }: Props) {
  // 30 seconds turn away from 31, but 59 seconds turn away from 00, because 60 is over the limit.
  const previous = count + 1 > highest[unit] ? 0 : count + 1;
  return (
    <View aria-hidden style={[styles.unit, { backgroundColor: look.bgColor }]}>
      <NumberCard
        number={Timer.padNumber(count)}
        previous={Timer.padNumber(previous)}
        size={size}
        top={{ color: look.flipTopColor, backgroundColor: look.flipTopBgColor }}
        bottom={{ color: look.flipBottomColor, backgroundColor: look.flipBottomBgColor }}
        style={cardStyle}
      />
      {look.displayUnitsBottom ? (
        <Text style={[styles.name, { fontSize: look.fontSize, color: look.fontColor }]}>
          {getBottomTimerValue(unit, count)}
        </Text>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  unit: { alignItems: "center", justifyContent: "center" },
  name: { marginHorizontal: 2 },
});
