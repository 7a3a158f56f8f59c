import { useEffect, useEffectEvent, useState } from "react";
import { FormUtils } from "../../../../src/kit/FormUtils";
import { PaymentMethods } from "../../../../src/payment/PaymentMethods";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { amountOf } from "../../../../src/utils/amountOf";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { InstantTipOptionTypes } from "../../instantConstants";
import { InstantCartActions } from "../InstantCartActions";
import type { InstantCartData, InstantTipOption } from "../InstantCartData";

const { FIXED, CUSTOM } = InstantTipOptionTypes;
/** No shop takes less or more than this from the customer's own hand. */
const [LEAST, MOST] = [1, 100];

/** What the rider gets on top: one of the amounts on offer, or the customer's own. */
export function useTip(loads: number) {
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const cart = useAppSelector(({ instantCart }) => instantCart.cartData);
  const { driverTipDetails: details = {}, driverTipMin = LEAST, driverTipMax = MOST } = cart;
  /** The digits of an own amount. */
  const [driverTip, setDriverTip] = useState("");
  const [customPressed, setCustomPressed] = useState(false);
  /** The own amount that the server knows. */
  const [known, setKnown] = useState(0);
  const [isSending, setSending] = useState(false);
  const least = Math.max(LEAST, driverTipMin);
  const most = Math.min(MOST, driverTipMax);
  const isOutside = (digits: string) => digits !== "" && (Number(digits) < least || Number(digits) > most);

  const enter = (digits: string) => {
    setDriverTip(digits);
    setCustomPressed(true);
  };
  const hold = (digits: string, isCustom = false) => {
    setDriverTip(digits);
    setCustomPressed(isCustom);
    setKnown(Number(digits));
  };
  const send = (amount: number, saveDriverTip = details.saveDriverTip === true) =>
    new Promise<void>((resolve) => {
      setSending(true);
      const onDone = (_?: true, answer?: InstantCartData) => {
        if (isHere()) {
          setSending(false);
          if (answer?.driverTipDetails?.type === FIXED) hold("");
          else if (answer) setKnown(amount);
        }
        resolve();
      };
      dispatch(InstantCartActions.setDriverTip({ driverTip: amount, saveDriverTip }, onDone));
    });

  const followCart = useEffectEvent(() => {
    if (details.type !== CUSTOM) return hold("");
    if (isOutside(driverTip)) {
      hold("");
      void send(0);
      return;
    }
    const { amount = 0 } = details;
    hold(String(amount), amount !== 0);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each load of the cart has the last word
  useEffect(() => followCart(), [loads]);

  /** Who pays at the door gives it there. */
  const isBlocked = cart.paymentMethodCode === PaymentMethods.COD;
  const letGo = useEffectEvent(() => hold(""));
  useEffect(() => {
    if (isBlocked) letGo();
  }, [isBlocked]);

  const isChosen = ({ type, text }: InstantTipOption) =>
    type === FIXED ? text === details.text && !driverTip : customPressed;
  return {
    details,
    least,
    most,
    driverTip,
    customPressed,
    isSending,
    isOutside: customPressed && isOutside(driverTip),
    isBlocked,
    isChosen,
    /** An own amount was typed, and nothing has come of it yet. */
    isOpen: customPressed && Number(driverTip) !== known,
    async choose(option: InstantTipOption) {
      if (option.type !== FIXED) return enter("");
      // The chosen one again takes it back.
      const amount = isChosen(option) ? 0 : amountOf(option.amount);
      hold("");
      await send(amount);
    },
    type: (text: string) => enter(FormUtils.toLatinDigits(text).replace(/\D/g, "")),
    async submit() {
      if (isOutside(driverTip)) return;
      if (driverTip === "") hold("");
      await send(Number(driverTip));
    },
    keep: () => send(customPressed ? Number(driverTip) : (details.amount ?? 0), !details.saveDriverTip),
  };
}
