/*
 * Starts the sign-out and gives the caller a flag to show meanwhile: `isLeaving` is true from the
 * call until the action reports success or failure, and a failure is also shown as an error.
 */
import { useState } from "react";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { showGenericError } from "../api/showGenericError";
import { useAppDispatch } from "../store/AppHooks";
import { CustomerActions } from "./CustomerActions";

/** The way out. Who can't leave is told why. */
export function useSignOut() {
  const dispatch = useAppDispatch();
  const [isLeaving, setIsLeaving] = useState(false);
  const signOut = () => {
    setIsLeaving(true);
    const stay = (error: unknown) => {
      setIsLeaving(false);
      showGenericError(getDefaultApiError(error));
    };
    dispatch(CustomerActions.signOut(() => setIsLeaving(false), stay));
  };
  return { isLeaving, signOut };
}
