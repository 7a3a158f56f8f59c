/*
 * Tells whether a match is far off, within the hour or over, and turns far into soon by a timer.
 */
import { useState } from "react";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { ZURUtil } from "../ZURUtil";

const hour = 3_600_000;
/** The longest wait that a timer knows. */
const longest = 24 * hour;

export type KickOffPhase = "far" | "soon" | "over";

function phaseOf(matchTime?: string): KickOffPhase {
  if (ZURUtil.checkExpired(matchTime)) return "over";
  // An unreadable date gives NaN, which fails the comparison and so counts as far.
  return Date.parse(matchTime ?? "") - Date.now() <= hour ? "soon" : "far";
}

/** How near a match is, as time goes by. */
export function useKickOff(matchTime?: string): [KickOffPhase, end: () => void] {
  const [phase, setPhase] = useState(() => phaseOf(matchTime));
  useVisibleEffect(() => {
    // Worked out anew, since matchTime may have changed after the state was first set.
    const now = phaseOf(matchTime);
    setPhase(now);
    const wait = Date.parse(matchTime ?? "") - hour - Date.now();
    // The negated comparison also stops at NaN. A match 3 hours away waits 2 hours; one 30 hours
    // away would wait 29 and gets no timer.
    if (now !== "far" || !(wait < longest)) return undefined;
    const timer = setTimeout(() => setPhase("soon"), wait);
    return () => clearTimeout(timer);
  }, [matchTime]);
  // No timer leads to "over"; the caller reports it through the second entry.
  return [phase, () => setPhase("over")];
}
