/*
 * Loads the cart when its screen appears, unless a payment is open, and once a cart has come back,
 * fetches the payment config and the saved cards. Changes of the payment method go through
 * `setMethod`, which works out the credits beside the method and dispatches both. New payment data
 * leads to a judgement that takes off a method which can't pay any more, but it waits until no
 * change is on its way. The cart itself lives in the store; the hook keeps the payment data, the
 * card's code and counters whose changes set off effects.
 */
import { useCallback, useEffect, useEffectEvent, useRef, useState } from "react";
import { Platform } from "react-native";
import { AnalyticsBraze } from "../../../../src/analytics/AnalyticsBraze";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { openPayment } from "../../../../src/marketplace/openPayment";
import { onLaterVisit } from "../../../../src/navigation/laterVisits";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { cardsIn } from "../../../../src/payment/cardsIn";
import { PaymentCardService } from "../../../../src/payment/PaymentCardService";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import type { SavedPaymentCard } from "../../../../src/payment/SavedPaymentCard";
import { useCardCode } from "../../../../src/payment/useCardCode";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { CustomerState, ScreenState } from "../../../../src/store/states";
import { present } from "../../../../src/utils/present";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { creditsBeside, switchCredits } from "../credits";
import { InstantCartActions } from "../InstantCartActions";
import type { InstantCartData } from "../InstantCartData";
import {
  InstantCartService,
  type InstantPaymentConfig,
  type PaymentMethodRequest,
} from "../InstantCartService";

const { APPLE_PAY, CC } = PaymentMethods;

/**
 * Reads the store at the moment of the call, so a callback that ends after a wait sees the latest
 * cart and not that of its render. The empty object lets callers destructure before there is any
 * state.
 */
const cartNow = (): Partial<InstantCartData> => appStore.getState()?.instantCart.cartData ?? {};
const isSignedIn = () => appStore.getState()?.customer.status === CustomerState.SIGNED_IN;

function trackCart(cart: InstantCartData): void {
  const items = present(cart.items);
  // The keys count from 1: the skus "a" and "b" become `sku_config_1: "a"` and `sku_config_2:
  // "b"`.
  AnalyticsBraze.trackPage(
    "cart",
    Object.fromEntries(items.map(({ sku }, index) => [`sku_config_${index + 1}`, sku])),
  );
  const discount_code = cart.couponComponent?.selectedCoupon;
  AnalyticsZAT.track("page_cart", {
    order_sub: cart.orderSubtotal,
    order_tot: cart.orderTotal,
    ...(discount_code && { discount_code }),
    skuPriceList: items.map(({ sku, price }) => ({ [sku]: price })),
  });
  if (cart.warrantyReturnsDisclaimer?.text) AnalyticsZAT.track("view_return_disclaimer", { lc: "cart" });
}

/**
 * `config` is undefined until the first answer, and that holds back the judgement of the method.
 */
interface PaymentData {
  config?: InstantPaymentConfig;
  cards: readonly SavedPaymentCard[];
}

/** The cart as its screen needs it: loaded whenever it is shown, along with what can pay for it. */
export function useInstantCart(navigator: ScreenNavigator) {
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const [{ config, cards }, setPaymentData] = useState<PaymentData>({ cards: [] });
  const balance = config?.zarn_credits_balance;
  /** Counts the carts that were loaded, apart from those that answer a change. */
  const [loads, setLoads] = useState(0);

  const chosenCard = useAppSelector(({ instantCart: { cartData } }) =>
    cartData.paymentMethodCode === CC ? cartData.paymentToken : undefined,
  );
  const { cvv, setCvv } = useCardCode(chosenCard);
  /** Counts how often the code is to be typed at once. */
  const [codeRequests, setCodeRequests] = useState(0);
  // A counter and not a flag: a second request is a new value again, even if nobody has reset the
  // first.
  const askForCode = useCallback(() => setCodeRequests((before) => before + 1), []);

  /** Methods on their way to the server. What can't pay any more is judged by the cart that they end in. */
  const changes = useRef(0);
  // Set when payment data arrives during a change; the callback of the last change reads it and
  // raises `round`, which runs the effect again.
  const isJudgementDue = useRef(false);
  const [round, setRound] = useState(0);
  /** Cards that the customer doesn't keep aren't on the server's list. */
  const added = useRef<readonly SavedPaymentCard[]>([]);

  // `typed` is given where the code is known already: it is stored for that token and not asked
  // for again. Without it, a card that went through leads to a request for the code. The credits
  // are worked out anew from the latest total, and they replace any `walletAmount` within
  // `method`.
  const setMethod = (method: PaymentMethodRequest, typed?: { cvv: string }) => {
    const { paymentMethodCode: code, paymentToken } = method;
    const walletAmount = creditsBeside(method, cartNow().orderTotal ?? 0, balance);
    if (typed) setCvv(typed.cvv, paymentToken);
    changes.current += 1;
    dispatch(
      InstantCartActions.setPaymentMethod({ ...method, walletAmount }, (isDone) => {
        // Counted down before anything can return, and whether or not the change succeeded;
        // otherwise the judgement could wait for ever.
        changes.current -= 1;
        if (!isHere()) return;
        if (isDone && !typed && code === CC) askForCode();
        // With two changes on their way, the first callback leaves 1 and does nothing here; the
        // second leaves 0 and starts the round.
        if (isJudgementDue.current && changes.current === 0) setRound((before) => before + 1);
      }),
    );
    AnalyticsZAT.track("select_payment_method", { pym: code });
  };

  /** Takes off what can't pay any more. */
  const judge = useEffectEvent(() => {
    isJudgementDue.current = false;
    const { paymentMethodCode, paymentToken, walletAmount = 0 } = cartNow();
    const isForeign = paymentMethodCode === APPLE_PAY && Platform.OS === "android";
    // Credits of 50 against a balance of 30 take the method off. A missing balance counts as 0, so
    // any credits are too many then.
    if (isForeign || walletAmount > (balance ?? 0)) setMethod({ paymentMethodCode: "" });
    const isKnown = [...cards, ...added.current].some(({ id }) => id === paymentToken);
    if (paymentToken && !isKnown) setMethod({ paymentMethodCode: "" });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a round is one more occasion
  useEffect(() => {
    // Without a config the balance and the cards aren't known, and a method that can pay would be
    // taken off.
    if (!config) return;
    if (changes.current === 0) judge();
    else isJudgementDue.current = true;
  }, [config, round]);

  const loadPaymentData = useCallback(
    async (isReload: boolean) => {
      // For a guest nothing is fetched, so `config` stays undefined and no method is judged.
      if (!isSignedIn()) return;
      const show = (state: ScreenState) => void dispatch(InstantCartActions.setCartScreenState(state));
      show(isReload ? ScreenState.RELOADING : ScreenState.LOADING);
      try {
        // If either request fails, neither answer is used, so the config and the cards come from
        // the same load.
        const [configAnswer, cardsAnswer] = await Promise.all([
          InstantCartService.getPaymentConfig(),
          PaymentCardService.getPaymentCards(),
        ]);
        if (isHere()) {
          setPaymentData({ config: configAnswer.data, cards: cardsIn(cardsAnswer.data) });
        }
      } catch {
        // What was known before still holds.
      }
      // This runs after a failure too, or the screen would stay in its loading state.
      if (isHere()) show(ScreenState.SUCCESS);
    },
    [dispatch, isHere],
  );
  /** What the customer sees stays in sight, unless there is nothing yet. */
  const loadData = useCallback(
    (isReload = Boolean(cartNow().items?.length)) => {
      const onDone = (_?: true, cart?: InstantCartData) => {
        // Without a cart the load has failed: it isn't tracked, and `loads` stays as it is, so
        // what depends on it keeps its state.
        if (!cart || !isHere()) return;
        void loadPaymentData(isReload);
        trackCart(cart);
        setLoads((before) => before + 1);
      };
      dispatch(InstantCartActions.getCartData({ refresh: true }, isReload, onDone, true));
    },
    [dispatch, isHere, loadPaymentData],
  );
  useEffect(() => {
    // The bank's page comes and goes above the cart; whoever pays loads it afterwards.
    const load = () => openPayment.isOpen() || loadData();
    const subscriptions = [
      navigator.onAppear(load),
      // The minutes that it promises were those of another hour.
      onLaterVisit(() => navigator.screenIsCurrentlyVisible() && load()),
      EventEmitter.onFullCartReload(load),
      EventEmitter.onVipMembershipChanged(load),
    ];
    // The effect runs again when `loadData` changes; subscriptions left in place would load the
    // cart once more for each event.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigator, loadData]);

  // A card missing from `list` is kept by its bare id, which is all that the judgement compares.
  // It has to be in `added` before the payment data is reloaded, or a list without it would take
  // the new method off.
  const addCard = (id: string, typed: string, list: readonly SavedPaymentCard[]) => {
    const card = list.find((one) => one.id === id) ?? { id };
    added.current = [...added.current, card];
    const { walletAmount } = cartNow();
    setMethod(
      { paymentMethodCode: CC, paymentToken: id, creditCardMask: card.ccMasked, walletAmount },
      { cvv: typed },
    );
    void loadPaymentData(true);
  };

  // `switchCredits` works out the payment after the press; where it returns nothing, nothing is
  // sent. The event is tracked only if credits are in use afterwards, and it carries the whole
  // balance.
  const pressCredits = () => {
    const { orderTotal = 0, ...payment } = cartNow();
    const next = switchCredits(payment, orderTotal, balance);
    if (!next) return;
    if (next.walletAmount) AnalyticsZAT.track("apply_credits", { v: balance });
    // The same card keeps its code.
    setMethod(next, next.paymentToken && cvv ? { cvv } : undefined);
  };

  return {
    loadData,
    loads,
    config,
    balance,
    cards: [...cards, ...added.current.filter(({ id }) => !cards.some((card) => card.id === id))],
    setMethod,
    addCard,
    pressCredits,
    cvv,
    setCvv,
    codeRequests,
    askForCode,
  };
}

/**
 * Taken from what the hook returns, so components typed with it follow its changes.
 */
export type InstantCart = ReturnType<typeof useInstantCart>;
