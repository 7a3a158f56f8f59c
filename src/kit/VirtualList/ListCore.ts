/*
 * Holds what a list must remember between drawings, and turns its props and the native events into
 * moves of the window of drawn rows. setProps cuts the data into rows and gives their ids to the
 * window, under which the rows are then measured. Layout and size events store the new lengths and
 * leave the work to one shared timer, while a scroll event does it at once. That work moves the
 * window, asks for a redraw where one is needed, tells the listeners which rows are seen, and
 * lastly checks for the end of the list.
 */
import {
  I18nManager,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import { ListScroller } from "./ListScroller";
import { ListWindow } from "./ListWindow";
import { RowSizes } from "./RowSizes";
import { rowIds, rowsOf } from "./rows";
import { seenRows } from "./seenRows";
import { Viewability } from "./Viewability";
import type { VirtualListProps } from "./VirtualListProps";

type RowLayoutHandler = (event: LayoutChangeEvent) => void;

const initialRows = 8;

/** What a list knows of itself between two drawings. */
export class ListCore<Item> {
  readonly window: ListWindow;
  readonly scroller: ListScroller;
  rows: readonly (readonly Item[])[] = [];
  ids: readonly string[] = [];
  /** The height of a horizontal list, which must not shrink with the rows that happen to be drawn. */
  tallest = 0;
  /**
   * Made once from the constructor's props; pairs that come with later props are not taken up.
   */
  private readonly listeners: readonly Viewability<Item>[];
  private readonly handlers = new Map<string, RowLayoutHandler>();
  /**
   * The number of rows for which the end was last told, or -1 while it may be told again.
   */
  private endReachedAt = -1;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private props: VirtualListProps<Item>,
    private readonly redraw: () => void,
  ) {
    const { getItemLayout, estimatedItemSize, initialNumToRender, horizontal } = props;
    const { screenWidth, screenHeight } = ThemeManager.metrics;
    // RowSizes counts rows but getItemLayout counts items: with 2 columns, row 3 asks for item 6.
    // It reads this.props at each call, so that new data is measured by its own layout.
    const fixed = (row: number) =>
      this.props.getItemLayout?.(this.props.data, row * this.columns).length ?? 0;
    this.window = new ListWindow(
      new RowSizes(estimatedItemSize, getItemLayout && fixed),
      horizontal ? screenWidth() : screenHeight(),
      initialNumToRender ?? initialRows,
      props.waitForInteraction ? 0 : this.margin,
    );
    this.scroller = new ListScroller(this.window, Boolean(horizontal), () => ({
      data: this.props.data ?? [],
      columns: this.columns,
    }));
    this.listeners = (props.viewabilityConfigCallbackPairs ?? []).map((pair) => new Viewability<Item>(pair));
  }

  /**
   * In lengths of the view, on either side. Even with disableVirtualization the window stays
   * limited, to three views beyond each edge.
   */
  private get margin(): number {
    return this.props.disableVirtualization ? 3 : 1;
  }

  get columns(): number {
    return this.props.numColumns ?? 1;
  }

  setProps(props: VirtualListProps<Item>): void {
    const { data, numColumns, keyExtractor } = this.props;
    // The first call may bring the very props that the constructor had, so a comparison alone
    // would find nothing new; having no rows yet counts as new too.
    const isNew = data !== props.data || numColumns !== props.numColumns || this.rows.length === 0;
    const hasNewKeys = isNew || keyExtractor !== props.keyExtractor;
    // Must come before the rows are cut, as this.columns reads from it.
    this.props = props;
    if (isNew) this.rows = rowsOf(props.data ?? [], this.columns);
    // A keyExtractor written inline is another function at each drawing and has all ids made anew;
    // one that stays the same spares that.
    if (hasNewKeys) {
      this.ids = rowIds(this.rows, this.columns, props.keyExtractor);
      this.window.setRows(this.ids);
    }
    const style = StyleSheet.flatten(props.contentContainerStyle) ?? {};
    const padding = props.horizontal
      ? (style.paddingStart ?? style.paddingLeft ?? style.paddingHorizontal ?? style.padding)
      : (style.paddingTop ?? style.paddingVertical ?? style.padding);
    // A percentage such as "5%" gives NaN, and a missing padding does too; both count as 0.
    this.window.padding = Number(padding) || 0;
  }

  /** After rows or sizes have changed, once for all that changed together. */
  updateSoon = (): void => {
    // While a timer is pending, further calls add nothing, so thirty rows measured in one go cost
    // one update.
    this.timer ??= setTimeout(() => {
      // Cleared first, so that a call made during the update gets a pass of its own.
      this.timer = undefined;
      this.update();
      // After the update, so that a row aimed at is looked for with the newest lengths.
      this.scroller.rowsMeasured();
    }, 0);
  };

  dispose = (): void => {
    clearTimeout(this.timer);
    this.timer = undefined;
    // The scroller's own timer may still run out, but finds no aim and stops.
    this.scroller.release();
    for (const listener of this.listeners) listener.dispose();
  };

  onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>): void => {
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    const { horizontal } = this.props;
    // Read before the offset and the view change below, as it is compared with the rest after the
    // scroll.
    const restBefore = this.rest;
    const fromLeft = contentOffset.x;
    // From right to left, the start of the content is at its right: with content of 1000 and a
    // view of 300, 700 from the left is offset 0.
    const sideways = I18nManager.isRTL ? contentSize.width - layoutMeasurement.width - fromLeft : fromLeft;
    this.window.offset = horizontal ? sideways : contentOffset.y;
    this.setView(horizontal ? layoutMeasurement.width : layoutMeasurement.height);
    // Where the content has become shorter, nobody has scrolled.
    const length = horizontal ? contentSize.width : contentSize.height;
    const isScrolled = Math.abs(length - this.scroller.contentLength) <= 1;
    // Coming from more than 1 before the end to at most 1 is an arrival. Taking the mark away lets
    // the update below tell the end again, although the number of rows is the same.
    if (isScrolled && restBefore > 1 && this.rest <= 1) this.endReachedAt = -1;
    // With waitForInteraction the window began with a margin of 0; the first scroll brings the
    // full one.
    this.window.margin = this.margin;
    // Before the update, so that this very scroll already counts for listeners that wait for one.
    for (const listener of this.listeners) listener.recordInteraction();
    this.update();
    this.scroller.scrolled();
    this.props.onScroll?.(event);
  };

  onLayout = (event: LayoutChangeEvent): void => {
    const { width, height } = event.nativeEvent.layout;
    this.setView(this.props.horizontal ? width : height);
    this.updateSoon();
    this.props.onLayout?.(event);
  };

  onContentSizeChange = (width: number, height: number): void => {
    this.scroller.contentLength = this.props.horizontal ? width : height;
    this.updateSoon();
    this.props.onContentSizeChange?.(width, height);
  };

  onHeaderLayout: RowLayoutHandler = ({ nativeEvent }) => {
    this.window.header = this.props.horizontal ? nativeEvent.layout.width : nativeEvent.layout.height;
    this.updateSoon();
  };

  onScrollBeginDrag = (event: NativeSyntheticEvent<NativeScrollEvent>): void => {
    this.scroller.release();
    this.props.onScrollBeginDrag?.(event);
  };

  /** The same function for a row each time, so that the row need not be drawn again. */
  onRowLayout(id: string): RowLayoutHandler {
    const known = this.handlers.get(id);
    if (known) return known;
    const handler: RowLayoutHandler = ({ nativeEvent }) => {
      const { width, height } = nativeEvent.layout;
      // Nothing has a size while its screen or tab is hidden.
      if (!width && !height) return;
      if (this.props.horizontal) this.tallest = Math.max(this.tallest, height);
      const { sizes } = this.window;
      // False where the length is the one already known or where lengths are fixed, so a repeated
      // layout costs no update.
      if (sizes.measure(id, this.props.horizontal ? width : height)) this.updateSoon();
      // Looked up now and not when the handler was made, since rows may have arrived above in the
      // meantime. The index is that of the row's first item.
      this.props.onRowLayout?.(sizes.indexOf(id) * this.columns);
    };
    this.handlers.set(id, handler);
    return handler;
  }

  /** What lies beyond the view. */
  private get rest(): number {
    return this.scroller.contentLength - this.window.offset - this.window.view;
  }

  /**
   * A length of 0 is ignored and the last real one kept, because the margin and the end of the
   * list are reckoned from it.
   */
  private setView(length: number): void {
    if (length > 0) this.window.view = length;
  }

  private update(): void {
    const { window, props } = this;
    // Rows that are only now drawn could not hear that they are seen. The drawing ends with another update.
    const isDrawn = window.isDrawn;
    // True also when the rows stay the same but the boxes that stand for the others have changed
    // by more than 1.
    if (window.move()) this.redraw();
    if (isDrawn && this.listeners.length > 0) {
      const seen = seenRows(window, this.rows, this.columns, props.keyExtractor);
      for (const listener of this.listeners) listener.update(seen);
    }
    this.tellEnd();
  }

  /** Once for each length that the list grows to, and again each time that the customer scrolls to its end. */
  private tellEnd(): void {
    const { window, scroller, props } = this;
    const { count } = window.sizes;
    // With a view of 800 and a threshold of 0.5, more than 400 still to come takes the mark away,
    // so coming near again tells the end anew.
    if (this.rest > (props.onEndReachedThreshold ?? 1) * window.view) {
      this.endReachedAt = -1;
      return;
    }
    // The content must have a length and the last row must be in the window, or a list not yet
    // laid out would tell of its end at once.
    const isDrawn = scroller.contentLength > 0 && window.span.end === count;
    if (count === 0 || !isDrawn || this.endReachedAt === count) return;
    // Set before the call, so that an update started from within onEndReached does not tell it
    // twice. More rows change the count, and the end can then be told again.
    this.endReachedAt = count;
    props.onEndReached?.();
  }
}
