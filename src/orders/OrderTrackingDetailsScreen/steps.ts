import { ThemeManager } from "../../theme/ThemeManager";
import { hasMembers } from "../../utils/hasMembers";
import { present } from "../../utils/present";
import type { OrderTrackingData, TrackingStep } from "../OrderData";

export const currentStep = (timeline: readonly TrackingStep[]) =>
  timeline.find(({ status }) => hasMembers(status));

const ends: readonly (string | undefined)[] = ["delivered", "terminal", "cancelled"];

/** A driver brings the order straight from the warehouse, and hasn't arrived. */
export function isOnExpressWay({ type, itemNr, timeline }: OrderTrackingData = {}): boolean {
  return type === "dartex" && !itemNr && !ends.includes(currentStep(present(timeline))?.key);
}

/** The first step, the one at which the order stands, and the last; each of them once. */
export function shortTimeline(timeline: readonly TrackingStep[]): readonly TrackingStep[] {
  const steps = [timeline[0], currentStep(timeline), timeline.at(-1)];
  return [...new Set(steps)].filter((step) => step !== undefined);
}

/** By a step's code: its icon once it is reached, and before. */
export function iconOf(key = "", isReached: boolean) {
  const { icons } = ThemeManager;
  const pairs: Record<
    string,
    readonly [() => ReturnType<typeof icons.orderPlaced>, typeof icons.orderPlaced]
  > = {
    placed: [icons.orderPlaced, icons.orderPlacedEmpty],
    order_placed: [icons.orderPlaced, icons.orderPlacedEmpty],
    packed: [icons.orderPacked, icons.orderPackedEmpty],
    out_for_delivery: [icons.orderOfd, icons.orderOfdEmpty],
    processing: [icons.orderProcessing, icons.orderProcessingEmpty],
    confirmed: [icons.orderConfirmed, icons.orderConfirmedEmpty],
    dispatched: [icons.orderDispatched, icons.orderDispatchedEmpty],
    delivered: [icons.orderDelivered, icons.orderDeliveredEmpty],
    terminal: [icons.orderDelivered, icons.orderDeliveredEmpty],
    delivery_message: [icons.orderDelivered, icons.orderDeliveredEmpty],
    cancelled: [icons.orderCancelledEmpty, icons.orderProblemEmpty],
  };
  const [reached, pending] = (Object.hasOwn(pairs, key) && pairs[key]) || [
    icons.orderProblem,
    icons.orderProblemEmpty,
  ];
  return isReached ? reached() : pending();
}
