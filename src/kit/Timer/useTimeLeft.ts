import { useRef, useState } from "react";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { type TimeLeft, Timer } from "../../utils/Timer";

/**
 * End times that had passed before anyone saw them count down. A screen that loads again at the end may
 * get the same one once more, and would go on loading for ever.
 */
const alreadyOver = new Set<string>();

/** What is left until an end time, each second. One that can't be read counts as now. */
export function useTimeLeft(expiry: string | null | undefined, onExpire?: () => void): TimeLeft | undefined {
  const [left, setLeft] = useState<TimeLeft>();
  const latest = useRef(onExpire);
  latest.current = onExpire;
  useVisibleEffect(() => {
    if (!expiry) return void setLeft(undefined);
    const isOver = !(Date.parse(expiry) > Date.now());
    const timer = new Timer(expiry, setLeft, () => {
      if (!isOver || !alreadyOver.has(expiry)) latest.current?.();
      // The others on this screen are still to be told.
      if (isOver) setTimeout(() => alreadyOver.add(expiry));
    });
    timer.start();
    return () => timer.clear();
  }, [expiry]);
  return left;
}
