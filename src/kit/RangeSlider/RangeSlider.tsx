/*
 * Draws a thumb with a label on a rail and turns touches, keys and accessibility actions into
 * values. A touch passes through the pan responder to getValueForPosition, while keys and actions
 * count steps from the current value. All of them end in change, which tells the owner, and the
 * thumb moves once the owner passes the new value back. The width measured at layout is needed
 * both to read a touch and to place the thumb.
 */
import { type ReactNode, useMemo, useState } from "react";
import { I18nManager, PanResponder, type StyleProp, View, type ViewStyle } from "react-native";
import { useLatest } from "../../utils/useLatest";
import { Text } from "../Text";
import { getValueForPosition, thumbSize } from "./getValueForPosition";
import { styles } from "./styles";

export interface RangeSliderProps {
  value: number;
  min: number;
  max: number;
  step?: number;
  /** Told while the thumb moves. */
  onChangeValue: (value: number) => void;
  customLabel?: (value: number) => ReactNode;
  labelContainerStyle?: StyleProp<ViewStyle>;
  /** Joins the label to the thumb. */
  hasNotch?: boolean;
  onTouchStart?: () => void;
  onTouchEnd?: () => void;
  accessibilityLabel?: string;
}

/** Chooses one value of a range. A tap on the rail brings the thumb there. */
export function RangeSlider(props: RangeSliderProps) {
  const { value, min, max, step = 1, customLabel, labelContainerStyle, hasNotch = true } = props;
  const [width, setWidth] = useState(0);
  // The pan responder is created once. Without this it would keep the props of the first render
  // and a width of 0.
  const latest = useLatest({ ...props, step, width });

  const change = (next: number) => {
    // Many moves of a finger fall within one step, and the owner is not told the same value again.
    if (next !== latest.current.value) latest.current.onChangeValue(next);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a drag goes on while the value changes
  const drag = useMemo(() => {
    // Outlives the renders that a drag causes. A responder made anew would begin at 0 again.
    let start = 0;
    const moveTo = (x: number) => {
      const now = latest.current;
      // From right to left the minimum lies at the right edge: in a width of 225, an x of 200
      // counts as 25.
      const position = I18nManager.isRTL ? now.width - x : x;
      change(getValueForPosition(position, now.width, now.min, now.max, now.step));
    };
    const end = () => latest.current.onTouchEnd?.();
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      // Refuses when another responder, such as a list around the slider, asks to take over the
      // drag.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }) => {
        latest.current.onTouchStart?.();
        start = nativeEvent.locationX;
        moveTo(start);
      },
      // The dx is the whole distance since the touch began, so it is added to the start and not to
      // the last position.
      onPanResponderMove: (_event, { dx }) => moveTo(start + dx),
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    });
  }, []);

  // The rounding removes binary remainders: 0.2 plus a step of 0.1 gives 0.3, not
  // 0.30000000000000004. The result is then held within the range.
  const after = (steps: number) => Math.min(max, Math.max(min, Number((value + steps * step).toFixed(10))));
  const towardsEnd = I18nManager.isRTL ? -1 : 1;
  /** Phones with a keyboard do without; browsers hand it on. */
  const keys = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const values: Record<string, number | undefined> = {
        ArrowRight: after(towardsEnd),
        ArrowLeft: after(-towardsEnd),
        ArrowUp: after(1),
        ArrowDown: after(-1),
        Home: min,
        End: max,
      };
      const next = values[event.key];
      // Other keys keep their usual effect. The test is for undefined because 0 is a valid value.
      if (next === undefined) return;
      // The page would scroll as well.
      event.preventDefault();
      change(next);
    },
  };
  // A value outside the range is drawn at the nearer end, and an empty range gives 0 instead of a
  // division by zero.
  const share = max > min ? (Math.min(max, Math.max(min, value)) - min) / (max - min) : 0;
  // The thumb's own size is taken off the way it can travel: 2.5 of 0 to 5 in a width of 225 gives
  // 0.5 * 200 = 100, with the thumb's middle at 112.5.
  const start = share * Math.max(0, width - thumbSize);

  return (
    <View
      {...drag.panHandlers}
      {...keys}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      accessible
      tabIndex={0}
      accessibilityRole="adjustable"
      accessibilityLabel={props.accessibilityLabel ?? String(value)}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
      onAccessibilityAction={({ nativeEvent }) =>
        change(after(nativeEvent.actionName === "increment" ? 1 : -1))
      }
      style={styles.container}
    >
      <View style={styles.untouched}>
        <View style={[styles.label, { marginStart: start }]}>
          <View style={[styles.labelContent, labelContainerStyle]}>
            {customLabel ? customLabel(value) : <Text style={styles.labelText}>{value}</Text>}
          </View>
          {hasNotch && <View style={styles.notch} />}
        </View>
        <View style={styles.rail}>
          <View style={[styles.chosen, { width: start + thumbSize / 2 }]} />
        </View>
        <View style={[styles.thumb, { start }]} />
      </View>
    </View>
  );
}
