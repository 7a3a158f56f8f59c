/*
 * Draws one filter pill as a checkbox and animates it between off and on. Two animated values
 * drive it: `presence` fades the pill in once after mounting, and `selection` moves between 0 and
 * 1 with `isSelected`, steering background, label position and cross together. The pill keeps no
 * choice of its own; a press only reports its row and index, and the look follows the `pill` it is
 * given next.
 */
import { useEffect, useRef } from "react";
import { Animated, Platform } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HapticsView } from "../../../../src/kit/HapticsView";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { useStillness } from "../../../../src/kit/useStillness";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { AndroidHapticsStyles } from "../../../../src/utils/AndroidHapticsStyles";
import { IOSHapticsStyles } from "../../../../src/utils/IOSHapticsStyles";
import type { GroceryNavPill } from "../CategoryNavigationStructure";

const CLOSE_ICON_ANIMATION_DISTANCE = 3;
/**
 * The label's offset when off and when on, for left-to-right text: 5 towards the cross, then 3
 * away from it to make room.
 */
const LABEL_SHIFTS = [5, -3];
/**
 * Milliseconds that each pill waits longer than the one before it.
 */
const FADE_STEP = 50;
const TURN = 200;

interface Props {
  pill: GroceryNavPill;
  rowIndex: number;
  index: number;
  numOfPillsInRow: number;
  onPillChange: (rowIndex: number, index: number) => void;
}

/** On or off: its label makes room for the cross that takes it off again. */
export function Pill({ pill, rowIndex, index, numOfPillsInRow, onPillChange }: Props) {
  const { name, isSelected = false } = pill;
  const isStill = useStillness();
  // Starts at 0, so the pill is invisible until its turn to fade in.
  const presence = useRef(new Animated.Value(0)).current;
  // Starts at the current choice, so a pill that is already on appears that way without playing
  // the change.
  const selection = useRef(new Animated.Value(Number(isSelected))).current;

  // biome-ignore lint/correctness/useExhaustiveDependencies: it comes once, each after the one before it
  useEffect(() => {
    // With a step of 50 and a turn of 200, the pill at index 2 starts after 100 ms and is fully
    // there after 300.
    Animated.timing(presence, {
      toValue: 1,
      delay: index * FADE_STEP,
      duration: TURN,
      useNativeDriver: false,
    }).start();
  }, []);
  useEffect(() => {
    // When `isStill` is true the change takes no time, but still runs through the same value and
    // so ends in the same place.
    const duration = isStill ? 0 : TURN;
    // The native driver cannot animate a background colour, and this value drives one, so it has
    // to run in JavaScript.
    Animated.timing(selection, { toValue: Number(isSelected), duration, useNativeDriver: false }).start();
  }, [selection, isSelected, isStill]);

  // Maps `selection` onto any pair of ends, numbers or colours: halfway between 5 and -3 is 1. The
  // cast only satisfies the type, which wants a list of one kind.
  const between = <Value extends number | string>(off: Value, on: Value) =>
    selection.interpolate({ inputRange: [0, 1], outputRange: [off, on] as number[] });
  // Turns horizontal shifts around for right-to-left text, where 5 and -3 become -5 and 3.
  const forth = I18n.isRTL() ? -1 : 1;
  const [labelOff = 0, labelOn = 0] = LABEL_SHIFTS.map((shift) => shift * forth);
  const { colors, icons } = ThemeManager;
  // The gap goes to each pill but the last: in a row of three, indexes 0 and 1 have it. The
  // label's colour switches at once with `isSelected`, while the background fades.
  return (
    <HapticsView
      hapticsStyle={Platform.OS === "ios" ? IOSHapticsStyles.IMPACT_LIGHT : AndroidHapticsStyles.CONFIRM}
    >
      <Touchable
        accessibilityLabel={name}
        accessibilityRole="checkbox"
        aria-checked={isSelected}
        activeOpacity={1}
        onPress={() => onPillChange(rowIndex, index)}
        style={index < numOfPillsInRow - 1 && styles.gap}
      >
        <Animated.View
          style={[
            styles.chip,
            { opacity: presence, backgroundColor: between(colors.groceryZirconColor(), "#000000") },
          ]}
        >
          <Animated.View style={{ transform: [{ translateX: between(labelOff, labelOn) }] }}>
            <Text style={[styles.label, isSelected && styles.selected]}>{name}</Text>
          </Animated.View>
          <Animated.View
            style={{
              opacity: selection,
              transform: [{ translateX: between(0, CLOSE_ICON_ANIMATION_DISTANCE * forth) }],
            }}
          >
            <Image source={icons.groceryFilterPillRemove()} style={styles.remove} />
          </Animated.View>
        </Animated.View>
      </Touchable>
    </HapticsView>
  );
}

const styles = StyleSheet.create({
  gap: { marginEnd: 10 },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    height: 25,
    paddingHorizontal: 13,
    borderRadius: 18,
  },
  label: {
    fontSize: 12,
    fontWeight: "600",
    color: "$groceryBrightGray",
  },
  selected: { color: "$whiteColor" },
  remove: { width: 9, height: 9, tintColor: "$whiteColor" },
});
