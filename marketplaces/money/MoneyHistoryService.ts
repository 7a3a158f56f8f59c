/*
 * Posts the page asked for to the history of transactions or of requests; the two calls differ in
 * path and result type.
 */
import { creditsApi } from "./moneyHttpClient";
import type { MoneyHistoryPage, MoneyRequests, MoneyTransactions } from "./wire";

export const MoneyHistoryService = {
  getHistoryTransactions: (page: MoneyHistoryPage) =>
    creditsApi.post<MoneyTransactions>("/transactions/history", page),
  getHistoryRequests: (page: MoneyHistoryPage) =>
    creditsApi.post<MoneyRequests>("/transfer_request/history", page),
};
