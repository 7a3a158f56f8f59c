/*
 * Builds one scrolling list out of up to three parts: an optional header, the CMS rows and the
 * products in rows of two. `useVisibility` ties the rows to the list's viewability callbacks
 * through refs, and a product row that comes into view reports its items to `products.onSeen`.
 * Reaching the end asks `products.pages` for the next page, and the same object feeds the footer.
 * Without `products` there are no product rows, no footer and nothing to load.
 */
import { type ComponentProps, type ReactNode, type Ref, useImperativeHandle, useMemo } from "react";
import { View } from "react-native";
import type { CmsModuleItem, CmsPage } from "../../cms/CmsPage";
import { Module } from "../../cms/Module";
import { keyOfRow, usePageRows } from "../../cms/useRows";
import { useVisibility } from "../../cms/useVisibility";
import { CompoundFlatList, section } from "../../kit/CompoundFlatList";
import { NextPage } from "../../kit/NextPage";
import type { CatalogHit } from "../../kit/ProductBox";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";

/**
 * Pairing and the index given to `onSeen` both count with this, but the tile width in the styles
 * is worked out for two columns by hand, so the two have to change together.
 */
const COLUMNS = 2;

interface Products {
  items: readonly CatalogHit[];
  drawTile: (item: CatalogHit) => ReactNode;
  /**
   * `index` is the place among all products, counted from 0, not the place within a row.
   */
  onSeen?: (item: CatalogHit, index: number) => void;
  pages: ComponentProps<typeof NextPage>["pages"];
}

interface WishlistPageProps {
  navigator: ScreenNavigator;
  renderHeader?: () => ReactNode;
  /** Rows that the server puts between the header and the products. */
  cms?: CmsPage | null;
  canonicalUrl?: string;
  products?: Products;
  spaceBelow?: number;
}

/** What the screens of wishlists scroll: a header, rows of the server, and products two by two. */
export function WishlistPage(props: WishlistPageProps) {
  const { navigator, renderHeader, cms, canonicalUrl, products, spaceBelow } = props;
  const { handler, referenceOf } = useVisibility();
  const rows = usePageRows(cms?.data);
  // Pairs are cut anew when the `items` array is another one, so a caller that builds a fresh
  // array on each render loses the memo.
  const pairs = useMemo(() => inPairs(products?.items ?? []), [products?.items]);
  return (
    <CompoundFlatList
      offsetHeader="none"
      contentContainerStyle={{ paddingBottom: spaceBelow }}
      viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
      onEndReached={() => void products?.pages.loadNextPage()}
      onEndReachedThreshold={0.9}
      ListFooterComponent={products && <NextPage pages={products.pages} />}
      compoundData={[
        ...(renderHeader ? [{ renderItem: renderHeader }] : []),
        section<CmsModuleItem>({
          data: rows,
          keyExtractor: keyOfRow,
          renderItem: (item, _index, indexInSection) => (
            <Module
              ref={referenceOf(keyOfRow(item))}
              item={item}
              index={indexInSection}
              navigator={navigator}
              canonicalUrl={canonicalUrl}
              isActiveScreen
            />
          ),
        }),
        section<readonly CatalogHit[]>({
          data: pairs,
          // The ref goes by `index`, while the place of a product goes by `indexInSection`, so
          // that header and CMS rows don't shift it. The second tile of the third pair is 2 * 2 +
          // 1 = 5.
          renderItem: (items, index, indexInSection) => (
            <Pair
              ref={referenceOf(String(index))}
              items={items}
              drawTile={products?.drawTile}
              onSeen={(item, place) => products?.onSeen?.(item, COLUMNS * indexInSection + place)}
            />
          ),
        }),
      ]}
    />
  );
}

/**
 * Five items make ceil(5 / 2) = 3 rows, cut at 0 to 2, 2 to 4 and 4 to 6. `slice` stops at the end
 * of the array, so the last row holds a single item. No items make no rows.
 */
const inPairs = (items: readonly CatalogHit[]) =>
  Array.from({ length: Math.ceil(items.length / COLUMNS) }, (_, row) =>
    items.slice(COLUMNS * row, COLUMNS * (row + 1)),
  );

interface PairProps extends Pick<Partial<Products>, "drawTile" | "onSeen"> {
  ref: Ref<ViewableRow>;
  items: readonly CatalogHit[];
}

function Pair({ ref, items, drawTile, onSeen }: PairProps) {
  // Without a dependency list the handle is renewed on each render, so it reports the current
  // `items` through the current `onSeen`.
  useImperativeHandle(ref, () => ({
    onTrackingChange: (isSeen) => {
      // Going out of view is not reported. Coming into view reports each item of the row, so a row
      // that is scrolled back to can report again.
      if (!isSeen) return;
      for (const [place, item] of items.entries()) onSeen?.(item, place);
    },
  }));
  return (
    <View style={styles.pair}>
      {items.map((item, place) => (
        <View key={item.offer_code ?? place} style={styles.tile}>
          {drawTile?.(item)}
        </View>
      ))}
    </View>
  );
}

/**
 * Two tiles, the gap and both side paddings fill the screen exactly: with a margin m, 2 * (screen
 * / 2 - 1.5m) + m + 2m is the screen's width. Another gap or padding needs another tile width.
 */
const styles = StyleSheet.create({
  pair: {
    flexDirection: "row",
    gap: "$productBoxVerticalMargin",
    marginBottom: 24,
    paddingHorizontal: "$productBoxVerticalMargin",
  },
  tile: { width: "$screenWidth / 2 - 1.5 * $productBoxVerticalMargin" },
});
