/*
 * Requests for listing the stores a customer follows and for following another one.
 */
import { ApiClient } from "../api/ApiClient";
import type { StoreInfo } from "../navigation/storeInfo";

export interface FollowedStores {
  /**
   * The list or an entry in it may be null, so useFollowedStores passes it through present.
   */
  stores?: readonly (StoreInfo | null)[] | null;
  nbPages?: number;
}

export const FollowedStoresService = {
  /** Pages count from 1. */
  getFollowedStores: (query: { page: number }) =>
    ApiClient.post<FollowedStores>("/_svc/store/store/following/list", query),
  followStore: (store: { storeCode: string }) => ApiClient.post("/_svc/store/store/following/create", store),
};
