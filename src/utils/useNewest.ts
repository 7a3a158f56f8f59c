import { useCallback, useEffect, useRef } from "react";

/**
 * Tells whether an answer still counts: not after a newer question, and not once the component is gone.
 *
 *     const isNewest = begin();
 *     const answer = await ask();
 *     if (isNewest()) show(answer);
 */
export function useNewest(): () => () => boolean {
  const newest = useRef(0);
  const begin = useCallback(() => {
    newest.current += 1;
    const own = newest.current;
    return () => own === newest.current;
  }, []);
  useEffect(() => () => void begin(), [begin]);
  return begin;
}
