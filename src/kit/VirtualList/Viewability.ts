export interface ViewabilityConfig {
  /** How long a row must stay before it counts. */
  minimumViewTime?: number;
  /** How much of a row must be seen; of one taller than the list, how much of the list it fills. */
  itemVisiblePercentThreshold?: number;
  /** Nothing counts before the customer first scrolls. */
  waitForInteraction?: boolean;
}

export interface ViewToken<Item = unknown> {
  item: Item;
  key: string;
  index: number;
  isViewable: boolean;
}

export interface ViewabilityConfigCallbackPair<Item = unknown> {
  viewabilityConfig: ViewabilityConfig;
  onViewableItemsChanged: (info: { viewableItems: ViewToken<Item>[]; changed: ViewToken<Item>[] }) => void;
}

/** A row of which something is seen. */
export interface SeenRow<Item> extends Omit<ViewToken<Item>, "isViewable"> {
  /** From 0 to 100. */
  percent: number;
}

/** Tells one listener which rows come into view and leave it. */
export class Viewability<Item> {
  private readonly candidates = new Map<string, number>();
  private reported = new Map<string, ViewToken<Item>>();
  private seen: readonly SeenRow<Item>[] = [];
  private timer: ReturnType<typeof setTimeout> | undefined;
  private hasInteracted = false;

  constructor(private readonly pair: ViewabilityConfigCallbackPair<Item>) {}

  recordInteraction(): void {
    this.hasInteracted = true;
  }

  update(rows: readonly SeenRow<Item>[]): void {
    const { itemVisiblePercentThreshold = 0, waitForInteraction } = this.pair.viewabilityConfig;
    if (waitForInteraction && !this.hasInteracted) return;
    this.seen = rows.filter(({ percent }) => percent > 0 && percent >= itemVisiblePercentThreshold);
    this.report();
  }

  dispose(): void {
    clearTimeout(this.timer);
  }

  private report(): void {
    clearTimeout(this.timer);
    const { minimumViewTime = 250 } = this.pair.viewabilityConfig;
    const now = Date.now();
    const keys = new Set(this.seen.map(({ key }) => key));
    for (const key of this.candidates.keys()) if (!keys.has(key)) this.candidates.delete(key);

    const viewable = new Map<string, ViewToken<Item>>();
    let wait = Number.POSITIVE_INFINITY;
    for (const { percent: _, ...row } of this.seen) {
      const since = this.candidates.get(row.key) ?? now;
      this.candidates.set(row.key, since);
      const rest = since + minimumViewTime - now;
      if (rest <= 0) viewable.set(row.key, { ...row, isViewable: true });
      else wait = Math.min(wait, rest);
    }
    if (wait < Number.POSITIVE_INFINITY) this.timer = setTimeout(() => this.report(), wait);

    const left = [...this.reported.values()].filter(({ key }) => !viewable.has(key));
    const entered = [...viewable.values()].filter(({ key }) => !this.reported.has(key));
    this.reported = viewable;
    if (left.length + entered.length === 0) return;
    const changed = [...entered, ...left.map((token) => ({ ...token, isViewable: false }))];
    this.pair.onViewableItemsChanged({ viewableItems: [...viewable.values()], changed });
  }
}
