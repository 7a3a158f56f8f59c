/*
 * Turns an expiry time into a countdown text. A `Timer` runs for as long as `useVisibleEffect`
 * keeps its effect up, and it writes the text into state.
 */
import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";
import { useState } from "react";
import { useVisibleEffect } from "../../../src/navigation/useVisibleEffect";
import { Timer } from "../../../src/utils/Timer";

dayjs.extend(utc);

/** "07:05", or "125:40": minutes and seconds until a time in UTC, every second. */
export function useTimeToAnswer(expiredAt: string | undefined): string {
  // Read once, on the first render. A later `expiredAt` doesn't move the countdown.
  const [expiry] = useState(() => (expiredAt ? dayjs.utc(expiredAt).valueOf() : undefined));
  const [left, setLeft] = useState("00:00");
  useVisibleEffect(() => {
    // Days and hours go into the minutes: 2 hours, 5 minutes and 40 seconds give (0 * 24 + 2) * 60
    // + 5 = 125, so "125:40".
    const timer = new Timer(expiry, ({ days, hours, minutes, seconds }) =>
      setLeft([(days * 24 + hours) * 60 + minutes, seconds].map(Timer.padNumber).join(":")),
    );
    timer.start();
    return () => timer.clear();
  }, [expiry]);
  return left;
}
