/*
 * Loads the offers for its data and hands them to the shared row, which draws them as slot cards.
 */
import { CatalogService } from "../../../catalog/CatalogService";
import { DEAL_WIDTH, DealSlotCard } from "../DealSlotCard";
import { DealsRow } from "../DealsRow";
import type { DealSlot, DealsProps } from "../deals";
import { useDeals } from "../useDeals";

/** Offers in one line, each with its price. */
export function HeroOfferListModule(props: DealsProps) {
  // The row's height of 211 is 12 above the list, 164 of card, 12 below it and 23 for the
  // indicator.
  const { deals } = useDeals<DealSlot>(props.data, CatalogService.getHeroOfferListSlots);
  return <DealsRow {...props} deals={deals} Card={DealSlotCard} cardWidth={DEAL_WIDTH} height={211} />;
}
