/*
 * Lays a row's products in a horizontal list, each framed to a share of the screen's width and
 * drawn by the component the caller passes. Tracking props go straight on to the list.
 */
import { type ComponentType, useCallback } from "react";
import { View } from "react-native";
import { OptimizedFlatList } from "../../../kit/OptimizedFlatList";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { LinkContext } from "../../moduleTable";
import { useKeptPlace } from "../../useKeptPlace";
import type { AdProductProps } from "./AdProductItem";
import type { AdProduct, AdProductsRow } from "./records";

interface Props extends LinkContext {
  row: AdProductsRow;
  /** What a product is drawn with, and its part of the screen's width. */
  Item: ComponentType<AdProductProps>;
  share: number;
  isTrackable?: boolean;
  onItemTrackingChange?: (isSeen: boolean, index: number) => void;
}

/** Advertised products side by side. */
export function AdProductsStrip({ row, Item, share, navigator, canonicalUrl, analytics, ...list }: Props) {
  const place = useKeptPlace(row);
  // The frame and initialItemWidth need the same number: a share of 0.8 on a screen 360 wide gives
  // 288 for both, which leaves 72 for the next product.
  const width = share * ThemeManager.metrics.screenWidth();
  // Kept between renders, so the list gets the same function until something an item is drawn from
  // changes.
  const renderItem = useCallback(
    ({ item }: { item: AdProduct }) => (
      <View style={{ width }}>
        <Item product={item} navigator={navigator} canonicalUrl={canonicalUrl} analytics={analytics} />
      </View>
    ),
    [Item, width, navigator, canonicalUrl, analytics],
  );
  return (
    <OptimizedFlatList
      {...list}
      {...place}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={row.products ?? []}
      initialVisibleItems={2}
      initialItemWidth={width}
      renderItem={renderItem}
    />
  );
}
