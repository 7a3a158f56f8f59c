/*
 * Shows a small masked field for a security code whose value the parent holds. Typed text is
 * turned into Latin digits, stripped of everything else and handed to onChange; the parent must
 * pass it back as value. The brand decides both the greatest length and whether the border warns
 * of an error.
 */
import { type Ref, useState } from "react";
import { I18n } from "../../i18n/I18n";
import { FormUtils } from "../../kit/FormUtils";
import { TextInput } from "../../kit/TextInput";
import { Validation } from "../../kit/Validation";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";

/**
 * The brand allows 4 characters when it is unknown or AMEX in any case, and 3 otherwise, so "amex"
 * takes 4 and "Visa" takes 3.
 */
export interface CvvInputProps {
  ref?: Ref<TextInput>;
  value: string;
  /**
   * Gets digits only. Conversion has to come before the stripping, because \D also matches Arabic
   * digits and would delete them.
   */
  onChange: (cvv: string) => void;
  /** The card's, in any letters. */
  brand: string | undefined;
  autoFocus?: boolean;
}

/** Takes the security code of a saved card, and shows that it is missing. Arabic keyboards have digits of their own. */
export function CvvInput({ ref, value, onChange, brand, autoFocus }: CvvInputProps) {
  // Kept only to colour the border.
  const [isFocused, setFocused] = useState(false);
  // True for any error that the validation returns for this brand, not just for an empty field.
  const isMissing = Validation.getCVVErrorFromType(value, brand) !== undefined;
  return (
    <TextInput
      ref={ref}
      value={value}
      onChangeText={(text) => onChange(FormUtils.toLatinDigits(text).replace(/\D/g, ""))}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      accessibilityLabel={I18n.t("card_cvv")}
      placeholder={I18n.t("cvv")}
      placeholderTextColor={ThemeManager.colors.steelColor()}
      keyboardType="number-pad"
      returnKeyType="done"
      maxLength={!brand || brand.toUpperCase() === "AMEX" ? 4 : 3}
      secureTextEntry
      autoCapitalize="none"
      autoComplete="off"
      autoFocus={autoFocus}
      style={[styles.input, isMissing && styles.missing, isFocused && styles.focused]}
    />
  );
}

/**
 * In the style list focus comes after the warning, so a focused field with an error shows the
 * focus colour. The height grows with the text: 40 at a scale of 1, 50 at 1.5.
 */
const styles = StyleSheet.create({
  input: {
    width: 80,
    height: "20 * $textScale + 20",
    paddingHorizontal: 6,
    textAlign: "center",
    fontSize: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$zarnGrey2",
    backgroundColor: "$whiteColor",
    // The border shows the focus.
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  missing: { borderColor: "$orangeColor" },
  focused: { borderColor: "$formInputActiveColor" },
});
