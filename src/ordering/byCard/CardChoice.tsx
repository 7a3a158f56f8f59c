/*
 * Lists the saved cards with a code field and orders with the chosen one. The choice and the typed
 * code are held here and passed up as they happen, so the checkout knows them even if the sheet
 * closes without an order. Submitting hands over both and then closes the sheet; adding a card
 * closes it first and then calls the checkout.
 */
import { useRef, useState } from "react";
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { I18n } from "../../i18n/I18n";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { Validation } from "../../kit/Validation";
import { SavedCards } from "../../payment/SavedCards";
import type { SavedPaymentCard } from "../../payment/SavedPaymentCard";
import { StyleSheet } from "../../theme/StyleSheet";
import { WhenOnline } from "../WhenOnline";
import type { CardAndCode } from "./placeByCard";

/** What the checkout gives the sheet. */
export interface CardChoiceProps {
  paymentCards: readonly SavedPaymentCard[];
  selectedPaymentCard?: SavedPaymentCard;
  /** Hears every choice at once, and every code. */
  onSelectPaymentCard: (card: SavedPaymentCard) => void;
  onChangeCvv: (cvv: string, cardId?: string) => void;
  /** Orders with the chosen card. */
  onSubmit: (payer: CardAndCode) => void;
  addNewCard: () => void;
}

interface Props extends CardChoiceProps {
  title: string;
  addTitle: string;
  /** The code that was typed stays for the next card. */
  keepsCode?: boolean;
  listStyle: StyleProp<ViewStyle>;
  onClose: () => void;
}

/** The contents of a sheet with the cards that can pay instead, also at once. */
export function CardChoice(props: Props) {
  const { title, keepsCode, listStyle, onClose, paymentCards, onSelectPaymentCard, onChangeCvv } = props;
  // Only the first value comes from the checkout: a later change of the prop doesn't move the
  // choice while the sheet is mounted.
  const [card, setCard] = useState(props.selectedPaymentCard);
  const [cvv, setCvv] = useState("");
  // A ref changes at once, where state would wait for the next render and could let a quick second
  // press through.
  const isOrdered = useRef(false);

  const choose = (chosen: SavedPaymentCard) => {
    // A code belongs to one card, so choosing another empties the field, unless it is kept: then
    // "123" is reported again under the new card's id. Pressing the chosen card again leaves the
    // code alone.
    if (chosen.id !== card?.id) {
      if (keepsCode) onChangeCvv(cvv, chosen.id);
      else setCvv("");
    }
    setCard(chosen);
    onSelectPaymentCard(chosen);
  };
  const changeCvv = (code: string) => {
    setCvv(code);
    onChangeCvv(code, card?.id);
  };
  const submit = () => {
    if (!card || isOrdered.current) return;
    // It is not reset, so a mounted sheet orders at most once.
    isOrdered.current = true;
    props.onSubmit({ cvv, cardId: card.id });
    onClose();
  };
  const add = () => {
    onClose();
    props.addNewCard();
  };
  return (
    <View style={styles.content}>
      <Text allowFontScaling accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={[styles.cards, listStyle]}
      >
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
          addTitle={props.addTitle}
        />
      </ScrollView>
      <WhenOnline>
        <PrimaryButton
          title={I18n.t("place_order_button").toUpperCase()}
          onPress={submit}
          disabled={!card || Boolean(Validation.getCVVErrorFromType(cvv, card.ccType))}
        />
      </WhenOnline>
    </View>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps the list from taking spare height, and listStyle
 * comes later and can override it.
 */
const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, paddingBottom: "$safeAreaBottomSpacing + 15" },
  title: { fontSize: 18, lineHeight: 26, fontWeight: "bold" },
  cards: { flexGrow: 0 },
  heading: { marginBottom: 4, fontSize: 13, color: "$steelColor" },
});
