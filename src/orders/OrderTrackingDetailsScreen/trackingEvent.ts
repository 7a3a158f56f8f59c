/*
 * Turns an order into the short record that analytics gets for its page. The current step of the
 * timeline gives the reason, status and action codes, and the order itself gives the rest.
 */
import { amountOf } from "../../utils/amountOf";
import { present } from "../../utils/present";
import type { OrderTrackingData } from "../OrderData";
import { currentStep } from "./steps";

/** What the event of the page says about an order. */
export function trackingEvent(order: OrderTrackingData) {
  // The number reported is the narrowest one present: itemNr before shipmentNr before orderNr.
  const { orderNr, shipmentNr, itemNr, item, itemGroups, shippingAddress } = order;
  const step = currentStep(present(order.timeline));
  // With an itemNr the list is that one item even if it is undefined, hence the optional read of
  // its quantity in the sum.
  const items = itemNr ? [item] : present(itemGroups).flatMap((group) => present(group.items));
  return {
    at: shippingAddress?.collectionType || shippingAddress?.type,
    cr: step?.cancelReason ?? "",
    ic: items.reduce((sum, one) => sum + amountOf(one?.quantity), 0),
    rn: itemNr || shipmentNr || orderNr,
    ss: step?.status?.subStatusCode,
    ta: present(step?.subStatusActions).map(({ actionCode }) => actionCode),
  };
}
