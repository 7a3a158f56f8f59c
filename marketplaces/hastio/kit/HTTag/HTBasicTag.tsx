/*
 * Draws a short text as a pill, and a smaller variant of it for counts. HTMiniTag sets its type
 * after the spread, so a caller's type never reaches the basic tag.
 */
import { View } from "react-native";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { HTTagProps } from "./HTTagProps";
import { styles } from "./styles";

/** A pill, which can be pressed where there is something to press it for. */
export function HTBasicTag(props: HTTagProps) {
  const { type, text, customStyle, customTextStyle, onPress, isSelected } = props;
  // The border comes last and wins over customStyle.
  const look = [styles.pill, customStyle, type === "border" && styles.border];
  const words = <Text style={[styles.pillText, customTextStyle]}>{text}</Text>;
  // Without a handler it is a plain View, so screen readers announce no button.
  if (!onPress) return <View style={look}>{words}</View>;
  // An undefined isSelected means a button; false already means a checkbox, one that isn't ticked.
  return (
    <Touchable
      accessibilityLabel={text}
      accessibilityRole={isSelected === undefined ? "button" : "checkbox"}
      accessibilityState={{ checked: isSelected }}
      onPress={onPress}
      style={look}
    >
      {words}
    </Touchable>
  );
}

/** How many of something. */
export const HTMiniTag = ({ customStyle, customTextStyle, ...rest }: HTTagProps) => (
  <HTBasicTag
    {...rest}
    type="basic"
    customStyle={[styles.mini, customStyle]}
    customTextStyle={[styles.miniText, customTextStyle]}
  />
);
