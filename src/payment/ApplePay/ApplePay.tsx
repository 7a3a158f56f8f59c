import { useRef } from "react";
import { showGenericError } from "../../api/showGenericError";
import { useAppSelector } from "../../store/AppHooks";
import { toAmount } from "../../utils/toAmount";
import { ApplePayButton, type ApplePayButtonProps } from "../ApplePayButton";
import { type ApplePayInvoice, ApplePayManager } from "../ApplePayManager";

interface ApplePayProps
  extends Pick<ApplePayButtonProps, "disabled" | "height" | "buttonStyle" | "borderRadius" | "style"> {
  /** Without a total nobody can approve it. */
  invoice: Omit<ApplePayInvoice, "total"> & { total: number | undefined };
  /** Says no where something else comes before the payment. */
  isReady?: () => boolean;
  /** Gets what pays, and the amount that the customer has approved: the invoice may have changed meanwhile. */
  onPay: (token: string, approved: number) => void;
}

/** Has the phone's wallet pay what is due. Says by itself why it doesn't. */
export function ApplePay({ invoice, isReady, onPay, disabled, ...look }: ApplePayProps) {
  const currencyCode = useAppSelector(({ settings }) => settings.country.currencyCode);
  const approved = useRef(0);
  const total = toAmount(invoice.total);
  const ask = () => {
    if (total === undefined || isReady?.() === false) return;
    approved.current = total;
    void ApplePayManager.initializePayment({ invoice: { ...invoice, total }, currencyCode });
  };
  return (
    <ApplePayButton
      {...look}
      disabled={disabled || total === undefined}
      onPress={ask}
      onPaymentSuccess={(token) => onPay(token, approved.current)}
      onPaymentFailure={showGenericError}
    />
  );
}
