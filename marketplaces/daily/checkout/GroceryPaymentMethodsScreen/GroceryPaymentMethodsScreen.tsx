/*
 * Lets a customer choose how the cart is paid and sets that on the cart. useChoice holds what is
 * chosen, and useCartPayment does the requests. Cash and cards without a code go straight to
 * setMethod; cards with a code and a new Apple Pay approval go through register first, which gets
 * setMethod as its next step. Once the method is set, onSet tells the opener and closes the sheet.
 * Saved cards come from the store and are loaded when the cart allows paying by card.
 */
import { useCallback, useEffect } from "react";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { useNoScreenshots } from "../../../../src/device/useNoScreenshots";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { ApplePay } from "../../../../src/payment/ApplePay";
import { getPaymentMethodData } from "../../../../src/payment/getPaymentMethodData";
import { PaymentCardActions } from "../../../../src/payment/PaymentCardActions";
import { PaymentChooser } from "../../../../src/payment/PaymentChooser";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { SavedCards } from "../../../../src/payment/SavedCards";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { toAmount } from "../../../../src/utils/toAmount";
import { GroceryModal } from "../../GroceryModalHeader";
import { OfGroceryCustomer } from "../../OfGroceryCustomer";
import { GroceryButton, ScreenFooter } from "../../ScreenFooter";
import { ActivationNote } from "../ActivationNote";
import { confirmWithBank } from "../confirmWithBank";
import { useCartPayment } from "../useCartPayment";
import { useChoice } from "./useChoice";

export interface GroceryPaymentMethodsScreenProps extends ScreenProps {
  /** The cart is paid otherwise from now on. */
  onSelectCardSuccess?: () => void;
}

const { CC, APPLE_PAY } = PaymentMethods;

/** The number of a card that may have been added a moment ago. */
const getSelectedCreditCardMask = (id: string) =>
  appStore.getState()?.paymentCard.cards.find((card) => card.id === id)?.ccMasked;

/** How the groceries are paid: by a saved card or a new one, by Apple Pay or in cash. */
export const GroceryPaymentMethodsScreen = (props: GroceryPaymentMethodsScreenProps) => (
  <OfGroceryCustomer navigator={props.navigator} headerTitle={I18n.t("grocery_modal_header_payment_select")}>
    <PaymentMethodChoice {...props} />
  </OfGroceryCustomer>
);

/**
 * Split from the screen above so that its hooks, which read the cart and load the cards, run
 * inside OfGroceryCustomer.
 */
function PaymentMethodChoice(props: GroceryPaymentMethodsScreenProps) {
  const { navigator, onSelectCardSuccess } = props;
  const dispatch = useAppDispatch();
  const { screenState, message, createNewCardMessage } = useAppSelector(({ paymentCard }) => paymentCard);
  // The amount still due comes first, and the order's total stands in when toAmount finds none:
  // "12.50" due is used whatever the total is. As ?? passes over null and undefined alone, a
  // result of 0 would stand. With neither amount, total is undefined and Apple Pay cannot be
  // approved.
  const total = useAppSelector(
    ({ groceryCart: { cartData } }) =>
      toAmount(cartData.paymentDetails?.orderPaymentAmount) ?? toAmount(cartData.orderTotal),
  );
  const choice = useChoice();
  const { methods, selectedPaymentMethod, card, cvv } = choice;
  useNoScreenshots();

  const hasCards = methods.includes(CC);
  // Kept the same between renders, as the effect below depends on it and would otherwise load the
  // cards after each render. It also serves the retry button and a card that could not be added.
  const loadCards = useCallback(() => void dispatch(PaymentCardActions.getGroceryPaymentCards()), [dispatch]);
  useEffect(() => {
    // Without card payment nothing is loaded, which is why the state of the cards is passed over
    // further down.
    if (hasCards) loadCards();
  }, [hasCards, loadCards]);
  // What is said of a refused card stays until this sheet closes.
  useEffect(() => () => void dispatch(PaymentCardActions.clearFeedbackState()), [dispatch]);

  // Shared by this sheet and the one that adds a card, so both show the bank's page in the same
  // way.
  const handleThreeDSecure = confirmWithBank(navigator);
  const { isBusy, setMethod, register } = useCartPayment({
    handleThreeDSecure,
    // Runs after the cart has taken the method. The tracker wants the earlier method first, the
    // reverse of the order received here.
    onSet: (code, before) => {
      GroceryAnalytics.trackPaymentMethodSelect(before, code);
      onSelectCardSuccess?.();
      void navigator.dismissModal();
    },
  });
  const confirm = () => {
    // The button keeps the focus beneath the loader.
    if (isBusy) return;
    // Other methods need no card. With nothing chosen, the undefined method ends it here and no
    // request is sent.
    if (selectedPaymentMethod !== CC) return selectedPaymentMethod && setMethod(selectedPaymentMethod);
    if (!card) return;
    // Kept as a function, because for a card with a code it may run only after the bank has
    // agreed; a refusal must leave the cart as it was.
    const use = () => setMethod(CC, card.id, card.ccMasked);
    // The code belongs to this card: useChoice drops it when another card is chosen.
    if (card.isCvvRequired) register({ paymentMethodCode: CC, idCustomerToken: card.id, cvv }, use);
    else use();
  };
  // The mask is passed as a function that reads the store when called, since this render's cards
  // cannot include one that is added later.
  const addCard = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.GroceryAddPaymentCardScreen",
      passProps: { getSelectedCreditCardMask, handleThreeDSecure, onAddCardFailed: loadCards },
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });

  // An undefined cvv tells SavedCards that the chosen card needs no code; an empty string would
  // mean one that is still to be typed.
  const renderCards = () => (
    <SavedCards
      cards={choice.cards}
      chosenId={card?.id}
      onChoose={({ id }) => choice.setCardId(id)}
      cvv={card?.isCvvRequired ? cvv : undefined}
      onChangeCvv={choice.setCvv}
      onAdd={addCard}
    />
  );
  // Being busy comes before the state of the cards, so the loader covers a payment under way, and
  // RELOADING leaves the content in place beneath it. The footer has one button at a time: Apple's
  // own while an approval is needed, otherwise Continue, which stays disabled until the choice is
  // complete. isReady is a function, so Apple Pay can ask again at the moment of the press.
  return (
    <GroceryModal navigator={navigator} headerTitle={I18n.t("grocery_modal_header_payment_select")}>
      <FeedbackView
        state={isBusy ? ScreenState.RELOADING : hasCards ? screenState : ScreenState.SUCCESS}
        message={createNewCardMessage}
        offsetHeader="none"
        errorView={{ message, buttonText: I18n.t("retry"), buttonAction: loadCards }}
      >
        {() => (
          <>
            <ScrollView
              offsetHeader="none"
              isKeyboardAware
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.content}
            >
              <ActivationNote />
              <PaymentChooser
                methods={methods.map((code) => ({
                  code,
                  title: getPaymentMethodData(code).text,
                  renderDetails: code === CC ? renderCards : undefined,
                }))}
                chosen={selectedPaymentMethod}
                onChoose={choice.setMethod}
              />
            </ScrollView>
            <ScreenFooter>
              {choice.isAppleNew ? (
                <ApplePay
                  height={48}
                  borderRadius={8}
                  invoice={{ total }}
                  isReady={() => !isBusy}
                  onPay={(applePayToken) =>
                    register({ paymentMethodCode: APPLE_PAY, applePayToken }, () => setMethod(APPLE_PAY))
                  }
                />
              ) : (
                <GroceryButton title={I18n.t("continue")} disabled={!choice.isComplete} onPress={confirm} />
              )}
            </ScreenFooter>
          </>
        )}
      </FeedbackView>
    </GroceryModal>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: "$edgeSpacing", paddingBottom: 32 },
});
