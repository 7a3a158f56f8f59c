import { useEffect, useEffectEvent, useRef, useState } from "react";
import { showGenericError } from "../../../../../src/api/showGenericError";
import { useAppDispatch } from "../../../../../src/store/AppHooks";
import { useIsHere } from "../../../../../src/utils/useIsHere";
import { confirmWithBank } from "../../../checkout/confirmWithBank";
import { DailyPaymentMethodActions } from "../DailyPaymentMethodActions";
import type { DailyPaymentMethodRequest } from "../DailyPaymentMethodService";
import type { DailyPaymentMethodsScreenProps } from "./DailyPaymentMethodsScreen";

type Props = Pick<DailyPaymentMethodsScreenProps, "navigator" | "onSelectCardSuccess">;

/** Has the shop use another way to pay, and then closes the screen. */
export function usePaymentMethodChange({ navigator, onSelectCardSuccess }: Props, onFailed: () => void) {
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const [isBusy, setBusy] = useState(false);
  /** The shop may do as it was told, though nobody has heard so. */
  const isOpen = useRef(false);
  const tellOpener = useEffectEvent(() => {
    if (isOpen.current) onSelectCardSuccess?.();
  });
  useEffect(() => () => tellOpener(), []);

  const changePaymentMethod = (request: DailyPaymentMethodRequest) => {
    // The button keeps the focus beneath the veil.
    if (isBusy) return;
    setBusy(true);
    const succeed = async () => {
      const wasHere = isHere();
      isOpen.current = false;
      if (wasHere) await navigator.dismissModal().catch(() => undefined);
      // Also for who has closed the screen meanwhile: the shop charges what it was told to.
      onSelectCardSuccess?.(request.cvv, request.id_customer_token);
      if (wasHere) void navigator.showOverlay({ screen: "zarn.DailyPaymentMethodSuccessScreen" });
    };
    const fail = (message: string, isRefused: boolean) => {
      if (!isHere()) {
        if (!isRefused) onSelectCardSuccess?.();
        return;
      }
      isOpen.current ||= !isRefused;
      setBusy(false);
      onFailed();
      if (message) showGenericError(message);
    };
    dispatch(
      DailyPaymentMethodActions.setPaymentMethod(
        request,
        () => void succeed(),
        async (page, referenceNumber) =>
          isHere() ? confirmWithBank(navigator)(page, referenceNumber) : "left",
        fail,
      ),
    );
  };
  return { isBusy, changePaymentMethod };
}
