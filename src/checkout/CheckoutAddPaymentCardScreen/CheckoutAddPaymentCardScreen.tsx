/*
 * Shows a sheet with a card form, saves what was typed and hands the new card to the screen that
 * opened it. The path runs from the form's `onSubmit` through `saveCard` to `onCreatCardSuccess`,
 * and then the sheet closes. A failure shows an error and leaves the sheet open.
 */
import { useEffect, useRef } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { I18n } from "../../i18n/I18n";
import { Overlay, type OverlayHandle } from "../../kit/Overlay";
import { ScrollView } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { PaymentCardForm } from "../../payment/PaymentCardForm";
import type { CardFormData, SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { saveCard } from "../../payment/saveCard";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { useIsHere } from "../../utils/useIsHere";

export interface CheckoutAddPaymentCardScreenProps extends ScreenProps {
  /** Gets the code that was typed too. The card is missing where the server didn't list it. */
  onCreatCardSuccess: (card: SavedPaymentCard | undefined, cvv: string) => void;
}

/** Takes a new card without leaving the checkout. */
export function CheckoutAddPaymentCardScreen(props: CheckoutAddPaymentCardScreenProps) {
  const { navigator, onCreatCardSuccess } = props;
  const sheet = useRef<OverlayHandle>(null);
  // Asked after the request, because the sheet can be gone by the time the answer arrives.
  const isHere = useIsHere();
  useNoScreenshots();
  // The empty dependency list ties the event to the opening of the sheet, not to each render.
  useEffect(() => AnalyticsZAT.track("new_cards_checkout"), []);

  // The `try` covers the callback too, so an error thrown there is shown like a failed save and
  // the sheet isn't closed.
  const submit = async (typed: CardFormData) => {
    try {
      const { data, idCreated } = await saveCard(typed);
      // Who has closed the sheet meanwhile goes on with the card of before.
      if (!isHere()) return;
      // The answer holds a list of cards, and the new one is picked by its id: with `idCreated` 7
      // and cards 5 and 7, the second is handed over. The code comes from the typed form, not from
      // the answer.
      onCreatCardSuccess(
        present(data).find(({ id }) => id === idCreated),
        typed.cvv,
      );
      // Closing comes last, once the caller has the card. The optional call does nothing if the
      // sheet is no longer mounted.
      sheet.current?.close();
    } catch (error) {
      showGenericError(getDefaultApiError(error));
    }
  };
  return (
    <Overlay
      scrollsItself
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
          <ScrollView offsetHeader="none" keyboardShouldPersistTaps="handled" style={styles.form}>
            <PaymentCardForm title={I18n.t("card_use")} onSubmit={submit} />
          </ScrollView>
        </>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: "$edgeSpacing" },
  form: { maxHeight: "0.7 * $screenHeight" },
  title: { paddingHorizontal: "$edgeSpacing", fontSize: 18, fontWeight: "bold" },
});
