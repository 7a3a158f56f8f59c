import { useState } from "react";
import { useLatest } from "../../../src/utils/useLatest";

/**
 * What the customer chose shows at once, and for as long as the server is asked. After that its own word counts,
 * whether it is new or, after a failure, the same as before.
 */
export function useAhead<Value>(held: Value, isWaiting: boolean) {
  const [chosen, setChosen] = useState<{ value: Value }>();
  if (chosen && !isWaiting) setChosen(undefined);
  const shown = chosen && isWaiting ? chosen.value : held;
  // Two fingers may press before anything is drawn again.
  const latest = useLatest({ value: shown });
  const choose = (change: (value: Value) => Value): Value => {
    const value = change(latest.current.value);
    latest.current.value = value;
    setChosen({ value });
    return value;
  };
  return [shown, choose] as const;
}
