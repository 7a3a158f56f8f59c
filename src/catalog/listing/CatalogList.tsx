import { useEffect, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import type { PageAnalytics } from "../../cms/CmsPage";
import { withActiveScreen } from "../../cms/IsActiveScreen";
import { BackToTop } from "../../kit/BackToTop";
import type { CompoundFlatListHandle } from "../../kit/CompoundFlatList";
import { HidableView } from "../../kit/HidableView";
import { Loader } from "../../kit/Loader";
import { ScreenView } from "../../kit/ScreenView";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import type { CatalogListing } from "../CatalogPageData";
import { isFiltered } from "../filters/searchChanges";
import { ListingEmpty } from "./ListingEmpty";
import { ListingHeader } from "./ListingHeader";
import { ListingRows } from "./ListingRows";
import { SearchRow, StoreSearch } from "./SearchRow";
import { SortAndFilterBar } from "./SortAndFilterBar";
import { StickyBars } from "./StickyBars";
import { useListing, useListingState } from "./useListing";

export interface CatalogListProps {
  /** The first answer. Of a home page it may be the light one, which the whole one follows. */
  catalog: CatalogListing;
  navigator: ScreenNavigator;
  isActiveScreen?: boolean;
  isHomeScreen?: boolean;
  searchQuery?: string;
  /** Which row of the search screen led here, and what had been typed. */
  userInput?: string;
  isImageSearch?: boolean;
  /** The picture that was searched for. */
  asset?: { uri?: string };
  /** More for the report of the page. */
  analytics?: PageAnalytics;
  context?: Record<string, unknown>;
  onStoreTabPress?: (path: string) => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** Of a home page: whether the marketplaces above it show in full. */
  expandedSwitcher?: boolean;
}

/** Products, or restaurants, that the customer pages through, sorts and narrows down. */
export const CatalogList = withActiveScreen<CatalogListProps>(function CatalogList(props) {
  const { navigator, isHomeScreen = false } = props;
  const list = useRef<CompoundFlatListHandle>(null);
  const pageOffsetYAnimated = useRef(new Animated.Value(0)).current;
  const listing = useListing(props, list);
  const state = useListingState(listing);
  const { storeInfo } = listing.content.initialData;
  const offsetHeader = isHomeScreen ? "none" : "header";

  /** With another value the list is a new one, at its top, and its header is back. */
  const identity = `${state.screenId}-${state.isLayoutList}`;
  const [shownIdentity, setShownIdentity] = useState(identity);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list has not been scrolled
  useEffect(() => pageOffsetYAnimated.setValue(0), [identity, pageOffsetYAnimated]);

  if (state.hits.length + state.cms.length + state.bottomCms.length === 0) {
    return (
      <ScreenView offsetHeader={offsetHeader}>
        <ListingEmpty host={props} listing={listing} />
      </ScreenView>
    );
  }

  const hasOwnBar = Marketplace.isZarn() || Marketplace.isDaily();
  return (
    <>
      <ScreenView offsetHeader={offsetHeader}>
        {storeInfo ? (
          <StoreSearch
            host={props}
            listing={listing}
            brand={storeInfo.settings?.name}
            pageOffsetYAnimated={pageOffsetYAnimated}
          />
        ) : (
          <SearchRow host={props} listing={listing} />
        )}
        <HidableView
          header={storeInfo ? null : <ListingHeader listing={listing} navigator={navigator} />}
          dataChange={identity !== shownIdentity}
          dataChangeReset={() => setShownIdentity(identity)}
          content={
            <ListingRows
              key={identity}
              ref={list}
              host={props}
              listing={listing}
              pageOffsetYAnimated={pageOffsetYAnimated}
            />
          }
        />
        <View>
          {state.isLoadingPage || state.pendingSearch ? <Loader style={styles.loader} /> : null}
          {hasOwnBar ? (
            <>
              <BackToTop offset={pageOffsetYAnimated} onPress={() => listing.scrollToTop(true)} />
              <SortAndFilterBar
                isFiltered={isFiltered(state.search)}
                onSort={listing.goToSort}
                onFilter={listing.goToFilter}
                onShare={listing.onShare}
              />
            </>
          ) : null}
        </View>
      </ScreenView>
      <StickyBars {...props} />
    </>
  );
});

const styles = StyleSheet.create({
  loader: { position: "absolute", bottom: "100%", alignSelf: "center", marginBottom: 16 },
});
