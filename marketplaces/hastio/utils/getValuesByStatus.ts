/*
 * Translates an order's status into the icons, progress and texts of its tracking display. Each
 * stage is built by spreading the one before and overriding what has changed, so an edit to an
 * early stage carries over to the later ones. getValuesByStatus looks the stage up and adds the
 * texts.
 */
import { I18n } from "../../../src/i18n/I18n";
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

type Phases = Omit<TrackingPhases, "titleText" | "descriptionText">;

const start: Phases = {
  phase1Icon: "orderTrackingPhase1Disabled",
  phase2Icon: "orderTrackingPhase2Disabled",
  phase3Icon: "orderTrackingPhase3Disabled",
  phase4Icon: "orderTrackingPhase4Disabled",
  phase1Progress: "notStarted",
  phase2Progress: "notStarted",
  phase3Progress: "notStarted",
};

const placed: Phases = {
  ...start,
  phase1Icon: "orderTrackingPhase1Complete",
  phase2Icon: "orderTrackingPhase2InProgress",
  phase1Progress: "inProgress",
};

/**
 * Phase 1 keeps its completed icon from `placed`; only its stretch still had to be finished here.
 */
const preparing: Phases = {
  ...placed,
  phase2Icon: "orderTrackingPhase2Complete",
  phase3Icon: "orderTrackingPhase3InProgress",
  phase1Progress: "complete",
  phase2Progress: "inProgress",
};

const delivering: Phases = {
  ...preparing,
  phase3Icon: "orderTrackingPhase3Complete",
  phase4Icon: "orderTrackingPhase4InProgress",
  phase2Progress: "complete",
  phase3Progress: "inProgress",
};

/**
 * A Map has no inherited keys, so a status such as "constructor" isn't found by accident.
 */
const phases = new Map<string, Phases>([
  ["placed", placed],
  ["preparing", preparing],
  ["delivering", delivering],
  [
    "delivered",
    {
      ...delivering,
      phase4Icon: "orderTrackingPhase4Complete",
      phase3Progress: "complete",
    },
  ],
  ["canceled", start],
  ["returned", start],
  ["rejected", start],
]);

/** How far an order is, by the status that the customer sees. */
export function getValuesByStatus(status = ""): TrackingPhases {
  // "delivering" leads to `ht_tracking_delivering` and `ht_tracking_delivering_hint`. An unknown
  // or missing status borrows the texts of "placed" but takes the icons of `start`, where nothing
  // has begun.
  const text = `ht_tracking_${phases.has(status) ? status : "placed"}`;
  return {
    ...(phases.get(status) ?? start),
    titleText: I18n.t(text),
    descriptionText: I18n.t(`${text}_hint`),
  };
}
