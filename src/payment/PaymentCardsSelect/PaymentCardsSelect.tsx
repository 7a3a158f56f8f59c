/*
 * Connects the list of saved cards to the store and tells its parent which card is to pay, be it
 * picked from the list or just added in the modal form. It doesn't select a card itself: the id
 * goes up through `onCreateOrSelectCard`, and the selection is read back from the store. The
 * security code takes the other way and is dispatched from here.
 */
import { I18n } from "../../i18n/I18n";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { PaymentCardActions } from "../PaymentCardActions";
import { SavedCards } from "../SavedCards";

export interface PaymentCardsSelectProps {
  navigator: ScreenNavigator;
  onCreateOrSelectCard: (id: string) => void;
}

/** The cards that the store holds, to pay for an order of the first-generation checkout. */
export function PaymentCardsSelect({ navigator, onCreateOrSelectCard }: PaymentCardsSelectProps) {
  const dispatch = useAppDispatch();
  const { cards, selectedPaymentCardId, cvv } = useAppSelector(({ paymentCard }) => paymentCard);
  // When no code is wanted, `cvv` is handed on as undefined; an empty string stands for a wanted
  // code that is still to be typed.
  const isCodeWanted = useAppSelector(({ checkout }) => Boolean(checkout.cvvRequired));
  const changeCvv = (code: string) => void dispatch(PaymentCardActions.setCvv(code));
  const addCard = () =>
    void navigator.showModal({
      screen: "zarn.PaymentCardFormScreen",
      passProps: {
        onCreateCard: (id: string, code: string) => {
          // The new card is selected by now; if another takes its place, the code goes again.
          changeCvv(code);
          // Handing on the id that is already selected keeps the code just stored, whereas a move
          // to another card empties it.
          onCreateOrSelectCard(id);
        },
      },
    });
  // A press on the card that is already selected is swallowed, so the parent isn't told twice and
  // a typed code stays.
  return (
    <>
      {cards.length > 0 ? (
        <Text allowFontScaling style={styles.heading}>
          {I18n.t("card_number")}
        </Text>
      ) : null}
      <SavedCards
        cards={cards}
        chosenId={selectedPaymentCardId}
        onChoose={({ id }) => id !== selectedPaymentCardId && onCreateOrSelectCard(id)}
        cvv={isCodeWanted ? cvv : undefined}
        onChangeCvv={changeCvv}
        onAdd={addCard}
      />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 4, marginHorizontal: 12, fontSize: 13, color: "$steelColor" },
});
