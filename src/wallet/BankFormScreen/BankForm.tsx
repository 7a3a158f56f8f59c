/*
 * Draws the form for a new bank account and hands its values, with the chosen phone number, to
 * `onSubmit`. `fieldsIn` lists the fields for a country, and that one list drives both the inputs
 * and the validation, so a field added there is checked too. What is typed lives in
 * react-final-form; the phone number is kept apart in local state and joins the other values on
 * submitting.
 */
import { useState } from "react";
import { Form } from "react-final-form";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { FormTextInput, type FormTextInputProps } from "../../kit/FormTextInput";
import { FormUtils } from "../../kit/FormUtils";
import { Picker } from "../../kit/Picker";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { Validation } from "../../kit/Validation";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";

export interface BankFormValues {
  accountName: string;
  accountNumber: string;
  swiftCode: string;
  /** In Egypt, where others give their IBAN. */
  nationalId?: string;
  iban?: string;
  bankName: string;
}

interface Props {
  /** The customer's verified ones. */
  phoneNumbers: readonly string[];
  countryCode: string;
  navigator: ScreenNavigator;
  /**
   * Shows on the button, and makes `submit` ignore whatever comes meanwhile.
   */
  isLoading: boolean;
  onSubmit: (values: BankFormValues & { phone: string }) => void;
}

/**
 * An input's props together with its check. `getError` returns undefined for a value that will do,
 * and `id` must be a key of the form's values, since `validate` looks the value up by it.
 */
interface Field extends Omit<FormTextInputProps, "id"> {
  id: keyof BankFormValues;
  getError: (value?: string) => string | undefined;
}

/** Codes are copied with blanks in them, which count for nothing. */
const codeOf = (length: number) => (_previous: string, typed: string) =>
  typed.replace(/\s/g, "").toUpperCase().slice(0, length);

/**
 * Correction or filling in by the system would alter a code. The capitals are only a hint to the
 * keyboard, so `codeOf` still raises the letters of pasted text.
 */
const codeInput = { autoCapitalize: "characters", autoCorrect: false, autoComplete: "off" } as const;

/**
 * Either the national ID or the IBAN is in the list, so the other is neither shown nor checked.
 * `codeOf(24)` makes "AE070331234567890123456", 23 characters, of "ae07 0331 2345 6789 0123 456".
 * It drops the blanks before it cuts: cut first, that text would lose its final "456".
 */
function fieldsIn(countryCode: string): Field[] {
  const identity: Field =
    countryCode === "EG"
      ? {
          id: "nationalId",
          label: I18n.t("bt_national_id"),
          normalize: (_, typed) => FormUtils.toLatinDigits(typed),
          getError: Validation.getEgyptNationalIdError,
        }
      : {
          id: "iban",
          label: I18n.t("iban_number"),
          normalize: codeOf(24),
          ...codeInput,
          getError: Validation.getIbanError,
        };
  return [
    {
      id: "accountName",
      label: I18n.t("account_holder_name"),
      autoComplete: "name",
      getError: Validation.getNameError,
    },
    {
      id: "accountNumber",
      label: I18n.t("account_number"),
      keyboardType: "numeric",
      getError: Validation.getAccountNumberError,
    },
    {
      id: "swiftCode",
      label: I18n.t("swift_code"),
      normalize: codeOf(11),
      ...codeInput,
      getError: Validation.getSwiftCodeError,
    },
    identity,
    { id: "bankName", label: I18n.t("bank_name"), getError: Validation.getNameError },
  ];
}

/** Takes a bank account, as the customer's country writes them. */
export function BankForm({ phoneNumbers, countryCode, navigator, isLoading, onSubmit }: Props) {
  // Read from the list only when the form first mounts: a later change of `phoneNumbers` leaves
  // the choice as it is. An empty list gives "".
  const [phone, setPhone] = useState(phoneNumbers[0] ?? "");
  const fields = fieldsIn(countryCode);
  // A field not yet filled in arrives as undefined. Fields that pass stay in the result with
  // undefined, which the form library doesn't count as an error, so the button is disabled only
  // while some check returns a message.
  const validate = (values: Partial<BankFormValues>) =>
    Object.fromEntries(fields.map(({ id, getError }) => [id, getError(values[id])]));
  // The library calls this only when validation has passed, so the return key sends nothing from
  // an unfinished form although `disabled` covers just the button.
  const submit = (values: BankFormValues) => {
    // The keyboard's return key submits too, also while an answer is awaited.
    if (!isLoading) onSubmit({ ...values, phone });
  };
  return (
    <Form<BankFormValues> onSubmit={submit} validate={validate}>
      {({ handleSubmit, hasValidationErrors }) => (
        <>
          <ScrollView
            isKeyboardAware
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          >
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {I18n.t("bank_form_title")}
            </Text>
            <View style={styles.separator} />
            {fields.map(({ getError: _, ...field }) => (
              <FormTextInput key={field.id} {...field} />
            ))}
            <Text allowFontScaling style={styles.label}>
              {I18n.t("form_phone_number")}
            </Text>
            <Picker
              accessibilityLabel={I18n.t("form_phone_number")}
              data={phoneNumbers}
              selectedValue={phone}
              onChange={setPhone}
              navigator={navigator}
              style={styles.phone}
              textStyle={styles.phoneText}
            />
          </ScrollView>
          <View style={styles.bottom}>
            <PrimaryButton
              title={I18n.t("add_bank").toUpperCase()}
              onPress={() => void handleSubmit()}
              isLoading={isLoading}
              disabled={hasValidationErrors}
            />
          </View>
        </>
      )}
    </Form>
  );
}

/**
 * `phoneText` runs left to right in every language, so that the "+" of a number stays in front.
 * `bottom` is used outside the scroll view, which keeps the button in sight.
 */
const styles = StyleSheet.create({
  content: { padding: "$edgeSpacing" },
  title: { fontSize: "$appFontTitleMedium", lineHeight: 30, fontWeight: "bold" },
  separator: { height: 1, marginTop: 12, marginBottom: 20, backgroundColor: "$borderColor" },
  label: { marginBottom: 8, fontSize: "$appFontBody" },
  phone: {
    justifyContent: "space-between",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: "$zarnGrey3",
  },
  phoneText: { writingDirection: "ltr" },
  bottom: {
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 8,
    paddingBottom: "$safeAreaBottomSpacing + 15",
    backgroundColor: "$whiteColor",
  },
});
