/*
 * Wraps the customer's claim requests: reading the list, reading what can be claimed, and creating
 * a claim.
 */
import { ApiClient } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import type { YearChoice } from "./OrderData";

const customer = "/_svc/customer-v1/customer";

export const ClaimsService = {
  getClaimsList: (year?: string, page?: number) =>
    ApiClient.get<{
      /**
       * The entries are untyped, so callers must check their shape before use.
       */
      claims?: readonly unknown[];
      filters?: { year?: readonly YearChoice[] };
      totalPages?: number;
    }>(`${customer}/claim-requests`, { params: { year, page } }),
  getClaimableList: (page: number) => ApiClient.get(`${customer}/claimable${toPath`?page=${page}`}`),
  createClaim: (body: object) => ApiClient.post(`${customer}/claim`, body),
};
