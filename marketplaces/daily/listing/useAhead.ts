import { useRef, useState } from "react";

/**
 * What the customer chose shows at once, and for as long as the server is asked. After that its own word counts,
 * whether it is new or, after a failure, the same as before.
 */
export function useAhead<Value>(held: Value, isWaiting: boolean) {
  const [chosen, setChosen] = useState<{ value: Value }>();
  if (chosen && !isWaiting) setChosen(undefined);
  const shown = chosen && isWaiting ? chosen.value : held;
  // Two fingers may press before anything is drawn again.
  const latest = useRef(shown);
  latest.current = shown;
  const choose = (change: (value: Value) => Value): Value => {
    latest.current = change(latest.current);
    setChosen({ value: latest.current });
    return latest.current;
  };
  return [shown, choose] as const;
}
