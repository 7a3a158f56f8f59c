import { useEffect, useRef } from "react";
import { Form } from "react-final-form";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { I18n } from "../../i18n/I18n";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { encryptPaymentCard } from "../../payment/encryptPaymentCard";
import { PaymentCardService } from "../../payment/PaymentCardService";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { validate } from "../../payment/validate";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { CardFields } from "./CardFields";

export interface CheckoutAddPaymentCardScreenProps extends ScreenProps {
  /** Gets the code that was typed too. The card is missing where the server didn't list it. */
  onCreatCardSuccess: (card: SavedPaymentCard | undefined, cvv: string) => void;
}

interface CardValues {
  card: string;
  expiry: string;
  cvv: string;
  rememberCard: boolean;
}

const initialValues: CardValues = { card: "", expiry: "", cvv: "", rememberCard: true };

async function createCard({ card, expiry, cvv, rememberCard }: CardValues) {
  const key = await PaymentCardService.getCreatePaymentCardToken();
  const cardNumber = card.replace(/\s/g, "");
  const { data } = await PaymentCardService.createPaymentCard(
    encryptPaymentCard({ cardNumber, expiryDate: expiry, cvv, rememberCard }, key),
  );
  return present(data?.data).find(({ id }) => id === data.idCreated);
}

/** Takes a new card without leaving the checkout. */
export function CheckoutAddPaymentCardScreen(props: CheckoutAddPaymentCardScreenProps) {
  const { navigator, onCreatCardSuccess } = props;
  const sheet = useRef<OverlayHandle>(null);
  const isOpen = useRef(true);
  useNoScreenshots();
  useEffect(() => {
    isOpen.current = true;
    AnalyticsZAT.track("new_cards_checkout");
    return () => {
      isOpen.current = false;
    };
  }, []);

  const submit = async (values: CardValues) => {
    try {
      const card = await createCard(values);
      // Who has closed the sheet meanwhile goes on with the card of before.
      if (!isOpen.current) return;
      onCreatCardSuccess(card, values.cvv);
      sheet.current?.close();
    } catch (error) {
      showGenericError(getDefaultApiError(error));
    }
  };
  return (
    <Overlay
      ref={sheet}
      navigator={navigator}
      shouldHandleKeyboard
      accessibilityLabel={I18n.t("add_new_card")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("add_new_card")}
          </Text>
          <Form<CardValues> initialValues={initialValues} onSubmit={submit} validate={validate}>
            {() => <CardFields />}
          </Form>
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: "$edgeSpacing" },
  title: { paddingHorizontal: "$edgeSpacing", fontSize: 18, fontWeight: "bold" },
});
