import { useCallback, useEffect, useRef } from "react";

/** Tells whether the component is still there, for answers that come when it may have gone. */
export function useIsHere(): () => boolean {
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  return useCallback(() => isHere.current, []);
}
