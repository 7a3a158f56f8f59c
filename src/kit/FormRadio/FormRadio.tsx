/*
 * Draws one choice of a group as a label and an icon bound to a form field. The group exists only
 * as the shared field name: each radio reads the same value, so writing one's own value on a press
 * deselects the others. A press on the selected radio writes the same value again, so it does not
 * clear the group.
 */
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { useFormField } from "../useFormField";

export interface FormRadioProps {
  /** The field's name; radios that share it are one group. */
  id: string;
  value: unknown;
  label?: string;
  /** These take the place of the radio's own. */
  labelStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
}

export function FormRadio({ id, value, label, labelStyle, iconStyle, style }: FormRadioProps) {
  const field = useFormField<unknown>(id);
  // Equality is strict: a field holding the text "1" does not select a radio whose value is the
  // number 1.
  const isSelected = field.value === value;
  const { radio2Checked, radio2Unchecked } = ThemeManager.icons;
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={label}
      accessibilityState={{ checked: isSelected }}
      activeOpacity={1}
      onPress={() => field.setValue(value)}
      style={[styles.row, style]}
    >
      <Text allowFontScaling style={labelStyle ?? styles.label}>
        {label}
      </Text>
      <Image source={isSelected ? radio2Checked() : radio2Unchecked()} style={iconStyle ?? styles.icon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", alignItems: "center", paddingVertical: 10 },
  label: { fontSize: 16, flexShrink: 1 },
  icon: { width: 18, height: 18 },
});
