/*
 * Puts the card form on a screen of its own and turns a submission into a `createPaymentCard`
 * action. The action's callbacks settle a promise, and the form stays busy until then. After a
 * success the caller gets the id and the code, and the modal closes; after a failure the form
 * stays, with the message from the store.
 */
import { useEffect } from "react";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { ScrollView } from "../../kit/ScrollView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { useIsHere } from "../../utils/useIsHere";
import { PaymentCardActions } from "../PaymentCardActions";
import { PaymentCardForm } from "../PaymentCardForm";
import type { CardFormData } from "../SavedPaymentCard";

export interface PaymentCardFormScreenProps extends ScreenProps {
  /** Gets the new card's id and the code that was typed with it. */
  onCreateCard?: (id: string, cvv: string) => void;
}

/** Adds a card to those that the shop keeps for the customer. */
export const PaymentCardFormScreen: ScreenComponent = (props: PaymentCardFormScreenProps) => {
  const { navigator, onCreateCard } = props;
  const dispatch = useAppDispatch();
  const message = useAppSelector(({ paymentCard }) => paymentCard.createNewCardMessage);
  const isHere = useIsHere();
  useNoScreenshots();

  // The effect does nothing but return its clean-up, so the message is forgotten when the screen
  // goes and isn't there the next time it opens.
  useEffect(() => () => void dispatch(PaymentCardActions.clearFeedbackState()), [dispatch]);

  // A failure resolves to undefined and doesn't reject, so the form is released for another try
  // and the check for an id ends the matter here.
  const create = async (card: CardFormData) => {
    const id = await new Promise<string | undefined>((resolve) => {
      dispatch(PaymentCardActions.createPaymentCard(card, resolve, () => resolve(undefined)));
    });
    // Who has closed the form meanwhile has gone on without this card.
    if (!id || !isHere()) return;
    // The code is taken from what was typed, because the success callback brings the id alone.
    if (typeof onCreateCard === "function") onCreateCard(id, card.cvv);
    void navigator.dismissModal();
  };
  return (
    <FeedbackView message={message}>
      {() => (
        <ScrollView isKeyboardAware keyboardShouldPersistTaps="handled">
          <PaymentCardForm title={I18n.t("add_new_card")} onSubmit={create} />
        </ScrollView>
      )}
    </FeedbackView>
  );
};
// A function, so the title is translated when the options are asked for and not when the module
// loads.
PaymentCardFormScreen.options = () => ({ topBar: { title: { text: I18n.t("card_form_title") } } });
