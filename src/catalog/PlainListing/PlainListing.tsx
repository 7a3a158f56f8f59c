/*
 * Draws a catalog page as a grid of product boxes under a store bar, a title and a hit count, with
 * no filter controls of its own. The rows come from `useMoreHits`, which starts with the hits of
 * `catalog` and appends further pages when the list reports its end. The header reads `catalog`
 * directly, so its count is the listing's `nbHits` and not the number of rows loaded so far.
 * Refreshing and scroll tracking stay with the parent and only pass through.
 */
import { memo, useCallback } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import type { PageAnalytics } from "../../cms/CmsPage";
import { I18n } from "../../i18n/I18n";
import { EmptyView } from "../../kit/EmptyView";
import { FlatList } from "../../kit/FlatList";
import { type CatalogHit, ProductBox } from "../../kit/ProductBox";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { SearchBarButton } from "../../search/SearchBarButton";
import { StoreNav } from "../../stores/StoreNav";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { CatalogListing } from "../CatalogPageData";
import { useMoreHits } from "./useMoreHits";

export interface PlainListingProps {
  catalog: CatalogListing;
  navigator: ScreenNavigator;
  isHomeScreen?: boolean;
  /**
   * Takes the place of the analytics that came with `catalog`; those are used when it is left out.
   */
  analytics?: PageAnalytics;
  onStoreTabPress?: (path: string) => void;
  /**
   * The parent owns the refresh: no state is kept for it here.
   */
  refreshing?: boolean;
  onRefresh?: () => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/** Tiles, until the listing with its filters is there. */
export const PlainListing = memo(function PlainListing(props: PlainListingProps) {
  const { catalog, navigator, isHomeScreen = false, onStoreTabPress, onScroll } = props;
  const { storeInfo, nbHits, meta, canonical_url: canonicalUrl } = catalog;
  const { hits, loadMore } = useMoreHits(catalog);
  // Undefined without a store name, and then the search button is handed no placeholder either.
  const brand = storeInfo?.settings?.name;
  const columns = ThemeManager.metrics.productBoxNumPerRow();
  const storeCode = storeInfo?.storeCode;
  const analytics = props.analytics ?? catalog.analytics;
  // Kept between renders, so that appending hits doesn't hand the list a new function. Whatever it
  // reads from outside must stand among the dependencies, or boxes go on with an old value.
  const renderItem = useCallback(
    ({ item, index }: { item: CatalogHit; index: number }) => (
      <ProductBox
        item={item}
        navigator={navigator}
        storeCode={storeCode}
        analytics={analytics}
        parentContext={{ canonicalUrl, plx: "page_catalog", productIndex: index }}
      />
    ),
    [navigator, storeCode, analytics, canonicalUrl],
  );
  // The position is part of the key because pages are appended without removing repeats: offer
  // "A1" at 0 and again at 24 gets "A1-0" and "A1-24". The title gives way when there is a store,
  // and a count of 0 is left out.
  return (
    <ScreenView offsetHeader={isHomeScreen ? "none" : "header"}>
      {!isHomeScreen && !Marketplace.isMoney() && (
        <SearchBarButton
          navigator={navigator}
          placeholderText={brand && I18n.t("search_placeholder_store_page", { brand })}
          style={styles.search}
        />
      )}
      <FlatList
        data={hits}
        offsetHeader="none"
        numColumns={columns}
        columnWrapperStyle={styles.row}
        keyExtractor={(hit, index) => `${hit.offer_code ?? hit.sku}-${index}`}
        refreshing={props.refreshing}
        onRefresh={props.onRefresh}
        onScroll={onScroll}
        onEndReached={() => void loadMore()}
        ListHeaderComponent={
          <View>
            <StoreNav storeInfo={storeInfo} onPressTab={onStoreTabPress} navigator={navigator} />
            {meta?.title && !storeInfo ? (
              <Text allowFontScaling accessibilityRole="header" style={styles.title}>
                {meta.title}
              </Text>
            ) : null}
            {nbHits ? (
              <Text allowFontScaling style={styles.count}>
                {I18n.t("plain_listing_count", { count: nbHits })}
              </Text>
            ) : null}
          </View>
        }
        ListEmptyComponent={<EmptyView type={EmptyView.TYPES.SEARCH} />}
        renderItem={renderItem}
      />
    </ScreenView>
  );
});

const styles = StyleSheet.create({
  search: { marginHorizontal: "$edgeSpacing", marginVertical: 8 },
  title: {
    marginHorizontal: "$edgeSpacing",
    marginTop: 8,
    fontSize: 22,
    fontWeight: "bold",
    color: "$blackColor",
  },
  count: { marginHorizontal: "$edgeSpacing", marginBottom: 8, fontSize: 13, color: "$steelColor" },
  row: { justifyContent: "space-evenly", marginBottom: 20 },
});
