import { useEffect, useMemo } from "react";
import { ViewableItemsHandler, type ViewableRow } from "../kit/ViewableItemsHandler";

/** Tells the rows when they are seen. Each row has the same reference at every drawing. */
export function useVisibility() {
  const visibility = useMemo(() => {
    const handler = new ViewableItemsHandler();
    const references = new Map<number, (row: ViewableRow | null) => void>();
    const referenceOf = (index: number) => {
      const reference =
        references.get(index) ??
        ((row: ViewableRow | null) => {
          handler.itemsRefs[index] = row;
        });
      references.set(index, reference);
      return reference;
    };
    return { handler, referenceOf };
  }, []);
  useEffect(() => () => visibility.handler.clearViewableItemHandler(), [visibility]);
  return visibility;
}
