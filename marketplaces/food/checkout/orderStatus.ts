import { FoodCheckoutOrderStatus as Status } from "../FoodConstants";

const placing: readonly string[] = [Status.pending, Status.not_synced];
const placed: readonly string[] = [
  Status.pending_acceptance,
  Status.confirmation,
  Status.accepted,
  Status.processing,
  Status.ready_for_pickup,
  Status.picked_up,
  Status.delivered,
  Status.undelivered,
  Status.scheduled,
  Status.rejected,
];

/** Whether an order is there yet. One that the restaurant rejects was placed all the same. */
export function groupOfOrder(status?: string): "placing" | "placed" | "failed" {
  if (!status || placing.includes(status)) return "placing";
  return placed.includes(status) ? "placed" : "failed";
}
