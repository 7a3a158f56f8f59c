import { useEffectEvent, useRef, useState } from "react";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { type TimeLeft, Timer } from "../../utils/Timer";

/**
 * End times that have been told. A screen that loads again at the end may get the same one once more, and
 * would go on loading for ever.
 */
const told = new Set<string>();

/** What is left until an end time, each second. One that can't be read counts as now. */
export function useTimeLeft(expiry: string | null | undefined, onExpire?: () => void): TimeLeft | undefined {
  const [left, setLeft] = useState<TimeLeft>();
  const tell = useEffectEvent(() => onExpire?.());
  /** The end time that this countdown has seen coming, and is to be told whatever others were. */
  const awaited = useRef<string>(undefined);
  useVisibleEffect(() => {
    if (!expiry) return void setLeft(undefined);
    // The last second counts as over.
    if (Date.parse(expiry) - Date.now() >= 1000) awaited.current = expiry;
    const timer = new Timer(expiry, setLeft, () => {
      const wasAwaited = awaited.current === expiry;
      const isDue = wasAwaited || !told.has(expiry);
      awaited.current = undefined;
      if (wasAwaited) told.add(expiry);
      // The others that a screen has just drawn are still to be told.
      else setTimeout(() => told.add(expiry));
      if (isDue) tell();
    });
    timer.start();
    return () => timer.clear();
  }, [expiry]);
  return left;
}
