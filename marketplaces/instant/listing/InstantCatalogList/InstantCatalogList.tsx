/*
 * Lays out the instant listing: a search row on top, then the side bar beside the rows, with a
 * floating button and a page loader after them. The state comes from useInstantListing. A choice
 * in the header or side bar becomes a search for content.loadCatalog, and the changed state then
 * redraws the screen. One scroll offset is shared: ListingRows writes it, while the shade and the
 * floating button follow it.
 */
import { useRef } from "react";
import { Animated, View } from "react-native";
import type { CatalogListProps } from "../../../../src/catalog/listing/CatalogList";
import { withActiveScreen } from "../../../../src/cms/IsActiveScreen";
import { I18n } from "../../../../src/i18n/I18n";
import type { CompoundFlatListHandle } from "../../../../src/kit/CompoundFlatList";
import { Loader } from "../../../../src/kit/Loader";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { ScreenState } from "../../../../src/store/states";
import { hasMembers } from "../../../../src/utils/hasMembers";
import { present } from "../../../../src/utils/present";
import { InstantCategoryHeaderButton } from "../InstantCategoryHeaderButton";
import { InstantCategorySidebar } from "../InstantCategorySidebar";
import type { OnLoadDone } from "../InstantListingContent";
import { InstantPLPSkeleton } from "../InstantPLPSkeleton";
import { InstantSearchBarButton } from "../InstantSearchBarButton";
import { ListingFloatingButton } from "./ListingFloatingButton";
import { ListingRows } from "./ListingRows";
import { styles } from "./styles";
import { useInstantListing } from "./useInstantListing";

type Search = Parameters<ReturnType<typeof useInstantListing>["content"]["loadCatalog"]>[0];

/** Products by the row, with the shelves next door beside them and pills above that narrow them down. */
export const InstantCatalogList = withActiveScreen<CatalogListProps>(function InstantCatalogList(props) {
  const { navigator, isHomeScreen = false, searchQuery = "" } = props;
  // The hook and ListingRows share this handle; ListingRows attaches it to the actual list.
  const list = useRef<CompoundFlatListHandle>(null);
  // Held in a ref so that the same value lives through every render. A new one would cut off the
  // listeners and interpolations tied to it.
  const offset = useRef(new Animated.Value(0)).current;
  const { content, state } = useInstantListing(props, list);
  const { catalog, screenState, loadType } = state;
  const { canonical_url: canonicalUrl, facets, bgColor } = catalog;
  // Entries without members are dropped first, so they become neither the header button nor a tab.
  const navPills = present(catalog.navPills).filter(hasMembers);
  const stickyPill = navPills.find(({ isSticky }) => isSticky);
  // Just a fullscreen load replaces the side bar too. During a "content" load the bar stays, and
  // ListingRows shows its own skeleton.
  const isWholeAwaited = screenState === ScreenState.LOADING && loadType === "fullscreen";

  // Both ways of leaving a shelf reset the initial search, so that clearing filters later leads
  // back to the new shelf and not to the former one. Pills load without this option.
  const goTo = (loadType: "content" | "fullscreen") => (search: Search, onDone: OnLoadDone) =>
    void content.loadCatalog(search, onDone, { resetInitialSearch: true, loadType });
  // Takes in a choice that is still loading, so a further press builds on it and not on the last
  // answer.
  const search = content.chosenSearch();

  // The shade over the row's edge is fully visible at offset 0 and gone from offset 1 on. Clamping
  // holds it at those ends, also when the list is pulled below 0, and it lets touches through.
  const searchAndFilter = (
    <View style={styles.searchRow}>
      {stickyPill ? (
        <InstantCategoryHeaderButton
          navigator={navigator}
          search={search}
          facets={facets}
          navPill={stickyPill}
          canonicalUrl={canonicalUrl}
          onSearchChange={goTo("fullscreen")}
        />
      ) : null}
      <InstantSearchBarButton
        navigator={navigator}
        searchQuery={searchQuery}
        placeholderText={I18n.t("search")}
        useIcon={!isHomeScreen && navPills[0]?.isSticky === true}
        style={styles.search}
      />
      {isHomeScreen ? null : (
        <Animated.View
          pointerEvents="none"
          style={[
            styles.shade,
            {
              opacity: offset.interpolate({ inputRange: [0, 1], outputRange: [1, 0], extrapolate: "clamp" }),
            },
          ]}
        />
      )}
    </View>
  );
  const sideBarAndContent = isWholeAwaited ? (
    <InstantPLPSkeleton sidebarSkeleton sidebarVisible bgColor={bgColor} />
  ) : (
    <View style={styles.columns}>
      <InstantCategorySidebar
        navPills={navPills.filter(({ isSticky }) => !isSticky)}
        search={search}
        canonicalUrl={canonicalUrl}
        areMarksCurrent={screenState === ScreenState.SUCCESS}
        onSearchChange={goTo("content")}
      />
      <ListingRows ref={list} host={props} content={content} offset={offset} />
    </View>
  );
  return (
    <ScreenView offsetHeader={isHomeScreen ? "none" : "header"}>
      {searchAndFilter}
      {sideBarAndContent}
      <ListingFloatingButton navigator={navigator} page={catalog.floatingButton} offset={offset} />
      {state.isLoadingPage ? <Loader style={styles.loader} /> : null}
    </ScreenView>
  );
});
