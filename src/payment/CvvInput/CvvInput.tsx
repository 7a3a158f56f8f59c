import type { TextInputProps } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FormUtils } from "../../kit/FormUtils";
import { TextInput } from "../../kit/TextInput";

export interface CvvInputProps
  extends Pick<TextInputProps, "placeholder" | "autoFocus" | "onFocus" | "onBlur" | "style"> {
  value: string;
  onChange: (cvv: string) => void;
  /** The card's, in any letters. */
  brand: string | undefined;
}

/** Takes the security code of a saved card. Arabic keyboards have digits of their own. */
export const CvvInput = ({ value, onChange, brand, ...rest }: CvvInputProps) => (
  <TextInput
    value={value}
    onChangeText={(text) => onChange(FormUtils.toLatinDigits(text).replace(/\D/g, ""))}
    accessibilityLabel={I18n.t("card_cvv")}
    keyboardType="number-pad"
    returnKeyType="done"
    maxLength={!brand || brand.toUpperCase() === "AMEX" ? 4 : 3}
    secureTextEntry
    autoCapitalize="none"
    autoComplete="off"
    {...rest}
  />
);
