/*
 * Shows a title, a text and the card form, saves what the customer enters and hands the saved card
 * to the caller. The answer to the save brings a list of cards and the id of the new one, by which
 * its entry is looked up. The code comes from the form's own data. Success and failure alike stay
 * silent once the sheet is gone.
 */
import { ScrollView } from "react-native";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { Text } from "../../kit/Text";
import { PaymentCardForm, type PaymentCardFormProps } from "../../payment/PaymentCardForm";
import type { CardFormData } from "../../payment/SavedPaymentCard";
import { saveCard } from "../../payment/saveCard";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { useIsHere } from "../../utils/useIsHere";
import { withoutNulls } from "../../utils/withoutNulls";
import type { NewCard } from "./useCardCheckout";

interface Props extends Pick<PaymentCardFormProps, "children"> {
  title: string;
  text: string;
  /** Of the button. */
  buttonTitle: string;
  /**
   * Called at most once for each submission, and never after a failed save.
   */
  onSubmit: (added: NewCard) => void;
}

/** The contents of a sheet that saves a card, which pays at once. */
export function NewCardForm({ title, text, buttonTitle, onSubmit, children }: Props) {
  const isHere = useIsHere();
  useNoScreenshots();

  const submit = async (card: CardFormData) => {
    try {
      const { idCreated, data } = await saveCard(card);
      // Nulls go first because `find` destructures each entry. If the id is "2" and the list holds
      // only "1", `card` is undefined, while id and code still go out.
      const saved = withoutNulls(present(data)).find(({ id }) => id === idCreated);
      // Who has closed the sheet meanwhile doesn't order with this card.
      if (isHere()) onSubmit({ createdCardId: idCreated, cvv: card.cvv, card: saved });
    } catch (error) {
      // `onSubmit` is called inside the `try`, so an error it throws at once is shown here, too.
      if (isHere()) showGenericError(getDefaultApiError(error));
    }
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text allowFontScaling style={styles.text}>
        {text}
      </Text>
      <PaymentCardForm title={buttonTitle} onSubmit={submit}>
        {children}
      </PaymentCardForm>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingTop: 16,
    paddingHorizontal: "$edgeSpacing",
    fontSize: 18,
    lineHeight: 26,
    fontWeight: "bold",
  },
  text: {
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 4,
    fontSize: 13,
    lineHeight: 19,
    color: "$steelColor",
  },
});
