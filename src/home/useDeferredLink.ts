import { useEffect } from "react";
import { EventEmitter } from "../links/EventEmitter";
import { useAppDispatch, useAppSelector } from "../store/AppHooks";
import { DeferredDeeplinkActions } from "../store/deferredDeeplink";

const UNTIL_SETTLED = 1000;

/** Opens the link that brought a new customer to the app, once the home has been in front for a moment. */
export function useDeferredLink(isScreenActive: boolean): void {
  const dispatch = useAppDispatch();
  const link = useAppSelector(({ deferredDeeplink }) => deferredDeeplink.deeplink);
  useEffect(() => {
    if (!link || !isScreenActive) return;
    const timer = setTimeout(() => {
      EventEmitter.handleDeepLink({ link });
      dispatch(DeferredDeeplinkActions.removeDeeplink());
    }, UNTIL_SETTLED);
    return () => clearTimeout(timer);
  }, [link, isScreenActive, dispatch]);
}
