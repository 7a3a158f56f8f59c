import type { TextInput as NativeTextInput, ReturnKeyTypeOptions } from "react-native";

/** A field whose kit text input can take the focus. */
export interface FocusableField {
  ref: { ref: Pick<NativeTextInput, "focus"> | null } | null;
}

/**
 * Lets the keyboard's return key move through a form:
 *
 *     <Field name="firstName" component={TextField} {...focus.add("firstName", "lastName")} />
 */
export class FormFocusManager {
  readonly fields: Record<string, FocusableField | null> = {};

  add(name: string, next?: string) {
    const returnKeyType: ReturnKeyTypeOptions = next ? "next" : "default";
    return {
      // Not `ref`: the form library keeps that to itself.
      forwardRef: (field: FocusableField | null) => {
        this.fields[name] = field;
      },
      onSubmitEditing: () => {
        if (next) this.focusField(next);
      },
      returnKeyType,
      // The keyboard stays up on its way to the next field.
      blurOnSubmit: !next,
    };
  }

  focusField(name: string): void {
    this.fields[name]?.ref?.ref?.focus();
  }
}
