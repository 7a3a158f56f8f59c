/*
 * Draws a server-described page as one list: the store's navigation first, then the rows made from
 * the extra sections and the page's own. `PageSearch` stands above the list and shares an animated
 * scroll offset with it, which the list's scroll handler writes. Visibility tracking is tied in at
 * two points, the list's viewability callbacks and a reference on each module. The daily
 * marketplace adds its sticky bars, and on its home page a video banner, each in an error boundary
 * of its own so that a failure there leaves the page standing.
 */
import { useEffect, useMemo, useRef } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { Recommendation } from "../../analytics/Recommendation";
import type { StaticPageData } from "../../catalog/CatalogPageData";
import { CompoundFlatList, type CompoundFlatListHandle, section } from "../../kit/CompoundFlatList";
import { ErrorBoundary } from "../../kit/ErrorBoundary";
import { ScreenView } from "../../kit/ScreenView";
import { EventEmitter } from "../../links/EventEmitter";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StoreNav } from "../../stores/StoreNav";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import type { CmsModuleItem, CmsSection } from "../CmsPage";
import { withActiveScreen } from "../IsActiveScreen";
import { lazyModule } from "../lazyModule";
import { Module } from "../Module";
import { keyOfRow, usePageRows } from "../useRows";
import { useVisibility } from "../useVisibility";
import { PageSearch } from "./PageSearch";
import { usePageView } from "./usePageView";

const DailyStickyBars = lazyModule(
  async () => (await import("../../../marketplaces/daily/DailyStickyBars")).DailyStickyBars,
);

export interface StaticPageProps {
  content: StaticPageData;
  /** Sections ahead of the page's own. */
  extraCmsData?: readonly CmsSection[];
  navigator: ScreenNavigator;
  isActiveScreen?: boolean;
  isHomeScreen?: boolean;
  isCategoriesScreen?: boolean;
  refreshing?: boolean;
  onRefresh?: () => void;
  onStoreTabPress?: (path: string) => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

const DailyVideoBanner = lazyModule(
  async () => (await import("../../../marketplaces/daily/first/home/DailyVideoBanner")).DailyVideoBanner,
);

const FADE = 300;
/**
 * One shared list as the default: a new `[]` on each render would make the memoized sections, and
 * all that is built from them, anew each time.
 */
const none: readonly CmsSection[] = [];

/**
 * Only the first render's `isFading` counts, as the ref keeps the value made then. A page that
 * does not fade starts at 1 and is animated from 1 to 1, which shows nothing.
 */
function useFade(isFading: boolean): Animated.Value {
  const fadeAnim = useRef(new Animated.Value(isFading ? 0 : 1)).current;
  useEffect(() => {
    const fade = Animated.timing(fadeAnim, { toValue: 1, duration: FADE, useNativeDriver: true });
    fade.start();
    // Ends a fade that is still running when the page goes away.
    return () => fade.stop();
  }, [fadeAnim]);
  return fadeAnim;
}

/** A page of modules, as the server describes it. */
export const StaticPage = withActiveScreen<StaticPageProps>(function StaticPage(props) {
  const { content, extraCmsData = none, navigator, isHomeScreen = false } = props;
  const { refreshing, onRefresh, onStoreTabPress, onScroll } = props;
  const { canonical_url: canonicalUrl, storeInfo, analytics } = content;
  const list = useRef<CompoundFlatListHandle>(null);
  // Kept in a ref so that one and the same value lives through all renders; a new one would lose
  // the position.
  const pageOffsetYAnimated = useRef(new Animated.Value(0)).current;
  const fadeAnim = useFade(Marketplace.isZarn() && isHomeScreen);
  const { handler, referenceOf } = useVisibility();
  usePageView(navigator, content);

  useEffect(() => {
    const subscription = EventEmitter.onScrollToTop(() => {
      // The event reaches each mounted page, including those under other screens, and only the one
      // in view is to move.
      if (navigator.screenIsCurrentlyVisible()) {
        list.current?.flatListRef?.scrollToOffset({ offset: 0, animated: true });
      }
    });
    return () => subscription.remove();
  }, [navigator]);

  // With two extra sections and three of the page's own there are five, the extra ones first.
  const sections = useMemo(() => [...extraCmsData, ...present(content.data)], [extraCmsData, content.data]);
  const rows = usePageRows(sections, sections.length);
  // Memoized so that the modules get the same object until the address or the kind of page
  // changes.
  const parentContext = useMemo(() => {
    const place = isHomeScreen ? "page_home" : Recommendation.EVENTS.PAGE_STATIC;
    return { canonicalUrl, pageName: place, plx: place };
  }, [canonicalUrl, isHomeScreen]);
  // The dependencies name what the render functions read from the props and hooks. One left out
  // would leave rows drawn with an old value, such as a former `onStoreTabPress`.
  const compoundData = useMemo(
    () => [
      section({
        renderItem: () => (
          <StoreNav storeInfo={storeInfo} onPressTab={onStoreTabPress} navigator={navigator} />
        ),
      }),
      section<CmsModuleItem>({
        data: rows,
        keyExtractor: keyOfRow,
        // Uses the index within the section, so the store's navigation ahead of it does not shift
        // the count: the first module has index 0. The reference is asked for under the same key
        // that the list uses for the row.
        renderItem: (item, _index, indexInSection) => (
          <Module
            ref={referenceOf(keyOfRow(item))}
            item={item}
            index={indexInSection}
            navigator={navigator}
            canonicalUrl={canonicalUrl}
            isHomeScreen={isHomeScreen}
            storeCode={storeInfo?.storeCode}
            analytics={analytics}
            parentContext={parentContext}
          />
        ),
      }),
    ],
    [
      rows,
      canonicalUrl,
      storeInfo,
      analytics,
      navigator,
      isHomeScreen,
      onStoreTabPress,
      referenceOf,
      parentContext,
    ],
  );

  // The fade covers the search bar as well as the list. The list's `key` is the number of
  // sections, so a change from five to six mounts it anew and its scroll position is lost, while a
  // refresh that brings the same number keeps the list.
  return (
    <Animated.View style={[styles.page, { opacity: fadeAnim }]}>
      <ScreenView offsetHeader={isHomeScreen ? "none" : "header"}>
        <PageSearch
          navigator={navigator}
          storeInfo={storeInfo}
          isHomeScreen={isHomeScreen}
          isCategoriesScreen={Boolean(props.isCategoriesScreen)}
          pageOffsetYAnimated={pageOffsetYAnimated}
        />
        <View style={styles.page}>
          <CompoundFlatList
            key={sections.length}
            ref={list}
            compoundData={compoundData}
            // The store's bar and the first row, whose picture is asked for while the others follow.
            initialNumToRender={2}
            estimatedItemSize={300}
            viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
            refreshing={refreshing}
            onRefresh={onRefresh}
            offsetHeader="none"
            onScroll={(event) => {
              onScroll?.(event);
              // Runs after the caller's own handler and passes the offset on to the store's search
              // bar.
              pageOffsetYAnimated.setValue(event.nativeEvent.contentOffset.y);
            }}
          />
          {isHomeScreen && Marketplace.isDaily() ? (
            <ErrorBoundary>
              <DailyVideoBanner navigator={navigator} />
            </ErrorBoundary>
          ) : null}
        </View>
        {Marketplace.isDaily() ? (
          <ErrorBoundary>
            <DailyStickyBars navigator={navigator} />
          </ErrorBoundary>
        ) : null}
      </ScreenView>
    </Animated.View>
  );
});

/**
 * Used both for the whole page and for the box around the list, so that the list gets the height
 * left under the search bar.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });
