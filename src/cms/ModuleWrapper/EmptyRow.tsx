import { createContext, useContext, useLayoutEffect } from "react";

/** How a row's content takes its frame away and brings it back. */
export const FrameOfRow = createContext<(isEmpty: boolean) => void>(() => undefined);

/** What a module draws when it has nothing to show: a title above nothing would look like a fault. */
export function EmptyRow() {
  const setEmpty = useContext(FrameOfRow);
  useLayoutEffect(() => {
    setEmpty(true);
    return () => setEmpty(false);
  }, [setEmpty]);
  return null;
}
