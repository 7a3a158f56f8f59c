import { Basket } from "../../../src/basket/Basket";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { amountOf } from "../../../src/utils/amountOf";
import { isRecord } from "../../../src/utils/isRecord";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import type { HTAnswer } from "../HTApi";
import type { HTBasketData } from "./HTBasketData";
import { HTBasketService } from "./HTBasketService";

/** What the server has for the customer at a store: a basket, or none. */
export interface Held {
  basket?: HTBasketData;
}

export function heldIn({ data: body }: { data: HTAnswer<HTBasketData | null> }): { data: Held } {
  if (!isRecord(body)) throw new Error("The answer is no record");
  if (!isRecord(body.data)) return { data: {} };
  const basket = withoutNulls(body.data as HTBasketData);
  // Plus and minus count from it, and it may be a text.
  const products = basket.products?.map((line) => ({ ...line, qty: amountOf(line.qty) }));
  return { data: { basket: { ...basket, products } } };
}

/** The basket at one store, whichever screens show it. */
class StoreBasket extends Basket<Held> {
  /** As the server last said. */
  latest?: HTBasketData;
  /** The last change of its address failed: it may go elsewhere than the screen says. */
  isAddressInDoubt = false;

  constructor(storeCode: string) {
    super(async () => heldIn(await HTBasketService.fetch({ storeCode })));
  }

  override leave(): void {
    super.leave();
    this.latest = undefined;
    this.isAddressInDoubt = false;
  }
}

const baskets = new Map<string, StoreBasket>();

export function basketAt(storeCode: string): StoreBasket {
  const known = baskets.get(storeCode) ?? new StoreBasket(storeCode);
  baskets.set(storeCode, known);
  return known;
}

/** Shows what the server has now wherever the basket is shown. */
export function showBasket(storeCode: string, basket: HTBasketData | undefined): void {
  basketAt(storeCode).latest = basket;
  EventEmitter.htCartChange(storeCode);
}

/** All of them have the same owner. */
export const storeBaskets = {
  forget: () => {
    for (const basket of baskets.values()) basket.forget();
  },
  leave: () => {
    for (const basket of baskets.values()) basket.leave();
  },
};
