import { useRef } from "react";
import { rowMemory } from "./rowMemory";

/** What a row remembers, handed on to the row that comes in its place while it is shown. */
export function useRowMemory<Value>(row: object, name: string, create: () => Value): Value {
  const kept = useRef<Value>(undefined);
  kept.current = rowMemory(row, name, () => kept.current ?? create());
  return kept.current;
}
