/*
 * Asks for the row's deals through `useDeals` and hands them to `DealsRow` with the card to draw
 * each one.
 */
import { CatalogService } from "../../../catalog/CatalogService";
import { DEAL_WIDTH, DealSlotCard } from "../DealSlotCard";
import { DealsRow } from "../DealsRow";
import type { DealCardProps, DealSlot, DealsProps } from "../deals";
import { useDeals } from "../useDeals";

/**
 * Text is on unless the slot calls with prices, so a slot without a `callOutType` has it too.
 */
const MegaDeal = (props: DealCardProps<DealSlot>) => (
  <DealSlotCard {...props} hasText={props.deal.callOutType !== "sku"} />
);

/** The biggest deals, stacked in columns. */
export function MegaDealsModule(props: DealsProps) {
  const { deals } = useDeals<DealSlot>(props.data, CatalogService.getMegaDeals);
  return <DealsRow {...props} deals={deals} Card={MegaDeal} cardWidth={DEAL_WIDTH} height={387} />;
}
