import { Alert } from "react-native";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { isRefusal } from "../api/isRefusal";
import { I18n } from "../i18n/I18n";
import { openPayment } from "../marketplace/openPayment";
import { PaymentStatus } from "../store/statuses";
import { pause } from "../utils/pause";
import { type BankPage, type BankPageEnd, openBankPage } from "./openBankPage";
import type { PaymentIntentStatusData } from "./PaymentService";
import { ThreeDSecure } from "./ThreeDSecure";

type Ask = () => Promise<{ data?: PaymentIntentStatusData | null }>;

interface Steps {
  /** Sends the payment off, once. Left out when it is under way already. */
  complete?: Ask;
  /** Asks how it stands, as often as it takes. */
  getStatus: Ask;
  /** What is said when the customer closes the bank's page. It calls the one or the other. */
  onPageClosed?: (leave: () => void, retry: () => void) => void;
  /** Whether to go on where the server can't tell, or still waits for the bank. */
  isAskedAgain?: (isPending: boolean) => Promise<boolean>;
  /** Groups the statuses of servers that have some of their own. */
  groupOf?: (status: string | undefined) => StatusGroup;
  /** Milliseconds between two questions, where a second isn't the shop's pace. */
  pace?: number;
  /** How long they go on, where two minutes are too much. */
  patience?: number;
}

/** Who has no navigator shows the bank's page by other means. */
export type PaymentSteps = Steps &
  (Omit<BankPage, "uri"> | { openPage: (uri: string) => Promise<BankPageEnd> });

export type StatusGroup = "pending" | "redirect" | "paid" | "refused" | "unexpected";

/**
 * How a payment ended. Only "refused" means that nothing was paid. After "unknown" and "left" it may still go
 * through: nobody may be offered to pay again before the server has told.
 */
export type PaymentEnd =
  { end: "paid" } | { end: "refused"; message: string } | { end: "left" } | { end: "unknown" };

/** Milliseconds between two questions, and how long they go on until the customer is asked. */
const PACE = 1000;
const PATIENCE = 120_000;
/** How long the bank's word may take to reach the server after the customer has answered there. */
const NEWS_TIME = 5000;

const groups: Readonly<Record<string, StatusGroup>> = {
  [PaymentStatus.PaymentPending]: "pending",
  [PaymentStatus.PaymentReadyToRedirect]: "redirect",
  [PaymentStatus.PaymentConfirmed]: "paid",
  [PaymentStatus.PaymentCaptured]: "paid",
  [PaymentStatus.SubscriptionConfirmed]: "paid",
  [PaymentStatus.PaymentCancelled]: "refused",
  [PaymentStatus.PaymentRejected]: "refused",
  [PaymentStatus.PaymentReversed]: "refused",
  [PaymentStatus.PaymentRefunded]: "refused",
  [PaymentStatus.PaymentExpired]: "refused",
  [PaymentStatus.PaymentFailed]: "refused",
};
export const groupOfIntent = (status = ""): StatusGroup =>
  (Object.hasOwn(groups, status) ? groups[status] : undefined) ?? "unexpected";
/** For who asks again about a status that nobody knows, as about one that is missing. */
export const groupOfAnyIntent = (status: string | undefined): StatusGroup => {
  const group = groupOfIntent(status);
  return group === "unexpected" ? "pending" : group;
};

/** "Not confirmed yet": to go on asking is the customer's choice. */
const askWhetherToGoOn = () =>
  new Promise<boolean>((resolve) => {
    Alert.alert(
      I18n.t("payment_unconfirmed_title"),
      I18n.t("payment_unconfirmed_message"),
      [
        { text: I18n.t("payment_unconfirmed_leave"), style: "cancel", onPress: () => resolve(false) },
        { text: I18n.t("payment_unconfirmed_check"), onPress: () => resolve(true) },
      ],
      { cancelable: false },
    );
  });

/**
 * Follows a payment to its end: sends it off, asks how it stands, shows the bank's page where there is one. A lost
 * answer is never taken for a refusal, and the payment is sent off only once, whatever happens.
 */
export async function followPayment(steps: PaymentSteps): Promise<PaymentEnd> {
  const close = openPayment.begin();
  try {
    return await follow(steps);
  } finally {
    close();
  }
}

async function follow(steps: PaymentSteps): Promise<PaymentEnd> {
  const { complete, getStatus } = steps;
  const openPage = "openPage" in steps ? steps.openPage : (uri: string) => openBankPage({ ...steps, uri });
  const { groupOf = groupOfIntent, onPageClosed = ThreeDSecure.cancellationAlert } = steps;
  const { isAskedAgain = askWhetherToGoOn, pace = PACE, patience = PATIENCE } = steps;
  let ask = complete ?? getStatus;
  let waited = 0;
  let hasAnswered = false;
  while (true) {
    // Absent after a question whose answer was lost: asked again, like a payment that is still pending.
    let answer: PaymentIntentStatusData | null | undefined;
    try {
      answer = (await ask()).data;
    } catch (error) {
      if (ask === complete && isRefusal(error)) return { end: "refused", message: getDefaultApiError(error) };
    }
    ask = getStatus;

    let group = answer ? groupOf(answer.status) : "pending";
    if (group === "redirect" && hasAnswered && waited < NEWS_TIME) group = "pending";
    if (group === "paid") return { end: "paid" };
    if (group === "refused") return { end: "refused", message: answer?.status ?? "" };
    if (group === "redirect" && answer?.redirect_url) {
      const way = await openPage(answer.redirect_url);
      hasAnswered = way === "returned";
      const goesOn =
        hasAnswered ||
        (await new Promise<boolean>((resolve) =>
          onPageClosed(
            () => resolve(false),
            () => resolve(true),
          ),
        ));
      if (!goesOn) return { end: "left" };
      waited = 0;
    } else if (waited >= patience || (answer && group !== "pending")) {
      if (!(await isAskedAgain(group === "pending"))) return { end: "unknown" };
      waited = 0;
    } else {
      await pause(pace);
      waited += pace;
    }
  }
}
