import { isAxiosError } from "axios";
import { isRecord } from "../utils/isRecord";
import { getDefaultApiError } from "./getDefaultApiError";

/**
 * What a failure says itself, else what can be said of it. The client's own words, such as "Network Error", are for
 * developers.
 */
export function getFailureText(failure: unknown): string {
  const message = isRecord(failure) && !isAxiosError(failure) ? failure.message : undefined;
  return typeof message === "string" && message ? message : getDefaultApiError(failure);
}
