import { getDefaultApiError } from "./getDefaultApiError";

/** What a failure says itself, else what can be said of it. */
export const getFailureText = (failure: unknown): string =>
  (failure as Error | undefined)?.message || getDefaultApiError(failure);
