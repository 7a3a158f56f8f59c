/*
 * Draws one row of a list: its cells, side by side where there are several columns, and a
 * separator after it unless it is the last. The memo around it compares the props, so a list can
 * be drawn again while its unchanged rows are left alone.
 */
import { Fragment, memo, type ReactNode } from "react";
import { type LayoutChangeEvent, StyleSheet, View, type ViewStyle } from "react-native";
import type { VirtualListProps } from "./VirtualListProps";

export interface ListRowProps<Item>
  extends Pick<
    VirtualListProps<Item>,
    "renderItem" | "extraData" | "horizontal" | "ItemSeparatorComponent" | "columnWrapperStyle"
  > {
  items: readonly Item[];
  /** Of the first item. */
  index: number;
  isLast: boolean;
  /**
   * The list's number and not that of the items, so that a last row with a single item is still
   * laid out as columns.
   */
  columns: number;
  turn?: ViewStyle;
  onLayout?: (event: LayoutChangeEvent) => void;
}

function Row<Item>(props: ListRowProps<Item>): ReactNode {
  const { items, index, isLast, columns, renderItem, horizontal, turn, onLayout } = props;
  const { ItemSeparatorComponent: Separator, columnWrapperStyle } = props;
  // With 2 columns the row at index 6 gives its cells 6 and 7.
  const cells = items.map((item, column) => renderItem({ item, index: index + column }));
  return (
    <View onLayout={onLayout} style={[horizontal && styles.sideways, turn]}>
      {columns > 1 ? (
        <View style={[styles.columns, columnWrapperStyle]}>
          {cells.map((cell, column) => (
            <Fragment key={column}>{cell}</Fragment>
          ))}
        </View>
      ) : (
        cells[0]
      )}
      {Separator && !isLast ? <Separator /> : null}
    </View>
  );
}

/**
 * Items are compared one by one, as a new array with the same items is no change. All else must be
 * identical, so renderItem and onLayout need to stay the same functions. Row never reads
 * extraData; a change of it serves to have the row drawn again.
 */
const isSame = <Item,>(one: ListRowProps<Item>, other: ListRowProps<Item>) =>
  one.items.length === other.items.length &&
  one.items.every((item, column) => item === other.items[column]) &&
  (Object.keys(other) as (keyof ListRowProps<Item>)[]).every(
    (name) => name === "items" || one[name] === other[name],
  );

/** Drawn again only when something of its own has changed, and not when the list scrolls. */
export const ListRow = memo(Row, isSame) as typeof Row;

const styles = StyleSheet.create({ sideways: { flexDirection: "row" }, columns: { flexDirection: "row" } });
