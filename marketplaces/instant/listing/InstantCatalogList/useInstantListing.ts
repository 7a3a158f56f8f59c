/*
 * Ties one InstantListingContent to a catalog screen and returns it with its current state. The
 * content is made once, opened when the screen mounts, and read through useSyncExternalStore, so a
 * change it announces renders the screen again. It acts on the screen through the callbacks it is
 * given: dispatch, a jump to the top of the list, and a page event for analytics. The shared
 * scroll-to-top event moves the same list, but only while this screen is visible.
 */
import { type RefObject, useEffect, useState, useSyncExternalStore } from "react";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import type { CatalogListProps } from "../../../../src/catalog/listing/CatalogList";
import type { CompoundFlatListHandle } from "../../../../src/kit/CompoundFlatList";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { useAppDispatch } from "../../../../src/store/AppHooks";
import { useLatest } from "../../../../src/utils/useLatest";
import type { InstantListing } from "../InstantListing";
import { InstantListingContent } from "../InstantListingContent";

type Origin = Pick<CatalogListProps, "searchQuery" | "userInput">;

function trackCatalogPage(answer: InstantListing, catalogId: string, { searchQuery, userInput }: Origin) {
  AnalyticsZAT.trackPage("catalog", {
    curl: answer.canonical_url,
    st: searchQuery,
    usi: userInput,
    hid: catalogId,
    nbh: answer.nbHits,
    pn: answer.search?.page,
    whCode: answer.whCode,
    sb: searchQuery && userInput ? "search" : "browse",
    plx: "page_catalog",
    ...answer.analytics,
  });
}

/** The content of an instant listing, for as long as its screen is there. */
export function useInstantListing(props: CatalogListProps, list: RefObject<CompoundFlatListHandle | null>) {
  const dispatch = useAppDispatch();
  const latest = useLatest(props);
  const scrollToTop = (animated: boolean) =>
    list.current?.flatListRef?.scrollToOffset({ offset: 0, animated });
  // The initialiser runs on the first render only, so a later `catalog` prop doesn't replace the
  // content. That is why onPage reads `latest.current`: props caught here would keep reporting the
  // first search.
  const [content] = useState(
    () =>
      new InstantListingContent(props.catalog, {
        dispatch,
        scrollToTop: () => scrollToTop(false),
        onPage: (answer, catalogId) => trackCatalogPage(answer, catalogId, latest.current),
      }),
  );
  // Whatever open() returns becomes the effect's cleanup.
  useEffect(() => content.open(), [content]);

  const { navigator } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list is always the one on the screen
  useEffect(() => {
    const subscription = EventEmitter.onScrollToTop(() => {
      if (navigator.screenIsCurrentlyVisible()) scrollToTop(true);
    });
    return () => subscription.remove();
  }, [navigator]);

  return { content, state: useSyncExternalStore(content.subscribe, content.getState) };
}
