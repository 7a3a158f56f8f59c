/*
 * Draws the box for a typed amount, its error line and a keypad that unfolds while the box is
 * selected. It keeps no state of its own: value, error and selection come from the parent, and
 * what is typed goes back through `onChange`. The keypad and the text input share one handler, so
 * both ways of typing are normalised alike before the parent checks them.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Collapsible } from "../../kit/Collapsible";
import { CustomKeyboard } from "../../kit/CustomKeyboard";
import { FieldError } from "../../kit/FieldError";
import { FormUtils } from "../../kit/FormUtils";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";

interface Props {
  currencyName: string;
  value: string;
  error: string;
  isSelected: boolean;
  isBusy: boolean;
  onFocus: () => void;
  onChange: (value: string) => void;
}

/**
 * Counts characters, not digits: "12345.67" just fits, with its point.
 */
const LONGEST = 8;

/** An amount of the customer's own, by the keys beneath it or those of the phone. */
export const OwnAmount = (props: Props) => {
  const { currencyName, value, error, isSelected, isBusy, onFocus, onChange } = props;
  // Other scripts' digits become Latin ones here, "٧٥" giving "75", because the parent's check and
  // `Number` read only 0 to 9.
  const change = (typed: string) => onChange(FormUtils.toLatinDigits(typed).trim());
  return (
    <>
      <View style={[styles.box, isSelected && styles.selected]}>
        <Text style={styles.currency}>{currencyName}</Text>
        <TextInput
          accessibilityLabel={I18n.t("wallet_top_up_own_amount")}
          aria-invalid={error ? true : undefined}
          value={value}
          onChangeText={change}
          onFocus={onFocus}
          editable={!isBusy}
          // The keys are beneath the box.
          inputMode="none"
          showSoftInputOnFocus={false}
          placeholder={I18n.t("wallet_top_up_own_amount")}
          placeholderTextColor={ThemeManager.colors.steelColor()}
          autoComplete="off"
          maxLength={LONGEST}
          style={styles.input}
        />
      </View>
      <FieldError error={error} style={styles.error} textStyle={styles.errorText} />
      <Collapsible isCollapsed={!isSelected}>
        <CustomKeyboard
          hasDecimal
          value={value}
          onChangeHandler={change}
          disabled={isBusy || value.length >= LONGEST}
        />
      </Collapsible>
    </>
  );
};
