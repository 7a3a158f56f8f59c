import { amountOf } from "../../../utils/amountOf";
import { currentPrice } from "../../../utils/currentPrice";
import { present } from "../../../utils/present";
import type { AttachmentGroup, SelectedAttachments } from "../../ProductDetailData";

/** Chooses a plan of a group in place of another, or does without it when it was chosen. */
export function togglePlan(
  selected: SelectedAttachments,
  group: string,
  offerCode: string,
): SelectedAttachments {
  const { [group]: chosen, ...others } = selected;
  return chosen === offerCode ? others : { ...others, [group]: offerCode };
}

/** What the cheapest plan costs. One for nothing counts only where there is no other. */
export function lowestPriceOf(groups: readonly AttachmentGroup[]): number {
  const prices = groups.flatMap(({ options }) =>
    present(options).map(({ price, sale_price }) => amountOf(currentPrice(price, sale_price))),
  );
  const paid = prices.filter((price) => price > 0);
  return paid.length > 0 ? Math.min(...paid) : 0;
}
