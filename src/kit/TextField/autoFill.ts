/*
 * Chooses the autofill and correction hints for an input from its name, keyboard type and whether
 * it hides its text.
 */
import type { KeyboardTypeOptions, TextInputProps } from "react-native";

type Hints = Pick<TextInputProps, "autoComplete" | "autoCapitalize" | "autoCorrect">;

/**
 * Capitals or corrections would alter an address or a password.
 */
const verbatim: Hints = { autoCapitalize: "none", autoCorrect: false };

const byName: Record<string, Hints["autoComplete"]> = {
  firstName: "given-name",
  lastName: "family-name",
  streetAddress: "street-address",
};

/** Lets the phone offer what it knows of its owner, and keeps it from correcting what is no language. */
export function autoFill(
  name: string,
  field: { keyboardType?: KeyboardTypeOptions; secureTextEntry?: boolean; isNew?: boolean },
): Hints {
  // Comes first, so a hidden field is a password whatever its keyboard or name.
  if (field.secureTextEntry) {
    return { ...verbatim, autoComplete: field.isNew ? "new-password" : "current-password" };
  }
  if (field.keyboardType === "email-address") return { ...verbatim, autoComplete: "email" };
  if (field.keyboardType === "phone-pad") return { autoComplete: "tel" };
  // A plain lookup with a name such as "constructor" would find what the object inherits. Unknown
  // names end in an empty object, which adds nothing when spread.
  const autoComplete = Object.hasOwn(byName, name) ? byName[name] : undefined;
  return autoComplete ? { autoComplete } : {};
}
