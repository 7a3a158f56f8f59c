import { ScrollView } from "react-native";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import type { ScreenProps } from "../../navigation/screens";
import { PaymentCardForm } from "../../payment/PaymentCardForm";
import type { CardFormData } from "../../payment/SavedPaymentCard";
import { saveCard } from "../../payment/saveCard";
import { StyleSheet } from "../../theme/StyleSheet";
import { useIsHere } from "../../utils/useIsHere";
import { GiftCardsOverlay } from "../GiftCardsOverlay";

export interface GiftCardsAddCardScreenProps extends ScreenProps {
  /** Orders with the card that was just added. */
  onSubmitForNewlyAddedCard: (added: { createdCardId: string; cvv: string }) => void;
}

/** Takes a new card, which pays at once. */
export function GiftCardsAddCardScreen({
  navigator,
  onSubmitForNewlyAddedCard,
}: GiftCardsAddCardScreenProps) {
  const isOpen = useIsHere();
  useNoScreenshots();

  const submit = async (card: CardFormData) => {
    try {
      const { idCreated } = await saveCard(card);
      // Who has closed the sheet meanwhile doesn't order with this card.
      if (!isOpen()) return;
      await navigator.dismissOverlay();
      onSubmitForNewlyAddedCard({ createdCardId: idCreated, cvv: card.cvv });
    } catch (error) {
      if (isOpen()) showGenericError(getDefaultApiError(error));
    }
  };
  return (
    <GiftCardsOverlay
      navigator={navigator}
      shouldHandleKeyboard
      accessibilityLabel={I18n.t("gc_add_new_card")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <ScrollView keyboardShouldPersistTaps="handled">
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("gc_add_new_card")}
          </Text>
          <Text allowFontScaling style={styles.text}>
            {I18n.t("gc_add_new_card_text")}
          </Text>
          <PaymentCardForm title={I18n.t("gc_add_and_pay").toUpperCase()} onSubmit={submit} />
        </ScrollView>
      )}
    </GiftCardsOverlay>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 16 },
  title: { paddingHorizontal: "$edgeSpacing", fontSize: 18, lineHeight: 26, fontWeight: "bold" },
  text: {
    paddingHorizontal: "$edgeSpacing",
    paddingTop: 4,
    fontSize: 13,
    lineHeight: 19,
    color: "$steelColor",
  },
});
