/*
 * Lets the customer pick a saved card, add a new one or take another way to pay, and sends the
 * pick on once the terms are agreed to. The pick is worked out in useChoice and the request goes
 * through usePaymentMethodChange, while the cards and the state of loading or creating them come
 * from the store. Saved and new cards both end in payByCard. While the card form is open the
 * footer with its confirm button is gone, and creating a card takes over as the way to finish.
 */
import { useCallback, useEffect, useState } from "react";
import { View } from "react-native";
import { useNoScreenshots } from "../../../../../src/device/useNoScreenshots";
import { I18n } from "../../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../../src/kit/FeedbackView";
import { PrimaryButton } from "../../../../../src/kit/PrimaryButton";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { ScrollView } from "../../../../../src/kit/ScrollView";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { ApplePay } from "../../../../../src/payment/ApplePay";
import { getPaymentMethodData } from "../../../../../src/payment/getPaymentMethodData";
import { PaymentCardActions } from "../../../../../src/payment/PaymentCardActions";
import { PaymentChooser } from "../../../../../src/payment/PaymentChooser";
import { PaymentMethods } from "../../../../../src/payment/PaymentMethods";
import type { CardFormData } from "../../../../../src/payment/SavedPaymentCard";
import { useAppDispatch, useAppSelector } from "../../../../../src/store/AppHooks";
import { ScreenState } from "../../../../../src/store/states";
import { present } from "../../../../../src/utils/present";
import { useIsHere } from "../../../../../src/utils/useIsHere";
import { DailyPaymentsUtil } from "../../../checkout/DailyPaymentsUtil";
import { ScreenFooter } from "../../../ScreenFooter";
import type { DailyPaymentMethod } from "../../DailyCartData";
import { DailyPaymentTermsCheckbox } from "../DailyPaymentTermsCheckbox";
import { CardSection } from "./CardSection";
import { FeeMessage } from "./FeeMessage";
import { styles } from "./styles";
import { useChoice } from "./useChoice";
import { usePaymentMethodChange } from "./usePaymentMethodChange";

export interface DailyPaymentMethodsScreenProps extends ScreenProps {
  /**
   * May be missing or hold nulls, so it goes through present before it is read. A code that isn't
   * in it is neither offered nor kept as the choice.
   */
  validPaymentMethods?: readonly (DailyPaymentMethod | null)[] | null;
  /**
   * The shop uses another way to pay from now on, or may do so: what the opener shows of it is to be read again. Gets
   * the code that was typed, and for which card.
   */
  onSelectCardSuccess?: (cvv?: string, cardId?: string) => void;
}

const { CC, APPLE_PAY } = PaymentMethods;

/** How the first generation's groceries are paid, now and when they come by themselves. */
export function DailyPaymentMethodsScreen(props: DailyPaymentMethodsScreenProps) {
  const { navigator } = props;
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const { screenState, message, isCreateNewCardLoading, createNewCardMessage } = useAppSelector(
    ({ paymentCard }) => paymentCard,
  );
  // Needed only for the total on the Apple Pay button, which falls back to 0 without an invoice.
  const invoice = useAppSelector(({ cart }) => cart.invoice);
  const validPaymentMethods = present(props.validPaymentMethods);
  const choice = useChoice(validPaymentMethods);
  const { cards, hasCards, others, method, card, isCvvWanted, cvv } = choice;
  // What the customer asked for. Whether the form is really open is isCardFormOpen below, which
  // can also be true without a tap.
  const [shouldRenderCardForm, setRenderCardForm] = useState(false);
  const [isTermsAgreed, setTermsAgreed] = useState(false);
  // A failed change closes the card form: a card that was made from it exists by then, and sending
  // the form again would ask for another one.
  const { isBusy, changePaymentMethod } = usePaymentMethodChange(props, () => setRenderCardForm(false));
  useNoScreenshots();

  // Keeps its identity between renders, so the effect below doesn't load the cards again each
  // time. The retry button uses it too.
  const loadPaymentCards = useCallback(() => void dispatch(PaymentCardActions.getPaymentCards()), [dispatch]);
  useEffect(() => {
    // A shop that takes no cards is never asked for them, and loadState then counts as loaded at
    // once.
    if (hasCards) loadPaymentCards();
  }, [hasCards, loadPaymentCards]);
  // What is said of a refused card stays until this screen closes.
  useEffect(() => () => void dispatch(PaymentCardActions.clearFeedbackState()), [dispatch]);

  const feeOf = (code: string) => validPaymentMethods.find((valid) => valid.code === code)?.fee;
  // The code is a parameter because it has two sources: the field beside a saved card, or the form
  // of a new one. It is left out of the request altogether when the shop doesn't want it.
  const payByCard = (id: string, code: string) =>
    changePaymentMethod({
      payment_method: CC,
      id_customer_token: id,
      ...(isCvvWanted && { cvv: code }),
    });
  // Creates the card first and pays with it second, since the change needs the id that creating it
  // returns.
  const onCreateNewCard = async (form: CardFormData) => {
    // Turns the action's two callbacks into one promise. A failure resolves with undefined instead
    // of rejecting, so nothing is thrown back into the form, and the reason reaches the screen
    // through createNewCardMessage.
    const id = await new Promise<string | undefined>((resolve) => {
      dispatch(PaymentCardActions.createPaymentCard(form, resolve, () => resolve(undefined)));
    });
    // Who left while the card was being created keeps the card, but the way to pay stays as it
    // was.
    if (id && isHere()) payByCard(id, form.cvv);
  };
  // A card is only set while cards are the chosen method, so the second branch is left with Apple
  // Pay or cash. The plain button calls this without an argument, as its press event would
  // otherwise be sent as the network token.
  const onConfirmPayment = (networkToken?: string) => {
    if (card) payByCard(card.id, cvv);
    else if (method) {
      changePaymentMethod({ payment_method: method, ...(networkToken && { network_token: networkToken }) });
    }
  };

  // Without anything else to choose, a first card is all that is left.
  const isCardFormOpen = hasCards && (shouldRenderCardForm || (cards.length === 0 && others.length === 0));
  // An empty screenState means that loading hasn't begun yet, and shows as loading rather than as
  // an empty list.
  const loadState = hasCards ? screenState || ScreenState.LOADING : ScreenState.SUCCESS;
  const isDisabled = !choice.isComplete || !isTermsAgreed;
  // Apple Pay's own button is needed only where the shop may charge again later. Otherwise the
  // plain button sends the method without a token.
  const isPhoneAsked =
    method === APPLE_PAY && DailyPaymentsUtil.isPaymentMethodSubscribable(APPLE_PAY, validPaymentMethods);
  // Handed to the card section and to the footer alike. Both work on the same isTermsAgreed, so a
  // yes given in one place holds in the other.
  const terms = (
    <DailyPaymentTermsCheckbox value={isTermsAgreed} onChange={setTermsAgreed} navigator={navigator} />
  );
  return (
    <ScreenView>
      <FeedbackView
        state={isBusy || isCreateNewCardLoading ? ScreenState.RELOADING : loadState}
        message={createNewCardMessage}
        offsetHeader="none"
        errorView={{ message, buttonText: I18n.t("retry"), buttonAction: loadPaymentCards }}
      >
        {() => (
          <>
            <ScrollView
              offsetHeader="none"
              isKeyboardAware
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.content}
            >
              <View>
                <Text allowFontScaling accessibilityRole="header" style={styles.title}>
                  {I18n.t("daily_payment_methods_title")}
                </Text>
                <Text allowFontScaling style={styles.subtitle}>
                  {I18n.t(
                    hasCards || others.length > 0
                      ? "daily_payment_methods_subtitle"
                      : "daily_payment_methods_none",
                  )}
                </Text>
              </View>
              {hasCards ? (
                <CardSection
                  choice={choice}
                  fee={feeOf(CC)}
                  isFormOpen={isCardFormOpen}
                  onToggleForm={setRenderCardForm}
                  onCreate={onCreateNewCard}
                  canCreate={isTermsAgreed}
                >
                  {terms}
                </CardSection>
              ) : null}
              {others.length > 0 ? (
                <View>
                  {hasCards ? (
                    <Text allowFontScaling accessibilityRole="header" style={styles.sectionTitle}>
                      {I18n.t("daily_payment_methods_other")}
                    </Text>
                  ) : null}
                  <View style={styles.choices}>
                    <PaymentChooser
                      methods={others.map((code) => ({
                        code,
                        title: getPaymentMethodData(code).text,
                        renderDetails: () => <FeeMessage fee={feeOf(code)} />,
                      }))}
                      chosen={isCardFormOpen ? undefined : method}
                      onChoose={(code) => {
                        // The form has to close as well: while it is open no method is marked as
                        // chosen and the confirm button is hidden.
                        setRenderCardForm(false);
                        choice.chooseOther(code);
                      }}
                    />
                  </View>
                </View>
              ) : null}
            </ScrollView>
            {isCardFormOpen ? null : (
              <ScreenFooter>
                {terms}
                {isPhoneAsked ? (
                  <ApplePay
                    height={50}
                    borderRadius={8}
                    disabled={isDisabled}
                    invoice={{ total: invoice?.total ?? 0 }}
                    onPay={onConfirmPayment}
                  />
                ) : (
                  <PrimaryButton
                    title={I18n.t("daily_payment_methods_confirm")}
                    disabled={isDisabled}
                    onPress={() => onConfirmPayment()}
                    style={styles.confirm}
                  />
                )}
              </ScreenFooter>
            )}
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
}
