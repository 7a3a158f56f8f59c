import { useEffect, useRef, useState } from "react";
import { Alert } from "react-native";
import { InstantConfigActions } from "../../../marketplaces/instant/config/InstantConfigActions";
import { platform } from "../../../platform";
import { CustomerActions } from "../../account/CustomerActions";
import { InitUtil } from "../../account/InitUtil";
import { getSelectedAddress } from "../../address/getSelectedAddress";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import { Validation } from "../../kit/Validation";
import { EventEmitter } from "../../links/EventEmitter";
import { Marketplace } from "../../marketplace/Marketplace";
import { openPayment } from "../../marketplace/openPayment";
import { oneAtATime } from "../../navigation/oneAtATime";
import { unsettledOrders } from "../../ordering/unsettledOrders";
import { useApplePay } from "../../payment/useApplePay";
import { useAppSelector, useAppStore } from "../../store/AppHooks";
import { CustomerState, ScreenState } from "../../store/states";
import { insist } from "../isRetryWanted";
import { membershipParams } from "../membershipParams";
import { type VIPPaymentMethod, VIPService } from "../VIPService";
import { askWallet } from "./askWallet";
import type { ChosenPayment } from "./choosePayment";
import { isInfoMissing } from "./isInfoMissing";
import { provePayment } from "./provePayment";
import { subscribe } from "./subscribe";
import { usePaymentChoice } from "./usePaymentChoice";
import type { VIPSubscriptionButtonProps } from "./VIPSubscriptionButton";

const UNTIL_IT_COVERS = 600;

/** The button at work. There is one subscription at a time, whichever buttons are pressed. */
let atWork: object | undefined;
/** How many have begun. A button that was drawn before the last of them sells no other: its customer may not know yet. */
let begun = 0;

/** What a press on the button does: it asks what is missing, has the bank agree, and subscribes. */
export function useSubscribing(props: VIPSubscriptionButtonProps) {
  const store = useAppStore();
  const button = useRef({}).current;
  const isWorking = () => atWork === button;
  const [begunBefore] = useState(() => begun);
  const payment = usePaymentChoice(props, isWorking);
  const hasWallet = useApplePay();
  const isMissing = useAppSelector(isInfoMissing);
  // Who has closed the screen still gets what they have paid for: its last properties hold.
  const latest = useRef({ props, payment, hasWallet });
  latest.current = { props, payment, hasWallet };
  /** The bank's agreement, until the server has taken it. */
  const agreement = useRef<{ cardId?: string; id: string }>(undefined);
  /** When the payment screen was opened: a second finger must not pay beneath it. */
  const openedAt = useRef(0);
  const leaveWallet = useRef(() => {});
  useEffect(() => () => leaveWallet.current(), []);

  const { choice, cvv } = payment;
  const isCodeWanted = choice?.card !== undefined && !choice.isProved;
  const isDisabled = (() => {
    const { isPaymentScreen, planCode, isUpdatePayment, hideCardInfo, ignoreUnverifiedCards } = props;
    if (isMissing && !isPaymentScreen) return false;
    if (!planCode && !isUpdatePayment) return true;
    if (hideCardInfo || (ignoreUnverifiedCards && !choice?.isProved)) return false;
    if (!choice) return isPaymentScreen === true && !payment.hasFailed;
    return isCodeWanted && Validation.getCVVErrorFromType(cvv, choice.card?.ccType) !== undefined;
  })();

  const tellMember = (title: string, text: string) =>
    latest.current.props.onSuccess?.(I18n.t(title), I18n.t(text));

  /** Who was a guest at the press may have this very plan. Everybody else sees what pays before it does. */
  const goOnSignedIn = async (wasGuest: boolean) => {
    const { planCode, isPaymentScreen } = latest.current.props;
    if (wasGuest) {
      const membership = await insist(VIPService.getCustomerMembership);
      if (!membership) return;
      if (membership.data?.isLoyalCustomer && membership.data.planCode === planCode) {
        tellMember("membership_own_plan_title", "membership_own_plan");
        return;
      }
    }
    if (isPaymentScreen) press();
    else showPaymentScreen();
  };

  /** Leads through sign-in, address and phone. */
  const completeInfo = (goOn: (isChecked?: true) => void) => {
    const { navigator, onVerifyRequiredInfo } = latest.current.props;
    const isGuest = store.getState().customer.status === CustomerState.SIGNED_OUT;
    InitUtil.handleRequiredInfo(
      navigator,
      () => void goOnSignedIn(isGuest),
      (isChecked) => (onVerifyRequiredInfo ? onVerifyRequiredInfo() : goOn(isChecked)),
      { checkPrimaryNumber: true, context: "/zarnone" },
    );
  };

  const showPaymentScreen = (isChecked?: true) => {
    if (isWorking()) return;
    const { navigator, closeOverlay, planCode, isTrialValid, buttonTitle, footerNote, source } =
      latest.current.props;
    closeOverlay?.();
    if (!isChecked && isInfoMissing(store.getState())) {
      completeInfo(showPaymentScreen);
      return;
    }
    openedAt.current = Date.now();
    void oneAtATime(navigator).showModal({
      screen: "zarn.VIPPaymentScreen",
      passProps: {
        planCode,
        isTrialValid,
        buttonTitle,
        footerNote,
        source,
        onSubscriptionSuccess: (...texts) => latest.current.props.onSuccess?.(...texts),
        onSubscriptionFailed: (...texts) => latest.current.props.onFailure?.(...texts),
      },
      options: { bottomTabs: { visible: false } },
    });
  };

  /** What the bank needs to know. Nothing where the wallet is closed, or there is none. */
  const askForConsent = async ({ paymentMethodCode, card }: ChosenPayment) => {
    const { payment: chosen, hasWallet: canAskWallet } = latest.current;
    if (card) return { paymentMethodCode, idCustomerToken: card.id, cvv: chosen.cvv };
    const { country } = store.getState().settings;
    if (!canAskWallet || country.code === "SA") {
      showGenericError(I18n.t("common_something_went_wrong"));
      return undefined;
    }
    const wallet = askWallet(country.currencyCode);
    leaveWallet.current = wallet.leave;
    const applePayToken = await wallet.token;
    return applePayToken ? { paymentMethodCode, applePayToken } : undefined;
  };

  /** Has the bank agree, and the server take note of it. An agreement that it hasn't taken yet is not asked for again. */
  const prove = async (used: ChosenPayment, method: VIPPaymentMethod): Promise<boolean> => {
    const { card } = used;
    const owner = unsettledOrders.owner();
    /** Whoever has signed in meanwhile has nothing to do with it. */
    const isTheirs = () => owner === unsettledOrders.owner();
    if (agreement.current?.cardId !== card?.id) agreement.current = undefined;
    if (!agreement.current) {
      const consent = await askForConsent(used);
      const { props: wish } = latest.current;
      const id = consent && (await provePayment(wish.navigator, consent, wish.closeOverlay));
      if (!id || !isTheirs()) return false;
      agreement.current = { cardId: card?.id, id };
    }
    const { id: paymentSubscriptionId } = agreement.current;
    const { ccExpiry, ccMasked, ccType } = card ?? {};
    const saved = await insist(() =>
      VIPService.savePayment({ ...method, paymentSubscriptionId, ccExpiry, ccMasked, ccType }),
    );
    if (saved) agreement.current = undefined;
    return saved !== undefined && isTheirs();
  };

  /** Pays by what was chosen at the press, whatever the screen proposes meanwhile. Says whether it came to an end. */
  const pay = async (): Promise<boolean> => {
    const { props: wish, payment: chosen } = latest.current;
    const { planCode, isUpdatePayment, isTrialValid, eventType, source } = wish;
    const { choice: used } = chosen;
    if (!used) return false;
    const { paymentMethodCode, card } = used;
    const method: VIPPaymentMethod = { paymentMethodCode, ...(card && { idPaymentCard: card.id }) };
    if (!used.isProved) {
      if (!(await prove(used, method))) return false;
      chosen.markProved();
    }

    const { address, customer } = store.getState();
    const { addressKey } = getSelectedAddress(address.addresses);
    const reloadMembership = () => void store.dispatch(CustomerActions.getCustomerLoyalty());
    if (isUpdatePayment) {
      const updated = await insist(() => VIPService.updatePayment({ ...method, addressKey, planCode }));
      if (!updated) return false;
      reloadMembership();
      latest.current.props.onSuccess?.();
      return true;
    }

    const { loyalty } = customer;
    const referralCode = loyalty?.referralCode || undefined;
    const end = await subscribe(
      { ...method, addressKey, planCode, isTrialEnabled: isTrialValid === true, referralCode },
      () => {
        if (!eventType) return;
        const params = { ...membershipParams(loyalty), pcurl: source, code: referralCode };
        AnalyticsZAT.track(eventType, params);
      },
    );
    // Also after an answer that was lost: the membership may have begun.
    reloadMembership();
    if (!end) return false;
    const { isMember, title, subTitle } = end;
    if (isMember) {
      begun += 1;
      EventEmitter.catalogReload();
      EventEmitter.fullCartReload(true);
      EventEmitter.fullCheckoutReload();
      if (Marketplace.isInstant()) store.dispatch(InstantConfigActions.getInstantConfig());
    }
    const { onSuccess, onFailure } = latest.current.props;
    (isMember ? onSuccess : onFailure)?.(title, subTitle);
    return true;
  };

  const work = async () => {
    if (atWork) {
      if (!isWorking()) Alert.alert(I18n.t("membership_unconfirmed_title"), I18n.t("membership_at_work"));
      return;
    }
    atWork = button;
    latest.current.props.changeScreenState(ScreenState.RELOADING);
    let isOver = false;
    try {
      isOver = await openPayment.during(pay);
    } catch (error) {
      // The bank's page, for one, could not be shown.
      platform.crashReporter.captureException(error);
      showGenericError(getDefaultApiError(error));
    } finally {
      atWork = undefined;
      if (!isOver) latest.current.props.changeScreenState(ScreenState.SUCCESS);
    }
  };

  const press = (isChecked?: true) => {
    const { props: current, payment: chosen } = latest.current;
    if (isWorking() || chosen.isChecking() || Date.now() - openedAt.current < UNTIL_IT_COVERS) return;
    if (!isChecked && isInfoMissing(store.getState())) {
      current.closeOverlay?.();
      completeInfo(press);
      return;
    }
    if (begun !== begunBefore && !current.isUpdatePayment) {
      tellMember("membership_begun_title", "membership_begun_earlier");
      return;
    }
    const { choice: used, cvv: code, hasFailed, check } = chosen;
    if (current.isPaymentScreen && !used && hasFailed) void check();
    else if (!used || (used.card && !used.isProved && !code)) showPaymentScreen();
    else void work();
  };

  return { ...payment, isMissing, isCodeWanted, isDisabled, press: () => press(), showPaymentScreen };
}
