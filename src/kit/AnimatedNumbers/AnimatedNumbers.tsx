/*
 * Splits a number into characters and gives each digit a clipped column of 0 to 9, which moves up
 * until the right digit is in sight. A hidden zero in the same font is measured first, because the
 * offset is counted in heights of one digit. The parent remembers the former number, so that a
 * column that is new can start from the digit that stood in its place. Screen readers get the
 * whole number as one label, and the columns are hidden from them.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, I18nManager, type StyleProp, type TextStyle, View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { Text } from "../Text";
import { useStillness } from "../useStillness";

export interface AnimatedNumbersProps {
  /** A whole number. */
  animateToNumber: number;
  fontStyle?: StyleProp<TextStyle>;
  /** Sets commas between thousands. */
  includeComma?: boolean;
}

/**
 * The sign is left out, so that it doesn't shift the places of the digits; the caller draws it.
 * 1234567 gives "1,234,567", character by character.
 */
function charactersOf(number: number, includeComma?: boolean): string[] {
  const digits = String(Math.abs(number));
  return [...(includeComma ? digits.replace(/\B(?=(\d{3})+$)/g, ",") : digits)];
}

/** A number whose digits roll to each new value. */
export function AnimatedNumbers({ animateToNumber, fontStyle, includeComma }: AnimatedNumbersProps) {
  // Starts at 1 and not 0, so the columns are there before the first measurement. A measured
  // height of 0 takes them away until there is a real one.
  const [height, setHeight] = useState(1);
  // The effect writes after the render, so the render for a new number still reads the old one. On
  // first sight it is 0, and the digits roll up from there.
  const previous = useRef(0);
  useEffect(() => {
    previous.current = animateToNumber;
  }, [animateToNumber]);

  const characters = charactersOf(animateToNumber, includeComma);
  // Places are compared from the left. From 1,234 to 12,345 the second place turns from a comma
  // into a digit: `Number(",")` is NaN, so its new column starts at 0, as does one past the old
  // end.
  const before = charactersOf(previous.current, includeComma);
  const sign = animateToNumber < 0 ? "-" : "";
  // The height stands last to win over `fontStyle`: each digit must be exactly as high as one step
  // of the column.
  const text = [styles.digit, fontStyle, { height }];
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={sign + characters.join("")}>
      {height > 0 && (
        <View aria-hidden style={styles.row}>
          {sign ? <Text style={text}>{sign}</Text> : null}
          {characters.map((character, index) =>
            character === "," ? (
              <Text key={index} style={text}>
                ,
              </Text>
            ) : (
              <AnimatedDigit
                key={index}
                digit={Number(character)}
                firstDigit={Number(before[index]) || 0}
                height={height}
                style={text}
              />
            ),
          )}
        </View>
      )}
      <Text
        aria-hidden
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.digit, fontStyle, styles.measure]}
      >
        0
      </Text>
    </View>
  );
}

interface DigitProps {
  digit: number;
  /** Where a new column starts. */
  firstDigit: number;
  height: number;
  style: StyleProp<TextStyle>;
}

const digits = Array.from({ length: 10 }, (_, digit) => digit);

/** A window on a column of all digits. */
function AnimatedDigit({ digit, firstDigit, height, style }: DigitProps) {
  // The ref keeps one value for the life of the column, so `firstDigit` counts at mounting and is
  // ignored later.
  const offset = useRef(new Animated.Value(-firstDigit * height)).current;
  const isStill = useStillness();
  // Runs for a new height too, since the same digit then lies elsewhere: 7 is at -140 with a
  // height of 20. When stillness is asked for, the column jumps instead of springing.
  useEffect(() => {
    const toValue = -digit * height;
    if (isStill) offset.setValue(toValue);
    else Animated.spring(offset, { toValue, useNativeDriver: true }).start();
  }, [digit, height, offset, isStill]);
  return (
    <View style={[styles.window, { height }]}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {digits.map((one) => (
          <Text key={one} style={style}>
            {one}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * Digits of equal width keep the row from jittering. The window hides the other nine, and the
 * measuring zero takes no room and can't be seen.
 */
const styles = StyleSheet.create({
  /** Numbers read from left to right in both languages. */
  row: { alignSelf: "flex-start", flexDirection: () => (I18nManager.isRTL ? "row-reverse" : "row") },
  digit: { fontVariant: ["tabular-nums"] },
  window: { overflow: "hidden" },
  measure: { position: "absolute", opacity: 0 },
});
