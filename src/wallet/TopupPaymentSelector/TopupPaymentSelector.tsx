/*
 * Lets the user pick a payment method for a top-up and starts the payment. Cards, the selected
 * card and the CVV live in the store, as do the amount and the request's state, while this
 * component keeps only whether the list is open and whether Apple Pay was picked. The sheet
 * switches between the chosen method and the full list. A card is confirmed directly, whereas
 * Apple Pay first has to deliver a token; both then go through the same top-up request, which may
 * lead to a bank page before onSuccess.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, Platform, Pressable, View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Animation } from "../../kit/Animation";
import { Button } from "../../kit/Button";
import { KeyboardAwareView } from "../../kit/KeyboardAwareView";
import { PrimaryButton } from "../../kit/PrimaryButton";
import { Text } from "../../kit/Text";
import { useStillness } from "../../kit/useStillness";
import { Validation } from "../../kit/Validation";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { WhenOnline } from "../../ordering/WhenOnline";
import { ApplePayButton } from "../../payment/ApplePayButton";
import { ApplePayManager } from "../../payment/ApplePayManager";
import { openBankPage } from "../../payment/openBankPage";
import { PaymentCardActions } from "../../payment/PaymentCardActions";
import { PaymentMethods } from "../../payment/PaymentMethods";
import { useApplePay } from "../../payment/useApplePay";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { amountOf } from "../../utils/amountOf";
import { useIsHere } from "../../utils/useIsHere";
import { WalletTopUpActions } from "../WalletTopUpActions";
import { ChosenMethod } from "./ChosenMethod";
import { MethodList } from "./MethodList";
import { styles } from "./styles";

interface Props {
  /**
   * While false nothing is drawn, but the hooks still run and the local state is kept.
   */
  visible: boolean;
  /** The host screen's. */
  navigator: ScreenNavigator;
  /** The credits are there. */
  onSuccess: () => void;
  /** How much of the screen it covers while nobody chooses among the methods. */
  onChangeHeight: (height: number) => void;
}

/** The top bar's white, as dark as the screen beneath the list. */
const dimmedBar = "#CCCCCC";

/** Takes the card, or the phone's wallet, that pays a top-up. It lies over the lower part of the screen. */
export function TopupPaymentSelector({ visible, navigator, onSuccess, onChangeHeight }: Props) {
  const dispatch = useAppDispatch();
  const { cards, selectedPaymentCardId, cvv } = useAppSelector(({ paymentCard }) => paymentCard);
  const { selectedAmount, screenState } = useAppSelector(({ walletTopUp }) => walletTopUp);
  const currencyCode = useAppSelector(({ settings }) => settings.country.currencyCode);
  // Anything but true, such as an answer still to come, counts as no Apple Pay.
  const hasApplePay = useApplePay() === true;
  const [isSelectingCardView, setSelecting] = useState(false);
  // Matters only when there are cards but none is selected. With two cards, none selected and this
  // false, neither method is in use and the sheet offers to add a card; picking Apple Pay sets it
  // and changes that.
  const [isApplePayChosen, setApplePayChosen] = useState(false);
  const isStill = useStillness();
  const isHere = useIsHere();
  const fade = useRef(new Animated.Value(0)).current;
  // Fades the list and the dimming in over 200 ms, or at once when stillness is wanted. On closing
  // both are unmounted straight away, so the way back to 0 mainly readies the value for the next
  // opening.
  useEffect(
    () => Animation.perform(fade, isSelectingCardView ? 1 : 0, isStill ? 0 : 200),
    [fade, isSelectingCardView, isStill],
  );
  const { componentId } = navigator;
  // The native top bar lies outside this component's views, so the scrim can't darken it and its
  // colour is set separately. Black at 0.2 over white leaves 255 × 0.8 = 204, which is CC in hex.
  // The cleanup restores white when the list closes or the component unmounts.
  useEffect(() => {
    if (!isSelectingCardView) return undefined;
    const colour = (color: string) =>
      platform.navigation.mergeOptions(componentId, { topBar: { background: { color } } });
    colour(dimmedBar);
    return () => colour(ThemeManager.colors.whiteColor());
  }, [componentId, isSelectingCardView]);

  // An id that matches no card in the list gives undefined, so everything below treats it as no
  // card selected.
  const selectedCard = cards.find(({ id }) => id === selectedPaymentCardId);
  // Without a card Apple Pay is the way, where there is one.
  const isApplePaySelected = hasApplePay && !selectedCard && (isApplePayChosen || cards.length === 0);
  // With neither a card nor Apple Pay there is nothing to switch between, and the header drops its
  // change button.
  const isNoPaymentMethodExist = cards.length === 0 && !isApplePaySelected;
  // Blocks a second top-up and a change of method while a request runs.
  const isBusy = screenState === ScreenState.RELOADING;

  // A null id has to clear the stored card too, because Apple Pay counts as selected only without
  // one. The CVV is cleared since it belonged to the card chosen before.
  const choose = (id: string | null) => {
    dispatch(PaymentCardActions.setSelectedPaymentCard(id));
    dispatch(PaymentCardActions.clearCvv());
    setApplePayChosen(id === null);
    setSelecting(false);
  };
  const addCard = () =>
    void navigator.showModal({
      screen: "zarn.PaymentCardFormScreen",
      passProps: {
        // The CVV typed in the card form is taken over, so it needn't be typed again. Closing the
        // list then shows the new card ready to pay.
        onCreateCard: (_id: string, code: string) => {
          // It is selected by now.
          dispatch(PaymentCardActions.setCvv(code));
          setApplePayChosen(false);
          setSelecting(false);
        },
      },
    });

  // Given to the top-up action for payments the bank wants confirmed. The top-up's number takes
  // the place of an order number.
  const handleThreeDSecure = (uri: string, topUpNumber: string) =>
    openBankPage({ navigator, uri, orderNumber: topUpNumber, isOverModal: true });
  // For a card paymentId is its id; for Apple Pay it is the token, and the CVV is sent empty so
  // that one left in the store doesn't go along.
  const confirmTopUp = (paymentId: string, isApplePay = false) => {
    // Checked here as well as on the buttons, because the Apple Pay token arrives some time after
    // the press.
    if (!selectedAmount || isBusy) return;
    const request = {
      requestedAmount: selectedAmount,
      paymentId,
      paymentMethodCode: isApplePay ? PaymentMethods.APPLE_PAY : PaymentMethods.CC,
      currencyCode,
      cvv: isApplePay ? "" : cvv,
    };
    // isHere is passed as a function, so the action can ask later whether this component is still
    // there.
    dispatch(WalletTopUpActions.createTopUp(request, onSuccess, handleThreeDSecure, isHere));
  };
  // Payment starts only in the callback of the initialisation. No top-up is created here: that
  // happens when ApplePayButton reports a token, which reaches confirmTopUp.
  const payWithApplePay = () =>
    void ApplePayManager.initializeApplePay(
      () =>
        void ApplePayManager.initializePayment({
          invoice: { total: amountOf(selectedAmount) },
          currencyCode,
        }),
    );

  // Has to stay below all the hooks, since React needs the same hooks in the same order on every
  // render.
  if (!visible) return null;
  // Only iOS gets the keyboard-aware frame around the sheet; other platforms use a plain View.
  const Frame = Platform.OS === "ios" ? KeyboardAwareView : View;
  // Paying also waits while the list is open, so the method that pays is the one shown on the
  // sheet.
  const cannotPay = !selectedAmount || isSelectingCardView;
  return (
    <>
      {isSelectingCardView ? (
        <Animated.View style={[styles.dimmed, { opacity: fade }]}>
          <Pressable
            // The button above the list says it.
            aria-hidden
            tabIndex={-1}
            onPress={() => setSelecting(false)}
            style={styles.scrim}
          />
        </Animated.View>
      ) : null}
      <Frame pointerEvents="box-none" style={styles.place}>
        <View
          onLayout={({ nativeEvent }) => !isSelectingCardView && onChangeHeight(nativeEvent.layout.height)}
          style={styles.sheet}
        >
          <View style={styles.header}>
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {I18n.t(
                isSelectingCardView
                  ? "wallet_top_up_payment_selector_second_title"
                  : "wallet_top_up_payment_selector_default_title",
              )}
            </Text>
            {isNoPaymentMethodExist ? null : (
              <Button
                title={I18n.t(
                  isSelectingCardView
                    ? "wallet_top_up_payment_selector_cancel"
                    : "wallet_top_up_payment_selector_change",
                )}
                disabled={isBusy}
                onPress={() => setSelecting(!isSelectingCardView)}
                style={styles.change}
                textStyle={styles.changeText}
              />
            )}
          </View>
          {isSelectingCardView ? (
            <Animated.View style={{ opacity: fade }}>
              <MethodList
                cards={cards}
                selectedId={selectedCard?.id}
                hasApplePay={hasApplePay}
                isApplePaySelected={isApplePaySelected}
                onChoose={choose}
                onAddCard={addCard}
              />
            </Animated.View>
          ) : (
            <ChosenMethod
              card={selectedCard}
              isApplePay={isApplePaySelected}
              cvv={cvv}
              onChangeCvv={(code) => void dispatch(PaymentCardActions.setCvv(code))}
              onAddCard={addCard}
            />
          )}
          <WhenOnline>
            {isApplePaySelected ? (
              <ApplePayButton
                disabled={cannotPay || isBusy}
                onPress={payWithApplePay}
                onPaymentSuccess={(token) => confirmTopUp(token, true)}
                onPaymentFailure={(message) => void dispatch(WalletTopUpActions.createTopUpFailure(message))}
              />
            ) : (
              <PrimaryButton
                title={I18n.t("wallet_confirm")}
                isLoading={isBusy}
                disabled={
                  cannotPay ||
                  !selectedCard ||
                  Boolean(Validation.getCVVErrorFromType(cvv, selectedCard.ccType))
                }
                onPress={() => selectedCard && confirmTopUp(selectedCard.id)}
              />
            )}
          </WhenOnline>
        </View>
      </Frame>
    </>
  );
}
