/*
 * Lets the customer pick one of the saved cards in a sheet and hands its id, security code and
 * brand to the parent. The chosen id is the state that counts: the card is looked up from it on
 * each render, and useCardCode is given that card's id. The button stays disabled until there is a
 * card and a code that fits its type.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { useNoScreenshots } from "../../../src/device/useNoScreenshots";
import { I18n } from "../../../src/i18n/I18n";
import { Validation } from "../../../src/kit/Validation";
import { getSelectedPaymentCard } from "../../../src/payment/getSelectedPaymentCard";
import { SavedCards } from "../../../src/payment/SavedCards";
import type { SavedPaymentCard } from "../../../src/payment/SavedPaymentCard";
import { useCardCode } from "../../../src/payment/useCardCode";
import { MoneyPrimaryButton } from "../MoneyPrimaryButton";
import { MoneyStyleSheet } from "../theme/MoneyStyleSheet";
import { PanelTitle } from "./PanelTitle";

export interface MoneyChangeBankCardRadioGroupProps {
  /** At least one. */
  paymentCards: readonly SavedPaymentCard[];
  /** The one that was just added, or chosen before. */
  firstId?: string;
  onCardSelected: (id: string, cvv: string, brand: string | undefined) => void;
  onAddNewCard: () => void;
  onBack: () => void;
}

/** Stands in a sheet's content while the customer chooses a card. A choice always comes with the card's code. */
export function MoneyChangeBankCardRadioGroup(props: MoneyChangeBankCardRadioGroupProps) {
  const { paymentCards, onCardSelected, onAddNewCard, onBack } = props;
  // The function runs on the first render only, so a later change of `firstId` or of the cards
  // doesn't move the choice. To have a newly added card chosen, the parent has to mount this anew.
  const [chosenId, setChosenId] = useState(() => getSelectedPaymentCard(paymentCards, props.firstId));
  // An id that isn't among the cards gives undefined, which leaves no card marked and the button
  // disabled.
  const card = paymentCards.find(({ id }) => id === chosenId);
  const { cvv, setCvv } = useCardCode(card?.id);
  useNoScreenshots();
  // The check goes by the card's type, so the same digits can be complete for one card and not for
  // another.
  const isComplete = card && !Validation.getCVVErrorFromType(cvv, card.ccType);
  // The check on `card` in onPress repeats what the disabled button already ensures, because
  // TypeScript can't see that link.
  return (
    <View style={styles.panel}>
      <PanelTitle title={I18n.t("money_choose_card")} onBack={onBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.cards}>
        <SavedCards
          cards={paymentCards}
          chosenId={card?.id}
          onChoose={({ id }) => setChosenId(id)}
          cvv={cvv}
          onChangeCvv={setCvv}
          onAdd={onAddNewCard}
        />
      </ScrollView>
      <View style={styles.footer}>
        <MoneyPrimaryButton
          title={I18n.t("money_use_card")}
          disabled={!isComplete}
          onPress={() => card && onCardSelected(card.id, cvv, card.ccType)}
        />
      </View>
    </View>
  );
}

/**
 * The panel takes up at most six tenths of the screen's height. The footer lies outside the
 * ScrollView, so the button stays in view while a long list of cards scrolls.
 */
const styles = MoneyStyleSheet.create({
  panel: { flexShrink: 1, maxHeight: "0.6 * $screenHeight" },
  cards: {
    marginHorizontal: "$edgeSpacing",
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  footer: { padding: "$edgeSpacing", paddingBottom: "$safeAreaBottomSpacing + 15" },
});
