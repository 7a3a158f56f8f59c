/*
 * Draws a text button for the top bar, at least 44 by 44 in size, whose text is also its
 * accessibility label. `textStyle` comes after the default style and so overrides it.
 */
import { Platform, type StyleProp, type TextStyle } from "react-native";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";

export interface HeaderButtonProps {
  text: string;
  onPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Without `onPress` the button can still be pressed, to no effect.
 */
export function HeaderButton({ text, onPress, textStyle }: HeaderButtonProps) {
  return (
    <Touchable accessibilityLabel={text} onPress={() => onPress?.()} style={styles.button}>
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: "center", justifyContent: "center" },
  text: {
    // The bars of iPhones keep a distance of their own.
    marginEnd: () => (Platform.OS === "android" ? "$edgeSpacing" : 0),
    fontSize: 14,
    color: "$accentColor",
  },
});
