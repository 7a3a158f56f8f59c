/*
 * Offers a text field for at most 25 characters with a counter of what is left. The text belongs
 * to the caller; only the animated value behind the counter's colour is kept here. A key press
 * without room left takes that value to 1 and back to 0, and the colour with it.
 */
import { useRef } from "react";
import { Animated, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { TextInput } from "../../../../src/kit/TextInput";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

const maxLength = 25;
const flashTime = 200;

export interface CakeMessageProps {
  value: string;
  onChange: (value: string) => void;
}

/** What the kitchen writes on a cake. The counter flashes when there is no room for another letter. */
export function CakeMessage({ value, onChange }: CakeMessageProps) {
  const warning = useRef(new Animated.Value(0)).current;
  // "Happy birthday" has 14 characters and leaves 11, shown as 11/25.
  const rest = maxLength - value.length;
  const { charcoalGreyColor, redColor } = ThemeManager.colors;
  // The native driver cannot animate a text colour, so this runs in JavaScript.
  const fade = (toValue: number) =>
    Animated.timing(warning, { toValue, duration: flashTime, useNativeDriver: false });
  // Hangs on the key press, because a letter that maxLength turns away changes no text and so
  // never reaches onChange. The flash lasts 200 ms each way.
  const warn = () => {
    if (rest <= 0) Animated.sequence([fade(1), fade(0)]).start();
  };
  const color = warning.interpolate({
    inputRange: [0, 1],
    outputRange: [charcoalGreyColor(), redColor(0.7)],
  });
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("food_write_custom_message")}
      </Text>
      <TextInput
        accessibilityLabel={I18n.t("food_write_custom_message")}
        placeholder={I18n.t("food_note_placeholder")}
        value={value}
        onChangeText={onChange}
        onKeyPress={warn}
        maxLength={maxLength}
        returnKeyType="done"
        style={styles.input}
      />
      <Animated.Text style={[styles.counter, { color }]}>
        {`${rest}/${maxLength} ${I18n.t("food_chars")}`}
      </Animated.Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: "$edgeSpacing", paddingTop: 20, borderTopWidth: 8, borderColor: "$foodLightGray" },
  title: { fontSize: "$appFontTitleSmall", fontWeight: "bold", color: "$foodChineseBlack" },
  input: {
    height: 48,
    marginTop: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "$borderColor",
    borderRadius: 12,
    fontSize: "$appFontBody",
  },
  counter: { ...ThemeManager.styles.baseTextStyle(), marginTop: 6, fontSize: 12 },
});
