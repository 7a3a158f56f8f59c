/*
 * Draws the top of the product page: a search button and, where the caller asks for it, a bar for
 * the brand's store below. It keeps no state and takes what both need from the page object.
 */
import { View } from "react-native";
import { SearchBarButton } from "../../search/SearchBarButton";
import { StyleSheet } from "../../theme/StyleSheet";
import { BrandStoreBar } from "./BrandStoreBar";
import type { ProductPage } from "./page";

interface Props {
  page: ProductPage;
  /**
   * Decided by the caller; the header does not look at the product to find out.
   */
  hasBrandStoreBar: boolean;
}

/** Search, and the way to the brand's own store. */
export function ProductHeader({ page, hasBrandStoreBar }: Props) {
  const { product, navigator, canonicalUrl } = page;
  return (
    <View style={styles.header}>
      <SearchBarButton navigator={navigator} style={styles.search} />
      {hasBrandStoreBar ? (
        <BrandStoreBar product={product} navigator={navigator} canonicalUrl={canonicalUrl} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: "$whiteColor" },
  search: { marginHorizontal: "$edgeSpacing", marginVertical: 8 },
});
