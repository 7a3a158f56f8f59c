/*
 * Takes a card's number and expiry date, encrypts both, and sends them off to have the card added.
 * The encrypted card goes up to the parent first, and the code from the answer follows through
 * onToken, which moves the parent on to its next step. Where anything fails on the way, the error
 * is shown and the form stays for another try.
 */
import { Linking, ScrollView } from "react-native";
import config from "../../../../src/api/altConfig";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { type AdcbEncryptedCard, encryptAdcbCard } from "../../../../src/payment/encryptPaymentCard";
import { PaymentCardForm } from "../../../../src/payment/PaymentCardForm";
import type { CardFormData } from "../../../../src/payment/SavedPaymentCard";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodCheckoutService } from "../../FoodCheckoutService";

interface NewCardFormProps {
  encryptionKey: string;
  /** Kept for another code, which the bank sends for the same card. */
  setEncryptedCardDetails: (card: AdcbEncryptedCard) => void;
  onToken: (adcbTokenizationCode: string) => void;
}

/**
 * A link that can't be opened is let go quietly, as its rejection would have nobody to handle it.
 */
const openTerms = () => void Linking.openURL(config.adcbTermsUrl).catch(() => undefined);

/** The number of a card that collects points. */
export function NewCardForm({ encryptionKey, setEncryptedCardDetails, onToken }: NewCardFormProps) {
  const submit = async ({ cardNumber, expiryDate }: CardFormData) => {
    try {
      // Turns the date round, year first: "07/32" becomes "3207". The defaults make a missing part
      // an empty string instead of the word "undefined".
      const [month = "", year = ""] = expiryDate.split("/");
      const encrypted = encryptAdcbCard(encryptionKey, cardNumber, `${year}${month}`);
      // Has to be set by the time the token comes, as the parent shows the code step only when it
      // has both. If the request fails, it stays set without effect, and the next try replaces it.
      setEncryptedCardDetails(encrypted);
      const { data } = await FoodCheckoutService.addAdcbCard(encrypted);
      // An answer without a code can't lead on, so it is thrown into the same catch as a failed
      // request.
      if (!data?.adcbTokenizationCode) throw new Error("A card without a code");
      onToken(data.adcbTokenizationCode);
    } catch (error) {
      showGenericError(getDefaultApiError(error));
    }
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <PaymentCardForm title={I18n.t("food_add_check_balance")} isAlwaysKept onSubmit={submit}>
        <Text style={styles.terms}>
          {`${I18n.t("food_agree_adcb")} `}
          <Text accessibilityRole="link" onPress={openTerms} style={[styles.terms, styles.link]}>
            {I18n.t("food_terms_and_conditions")}
          </Text>
        </Text>
      </PaymentCardForm>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  terms: { fontSize: 13, lineHeight: 20, color: "$foodSlateGray" },
  link: { fontWeight: "600", color: "$pinkColor" },
});
