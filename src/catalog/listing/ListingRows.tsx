/*
 * Puts a whole listing into one CompoundFlatList. The listing state is cut into rows of tiles and
 * filter cards, and these become one section among those for the store's header, quick filters and
 * page modules. Values shared by the rows are gathered in memoized objects, since a new object
 * would make the memoized rows draw again. Pulling down, nearing the end and touching the list go
 * to the content, which changes the state; scrolling goes to both scroll handlers and the animated
 * offset.
 */
import { type Ref, useMemo } from "react";
import type { Animated, NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { Recommendation } from "../../analytics/Recommendation";
import type { CmsModuleItem } from "../../cms/CmsPage";
import { Module } from "../../cms/Module";
import type { PageContext } from "../../cms/moduleTable";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { useVisibility } from "../../cms/useVisibility";
import { CompoundFlatList, type CompoundFlatListHandle, section } from "../../kit/CompoundFlatList";
import { Marketplace } from "../../marketplace/Marketplace";
import { useAppSelector } from "../../store/AppHooks";
import { StoreNav } from "../../stores/StoreNav";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { HybridPLP } from "../HybridPLP";
import type { CatalogListProps } from "./CatalogList";
import { FilterCardRow } from "./FilterCardRow";
import { ListingHeader } from "./ListingHeader";
import { ListingRow } from "./ListingRow";
import {
  getProductBoxRows,
  getProductBoxRowsAndFilters,
  isFilterRow,
  type ListingRow as Row,
  tilesOf,
} from "./listingRows";
import type { ListingState } from "./listingState";
import { type Listing, useListingState } from "./useListing";

interface Props {
  ref?: Ref<CompoundFlatListHandle>;
  host: CatalogListProps;
  listing: Listing;
  /**
   * Set here to the vertical offset at each scroll event; the list itself never reads it.
   */
  pageOffsetYAnimated: Animated.Value;
  /** Room for the header that slides away above. */
  offsetTop?: number;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

const { PAGE_CATALOG } = Recommendation.EVENTS;
const styles = StyleSheet.create({
  tilesFirst: { paddingTop: 12 },
  /** The customer's meals, or their basket, lie over the end of the list. */
  aboveOrders: { paddingBottom: 58 },
  aboveCart: { paddingBottom: 70 },
});

/** How many rows are drawn at once, and how much of the screen one takes until it is measured. */
const FIRST_ROWS = 6;
/**
 * On a screen 800 high a row is estimated at 800 / 2.5 = 320.
 */
const ROW_SHARE = 1 / 2.5;

/**
 * Cuts the state into what the list draws. Tiles are first grouped into rows, and only then are
 * the filter cards put in, so both steps must get the same perRow. Switching the layout changes
 * perRow and so cuts all rows again.
 */
function useListingRows({ hits, mpHits, midRollFilters, facets, inlineCms, isLayoutList }: ListingState) {
  const perRow = isLayoutList ? 1 : ThemeManager.metrics.productBoxNumPerRow();
  const rows = useMemo(
    () =>
      getProductBoxRowsAndFilters(
        getProductBoxRows(tilesOf(hits, mpHits), perRow),
        midRollFilters,
        facets,
        perRow,
      ),
    [hits, mpHits, perRow, midRollFilters, facets],
  );
  // What a module remembers hangs on its record.
  const inline = useMemo(
    () =>
      new Map(
        Object.entries(inlineCms).map(([row, sections]) => [
          Number(row),
          StaticPageUtil.getFlatModules(present(sections))[0],
        ]),
      ),
    [inlineCms],
  );
  // The keys of inlineCms are text, as object keys are, and rows are looked up by number: "3" has
  // to become 3 or the Map would not find it. Only the first flat module of each entry is kept.
  return { rows, inline, perRow };
}

/** The one list of a listing: the store's header, page modules, tiles and filter cards. */
export function ListingRows({ ref, host, listing, pageOffsetYAnimated, ...hidable }: Props) {
  const { navigator, isHomeScreen, context, onStoreTabPress } = host;
  const { content, tracker } = listing;
  const state = useListingState(listing);
  const { canonicalUrl, hitId, isLayoutList, cms, bottomCms, analyticsDataList, quickFilters } = state;
  const search = content.chosenSearch();
  const { storeInfo } = content.initialData;
  const { storeCode } = storeInfo ?? {};
  const abTests = useAppSelector(({ settings }) => settings.abTests);
  const { handler, referenceOf } = useVisibility();
  const { rows, inline, perRow } = useListingRows(state);

  // Rows and tiles compare this object by identity. Every value in it must also be in the
  // dependency list, or tiles would go on drawing with an old one.
  const frame = useMemo(
    () => ({
      navigator,
      canonicalUrl,
      storeCode,
      hitId,
      content,
      tracker,
      abTests,
      isLayoutList,
      perRow,
    }),
    [navigator, canonicalUrl, storeCode, hitId, content, tracker, abTests, isLayoutList, perRow],
  );
  // Only the first entry of the analytics data goes in, so entries added behind it do not by
  // themselves make a new page object and redraw the modules.
  const page = useMemo<PageContext>(
    () => ({
      navigator,
      canonicalUrl,
      storeCode,
      isHomeScreen,
      context,
      parentContext: {
        canonicalUrl,
        previousHitId: `catalog:${hitId}`,
        plx: PAGE_CATALOG,
        pageName: PAGE_CATALOG,
      },
      analytics: analyticsDataList[0],
    }),
    [navigator, canonicalUrl, storeCode, isHomeScreen, context, hitId, analyticsDataList[0]],
  );

  // The sections are kept between renders, so a change of state that touches none of the
  // dependencies, such as isRefreshing, leaves them alone. A value newly used in a renderItem
  // below has to join the list at the end.
  const compoundData = useMemo(() => {
    const modules = (data: readonly CmsModuleItem[]) =>
      section<CmsModuleItem>({
        data,
        renderItem: (item, index) => (
          <Module {...page} ref={referenceOf(String(index))} item={item} index={index} />
        ),
      });
    return [
      section({
        renderItem: () => (
          <StoreNav storeInfo={storeInfo} onPressTab={onStoreTabPress} navigator={navigator} />
        ),
      }),
      section({
        data: abTests.hplp_fashion?.config?.enabled === 1 && quickFilters.length > 0 ? ["quick filters"] : [],
        // The text in the data only makes the section one item long; it is not read here. Without
        // quick filters, or with the test not set to 1, the section has no item.
        renderItem: () => (
          <HybridPLP
            canonicalUrl={canonicalUrl}
            quickFilters={quickFilters}
            search={search}
            refetchCatalogData={content.getCatalogData}
            trackHplpItem={(item) => tracker.promotions.track(item)}
          />
        ),
      }),
      // On a store's pages the way into search lies over its picture.
      section({
        data: storeInfo ? ["header"] : [],
        // The header reads the state through its own useListingState, so titles, counts and facets
        // need not be among the dependencies here.
        renderItem: () => <ListingHeader listing={listing} navigator={navigator} />,
      }),
      modules(cms),
      section<Row>({
        data: rows,
        renderItem: (row, index) => {
          // Filter cards and tile rows share one section, so the kind has to be settled before
          // rowIndex and rowData can be used.
          if (isFilterRow(row)) return <FilterCardRow row={row} index={index} frame={frame} />;
          // Looked up by the row's own rowIndex and not by the index from the list, since filter
          // cards take up indexes there too.
          const module = inline.get(row.rowIndex);
          // A row without a module gets no page either, so a new page object alone does not redraw
          // it.
          return (
            <ListingRow
              ref={referenceOf(String(index))}
              row={row}
              frame={frame}
              inline={module}
              page={module && page}
            />
          );
        },
      }),
      modules(bottomCms),
    ];
  }, [
    page,
    frame,
    abTests,
    quickFilters,
    search,
    canonicalUrl,
    content,
    tracker,
    cms,
    rows,
    inline,
    bottomCms,
    storeInfo,
    onStoreTabPress,
    listing,
    navigator,
    referenceOf,
  ]);

  // The padding is for tiles that would otherwise touch the top. A store's header or a page module
  // already stands above them.
  const room = storeInfo || cms.length > 0 ? undefined : styles.tilesFirst;
  return (
    <CompoundFlatList
      {...hidable}
      ref={ref}
      compoundData={compoundData}
      initialNumToRender={FIRST_ROWS}
      estimatedItemSize={ThemeManager.metrics.screenHeight() * ROW_SHARE}
      offsetHeader="none"
      contentContainerStyle={[
        room,
        Marketplace.isFood() && isHomeScreen && styles.aboveOrders,
        Marketplace.isGrocery() && styles.aboveCart,
      ]}
      viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
      scrollEnabled={!state.disableScrolling}
      refreshing={state.isRefreshing}
      onRefresh={content.refreshData}
      onEndReached={() => void content.loadNextPage()}
      onEndReachedThreshold={0.5}
      // Who is at the end already doesn't reach it again.
      onTouchStart={content.resume}
      onScroll={(event) => {
        // The spread of hidable carries this handler as well, but the onScroll given here replaces
        // it, so it has to be called by hand.
        hidable.onScroll?.(event);
        host.onScroll?.(event);
        pageOffsetYAnimated.setValue(event.nativeEvent.contentOffset.y);
      }}
    />
  );
}
