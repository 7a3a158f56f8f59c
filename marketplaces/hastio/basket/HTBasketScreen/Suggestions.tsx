/*
 * Searches the store's products and offers a few that weren't in the basket when this was first
 * drawn. The search runs by store code, and its results are filtered and cut here on each render.
 * Adding goes through the basket's own hook, so the list above follows.
 */
import { useState } from "react";
import { View } from "react-native";
import { useAPI } from "../../../../src/api/useAPI";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { HTCatalogService } from "../../catalog/HTCatalogService";
import type { HTProductData } from "../../catalog/HTProductData";
import { HTListModuleCardType, HTWidgetType } from "../../codes";
import { HTListModule } from "../../home/HTListModule";
import { HTComponentDivider } from "../../kit/HTComponentDivider";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";
import type { HTBasketHook } from "../useHTBasket";

interface SuggestionsProps {
  storeCode: string;
  navigator: ScreenNavigator;
  htBasket: HTBasketHook;
}

/**
 * How many are shown. The search asks for three times as many, 30, because some will be filtered
 * out.
 */
const most = 10;

const search = (storeCode: string) =>
  HTCatalogService.getContentSearch<HTProductData>({
    type: "product",
    page: 1,
    limit: 3 * most,
    "f[store_code]": storeCode,
  });

/** What else the store has. A product that is added from here stays where it is. */
export function Suggestions({ storeCode, navigator, htBasket }: SuggestionsProps) {
  // The function given to `useState` runs once, on the first render. What is added later isn't in
  // the set, so its card doesn't vanish under the customer's finger.
  const [held] = useState(() => new Set(htBasket.basket?.products?.map(({ productCode }) => productCode)));
  const [data] = useAPI(search, storeCode);
  // Filtering has to come before the cut: of 30 results with 6 already in the basket, 24 remain
  // and 10 are shown.
  const products = present(data?.results)
    .filter(({ type, productCode }) => type === HTWidgetType.ProductModule && !held.has(productCode))
    .slice(0, most);
  // Also the case until the search has answered, so no title stands there without products.
  if (products.length === 0) return null;
  // `htBasket` is spread first, so the props named after it win over any of the same name.
  return (
    <>
      <View style={styles.section}>
        <Text style={styles.title}>{I18n.t("ht_basket_suggestions")}</Text>
        <HTListModule
          {...htBasket}
          type={HTListModuleCardType.ProductCardSlim}
          data={{ products }}
          navigator={navigator}
          horizontal
        />
      </View>
      <HTComponentDivider />
    </>
  );
}

/**
 * The section has no padding at the sides, only the title has, so the row of cards can scroll from
 * edge to edge.
 */
const styles = StyleSheet.create({
  section: { gap: HTSpacing.level6, paddingVertical: HTSpacing.level8 },
  title: {
    paddingHorizontal: HTSpacing.level8,
    fontSize: HTFontSizes.level8,
    fontWeight: "bold",
    color: HTColors.fontPrimary,
  },
});
