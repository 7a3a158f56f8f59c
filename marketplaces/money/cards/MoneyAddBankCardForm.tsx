/*
 * Lets the customer add a bank card inside a sheet and reports the full list of cards once saving
 * has worked. PaymentCardForm collects the details, `create` saves them, and the text of a failure
 * is kept in state and shown within the form. The country in the settings decides which card
 * brands the form is given.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { useNoScreenshots } from "../../../src/device/useNoScreenshots";
import { I18n } from "../../../src/i18n/I18n";
import { Text } from "../../../src/kit/Text";
import { PaymentCardForm } from "../../../src/payment/PaymentCardForm";
import type { CardFormData, SavedPaymentCard } from "../../../src/payment/SavedPaymentCard";
import { saveCard } from "../../../src/payment/saveCard";
import { useAppSelector } from "../../../src/store/AppHooks";
import { present } from "../../../src/utils/present";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import { PanelTitle } from "./PanelTitle";

export interface MoneyAddBankCardFormProps {
  /** Gets all cards of the customer, the new one among them. */
  onCardCreated: (cards: SavedPaymentCard[]) => void;
  onBack: () => void;
}

/**
 * The keys are lower-case country codes, so the code is lowered before the lookup: "SA" gives
 * visa, mastercard and mada. A country that isn't listed, or none at all, gives an empty list.
 */
const brandsByCountry: Readonly<Record<string, readonly string[]>> = {
  ae: ["visa", "mastercard"],
  sa: ["visa", "mastercard", "mada"],
  eg: ["visa", "mastercard"],
};

/** Stands in a sheet's content while the customer adds a card. It says itself what went wrong. */
export function MoneyAddBankCardForm({ onCardCreated, onBack }: MoneyAddBankCardFormProps) {
  const country = useAppSelector(({ settings }) => settings.country.code);
  const [error, setError] = useState("");
  useNoScreenshots();
  const create = async (card: CardFormData) => {
    AnalyticsZAT.track("add_card_confirm");
    // Takes away the message of the previous attempt, so that it doesn't stand there while the new
    // one runs.
    setError("");
    try {
      const { data } = await saveCard(card);
      // This stands inside the `try` too, so an error thrown while the answer is read or by the
      // parent's callback also ends up as a text in the form.
      onCardCreated(withoutNulls(present(data)));
    } catch (failure) {
      setError(getDefaultApiError(failure));
    }
  };
  // With `keyboardShouldPersistTaps` set to "handled", a tap on a button counts even while the
  // keyboard is open; otherwise the first tap would only close the keyboard.
  return (
    <View style={styles.panel}>
      <PanelTitle title={I18n.t("money_enter_card_details")} onBack={onBack} />
      <ScrollView keyboardShouldPersistTaps="handled">
        <PaymentCardForm
          title={I18n.t("money_add_card").toUpperCase()}
          brands={brandsByCountry[country?.toLowerCase() ?? ""] ?? []}
          isAlwaysKept
          onSubmit={create}
          buttonStyle={styles.button}
          disabledButtonStyle={styles.disabled}
        >
          {error ? (
            <Text allowFontScaling role="alert" style={styles.error}>
              {error}
            </Text>
          ) : null}
        </PaymentCardForm>
      </ScrollView>
    </View>
  );
}

const styles = MoneyStyleSheet.create({
  panel: { flexShrink: 1 },
  button: { borderRadius: 12, backgroundColor: "$moneyTextBlue" },
  disabled: { backgroundColor: "$zarnGrey3" },
  error: { fontSize: 14, lineHeight: 20, color: "#D62F2F" },
});
