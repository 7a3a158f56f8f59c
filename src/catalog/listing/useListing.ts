/*
 * Joins a listing's content, its tracking and the customer's actions into one object that is made
 * once per mounted component. The object reads props through a ref, so its callbacks see the
 * newest ones without being made again. useListing ties it to navigation, app and scroll events,
 * while useListingState lets a component render from the content's state. The screens opened here
 * come back in one of two ways: with a finished answer, which onApplyFilter places, or with a
 * choice or changed search, which getCatalogData is asked to load.
 */
import { type RefObject, useEffect, useState, useSyncExternalStore } from "react";
import { AppState } from "react-native";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Recommendation } from "../../analytics/Recommendation";
import { shareAddress } from "../../device/shareAddress";
import type { CompoundFlatListHandle } from "../../kit/CompoundFlatList";
import { EventEmitter } from "../../links/EventEmitter";
import { Marketplace } from "../../marketplace/Marketplace";
import { useLaterVisits } from "../../navigation/laterVisits";
import { useLatest } from "../../utils/useLatest";
import type { CatalogListing } from "../CatalogPageData";
import { getSortOptions, type SortOption, sortIdOf, sortOf } from "../sortOptions";
import type { CatalogListProps } from "./CatalogList";
import { ListingContent } from "./ListingContent";
import { ListingTracker } from "./ListingTracker";
import type { ListingState } from "./listingState";
import { shareLink } from "./shareLink";

/** The content of a listing and all that the customer can do with it. */
export function useListing(props: CatalogListProps, list: RefObject<CompoundFlatListHandle | null>): Listing {
  const latest = useLatest(props);
  // The initializer runs on the first render only, so it is given the ref and not the props, which
  // would stay those of that first render.
  const [listing] = useState(() => createListing(latest, list));
  const { content, tracker } = listing;

  // Runs after the first render too, with the catalog that the content was made from, and again
  // whenever another catalog comes in by the props.
  useEffect(() => content.complete(props.catalog), [content, props.catalog]);

  const { navigator, isHomeScreen } = props;
  // By then "Get it Tue" is another day. Who comes back on the same one goes on where they were.
  useLaterVisits(navigator, content.refreshData, Number.POSITIVE_INFINITY);
  // Everything in the list has a remove method, whichever source it comes from, so one loop can
  // end them all. A new subscription belongs in this list, or it would outlive the screen.
  useEffect(() => {
    const subscriptions = [
      navigator.onAppear(() => tracker.track()),
      EventEmitter.onScrollToTop(() => {
        // The event doesn't say which listing it is meant for, so one that is mounted but hidden
        // has to ignore it and keep its place.
        if (navigator.screenIsCurrentlyVisible()) listing.scrollToTop(true);
      }),
      AppState.addEventListener("change", (appState) => {
        // Other changes, such as going to the background, pass by, and so does a return to the app
        // while another screen covers this one.
        if (appState === "active" && navigator.screenIsCurrentlyVisible()) content.resume();
      }),
      ...(Marketplace.isFood() && isHomeScreen
        ? [EventEmitter.onOpenFoodHomeScreenFilters(listing.goToFilter)]
        : []),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigator, isHomeScreen, content, tracker, listing]);

  return listing;
}

/**
 * Both functions are handed over without their object, so they must work without `this`. getState
 * has to return the same object until something changes, because React takes a new one for a
 * change and renders again.
 */
export const useListingState = ({ content }: Listing): ListingState =>
  useSyncExternalStore(content.subscribe, content.getState);

export type Listing = ReturnType<typeof createListing>;

function createListing(props: RefObject<CatalogListProps>, list: RefObject<CompoundFlatListHandle | null>) {
  // Does nothing while the list isn't mounted. It jumps unless told to animate, as the
  // scroll-to-top event does.
  const scrollToTop = (animated = false) =>
    list.current?.flatListRef?.scrollToOffset({ offset: 0, animated });

  const content = new ListingContent(props.current.catalog, () => ({
    isImageSearch: props.current.isImageSearch,
    scrollToTop,
    // The tracker is made below, out of this very content. These callbacks may name it already,
    // but they must not run before that line has: until then, reading it throws.
    onReplaced: (answer) => tracker.trackReplaced(answer),
    onNextPage: (answer) => tracker.zudTrack(answer),
  }));
  const tracker = new ListingTracker(content, () => props.current);
  // Kept as a function and called at each tap, so that a screen opens with the search as it stands
  // at that moment.
  const search = content.chosenSearch;

  // Puts the outcome of a filter screen in its place. A reset restores the content on any screen,
  // and a listing that isn't the home screen shows the answer itself. Only filters applied on the
  // home screen open a new screen, which leaves the home content beneath it untouched.
  const onApplyFilter = (answer: CatalogListing, isReset: boolean) => {
    const { isHomeScreen, navigator } = props.current;
    if (!isHomeScreen || isReset) {
      // The whole answer of a home page may have come since the filters were opened.
      if (isReset) content.reset();
      else content.show(answer);
      return;
    }
    // The path is for a later reload; the answer itself is at hand.
    const data = { ...answer, type: "catalog" } as const;
    void navigator.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: { data, unstructured: answer.canonical_url },
    });
  };

  const goToSort = () => {
    Analytics.trackTouch({ eventAction: "touch_sort" });
    AnalyticsZAT.track("sort_click");
    // A search without a sort gives an undefined id here, so no option is marked as selected.
    void props.current.navigator.showOverlay({
      screen: "zarn.ListingOverlayScreen",
      passProps: {
        list: getSortOptions(),
        itemIdKey: "id",
        itemTextKey: "name",
        selectedItem: { id: sortIdOf(search().sort) },
        isOverlay: true,
        overlayHeight: 330,
        onSelect: (option: SortOption) => {
          AnalyticsZAT.track("sort_click_selected", {
            sort_value: option.id === "popularity" ? option.id : option.name,
          });
          // The search is asked for again here, since it may have changed while the overlay was
          // open. Only the sort is replaced: choosing price_desc puts in by "price" and dir "desc"
          // and leaves the filters alone.
          void content.getCatalogData({ ...search(), sort: sortOf(option) });
        },
      },
    });
  };

  const goToFilter = () => {
    Analytics.trackTouch({ eventAction: "touch_filter" });
    AnalyticsZAT.track("filter_click");
    if (Marketplace.isFood()) AnalyticsZAT.track("filter_clicked");
    // Facets, counts and address are taken from one state, so they belong to the same answer. The
    // screen gets them as they were at the tap.
    const { facets, searchOptions, navPills, nbHits, canonicalUrl } = content.state;
    void props.current.navigator.showModal({
      screen: "zarn.FiltersScreen",
      passProps: {
        search: search(),
        facets,
        searchOptions,
        navPills,
        nbHits,
        initialData: content.initialData,
        canonicalUrl,
        onApplyFilter,
        isImageSearch: props.current.isImageSearch,
      },
    });
  };

  const goToGroceryFilter = () =>
    void props.current.navigator.showOverlay({
      screen: "zarn.GroceryFiltersScreen",
      passProps: {
        search: search(),
        facets: content.state.facets,
        initialData: content.initialData,
        onApplyFilter,
      },
    });

  const handleExpressFilterPress = (filterBtnOffset: number) => {
    const { facets, canonicalUrl } = content.state;
    AnalyticsZAT.track("navpill_dropdown_clicked", { code: "fast_delivery", curl: canonicalUrl });
    void props.current.navigator.showOverlay({
      screen: "zarn.FiltersFloatingOverlayScreen",
      passProps: {
        search: search(),
        facets,
        canonicalUrl,
        filterBtnOffset,
        // This overlay hands back a search and not an answer, so the loading is done here and the
        // result stays in this listing, even on the home screen.
        onClose: (changed) => void content.getCatalogData(changed),
      },
    });
  };

  const onShare = () => {
    // Without a canonical address the link leads to the root of the shop in the selected language.
    // The report gets the same full link as the recipient, campaign mark included.
    const url = shareLink(content.state.canonicalUrl);
    AnalyticsZAT.track("share_click", { pn: Recommendation.EVENTS.PAGE_CATALOG, url });
    shareAddress(url);
  };

  return {
    content,
    tracker,
    scrollToTop,
    goToSort,
    goToFilter,
    goToGroceryFilter,
    handleExpressFilterPress,
    onShare,
  };
}
