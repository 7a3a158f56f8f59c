import dayjs from "dayjs";
import utc from "dayjs/plugin/utc";
import { useVisibleEffect } from "../../../src/navigation/useVisibleEffect";
import { longestTimer } from "../../../src/utils/longestTimer";

dayjs.extend(utc);

/** By then the server knows, too. */
const GRACE = 1000;

/** Looks again once the time that the customer had to answer is over. */
export function useTimeUp(expiredAt: string | undefined, lookAgain: () => unknown): void {
  useVisibleEffect(() => {
    const left = dayjs.utc(expiredAt).valueOf() - Date.now() + GRACE;
    if (!expiredAt || !(left > 0 && left < longestTimer)) return undefined;
    const timer = setTimeout(lookAgain, left);
    return () => clearTimeout(timer);
  }, [expiredAt, lookAgain]);
}
