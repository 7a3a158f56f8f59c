/*
 * Gathers the store values, marketplace and way out that both password screens need, and reports
 * the screen when it opens. Callers get dispatch and leave back and combine them in their own
 * success callbacks.
 */
import { useContext, useEffect } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { CustomerActions } from "../CustomerActions";
import { useLeaveSignIn } from "../useLeaveSignIn";

/** What signing in and signing up with a password have in common. `page` is the event that reports the screen. */
export function usePasswordEntry(navigator: ScreenNavigator, page: string, onSuccess?: () => void) {
  const dispatch = useAppDispatch();
  const message = useAppSelector(({ customer }) => customer.message);
  const isLoading = useAppSelector(({ customer }) => customer.isLoading);
  const marketplaceParentContext = useContext(Marketplace.context);
  useNoScreenshots();
  const leave = useLeaveSignIn(navigator, onSuccess);

  // Runs once per mounted screen as long as page stays the same; a page name built anew with
  // another value would report again and clear the message.
  useEffect(() => {
    AnalyticsZAT.track(page, { signin_version: "v1" });
    return () => void dispatch(CustomerActions.clearMessage());
  }, [dispatch, page]);

  return { dispatch, message, isLoading, marketplaceParentContext, leave };
}
