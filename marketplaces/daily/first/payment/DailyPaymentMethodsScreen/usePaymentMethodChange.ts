import { useState } from "react";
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

  const changePaymentMethod = (request: DailyPaymentMethodRequest) => {
    setBusy(true);
    const succeed = async () => {
      const wasHere = isHere();
      if (wasHere) await navigator.dismissModal().catch(() => undefined);
      // Also for who has closed the screen meanwhile: the shop charges what it was told to.
      onSelectCardSuccess?.(request.cvv, request.id_customer_token);
      if (wasHere) void navigator.showOverlay({ screen: "zarn.DailyPaymentMethodSuccessScreen" });
    };
    const fail = (message: string) => {
      if (!isHere()) return;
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
