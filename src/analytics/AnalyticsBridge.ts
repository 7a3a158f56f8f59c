/*
 * Forwards user and event data to `platform.analytics`, doing nothing where the phone lacks it or
 * the method asked for.
 */
import { platform } from "../../platform";
import { Marketplace } from "../marketplace/Marketplace";
import { harmless } from "./harmless";

type Properties = Record<string, string | number | boolean | null | undefined>;

/** The phone's own analytics, as far as a phone has them. */
export const AnalyticsBridge = harmless({
  setUserId: (id: string | null) => platform.analytics?.setUserId?.(id),

  setUserProperties: (properties: Properties) => platform.analytics?.setUserProperties?.(properties),

  // `mpExperience` comes after the spread, so the selected marketplace replaces a value of that
  // name from the caller.
  track: (event: string, params: Record<string, unknown> = {}) =>
    platform.analytics?.trackEvent?.(event, {
      ...params,
      mpExperience: Marketplace.getSelectedMarketplace(),
    }),
});
