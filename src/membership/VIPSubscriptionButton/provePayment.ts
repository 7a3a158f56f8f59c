/*
 * Sends the payment request, then lets `followPayment` work through its status, over the bank's
 * page where that is called for, until an agreement number or nothing comes out. `intent`,
 * `isNews` and `reason` are shared by the callbacks: `getStatus` writes them, while the question
 * about another try and the closing error read them. The first status is the one that came with
 * the sent request; the server is asked only from the second on.
 */
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { hasAnswered } from "../../api/hasAnswered";
import { showGenericError } from "../../api/showGenericError";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { followPayment, type StatusGroup } from "../../payment/followPayment";
import { openBankPage } from "../../payment/openBankPage";
import { PaymentStatus } from "../../store/statuses";
import { insist, isRetryWanted } from "../isRetryWanted";
import { type VIPPaymentIntentData, VIPPaymentService } from "../VIPPaymentService";

const groups: Readonly<Record<string, StatusGroup>> = {
  [PaymentStatus.PaymentPending]: "pending",
  [PaymentStatus.PaymentReadyToRedirect]: "redirect",
  [PaymentStatus.PaymentConfirmed]: "paid",
  [PaymentStatus.PaymentCaptured]: "paid",
  [PaymentStatus.SubscriptionConfirmed]: "paid",
  [PaymentStatus.PaymentFailed]: "refused",
};
/**
 * A status without a group of its own is "unexpected", and so is a missing one. `Object.hasOwn`
 * keeps a status such as "constructor" from finding what every object inherits.
 */
const groupOf = (status = ""): StatusGroup =>
  (Object.hasOwn(groups, status) ? groups[status] : undefined) ?? "unexpected";

const messageOf = (failure: unknown) => {
  const message = (failure as { response?: { data?: { message?: unknown } } }).response?.data?.message;
  return message && typeof message === "string" ? message : getDefaultApiError(failure);
};

/**
 * Has the bank agree that the membership charges a card, or the wallet. Answers the number of the agreement. `uncover`
 * takes away what would lie over the bank's page.
 */
export async function provePayment(
  navigator: ScreenNavigator,
  request: Parameters<typeof VIPPaymentService.completePaymentIntent>[0],
  uncover?: () => void,
): Promise<string | undefined> {
  const sent = await insist(() => VIPPaymentService.completePaymentIntent(request), messageOf);
  if (!sent) return undefined;

  let intent: VIPPaymentIntentData = sent.data ?? {};
  let isNews = true;
  /** Why the server doesn't tell how it stands. */
  let reason = "";
  const getStatus = async () => {
    if (!isNews) {
      const { reference } = intent;
      reason = "";
      const { data } = await VIPPaymentService.getPaymentIntentStatus(reference).catch((failure) => {
        // A lost answer is asked for again.
        if (!hasAnswered(failure)) throw failure;
        // An answered failure counts as an answer without data: the intent keeps just its
        // reference, its status reads as "unexpected", and `reason` becomes the text of the
        // question.
        reason = messageOf(failure);
        return { data: undefined };
      });
      // The old reference stays where the answer names none, or the next call would have nothing
      // to ask about.
      intent = { ...data, reference: data?.reference || reference };
    }
    isNews = false;
    return { data: intent };
  };
  const { end } = await followPayment({
    openPage: (uri) => {
      uncover?.();
      return openBankPage({ navigator, uri, isOverModal: true });
    },
    getStatus,
    groupOf,
    isAskedAgain: (isPending) =>
      isRetryWanted(reason || I18n.t(isPending ? "membership_unconfirmed" : "common_something_went_wrong")),
  });
  // "paid" without a `subscription_id` yields no agreement, so it ends in the same error as
  // "refused". Other ends return nothing without a message here.
  const agreement = end === "paid" ? intent.subscription_id : undefined;
  if (!agreement && (end === "paid" || end === "refused")) {
    showGenericError(intent.error_message || I18n.t("common_something_went_wrong"));
  }
  return agreement;
}
