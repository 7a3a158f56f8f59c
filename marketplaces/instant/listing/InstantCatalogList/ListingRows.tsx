/*
 * Draws the scrolling part of a listing as one list made of sections, which the screen state
 * decides: pills over a skeleton, an error view, a view for filters that match nothing, or pills
 * over the server's modules. It subscribes to content for its state and calls back into it for
 * filters, sorting, retries and further pages, and each change of state there redraws the list.
 * The scroll position leaves through the shared offset, or through the host's own handler on a
 * home screen.
 */
import { type Ref, useMemo, useState, useSyncExternalStore } from "react";
import { type Animated, type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { Recommendation } from "../../../../src/analytics/Recommendation";
import type { CatalogListProps } from "../../../../src/catalog/listing/CatalogList";
import type { CmsModuleItem } from "../../../../src/cms/CmsPage";
import { Module } from "../../../../src/cms/Module";
import { useVisibility } from "../../../../src/cms/useVisibility";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { CompoundFlatList, type CompoundFlatListHandle, section } from "../../../../src/kit/CompoundFlatList";
import { EmptyView } from "../../../../src/kit/EmptyView";
import { ScreenState } from "../../../../src/store/states";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { hasMembers } from "../../../../src/utils/hasMembers";
import { present } from "../../../../src/utils/present";
import { toAmount } from "../../../../src/utils/toAmount";
import { InstantDisplayTypes } from "../../instantConstants";
import { InstantCatalogFilterPills } from "../InstantCatalogFilterPills";
import type { InstantListingContent } from "../InstantListingContent";
import { InstantPLPSkeleton } from "../InstantPLPSkeleton";
import { InstantPostATCWrapper } from "../InstantPostATCWrapper";
import { styles } from "./styles";

interface Props {
  /**
   * Goes to the list, and is also read here to scroll to a row.
   */
  ref: Ref<CompoundFlatListHandle>;
  host: CatalogListProps;
  content: InstantListingContent;
  /** How far the list is scrolled. */
  offset: Animated.Value;
}

const { PAGE_CATALOG } = Recommendation.EVENTS;
const PILLS = "pills";

/** Fingers pull the list down. Whoever can't has a button, which shows once it is reached. */
function KeyboardRetry({ onPress }: { onPress: () => void }) {
  // Focus changes just the style. The button stays mounted while unreached, as otherwise a
  // keyboard could never get to it.
  const [isReached, setReached] = useState(false);
  return (
    <Button
      title={I18n.t("retry")}
      onPress={onPress}
      onFocus={() => setReached(true)}
      onBlur={() => setReached(false)}
      style={[styles.retry, !isReached && styles.unreached]}
    />
  );
}

/** The pills, and beneath them the server's rows or what stands in their place. */
export function ListingRows({ ref, host, content, offset }: Props) {
  const { navigator, isHomeScreen = false, context } = host;
  // These methods are handed over detached, as are show, sortBy, refresh and resume below, so they
  // have to work without being called on content.
  const state = useSyncExternalStore(content.subscribe, content.getState);
  const { catalog, cms, screenState, loadType, initialSearch, catalogId, generation } = state;
  const { canonical_url: canonicalUrl, bgColor, displayType, nbHits = 0 } = catalog;
  const selectedFiltersCount = catalog.filterAttributesSelectedCount ?? 0;
  const { handler, referenceOf } = useVisibility();
  // Keeps one object between renders, so the rows get a new context just when the URL or the
  // catalog id changes.
  const parentContext = useMemo(
    () => ({
      canonicalUrl,
      previousHitId: `catalog:${catalogId}`,
      plx: PAGE_CATALOG,
      pageName: PAGE_CATALOG,
    }),
    [canonicalUrl, catalogId],
  );

  const { screenWidth, instantCategorySidebarWidth } = ThemeManager.metrics;
  // The same test by which InstantCatalogList picks the side bar's pills: not empty and not
  // sticky. The two must agree, or the rows would be measured for a bar that isn't there.
  const hasSideBar = present(catalog.navPills)
    .filter(hasMembers)
    .some(({ isSticky }) => !isSticky);
  // What is left for a row. On a screen 390 wide with a side bar of 80, that is 390 - 12 - 80 =
  // 298; a home screen without a bar keeps the full 390.
  const width = screenWidth() - (isHomeScreen ? 0 : 12) - (hasSideBar ? instantCategorySidebarWidth() : 0);
  const ground = bgColor || ThemeManager.colors.borderColor();
  // Holds one section, or none on a home screen. The row keys and the sticky header below rely on
  // that length.
  const pills = isHomeScreen
    ? []
    : [
        section({
          keyExtractor: () => PILLS,
          // A filter screen returns a finished listing, which content.show takes as it is, while a
          // quick pill has to load its search and does so without replacing the side bar. The
          // background turns from the listing's colour to white over the first 5 points of
          // scrolling.
          renderItem: () => (
            <InstantCatalogFilterPills
              navigator={navigator}
              filterAttributes={catalog.filterAttributes}
              sortAttributes={catalog.sortAttributes}
              customPills={catalog.customPills}
              search={content.chosenSearch()}
              initialSearch={initialSearch}
              nbHits={nbHits}
              selectedFiltersCount={selectedFiltersCount}
              onApplyFilter={content.show}
              onApplySort={content.sortBy}
              onQuickPillPress={(search, onDone) =>
                void content.loadCatalog(search, onDone, { loadType: "content" })
              }
              style={{
                backgroundColor: offset.interpolate({
                  inputRange: [0, 5],
                  outputRange: [bgColor || "#edeef2", "#FFFFFF"],
                  extrapolate: "clamp",
                }),
              }}
            />
          ),
        }),
      ];

  const getMainContent = () => {
    // A fullscreen load isn't handled here, because InstantCatalogList then shows a skeleton in
    // place of this whole component.
    if (screenState === ScreenState.LOADING && loadType === "content") {
      const skeleton = () => <InstantPLPSkeleton bgColor={bgColor} sidebarVisible={hasSideBar} />;
      return [...pills, section({ keyExtractor: () => "skeleton", renderItem: skeleton })];
    }
    // The pills are left out here, so a retry or another shelf is the way on.
    if (screenState === ScreenState.ERROR) {
      return [
        section({
          renderItem: () => (
            <EmptyView
              title={I18n.t("empty_view_error_title")}
              message={I18n.t("empty_view_error_message")}
              image={ThemeManager.images.emptyError}
              renderChildren={() => <KeyboardRetry onPress={content.refresh} />}
              style={styles.empty}
            />
          ),
        }),
      ];
    }
    // Needs a finished load, no hits and a selected filter. Without a filter there is nothing to
    // clear, so an empty listing falls through to the ordinary rows and keeps its pills.
    if (screenState === ScreenState.SUCCESS && toAmount(nbHits) === 0 && selectedFiltersCount > 0) {
      return [
        section({
          renderItem: () => (
            <EmptyView
              type={EmptyView.TYPES.SEARCH}
              title={I18n.t("no_results_found")}
              message={I18n.t("instant_filters_retry")}
              buttonText={I18n.t("instant_clear_filters")}
              buttonAction={() => void content.loadCatalog(initialSearch, undefined, { loadType: "content" })}
              style={styles.empty}
            />
          ),
        }),
      ];
    }
    // A ref may also be a function or null, neither of which can be scrolled; the call then does
    // nothing.
    const scrollToRow = (index: number, extraOffsetOnThisScroll: number) => {
      if (ref && "current" in ref) ref.current?.scrollToItemKey(String(index), { extraOffsetOnThisScroll });
    };
    return [
      ...pills,
      section<CmsModuleItem>({
        data: cms,
        // The index given here counts the pills' section too, so its length is taken off: with
        // pills the first row comes as 1 and gets the key "0", and on a home screen it comes as 0
        // and also gets "0". scrollToRow looks rows up by these keys.
        keyExtractor: (_item, index) => String(index - pills.length),
        // The third argument is the number by which a row is known elsewhere: its visibility
        // reference, its analytics entry and the wrapper for what goes with an added product all
        // use it.
        renderItem: (item, _index, index) => (
          <View style={isHomeScreen ? null : styles.row}>
            <Module
              ref={referenceOf(String(index))}
              navigator={navigator}
              item={item}
              index={index}
              canonicalUrl={canonicalUrl}
              isHomeScreen={isHomeScreen}
              context={context}
              displayType={hasSideBar ? InstantDisplayTypes.SIDEBAR : displayType}
              screenWidth={width}
              isCardStyle={!isHomeScreen}
              parentContext={parentContext}
              analytics={state.analytics[index]}
            />
            <InstantPostATCWrapper
              navigator={navigator}
              index={index}
              canonicalUrl={canonicalUrl}
              catalogId={catalogId}
              parentContext={parentContext}
              onRender={scrollToRow}
            />
          </View>
        ),
      }),
    ];
  };

  // On a home screen the shared offset is left untouched, so what follows it, such as the floating
  // button, doesn't react to scrolling there.
  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isHomeScreen) host.onScroll?.(event);
    else offset.setValue(event.nativeEvent.contentOffset.y);
  };
  const mainContent = getMainContent();
  // Compares the section object itself, which is first just where getMainContent spread the pills
  // in. The error and no-results views have no header, and without this check they would stick to
  // the top themselves.
  const arePillsFirst = pills.length > 0 && mainContent[0] === pills[0];
  // A new generation changes the key, so React builds the list afresh and the old scroll position
  // and row state are dropped.
  return (
    <CompoundFlatList
      key={generation}
      ref={ref}
      compoundData={mainContent}
      offsetHeader="none"
      style={[styles.list, { backgroundColor: ground }]}
      contentContainerStyle={styles.rows}
      stickyHeaderIndices={arePillsFirst ? [0] : undefined}
      initialNumToRender={6}
      estimatedItemSize={230}
      viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
      extraData={state.isLoadingPage}
      onScroll={onScroll}
      scrollEventThrottle={16}
      onEndReached={() => void content.loadNextPage()}
      onEndReachedThreshold={0.5}
      onTouchStart={content.resume}
      refreshing={screenState === ScreenState.REFRESHING}
      onRefresh={content.refresh}
    />
  );
}
