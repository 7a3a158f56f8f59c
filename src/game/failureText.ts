import { getDefaultApiError } from "../api/getDefaultApiError";
import { isRecord } from "../utils/isRecord";

/** Why a page of the game didn't load: in the failure's own words, if it has any. */
export const failureText = (failure: unknown): string =>
  (isRecord(failure) && typeof failure.message === "string" && failure.message) ||
  getDefaultApiError(failure);
