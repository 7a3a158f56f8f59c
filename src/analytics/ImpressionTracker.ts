/** Remembers what a list has reported, so that scrolling back and forth counts once. */
export class ImpressionTracker {
  private readonly trackedItems = new Set<string>();

  protected isNew(...key: unknown[]): boolean {
    const text = key.map(String).join("-");
    if (this.trackedItems.has(text)) return false;
    this.trackedItems.add(text);
    return true;
  }

  /** For new content, which counts afresh. */
  destroy(): void {
    this.trackedItems.clear();
  }
}
