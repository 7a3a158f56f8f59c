/*
 * Draws the row with the way into search and up to three further controls: a sticky pill, the
 * filter button and the layout switch. Marketplace, home screen and image search decide which of
 * them appear. Presses go to the content, the listing or the navigator, and the icons then follow
 * from the listing state. For a store's pages a separate compact search button reads the same
 * state.
 */
import { type Animated, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { Marketplace } from "../../marketplace/Marketplace";
import { SearchBarButton } from "../../search/SearchBarButton";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { CatalogListNavPill } from "../filters/CatalogListNavPill";
import { isFiltered } from "../filters/searchChanges";
import type { CatalogListProps } from "./CatalogList";
import { searchedText } from "./searchedText";
import { type Listing, useListingState } from "./useListing";

interface Props {
  host: CatalogListProps;
  listing: Listing;
}

/** The way to another search, and the controls that have no room of their own. */
export function SearchRow({ host, listing }: Props) {
  const { navigator, isHomeScreen = false, isImageSearch } = host;
  const { content } = listing;
  const state = useListingState(listing);
  // ListingHeader finds the same pill in the same way and leaves it out, so the two searches must
  // stay alike or the pill would show twice or not at all.
  const sticky = state.navPills.find(({ isSticky }) => isSticky);
  const hasLayouts = Marketplace.isZarn() || Marketplace.isDaily();
  // Without facets there would be nothing to choose on the filter screen, so the button waits for
  // them.
  const hasFilters = Marketplace.isFood() && !isHomeScreen && state.facets.length > 0;
  // The search and filter buttons are not drawn on the home screen. With no pill or layout switch
  // either, null keeps the row's margins from leaving a blank strip.
  if (isHomeScreen && !sticky && !hasLayouts) return null;
  // The pill and the filter icon go by this search, while the search button shows the one in the
  // state.
  const search = content.chosenSearch();
  const { icons } = ThemeManager;
  // The photo takes the place of the search button, and pressing it pops the screen. The pill is
  // told it is the first of one, as it stands apart from the others. Icon and label of the layout
  // switch name the layout a press leads to, not the present one: in the list layout it offers the
  // grid.
  return (
    <View style={styles.row}>
      {sticky ? (
        <CatalogListNavPill
          isSticky
          navPill={sticky}
          index={0}
          length={1}
          search={search}
          facets={state.facets}
          navigator={navigator}
          canonicalUrl={state.canonicalUrl}
          selectedFromItem={state.searchOptions !== undefined}
          activeOpacity={1}
          onSearchChange={content.getCatalogData}
        />
      ) : null}
      {isImageSearch ? (
        <Touchable
          accessibilityLabel={undefined}
          onPress={() => void navigator.pop()}
          style={styles.photoRow}
        >
          {host.asset?.uri ? <Image source={{ uri: host.asset.uri }} style={styles.photo} /> : null}
          <Text numberOfLines={1} style={styles.photoText}>
            {I18n.t("image_search_result_title")}
          </Text>
        </Touchable>
      ) : null}
      {isImageSearch || isHomeScreen ? null : (
        <SearchBarButton
          navigator={navigator}
          searchQuery={searchedText(host, state.search)}
          placeholderText={
            state.search.q || I18n.t(Marketplace.isFood() ? "food_search_placeholder" : "search")
          }
          style={styles.search}
        />
      )}
      {hasFilters ? (
        <Touchable accessibilityLabel={I18n.t("filter")} onPress={listing.goToFilter} style={styles.button}>
          <Image
            source={isFiltered({ f: search.f }) ? icons.foodFilterbuttonActive() : icons.foodFilterbutton()}
            style={styles.icon}
          />
        </Touchable>
      ) : null}
      {hasLayouts ? (
        <Touchable
          accessibilityLabel={I18n.t(state.isLayoutList ? "layout_grid" : "layout_list")}
          onPress={content.toggleLayout}
          style={styles.button}
        >
          <Image source={state.isLayoutList ? icons.layoutGrid() : icons.layoutList()} style={styles.icon} />
        </Touchable>
      ) : null}
    </View>
  );
}

interface StoreSearchProps extends Props {
  /**
   * Fills the placeholder text; left out, it counts as an empty string.
   */
  brand?: string;
  pageOffsetYAnimated: Animated.Value;
}

/** Over the picture at the top of a store's pages. */
export const StoreSearch = ({ host, listing, brand = "", pageOffsetYAnimated }: StoreSearchProps) => (
  <SearchBarButton
    isCompact
    navigator={host.navigator}
    searchQuery={searchedText(host, useListingState(listing).search)}
    placeholderText={I18n.t("search_placeholder_store_page", { brand })}
    pageOffsetYAnimated={pageOffsetYAnimated}
  />
);

/**
 * The search button and the photo both have flex 1, so whichever is drawn takes what the fixed
 * parts leave. In a row 358 wide with one button of 40 and a gap of 8, that is 310.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    marginHorizontal: "$edgeSpacing",
    marginVertical: 8,
  },
  search: { flex: 1 },
  photoRow: { flex: 1, flexDirection: "row", alignItems: "center", gap: 10 },
  photo: { width: 40, height: 40, borderRadius: 8 },
  photoText: { flex: 1, fontWeight: "600" },
  button: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
  icon: { width: 22, height: 22 },
});
