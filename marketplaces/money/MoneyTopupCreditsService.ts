/*
 * Posts a top-up's amount, and asks by its code how a top-up stands, both through creditsApi.
 */
import type { MoneyTopupResult, MoneyTopupStatusData } from "./MoneyData";
import { creditsApi } from "./moneyHttpClient";

export const MoneyTopupCreditsService = {
  topup: (request: { amount: number }) => creditsApi.post<MoneyTopupResult>("/topup", request),
  getTopupStatus: (topupCode: string) =>
    creditsApi.post<MoneyTopupStatusData>("/topup/status", { topupCode }),
};
