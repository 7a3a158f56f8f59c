/*
 * Shows the products of one shelf in two columns and loads further pages as the end of the list is
 * reached. The hook supplies the products, the error and the paging state, and this component asks
 * for the first page itself once it is mounted. Until there is data it shows either a loader or
 * the error with a retry. After that the list stays, and its foot is given the paging state.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { EmptyView } from "../../../src/kit/EmptyView";
import { FlatList } from "../../../src/kit/FlatList";
import { Loader } from "../../../src/kit/Loader";
import { NextPage } from "../../../src/kit/NextPage";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { HTEmptyList } from "../kit/HTEmptyList";
import { HTLoader } from "../kit/HTLoader";
import { HTProductCardRegular } from "../product/HTProductCardRegular";
import type { BasketOperations } from "../product/ProductQuantity";
import { HTColors } from "../theme/tokens";
import { styles } from "./styles";
import { useHTPaginatedProducts } from "./useHTPaginatedProducts";

interface CategoryProductsProps extends BasketOperations {
  storeCode: string;
  superCategoryCode: string;
  navigator: ScreenNavigator;
  /** Loads what else is missing. */
  onRetry?: () => void;
}

/** One shelf of a store. */
export function CategoryProducts(props: CategoryProductsProps) {
  // What is left over are the basket operations. They go to each card, and as extraData they make
  // the list redraw its cards when the basket changes.
  const { storeCode, superCategoryCode, navigator, onRetry, ...operations } = props;
  const { data, error, pages, hasMore, loadMoreProducts } = useHTPaginatedProducts({
    "f[store_code]": storeCode,
    "f[super_category_code]": superCategoryCode,
    navigator,
  });
  // Runs again if loadMoreProducts becomes a different function. `void` drops the promise, since
  // an effect may return nothing but a cleanup function.
  useEffect(() => void loadMoreProducts(), [loadMoreProducts]);

  // Missing data means that no answer has come yet. An empty list passes this check and shows the
  // text for an empty category.
  if (!data) {
    const retry = () => {
      // The caller may lack something too, such as the tabs, so one press asks for both.
      onRetry?.();
      void loadMoreProducts();
    };
    return error ? (
      <EmptyView message={error} buttonAction={retry} style={styles.failure} />
    ) : (
      <HTLoader style={styles.loader} />
    );
  }
  return (
    <FlatList
      offsetHeader="none"
      data={data}
      extraData={operations}
      numColumns={2}
      columnWrapperStyle={styles.pair}
      contentContainerStyle={styles.grid}
      keyExtractor={({ productCode }) => productCode}
      renderItem={({ item }) => <HTProductCardRegular product={item} navigator={navigator} {...operations} />}
      ListEmptyComponent={<HTEmptyList msg={I18n.t("ht_category_empty")} imageSources="emptyOrdersList" />}
      ListFooterComponent={
        <View style={styles.more}>
          <NextPage pages={pages} placeholder={<Loader color={HTColors.primary} />} />
        </View>
      }
      onEndReached={() => hasMore && void loadMoreProducts()}
      showsVerticalScrollIndicator={false}
    />
  );
}
