/*
 * A labelled text box with its error beneath, for forms that keep the values themselves. Each
 * change of text goes to the parent twice, first as the new value and then to be validated, and
 * leaving the box validates what it holds once more. The field has no state of its own, so what it
 * shows changes only when the parent hands back another value or errorMsg.
 */
import { type KeyboardTypeOptions, type StyleProp, type TextStyle, View } from "react-native";
import { FieldError } from "../../../src/kit/FieldError";
import { Text } from "../../../src/kit/Text";
import { TextInput } from "../../../src/kit/TextInput";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTColors, HTFontSizes, HTSpacing } from "../theme/tokens";

/**
 * Name is inferred from stateName, so the callbacks take the very names that the parent uses, and
 * one handler can serve several fields.
 */
interface HTInputFieldProps<Name extends string> {
  label: string;
  value: string;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  /** The field's name, which its callbacks begin with. */
  stateName: Name;
  onChange: (stateName: Name, text: string) => void;
  validateField: (stateName: Name, text: string) => void;
  /**
   * An empty string counts as no error, and the box isn't marked invalid then.
   */
  errorMsg?: string;
  customInputLabel?: StyleProp<TextStyle>;
  customInputStyle?: StyleProp<TextStyle>;
}

export function HTInputField<Name extends string>(props: HTInputFieldProps<Name>) {
  const { label, value, placeholder, keyboardType = "default", stateName, errorMsg } = props;
  const { onChange, validateField, customInputLabel, customInputStyle } = props;
  return (
    <View>
      <Text style={[styles.label, customInputLabel]}>{label}</Text>
      <TextInput
        accessibilityLabel={label}
        aria-invalid={errorMsg ? true : undefined}
        value={value}
        placeholder={placeholder}
        placeholderTextColor={HTColors.fontChild}
        keyboardType={keyboardType}
        onChangeText={(text) => {
          // The validator gets the new text itself, since the value prop still holds the previous
          // one until the parent renders again.
          onChange(stateName, text);
          validateField(stateName, text);
        }}
        onBlur={() => validateField(stateName, value)}
        style={[styles.input, customInputStyle]}
      />
      <FieldError error={errorMsg} style={styles.errorPlace} textStyle={styles.error} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: HTSpacing.level3, color: HTColors.fontSecondary, fontSize: HTFontSizes.level6 },
  input: {
    width: "$screenWidth - 32",
    height: 48,
    paddingHorizontal: HTSpacing.level6,
    borderWidth: 1,
    borderColor: HTColors.indicatorBackground,
    borderRadius: HTSpacing.level4,
    color: HTColors.fontPrimary,
    fontSize: HTFontSizes.level8,
  },
  errorPlace: { minHeight: 22, paddingVertical: HTSpacing.level1 },
  error: { color: HTColors.statusClosed, fontSize: HTFontSizes.level6 },
});
