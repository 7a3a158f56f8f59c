/*
 * Lets the customer choose an offered amount or type one, and closes once the payment sheet
 * reports success. Mounting empties the wallet's top-up state in the store and loads the amounts
 * and limits. The choice is written to the store as `selectedAmount`, while the typed text and the
 * last pressed tile stay here, so that the choice can be made again when a sign-in has caused a
 * reload. `TopupPaymentSelector` lies over the page and takes the payment.
 */
import { useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { View } from "react-native";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { I18n } from "../../i18n/I18n";
import { FeedbackView, useWhenBack } from "../../kit/FeedbackView";
import { Price } from "../../kit/Price";
import { RadioRow } from "../../kit/RadioRow";
import { ScrollView, type ScrollViewHandle } from "../../kit/ScrollView";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { LostOrder } from "../../ordering/LostOrder";
import { PaymentCardActions } from "../../payment/PaymentCardActions";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import { TopupPaymentSelector } from "../TopupPaymentSelector";
import { WalletTopUpActions } from "../WalletTopUpActions";
import type { TopUpAmount } from "../WalletTopUpData";
import { getTopUpError } from "./getTopUpError";
import { OwnAmount } from "./OwnAmount";
import { styles } from "./styles";

export interface WalletTopUpScreenProps extends ScreenProps {
  /** The credits are there. */
  onTopUpSuccess?: () => void;
}

/** Buys credits with a card or the phone's wallet. */
export const WalletTopUpScreen: ScreenComponent<WalletTopUpScreenProps> = ({ navigator, onTopUpSuccess }) => {
  const dispatch = useAppDispatch();
  const topUp = useAppSelector(({ walletTopUp }) => walletTopUp);
  const { screenState, message, amounts: topUpAmounts, selectedAmount, minAmount, maxAmount } = topUp;
  const currencyName = useAppSelector(({ settings }) => settings.country.currencyName);
  /** What the customer types; absent while one of the offered amounts holds. */
  const [ownAmount, setOwnAmount] = useState<string>();
  /** The offered amount that the customer has pressed. */
  const pressed = useRef<TopUpAmount>(undefined);
  // Set on coming back from a sign-in and kept until the amounts have loaded, when the choice is
  // made again.
  const isBack = useRef(false);
  /** Of the payment sheet, which lies over the end of the page. */
  const [sheetHeight, setSheetHeight] = useState(0);
  const scroll = useRef<ScrollViewHandle>(null);
  useNoScreenshots();

  // An earlier visit may still be closing, so it leaves what it has loaded to the next one. That draws none of it.
  useLayoutEffect(() => {
    // Clearing comes first, since afterwards it would wipe the load that has just begun. A layout
    // effect runs before the browser or phone paints, so the old amounts aren't seen.
    dispatch(WalletTopUpActions.clear());
    dispatch(WalletTopUpActions.getWalletTopUpData());
    // Only the security code is dropped on leaving; it must not outlast the visit.
    return () => void dispatch(PaymentCardActions.clearCvv());
  }, [dispatch]);

  // While reloading the page stays in view with its amounts locked, and the payment sheet stays
  // with it.
  const isBusy = screenState === ScreenState.RELOADING;
  // The three belong together: the ref remembers the tile for after a sign-in, dropping the typed
  // text lets the tile light up, and the store holds what will be paid.
  const pick = (amount: TopUpAmount) => {
    pressed.current = amount;
    setOwnAmount(undefined);
    dispatch(WalletTopUpActions.setSelectedAmount(amount));
  };
  // The text is kept as typed, while the store gets a number or nothing. With a minimum of 10, "7"
  // stores undefined and "75" stores 75.
  const type = (typed: string) => {
    setOwnAmount(typed);
    // As long as it isn't right nothing else may be paid in its place.
    const isRight = typed !== "" && !getTopUpError(typed, minAmount, maxAmount);
    dispatch(WalletTopUpActions.setSelectedAmount(isRight ? Number(typed) : undefined));
  };

  // Loading chooses the first amount. Who had to sign in again goes on with what they had chosen.
  useWhenBack(() => {
    isBack.current = true;
  });
  // An effect event sees the newest state and limits without making the effect depend on them, so
  // typing doesn't set it off.
  const chooseAgain = useEffectEvent((offered: readonly TopUpAmount[]) => {
    // The flag outlives renders in which loading isn't done; lowering it sooner would lose the
    // choice.
    if (!isBack.current || screenState !== ScreenState.SUCCESS) return;
    isBack.current = false;
    // A typed amount is checked afresh against the limits just loaded. A pressed one that is no
    // longer offered is let go, and the amount chosen by loading stands.
    if (ownAmount !== undefined) type(ownAmount);
    else if (pressed.current && offered.includes(pressed.current)) pick(pressed.current);
  });
  // Runs before painting, so the amount that loading chose doesn't flash up first.
  useLayoutEffect(() => chooseAgain(topUpAmounts), [topUpAmounts]);

  const finish = async () => {
    // The caller hears of the success only once the modal has gone, so whatever it opens or
    // reloads doesn't compete with the closing.
    await navigator.dismissModal();
    onTopUpSuccess?.();
  };
  // An empty text counts as an own amount too: focusing the box already takes the choice away from
  // the tiles.
  const isOwn = ownAmount !== undefined;
  return (
    <View style={styles.screen}>
      <FeedbackView
        state={screenState}
        message={message}
        errorView={{ message, buttonAction: () => dispatch(WalletTopUpActions.getWalletTopUpData()) }}
        renderResolution={() => (
          <LostOrder
            title={I18n.t("top_up_lost_title")}
            message={I18n.t("top_up_lost")}
            buttonText={I18n.t("payment_unconfirmed_leave")}
            onGoToCart={() => void navigator.dismissModal()}
          />
        )}
      >
        {() => (
          <ScrollView
            ref={scroll}
            keyboardShouldPersistTaps="handled"
            // The keys unfold behind the payment sheet where the phone is small.
            onContentSizeChange={() =>
              isOwn && scroll.current?.scrollViewRef?.scrollToEnd({ animated: true })
            }
            contentContainerStyle={[styles.content, { paddingBottom: sheetHeight + 16 }]}
          >
            <Text allowFontScaling accessibilityRole="header" style={styles.title}>
              {I18n.t("wallet_top_up_title")}
            </Text>
            <Text allowFontScaling style={styles.description}>
              {I18n.t("wallet_top_up_description")}
            </Text>
            <View
              accessibilityRole="radiogroup"
              accessibilityLabel={I18n.t("wallet_top_up_title")}
              style={styles.amounts}
            >
              {topUpAmounts.map((amount) => {
                // Typing "50" stores 50, which would light up the tile of 50 as well if `isOwn`
                // weren't asked.
                const isSelected = !isOwn && amount === selectedAmount;
                return (
                  <RadioRow
                    key={amount}
                    isSelected={isSelected}
                    disabled={isBusy}
                    onPress={() => pick(amount)}
                    style={[styles.tile, isSelected && styles.selected]}
                  >
                    <Price isCompact price={amount} style={styles.amount} />
                  </RadioRow>
                );
              })}
            </View>
            <OwnAmount
              currencyName={currencyName}
              value={ownAmount ?? ""}
              error={getTopUpError(ownAmount ?? "", minAmount, maxAmount)}
              isSelected={isOwn}
              isBusy={isBusy}
              onFocus={() => !isOwn && type("")}
              onChange={type}
            />
          </ScrollView>
        )}
      </FeedbackView>
      <TopupPaymentSelector
        visible={screenState === ScreenState.SUCCESS || isBusy}
        navigator={navigator}
        onSuccess={() => void finish()}
        onChangeHeight={setSheetHeight}
      />
    </View>
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
WalletTopUpScreen.options = () => ({ topBar: { title: { text: I18n.t("add_credits") } } });
