import { platform } from "../../platform";
import { Marketplace } from "../marketplace/Marketplace";
import { AnalyticsHelper } from "./AnalyticsHelper";

type Properties = Record<string, string | number | boolean | null | undefined>;

function attempt(step: () => void): void {
  try {
    step();
  } catch (error) {
    AnalyticsHelper.debug(error);
  }
}

/** The phone's own analytics. */
export const AnalyticsBridge = {
  setUserId: (id: string | number | null): void =>
    attempt(() => platform.analytics?.setUserId?.(id === null ? null : String(id))),

  setUserProperties: (properties: Properties): void =>
    attempt(() => platform.analytics?.setUserProperties?.(properties)),

  track: (event: string, params: Record<string, unknown> = {}): void =>
    attempt(() =>
      platform.analytics?.trackEvent?.(event, {
        ...params,
        mpExperience: Marketplace.getSelectedMarketplace(),
      }),
    ),
};
