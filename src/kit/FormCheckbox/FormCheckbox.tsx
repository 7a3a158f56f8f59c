/*
 * Draws one row with an icon, a label and an optional smaller text, and ties it to a single form
 * field through useFormField. The field's value decides which icon shows and what a screen reader
 * is told. A press on the row writes the opposite state to the form, whose new value then redraws
 * it, so no state is kept here.
 */
import { type StyleProp, type TextStyle, View } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import { useFormField } from "../useFormField";

export interface FormCheckboxProps {
  /** The field's name. */
  id: string;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  subText?: string;
  subTextStyle?: StyleProp<TextStyle>;
  isDisabled?: boolean;
}

export function FormCheckbox({
  id,
  label,
  labelStyle,
  subText,
  subTextStyle,
  isDisabled,
}: FormCheckboxProps) {
  const { value, setValue } = useFormField<unknown>(id);
  // Whatever the form holds is read by truthiness: undefined, 0 and "" are unticked. A press
  // writes a real boolean, so a field that began as 0 becomes true.
  const isChecked = Boolean(value);
  const { checkboxChecked, checkboxUnchecked } = ThemeManager.icons;
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={[label, subText].filter(Boolean).join(". ")}
      accessibilityState={{ checked: isChecked }}
      activeOpacity={1}
      disabled={isDisabled}
      onPress={() => setValue(!isChecked)}
      style={styles.row}
    >
      <Image source={isChecked ? checkboxChecked() : checkboxUnchecked()} style={styles.icon} />
      <View style={styles.texts}>
        <Text allowFontScaling style={[styles.label, labelStyle]}>
          {label}
        </Text>
        {subText ? (
          <Text allowFontScaling style={[styles.subText, subTextStyle]}>
            {subText}
          </Text>
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", marginBottom: 16 },
  icon: { width: 20, height: 20, marginTop: 2 },
  texts: { flex: 1, marginStart: 8 },
  label: { fontSize: "$appFontBody", lineHeight: 24 },
  subText: { fontSize: "$increasedBaseFont", lineHeight: 20, color: "$steelColor" },
});
