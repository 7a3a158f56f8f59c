/*
 * Decides which parts the tracking card shows and in which order. The tracking status selects the
 * list; the delivery type, the order's own status code and the rider's name add optional parts.
 */
import { HTDeliveryTypeCodes, OrderStatus } from "../codes";
import type { HTOrderData, HTTrackOrderData } from "../orders/HTOrderData";

export type TrackingModule =
  "header" | "orderStatusSubMsg" | "dropshipBanner" | "reviewChanges" | "deliveryAssociate" | "actions";

/** What the card of an order on its way consists of, from top to bottom. */
export function prepareModules(
  { deliveryTypeCode, orderStatusCode }: HTOrderData,
  tracking?: HTTrackOrderData,
): TrackingModule[] {
  const message: TrackingModule[] = ["header", "orderStatusSubMsg"];
  // A list of one or none, so that an optional part can be spread in place.
  const where = (isThere: boolean, module: TrackingModule) => (isThere ? [module] : []);
  const dropship = where(deliveryTypeCode === HTDeliveryTypeCodes.DROPSHIP, "dropshipBanner");
  switch (tracking?.status) {
    case "placed":
      return [...dropship, ...message, "actions"];
    case "preparing": {
      // This looks at the order's own status, not the tracking status. A dropship order awaiting
      // approval gives reviewChanges, dropshipBanner, header, orderStatusSubMsg, actions.
      const changes = where(orderStatusCode === OrderStatus.PENDING_CX_APPROVAL, "reviewChanges");
      return [...changes, ...dropship, ...message, "actions"];
    }
    case "delivering":
      return [...dropship, ...message, ...where(!!tracking.rider?.name, "deliveryAssociate"), "actions"];
    case "delivered":
      return [...dropship, ...message];
    case "canceled":
    case "returned":
    case "rejected":
      return message;
    // Covers missing tracking and unknown statuses alike.
    default:
      return [];
  }
}
