/*
 * Reads a customer's filed claims and claimable items and posts new claims, all under one customer
 * path. Both reads pass their answer through unwrap, so callers get the inner value, while
 * createClaim hands on the client's answer as it is.
 */
import { ApiClient } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import { unwrap, type Wrapped } from "../api/unwrap";
import type { ClaimableList, ClaimEntry, ClaimList } from "./ClaimData";

const customer = "/_svc/customer-v1/customer";

export const ClaimsService = {
  getClaimsList: (year?: string, page?: number) =>
    ApiClient.get<Wrapped<ClaimList>>(`${customer}/claim-requests`, { params: { year, page } }).then(unwrap),
  getClaimableList: (page: number) =>
    ApiClient.get<Wrapped<ClaimableList>>(`${customer}/claimable${toPath`?page=${page}`}`).then(unwrap),
  createClaim: (body: { idAddress?: string | number; items: readonly ClaimEntry[] }) =>
    ApiClient.post(`${customer}/claim`, body),
};
