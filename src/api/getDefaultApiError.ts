/*
 * Picks the text for a failed request: fixed ones for status 429 and for no answer, else the first
 * usable text in the answer, else a general one.
 */
import { I18n } from "../i18n/I18n";

interface Failure {
  request?: unknown;
  response?: { status?: number; data?: { error?: unknown; message?: unknown } | null };
}

/**
 * Objects, 0 and empty text give "", which lets the next candidate have its turn.
 */
const textOf = (value: unknown): string =>
  value && (typeof value === "string" || typeof value === "number") ? String(value) : "";

/** What to tell the customer about a failed request. */
export function getDefaultApiError(failure?: unknown): string {
  const { request, response } = (failure ?? {}) as Failure;
  if (response?.status === 429) return I18n.t("too_many_requests");
  if (!response && request) return I18n.t("common_request_failed");
  const { error, message } = response?.data ?? {};
  return (
    textOf(error) ||
    textOf((error as { message?: unknown } | undefined)?.message) ||
    textOf(message) ||
    I18n.t("common_something_went_wrong")
  );
}
