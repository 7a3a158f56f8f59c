/*
 * Lays out small products in a horizontal list that keeps its place, while the caller decides how
 * a product is drawn.
 */
import type { ReactNode } from "react";
import { useKeptPlace } from "../../../src/cms/useKeptPlace";
import { OptimizedFlatList } from "../../../src/kit/OptimizedFlatList";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { InstantHit } from "../catalog/InstantHit";
import { GAP, stripTileSize } from "./StripTile";

/**
 * `numPerRow` must be the one the drawn tiles use, or the item width given to the list is wrong.
 */
interface ProductStripProps {
  /** Remembers how far the customer has moved it. */
  row: object;
  products: readonly InstantHit[];
  numPerRow?: number;
  renderItem: (info: { item: InstantHit; index: number }) => ReactNode;
}

/** Small products side by side. */
export function ProductStrip({ row, products, numPerRow, renderItem }: ProductStripProps) {
  // Kept by this object, so two strips need different ones to scroll independently.
  const place = useKeptPlace(row);
  // An item is as wide as its tile plus the margin after it, hence `GAP` on top of the width.
  return (
    <OptimizedFlatList
      {...place}
      horizontal
      data={products}
      showsHorizontalScrollIndicator={false}
      initialItemWidth={stripTileSize(numPerRow).width + GAP}
      contentContainerStyle={styles.strip}
      renderItem={renderItem}
    />
  );
}

/**
 * 4 of padding and the tile's margin of 12 make 16 at the end.
 */
const styles = StyleSheet.create({
  // The last tile brings its own gap.
  strip: { paddingStart: 16, paddingEnd: 16 - GAP },
});
