/*
 * Draws a price slider with two thumbs that can be dragged, moved by keys or adjusted by a screen
 * reader. Layout measures the track in window coordinates; touches are turned into values against
 * it, and values back into animated offsets. Every change runs through show, which keeps the ref,
 * the offsets and the rendered numbers in step. The parent hears of a change when a drag ends or
 * after a single step, and values it sends back are shown again by the effect.
 */
import { useEffect, useMemo, useRef, useState } from "react";
import { Animated, type GestureResponderHandlers, PanResponder, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { setToFixed } from "../setToFixed";
import { offsetOf, type Track, thumbSize, trackIn, valueAt } from "./track";

interface Props {
  rtl: boolean;
  currencyName: string | undefined;
  /** What is chosen, and between which ends. */
  lowerValue: number;
  upperValue: number;
  minValue: number;
  maxValue: number;
  /**
   * Not called while a thumb is still moving, so the parent isn't updated for every point of a
   * drag.
   */
  onChangeComplete: (lower: number, upper: number) => void;
}

type Thumb = "lower" | "upper";
type Range = Record<Thumb, number>;

/** Neither thumb passes the other. */
const moved = (range: Range, thumb: Thumb, value: number): Range =>
  thumb === "upper"
    ? { ...range, upper: Math.max(range.lower, value) }
    : { ...range, lower: Math.min(range.upper, value) };

/** A range of prices, chosen by its two ends. */
export function GroceryRangeSlider(props: Props) {
  const { rtl, currencyName, lowerValue, upperValue, minValue, maxValue } = props;
  // Until the first layout the length is 0, which puts both thumbs at offset 0; measuring sets a
  // new track and the effect then places them.
  const [track, setTrack] = useState<Track>({ start: 0, length: 0 });
  const [shown, setShown] = useState<Range>({ lower: lowerValue, upper: upperValue });
  const area = useRef<View>(null);
  const offsets = useRef({ lower: new Animated.Value(0), upper: new Animated.Value(0) }).current;
  // The bar's width follows both thumbs by itself, as the difference of their offsets.
  const width = useMemo(() => Animated.subtract(offsets.upper, offsets.lower), [offsets]);
  const bounds = { min: minValue, max: maxValue };
  // The gesture handlers are created once and would otherwise see the first render's values for
  // good, so they read everything through this ref.
  const latest = useRef({ props, track, bounds, range: shown });
  // The range is left out on purpose: show writes it, and during a drag it may be newer than the
  // state of this render.
  Object.assign(latest.current, { props, track, bounds });

  // The ref comes first, so that the next move event builds on this range even if React hasn't
  // rendered yet.
  const show = (range: Range) => {
    latest.current.range = range;
    for (const thumb of ["lower", "upper"] as const) {
      offsets[thumb].setValue(offsetOf(range[thumb], latest.current.track, latest.current.bounds));
    }
    setShown(range);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is chosen elsewhere, or where it is drawn, has changed
  useEffect(
    () => show({ lower: lowerValue, upper: upperValue }),
    [lowerValue, upperValue, minValue, maxValue, track],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: one drag goes on while the values change
  const drag = useMemo((): GestureResponderHandlers => {
    // Chosen when a drag begins and kept until the next one, so the drag holds on to its thumb
    // even where the two meet.
    let thumb: Thumb = "upper";
    // Gestures report x within the window, so the track's start is taken off first.
    const at = (x: number) => {
      const { track, bounds, props } = latest.current;
      return valueAt(x - track.start, track, bounds, props.rtl);
    };
    // Applies the last position and then reports it, so the parent gets the same numbers that are
    // shown.
    const end = (x: number) => {
      const range = moved(latest.current.range, thumb, at(x));
      show(range);
      latest.current.props.onChangeComplete(range.lower, range.upper);
    };
    return PanResponder.create({
      // A touch alone changes nothing.
      onMoveShouldSetPanResponder: () => true,
      // Refuses to give the drag up, as a scrolling list around the slider could otherwise claim
      // it midway.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (_event, { x0 }) => {
        const { lower, upper } = latest.current.range;
        // The nearer thumb is taken, the upper one on a tie. With 20 and 60 chosen, a touch at 30
        // is 10 from the lower and 30 from the upper, so the lower moves.
        thumb = Math.abs(at(x0) - upper) <= Math.abs(at(x0) - lower) ? "upper" : "lower";
      },
      onPanResponderMove: (_event, { moveX }) => show(moved(latest.current.range, thumb, at(moveX))),
      onPanResponderRelease: (_event, { moveX }) => end(moveX),
      // If the system takes the gesture away all the same, the range reached so far is still
      // reported.
      onPanResponderTerminate: (_event, { moveX }) => end(moveX),
    }).panHandlers;
  }, []);

  // Half a thumb is taken off at both sides: an area at x 16 and 224 wide gives a track that
  // starts at 28 and is 200 long.
  const measure = () => area.current?.measureInWindow((x, _y, size) => setTrack(trackIn(x, size)));
  // Offsets count from the start edge, so in right-to-left layouts they must move the thumbs to
  // the left.
  const towardsEnd = rtl ? -1 : 1;
  const at = (offset: Animated.AnimatedInterpolation<number>) => ({
    transform: [{ translateX: Animated.multiply(offset, towardsEnd) }],
  });

  const handle = (thumb: Thumb) => {
    // Clamps to the bounds first and then against the other thumb: with 8 and 9 chosen, raising
    // the lower one twice gives 9 and stays there.
    const step = (by: number) => {
      const value = Math.min(maxValue, Math.max(minValue, shown[thumb] + by));
      const range = moved(shown, thumb, value);
      show(range);
      props.onChangeComplete(range.lower, range.upper);
    };
    // Left and right follow the direction of the layout, while up always raises and down always
    // lowers.
    const keys: Record<string, number | undefined> = {
      ArrowRight: towardsEnd,
      ArrowLeft: -towardsEnd,
      ArrowUp: 1,
      ArrowDown: -1,
    };
    /** Phones with a keyboard do without; browsers hand it on. */
    const keyboard = {
      onKeyDown: (event: { key: string; preventDefault: () => void }) => {
        const by = keys[event.key];
        // Other keys keep their usual effect, so Tab still moves the focus on.
        if (by === undefined) return;
        event.preventDefault();
        step(by);
      },
    };
    return (
      <Animated.View
        {...keyboard}
        accessible
        tabIndex={0}
        accessibilityRole="adjustable"
        accessibilityLabel={I18n.t(thumb === "lower" ? "grocery_price_from" : "grocery_price_to")}
        aria-valuemin={minValue}
        aria-valuemax={maxValue}
        aria-valuenow={shown[thumb]}
        accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === "increment" ? 1 : -1)}
        style={[styles.thumb, at(offsets[thumb])]}
      />
    );
  };

  return (
    <View>
      <View {...drag} ref={area} onLayout={measure} style={styles.area}>
        <View style={styles.rail} />
        <Animated.View style={[styles.bar, { width }, at(offsets.lower)]} />
        {handle("lower")}
        {handle("upper")}
      </View>
      <View style={styles.labels}>
        <Text allowFontScaling style={styles.end}>
          {setToFixed(minValue)}
        </Text>
        {/* Piece by piece, as a line of digits would run left to right. */}
        <View style={styles.chosen}>
          <Text allowFontScaling style={styles.value}>
            {setToFixed(shown.lower)}
          </Text>
          <Text allowFontScaling style={[styles.value, styles.dash]}>
            -
          </Text>
          <Text allowFontScaling style={styles.value}>
            {setToFixed(shown.upper)}
          </Text>
          <Text allowFontScaling style={[styles.value, styles.currency]}>
            {currencyName}
          </Text>
        </View>
        <Text allowFontScaling style={styles.end}>
          {setToFixed(maxValue)}
        </Text>
      </View>
    </View>
  );
}

/**
 * Offsets run between the middles of the thumbs. The rail and the bar therefore begin half a thumb
 * in, 12 points, while the thumbs themselves start at 0.
 */
const styles = StyleSheet.create({
  area: { height: 44, justifyContent: "center" },
  rail: {
    height: 4,
    marginHorizontal: thumbSize / 2,
    borderRadius: 2,
    backgroundColor: "$borderColor",
  },
  bar: { position: "absolute", start: thumbSize / 2, height: 4, backgroundColor: "$accentColor" },
  thumb: {
    position: "absolute",
    start: 0,
    width: thumbSize,
    height: thumbSize,
    borderRadius: thumbSize / 2,
    borderWidth: 2,
    borderColor: "$accentColor",
    backgroundColor: "$whiteColor",
    ...ThemeManager.styles.shadow2(),
  },
  labels: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: 8,
    paddingHorizontal: thumbSize / 4,
  },
  chosen: { flexDirection: "row" },
  value: { fontWeight: "bold" },
  dash: { marginHorizontal: 4 },
  currency: { marginStart: 4 },
  end: { color: "$groceryShuttleGray" },
});
