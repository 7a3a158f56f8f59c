import type { ViewabilityConfigCallbackPair, ViewToken } from "../VirtualList";

/** What a list tells a row. Components that are merely kept here to be measured take neither call. */
export interface ViewableRow {
  /** Something of the row came on the screen, or all of it left. */
  onViewableChanged?(isViewable: boolean): void;
  /** The row has been seen well enough to count, or no longer is. */
  onTrackingChange?(isTrackable: boolean): void;
}

export interface ViewableItemsOptions {
  isHorizontal?: boolean;
  /** Nothing is reported before the customer first scrolls. */
  waitForInteraction?: boolean;
  /** Called with the highest index on the screen. */
  getMaxVisibleIndex?: (index: number) => void;
  /** How much of a row must be seen before it counts. */
  itemVisiblePercentThreshold?: number;
  /** In ms: how long it must be seen. */
  minimumViewTime?: number;
}

/** Tells the rows of a list when they come into view. They register under the keys that the list gives them. */
export class ViewableItemsHandler {
  // biome-ignore lint/suspicious/noExplicitAny: components of all kinds register here
  itemsRefs: Record<string, any> = {};
  readonly viewabilityConfigCallbackPairs: ViewabilityConfigCallbackPair[];

  constructor(options: ViewableItemsOptions = {}) {
    const { waitForInteraction, itemVisiblePercentThreshold = 50, minimumViewTime = 250 } = options;
    this.viewabilityConfigCallbackPairs = [
      {
        viewabilityConfig: { waitForInteraction, minimumViewTime: 0 },
        onViewableItemsChanged: ({ viewableItems, changed }) => {
          for (const token of changed) this.rowOf(token)?.onViewableChanged?.(token.isViewable);
          if (viewableItems.length === 0) return;
          options.getMaxVisibleIndex?.(Math.max(...viewableItems.map(({ index }) => index)));
        },
      },
      {
        viewabilityConfig: { waitForInteraction, itemVisiblePercentThreshold, minimumViewTime },
        onViewableItemsChanged: ({ changed }) => {
          for (const token of changed) this.rowOf(token)?.onTrackingChange?.(token.isViewable);
        },
      },
    ];
  }

  clearViewableItemHandler(): void {
    this.itemsRefs = {};
  }

  private rowOf({ key }: ViewToken): ViewableRow | null | undefined {
    return this.itemsRefs[key];
  }
}
