/*
 * Builds the header of a listing from the shared listing state and sends changes of the search
 * back through the content's getCatalogData. One pill may be held back, because SearchRow draws
 * it. On daily the header stands below a further block of filters, which gets the same search,
 * facets and loading flag, so both show the same choice.
 */
import { View } from "react-native";
import { DailyDeliveryFilters } from "../../../marketplaces/daily/first/product/DailyDeliveryFilters";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { CatalogListHeader } from "../filters/CatalogListHeader";
import { type Listing, useListingState } from "./useListing";

interface Props {
  listing: Listing;
  navigator: ScreenNavigator;
}

/** The quick filters of a listing, but for the one that stands in the search row. */
export function ListingHeader({ listing, navigator }: Props) {
  const state = useListingState(listing);
  const { navPills, hideNavPills } = state;
  // A store's pages have no such row.
  const inSearchRow = listing.content.initialData.storeInfo
    ? undefined
    : navPills.find(({ isSticky }) => isSticky);
  // The pill found above is left out by identity, so a second sticky one would still be shown
  // here. With hideNavPills the list is empty whatever was found.
  const header = (
    <CatalogListHeader
      title={state.title}
      // Restaurants and dishes are no goods to be counted.
      nbHits={Marketplace.isFood() ? undefined : state.nbHits}
      search={listing.content.chosenSearch()}
      facets={state.facets}
      navPills={hideNavPills ? [] : navPills.filter((pill) => pill !== inSearchRow)}
      navigator={navigator}
      canonicalUrl={state.canonicalUrl}
      selectedFromItem={state.searchOptions !== undefined}
      isLoading={state.isHeaderFilterLoading}
      onSearchChange={listing.content.getCatalogData}
      onFastDeliveryPress={listing.handleExpressFilterPress}
    />
  );
  // Elsewhere the header goes out bare, without the wrapping view and its background colour.
  if (!Marketplace.isDaily()) return header;
  return (
    <View style={styles.header}>
      <DailyDeliveryFilters
        search={listing.content.chosenSearch()}
        facets={state.facets}
        isLoading={state.isHeaderFilterLoading}
        onPress={listing.content.getCatalogData}
      />
      {header}
    </View>
  );
}

const styles = StyleSheet.create({ header: { backgroundColor: "$whiteColor" } });
