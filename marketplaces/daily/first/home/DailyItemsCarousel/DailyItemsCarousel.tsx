/*
 * Lays products out in a sideways row whose tile size follows from the screen width. The picture's
 * side is worked out here and passed to Tile, which adds the words beneath it, so the row's height
 * is the sum of both. Keys join the sku and the position, which keeps them distinct when a product
 * appears twice.
 */
import { OptimizedFlatList } from "../../../../../src/kit/OptimizedFlatList";
import type { CatalogHit } from "../../../../../src/kit/ProductBox/CatalogHit";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { openHit } from "../../product/openHit";
import { Tile, WORDS_HEIGHT } from "./Tile";

interface Props {
  products: readonly CatalogHit[];
  navigator: ScreenNavigator;
}

/** A row of small tiles, each a press away from the cart. */
export function DailyItemsCarousel({ products, navigator }: Props) {
  const { screenWidth, edgeSpacing, dailyRecommendationsPerView } = ThemeManager.metrics;
  // One tile with the gap after it. At a width of 375, spacing of 15 and 3 per view this is 360 /
  // 3 = 120, which leaves 105 for the picture.
  const width = (screenWidth() - edgeSpacing()) / dailyRecommendationsPerView();
  const picture = width - edgeSpacing();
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
        <Tile product={item} size={picture} navigator={navigator} onPress={() => openHit(navigator, item)} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: "$edgeSpacing", paddingHorizontal: "$edgeSpacing" },
});
