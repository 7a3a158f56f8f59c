/*
 * Turns requests to scroll into scrollTo on the native view. A row or the end is kept as an aim
 * whose offset is reckoned anew each time, because lengths that were guessed change once rows are
 * drawn. After each scroll event a timer starts afresh; when it runs out, the aim is dropped if it
 * was reached and tried again if not. Aims without animation are also corrected as soon as rows
 * are measured.
 */
import { I18nManager, type ScrollView } from "react-native";
import type { ListWindow } from "./ListWindow";
import type { RowLayout, VirtualListHandle } from "./VirtualListProps";

/**
 * The offset is a function, so that each try uses the lengths known by then.
 */
type Aim = { offset: () => number; isAnimated: boolean; tries: number };

/**
 * In ms: how long no scroll event may come before the place is checked.
 */
const settled = 120;

/** Scrolls a list, also to rows whose place is only guessed until they have been drawn. */
export class ListScroller implements VirtualListHandle {
  view: ScrollView | null = null;
  /**
   * Set by ListCore when the content changes its size; 0 until then.
   */
  contentLength = 0;
  private aim: Aim | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly window: ListWindow,
    private readonly isSideways: boolean,
    private readonly items: () => { data: readonly unknown[]; columns: number },
  ) {}

  scrollToOffset({ offset, animated = true }: { offset: number; animated?: boolean }): void {
    // An older aim would otherwise pull the list back at its next check.
    this.aim = undefined;
    this.scroll(offset, animated);
  }

  scrollToIndex(to: { index: number; animated?: boolean; viewOffset?: number; viewPosition?: number }): void {
    const { index, animated, viewOffset = 0, viewPosition = 0 } = to;
    const { window } = this;
    const { data, columns } = this.items();
    // Also catches the -1 that scrollToItem passes for an item that is not in the data.
    if (index < 0 || index >= data.length) return;
    const row = Math.floor(index / columns);
    // With a view of 800, no padding, a header of 50 and rows of 100, row 10 starts at 1050. A
    // viewPosition of 0.5 takes off half the free 700 and gives 700, which puts the row in the
    // middle.
    this.aimAt(() => {
      const room = window.view - window.padding - window.sizes.length(row);
      const start = window.lead - window.padding + window.sizes.start(row);
      return Math.max(0, start - viewOffset - room * viewPosition);
    }, animated);
  }

  scrollToItem({ item, animated }: { item: unknown; animated?: boolean }): void {
    this.scrollToIndex({ index: this.items().data.indexOf(item), animated });
  }

  scrollToEnd({ animated }: { animated?: boolean } = {}): void {
    // Content shorter than the view gives 0 and not a negative offset.
    this.aimAt(() => Math.max(0, this.contentLength - this.window.view), animated);
  }

  scrollToPosition(x: number, y: number, animated = true): void {
    this.scrollToOffset({ offset: this.isSideways ? x : y, animated });
  }

  getRowLayout(index: number): RowLayout {
    const { sizes } = this.window;
    const row = Math.ceil(index / this.items().columns);
    return { index, offset: sizes.start(row), length: row < sizes.count ? sizes.length(row) : 0 };
  }

  flashScrollIndicators(): void {
    this.view?.flashScrollIndicators();
  }

  getScrollableNode(): unknown {
    return this.view?.getScrollableNode();
  }

  getNativeScrollRef(): ScrollView | null {
    return this.view;
  }

  /** Rows have been measured: what was aimed at may lie elsewhere. */
  rowsMeasured(): void {
    // An animated scroll is left to run, since its way goes on; the timer corrects it once it
    // rests.
    if (this.aim && !this.aim.isAnimated && this.distance(this.aim) > 1)
      this.scroll(this.aim.offset(), false);
  }

  scrolled(): void {
    if (this.aim) this.checkLater();
  }

  /** The customer has taken over. */
  release(): void {
    this.aim = undefined;
  }

  private aimAt(offset: () => number, isAnimated = true): void {
    this.aim = { offset, isAnimated, tries: 4 };
    this.scroll(offset(), isAnimated);
    this.checkLater();
  }

  private checkLater(): void {
    // Each scroll event starts the wait again, so the check comes when the list has stopped.
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      const { aim } = this;
      if (!aim) return;
      aim.tries -= 1;
      // From 4 tries the count reaches 0 after four more scrolls, and the fifth check gives up.
      // This ends the pursuit of an offset that the view cannot reach.
      if (aim.tries < 0 || this.distance(aim) <= 1) {
        this.aim = undefined;
        return;
      }
      this.scroll(aim.offset(), aim.isAnimated);
      this.checkLater();
    }, settled);
  }

  private distance(aim: Aim): number {
    return Math.abs(aim.offset() - this.window.offset);
  }

  /**
   * Takes the offset from the start of the list. Sideways from right to left it is turned round,
   * as in ListCore's onScroll: offset 0 with content of 1000 and a view of 300 becomes x 700.
   */
  private scroll(offset: number, animated: boolean): void {
    if (!this.isSideways) {
      this.view?.scrollTo({ x: 0, y: offset, animated });
      return;
    }
    // Phones count from the left in both directions.
    const x = I18nManager.isRTL ? this.contentLength - this.window.view - offset : offset;
    this.view?.scrollTo({ x, y: 0, animated });
  }
}
