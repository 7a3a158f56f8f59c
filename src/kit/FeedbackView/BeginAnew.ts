import { createContext, useContext, useEffect, useEffectEvent, useRef } from "react";

/** Has all below begin anew; another function each time that it comes back after it was hidden. */
export const BeginAnew = createContext<(() => void) | undefined>(undefined);

/** Runs when the customer is back at what was hidden for a while. */
export function useWhenBack(act: (beginAnew: () => void) => void): void {
  const beginAnew = useContext(BeginAnew);
  const last = useRef(beginAnew);
  const run = useEffectEvent(act);
  useEffect(() => {
    if (beginAnew && last.current !== beginAnew) run(beginAnew);
    last.current = beginAnew;
  }, [beginAnew]);
}

/** What comes back and has nothing to show, because it failed to load or was cleared meanwhile, begins anew. */
export const useBeginAnew = (hasNothing: boolean): void =>
  useWhenBack((beginAnew) => {
    if (hasNothing) beginAnew();
  });
