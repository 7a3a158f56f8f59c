/*
 * Searches in one store and shows its products with basket controls. Two hooks work side by side:
 * one fetches the results and holds the chosen super category, the other holds this store's basket
 * and its changes. Both feed FoundProducts, while the basket also decides whether the cart footer
 * shows. The search bar is a button that pops back to where the search was typed.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { EmptyView } from "../../../../src/kit/EmptyView";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTViewCartFooter } from "../../basket/HTViewCartFooter";
import { useHTBasket } from "../../basket/useHTBasket";
import type { SearchedStore } from "../../catalog/HTStoreData";
import { HTLoader } from "../../kit/HTLoader";
import { StoreServiceabilityBanner } from "../../store/StoreServiceabilityBanner";
import { HTColors, HTSpacing } from "../../theme/tokens";
import { HTModuleHeader } from "../../widgets/HTModuleHeader";
import { HTSearchBar } from "../HTSearchBar";
import { NothingFound } from "../NothingFound";
import { SuperCategoryTags } from "../SuperCategoryTags";
import { styles } from "../styles";
import { useHTSearchResultsListing } from "../useHTSearchResultsListing";
import { FoundProducts } from "./FoundProducts";

export interface HTSearchResultsScreenProps extends ScreenProps {
  searchQuery: string;
  /**
   * Only storeCode is needed for searching. A missing name leaves out the header, and a missing
   * operationality leaves out the banner.
   */
  store: SearchedStore;
}

/** What was found in one store. */
export const HTSearchResultsScreen: ScreenComponent = (props: HTSearchResultsScreenProps) => {
  const { searchQuery, store, navigator } = props;
  const { storeCode, name, operationality } = store;
  // Asks for results grouped by store even though one store is meant, so the answer is still a
  // list of groups, from which renderFound picks one.
  const listing = useHTSearchResultsListing({
    type: "grouped_product",
    q: searchQuery,
    "f[store_code]": storeCode,
  });
  // Bound to the store searched in, so quantities changed on the cards go to that store's basket.
  const { basket, isLoading, fetchBasket, incrementItemQty, decrementItemQty } = useHTBasket({
    storeCode,
    navigator,
  });
  // void makes the effect return undefined; React would otherwise take the returned promise for a
  // cleanup function.
  useEffect(() => void fetchBasket(), [fetchBasket]);

  // Goes through loading, error, nothing and found in that order, so an earlier state hides a
  // later one. The products are mounted only once a group with at least one product is there.
  const renderFound = () => {
    if (listing.isLoading) return <HTLoader style={styles.loader} />;
    if (listing.error) return <EmptyView message={listing.error} buttonAction={listing.reload} />;
    // Matched by code rather than taken by position. No group for this store and a group without
    // products both end in NothingFound.
    const found = listing.groupedStores.find((grouped) => grouped.storeCode === storeCode);
    if (!found?.products?.length) return <NothingFound />;
    return (
      <FoundProducts
        found={found}
        searchQuery={searchQuery}
        superCategoryCode={listing.selectedSuperCategoryCode}
        {...{ navigator, basket, isLoading, incrementItemQty, decrementItemQty }}
      />
    );
  };
  // The banner needs an explicit false: a store whose state is unknown isn't shown as closed. The
  // cart footer waits for a basket that has products.
  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        <HTSearchBar
          searchQuery={searchQuery}
          placeholderText={I18n.t("ht_search_search_for_item")}
          customStyle={look.search}
          onPress={() => void navigator.pop()}
        />
      </View>
      {name ? <HTModuleHeader title={name} customStyle={look.band} /> : null}
      {operationality?.isOperational === false ? (
        <StoreServiceabilityBanner operationality={operationality} />
      ) : null}
      <SuperCategoryTags {...listing} />
      {renderFound()}
      {basket?.products?.length ? <HTViewCartFooter basket={basket} navigator={navigator} /> : null}
    </View>
  );
};

// The empty title keeps the top bar free of text, as the store's name has its own header further
// down.
HTSearchResultsScreen.options = () => ({ topBar: { drawBehind: false, title: { text: "" } } });

/**
 * Replaces the bar's usual background with white and a black border on this screen.
 */
const look = StyleSheet.create({
  search: { borderWidth: 1, borderColor: HTColors.black, backgroundColor: HTColors.white },
  band: {
    paddingHorizontal: HTSpacing.level6,
    paddingVertical: HTSpacing.level5,
    backgroundColor: HTColors.dropShipOrangeBg,
  },
});
