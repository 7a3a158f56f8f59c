import { FoodCheckoutSessionError } from "./FoodConstants";

interface Failure {
  response?: { data?: { type?: string } | null };
}

const answerTo = (failure: unknown) => (failure as Failure | undefined)?.response;

/** Whether the server has answered at all. */
export const hasAnswer = (failure: unknown): boolean => answerTo(failure) !== undefined;

/** The basket is gone: the next dish starts a new one. */
export const hasExpired = (failure: unknown): boolean =>
  answerTo(failure)?.data?.type === FoodCheckoutSessionError.SESSION_EXPIRED;
