import { useEffect, useMemo } from "react";
import {
  ViewableItemsHandler,
  type ViewableItemsOptions,
  type ViewableRow,
} from "../kit/ViewableItemsHandler";

/** Tells the rows when they are seen, by key or index. Each has the same reference at every drawing. */
export function useVisibility(options?: ViewableItemsOptions) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a list is told once how much of a row counts
  const visibility = useMemo(() => {
    const handler = new ViewableItemsHandler(options);
    const references = new Map<string | number, (row: ViewableRow | null) => void>();
    const referenceOf = (row: string | number) => {
      const reference =
        references.get(row) ??
        ((component: ViewableRow | null) => {
          handler.itemsRefs[row] = component;
        });
      references.set(row, reference);
      return reference;
    };
    return { handler, referenceOf };
  }, []);
  useEffect(() => () => visibility.handler.clearViewableItemHandler(), [visibility]);
  return visibility;
}
