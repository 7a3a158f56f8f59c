import { OptimizedFlatList } from "../../../../../src/kit/OptimizedFlatList";
import type { CatalogHit } from "../../../../../src/kit/ProductBox/CatalogHit";
import { oneAtATime } from "../../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { Tile, WORDS_HEIGHT } from "./Tile";

interface Props {
  products: readonly CatalogHit[];
  navigator: ScreenNavigator;
}

/** A row of small tiles, each a press away from the cart. */
export function DailyItemsCarousel({ products, navigator }: Props) {
  const { screenWidth, edgeSpacing, dailyRecommendationsPerView } = ThemeManager.metrics;
  const width = (screenWidth() - edgeSpacing()) / dailyRecommendationsPerView();
  const picture = width - edgeSpacing();
  const goToProduct = ({ url, sku, offer_code: offerCode, recommendationToken }: CatalogHit) =>
    void oneAtATime(navigator).push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: { unstructured: `/${url}/${sku}/p`, offerCode, recommendationToken },
    });
  return (
    <OptimizedFlatList
      horizontal
      data={products}
      initialVisibleItems={5}
      initialItemWidth={width}
      disableVirtualization
      waitForInteraction
      showsHorizontalScrollIndicator={false}
      keyExtractor={({ sku }, index) => `${sku}-${index}`}
      style={{ height: picture + WORDS_HEIGHT, flexGrow: 0 }}
      contentContainerStyle={styles.content}
      renderItem={({ item }) => (
        <Tile product={item} size={picture} navigator={navigator} onPress={() => goToProduct(item)} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: "$edgeSpacing", paddingHorizontal: "$edgeSpacing" },
});
