import { useEffect, useEffectEvent, useRef, useState } from "react";
import { I18n } from "../../i18n/I18n";
import { Validation } from "../../kit/Validation";
import { oneAtATime } from "../../navigation/oneAtATime";
import { useLatest } from "../../utils/useLatest";
import { useMissingInfo } from "./useMissingInfo";
import { usePaymentChoice } from "./usePaymentChoice";
import { useSubscribing } from "./useSubscribing";
import { useTurn } from "./useTurn";
import type { VIPSubscriptionButtonProps } from "./VIPSubscriptionButton";

const UNTIL_IT_COVERS = 600;

/** What the button shows, and what a press on it leads to: what is missing, what pays, and the membership. */
export function useButton(props: VIPSubscriptionButtonProps) {
  // Who has closed the screen still gets what they have paid for: its last properties hold.
  const latest = useLatest(props);
  const turn = useTurn();
  const payment = usePaymentChoice(props, turn.isOwn);
  const latestPayment = useLatest(payment);
  const { isMissing, isMissingNow, isAsking, complete } = useMissingInfo(latest);
  const subscribe = useSubscribing(latest, turn);
  /** The plan that was pressed in a guest's offer. That may be free for guests only: the customer's own comes first. */
  const [awaited, setAwaited] = useState<{ planCode?: string }>();
  /** When the payment screen was opened: a second finger must not pay beneath it. */
  const openedAt = useRef(0);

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

  const openPaymentScreen = () => {
    const { navigator, closeOverlay, planCode, isTrialValid, buttonTitle, footerNote, source } =
      latest.current;
    closeOverlay?.();
    openedAt.current = Date.now();
    void oneAtATime(navigator).showModal({
      screen: "zarn.VIPPaymentScreen",
      passProps: {
        planCode,
        isTrialValid,
        buttonTitle,
        footerNote,
        source,
        onSubscriptionSuccess: (...texts) => latest.current.onSuccess?.(...texts),
        onSubscriptionFailed: (...texts) => latest.current.onFailure?.(...texts),
      },
      options: { bottomTabs: { visible: false } },
    });
  };

  const buy = () => {
    const { isUpdatePayment, isPaymentScreen, onSuccess } = latest.current;
    if (turn.isOver() && !isUpdatePayment) {
      onSuccess?.(I18n.t("membership_begun_title"), I18n.t("membership_begun_earlier"));
      return;
    }
    const { choice: used, cvv: code, hasFailed, check, markProved } = latestPayment.current;
    if (isPaymentScreen && !used && hasFailed) void check();
    else if (!used || (used.card && !used.isProved && !code)) openPaymentScreen();
    else void subscribe({ choice: used, cvv: code, markProved });
  };
  const canBuy = () =>
    !turn.isOwn() && !latestPayment.current.isChecking() && Date.now() - openedAt.current >= UNTIL_IT_COVERS;

  /** Nobody has gone elsewhere since the sign-in. A sheet has closed for it. */
  const isSeen = () => {
    const { closeOverlay, navigator } = latest.current;
    return closeOverlay !== undefined || navigator.screenIsCurrentlyVisible();
  };

  /**
   * Buys, or only shows what pays, once nothing is missing. By then the page may begin with another plan than was
   * pressed, which nobody has asked for.
   */
  const goOn = async (isToBuy: boolean, planCode: string | undefined): Promise<void> => {
    if (latest.current.isOutdated) return setAwaited({ planCode });
    const isReady = () => latest.current.planCode === planCode && (isToBuy ? canBuy() : !turn.isOwn());
    if (!isReady()) return;
    if (isMissingNow()) {
      const end = await complete(planCode);
      // Who has just signed in sees what pays before it does.
      if (end === "signedIn" && isSeen()) return goOn(latest.current.isPaymentScreen === true, planCode);
      if (end !== "complete" || !isReady()) return;
    }
    if (isToBuy) buy();
    else openPaymentScreen();
  };

  const hasOffer = awaited !== undefined && !props.isOutdated;
  const resume = useEffectEvent(() => {
    setAwaited(undefined);
    if (isSeen()) void goOn(props.isPaymentScreen === true, awaited?.planCode);
  });
  useEffect(() => {
    if (hasOffer) resume();
  }, [hasOffer]);

  return {
    ...payment,
    isMissing,
    isCodeWanted,
    isDisabled,
    /** Another screen is about to open. */
    isBusy: isAsking || awaited !== undefined,
    press: () => void goOn(true, props.planCode),
    showPaymentScreen: () => void goOn(false, props.planCode),
  };
}
