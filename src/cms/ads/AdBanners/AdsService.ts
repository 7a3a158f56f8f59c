import { ApiClient } from "../../../api/ApiClient";
import type { SlotAd } from "./AdsManager";

export const AdsService = {
  /** The ads for these slots; a slot without one is missing from the answer. */
  obtain: (slotIds: readonly string[]) =>
    ApiClient.post<readonly (SlotAd | null)[] | null>(
      "/_svc/mp-ads-api-adserver/ads/get-by-slot-codes",
      slotIds,
    ),
};
