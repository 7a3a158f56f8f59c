import { inCents } from "../basket/amounts";
import type { HTPrices } from "../basket/HTBasketData";

/** What a basket comes to, whatever credits were to pay of it before. */
export const dueOf = ({ orderPaymentAmount, orderWalletAmount }: HTPrices = {}): number =>
  (inCents(orderPaymentAmount) + Math.abs(inCents(orderWalletAmount))) / 100;

/** The basket with the prices that hold for the chosen payment, which the server only hears of with the order. */
export function pricedFor<Basket extends HTPrices>(basket: Basket, isByCredits: boolean): Basket {
  const due = dueOf(basket);
  return {
    ...basket,
    orderWalletAmount: isByCredits ? -due : 0,
    orderPaymentAmount: isByCredits ? 0 : due,
  };
}
