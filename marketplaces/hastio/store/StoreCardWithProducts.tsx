/*
 * Shows one store of a search result with a sideways list of the products found in it. The list
 * starts with the products that came with the store, and useFoundProducts adds further pages as
 * its end is reached. The basket is kept by store code, apart from that paging, and is handed to
 * the product cards together with the quantity functions.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { HorizontalScrollView } from "../../../src/kit/HorizontalScrollView";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { useHTBasket } from "../basket/useHTBasket";
import type { HTGroupedStore } from "../catalog/HTWidgetData";
import { HTDivider } from "../kit/HTDivider";
import { HTProductCardRegular } from "../product/HTProductCardRegular";
import { DeviceWidth, HTSpacing } from "../theme/tokens";
import { FoundStore } from "./FoundStore";
import { useFoundProducts } from "./useFoundProducts";

export interface StoreCardWithProductsProps {
  /**
   * Brings the store's details as well as the first products found in it.
   */
  groupedStoreProduct: HTGroupedStore;
  navigator: ScreenNavigator;
  /** What was searched for, and how that was narrowed down. */
  searchQuery?: string;
  collectionKey?: string;
  superCategoryCode?: string;
}

/** A store in which something was found, and what. It goes into that store's own basket. */
export function StoreCardWithProducts(props: StoreCardWithProductsProps) {
  const { groupedStoreProduct: store, navigator, searchQuery, collectionKey, superCategoryCode } = props;
  const { storeCode } = store;
  const { basket, isLoading, fetchBasket, incrementItemQty, decrementItemQty } = useHTBasket({
    storeCode,
    navigator,
  });
  useEffect(() => void fetchBasket(), [fetchBasket]);
  // The further pages must be narrowed down as the first products were, or the list would go on
  // with a different search.
  const { products, loadMore } = useFoundProducts(
    store,
    { q: searchQuery, "f[collection_key]": collectionKey, "f[super_category_code]": superCategoryCode },
    navigator,
  );
  // renderItem also draws from basket and isLoading, which are no part of products. extraData
  // names them so that a changed quantity redraws the cards. The keys are product codes, which
  // works because useFoundProducts drops repeated ones.
  return (
    <View style={styles.card}>
      <FoundStore store={store} navigator={navigator} />
      <HTDivider length={DeviceWidth - 2 * HTSpacing.level6} customStyle={styles.divider} />
      <HorizontalScrollView
        data={products}
        extraData={[basket, isLoading]}
        keyExtractor={({ productCode }) => productCode}
        onEndReached={loadMore}
        renderItem={({ item }) => (
          <View style={styles.product}>
            <HTProductCardRegular
              variant="slim"
              product={item}
              {...{ navigator, basket, isLoading, incrementItemQty, decrementItemQty }}
            />
          </View>
        )}
      />
    </View>
  );
}

/**
 * The product's start margin is level6, the same measure the divider leaves free on both sides.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: HTSpacing.level6 },
  divider: { alignSelf: "center", marginVertical: HTSpacing.level4 },
  product: { marginStart: HTSpacing.level6 },
});
