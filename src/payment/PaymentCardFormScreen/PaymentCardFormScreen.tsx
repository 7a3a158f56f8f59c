import { useEffect, useRef } from "react";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { FeedbackView } from "../../kit/FeedbackView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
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
  const isLoading = useAppSelector(({ paymentCard }) => paymentCard.isCreateNewCardLoading);
  const message = useAppSelector(({ paymentCard }) => paymentCard.createNewCardMessage);
  const isOpen = useRef(true);
  useNoScreenshots();

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      dispatch(PaymentCardActions.resetInitialValue());
      dispatch(PaymentCardActions.clearFeedbackState());
    };
  }, [dispatch]);

  const create = (card: CardFormData) => {
    const leave = (id: string) => {
      // Who has closed the form meanwhile has gone on without this card.
      if (!isOpen.current) return;
      if (typeof onCreateCard === "function") onCreateCard(id, card.cvv);
      void navigator.dismissModal();
    };
    dispatch(PaymentCardActions.createPaymentCard(card, leave));
  };
  return (
    <FeedbackView message={message}>
      {() => (
        <PaymentCardForm
          isLoading={isLoading}
          onSubmit={create}
          setCardInitialValue={(values) => void dispatch(PaymentCardActions.setInitialValue(values))}
          navigator={navigator}
        />
      )}
    </FeedbackView>
  );
};
