/*
 * Shows a number on a split card and turns it over from the previous one. Two still halves lie
 * below, the new number's upper half and the old number's lower half, with two flaps over them
 * driven by one shared value, `turn`. In the first half of the turn the old upper flap falls and
 * uncovers the new digits; in the second half the new lower flap comes down over the old ones. At
 * 1 only the new number is visible.
 */
import { useLayoutEffect, useRef } from "react";
import { Animated, type ColorValue, type StyleProp, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { Text } from "../Text";
import { useStillness } from "../useStillness";

interface HalfLook {
  color?: ColorValue;
  backgroundColor?: ColorValue;
}

interface HalfProps {
  number: string;
  isUpper?: boolean;
  /**
   * The base of all measures: the card's side is 1.2 times this, and a half is 0.6 times as high.
   */
  size: number;
  look: HalfLook;
}

/** Half a card, which shows its half of the digits. */
function Card({ number, isUpper, size, look }: HalfProps) {
  const { color = "black", backgroundColor } = look;
  // At size 30 the digits are 20 high. A half is 18 high and centres its text, so the shift of 0.3
  // × 30 = 9 puts the middle of the digits on the card's middle line, where the half cuts them.
  const digits = { color, fontSize: size / 1.5, lineHeight: size / 1.4 };
  return (
    <View style={[styles.half, { backgroundColor }]}>
      <Text style={[styles.number, digits, { transform: [{ translateY: (isUpper ? 0.3 : -0.3) * size }] }]}>
        {number}
      </Text>
    </View>
  );
}

interface FlipProps extends HalfProps {
  turn: Animated.Value;
  perspective: number;
}

/** A half that turns about the card's middle line and has nothing on its back. */
function FlipCard({ turn, perspective, ...half }: FlipProps) {
  // Distance from the flap's centre to the card's middle line: 9 for a flap of 18 at size 30,
  // downwards for the upper flap and upwards for the lower.
  const hinge = (half.isUpper ? 0.3 : -0.3) * half.size;
  // Both flaps stand edge-on at 0.5, where the upper one vanishes and the lower one appears.
  const rotateX = turn.interpolate({
    inputRange: [0, 1],
    outputRange: half.isUpper ? ["0deg", "-180deg"] : ["180deg", "0deg"],
  });
  // The order matters. A view rotates about its own centre, so the two shifts around `rotateX`
  // move the axis to the hinge, and `perspective` has to come before the rotation to give it
  // depth.
  const transform = [{ translateY: hinge }, { perspective }, { rotateX }, { translateY: -hinge }];
  return (
    <Animated.View
      style={[styles.flap, half.isUpper ? styles.front : styles.back, { height: 0.6 * half.size, transform }]}
    >
      <Card {...half} />
    </Animated.View>
  );
}

interface Props {
  number: string;
  previous: string;
  size: number;
  top: HalfLook;
  bottom: HalfLook;
  perspective?: number;
  style?: StyleProp<ViewStyle>;
}

/** Turns over from the previous number to the new one. */
export function NumberCard({ number, previous, size, top, bottom, perspective = 250, style }: Props) {
  const turn = useRef(new Animated.Value(0)).current;
  const isStill = useStillness();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new number is one turn
  useLayoutEffect(() => {
    // A layout effect sets this before the paint. Otherwise the new number could flash up in full,
    // with `turn` still at 1 from the last turn. Under stillness it jumps straight to 1, the
    // finished state.
    turn.setValue(isStill ? 1 : 0);
    if (isStill) return;
    const flip = Animated.timing(turn, { toValue: 1, duration: 800, useNativeDriver: true });
    flip.start();
    // A number that arrives in mid-turn ends that turn, and the next one starts from 0.
    return () => flip.stop();
  }, [number, isStill]);

  // The flaps are drawn after the still halves below, so that they lie on top of them.
  const upper = { isUpper: true, size, look: top };
  const lower = { size, look: bottom };
  const side = 1.2 * size;
  return (
    <View style={[styles.card, { width: side, height: side }, style]}>
      <Card {...upper} number={number} />
      <Card {...lower} number={previous} />
      <FlipCard {...upper} number={previous} turn={turn} perspective={perspective} />
      <FlipCard {...lower} number={number} turn={turn} perspective={perspective} />
    </View>
  );
}

const hairline = { borderColor: "silver" } as const;

/**
 * `backfaceVisibility` hides a flap turned past 90 degrees; without it the flap would lie over the
 * opposite half with its digits upside down.
 */
const styles = StyleSheet.create({
  card: { margin: 3, overflow: "hidden", backgroundColor: "white" },
  half: { flex: 1, alignItems: "center", justifyContent: "center", overflow: "hidden" },
  number: { fontWeight: "bold", fontVariant: ["tabular-nums"] },
  flap: {
    position: "absolute",
    start: 0,
    end: 0,
    backgroundColor: "white",
    backfaceVisibility: "hidden",
    overflow: "hidden",
  },
  front: { top: 0, borderBottomWidth: 0.5, ...hairline },
  back: { bottom: 0, borderTopWidth: 0.5, ...hairline },
});
