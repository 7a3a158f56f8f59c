import { useEffect } from "react";
import { View } from "react-native";
import { HorizontalScrollView } from "../../../src/kit/HorizontalScrollView";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { useHTBasket } from "../basket/useHTBasket";
import type { HTGroupedStore } from "../catalog/HTWidgetData";
import { HTDivider } from "../kit/HTDivider";
import { HTProductCardRegular } from "../product/HTProductCardRegular";
import { HTStoreCard } from "../stores";
import { DeviceWidth, HTSpacing } from "../theme/tokens";
import { useHTPaginatedProducts } from "./useHTPaginatedProducts";

export interface StoreCardWithProductsProps {
  groupedStoreProduct: HTGroupedStore;
  navigator: ScreenNavigator;
  searchQuery?: string;
}

const PER_PAGE = 10;

/** A store in which something was found, and what. It goes into that store's own basket. */
export function StoreCardWithProducts(props: StoreCardWithProductsProps) {
  const { groupedStoreProduct: store, navigator, searchQuery } = props;
  const { storeCode, products: first = [] } = store;
  const { basket, isLoading, fetchBasket, incrementItemQty, decrementItemQty } = useHTBasket({
    storeCode,
    navigator,
  });
  useEffect(() => void fetchBasket(), [fetchBasket]);
  const {
    data = [],
    hasMore,
    loadMoreProducts,
  } = useHTPaginatedProducts({
    data: first,
    navigator,
    page: Math.floor(first.length / PER_PAGE) + 1,
    q: searchQuery,
    "f[store_code]": storeCode,
  });
  // The last page that is there may hold some of them again.
  const products = [...new Map(data.map((product) => [product.productCode, product])).values()];
  return (
    <View style={styles.card}>
      <HTStoreCard full store={store} navigator={navigator} customStyle={styles.store} />
      <HTDivider length={DeviceWidth - 2 * HTSpacing.level6} customStyle={styles.divider} />
      <HorizontalScrollView
        data={products}
        extraData={[basket, isLoading]}
        keyExtractor={({ productCode }) => productCode}
        onEndReached={() => hasMore && void loadMoreProducts()}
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

const styles = StyleSheet.create({
  card: { paddingVertical: HTSpacing.level6 },
  store: { borderWidth: 0 },
  divider: { alignSelf: "center", marginVertical: HTSpacing.level4 },
  product: { marginStart: HTSpacing.level6 },
});
