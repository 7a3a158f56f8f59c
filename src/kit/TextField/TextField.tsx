/*
 * Draws a titled text input that is bound to a form. The value comes in through the form's
 * binding, and typed text goes back through it after the keyboard type's settings have read it.
 * Focus and password visibility are the field's own state; the error is derived from the form's
 * meta at each render and colours the box, marks the input and fills the line below.
 */
import { type ReactNode, type Ref, useContext, useImperativeHandle, useRef, useState } from "react";
import { type StyleProp, type TextInputProps, type TextStyle, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { type FieldBinding, shownError } from "../FieldBinding";
import { FieldError } from "../FieldError";
import type { FocusableField } from "../FormFocusManager";
import { inputSettings } from "../FormUtils";
import { Image } from "../Image";
import { getPasswordScore, PasswordStrengthIndicator } from "../PasswordStrengthIndicator";
import { Text } from "../Text";
import { TextInput } from "../TextInput";
import { Touchable } from "../Touchable";
import { autoFill } from "./autoFill";
import { styles as defaultStyles, moneyStyles } from "./styles";

/**
 * The binding supplies the value and takes the changes, and style means the outer container here,
 * so callers can't pass the input's own versions.
 */
type OwnInputProps = "value" | "onChange" | "onChangeText" | "style";

export interface TextFieldProps extends FieldBinding, Omit<TextInputProps, OwnInputProps> {
  title: string;
  /** Tells how good a new password is. */
  showPasswordStrength?: boolean;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /**
   * Applied last to the box, so it wins over the error, focus and uneditable looks.
   */
  inputWrapperStyle?: StyleProp<ViewStyle>;
  /** Stands after the text, inside its box. */
  renderAfter?: () => ReactNode;
  ref?: Ref<FocusableField>;
  /** The same, through the form library's `Field`. */
  forwardRef?: Ref<FocusableField>;
}

export function TextField(props: TextFieldProps) {
  // What is left in rest at the end goes to the input as it is. Anything the field handles itself
  // has to be taken out here or be overridden after the spread.
  const { input, meta, title, showPasswordStrength, renderAfter, ref, forwardRef, ...inputProps } = props;
  const { style, titleStyle, inputStyle, inputWrapperStyle, secureTextEntry, ...rest } = inputProps;
  const { editable = true, keyboardType, multiline } = rest;
  const context = useContext(Marketplace.context);
  // Both sheets must offer the same keys, as the markup below uses them without knowing which one
  // it got.
  const styles = Marketplace.getStylesFromContext(context, { default: defaultStyles, moneyStyles });
  const [isActive, setIsActive] = useState(false);
  const [isHidden, setIsHidden] = useState(true);
  const textInput = useRef<TextInput>(null);
  // Hands out the toolkit's input, not the native one. React attaches a child's ref before the
  // parent's handle is made, so current is set by then, and the empty dependency lists suffice
  // because the same input stays mounted.
  const handle = (): FocusableField => ({ ref: textInput.current });
  useImperativeHandle(ref, handle, []);
  useImperativeHandle(forwardRef, handle, []);

  const settings = inputSettings(keyboardType);
  const error = shownError(meta);
  // This handler replaces the caller's onFocus from the spread, so it has to call that one itself,
  // after the form's. The same goes for onBlur, where the form learns that the field was left.
  const onFocus: TextInputProps["onFocus"] = (event) => {
    setIsActive(true);
    input.onFocus?.();
    props.onFocus?.(event);
  };
  const onBlur: TextInputProps["onBlur"] = (event) => {
    setIsActive(false);
    input.onBlur?.();
    props.onBlur?.(event);
  };

  // Later entries win. A focused field with an error therefore has the border of the active one
  // until it loses focus. In the input, the autofill hints come before the caller's props, which
  // can override them, while value, handlers and secureTextEntry come after.
  return (
    <View style={[styles.container, style]}>
      <Text allowFontScaling style={[styles.title, titleStyle]}>
        {title}
      </Text>
      <View
        style={[
          styles.inputWrapper,
          error ? styles.errorWrapper : undefined,
          isActive && styles.activeWrapper,
          !editable && styles.uneditable,
          inputWrapperStyle,
        ]}
      >
        <TextInput
          accessibilityLabel={title}
          aria-disabled={!editable || undefined}
          aria-invalid={error ? true : undefined}
          placeholderTextColor={ThemeManager.colors.steelColor()}
          {...autoFill(input.name, { keyboardType, secureTextEntry, isNew: showPasswordStrength })}
          {...rest}
          ref={textInput}
          value={input.value}
          onChangeText={(text) => input.onChange(settings.read(text))}
          onFocus={onFocus}
          onBlur={onBlur}
          secureTextEntry={secureTextEntry && isHidden}
          style={[
            styles.input,
            // A bold example would pass for a value.
            !input.value && { fontWeight: "normal" },
            settings.style,
            multiline && styles.multiline,
            inputStyle,
          ]}
        />
        {secureTextEntry ? (
          <Touchable
            accessibilityLabel={I18n.t(isHidden ? "password_show" : "password_hide")}
            onPress={() => setIsHidden(!isHidden)}
            style={styles.passwordEye}
          >
            <Image
              source={isHidden ? ThemeManager.icons.passwordShow() : ThemeManager.icons.passwordHide()}
              style={{ width: 22, height: 22 }}
            />
          </Touchable>
        ) : null}
        {renderAfter?.()}
      </View>
      <View style={showPasswordStrength && styles.inputBelow}>
        {showPasswordStrength && input.value ? (
          <PasswordStrengthIndicator
            score={getPasswordScore(input.value)}
            containerStyle={styles.passwordStrength}
          />
        ) : null}
        <FieldError error={error} style={styles.error} textStyle={styles.errorText} />
      </View>
    </View>
  );
}
