/*
 * Draws one bank account as a card, with the bank's name, up to three labelled details and a
 * delete button. The country in the settings decides whether the third detail is the national ID
 * or the IBAN. Nothing is deleted here: a press only calls `onDelete`, and the caller does the
 * rest.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Text } from "../../kit/Text";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { leftToRight } from "../../utils/leftToRight";
import type { BankAccountData } from "../BankTransferData";

interface Props {
  account: BankAccountData;
  /** With a line in the accent colour beneath it. */
  isBordered?: boolean;
  onDelete: () => void;
}

/** One of the customer's bank accounts. */
export function BankAccountCard({ account, isBordered, onDelete }: Props) {
  // The settings decide, not the account: under "EG", an account that has an IBAN but no
  // `misc.egyptId` shows neither.
  const isEgypt = useAppSelector(({ settings }) => settings.country.code) === "EG";
  const { accountName, accountNumber, bankName, iban, misc } = account;
  // Pairs of heading and value. A pair whose value is undefined or empty is left out below, and
  // the heading is also the row's key, so no two headings may read the same.
  const details = [
    [I18n.t("account_holder_name"), accountName],
    [I18n.t("account_number"), accountNumber],
    isEgypt ? [I18n.t("bt_national_id"), misc?.egyptId] : [I18n.t("iban_number"), iban],
  ];
  return (
    <View style={[styles.card, isBordered && styles.bordered]}>
      <Text allowFontScaling style={styles.title}>
        {bankName}
      </Text>
      {details.map(([heading, value]) =>
        value ? (
          <View key={heading} style={styles.detail}>
            <Text allowFontScaling style={styles.heading}>
              {heading}
            </Text>
            <Text allowFontScaling selectable style={styles.value}>
              {leftToRight(value)}
            </Text>
          </View>
        ) : null,
      )}
      <View style={styles.separator} />
      <View style={styles.buttons}>
        <Button
          title={I18n.t("bt_delete_account")}
          accessibilityLabel={`${I18n.t("bt_delete_account")}: ${bankName ?? ""}`}
          onPress={onDelete}
          style={styles.delete}
          textStyle={styles.deleteText}
        />
      </View>
    </View>
  );
}

/**
 * `minWidth: 0` lets a value be narrower than its unbroken text, so that a long IBAN stays within
 * the row.
 */
const styles = StyleSheet.create({
  card: { flex: 1, paddingVertical: 12 },
  bordered: { borderBottomWidth: 1, borderBottomColor: "$accentColor" },
  title: { marginBottom: 6, fontSize: 15, fontWeight: "bold" },
  detail: { flexDirection: "row", paddingVertical: 2 },
  heading: { width: "48%", fontSize: 13, color: "$steelColor" },
  value: { flex: 1, minWidth: 0, fontSize: 13, fontWeight: "bold" },
  separator: { height: 1, marginTop: 8, backgroundColor: "$borderColor" },
  buttons: { flexDirection: "row" },
  delete: { minHeight: 36, justifyContent: "center" },
  deleteText: { fontSize: 12, color: "$accentColor" },
});
