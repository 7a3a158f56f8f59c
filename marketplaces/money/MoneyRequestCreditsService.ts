/*
 * Covers a request for credits from its creation through acceptance or rejection to a look at its
 * status. After creation, `transferRequestCode` identifies it in every call.
 */
import type {
  MoneyAcceptCreditsRequestPayload,
  MoneyCreditsRequestData,
  MoneyCreditsRequestPayload,
  MoneyTransferResult,
} from "./MoneyData";
import { creditsApi } from "./moneyHttpClient";

/** Credits that one customer asks another for. */
export const MoneyRequestCreditsService = {
  requestCredits: (request: MoneyCreditsRequestPayload) =>
    creditsApi.post<MoneyCreditsRequestData>("/transfer_request", request),
  // Answers with a transfer's result, whose status may still ask for verification or a top-up.
  acceptCreditsRequest: (payload: MoneyAcceptCreditsRequestPayload) =>
    creditsApi.post<MoneyTransferResult>("/transfer_request/accept", payload),
  rejectCreditsRequest: (request: { transferRequestCode: string }) =>
    creditsApi.post("/transfer_request/reject", request),
  getCreditsRequestStatus: (transferRequestCode: string) =>
    creditsApi.post<MoneyCreditsRequestData>("/transfer_request/status", { transferRequestCode }),
};
