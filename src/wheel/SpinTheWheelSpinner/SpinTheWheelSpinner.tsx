/*
 * Draws the wheel and turns it on request. The parent calls start through the ref; start works out
 * the next resting position from landing, animates to it, and reports through onRest. Slices,
 * bulbs and labels sit inside the one animated view and turn together, while hub and pointer lie
 * outside it and stay put.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import { Animated, Easing, View } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";
import { joinWords } from "../../i18n/joinWords";
import { Text } from "../../kit/Text";
import { useStillness } from "../../kit/useStillness";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ColorUtils } from "../../utils/ColorUtils";
import { WHEEL_RED } from "../look";
import type { WheelSegment } from "../WheelData";
import { angleOf, bulbs, sliceOf, turnTo } from "./geometry";

export interface SpinTheWheelSpinnerHandle {
  /** Turns the wheel until the prize stands under the pointer. */
  start(): void;
}

interface Props {
  ref?: Ref<SpinTheWheelSpinnerHandle>;
  segments: readonly WheelSegment[];
  /** In turn, from the first segment on. */
  colors: readonly string[];
  renderIcon: (segment: WheelSegment) => ReactNode;
  /** The position of the segment to stop at. */
  landing: number;
  /**
   * Called when a turn has run to its end, not when it was cut short.
   */
  onRest: () => void;
}

/**
 * Measured once, when the module loads: a screen 390 wide gives 358, and one 430 wide is capped at
 * 380. The styles at the end build on it.
 */
const size = Math.min(ThemeManager.metrics.screenWidth() - 32, 380);
const duration = 5000;

export function SpinTheWheelSpinner(props: Props) {
  const { ref, segments, colors, renderIcon, landing, onRest } = props;
  const turns = useRef(new Animated.Value(0)).current;
  // The angle reached so far, counted in whole turns. It is kept beside the animated value because
  // that one cannot be read directly, and the next turn has to begin where the last one stopped.
  const position = useRef(0);
  const isStill = useStillness();

  // Without a dependency list the handle is rebuilt on each render, so start sees the current
  // landing, segments and onRest.
  useImperativeHandle(ref, () => ({
    start() {
      position.current = turnTo(landing, segments.length, position.current);
      // With stillness asked for, the duration is 0: the wheel jumps to its place and onRest still
      // follows.
      Animated.timing(turns, {
        toValue: position.current,
        duration: isStill ? 0 : duration,
        easing: Easing.bezier(0.12, 0.75, 0.12, 1),
        useNativeDriver: true,
      }).start(({ finished }) => finished && onRest());
    },
  }));

  // With ten colours, segment 10 gets the first one again. An empty list makes the index NaN, and
  // the red stands in.
  const colorAt = (index: number) => colors[index % colors.length] ?? WHEEL_RED;
  // Interpolation goes on past its input range, so a position of 5.25 turns becomes 1890 degrees.
  const rotate = turns.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={joinWords(segments.map(({ title }) => title))}
      style={styles.frame}
    >
      <Animated.View style={[fill, { transform: [{ rotate }] }]}>
        <Svg width={size} height={size} viewBox="-100 -100 200 200">
          <Circle r={99} fill="#161A22" />
          {segments.map((_segment, index) => (
            <Path
              key={index}
              d={sliceOf(index, segments.length, 90)}
              fill={colorAt(index)}
              stroke="#FFFFFF"
              strokeWidth={1}
            />
          ))}
          {bulbs.map(({ x, y }, index) => (
            <Circle key={`${x} ${y}`} cx={x} cy={y} r={2} fill={index % 2 ? "#FFFFFF" : "#F5E309"} />
          ))}
        </Svg>
        {segments.map((segment, index) => {
          // Judged by the slice's own colour, so the title stays readable on yellow as on violet.
          const color = ColorUtils.isBrightColor(colorAt(index)) ? "#161A22" : "#FFFFFF";
          // Each spoke covers the whole wheel and turns about its centre, which carries the
          // content at its top into the slice. labelWidth then keeps the titles apart: at size
          // 358, eight segments give about 87, twenty would give 35 and are raised to 36, and two
          // are reckoned as three and capped at 88.
          return (
            <View
              key={index}
              style={[styles.spoke, { transform: [{ rotate: `${angleOf(index, segments.length)}deg` }] }]}
            >
              {renderIcon(segment)}
              <Text numberOfLines={3} style={[styles.label, { width: labelWidth(segments.length), color }]}>
                {segment.title}
              </Text>
            </View>
          );
        })}
      </Animated.View>
      <View style={styles.hub}>
        <View style={styles.button} />
      </View>
      <View style={styles.pointer}>
        <Svg width={36} height={44} viewBox="-2 -4 40 49">
          <Path
            d="M18 42 4 18a16 16 0 1 1 28 0Z"
            fill={WHEEL_RED}
            stroke="#FFFFFF"
            strokeWidth={3}
            strokeLinejoin="round"
          />
          <Circle cx={18} cy={14} r={5} fill="#FFFFFF" />
        </Svg>
      </View>
    </View>
  );
}

/** What fits between the spokes where the text stands. */
const labelWidth = (count: number) =>
  Math.min(88, Math.max(36, ((Math.PI * size) / Math.max(count, 3)) * 0.62));

/**
 * Hub and pointer are centred by taking off half their width: at size 358 the hub starts at 151
 * and the pointer at 161, and both have their middle at 179. The pointer's negative top lets it
 * stick out over the rim.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: "center", width: size, height: size },
  spoke: { ...fill, alignItems: "center", gap: 2, paddingTop: size * 0.085 },
  label: { fontSize: 12, lineHeight: 14, fontWeight: "bold", textAlign: "center" },
  hub: {
    position: "absolute",
    top: size / 2 - 28,
    start: size / 2 - 28,
    width: 56,
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 28,
    backgroundColor: "$whiteColor",
    boxShadow: "0px 2px 8px rgba(0, 0, 0, 0.35)",
  },
  button: { width: 36, height: 36, borderRadius: 18, backgroundColor: "#161A22" },
  pointer: { position: "absolute", top: -14, start: size / 2 - 18 },
});
