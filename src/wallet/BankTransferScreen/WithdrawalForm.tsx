/*
 * Collects an amount, an account and the acceptance of the terms, and leads them on to the code
 * screen. The amount, its error and both check marks live here, while the selected account's code
 * belongs to the parent, which also adds and deletes accounts. Submitting checks the amount with
 * `getAmountError` and opens a confirmation overlay, whose callback then pushes the code screen.
 * The form itself sends no withdrawal.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { joinWords } from "../../i18n/joinWords";
import { Button } from "../../kit/Button";
import { FieldError } from "../../kit/FieldError";
import { FormUtils } from "../../kit/FormUtils";
import { Image } from "../../kit/Image";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { RadioRow } from "../../kit/RadioRow";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import { TextInput } from "../../kit/TextInput";
import { Touchable } from "../../kit/Touchable";
import { oneAtATime } from "../../navigation/oneAtATime";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { BankAccountCard } from "../BankAccountCard";
import type { BankAccountData } from "../BankTransferData";
import type { BankTransferScreenProps } from "./BankTransferScreen";
import { getAmountError } from "./getAmountError";
import { styles } from "./styles";

/**
 * The screen hands on its own props whole: the limits are needed by `getAmountError`, and the
 * success callback by the code screen.
 */
interface Props extends BankTransferScreenProps {
  accounts: readonly BankAccountData[];
  /**
   * May name an account that isn't in `accounts`, such as one just added or just deleted.
   */
  selectedBankAccountId: string;
  selectAccount: (code: string) => void;
  addAccount: () => void;
  deleteAccount: (account: BankAccountData) => void;
}

/**
 * The same two icons mark the accounts, the full amount and the terms.
 */
const radio = (isChecked: boolean) =>
  isChecked ? ThemeManager.icons.radio2Checked() : ThemeManager.icons.radio2Unchecked();

/** How much goes to which account. */
export function WithdrawalForm(props: Props) {
  const { navigator, accounts, selectedBankAccountId, selectAccount, withdrawBalance, btWarningMessage } =
    props;
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  const [taps] = useState(() => oneAtATime(navigator));
  const [transferAmount, setAmount] = useState("");
  const [transferAmountMessage, setMessage] = useState("");
  // Tells that the amount was filled in by the row for the full amount. Typing the same number by
  // hand doesn't set it.
  const [transferFullAmount, setFullAmount] = useState(false);
  const [acceptedTerms, setAcceptedTerms] = useState(false);
  // Where there is no choice, it is made.
  const account =
    accounts.find((one) => one.customerBankAccountCode === selectedBankAccountId) ??
    (accounts.length === 1 ? accounts[0] : undefined);

  // Each change of the amount goes through here, so neither the mark for the full amount nor an
  // old error outlives the text it belongs to. With a balance of 300, pressing the row fills in
  // "300" and sets the mark; typing "30" then clears the mark, while pressing the row again would
  // empty the field.
  const changeAmount = (amount: string, isFull = false) => {
    setAmount(amount);
    setFullAmount(isFull);
    setMessage("");
  };
  // Handed to the overlay when the form is submitted, so it works with the account and the amount
  // of that render, the same ones the overlay was given to show.
  const askForCode = () => {
    // `submit` has already stopped where there is no account; the check here also narrows the type
    // for the lines below.
    if (!account) return;
    const { customerBankAccountCode, vCustomerBankAccount, phone = "" } = account;
    // The amount travels as the text in the field and not as a number, so "50.0" isn't turned into
    // "50" on the way.
    void navigator.push({
      screen: "zarn.BankTransferOTPScreen",
      passProps: {
        phoneNumber: phone,
        vCustomerBankAccount,
        customerBankAccountCode,
        selectedBankAccountId: customerBankAccountCode,
        transferAmount,
        onCreateRequestSuccess: props.onCreateRequestSuccess,
      },
    });
  };
  // The message is set even when it is empty, which clears an earlier error. With a minimum of 50
  // and a balance of 300, "49.99" stops here with the error for the minimum, while "300" goes on
  // to the overlay.
  const submit = () => {
    const message = getAmountError(transferAmount, props);
    setMessage(message);
    if (message || !account) return;
    void taps.showOverlay({
      screen: "zarn.BankTransferDetailsConfirmScreen",
      passProps: { bankAccount: account, transferAmount, onValidSubmit: askForCode },
    });
  };
  return (
    <View style={styles.screen}>
      <ScrollView isKeyboardAware keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.box}>
          <Text allowFontScaling style={styles.boxTitle}>
            {I18n.t("bt_amount_title")}
          </Text>
          <View style={styles.amountRow}>
            <Text style={styles.currency}>{currencyName}</Text>
            <TextInput
              accessibilityLabel={I18n.t("bt_amount_title")}
              aria-invalid={transferAmountMessage ? true : undefined}
              value={transferAmount}
              onChangeText={(text) => changeAmount(FormUtils.toLatinDigits(text))}
              keyboardType="decimal-pad"
              placeholder="0"
              placeholderTextColor={ThemeManager.colors.zarnGrey2()}
              autoComplete="off"
              maxLength={12}
              style={styles.amount}
            />
          </View>
          <FieldError error={transferAmountMessage} style={styles.error} textStyle={styles.errorText} />
          <RadioRow
            isMulti
            mark={radio(transferFullAmount)}
            title={I18n.t("bt_transfer_all")}
            isSelected={transferFullAmount}
            onPress={() =>
              transferFullAmount ? changeAmount("") : changeAmount(String(withdrawBalance), true)
            }
          />
        </View>

        <View style={styles.accountsTitle}>
          <Text allowFontScaling accessibilityRole="header" style={styles.choose}>
            {I18n.t("bt_choose_bank")}
          </Text>
          <Button
            title={I18n.t("bt_add_bank")}
            onPress={props.addAccount}
            style={styles.add}
            textStyle={styles.addText}
          />
        </View>
        <View
          accessibilityRole="radiogroup"
          accessibilityLabel={I18n.t("bt_choose_bank")}
          style={styles.accounts}
        >
          {accounts.map((one, index) => {
            // Compared with the account in use and not with the selected code, so an only account
            // shows as checked although nobody pressed it.
            const isChosen = one === account;
            return (
              <View key={one.customerBankAccountCode} style={styles.account}>
                <Touchable
                  accessibilityRole="radio"
                  accessibilityLabel={joinWords([one.bankName, one.accountNumber])}
                  accessibilityState={{ checked: isChosen }}
                  onPress={() => selectAccount(one.customerBankAccountCode)}
                  style={styles.accountRadio}
                >
                  <Image source={radio(isChosen)} style={styles.radio} />
                </Touchable>
                <BankAccountCard
                  account={one}
                  isBordered={index < accounts.length - 1}
                  onDelete={() => props.deleteAccount(one)}
                />
              </View>
            );
          })}
        </View>

        {btWarningMessage ? (
          <View style={styles.warning}>
            <Text allowFontScaling style={styles.warningText}>
              {btWarningMessage}
            </Text>
          </View>
        ) : null}
      </ScrollView>
      <View style={styles.bottom}>
        <RadioRow
          isMulti
          mark={radio(acceptedTerms)}
          title={I18n.t("bt_accept_terms")}
          isSelected={acceptedTerms}
          onPress={() => setAcceptedTerms(!acceptedTerms)}
        />
        <PrimaryButton title={I18n.t("submit")} onPress={submit} disabled={!account || !acceptedTerms} />
      </View>
    </View>
  );
}
