/*
 * Draws products as a wrapping grid with one button under it. Whether the grid is open is kept for
 * the row, and the number of tiles is worked out from that at each render, so products that arrive
 * later are counted too. The same button first opens the grid and, once nothing is held back,
 * pushes the listing screen.
 */
import { memo } from "react";
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { type CatalogHit, ProductBox } from "../../../kit/ProductBox";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../../navigation/ScreenNavigator";
import { StyleSheet } from "../../../theme/StyleSheet";
import { ThemeManager } from "../../../theme/ThemeManager";
import { useRowState } from "../../useRowState";
import type { ProductRow } from "../ProductCarouselModule";

export interface ProductList extends ProductRow {
  /** Tiles shown before "show more". */
  initialNum?: number;
  /** The listing behind "show all". */
  showAllURL?: string;
}

interface ProductListModuleProps {
  data: ProductList;
  products: readonly CatalogHit[];
  analyticsData?: object;
  navigator: ScreenNavigator;
}

/** A grid that first shows some of its products, then all, then leads to the whole listing. */
export const ProductListModule = memo(function ProductListModule({
  data,
  products,
  analyticsData,
  navigator,
}: ProductListModuleProps) {
  // Kept by the row object, so a list that was opened is still open when it mounts again. The hook
  // must stay above the early return, as React needs the same hooks at each render.
  const [isOpen, setOpen] = useRowState(data, "isOpen", false);
  // With 18 products and a first number of 6 this gives 6 when closed and 18 when open. Without a
  // first number it is 18 at once; a 0 is kept as 0 and leaves just the button.
  const listCount = isOpen ? products.length : (data.initialNum ?? products.length);
  // Its header may lead on to others.
  if (products.length === 0) return null;

  const { metrics } = ThemeManager;
  // A 0 falls back to the theme's number as well; as a divisor it would give NaN below, and no
  // tile would count as the last of its line.
  const numPerRow = data.numPerRow || metrics.productListModuleNumPerRow();
  const imageSizeStyle = {
    width: metrics.productBoxListModuleImageWidth(numPerRow),
    height: metrics.productBoxListModuleImageHeight(numPerRow),
  };
  // A first number at or above the product count leaves nothing to open, so the button begins as
  // "show all".
  const hasMore = listCount < products.length;
  const label = I18n.t(hasMore ? "show_more" : "show_all");
  const showMore = () => {
    // An empty address falls through to the next one. If both are empty, a press with nothing left
    // to open does nothing.
    const listing = data.showAllURL || data.productUrl;
    if (hasMore) setOpen(true);
    else if (listing)
      void navigator.push({ screen: "zarn.DynamicLoaderScreen", passProps: { unstructured: listing } });
  };
  return (
    <>
      <View style={styles.grid}>
        {products.slice(0, listCount).map((item, index) => (
          <ProductBox
            key={index}
            item={item}
            navigator={navigator}
            analytics={analyticsData}
            imageSizeStyle={imageSizeStyle}
            style={[
              styles.tile,
              { width: metrics.productBoxListModuleWidth(numPerRow) },
              (index + 1) % numPerRow === 0 && styles.lastInRow,
            ]}
          />
        ))}
      </View>
      <Button
        title={Marketplace.isInstant() ? label : label.toUpperCase()}
        onPress={showMore}
        style={styles.more}
        innerStyle={Marketplace.isInstant() && styles.instantLine}
        textStyle={Marketplace.isInstant() ? styles.instantLabel : styles.label}
      />
    </>
  );
});

const styles = StyleSheet.create({
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    // Zarn keeps its space at the edges of the grid and none inside the tiles; elsewhere it is the
    // other way round.
    marginHorizontal: () => (Marketplace.isZarn() ? ThemeManager.metrics.staticPagePadding() : 0),
  },
  tile: {
    marginTop: "$productListModuleSpacing",
    marginEnd: "$productListModuleSpacing",
    paddingHorizontal: () => (Marketplace.isZarn() ? 0 : ThemeManager.metrics.productBoxPadding()),
  },
  lastInRow: { marginEnd: 0 },
  more: { marginTop: 20, alignSelf: "center" },
  label: { fontSize: 12, fontWeight: "bold", letterSpacing: 0.2, textDecorationLine: "underline" },
  instantLabel: { color: "$steelColor" },
  instantLine: { paddingBottom: 3, borderBottomWidth: 1.5, borderColor: "$instantPrimaryColor" },
});
