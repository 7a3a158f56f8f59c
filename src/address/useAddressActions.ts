/*
 * Gives components the address action creators already bound to the store, as one object that
 * stays the same while `dispatch` does.
 */
import { useMemo } from "react";
import { bindActionCreators } from "redux";
import { useAppDispatch } from "../store/AppHooks";
import { AddressActions } from "./AddressActions";

export type BoundAddressActions = typeof AddressActions;

/** Each dispatches what it makes. */
export function useAddressActions(): BoundAddressActions {
  const dispatch = useAppDispatch();
  return useMemo(() => bindActionCreators(AddressActions, dispatch), [dispatch]);
}
