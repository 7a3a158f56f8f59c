/*
 * Carries one press through to its end: it takes the turn, gets the bank's consent where the
 * choice isn't proved yet, and then either changes what pays or subscribes. The plan and the
 * payment are those of the press, while the callbacks are read from `latest` when they are needed.
 * `pay`, `changePayment` and `join` answer whether the matter came to an end, and that decides
 * whether the screen state is put back. The turn must be taken before anything is sent, and is
 * given back even after an error.
 */
import { Alert } from "react-native";
import { InstantConfigActions } from "../../../marketplaces/instant/config/InstantConfigActions";
import { platform } from "../../../platform";
import { CustomerActions } from "../../account/CustomerActions";
import { getSelectedAddress } from "../../address/getSelectedAddress";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { EventEmitter } from "../../links/EventEmitter";
import { Marketplace } from "../../marketplace/Marketplace";
import { openPayment } from "../../marketplace/openPayment";
import { useAppStore } from "../../store/AppHooks";
import { ScreenState } from "../../store/states";
import type { Latest } from "../../utils/useLatest";
import { insist } from "../isRetryWanted";
import { membershipParams } from "../membershipParams";
import { type VIPPaymentMethod, VIPService } from "../VIPService";
import { subscribe } from "./subscribe";
import { useBankConsent } from "./useBankConsent";
import type { CheckedPayment } from "./usePaymentChoice";
import type { Turn } from "./useTurn";
import type { VIPSubscriptionButtonProps } from "./VIPSubscriptionButton";

interface Payment {
  choice: CheckedPayment;
  cvv: string;
  markProved: () => void;
}

/** Subscribes by what was chosen at the press, or has it pay from now on, whatever the screen proposes meanwhile. */
export function useSubscribing(latest: Latest<VIPSubscriptionButtonProps>, turn: Turn) {
  const store = useAppStore();
  const getConsent = useBankConsent(latest);

  const reloadMembership = () => void store.dispatch(CustomerActions.getCustomerLoyalty());

  // Where `insist` brings no answer, nothing is reloaded or reported, and the false makes the
  // caller put the screen state back.
  const changePayment = async (request: Parameters<typeof VIPService.updatePayment>[0]) => {
    if (!(await insist(() => VIPService.updatePayment(request)))) return false;
    reloadMembership();
    latest.current.onSuccess?.();
    return true;
  };

  const join = async (
    request: VIPPaymentMethod & { addressKey?: string },
    { planCode, isTrialValid, eventType, source }: VIPSubscriptionButtonProps,
  ) => {
    // Read before the request goes out, so the referral code and the tracked parameters describe
    // the customer as they were before joining.
    const { loyalty } = store.getState().customer;
    const referralCode = loyalty?.referralCode || undefined;
    const end = await subscribe(
      { ...request, planCode, isTrialEnabled: isTrialValid === true, referralCode },
      () => {
        // Runs as part of sending. `subscribe` may place the order again after a retry, so one
        // press can track this event more than once.
        if (!eventType) return;
        const params = { ...membershipParams(loyalty), pcurl: source, code: referralCode };
        AnalyticsZAT.track(eventType, params);
      },
    );
    // Also after an answer that was lost: the membership may have begun.
    reloadMembership();
    // No end means that the customer stopped waiting or has changed: neither callback is called.
    if (!end) return false;
    const { isMember, title, subTitle } = end;
    if (isMember) {
      // Buttons drawn before this now find `isOver` true. One drawn when `begun` was 0 compares 1
      // with 0 and sells nothing more; one drawn afterwards starts from 1.
      turn.noteBegun();
      EventEmitter.catalogReload();
      EventEmitter.fullCartReload(true);
      EventEmitter.fullCheckoutReload();
      if (Marketplace.isInstant()) store.dispatch(InstantConfigActions.getInstantConfig());
    }
    const { onSuccess, onFailure } = latest.current;
    (isMember ? onSuccess : onFailure)?.(title, subTitle);
    // A refused subscription is an end too: `onFailure` has told it, so the answer is true as
    // well.
    return true;
  };

  /** Says whether it came to an end. */
  const pay = async ({ choice, cvv, markProved }: Payment): Promise<boolean> => {
    // Kept from the press, because the screen may propose another plan while the bank's page is
    // open.
    const wish = latest.current;
    const { paymentMethodCode, card, isProved } = choice;
    const method: VIPPaymentMethod = { paymentMethodCode, ...(card && { idPaymentCard: card.id }) };
    if (!isProved) {
      if (!(await getConsent(choice, method, cvv))) return false;
      // Marked before the subscription is sent: if that fails, the next press on the same choice
      // skips the bank.
      markProved();
    }
    const { addressKey } = getSelectedAddress(store.getState().address.addresses);
    const request = { ...method, addressKey };
    return wish.isUpdatePayment
      ? changePayment({ ...request, planCode: wish.planCode })
      : join(request, wish);
  };

  return async (payment: Payment): Promise<void> => {
    const endTurn = turn.take();
    if (!endTurn) {
      Alert.alert(I18n.t("membership_unconfirmed_title"), I18n.t("membership_at_work"));
      return;
    }
    latest.current.changeScreenState(ScreenState.RELOADING);
    let isOver = false;
    try {
      isOver = await openPayment.during(() => pay(payment));
    } catch (error) {
      // The bank's page, for one, could not be shown.
      platform.crashReporter.captureException(error);
      showGenericError(getDefaultApiError(error));
    } finally {
      // The turn ends before the screen state changes. `usePaymentChoice` looks at a new proposal
      // only while its button isn't at work, so a redraw that follows must find the turn free.
      endTurn();
      if (!isOver) latest.current.changeScreenState(ScreenState.SUCCESS);
    }
  };
}
