import { useState } from "react";
import { rowMemory } from "./rowMemory";

/** State that outlives the row's component, which lists take down off the screen. */
export function useRowState<Value>(row: object, name: string, initial: Value) {
  const [memory] = useState(() => rowMemory(row, name, () => ({ value: initial })));
  const [value, setValue] = useState(memory.value);
  const set = (next: Value) => {
    memory.value = next;
    setValue(next);
  };
  return [value, set] as const;
}
