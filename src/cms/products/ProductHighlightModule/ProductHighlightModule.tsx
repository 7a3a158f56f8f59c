/*
 * Shows the first of the given products as one horizontal box in a frame, or an empty row if there
 * is none. The box gets its analytics and widget code straight from the props, and nothing is kept
 * between renders.
 */
import { memo } from "react";
import { View } from "react-native";
import { type CatalogHit, ProductBox } from "../../../kit/ProductBox";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { StyleSheet } from "../../../theme/StyleSheet";
import { EmptyRow } from "../../ModuleWrapper";

interface ProductHighlightModuleProps {
  products: readonly CatalogHit[];
  analyticsData?: object;
  widgetCode?: string;
  navigator: ScreenNavigator;
}

/** One product over the width of the page. */
export const ProductHighlightModule = memo(function ProductHighlightModule(
  props: ProductHighlightModuleProps,
) {
  const { products, analyticsData, widgetCode, navigator } = props;
  // Further products are ignored. An empty list leaves the item undefined, which the next line
  // turns into an empty row.
  const [item] = products;
  if (!item) return <EmptyRow />;
  return (
    <View style={styles.frame}>
      <ProductBox
        horizontal
        item={item}
        navigator={navigator}
        analytics={analyticsData}
        context={{ widgetCode }}
        style={styles.tile}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { paddingVertical: 0, shadowOpacity: 0, elevation: 0 },
  frame: {
    marginHorizontal: "$staticPagePadding",
    padding: 8,
    borderColor: "$borderColor",
    borderWidth: () => (Marketplace.isGrocery() ? 0 : 1),
    // Daily has both line and corners of 3, Grocery the corners without a line, and others a line
    // with square corners.
    borderRadius: () => (Marketplace.isDaily() || Marketplace.isGrocery() ? 3 : 0),
  },
});
