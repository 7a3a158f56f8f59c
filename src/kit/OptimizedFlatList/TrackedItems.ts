/*
 * Turns a list's viewability changes into two reports, one for visibility and one for impressions.
 * The list is given the callback pairs once, while the two handlers may be replaced at any time,
 * as they are looked up at each call.
 */
import type { ViewabilityConfigCallbackPair } from "../VirtualList";

type Report = (flag: boolean, index: number) => void;

/** An item counts as seen while both it and its list are. */
export class TrackedItems {
  onVisibilityChange: Report | undefined;
  onTrackingChange: Report | undefined;
  private readonly trackable = new Set<number>();
  private isListTrackable = false;

  readonly viewabilityConfigCallbackPairs: ViewabilityConfigCallbackPair[];

  /** With `waitForInteraction` nothing counts as visible before the customer first scrolls. */
  constructor(waitForInteraction?: boolean) {
    this.viewabilityConfigCallbackPairs = [
      {
        viewabilityConfig: { waitForInteraction, minimumViewTime: 0 },
        onViewableItemsChanged: ({ changed }) => {
          for (const { isViewable, index } of changed) this.onVisibilityChange?.(isViewable, index);
        },
      },
      {
        viewabilityConfig: { itemVisiblePercentThreshold: 50 },
        onViewableItemsChanged: ({ changed }) => {
          for (const { isViewable, index } of changed) {
            // Remembered even while the list is not trackable, so that setListTrackable can report
            // these rows later.
            if (isViewable) this.trackable.add(index);
            else this.trackable.delete(index);
            if (this.isListTrackable) this.onTrackingChange?.(isViewable, index);
          }
        },
      },
    ];
  }

  /**
   * Rows 0 and 1 in view when the list becomes trackable are both reported true; when it stops
   * they are reported false but stay remembered.
   */
  setListTrackable(isTrackable: boolean): void {
    if (isTrackable === this.isListTrackable) return;
    this.isListTrackable = isTrackable;
    for (const index of this.trackable) this.onTrackingChange?.(isTrackable, index);
  }
}
