import { InitUtil } from "../../../src/account/InitUtil";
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

/** Where it goes, as the address book has it now. After a start the book may hold the selected address alone. */
export const addressOf = ({ orderAddressCode }: Pick<HTBasketData, "orderAddressCode"> = {}) =>
  orderAddressCode
    ? InitUtil.getAddresses().find(({ addressCode }) => addressCode === orderAddressCode)
    : undefined;

/** The basket at one store, whichever screens show it. */
class StoreBasket extends Basket<Held> {
  /** The key of the address that it has. Nothing where only the server can tell. */
  addressKey?: string;
  private lastBasket?: HTBasketData;

  constructor(storeCode: string) {
    super(async () => heldIn(await HTBasketService.fetch({ storeCode })));
  }

  /** As the server last said. */
  get latest(): HTBasketData | undefined {
    return this.lastBasket;
  }

  set latest(basket: HTBasketData | undefined) {
    const isMoved = basket?.orderAddressCode !== this.lastBasket?.orderAddressCode;
    this.lastBasket = basket;
    if (isMoved) this.addressKey = addressOf(basket)?.addressKey;
  }

  override leave(): void {
    super.leave();
    this.latest = undefined;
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
