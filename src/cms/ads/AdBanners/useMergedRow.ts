import { useEffect, useReducer } from "react";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import { RequestState } from "../../../store/states";
import { present } from "../../../utils/present";
import { withoutNulls } from "../../../utils/withoutNulls";
import { rowMemory, shareRowMemory } from "../../rowMemory";
import { StaticModuleTypes } from "../../StaticModuleTypes";
import { usePromotionImpression } from "../../usePromotionImpression";
import type { AdBannersProps } from "./AdBanners";
import { type AdRow, AdsManager, type MergedRow, type SlotAd } from "./AdsManager";
import { AdsService } from "./AdsService";

interface RowAds {
  merged: MergedRow;
  /** Ads have been asked for and may still come. */
  isWaiting: boolean;
  arrival?: Promise<void>;
}

const { BANNER_MODULE, BANNER_MODULE_STRIP } = StaticModuleTypes;

/** What the row reports as a whole: carousels and sliders report each of their banners, and empty slots go with them. */
function promotionsOf({ merged, isWaiting }: RowAds, isContextual: boolean): readonly object[] {
  const { type, banners, detachedGapt } = merged;
  if (banners.length === 0) return detachedGapt;
  // The dispatcher reports rows that bring their ads.
  const isWhole = !isContextual && (type === BANNER_MODULE || type === BANNER_MODULE_STRIP);
  return isWhole && !isWaiting ? banners : [];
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
  if (!rowAds.isWaiting) return;
  try {
    const { data } = await AdsService.obtain(AdsManager.getSlotIds(row));
    const ads = withoutNulls(present(data));
    rowAds.merged = merge(RequestState.SUCCESS, row, ads);
    AnalyticsAds.trackImp(ads);
  } catch {
    rowAds.merged = merge(RequestState.ERROR, row, []);
  }
  rowAds.isWaiting = false;
}

/** The row with its ads in place. They are asked for once for as long as the page lives. */
export function useMergedRow(props: AdBannersProps, isContextual: boolean): MergedRow {
  const { data, isViewable } = props;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const rowAds = rowMemory<RowAds>(data, "ads", () => ({
    merged: isContextual ? mergeOwn(data) : merge(RequestState.DEFAULT, data, []),
    isWaiting: !isContextual && AdsManager.getSlotIds(data).length > 0,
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

  const promotions = promotionsOf(rowAds, isContextual);
  usePromotionImpression(data, isViewable && promotions.length > 0, props, promotions);
  return merged;
}
