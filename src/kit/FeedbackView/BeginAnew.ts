import { createContext, useContext, useEffect, useRef } from "react";

/** Has all below begin anew; another function each time that it comes back after it was hidden. */
export const BeginAnew = createContext<(() => void) | undefined>(undefined);

/** What comes back and has nothing to show, because it failed to load or was cleared meanwhile, begins anew. */
export function useBeginAnew(hasNothing: boolean): void {
  const beginAnew = useContext(BeginAnew);
  const last = useRef(beginAnew);
  useEffect(() => {
    if (last.current !== beginAnew && hasNothing) beginAnew?.();
    last.current = beginAnew;
  }, [beginAnew, hasNothing]);
}
