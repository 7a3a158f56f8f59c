/*
 * Binds the phone input to a form field: the form's value goes in as the initial value, and
 * changes, focus and blur go back through the form's own handlers. The phone input keeps the
 * number in its own state and takes up a value from the form when that differs from what it last
 * reported, so a reset of the form reaches it. An error found in `meta` is handed to the line
 * below the input.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { type FieldBinding, shownError } from "../FieldBinding";
import { FieldError } from "../FieldError";
import { PhoneInput } from "../PhoneInput";
import { Text } from "../Text";

export interface PhoneFieldProps extends FieldBinding {
  title?: string;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
  navigator: ScreenNavigator;
}

/**
 * Without a title there is no caption, and the phone input falls back to its own name for screen
 * readers.
 */
export function PhoneField({ input, meta, title, placeholder, style, navigator }: PhoneFieldProps) {
  const error = shownError(meta);
  return (
    <View style={[styles.container, style]}>
      {title === undefined ? null : (
        <Text allowFontScaling style={styles.title}>
          {title}
        </Text>
      )}
      <PhoneInput
        accessibilityLabel={title}
        initialValue={input.value}
        placeholder={placeholder}
        navigator={navigator}
        onChange={input.onChange}
        onFocus={input.onFocus}
        onBlur={input.onBlur}
        style={styles.input}
      />
      <FieldError error={error} style={styles.below} textStyle={styles.error} />
    </View>
  );
}

/**
 * The input gives up its lower margin and padding, so the error stands close: 3 points below, in a
 * place at least 17 high.
 */
const styles = StyleSheet.create({
  container: { marginVertical: 5, paddingVertical: 5 },
  title: { fontSize: 12, color: "$steelColor" },
  input: { marginBottom: 0, paddingBottom: 0 },
  below: { paddingTop: 3, minHeight: 17 },
  error: { fontSize: 12, color: "$redColor" },
});
