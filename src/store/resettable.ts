import type { UnknownAction } from "redux";
import { StoreActionTypes } from "./StoreActions";

/**
 * The reducer of a slice that so far only starts afresh, with the store or on the action `clear`. `keep` names
 * what outlives the reset.
 */
export function resettable<State>(
  initialState: State,
  keep?: (state: State) => Partial<State>,
  clear?: string,
) {
  return (state: State = initialState, { type }: UnknownAction): State => {
    if (type === StoreActionTypes.STORE_RESET_ALL) return { ...initialState, ...keep?.(state) };
    return type === clear ? initialState : state;
  };
}
