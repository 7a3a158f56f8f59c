import { isRecord } from "../utils/isRecord";
import { isRefusal } from "./isRefusal";

/**
 * Whether a failure is the server's own answer. A gateway that waits in vain for the server answers with a page, and
 * says as little as silence.
 */
export const hasAnswered = (error: unknown): boolean =>
  isRefusal(error) || isRecord((error as { response?: { data?: unknown } } | undefined)?.response?.data);
