import type { ViewStyle } from "react-native";

/** A side or a corner of the banner, or its middle. */
export type TimerPosition =
  `${"top" | "bottom"}-${"left" | "center" | "right"}` | `center-${"left" | "right"}` | "center";

const positions: Record<string, ViewStyle | undefined> = {
  "top-left": { top: 10, left: 10 },
  "top-right": { top: 10, right: 10 },
  "bottom-right": { bottom: 10, right: 10 },
  "bottom-left": { bottom: 10, left: 10 },
  "top-center": { left: 0, right: 0, top: 5 },
  "bottom-center": { left: 0, right: 0, bottom: 5 },
  center: { top: 0, left: 0, bottom: 0, right: 0, alignItems: "center" },
  "center-left": { top: 0, left: 10, bottom: 0 },
};
const standard: ViewStyle = { top: 0, right: 10, bottom: 0 };

/** Where a countdown lies on its banner. The banner is one picture, whose sides never change places. */
export const getTimerPosition = (position?: string | null): ViewStyle =>
  (position && Object.hasOwn(positions, position) && positions[position]) || standard;
