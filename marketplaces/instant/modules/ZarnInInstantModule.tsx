/*
 * Draws a horizontal row of product cards that lead into the main shop in two steps. A press on a
 * card first opens an overlay through `explain`; only the `onPress` handed to that overlay runs
 * `open`, which passes the product's link to `ModuleHelper.handlePress`. One card width is worked
 * out from the screen and shared by the cards and by the list's first estimate, so the two have to
 * change together.
 */
import { View } from "react-native";
import config from "../../../src/api/altConfig";
import { IN_APP_URL, ModuleHelper } from "../../../src/cms/ModuleHelper";
import { ModuleWrapper } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { useKeptPlace } from "../../../src/cms/useKeptPlace";
import { ImageCDN } from "../../../src/kit/ImageCDN";
import { OptimizedFlatList } from "../../../src/kit/OptimizedFlatList";
import { PriceDiscounted } from "../../../src/kit/Price";
import type { CatalogHit } from "../../../src/kit/ProductBox";
import { hitPath } from "../../../src/kit/ProductBox/hitPath";
import { Rating } from "../../../src/kit/ProductBox/parts";
import { ProductFlag } from "../../../src/kit/ProductFlag";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { offerQuery } from "../../../src/utils/offerQuery";

/**
 * Counted in the width sum, in the list's item width, in each card's end margin and in the row's
 * end padding, so a different gap belongs here and not in one of those places.
 */
const GAP = 12;

/**
 * The picture's height follows from the width: a card of 159 gets Math.round(159 * 1.36375) = 217.
 */
function Card({ product, width, onPress }: { product: CatalogHit; width: number; onPress: () => void }) {
  // Brand and name are joined without whichever is missing, so no stray space remains. A rating of
  // 0 draws no badge, while a price of 0 is still drawn, as only `undefined` hides it.
  const { name, brand, price, sale_price, image_key, product_rating, flags } = product;
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={onPress}
      activeOpacity={0.8}
      style={[styles.card, { width }]}
    >
      <View style={[styles.picture, { height: Math.round(width * 1.36375) }]}>
        <ImageCDN imageKey={image_key} resizeMode="cover" style={styles.photo} />
        {product_rating?.value ? (
          <View style={styles.rating}>
            <Rating rating={product_rating} />
          </View>
        ) : null}
      </View>
      <Text style={styles.title} numberOfLines={2}>
        {[brand, name].filter(Boolean).join(" ")}
      </Text>
      {price === undefined ? null : (
        <PriceDiscounted
          price={price}
          salePrice={sale_price}
          isCompact
          hideCurrency
          hideOffText
          showDiscountInline
        />
      )}
      <ProductFlag flags={flags} />
    </Touchable>
  );
}

/** Products of the main shop, which open there. */
export function ZarnInInstantModule(inputs: ModuleInputs) {
  const { item, products, navigator, canonicalUrl, isHomeScreen, analytics } = inputs;
  // Has to stay above the early return, because React needs the same hooks in the same order on
  // every render, also when the products arrive later.
  const place = useKeptPlace(item);
  if (products.length === 0) return null;
  // On a screen of 390 this is (390 - 16 - 24) / 2.2, rounded to 159: two whole cards with their
  // gaps and about a fifth of a third one, which hints that the row scrolls.
  const width = Math.round((ThemeManager.metrics.screenWidth() - 16 - 2 * GAP) / 2.2);
  // Swaps just the scheme and keeps the host.
  const site = config.productionBaseUrl.replace("https:", IN_APP_URL);
  const open = (product: CatalogHit) =>
    ModuleHelper.handlePress({
      item: product,
      linkUrl: `${site}${hitPath(product)}/${offerQuery(product.offer_code)}`,
      navigator,
      canonicalUrl,
      analytics,
    });
  const explain = (product: CatalogHit) =>
    void oneAtATime(navigator).showOverlay({
      screen: "zarn.InstantCrossMPScreen",
      passProps: { product, onPress: () => open(product) },
    });
  return (
    <ModuleWrapper item={item} navigator={navigator} canonicalUrl={canonicalUrl} isHomeScreen={isHomeScreen}>
      <OptimizedFlatList
        {...place}
        horizontal
        data={products}
        showsHorizontalScrollIndicator={false}
        initialVisibleItems={3}
        initialItemWidth={width + GAP}
        contentContainerStyle={styles.row}
        renderItem={({ item: product }) => (
          <Card product={product} width={width} onPress={() => explain(product)} />
        )}
      />
    </ModuleWrapper>
  );
}

/**
 * The title's least height is two lines of 18, so prices line up also beside a title of one line.
 */
const styles = StyleSheet.create({
  // The last card brings its own gap.
  row: { paddingStart: 16, paddingEnd: 16 - GAP },
  card: { marginEnd: GAP, gap: 4 },
  picture: { overflow: "hidden", borderRadius: 12, backgroundColor: "$ghostWhiteColor" },
  photo: { width: "100%", height: "100%" },
  rating: {
    position: "absolute",
    bottom: 8,
    start: 8,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 8,
    backgroundColor: "$whiteColor",
  },
  title: { minHeight: 36, lineHeight: 18 },
});
