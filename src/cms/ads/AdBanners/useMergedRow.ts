import { useEffect, useReducer } from "react";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import { RequestState } from "../../../store/states";
import { rowMemory, shareRowMemory } from "../../rowMemory";
import { usePromotionImpression } from "../../usePromotionImpression";
import type { AdBannersProps } from "./AdBanners";
import { type AdRow, AdsManager, type MergedRow, type SlotAd } from "./AdsManager";
import { AdsService } from "./AdsService";

interface RowAds {
  merged: MergedRow;
  arrival?: Promise<void>;
}

/** Banners that the row has reported stay reported when ads arrive beside them. */
function merge(state: RequestState, row: AdRow, ads: readonly SlotAd[]): MergedRow {
  const merged = AdsManager.mergeData(state, row, ads);
  shareRowMemory(merged, row);
  return merged;
}

/** The ads that came with the page stand in its own banners. */
const mergeOwn = (row: AdRow) =>
  merge(
    RequestState.SUCCESS,
    row,
    (row.banners ?? []).flatMap((banner: SlotAd | null | undefined) =>
      banner ? { ...banner, slotId: banner.id } : [],
    ),
  );

async function load(row: AdRow, rowAds: RowAds, isContextual: boolean): Promise<void> {
  if (isContextual) {
    AnalyticsAds.trackImp(row.banners);
    return;
  }
  const slotIds = AdsManager.getSlotIds(row);
  if (slotIds.length === 0) return;
  try {
    const { data } = await AdsService.obtain(slotIds);
    const ads = Array.isArray(data) ? data : [];
    rowAds.merged = merge(RequestState.SUCCESS, row, ads);
    AnalyticsAds.trackImp(ads);
  } catch {
    rowAds.merged = merge(RequestState.ERROR, row, []);
  }
}

/** The row with its ads in place. They are asked for once for as long as the page lives. */
export function useMergedRow(props: AdBannersProps, isContextual: boolean): MergedRow {
  const { data, isViewable } = props;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const rowAds = rowMemory<RowAds>(data, "ads", () => ({
    merged: isContextual ? mergeOwn(data) : merge(RequestState.DEFAULT, data, []),
  }));
  const { merged } = rowAds;

  useEffect(() => {
    let isMounted = true;
    rowAds.arrival ??= load(data, rowAds, isContextual);
    void rowAds.arrival.then(() => {
      if (isMounted && rowAds.merged !== merged) redraw();
    });
    return () => {
      isMounted = false;
    };
  }, [data, rowAds, merged, isContextual]);

  const emptySlots = merged.detachedGapt;
  usePromotionImpression(data, isViewable && emptySlots.length > 0, props, emptySlots);
  return merged;
}
