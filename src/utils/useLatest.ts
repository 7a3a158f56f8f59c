import { useInsertionEffect, useRef } from "react";

export interface Latest<Value> {
  readonly current: Value;
}

/** What the component was last drawn with, for whatever goes on longer than a drawing, and than the component. */
export function useLatest<Value>(value: Value): Latest<Value> {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
