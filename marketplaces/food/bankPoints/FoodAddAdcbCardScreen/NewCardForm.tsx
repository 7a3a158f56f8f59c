import { Form } from "react-final-form";
import { Linking, ScrollView } from "react-native";
import config from "../../../../src/api/altConfig";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import { FormSubmitButton } from "../../../../src/kit/FormSubmitButton";
import { Text } from "../../../../src/kit/Text";
import { CardInputs } from "../../../../src/payment/CardInputs";
import { type AdcbEncryptedCard, encryptAdcbCard } from "../../../../src/payment/encryptPaymentCard";
import { validate } from "../../../../src/payment/validate";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodCheckoutService } from "../../FoodCheckoutService";

interface NewCardFormProps {
  encryptionKey: string;
  /** Kept for another code, which the bank sends for the same card. */
  setEncryptedCardDetails: (card: AdcbEncryptedCard) => void;
  onToken: (adcbTokenizationCode: string) => void;
}

interface CardValues {
  card: string;
  expiry: string;
  cvv: string;
}

const openTerms = () => void Linking.openURL(config.adcbTermsUrl).catch(() => undefined);

/** The number of a card that collects points. */
export function NewCardForm({ encryptionKey, setEncryptedCardDetails, onToken }: NewCardFormProps) {
  const submit = async ({ card, expiry }: CardValues) => {
    try {
      const [month = "", year = ""] = expiry.split("/");
      const encrypted = encryptAdcbCard(encryptionKey, card, `${year}${month}`);
      setEncryptedCardDetails(encrypted);
      const { data } = await FoodCheckoutService.addAdcbCard(encrypted);
      if (!data?.adcbTokenizationCode) throw new Error("A card without a code");
      onToken(data.adcbTokenizationCode);
    } catch (error) {
      showGenericError(getDefaultApiError(error));
    }
  };
  return (
    <Form<CardValues> onSubmit={submit} validate={validate}>
      {() => (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <CardInputs
            number={{
              id: "card",
              label: I18n.t("enter_card_number"),
              placeholder: "1234 1234 1234 1234",
              autoFocus: true,
            }}
            expiry={{ id: "expiry", label: I18n.t("food_add_new_card_expiry"), placeholder: "MM/YY" }}
            cvv={{ id: "cvv", label: I18n.t("food_cvv"), placeholder: I18n.t("cvv"), autoComplete: "off" }}
          />
          <Text style={styles.terms}>
            {`${I18n.t("food_agree_adcb")} `}
            <Text accessibilityRole="link" onPress={openTerms} style={[styles.terms, styles.link]}>
              {I18n.t("food_terms_and_conditions")}
            </Text>
          </Text>
          <FormSubmitButton title={I18n.t("food_add_check_balance")} />
        </ScrollView>
      )}
    </Form>
  );
}

const styles = StyleSheet.create({
  content: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15" },
  terms: { marginBottom: 12, fontSize: 13, lineHeight: 20, color: "$foodSlateGray" },
  link: { fontWeight: "600", color: "$pinkColor" },
});
