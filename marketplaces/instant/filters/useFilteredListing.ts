import { useRef, useState } from "react";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import type { CatalogSearchQuery } from "../../../src/catalog/CatalogPageData";
import { CatalogService } from "../../../src/catalog/CatalogService";
import { firstPageOf, withFilter } from "../../../src/catalog/filters/searchChanges";
import { I18n } from "../../../src/i18n/I18n";
import type { OverlayHandle } from "../../../src/kit/Overlay";
import type { ScreenProps } from "../../../src/navigation/screens";
import { isRecord } from "../../../src/utils/isRecord";
import { useIsHere } from "../../../src/utils/useIsHere";
import type { InstantFilterAttribute, InstantListing } from "../listing/InstantListing";

export interface FilterScreenProps extends ScreenProps {
  search: CatalogSearchQuery;
  filterAttribute: InstantFilterAttribute;
  /** Gets the whole listing of the filtered search. */
  onApplyFilter: (answer: InstantListing) => void;
  /** A sheet, and no screen among others. */
  isOverlay?: boolean;
}

/** Has the shop filter a listing, and says why that didn't work. A listing without products counts as a failure. */
export async function fetchListing(search: CatalogSearchQuery): Promise<InstantListing | undefined> {
  try {
    const { data }: { data: InstantListing } = await CatalogService.getCatalogData(firstPageOf(search));
    if (!isRecord(data)) throw new Error("The answer is no record");
    if (data.nbHits !== 0) return data;
    showGenericError(I18n.t("instant_filter_no_results"));
  } catch (failure) {
    showGenericError(getDefaultApiError(failure));
  }
  return undefined;
}

/** Applies one filter, hands the listing back, and closes its screen. Where that fails the screen stays as it is. */
export function useFilteredListing(props: FilterScreenProps) {
  const { navigator, search, filterAttribute, onApplyFilter, isOverlay = false } = props;
  const { code } = filterAttribute;
  const overlay = useRef<OverlayHandle>(null);
  const [isBusyWith, setBusyWith] = useState<"applying" | "clearing">();
  const isHere = useIsHere();
  const close = () => {
    if (isOverlay) overlay.current?.close();
    else void navigator.pop();
  };

  const send = async (work: "applying" | "clearing", values: readonly string[]) => {
    setBusyWith(work);
    const answer = await fetchListing(withFilter(search, code, values));
    // Who has left doesn't want it any more.
    if (!isHere()) return;
    setBusyWith(undefined);
    if (!answer) return;
    if (work === "applying") {
      const name = isOverlay ? "filter_pill_dropdown_applied" : "filter_facet_selected";
      AnalyticsZAT.track(name, { fc: code, fv: values });
    }
    onApplyFilter(answer);
    close();
  };
  return {
    overlay,
    close,
    isApplying: isBusyWith === "applying",
    isClearing: isBusyWith === "clearing",
    apply: (values: readonly string[]) => void send("applying", values),
    clear: () => void send("clearing", []),
  };
}
