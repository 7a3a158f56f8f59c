/*
 * Searches all stores by a text or by a collection key and lists one card per store found. One
 * listing hook holds the results: the tags take all of it, the list takes its stores and paging,
 * and the chosen super category is passed on to each card. A collection gets a titled header,
 * whereas a text gets a search bar that acts as a button and pops back.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { EmptyView } from "../../../../src/kit/EmptyView";
import { FlatList } from "../../../../src/kit/FlatList";
import { Loader } from "../../../../src/kit/Loader";
import { NextPage } from "../../../../src/kit/NextPage";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { HTLoader } from "../../kit/HTLoader";
import { StoreCardWithProducts } from "../../store/StoreCardWithProducts";
import { HTColors, HTSpacing } from "../../theme/tokens";
import { HTModuleHeader } from "../../widgets/HTModuleHeader";
import { HTSearchBar } from "../HTSearchBar";
import { NothingFound } from "../NothingFound";
import { SuperCategoryTags } from "../SuperCategoryTags";
import { styles } from "../styles";
import { useHTSearchResultsListing } from "../useHTSearchResultsListing";
import { ChangedBasketBanner } from "./ChangedBasketBanner";

export interface HTGlobalSearchResultsScreenProps extends ScreenProps {
  /**
   * Used by a plain search. It is also passed to each card, next to the collection key.
   */
  searchQuery?: string;
  /** Or what a link has put together. */
  collectionKey?: string;
  /**
   * Shown as the header's title, and only when collectionKey is set.
   */
  collectionName?: string;
}

/** What was found in all stores, store by store. */
export const HTGlobalSearchResultsScreen: ScreenComponent = (props: HTGlobalSearchResultsScreenProps) => {
  const { searchQuery, collectionKey, collectionName, navigator } = props;
  // A missing or empty value leaves its key out of the request altogether. With searchQuery "milk"
  // and no collection the request is { type: "grouped_product", q: "milk" }.
  const listing = useHTSearchResultsListing({
    type: "grouped_product",
    ...(searchQuery && { q: searchQuery }),
    ...(collectionKey && { "f[collection_key]": collectionKey }),
  });
  const { groupedStores, isLoading, pages, error, reload, selectedSuperCategoryCode, handleLoadMore } =
    listing;

  // Decides what stands in for an empty list. Loading is asked first, so "nothing found" can't
  // show before an answer has come.
  const renderNothing = () => {
    if (isLoading) return <HTLoader style={styles.loader} />;
    // An error is told apart from an empty result: it shows its message with a button that calls
    // reload.
    return error ? <EmptyView message={error} buttonAction={reload} /> : <NothingFound />;
  };
  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        {collectionKey ? (
          <HTModuleHeader title={collectionName} spacing={HTSpacing.level2} />
        ) : (
          <HTSearchBar
            searchQuery={searchQuery}
            placeholderText={I18n.t("ht_search_search_for_item")}
            onPress={() => void navigator.pop()}
          />
        )}
      </View>
      <SuperCategoryTags {...listing} />
      <FlatList
        offsetHeader="none"
        data={groupedStores}
        keyExtractor={({ storeCode }) => storeCode}
        renderItem={({ item }) => (
          <StoreCardWithProducts
            groupedStoreProduct={item}
            navigator={navigator}
            searchQuery={searchQuery}
            collectionKey={collectionKey}
            superCategoryCode={selectedSuperCategoryCode}
          />
        )}
        ListEmptyComponent={renderNothing()}
        ListFooterComponent={
          <NextPage pages={pages} placeholder={<Loader style={styles.more} color={HTColors.primary} />} />
        }
        onEndReached={handleLoadMore}
        showsVerticalScrollIndicator={false}
      />
      <ChangedBasketBanner navigator={navigator} />
    </View>
  );
};

// With drawBehind false the screen's content starts below the top bar rather than under it.
HTGlobalSearchResultsScreen.options = () => ({
  topBar: {
    drawBehind: false,
    height: 40,
    title: {
      component: { name: "zarn.HTExperienceSwitcher", alignment: "center", passProps: { tab: 3 } },
    },
  },
});
