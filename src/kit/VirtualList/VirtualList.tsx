/*
 * Draws a scroll view whose children are, in this order, a header, boxes and rows, the part for an
 * empty list and a footer. A `ListCore`, made once for each mounted list, gets the props at every
 * render and gives back the rows, their ids and the window of rows to draw. Scroll and layout
 * events go straight to the core, which also holds the `redraw` that renders the list again. After
 * each render an effect tells the core that its window now stands on the screen.
 */
import {
  createElement,
  isValidElement,
  memo,
  type ReactElement,
  useEffect,
  useImperativeHandle,
  useReducer,
  useState,
} from "react";
import { ScrollView, View } from "react-native";
import { ListCore } from "./ListCore";
import { ListRow } from "./ListRow";
import type { VirtualListProps } from "./VirtualListProps";

/**
 * An element or nothing passes through as it is, and a component is made into an element. The cast
 * only satisfies the type checker.
 */
const drawPart = (part: VirtualListProps<never>["ListHeaderComponent"]) =>
  !part || isValidElement(part) ? part : createElement(part as () => null);

/**
 * A list of any length that draws the rows on the screen and some around it; boxes of their size stand
 * for the others. The rows are ordinary children in reading order, so the platform itself keeps what the
 * customer looks at in its place when rows above it change.
 */
function List<Item>(props: VirtualListProps<Item>) {
  // The props with an underscore are taken out so that they don't reach the ScrollView with
  // `scrollProps`. The core gets them within `props`.
  const {
    ref,
    data: _data,
    renderItem,
    keyExtractor: _keyExtractor,
    extraData,
    ListHeaderComponent,
    ListFooterComponent,
    ListEmptyComponent,
    ItemSeparatorComponent,
    numColumns: _numColumns,
    columnWrapperStyle,
    inverted,
    getItemLayout: _getItemLayout,
    initialNumToRender: _initialNumToRender,
    estimatedItemSize: _estimatedItemSize,
    disableVirtualization: _disableVirtualization,
    waitForInteraction: _waitForInteraction,
    onRowLayout: _onRowLayout,
    onEndReached: _onEndReached,
    onEndReachedThreshold: _onEndReachedThreshold,
    viewabilityConfigCallbackPairs: _pairs,
    stickyHeaderIndices,
    style,
    ...scrollProps
  } = props;
  const { horizontal } = scrollProps;
  // Each call gives another number, which is enough to make React render again.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [core] = useState(() => new ListCore(props, redraw));
  // Has to come before `rows`, `ids` and `window` are read below, or this render would draw from
  // the props of the last one.
  core.setProps(props);
  useImperativeHandle(ref, () => core.scroller, [core]);
  // Without a list of dependencies this runs after every render, those that the core asked for
  // included.
  useEffect(() => {
    core.window.commit();
    core.updateSoon();
  });
  // The cleanup is `core.dispose` itself, so React calls it without the core as its `this`.
  useEffect(() => core.dispose, [core]);

  const { rows, ids, window, columns } = core;
  const { span } = window;
  // Flipping the scroll view reverses the order on the screen. The header, the footer and the
  // empty part get the same flip once more, so that they read the right way round.
  const turn = inverted ? (horizontal ? turned.sideways : turned.vertical) : undefined;
  const headerCount = ListHeaderComponent ? 1 : 0;
  const children: ReactElement[] = [];
  const sticky: number[] = [];
  const isSticky = (child: number) => stickyHeaderIndices?.includes(child);

  const add = (child: ReactElement, isPinned?: boolean) => {
    // ScrollView counts the children that are really there, boxes included, while the caller
    // counts the header and all rows. With a header, sticky child 5 is row 4; when the window
    // starts at row 10, the children are the header, a box for rows 0 to 3 and row 4, so 5 becomes
    // 2.
    if (isPinned) sticky.push(children.length);
    children.push(child);
  };
  /** Named by its first row: a box that stood for other rows before must not pass for the same thing. */
  const addBox = (first: number, end: number) => {
    const length = window.sizes.start(end) - window.sizes.start(first);
    // No rows to stand for, as when the window starts at row 0, means no box.
    if (length <= 0) return;
    // A box has no content to give it a height in a horizontal list, so it takes `core.tallest` as
    // its least.
    const size = horizontal ? { width: length, minHeight: core.tallest } : { height: length };
    add(<View key={`${first}-${end}`} style={size} />);
  };
  // The key comes from the row's id and not its position, so a row stays the same component when
  // others are put in above it. The prefix keeps ids apart from the keys of the boxes, the header
  // and the footer.
  const addRow = (row: number) =>
    add(
      <ListRow
        key={`row ${ids[row]}`}
        items={rows[row] ?? []}
        index={row * columns}
        isLast={row === rows.length - 1}
        columns={columns}
        renderItem={renderItem}
        extraData={extraData}
        horizontal={horizontal}
        ItemSeparatorComponent={ItemSeparatorComponent}
        columnWrapperStyle={columnWrapperStyle}
        turn={turn}
        onLayout={core.onRowLayout(ids[row] ?? "")}
      />,
      isSticky(row + headerCount),
    );

  if (ListHeaderComponent) {
    add(
      <View key="header" style={turn} onLayout={core.onHeaderLayout}>
        {drawPart(ListHeaderComponent)}
      </View>,
      isSticky(0),
    );
  }
  // The sticky row that holds now may be far above.
  const pinned = (stickyHeaderIndices ?? []).map((child) => child - headerCount);
  // The nearest sticky row before the window, or -1 if there is none. With a header, sticky
  // children 0, 5 and 12 are rows -1, 4 and 11; for a window from row 10 this gives 4.
  const above = Math.max(-1, ...pinned.filter((row) => row < span.first));
  if (above >= 0) {
    addBox(0, above);
    addRow(above);
  }
  // With `above` at -1 this box starts at row 0; otherwise it fills the gap after the sticky row.
  addBox(above + 1, span.first);
  for (let row = span.first; row < span.end; row++) addRow(row);
  addBox(span.end, rows.length);
  if (rows.length === 0 && ListEmptyComponent) {
    add(
      <View key="empty" style={turn}>
        {drawPart(ListEmptyComponent)}
      </View>,
    );
  }
  if (ListFooterComponent) {
    add(
      <View key="footer" style={turn}>
        {drawPart(ListFooterComponent)}
      </View>,
    );
  }

  // What stands before the spread is a default that the caller can replace. What stands after it
  // holds in any case, so a caller's own `onScroll` or `onLayout` goes to the core with the props
  // and not to the ScrollView.
  return (
    <ScrollView
      scrollEventThrottle={16}
      maintainVisibleContentPosition={horizontal ? undefined : keepInView}
      {...scrollProps}
      ref={(view) => {
        // React calls this with null when the view goes, so the scroller doesn't hold on to an
        // unmounted one.
        core.scroller.view = view;
      }}
      style={[turn, style]}
      stickyHeaderIndices={sticky}
      onScroll={core.onScroll}
      onScrollBeginDrag={core.onScrollBeginDrag}
      onLayout={core.onLayout}
      onContentSizeChange={core.onContentSizeChange}
    >
      {children}
    </ScrollView>
  );
}

/**
 * `memo` loses the type parameter, and the cast gives `Item` back to the callers.
 */
export const VirtualList = memo(List) as typeof List;

/**
 * These stand outside the component so that they are the same objects at each render.
 */
const turned = { sideways: { transform: [{ scaleX: -1 }] }, vertical: { transform: [{ scaleY: -1 }] } };
const keepInView = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };
