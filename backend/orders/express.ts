/*
 * Answers for shipments under way: where the driver is, whether the shipment can be cancelled, and
 * its cancellation. Each route finds the order by its shipment number first and then checks what
 * it allows. The driver's place is worked out from the clock at each request, so nothing about it
 * is stored.
 */
import type { LiveLocationData } from "../../src/orders/LiveLocationData";
import { onTheWay, toDegrees, toServer } from "../geography";
import { json, notFound, type Routes, readFields } from "../http";
import { cancel, checkChangeable, readReason, reasonsFor } from "./cancellation";
import { isLive, type Order, reachedAt } from "./record";
import { findShipment } from "./shipments";

/** In degrees, from the customer. */
const start = { north: 0.011, east: 0.016 };

/** The driver comes nearer for as long as the parcel is out. */
function liveLocation(order: Order): LiveLocationData {
  const { lat, lng } = order.address;
  // Without both coordinates there is no point to move towards, so there is nothing to show.
  if (!lat || !lng) throw notFound();
  const customer = toDegrees({ lat, lng });
  const [left, there] = [reachedAt(order, "out_for_delivery"), reachedAt(order, "delivered")];
  // The share of the way that is done: out at 12:00, there at 12:10 and asked at 12:04 gives 0.4.
  const done = (Date.now() - left) / (there - left);
  const warehouse = {
    latitude: customer.latitude + start.north,
    longitude: customer.longitude + start.east,
  };
  // The way is reckoned in degrees, so the driver's place is turned back into the form that the
  // address has.
  return { customer: { lat, lng }, rider: toServer(onTheWay(warehouse, customer, done)) };
}

export const routes: Routes = {
  "GET /_svc/order/api/v2/live-track/shipment/*": (call) => {
    const order = findShipment(call, call.rest);
    // Has to come before the place is worked out, which makes sense only while the parcel is out.
    if (!isLive(order)) throw notFound();
    return json(liveLocation(order));
  },

  "GET /_svc/order/api/v2/shipment/*": (call) => {
    const [number = "", subject] = call.rest.split("/");
    const order = findShipment(call, number);
    if (subject !== "cancellable") throw notFound();
    checkChangeable(order);
    return json({ reasons: reasonsFor(call) });
  },
  "POST /_svc/order/api/v2/shipment/*": (call) => {
    const [number = "", subject] = call.rest.split("/");
    const order = findShipment(call, number);
    if (subject !== "cancel") throw notFound();
    // Read before the order is checked, so an unknown reason is a bad request even for an order
    // that can't be changed any more.
    const reason = readReason(readFields(call).reasonCode);
    // Checked again here, as the order may have moved on since the reasons were shown.
    checkChangeable(order);
    // No items are named, so all that are left are cancelled.
    cancel(call, order, reason);
    return json({});
  },
};
