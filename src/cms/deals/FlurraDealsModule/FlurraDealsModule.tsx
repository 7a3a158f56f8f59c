import { useCallback, useEffect } from "react";
import { CatalogService } from "../../../catalog/CatalogService";
import { whenPast } from "../../../utils/whenPast";
import { rowMemory } from "../../rowMemory";
import { DealsRow } from "../DealsRow";
import type { DealsProps, FlashDeal } from "../deals";
import { useDeals } from "../useDeals";
import { FlashDealCard } from "./FlashDealCard";

interface FlurraDealsModuleProps extends DealsProps {
  isViewable: boolean;
}

/** Between two requests for a deal that should be open but that the server still calls locked. */
const PAUSE = 30_000;
const CARD_WIDTH = 156;

const endOf = ({ overlay }: FlashDeal) =>
  overlay?.statusCode === "locked" ? overlay.countdownTimer?.endTime : undefined;

const isOverdue = (deal: FlashDeal) => Date.parse(endOf(deal) ?? "") <= Date.now();

/** Deals of an hour. Only the server opens them, so it is asked again when one is due. */
export function FlurraDealsModule({ isViewable, ...props }: FlurraDealsModuleProps) {
  const { deals, load } = useDeals<FlashDeal>(props.data, CatalogService.getFlurraDeals);
  const expired = rowMemory(props.data, "expired", () => new Set<string>());

  const fetchFlurraDeals = useCallback(
    (deal: FlashDeal) => {
      const endTime = endOf(deal) ?? "";
      const expiry = `${deal.offerCode} ${endTime}`;
      if (expired.has(expiry)) return;
      expired.add(expiry);
      whenPast(endTime, load);
    },
    [expired, load],
  );

  useEffect(() => {
    if (!isViewable || !deals.columns.flat().some(isOverdue)) return;
    const timer = setTimeout(load, PAUSE);
    return () => clearTimeout(timer);
  }, [isViewable, deals, load]);

  return (
    <DealsRow
      {...props}
      deals={deals}
      Card={FlashDealCard}
      cardWidth={CARD_WIDTH}
      height={274}
      onExpire={fetchFlurraDeals}
    />
  );
}
