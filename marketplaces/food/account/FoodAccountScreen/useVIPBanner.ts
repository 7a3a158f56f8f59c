/*
 * Loads the membership's banner for the current customer and reports the views of the page. The
 * first visit and a change of customer both load and then track; later visits only track, and a
 * change of membership only loads. What the event handlers need to know at the moment of an event
 * is kept in refs, so that they needn't subscribe anew for it.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { appStore } from "../../../../src/store/appStore";
import { useNewest } from "../../../../src/utils/useNewest";
import { FoodVIPService, type FoodVIPTouchpoint } from "../../FoodVIPService";

/**
 * What the membership shows on the account page, which counts as seen together with its banner. Nothing is loaded
 * before the tab is first opened.
 */
export function useVIPBanner(navigator: ScreenNavigator): FoodVIPTouchpoint {
  const customerCode = useAppSelector(({ customer }) => customer.id);
  const [banner, setBanner] = useState<FoodVIPTouchpoint>({});
  // Repeats the state in a ref, because track runs right after a load, before the new banner has
  // been rendered.
  const shown = useRef(banner);
  const isLoading = useRef(false);
  const hasAppeared = useRef(false);
  const lastCustomer = useRef(customerCode);
  const begin = useNewest();

  const load = useCallback(async () => {
    const isNewest = begin();
    isLoading.current = true;
    try {
      const { data } = await FoodVIPService.getVIPTouchpoints("account");
      // A newer load has begun meanwhile. This one leaves the banner and isLoading to it, and
      // returns false so that no view is counted.
      if (!isNewest()) return false;
      shown.current = data?.account ?? {};
      setBanner(shown.current);
    } catch (error) {
      if (!isNewest()) return false;
      showGenericError(getDefaultApiError(error));
    }
    isLoading.current = false;
    // True after a failure as well: the page was seen even if its banner didn't come.
    return true;
  }, [begin]);
  const track = useCallback(
    () => AnalyticsZAT.track("my_account", { vipbanner: shown.current.bannerImageUrl ?? "" }),
    [],
  );
  const loadAndTrack = useCallback(async () => {
    if (await load()) track();
  }, [load, track]);

  useEffect(() => {
    const subscriptions = [
      navigator.onAppear(() => {
        // The page rests while it is covered: whoever has signed in or out meanwhile is new to it only after this.
        const isSameCustomer = appStore.getState()?.customer.id === lastCustomer.current;
        // While a load is under way the view is left to it. If the customer has changed, the
        // effect below loads and tracks instead.
        if (!hasAppeared.current) void loadAndTrack();
        else if (!isLoading.current && isSameCustomer) track();
        hasAppeared.current = true;
      }),
      EventEmitter.onVipMembershipChanged(() => {
        if (!hasAppeared.current) return;
        void load();
        EventEmitter.catalogReload();
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigator, load, loadAndTrack, track]);

  useEffect(() => {
    // Stops the run on mount, and any run that only a new callback has caused.
    if (lastCustomer.current === customerCode) return;
    lastCustomer.current = customerCode;
    if (hasAppeared.current) void loadAndTrack();
  }, [customerCode, loadAndTrack]);
  return banner;
}
