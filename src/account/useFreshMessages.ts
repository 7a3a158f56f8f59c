import { useEffect } from "react";
import { useAppDispatch } from "../store/AppHooks";
import { CustomerActions } from "./CustomerActions";

/** What the server said to another form, or after this one was left, is not shown in the next. */
export function useFreshMessages(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const clear = () => void dispatch(CustomerActions.clearMessage());
    clear();
    return clear;
  }, [dispatch]);
}
