import { randomUUID } from "node:crypto";
import type { HTAdjustmentRequest } from "../../marketplaces/hastio/orders/HTOrderData";
import type { Product } from "../catalog/products";
import type { Call } from "../http";
import type { Line } from "./baskets";
import { goodOf, shelfOf } from "./goods";
import type { Store } from "./stores";

/** A change that a store proposes where it has less than was ordered. */
export interface Change {
  code: string;
  product: Product;
  type: "exchange" | "cancel" | "edit";
  alternatives: readonly Product[];
  /** So many will come. */
  qty?: number;
}

/** The first product is replaced by one like it; of the second there are fewer, or none. */
export function changesFor(store: Store, lines: readonly Line[]): Change[] {
  const [first, second] = lines;
  const changes: Change[] = [];
  if (first) {
    const { category, sku } = first.product;
    const alternatives = shelfOf(store)
      .filter((one) => one.category === category && one.sku !== sku)
      .slice(0, 4);
    const type = alternatives.length > 0 ? "exchange" : "cancel";
    changes.push({ code: randomUUID(), product: first.product, type, alternatives, qty: first.qty });
  }
  if (second && lines.length > 2) {
    const left = second.qty - 1;
    changes.push({
      code: randomUUID(),
      product: second.product,
      type: left > 0 ? "edit" : "cancel",
      alternatives: [],
      ...(left > 0 && { qty: left }),
    });
  }
  return changes;
}

export const requestOf = (change: Change, answerUntil: number, call: Call): HTAdjustmentRequest => ({
  productCode: change.product.sku,
  adjustmentCode: change.code,
  adjustmentType: change.type,
  adjustmentDetails: {
    alternatives: change.alternatives.map((product) => ({ ...goodOf(product, call), qty: change.qty })),
    qty: change.qty,
  },
  expiredAt: new Date(answerUntil).toISOString(),
});
