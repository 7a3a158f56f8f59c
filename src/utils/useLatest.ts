import { type RefObject, useInsertionEffect, useRef } from "react";

export interface Latest<Value> {
  readonly current: Value;
}

/**
 * What the component was last drawn with, for whatever goes on longer than a drawing, and than the component. Another
 * component that is given the same `place` later takes it over.
 */
export function useLatest<Value>(value: Value, place?: RefObject<Value | undefined>): Latest<Value> {
  const own = useRef<Value | undefined>(value);
  const latest = place ?? own;
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest as Latest<Value>;
}
