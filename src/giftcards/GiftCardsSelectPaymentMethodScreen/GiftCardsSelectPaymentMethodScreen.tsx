import { useRef, useState } from "react";
import { ScrollView } from "react-native";
import { I18n } from "../../i18n/I18n";
import type { OverlayHandle } from "../../kit/Overlay";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { Validation } from "../../kit/Validation";
import type { ScreenProps } from "../../navigation/screens";
import { WhenOnline } from "../../ordering/WhenOnline";
import { SavedCards } from "../../payment/SavedCards";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { StyleSheet } from "../../theme/StyleSheet";
import type { GiftCardOrderDraft } from "../GiftCardData";
import { GiftCardsOverlay } from "../GiftCardsOverlay";

export interface GiftCardsSelectPaymentMethodScreenProps extends ScreenProps {
  orderDetails: GiftCardOrderDraft;
  paymentCards: readonly SavedPaymentCard[];
  selectedPaymentCard?: SavedPaymentCard;
  /** Hears every choice at once, and every code. */
  onSelectPaymentCard: (card: SavedPaymentCard) => void;
  onChangeCvv: (cvv: string, cardId?: string) => void;
  /** Orders with the chosen card. */
  onSubmit: (payer: { cvv: string; cardId: string }) => void;
  addNewCard: () => void;
}

/** Another card to pay gift cards with, also at once. */
export function GiftCardsSelectPaymentMethodScreen(props: GiftCardsSelectPaymentMethodScreenProps) {
  const { navigator, paymentCards, onSelectPaymentCard, onChangeCvv, onSubmit, addNewCard } = props;
  const sheet = useRef<OverlayHandle>(null);
  const [card, setCard] = useState(props.selectedPaymentCard);
  const [cvv, setCvv] = useState("");
  const isOrdered = useRef(false);

  const choose = (chosen: SavedPaymentCard) => {
    if (chosen.id !== card?.id) setCvv("");
    setCard(chosen);
    onSelectPaymentCard(chosen);
  };
  const changeCvv = (code: string) => {
    setCvv(code);
    onChangeCvv(code, card?.id);
  };
  const submit = () => {
    if (!card || isOrdered.current) return;
    isOrdered.current = true;
    onSubmit({ cvv, cardId: card.id });
    sheet.current?.close();
  };
  const add = () => {
    sheet.current?.close();
    addNewCard();
  };
  return (
    <GiftCardsOverlay
      ref={sheet}
      navigator={navigator}
      shouldHandleKeyboard
      accessibilityLabel={I18n.t("gc_change_payment_method")}
      contentContainerStyle={styles.sheet}
    >
      {() => (
        <>
          <Text allowFontScaling accessibilityRole="header" style={styles.title}>
            {I18n.t("gc_change_payment_method")}
          </Text>
          <ScrollView keyboardShouldPersistTaps="handled" style={styles.cards}>
            {paymentCards.length > 0 ? (
              <Text allowFontScaling style={styles.heading}>
                {I18n.t("saved_cards")}
              </Text>
            ) : null}
            <SavedCards
              cards={paymentCards}
              chosenId={card?.id}
              onChoose={choose}
              cvv={cvv}
              onChangeCvv={changeCvv}
              onAdd={add}
            />
          </ScrollView>
          <WhenOnline>
            <PrimaryButton
              title={I18n.t("place_order_button").toUpperCase()}
              onPress={submit}
              disabled={!card || Boolean(Validation.getCVVErrorFromType(cvv, card.ccType))}
            />
          </WhenOnline>
        </>
      )}
    </GiftCardsOverlay>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12, padding: 16, paddingBottom: "$safeAreaBottomSpacing + 15" },
  title: { fontSize: 18, lineHeight: 26, fontWeight: "bold" },
  cards: { flexGrow: 0, maxHeight: "0.78 * $screenHeight - 140" },
  heading: { marginBottom: 4, fontSize: 13, color: "$steelColor" },
});
