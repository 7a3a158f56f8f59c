/*
 * Reports a filter row the first time it is seen in a listing, using the memory of
 * `ImpressionTracker`, until `destroy` clears it.
 */
import { AnalyticsZAT } from "./AnalyticsZAT";
import { ImpressionTracker } from "./ImpressionTracker";

export interface MidRollFilterImpression {
  curl?: string;
  /** The search text. */
  st?: string;
  filterTitle?: string;
  filterPosition?: number;
  midRollFilterOptions?: unknown;
  index: number;
}

/** For the filter rows that a listing shows between its products. */
export class MidRollFilterImpressionTracker extends ImpressionTracker {
  track(impression: MidRollFilterImpression): void {
    const { curl, st, filterTitle, filterPosition, midRollFilterOptions, index } = impression;
    // The search text, position and options are not part of the key, so a change in them alone
    // doesn't report the row again.
    if (!this.isNew(curl, filterTitle, index)) return;
    AnalyticsZAT.track("mfilter_impression", {
      curl,
      st,
      filter_title: filterTitle,
      filter_position: filterPosition,
      mfilter_options: midRollFilterOptions,
    });
  }
}
