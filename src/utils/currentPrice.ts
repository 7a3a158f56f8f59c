import { toAmount } from "./toAmount";

type Amount = number | string | null | undefined;

/** What is paid: the sale price, unless there is none. An empty one is none; nothing at all is free. */
export const currentPrice = <Price extends Amount>(price: Price, salePrice: Amount): Price | number =>
  toAmount(salePrice) ?? price;
