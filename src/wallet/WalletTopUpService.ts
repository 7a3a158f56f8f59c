/*
 * Sends the three top-up requests: the amounts on offer, a new top-up, and the status of one by
 * its number. Only the amounts come wrapped and are unwrapped here; the other two hand on the
 * client's response as it is.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import { unwrap, type Wrapped } from "../api/unwrap";
import type { WalletTopUpAmountsData, WalletTopUpRequest, WalletTopUpStatusData } from "./WalletTopUpData";

const service = "_svc/topup";

export const WalletTopUpService = {
  getTopUpAmounts: () =>
    ApiClient.get<Wrapped<WalletTopUpAmountsData>>(`${service}/get-topup-amounts`).then(unwrap),
  createTopUp: (request: WalletTopUpRequest) =>
    ApiClient.post<WalletTopUpStatusData>(`${service}/create`, request),
  getCreateTopUpStatus: (topUpNumber: string, options?: AxiosRequestConfig) =>
    ApiClient.get<WalletTopUpStatusData>(`${service}/update-status${toPath`/${topUpNumber}`}`, options),
};
