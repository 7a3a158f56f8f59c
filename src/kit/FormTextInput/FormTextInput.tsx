/*
 * Binds the kit's text input to a form field and adds a label, a character counter and an error
 * line. Typed text goes through the reader for the keyboard type, then through normalize, and only
 * then to the form, whose value is what the input shows. Focus and blur are passed to the form as
 * well, and the error to show is worked out from the field's meta. The only state kept here is
 * whether the input has the focus.
 */
import { type Ref, useState } from "react";
import { type StyleProp, type TextInputProps, type TextStyle, View, type ViewStyle } from "react-native";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { shownError } from "../FieldBinding";
import { FieldError } from "../FieldError";
import { inputSettings } from "../FormUtils";
import { Text } from "../Text";
import { TextInput } from "../TextInput";
import { useFormField } from "../useFormField";

export interface FormTextInputProps extends Omit<TextInputProps, "id" | "style"> {
  /** The field's name. */
  id: string;
  label?: string;
  /** What to keep of the typed text. */
  normalize?: (previous: string, typed: string) => string;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  shouldHideError?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  /** Of the counter. */
  warningStyle?: StyleProp<TextStyle>;
  showRemainingChars?: boolean;
  /** Counts what was typed rather than what is left. */
  remainingCharsCountUp?: boolean;
  ref?: Ref<TextInput>;
}

const keepTyped = (_previous: string, typed: string) => typed;

/** "left/most" once the room gets scarce. */
export function countCharacters(length: number, maxLength = 0, countsUp = false): string | undefined {
  const left = maxLength - length;
  // The counter shows once a quarter or less is left: with 100 allowed, 74 characters give nothing
  // and 75 give "25/100", or "75/100" when counting up. No limit means no counter.
  if (maxLength <= 0 || length === 0 || left > 0.25 * maxLength) return undefined;
  return `${countsUp ? length : left}/${maxLength}`;
}

/** A text of the enclosing form. */
export function FormTextInput(props: FormTextInputProps) {
  const { id, label, normalize = keepTyped, style, containerStyle, shouldHideError, ref, ...others } = props;
  // These are taken out because rest is spread onto the text input.
  const { labelStyle, warningStyle, showRemainingChars, remainingCharsCountUp, ...rest } = others;
  // An unset field reads as "", so normalize and the counter get a string.
  const { value = "", setValue, input, meta } = useFormField<string>(id);
  const [isActive, setIsActive] = useState(false);
  const settings = inputSettings(rest.keyboardType);
  const error = shownError(meta);
  // When counting up, the counter's line is drawn even while there is no counter, which keeps at
  // least 24 points free for it.
  const counter = showRemainingChars && countCharacters(value.length, rest.maxLength, remainingCharsCountUp);

  // The spread of rest lets a caller replace defaults such as the placeholder colour. Among the
  // styles the later ones win, so a focused input has the active border even with an error, and
  // the caller's style has the last word.
  return (
    <View style={containerStyle}>
      {label ? (
        <Text allowFontScaling style={[styles.label, labelStyle]}>
          {label}
        </Text>
      ) : null}
      <TextInput
        accessibilityLabel={label || rest.placeholder}
        aria-invalid={error ? true : undefined}
        placeholderTextColor={ThemeManager.colors.steelColor()}
        value={value}
        onChangeText={(text) => setValue(normalize(value, settings.read(text)))}
        onBlur={() => {
          // The form must hear of the blur too: the field's error shows only after such a visit.
          setIsActive(false);
          input.onBlur();
        }}
        {...rest}
        ref={ref}
        onFocus={(event) => {
          setIsActive(true);
          input.onFocus();
          // This handler stands after the spread and replaces the caller's onFocus, so that one is
          // called by hand.
          rest.onFocus?.(event);
        }}
        style={[
          styles.input,
          settings.style,
          error ? styles.wrong : undefined,
          isActive && styles.active,
          rest.editable === false && styles.uneditable,
          style,
        ]}
      />
      {counter || remainingCharsCountUp ? (
        <View style={remainingCharsCountUp && styles.counterLine}>
          {counter ? (
            <Text allowFontScaling style={[styles.counter, warningStyle]}>
              {counter}
            </Text>
          ) : null}
        </View>
      ) : null}
      {shouldHideError ? null : (
        <FieldError error={error} style={styles.errorArea} textStyle={styles.error} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: "$appFontBody", marginBottom: 8 },
  input: {
    minHeight: 44,
    borderWidth: 1,
    borderColor: "$zarnGrey3",
    borderRadius: 6,
    padding: 12,
    fontSize: "$appFontBody",
    backgroundColor: "$whiteColor",
  },
  active: { borderColor: "$formInputActiveColor", outlineStyle: "solid", outlineWidth: 0 },
  wrong: { borderColor: "$redColor" },
  uneditable: { color: "$steelColor", backgroundColor: "$ghostWhiteColor" },
  counterLine: { minHeight: 24 },
  counter: {
    textAlign: "right",
    fontSize: "$increasedMediumFont",
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
  errorArea: { minHeight: 24, justifyContent: "center" },
  error: { fontSize: "$appFontFootnote", color: "$redColor" },
});
