import { longestTimer } from "./longestTimer";

/** After how many milliseconds a server wants to be asked again; what no timer can wait for changes nothing. */
export const refreshInterval = (sent: unknown, current: number): number =>
  typeof sent === "number" && sent > 0 && sent <= longestTimer ? sent : current;
