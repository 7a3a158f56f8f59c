/*
 * Lists one store's found products as wide cards and loads more at the end of the list. The paging
 * hook gets the store's group together with the search and the chosen super category, and gives
 * back the products to draw. The basket operations come from the caller and go unchanged to every
 * card.
 */
import { FlatList } from "../../../../src/kit/FlatList";
import { Loader } from "../../../../src/kit/Loader";
import { NextPage } from "../../../../src/kit/NextPage";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { HTGroupedStore } from "../../catalog/HTWidgetData";
import { HTProductCardRegular } from "../../product/HTProductCardRegular";
import type { BasketOperations } from "../../product/ProductQuantity";
import { useFoundProducts } from "../../store/useFoundProducts";
import { HTColors, HTSpacing } from "../../theme/tokens";
import { styles } from "../styles";

interface FoundProductsProps extends BasketOperations {
  /** The store, with the first of them. */
  found: HTGroupedStore;
  /**
   * Must be the search that led to found, as the hook is given the two together.
   */
  searchQuery: string;
  /**
   * Undefined while no super category is chosen.
   */
  superCategoryCode?: string;
  navigator: ScreenNavigator;
}

export function FoundProducts(props: FoundProductsProps) {
  // What remains after the named props is the basket part, gathered here to be spread over each
  // card.
  const { found, searchQuery, superCategoryCode, navigator, ...operations } = props;
  const { products, pages, loadMore } = useFoundProducts(
    found,
    { q: searchQuery, "f[super_category_code]": superCategoryCode },
    navigator,
  );
  // operations goes in as extraData because the products stay the same when the basket changes;
  // without it the rows could keep showing old quantities.
  return (
    <FlatList
      offsetHeader="none"
      data={products}
      extraData={operations}
      contentContainerStyle={look.list}
      keyExtractor={({ productCode }) => productCode}
      renderItem={({ item }) => (
        <HTProductCardRegular variant="wide" product={item} navigator={navigator} {...operations} />
      )}
      ListFooterComponent={
        <NextPage pages={pages} placeholder={<Loader style={styles.more} color={HTColors.primary} />} />
      }
      onEndReached={loadMore}
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * Only the list's own spacing is here; the footer loader's style comes from the shared search
 * styles.
 */
const look = StyleSheet.create({
  list: { alignItems: "center", gap: HTSpacing.level4, paddingVertical: HTSpacing.level4 },
});
