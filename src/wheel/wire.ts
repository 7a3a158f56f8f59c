import { amountOf } from "../utils/amountOf";
import type { SpinData, WheelData, WheelReward } from "./WheelData";

/**
 * Where the server leaves names and shapes to the app, they are chosen here and nowhere else. Whoever adapts the app to
 * another server changes this table; docs/server/wheel.md lists it.
 */
export const wire = {
  segmentsOf: ({ segments }: WheelData) => segments ?? [],
  spinsLeftOf: ({ remainingSpins }: WheelData) => amountOf(remainingSpins),
  refreshTimeOf: ({ spinsRefreshTime }: WheelData) => spinsRefreshTime,
  howToPlayOf: ({ htpUrl }: WheelData) => htpUrl,
  logoOf: ({ logoUrl }: WheelData) => logoUrl,

  /** Without a position that exists, the first segment of the prize's marketplace has to do. */
  landingOf({ segment, reward }: SpinData, wheel: WheelData): number {
    const segments = wire.segmentsOf(wheel);
    if (segment !== undefined && segments[segment]) return segment;
    return Math.max(
      0,
      segments.findIndex(({ mpCode }) => mpCode === reward?.mpCode),
    );
  },

  titleOf: ({ title }: WheelReward) => title,
  textOf: ({ text }: WheelReward) => text,
  expiryOf: ({ expiryMessage }: WheelReward) => expiryMessage,
  dateOf: ({ expiresAt, createdAt }: WheelReward) => expiresAt || createdAt,
};
