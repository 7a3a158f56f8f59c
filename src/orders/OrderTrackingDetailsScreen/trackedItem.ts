import { hasMembers } from "../../utils/hasMembers";
import type { OrderTrackingData } from "../OrderData";

/** The one item that is tracked, where it isn't a whole order or shipment. */
export const trackedItem = ({ itemNr, item }: OrderTrackingData) =>
  itemNr && hasMembers(item) ? item : undefined;
