/*
 * Ties the kit's primary button to the enclosing form: a press submits it, or resets it when asked
 * to. It must be drawn inside a Form, since both hooks read the form from its context. While a
 * submission runs the button is told to show loading, and validation errors disable it.
 */
import { useForm, useFormState } from "react-final-form";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import { PrimaryButton, type PrimaryButtonProps } from "../PrimaryButton";

export interface FormSubmitButtonProps
  extends Pick<PrimaryButtonProps, "activeOpacity" | "disabled" | "onPressIn" | "onPressOut" | "textStyle"> {
  title: string;
  /** Brings the initial values back instead of submitting. */
  reset?: boolean;
  style?: StyleProp<ViewStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  disabledTextStyle?: StyleProp<TextStyle>;
}

export function FormSubmitButton(props: FormSubmitButtonProps) {
  const { reset, style, textStyle, disabledStyle, disabledTextStyle, ...rest } = props;
  const form = useForm();
  // Not `invalid`: that also holds what the server refused, and would bar another try for good.
  const { submitting, hasValidationErrors } = useFormState({
    subscription: { submitting: true, hasValidationErrors: true },
  });
  const isDisabled = props.disabled || hasValidationErrors;
  // The spread comes first so that the computed disabled state replaces the caller's own.
  return (
    <PrimaryButton
      {...rest}
      onPress={() => (reset ? form.reset() : void form.submit())}
      isLoading={submitting}
      disabled={isDisabled}
      style={[style, isDisabled && disabledStyle]}
      textStyle={[textStyle, isDisabled && disabledTextStyle]}
    />
  );
}
