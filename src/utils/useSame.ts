import { useRef } from "react";
import { shallowEqual } from "react-redux";

/** The same record for as long as nothing in it changes, so that what is drawn from it is not drawn again. */
export function useSame<Values extends object>(values: Values): Values {
  const kept = useRef(values);
  if (!shallowEqual(kept.current, values)) kept.current = values;
  return kept.current;
}
