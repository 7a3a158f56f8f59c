import { useEffect, useRef } from "react";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { useFreshMessages } from "../../../../src/account/useFreshMessages";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector, useAppStore } from "../../../../src/store/AppHooks";
import { showFeedBack } from "../../kit/showFeedBack";

/**
 * The editor has closed by the time that the server refuses a name: then the profile says so, unless something over it
 * that says such things by itself has made the answer true.
 */
export function useProfileFailure(navigator: ScreenNavigator) {
  const message = useAppSelector(({ customer }) => customer.message);
  const store = useAppStore();
  const isToldElsewhere = useRef(false);
  useFreshMessages();
  useEffect(() => {
    const isNews = message && message === store.getState().customer.message;
    if (!isNews || isToldElsewhere.current || !navigator.screenIsCurrentlyVisible()) return;
    showFeedBack(navigator, message);
    store.dispatch(CustomerActions.clearMessage());
  }, [message, navigator, store]);
  return isToldElsewhere;
}
