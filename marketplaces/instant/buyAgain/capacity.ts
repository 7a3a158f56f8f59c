import { amountOf } from "../../../src/utils/amountOf";
import type { PreviousOrderItem, Volumetrics } from "./BuyAgainPage";

const measures = ["volume", "weight"] as const;

const rounded = (value: number) => Math.round(value * 100) / 100;

/** What a cart takes up once so many of each product have come in addition, or have gone. */
export function withItems(
  start: Volumetrics,
  items: readonly { item: PreviousOrderItem; more: number }[],
): Volumetrics {
  const sum = (measure: (typeof measures)[number]) =>
    rounded(
      items.reduce(
        (total, { item, more }) => total + amountOf(item[measure]) * more,
        amountOf(start[measure]),
      ),
    );
  return { volume: sum("volume"), weight: sum("weight") };
}

export const exceeds = (load: Volumetrics, limit: Volumetrics | undefined): boolean =>
  limit !== undefined && measures.some((measure) => load[measure] > limit[measure]);

/** By how much, for events. */
export const excessOf = (value: number, limit = Number.POSITIVE_INFINITY): string =>
  Math.max(0, value - limit).toFixed(2);

/** How much of the bar is full, in per cent. Half of it is what a rider can carry. */
export function fillOf(load: Volumetrics, limit: Volumetrics | undefined): number {
  if (!limit) return 0;
  const shares = measures.map((measure) => Math.ceil((load[measure] / limit[measure]) * 50));
  return Math.min(100, Math.max(0, ...shares.filter(Number.isFinite)));
}
