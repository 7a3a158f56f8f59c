import { useEffect } from "react";
import { Analytics } from "../analytics/Analytics";
import type { LinkContext } from "./moduleTable";
import { isFirstTime } from "./rowMemory";

/** Reports the promotion records in a row, or in `data`, the first time that the row is seen. */
export function usePromotionImpression(
  row: object,
  isSeen: boolean | undefined,
  { canonicalUrl, analytics }: Omit<LinkContext, "navigator">,
  data: unknown = row,
): void {
  useEffect(() => {
    if (!isSeen || !isFirstTime(row, "promotionImpression")) return;
    Analytics.trackGapt({ type: "impression", data, fromUrl: canonicalUrl, analytics });
  });
}
