import { useEffect, useRef } from "react";
import { useAppDispatch } from "../store/AppHooks";
import { CustomerActions } from "./CustomerActions";

/** Whom the server has forgotten is given a guest's cart, without a refusal: one that is suddenly empty may be that. */
export function useEmptiedCart(isEmpty: boolean): void {
  const dispatch = useAppDispatch();
  const wasFilled = useRef(false);
  useEffect(() => {
    if (isEmpty && wasFilled.current) dispatch(CustomerActions.checkSession());
    wasFilled.current = !isEmpty;
  }, [isEmpty, dispatch]);
}
