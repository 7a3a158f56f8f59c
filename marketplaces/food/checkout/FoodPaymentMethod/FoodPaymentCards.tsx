/*
 * Loads the customer's saved cards, offers them and lets the basket know once one is chosen. A
 * press, a newly added card and the automatic choice after loading all go through `choose`. The
 * chosen card lives in the checkout's state, and the list of cards in this component.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { Loader } from "../../../../src/kit/Loader";
import { PaymentCardService } from "../../../../src/payment/PaymentCardService";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { SavedCards } from "../../../../src/payment/SavedCards";
import type { SavedPaymentCard } from "../../../../src/payment/SavedPaymentCard";
import { RequestState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { amountOf } from "../../../../src/utils/amountOf";
import { present } from "../../../../src/utils/present";
import { setPaymentMethodRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";

interface FoodPaymentCardsProps extends CheckoutPartProps {
  /**
   * Called with true before a chosen card is sent and with false afterwards, also when sending has
   * failed.
   */
  setLoading: (isLoading: boolean) => void;
}

/** The customer's cards, of which the basket hears once one is chosen. */
export function FoodPaymentCards({ checkout, setLoading }: FoodPaymentCardsProps) {
  const { data, requestState, paymentCardID, paymentCardCVV = "", ...state } = useCheckoutState(checkout);
  // Undefined means that no answer has come yet and draws the loader. An empty list stands for no
  // cards or a failed loading.
  const [cards, setCards] = useState<readonly SavedPaymentCard[]>();

  const choose = async ({ id, ccMasked, ccType }: SavedPaymentCard, cvv?: string) => {
    // Stored before the request, so the choice shows at once. Without a `cvv` the field is set to
    // undefined, which drops a code typed for another card.
    checkout.set({
      selectedPaymentMethod: PaymentMethods.CC,
      paymentCardID: id,
      paymentCardMask: ccMasked,
      ccType,
      paymentCardCVV: cvv,
    });
    setLoading(true);
    // The credits in use go along, so that choosing a card doesn't take them off.
    await setPaymentMethodRequest(checkout, { walletAmount: amountOf(data?.walletAmount) }).catch(
      () => undefined,
    );
    setLoading(false);
  };

  // An effect event lets the effect below run on mount alone, without listing what is read here.
  // During the wait `state` stays as it was when the call began, which is why the choice is
  // checked against `checkout.state` afterwards.
  const load = useEffectEvent(async () => {
    try {
      const answer = await PaymentCardService.getPaymentCards();
      const list = present(answer.data?.data);
      setCards(list);
      const { paymentCardID: lastUsed } = state.lastUsedPaymentDetails;
      // The last used id is a string while the server's may be a number, hence `String(id)`: 9002
      // matches "9002". The last used card goes before the default one, and without either none is
      // chosen.
      const card = list.find(({ id }) => String(id) === lastUsed) ?? list.find(({ isDefault }) => isDefault);
      // The customer may have gone on to another way to pay meanwhile.
      const { selectedPaymentMethod, paymentCardID: chosen } = checkout.state;
      if (card && !chosen && selectedPaymentMethod === PaymentMethods.CC) await choose(card);
    } catch (error) {
      // Ends the loader, so that a card can still be added after a failure.
      setCards([]);
      showGenericError(getDefaultApiError(error));
    }
  });
  useEffect(() => void load(), []);

  const addCard = () =>
    void checkout.opener.showOverlay({
      screen: "zarn.FoodPaymentCardsScreen",
      passProps: {
        onCreatCardSuccess: (card, cvv) => {
          // Without a card to go by, the list is loaded anew. Otherwise the new card is appended,
          // even if the list hasn't come yet, and chosen with the code that was just typed.
          if (!card) return void load();
          setCards((list = []) => [...list, card]);
          void choose(card, cvv);
        },
      },
    });

  if (!cards) return <Loader style={styles.loader} />;
  // A press on the card already chosen sends nothing. The code is passed on only if the basket
  // requires it, and typing it changes the state without a request.
  return (
    <SavedCards
      cards={cards}
      chosenId={paymentCardID}
      onChoose={(card) => card.id !== paymentCardID && void choose(card)}
      cvv={data?.paymentRequireCvv ? paymentCardCVV : undefined}
      onChangeCvv={(code) => checkout.set({ paymentCardCVV: code })}
      shouldFocusCvv={!state.isOverlayVisible}
      onAdd={addCard}
      isBusy={requestState === RequestState.LOADING}
    />
  );
}

const styles = StyleSheet.create({ loader: { alignSelf: "center", marginVertical: 12 } });
