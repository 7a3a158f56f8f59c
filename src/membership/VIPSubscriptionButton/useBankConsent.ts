import { useEffect, useRef } from "react";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { unsettledOrders } from "../../ordering/unsettledOrders";
import { useApplePay } from "../../payment/useApplePay";
import { useAppStore } from "../../store/AppHooks";
import { type Latest, useLatest } from "../../utils/useLatest";
import { insist } from "../isRetryWanted";
import { type VIPPaymentMethod, VIPService } from "../VIPService";
import { askWallet } from "./askWallet";
import type { ChosenPayment } from "./choosePayment";
import { provePayment } from "./provePayment";
import type { VIPSubscriptionButtonProps } from "./VIPSubscriptionButton";

/** Has the bank agree to what pays, and the server take note of it. Says whether both have, for the same customer. */
export function useBankConsent(latest: Latest<VIPSubscriptionButtonProps>) {
  const store = useAppStore();
  const hasWallet = useLatest(useApplePay());
  /** The bank's agreement, until the server has taken it: it is not asked for again. */
  const agreement = useRef<{ owner: string; cardId?: string; id: string }>(undefined);
  const leaveWallet = useRef(() => {});
  useEffect(() => () => leaveWallet.current(), []);

  /** What the bank needs to know. Nothing where the wallet is closed, or there is none. */
  const identify = async ({ paymentMethodCode, card }: ChosenPayment, cvv: string) => {
    if (card) return { paymentMethodCode, idCustomerToken: card.id, cvv };
    const { country } = store.getState().settings;
    if (!hasWallet.current || country.code === "SA") {
      showGenericError(I18n.t("common_something_went_wrong"));
      return undefined;
    }
    const wallet = askWallet(country.currencyCode);
    leaveWallet.current = wallet.leave;
    const applePayToken = await wallet.token;
    return applePayToken ? { paymentMethodCode, applePayToken } : undefined;
  };

  return async (used: ChosenPayment, method: VIPPaymentMethod, cvv: string): Promise<boolean> => {
    const { card } = used;
    const owner = unsettledOrders.owner();
    /** Whoever has signed in meanwhile has nothing to do with it. */
    const isTheirs = () => owner === unsettledOrders.owner();
    if (agreement.current?.owner !== owner || agreement.current.cardId !== card?.id) {
      agreement.current = undefined;
    }
    if (!agreement.current) {
      const payer = await identify(used, cvv);
      const { navigator, closeOverlay } = latest.current;
      const id = payer && (await provePayment(navigator, payer, closeOverlay));
      if (!id || !isTheirs()) return false;
      agreement.current = { owner, cardId: card?.id, id };
    }
    const { id: paymentSubscriptionId } = agreement.current;
    const { ccExpiry, ccMasked, ccType } = card ?? {};
    const saved = await insist(() =>
      VIPService.savePayment({ ...method, paymentSubscriptionId, ccExpiry, ccMasked, ccType }),
    );
    if (saved) agreement.current = undefined;
    return saved !== undefined && isTheirs();
  };
}
