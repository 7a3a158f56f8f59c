/*
 * Shows one nudge at a time and moves on to the next in an endless loop. Each round slides the row
 * up into place, lets it rest, slides it out at the top, and then raises a counter that picks the
 * next nudge. The position lives in an animated value and the counter in state, so the component
 * is drawn anew between rounds and not for each step of the slide. With fewer than two nudges
 * nothing moves.
 */
import { useRef, useState } from "react";
import { Animated, Easing, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { joinWords } from "../../../i18n/joinWords";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { useStillness } from "../../../kit/useStillness";
import { useVisibleEffect } from "../../../navigation/useVisibleEffect";
import { StyleSheet } from "../../../theme/StyleSheet";
import type { NudgeData } from "../../ProductDetailData";

export interface NudgeTagProps {
  /**
   * May be empty, in which case nothing is drawn.
   */
  nudges: readonly NudgeData[];
  /** How far below its place a reason comes in, and above it leaves. */
  offsetValue?: number;
  /** In ms. */
  enteringDuration?: number;
  exitingDuration?: number;
  /**
   * Also the height of the icon.
   */
  iconWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * How long a reason stands still, in ms. With the default durations a round takes 300 + 2000 + 450
 * = 2750 ms.
 */
const resting = 2000;

/** Short reasons to buy, one after the other. */
export function NudgeTag(props: NudgeTagProps) {
  const { nudges, offsetValue = 14, enteringDuration = 300, exitingDuration = 450, iconWidth = 12 } = props;
  // Only ever counts up; the remainder by the number of nudges turns it into an index.
  const [turn, setTurn] = useState(0);
  const offset = useRef(new Animated.Value(0)).current;
  const isStill = useStillness();
  const { length } = nudges;

  // A single nudge is put back at 0, as an earlier loop may have been stopped halfway through a
  // slide.
  useVisibleEffect(() => {
    if (length < 2) return void offset.setValue(0);
    // When stillness is asked for, each slide runs from 0 to 0: the text stays in place but still
    // changes at the same pace.
    const slide = (toValue: number, duration: number) =>
      Animated.timing(offset, {
        toValue: isStill ? 0 : toValue,
        duration,
        easing: Easing.linear,
        useNativeDriver: true,
      });
    // Each round puts its own animation here, so that the clean-up stops the one now running and
    // not the first.
    let cycle: Animated.CompositeAnimation;
    const run = () => {
      offset.setValue(isStill ? 0 : offsetValue);
      cycle = Animated.sequence([
        slide(0, enteringDuration),
        Animated.delay(resting),
        slide(-offsetValue, exitingDuration),
      ]);
      // A stopped animation also calls back, with finished false. Without this check the clean-up
      // would start another round.
      cycle.start(({ finished }) => {
        if (!finished) return;
        // Adds to the latest count, since this closure outlives many draws and would otherwise
        // keep seeing the turn it began with.
        setTurn((last) => last + 1);
        run();
      });
    };
    run();
    return () => cycle.stop();
  }, [length, isStill, offset, offsetValue, enteringDuration, exitingDuration]);

  // Turn 4 of 3 nudges gives index 1. With no nudges the remainder is NaN, which finds nothing and
  // leads to the null below.
  const nudge = nudges[turn % length];
  if (!nudge) return null;
  const { icon, text, text_color: color } = nudge;
  // The label joins the texts of all the nudges, so a screen reader gets them together whichever
  // one is in view.
  return (
    <View
      accessible
      accessibilityRole="text"
      accessibilityLabel={joinWords(nudges.map((one) => one.text))}
      style={[styles.box, props.containerStyle]}
    >
      <Animated.View style={[styles.row, { transform: [{ translateY: offset }] }]}>
        {icon ? (
          <Image source={icon} resizeMode="contain" style={{ width: iconWidth, height: iconWidth }} />
        ) : null}
        <Text numberOfLines={1} style={[styles.text, color ? { color } : null, props.textStyle]}>
          {text}
        </Text>
      </Animated.View>
    </View>
  );
}

/**
 * The box cuts off what leaves it, which hides the row at the ends of its slide.
 */
const styles = StyleSheet.create({
  box: { minWidth: 250, overflow: "hidden" },
  row: { flexDirection: "row", alignItems: "center", gap: 5 },
  text: { flexShrink: 1, fontSize: 12, color: "$charcoalGreyColor" },
});
