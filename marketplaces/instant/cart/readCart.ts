import { amountOf } from "../../../src/utils/amountOf";
import { present } from "../../../src/utils/present";
import { toAmount } from "../../../src/utils/toAmount";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import { countOf } from "./countOf";
import type { InstantCartData } from "./InstantCartData";

/** An offer whose interval is null may come back at once. Without any it waits for two days. */
function withInterval(cart: InstantCartData): InstantCartData {
  const { vipDetails } = cart;
  if (vipDetails?.interceptionModalRepeatIntervalHours !== null) return cart;
  return { ...cart, vipDetails: { ...vipDetails, interceptionModalRepeatIntervalHours: 0 } };
}

/** A cart as the app reckons with it: without what the server sent as null, and with numbers where it wrote texts. */
export function readCart(answer: InstantCartData): InstantCartData {
  const cart = withoutNulls(withInterval(answer));
  const { driverTipDetails: tip } = cart;
  const counted = <Line extends { qty: number }>(line: Line) => ({ ...line, qty: amountOf(line.qty) });
  const items = present(cart.items).map(counted);
  return {
    ...cart,
    items,
    count: toAmount(cart.count) ?? countOf(items),
    bundles: cart.bundles && present(cart.bundles).map(counted),
    orderTotal: toAmount(cart.orderTotal),
    // Like the ids of the cards.
    paymentToken: cart.paymentToken && String(cart.paymentToken),
    walletAmount: toAmount(cart.walletAmount),
    driverTipDetails: tip && { ...tip, amount: toAmount(tip.amount) },
  };
}
