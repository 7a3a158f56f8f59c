import type { HTIconName } from "../theme/Icons";

type Progress = "notStarted" | "inProgress" | "complete";

/** The way of an order: four icons, and the three stretches between them. */
export interface TrackingPhases {
  phase1Icon: HTIconName;
  phase2Icon: HTIconName;
  phase3Icon: HTIconName;
  phase4Icon: HTIconName;
  phase1Progress: Progress;
  phase2Progress: Progress;
  phase3Progress: Progress;
  titleText: string;
  descriptionText: string;
}

const start: TrackingPhases = {
  phase1Icon: "orderTrackingPhase1Disabled",
  phase2Icon: "orderTrackingPhase2Disabled",
  phase3Icon: "orderTrackingPhase3Disabled",
  phase4Icon: "orderTrackingPhase4Disabled",
  phase1Progress: "notStarted",
  phase2Progress: "notStarted",
  phase3Progress: "notStarted",
  titleText: "Order placed",
  descriptionText: "Your order is being confirmed",
};

const placed: TrackingPhases = {
  ...start,
  phase1Icon: "orderTrackingPhase1Complete",
  phase2Icon: "orderTrackingPhase2InProgress",
  phase1Progress: "inProgress",
};

const preparing: TrackingPhases = {
  ...placed,
  phase2Icon: "orderTrackingPhase2Complete",
  phase3Icon: "orderTrackingPhase3InProgress",
  phase1Progress: "complete",
  phase2Progress: "inProgress",
  titleText: "Preparing your order",
  descriptionText: "Your order is being prepared",
};

const delivering: TrackingPhases = {
  ...preparing,
  phase3Icon: "orderTrackingPhase3Complete",
  phase4Icon: "orderTrackingPhase4InProgress",
  phase2Progress: "complete",
  phase3Progress: "inProgress",
  titleText: "Out for delivery",
  descriptionText: "Your order is out for delivery",
};

const phases = new Map<string, TrackingPhases>([
  ["placed", placed],
  ["preparing", preparing],
  ["delivering", delivering],
  [
    "delivered",
    {
      ...delivering,
      phase4Icon: "orderTrackingPhase4Complete",
      phase3Progress: "complete",
      titleText: "Order delivered",
      descriptionText: "Your order has been delivered. Thanks for ordering with Hastio.",
    },
  ],
  ["canceled", { ...start, titleText: "Order cancelled", descriptionText: "Your order has been cancelled." }],
  ["returned", { ...start, titleText: "Order returned", descriptionText: "Your order has been returned." }],
  ["rejected", { ...start, titleText: "Order rejected", descriptionText: "Your order has been rejected." }],
]);

/** How far an order is, by the status that the customer sees. */
export const getValuesByStatus = (status = ""): TrackingPhases => phases.get(status) ?? start;
