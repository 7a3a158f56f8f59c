/*
 * Holds an amount against the minimum and the available limit of an operation. A breach is tracked
 * and its message returned for display, so each call with such an amount sends an event.
 */
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import type { MoneyLimitData } from "../MoneyData";

export type Operation = "send" | "request" | "topup";

/**
 * Used for the analytics event alone, where a top-up is spelled `top-up`.
 */
const names: Readonly<Record<Operation, string>> = { send: "send", request: "request", topup: "top-up" };

/** Why an amount can't be moved, in the server's words; nothing where it can. */
export function findLimitError(
  operation: Operation,
  amount: number,
  limit: MoneyLimitData,
): string | undefined {
  const refuse = (error_type: string, error_message: string) => {
    const { errorCode: error_code } = limit;
    AnalyticsZAT.track("error_message_limits", {
      type: names[operation],
      error_type,
      error_message,
      error_code,
    });
    // The event keeps the server's message even if it is empty. The customer then gets a general
    // text, as an empty string could pass for no error.
    return error_message || I18n.t("common_something_went_wrong");
  };
  // Both comparisons are strict, so the limits themselves pass: with 5 and 1200, only amounts such
  // as 4.99 and 1200.01 are refused.
  if (amount < limit.minimum) return refuse("minimum", limit.minimumErrorMessage);
  if (amount > limit.available) return refuse("maximum", limit.availableErrorMessage);
  return undefined;
}
