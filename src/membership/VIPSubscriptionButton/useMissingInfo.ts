import { useState } from "react";
import { InitUtil } from "../../account/InitUtil";
import { I18n } from "../../i18n/I18n";
import { useAppSelector, useAppStore } from "../../store/AppHooks";
import { CustomerState } from "../../store/states";
import type { Latest } from "../../utils/useLatest";
import { insist } from "../isRetryWanted";
import { VIPService } from "../VIPService";
import { isInfoMissing } from "./isInfoMissing";
import type { VIPSubscriptionButtonProps } from "./VIPSubscriptionButton";

/** What the shop must know before anybody joins, and the way through sign-in, address and phone. */
export function useMissingInfo(latest: Latest<VIPSubscriptionButtonProps>) {
  const store = useAppStore();
  const [isAsking, setAsking] = useState(false);

  /** Who was a guest at the press may have this very plan, and is told so. */
  const mayJoin = async (planCode: string | undefined): Promise<boolean> => {
    setAsking(true);
    const membership = await insist(VIPService.getCustomerMembership).finally(() => setAsking(false));
    if (!membership) return false;
    if (!membership.data?.isLoyalCustomer || membership.data.planCode !== planCode) return true;
    latest.current.onSuccess?.(I18n.t("membership_own_plan_title"), I18n.t("membership_own_plan"));
    return false;
  };

  return {
    isMissing: useAppSelector(isInfoMissing),
    isMissingNow: () => isInfoMissing(store.getState()),
    /** The server is asked what who has just signed in has already. */
    isAsking,
    /** Ends with "signedIn" where more may be missing still, and with nothing where there is no more to do. */
    complete: async (planCode: string | undefined): Promise<"complete" | "signedIn" | undefined> => {
      const { navigator, closeOverlay, onVerifyRequiredInfo } = latest.current;
      closeOverlay?.();
      const isGuest = store.getState().customer.status === CustomerState.SIGNED_OUT;
      const end = await new Promise<"complete" | "signedIn">((resolve) =>
        InitUtil.handleRequiredInfo(
          navigator,
          () => resolve("signedIn"),
          () => resolve("complete"),
          { checkPrimaryNumber: true, context: "/zarnone" },
        ),
      );
      if (end === "signedIn") return !isGuest || (await mayJoin(planCode)) ? end : undefined;
      if (!onVerifyRequiredInfo) return end;
      onVerifyRequiredInfo();
      return undefined;
    },
  };
}
