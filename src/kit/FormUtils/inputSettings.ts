import type { KeyboardTypeOptions, TextInputProps } from "react-native";
import { FormUtils } from "./FormUtils";

const numberKeyboards: readonly (KeyboardTypeOptions | undefined)[] = [
  "numeric",
  "number-pad",
  "decimal-pad",
  "phone-pad",
];

const asTyped = (text: string) => text;

/** Numbers, codes and addresses run left to right in every language, and are kept in Latin digits. */
export function inputSettings(keyboardType?: KeyboardTypeOptions): {
  style: TextInputProps["style"];
  read: (text: string) => string;
} {
  const isNumber = numberKeyboards.includes(keyboardType);
  return {
    style: isNumber || keyboardType === "email-address" ? { writingDirection: "ltr" } : undefined,
    read: isNumber ? FormUtils.toLatinDigits : asTyped,
  };
}
