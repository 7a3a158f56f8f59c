import { useEffect, useEffectEvent, useRef, useState } from "react";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { isRefusal } from "../../../../src/api/isRefusal";
import { RequestQueue } from "../../../../src/api/RequestQueue";
import { showGenericError } from "../../../../src/api/showGenericError";
import { untilAnswered } from "../../../../src/api/untilAnswered";
import { FormUtils } from "../../../../src/kit/FormUtils";
import { Validation } from "../../../../src/kit/Validation";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import type { SavedPaymentCard } from "../../../../src/payment/SavedPaymentCard";
import { toAmount } from "../../../../src/utils/toAmount";
import { useNewest } from "../../../../src/utils/useNewest";
import { creditsBeside, switchCredits } from "../../cart/credits";
import type { InstantPaymentConfig, PaymentMethodRequest } from "../../cart/InstantCartService";
import { InstantPostOrderTipService } from "../../orders/InstantPostOrderTipService";
import type { InstantPostOrderTip, TippedOrder } from "../InstantPostOrderTip";
import { readTippedOrder } from "../tipOrders";

/** After the last key, in milliseconds. */
const PAUSE = 500;

interface Options {
  orderNr: string;
  isTracking: boolean;
  /** As the order's page knows it. */
  tip: InstantPostOrderTip;
  /** What was pressed there. */
  amount: number;
  onUpdate?: (order: TippedOrder) => void;
}

export interface TipPaymentData {
  config: InstantPaymentConfig;
  cards: readonly SavedPaymentCard[];
}

type Choice = PaymentMethodRequest & { tipAmount: number };

/** Servers write amounts as texts, too, and what names a card as a number. */
const readTip = (tip: InstantPostOrderTip): InstantPostOrderTip => ({
  ...tip,
  tipAmount: toAmount(tip.tipAmount),
  walletAmount: toAmount(tip.walletAmount),
  paymentToken: tip.paymentToken && String(tip.paymentToken),
});

const choiceIn = (tip: InstantPostOrderTip): Choice => {
  const { paymentMethodCode = "", paymentToken, creditCardMask, walletAmount, tipAmount = 0 } = tip;
  return { paymentMethodCode, paymentToken, creditCardMask, walletAmount, tipAmount };
};

/** How much the rider gets, and what pays it. The order holds both: each choice goes there at once. */
export function useTipChoice(options: Options, paymentData: TipPaymentData | undefined) {
  const { orderNr, isTracking, onUpdate } = options;
  const [tip, setTip] = useState(() => readTip(options.tip));
  const balance = paymentData?.config.zarn_credits_balance;
  /** On top of this comes the next choice, also while the last one is on its way. */
  const wish = useRef<Choice>({ ...choiceIn(tip), tipAmount: options.amount });
  const [queue] = useState(() => new RequestQueue());
  const begin = useNewest();
  const [isBusy, setBusy] = useState(true);
  /** The order may hold something else than what was chosen. */
  const [isUnsure, setUnsure] = useState(false);
  const [typed, setTyped] = useState(options.amount ? String(options.amount) : "");
  /** What the shop offers itself may lie outside the bounds of what customers type. */
  const [isOwn, setOwn] = useState(false);

  const send = async () => {
    const isNewest = begin();
    setBusy(true);
    const { current: choice } = wish;
    const request = { ...choice, orderNr, isTracking };
    request.walletAmount = creditsBeside(choice, choice.tipAmount, balance);
    try {
      const order = readTippedOrder(
        await untilAnswered(() => InstantPostOrderTipService.setPaymentMethod(request, queue.next())),
      );
      const details = order?.rider?.postOrderTipDetails;
      if (!details) throw new Error("The answer holds no tip");
      if (!isNewest()) return;
      const next = readTip(details);
      onUpdate?.(order);
      setTip(next);
      setUnsure(false);
      wish.current = choiceIn(next);
      // The shop may have its own idea of an amount.
      const { tipAmount } = wish.current;
      setTyped((text) => (Number(text) === choice.tipAmount && text ? String(tipAmount) : text));
    } catch (error) {
      if (!isNewest()) return;
      // After a refusal the order is as it was, which may be without this amount.
      const isAsItWas = isRefusal(error) && tip.tipAmount === choice.tipAmount;
      if (isAsItWas) wish.current = choiceIn(tip);
      else setUnsure(true);
      showGenericError(getDefaultApiError(error));
    }
    setBusy(false);
  };
  const choose = (change: Partial<Choice>) => {
    wish.current = { ...wish.current, ...change };
    void send();
  };

  /** Writes the amount to the order, with whatever can still pay it. */
  const start = useEffectEvent(({ config, cards }: TipPaymentData) => {
    const { paymentMethodCode, paymentToken, walletAmount = 0 } = wish.current;
    const offered = config.available_payment_methods;
    const isGone =
      (paymentMethodCode !== "" &&
        paymentMethodCode !== PaymentMethods.NO_PAYMENT &&
        offered?.includes(paymentMethodCode) === false) ||
      (Boolean(paymentToken) && !cards.some(({ id }) => id === paymentToken));
    if (walletAmount > 0) choose({ walletAmount: balance });
    else if (isGone) choose({ paymentMethodCode: "", paymentToken: undefined, creditCardMask: undefined });
    else void send();
  });
  useEffect(() => {
    if (paymentData) start(paymentData);
  }, [paymentData]);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isWaiting, setWaiting] = useState(false);
  useEffect(() => () => clearTimeout(timer.current), []);
  const { minTip = 0, maxTip = Number.POSITIVE_INFINITY } = tip;
  const isOutside = (text: string) =>
    Validation.getNumberError(text) !== undefined || Number(text) < minTip || Number(text) > maxTip;

  const onTipAmountUpdated = (text: string) => {
    const amount = FormUtils.toLatinDigits(text).replaceAll(",", ".");
    setTyped(amount);
    setOwn(true);
    clearTimeout(timer.current);
    const isSent = amount === "" || !isOutside(amount);
    setWaiting(isSent);
    if (!isSent) return;
    timer.current = setTimeout(() => {
      setWaiting(false);
      const walletAmount = (wish.current.walletAmount ?? 0) > 0 ? balance : 0;
      choose({ tipAmount: Number(amount), walletAmount });
    }, PAUSE);
  };

  return {
    tip,
    balance: balance ?? 0,
    typed,
    isInvalid: isOwn && (typed === "" || isOutside(typed)),
    onTipAmountUpdated,
    isBusy,
    /** Nothing is paid before the order holds just what is shown. */
    isSettled: !isBusy && !isWaiting && !isUnsure && tip.tipAmount === Number(typed),
    isUnsure,
    sendAgain: () => void send(),
    chooseMethod: (paymentMethodCode: Choice["paymentMethodCode"], card?: SavedPaymentCard) =>
      choose({ paymentMethodCode, paymentToken: card?.id, creditCardMask: card?.ccMasked }),
    pressCredits: () => {
      const next = switchCredits(wish.current, wish.current.tipAmount, balance);
      if (next) choose({ paymentToken: undefined, creditCardMask: undefined, ...next });
    },
  };
}

export type TipChoice = ReturnType<typeof useTipChoice>;
