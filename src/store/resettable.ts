import type { UnknownAction } from "redux";
import { StoreActionTypes } from "./StoreActions";

/** The reducer of a slice that so far only starts afresh with the store; `keep` names what outlives the reset. */
export function resettable<State>(initialState: State, keep?: (state: State) => Partial<State>) {
  return (state: State = initialState, action: UnknownAction): State =>
    action.type === StoreActionTypes.STORE_RESET_ALL ? { ...initialState, ...keep?.(state) } : state;
}
