import { useMemo, useRef } from "react";
import { isSameData } from "../../../src/utils/isSameData";
import { present } from "../../../src/utils/present";
import type { FoodSessionItem } from "../FoodCheckoutSessionData";

type Lines = readonly FoodSessionItem[];

const noLines: Lines = [];

/** The basket's lines of each dish. They stay the same where nothing changed, so that only the changed row is drawn. */
export function useLinesByItem(sessionItems: Lines | undefined): (itemCode: string) => Lines {
  const kept = useRef<ReadonlyMap<string, Lines>>(new Map());
  return useMemo(() => {
    const byItem = new Map<string, Lines>();
    for (const line of present(sessionItems)) {
      byItem.set(line.itemCode, [...(byItem.get(line.itemCode) ?? []), line]);
    }
    for (const [itemCode, lines] of kept.current) {
      if (isSameData(byItem.get(itemCode), lines)) byItem.set(itemCode, lines);
    }
    kept.current = byItem;
    return (itemCode) => byItem.get(itemCode) ?? noLines;
  }, [sessionItems]);
}
