/*
 * Lays out any outlet tile in a horizontal list inside the standard module frame. Callers give the
 * tile's width and a function that draws its content; the list adds the gap, keeps its scroll
 * place and reports outlets as they come into view.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { ModuleWrapper } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { useKeptPlace } from "../../../src/cms/useKeptPlace";
import { OptimizedFlatList } from "../../../src/kit/OptimizedFlatList";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { type Outlet, type OutletRow, trackOutlet } from "./OutletRow";

/**
 * The style `row` repeats this number in its end padding as text, so both have to change together.
 */
const GAP = 12;

interface OutletCarouselProps {
  inputs: ModuleInputs;
  /** Of a tile. */
  width: number;
  /**
   * Called for each tile drawn, inside a box that already has the width and the gap.
   */
  renderOutlet: (outlet: Outlet) => ReactNode;
}

/** Restaurants side by side, each reported once it has been seen. */
export function OutletCarousel({ inputs, width, renderOutlet }: OutletCarouselProps) {
  const { item, products, navigator, canonicalUrl, isHomeScreen, isInScreenBounds } = inputs;
  // An `outlets` list on the row wins even when it is empty; `products` is used only where the row
  // has none. The cast is unchecked.
  const outlets = (item as OutletRow).outlets ?? (products as readonly unknown[] as readonly Outlet[]);
  // Called before the early return, so that the hook also runs for an empty list.
  const place = useKeptPlace(item);
  if (outlets.length === 0) return null;
  return (
    <ModuleWrapper item={item} navigator={navigator} canonicalUrl={canonicalUrl} isHomeScreen={isHomeScreen}>
      <OptimizedFlatList
        {...place}
        horizontal
        data={outlets}
        showsHorizontalScrollIndicator={false}
        initialVisibleItems={2}
        initialItemWidth={width + GAP}
        isTrackable={isInScreenBounds}
        onItemTrackingChange={(isSeen, position) => {
          // The position may no longer exist if the list has become shorter, hence the test.
          // Repeated sightings are dropped in `trackOutlet`.
          const outlet = outlets[position];
          if (isSeen && outlet) trackOutlet(inputs, outlet, position);
        }}
        contentContainerStyle={styles.row}
        renderItem={({ item: outlet }) => (
          <View style={[styles.tile, { width }]}>{renderOutlet(outlet)}</View>
        )}
      />
    </ModuleWrapper>
  );
}

const styles = StyleSheet.create({
  // The last tile brings its own gap.
  row: { paddingStart: "$edgeSpacing", paddingEnd: "$edgeSpacing - 12" },
  tile: { marginEnd: GAP },
});
