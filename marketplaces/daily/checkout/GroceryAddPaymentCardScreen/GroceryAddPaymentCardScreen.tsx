/*
 * Takes the details of a new card and makes it the way the grocery cart is paid. The form hands
 * the card to `submit`, which saves it through the store, registers the saved id with
 * `useCartPayment`, and only then sets it as the cart's method. Each step needs the one before:
 * without an id there is nothing to register, and an unregistered card is never set. While the
 * hook is busy the form is locked, and once the method is set the modals close.
 */
import { View } from "react-native";
import { GroceryAnalytics } from "../../../../src/analytics/GroceryAnalytics";
import { useNoScreenshots } from "../../../../src/device/useNoScreenshots";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import { closeModals } from "../../../../src/navigation/closeModals";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { PaymentCardActions } from "../../../../src/payment/PaymentCardActions";
import { PaymentCardForm } from "../../../../src/payment/PaymentCardForm";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import type { CardFormData } from "../../../../src/payment/SavedPaymentCard";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { GroceryModal } from "../../GroceryModalHeader";
import { OfGroceryCustomer } from "../../OfGroceryCustomer";
import { buttonStyles } from "../../ScreenFooter";
import { ActivationNote } from "../ActivationNote";
import { type HandleThreeDSecure, useCartPayment } from "../useCartPayment";

export interface GroceryAddPaymentCardScreenProps extends ScreenProps {
  /**
   * Asked with the saved card's id, and may know no mask for it.
   */
  getSelectedCreditCardMask: (id: string) => string | undefined;
  handleThreeDSecure: HandleThreeDSecure;
  /** The card may have been saved all the same. */
  onAddCardFailed: () => void;
}

const { CC } = PaymentMethods;

/** Takes a new card, has the bank agree to it, and pays for the groceries with it. */
export const GroceryAddPaymentCardScreen = (props: GroceryAddPaymentCardScreenProps) => (
  <OfGroceryCustomer navigator={props.navigator} headerTitle={I18n.t("grocery_modal_header_add_new_card")}>
    <NewCard {...props} />
  </OfGroceryCustomer>
);

function NewCard(props: GroceryAddPaymentCardScreenProps) {
  const { navigator, getSelectedCreditCardMask, handleThreeDSecure, onAddCardFailed } = props;
  const dispatch = useAppDispatch();
  // The message about saving a card comes from the store, so a refused card is explained above the
  // form without `submit` passing anything on.
  const message = useAppSelector(({ paymentCard }) => paymentCard.createNewCardMessage);
  const isHere = useIsHere();
  useNoScreenshots();

  const { isBusy, setMethod, register } = useCartPayment({
    handleThreeDSecure,
    // Runs when the cart has taken the method, not when the card is saved. `void` drops the
    // result, as nothing here waits for the closing.
    onSet: () => void closeModals(),
    onFailed: onAddCardFailed,
  });
  const submit = async (card: CardFormData) => {
    // Turns the action's two callbacks into one awaited value. A failure resolves with undefined
    // instead of rejecting, so `submit` simply ends there, and `onAddCardFailed` isn't called by
    // it.
    const id = await new Promise<string | undefined>((resolve) => {
      dispatch(PaymentCardActions.createPaymentCard(card, resolve, () => resolve(undefined)));
    });
    // Asked after the wait, since the customer may have left the screen while the card was being
    // saved. In that case the card isn't registered or put on the cart.
    if (!id || !isHere()) return;
    // The security code goes along with the registration only; setting the method needs just the
    // id and the mask.
    register({ paymentMethodCode: CC, idCustomerToken: id, cvv: card.cvv }, () => {
      // The mask is looked up here, after the card has been registered, by the id that the server
      // gave it.
      setMethod(CC, id, getSelectedCreditCardMask(id));
      GroceryAnalytics.trackAddPayment();
    });
  };
  return (
    <GroceryModal navigator={navigator} headerTitle={I18n.t("grocery_modal_header_add_new_card")}>
      <FeedbackView
        state={isBusy ? ScreenState.RELOADING : ScreenState.SUCCESS}
        message={message}
        offsetHeader="none"
      >
        {() => (
          <ScrollView offsetHeader="none" isKeyboardAware keyboardShouldPersistTaps="handled">
            <View style={styles.head}>
              <ActivationNote />
            </View>
            <PaymentCardForm
              title={I18n.t("add_my_card")}
              buttonStyle={buttonStyles.button}
              isAlwaysKept
              // The keyboard reaches it beneath the loader.
              isLocked={isBusy}
              onSubmit={submit}
            >
              <Text allowFontScaling style={styles.note}>
                {I18n.t("grocery_pennydrop_disclaimer")}
              </Text>
            </PaymentCardForm>
          </ScrollView>
        )}
      </FeedbackView>
    </GroceryModal>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: "$edgeSpacing" },
  note: { fontSize: 12, lineHeight: 17, color: "$steelColor" },
});
