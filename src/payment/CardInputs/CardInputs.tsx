/*
 * Lays out three number fields for a new card, with the number on a line of its own and expiry and
 * code side by side below. Each field gets defaults for keyboard, autofill and length, and then
 * the caller's props, which are spread last and therefore win. No value is held here.
 */
import { View } from "react-native";
import { FormTextInput, type FormTextInputProps } from "../../kit/FormTextInput";
import { FormUtils } from "../../kit/FormUtils";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * A prop given here replaces the default of the same name, normalize and maxLength included.
 */
interface CardInputsProps {
  /** What the form calls them, and what else is their own. */
  number: FormTextInputProps;
  /**
   * A containerStyle of its own replaces the half width, so the two fields may stop being equal.
   * The same holds for the code.
   */
  expiry: FormTextInputProps;
  cvv: FormTextInputProps;
}

/**
 * Separators count towards maxLength: 16 digits in fours take 19 characters, 19 digits take 23,
 * and 24 leaves room for both.
 */
const groupInFours = (previous: string, typed: string) =>
  FormUtils.addCharacterAtPositions(4, "\u00a0", previous, typed);
/**
 * Two digits, the slash and two digits fill the limit of 5, as in "12/30".
 */
const splitDate = (previous: string, typed: string) =>
  FormUtils.addCharacterAtPositions(2, "/", previous, typed);

/** The number of a new card, and beneath it when it expires and its security code. */
export const CardInputs = ({ number, expiry, cvv }: CardInputsProps) => (
  <>
    <FormTextInput
      keyboardType="number-pad"
      autoComplete="cc-number"
      maxLength={24}
      normalize={groupInFours}
      {...number}
    />
    <View style={styles.row}>
      <FormTextInput
        keyboardType="number-pad"
        autoComplete="cc-exp"
        maxLength={5}
        normalize={splitDate}
        containerStyle={styles.half}
        {...expiry}
      />
      <FormTextInput
        keyboardType="number-pad"
        autoComplete="cc-csc"
        maxLength={4}
        secureTextEntry
        containerStyle={styles.half}
        {...cvv}
      />
    </View>
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 16 },
  half: { flex: 1 },
});
