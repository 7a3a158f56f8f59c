import type { ComponentType, ReactElement, ReactNode, Ref } from "react";
import type { ScrollView, ScrollViewProps, StyleProp, ViewStyle } from "react-native";
import type { ViewabilityConfigCallbackPair } from "./Viewability";

export interface RowInfo<Item> {
  item: Item;
  index: number;
}

export interface RowLayout {
  length: number;
  offset: number;
  index: number;
}

type Part = ReactElement | ComponentType | null;

export interface VirtualListProps<Item> extends Omit<ScrollViewProps, "children" | "ref"> {
  ref?: Ref<VirtualListHandle>;
  data: readonly Item[] | null | undefined;
  renderItem: (info: RowInfo<Item>) => ReactNode;
  keyExtractor?: (item: Item, index: number) => string;
  /** A new value draws every row again. */
  extraData?: unknown;
  ListHeaderComponent?: Part;
  ListFooterComponent?: Part;
  ListEmptyComponent?: Part;
  ItemSeparatorComponent?: ComponentType;
  numColumns?: number;
  columnWrapperStyle?: StyleProp<ViewStyle>;
  inverted?: boolean;
  /** Lengths known beforehand. Without it rows are measured. */
  getItemLayout?: (data: readonly Item[] | null | undefined, index: number) => RowLayout;
  initialNumToRender?: number;
  /** About how long a row is. */
  estimatedItemSize?: number;
  /** Draws rows long before they are seen and keeps them long after. */
  disableVirtualization?: boolean;
  /** Draws no more than what is on the screen until the customer first scrolls. */
  waitForInteraction?: boolean;
  onRowLayout?: (index: number) => void;
  onEndReached?: (() => void) | null;
  /** How near the end, in lengths of the list. */
  onEndReachedThreshold?: number | null;
  // biome-ignore lint/suspicious/noExplicitAny: the trackers of a screen serve lists of all kinds
  viewabilityConfigCallbackPairs?: readonly ViewabilityConfigCallbackPair<any>[];
}

interface Scroll {
  animated?: boolean;
}

export interface VirtualListHandle {
  scrollToOffset(to: Scroll & { offset: number }): void;
  /** Brings a row to the top, right below the list's own top padding; `viewPosition` 1 is the bottom. */
  scrollToIndex(to: Scroll & { index: number; viewOffset?: number; viewPosition?: number }): void;
  scrollToItem(to: Scroll & { item: unknown }): void;
  scrollToEnd(to?: Scroll): void;
  scrollToPosition(x: number, y: number, animated?: boolean): void;
  /** Where a row lies among the rows, and how long it is; for their number, where the last one ends. */
  getRowLayout(index: number): RowLayout;
  flashScrollIndicators(): void;
  getScrollableNode(): unknown;
  getNativeScrollRef(): ScrollView | null;
}
