import type { WheelReward } from "./WheelData";

/** Nothing about this reward changes any more. */
export const isFinal = ({ status }: WheelReward): boolean => status === "processed" || status === "delayed";
