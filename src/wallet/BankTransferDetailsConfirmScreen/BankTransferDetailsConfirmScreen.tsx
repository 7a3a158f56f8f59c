/*
 * Lays out the amount and the account's details in an overlay before a withdrawal goes on. It
 * sends nothing itself: the button closes the overlay through its handle and calls
 * `onValidSubmit`, and the next step is the caller's. The country in the settings decides,
 * together with `misc`, whether the national ID or the IBAN is listed.
 */
import { useRef } from "react";
import { ScrollView, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { Price } from "../../kit/Price";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { leftToRight } from "../../utils/leftToRight";
import type { BankAccountData } from "../BankTransferData";

export interface BankTransferDetailsConfirmScreenProps extends ScreenProps {
  bankAccount: BankAccountData;
  /**
   * Handed to `Price` as it is; nothing here converts or checks it.
   */
  transferAmount: string;
  /**
   * Called from the button alone: closing the overlay in another way doesn't confirm anything.
   */
  onValidSubmit: () => void;
}

/** What goes where, for a last look. */
export const BankTransferDetailsConfirmScreen: ScreenComponent<BankTransferDetailsConfirmScreenProps> = ({
  navigator,
  bankAccount,
  transferAmount,
  onValidSubmit,
}) => {
  const countryCode = useAppSelector(({ settings }) => settings.country.code);
  // Null until the overlay is mounted, hence the optional call in `submit`.
  const sheet = useRef<OverlayHandle>(null);
  const { accountName, accountNumber, swiftCode, misc, iban, bankName, phone } = bankAccount;
  // A line without a value is still drawn, with its label alone. The national ID needs both "EG"
  // and a `misc`: with `misc` as `{}` its label stands there with nothing beside it, while an
  // account without `misc` gets the IBAN line even in Egypt. Labels are also the keys, so no two
  // may read the same.
  const lines: [label: string, value?: string][] = [
    [I18n.t("account_holder_name"), accountName],
    [I18n.t("account_number"), accountNumber],
    [I18n.t("swift_code"), swiftCode],
    misc && countryCode === "EG" ? [I18n.t("bt_national_id"), misc.egyptId] : [I18n.t("iban_number"), iban],
    [I18n.t("bank_name"), bankName],
    [I18n.t("phone_number"), phone],
  ];
  // Nothing waits for the overlay to finish closing, so `onValidSubmit` must not count on its
  // being gone.
  const submit = () => {
    sheet.current?.close();
    onValidSubmit();
  };
  return (
    <Overlay scrollsItself ref={sheet} navigator={navigator} contentContainerStyle={styles.sheet}>
      {() => (
        <>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("bt_check_details")}
          </Text>
          <View style={styles.amount}>
            <Text allowFontScaling style={styles.amountTitle}>
              {I18n.t("transfer_amount")}
            </Text>
            <Price allowFontScaling price={transferAmount} style={styles.sum} />
          </View>
          <ScrollView alwaysBounceVertical={false} style={styles.box}>
            {lines.map(([label, value]) => (
              <View key={label} style={styles.line}>
                <Text allowFontScaling style={styles.label}>
                  {label}
                </Text>
                <Text allowFontScaling style={styles.value}>
                  {value ? leftToRight(value) : null}
                </Text>
              </View>
            ))}
          </ScrollView>
          <PrimaryButton title={I18n.t("submit").toUpperCase()} onPress={submit} style={styles.button} />
        </>
      )}
    </Overlay>
  );
};

/**
 * The sheet takes at most 0.85 of the screen's height. `flexGrow: 0` keeps the box as low as its
 * lines when they are few; when they don't fit, the box scrolls, and the title, the amount and the
 * button stay in place outside it.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: "0.85 * $screenHeight",
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 20,
    paddingBottom: "$safeAreaBottomSpacing + 12",
  },
  title: { fontSize: 18, lineHeight: 26, fontWeight: "bold" },
  amount: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: 12,
  },
  amountTitle: { fontSize: 15, color: "$steelColor" },
  sum: { fontSize: 20, fontWeight: "bold" },
  box: { flexGrow: 0, paddingHorizontal: 12, borderRadius: 8, backgroundColor: "$ghostWhiteColor" },
  line: { flexDirection: "row", gap: 12, paddingVertical: 8 },
  label: { width: "42%", fontSize: 13, lineHeight: 18, color: "$steelColor" },
  value: { flex: 1, minWidth: 0, fontSize: 13, lineHeight: 18, fontWeight: "600" },
  button: { marginTop: 16 },
});
