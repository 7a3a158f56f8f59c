import { useEffect, useMemo } from "react";
import {
  ViewableItemsHandler,
  type ViewableItemsOptions,
  type ViewableRow,
} from "../kit/ViewableItemsHandler";

/** Tells rows when they are seen. Each registers under its key in the list, with the same reference at every drawing. */
export function useVisibility(options?: ViewableItemsOptions) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a list is told once how much of a row counts
  const visibility = useMemo(() => {
    const handler = new ViewableItemsHandler(options);
    const references = new Map<string, (row: ViewableRow | null) => void>();
    const referenceOf = (key: string) => {
      const reference =
        references.get(key) ??
        ((component: ViewableRow | null) => {
          handler.itemsRefs[key] = component;
        });
      references.set(key, reference);
      return reference;
    };
    return { handler, referenceOf };
  }, []);
  useEffect(() => () => visibility.handler.clearViewableItemHandler(), [visibility]);
  return visibility;
}
