/*
 * Draws the field for the tip's amount, with the currency in front and a hint beneath when the
 * amount is invalid. It keeps no state: typing goes to the shared choice, which checks the amount
 * and gives the text back.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { TextInput } from "../../../../src/kit/TextInput";
import { Validation } from "../../../../src/kit/Validation";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { TipHint } from "./TipHint";
import type { TipChoice } from "./useTipChoice";

interface Props {
  choice: TipChoice;
  isLocked: boolean;
}

/** How much the rider gets. */
export function TipAmount({ choice, isLocked }: Props) {
  const { typed, isInvalid, onTipAmountUpdated, tip } = choice;
  const currency = useAppSelector(({ settings }) => settings.country.currencyName);
  // These limits only fill the hint. Whether the amount breaks them is decided in the choice,
  // which lets an offered amount below the minimum pass.
  const { minTip: min = 0, maxTip: max } = tip;
  // Text that is no number gets its own message first. Otherwise the range is named: 750 with
  // limits of 1 and 100 gives "Please choose between 1 and 100."
  const hint =
    Validation.getNumberError(typed) ?? I18n.t("instant_tip_amount_validation_message", { min, max });
  return (
    <View style={styles.amount}>
      <View style={[styles.entry, isInvalid && styles.invalid]}>
        <Text style={styles.currency}>{currency}</Text>
        <TextInput
          value={typed}
          onChangeText={onTipAmountUpdated}
          editable={!isLocked}
          accessibilityLabel={I18n.t("instant_tip_amount")}
          keyboardType="decimal-pad"
          returnKeyType="done"
          maxLength={7}
          style={styles.input}
        />
      </View>
      {isInvalid ? <TipHint text={hint} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { gap: 8 },
  entry: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: "$instantPrimaryColor",
  },
  invalid: { borderColor: "$instantRedColor" },
  currency: { fontSize: 16, color: "$instantGrayColor" },
  input: {
    flex: 1,
    minWidth: 0,
    height: 50,
    fontSize: 20,
    fontWeight: "bold",
    // The frame shows the focus.
    outlineStyle: "solid",
    outlineWidth: 0,
  },
});
