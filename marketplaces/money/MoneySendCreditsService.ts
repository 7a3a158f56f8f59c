/*
 * Posts transfers of credits through creditsApi; an invitation has a path of its own, but the same
 * payload and type of result.
 */
import type { MoneyTransferPayload, MoneyTransferResult, MoneyTransferStatusData } from "./MoneyData";
import { creditsApi } from "./moneyHttpClient";

export const MoneySendCreditsService = {
  transferCredits: (payload: MoneyTransferPayload) =>
    creditsApi.post<MoneyTransferResult>("/transfer", payload),
  /** To somebody without an account. */
  transferInvitationCredits: (payload: MoneyTransferPayload) =>
    creditsApi.post<MoneyTransferResult>("/transfer_invite", payload),
  // Only asks, though by POST: the code travels in the body.
  getTransferCreditsStatus: (transferCode: string) =>
    creditsApi.post<MoneyTransferStatusData>("/transfer/status", { transferCode }),
};
