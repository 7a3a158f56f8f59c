/*
 * Draws one product as a bordered tile: picture, brand and name, item count, prices, delivery
 * estimate and a logo in the corner. It keeps no state. The width and the press handler come from
 * the carousel around it, while the picture's size comes from the theme.
 */
import { View } from "react-native";
import { DailyEstimatedDeliveryTag } from "../../../../src/kit/DailyEstimatedDeliveryTag";
import { Discount } from "../../../../src/kit/Discount";
import { Image } from "../../../../src/kit/Image";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { PriceDiscounted } from "../../../../src/kit/Price";
import type { CatalogHit } from "../../../../src/kit/ProductBox/CatalogHit";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

interface Props {
  /**
   * `width` is the outer one: the tile's padding and border lie within it, as React Native
   * measures them.
   */
  product: CatalogHit;
  width: number;
  onPress: () => void;
}

/** With the daily shop's sign, because it stands among other shops' products. */
export function DailyTile({ product, width, onPress }: Props) {
  const { brand, name, price, sale_price, plp_specifications } = product;
  // An optional specification. The line is dropped, not left blank, when the product has none.
  const count = plp_specifications?.["Item Count"];
  const { metrics, images } = ThemeManager;
  // A fixed size from the theme. `maxWidth` in the styles keeps the picture from running out of a
  // narrower tile.
  const picture = {
    width: metrics.productBoxCarouselImageWidth(),
    height: metrics.productBoxCarouselImageHeight(),
  };
  // No label is given, so a screen reader goes by the texts inside. Brand and name are filtered
  // before joining, so a product without a brand doesn't start with a space. The price is compared
  // with undefined, so a price of 0 still shows.
  return (
    <Touchable
      accessibilityLabel={undefined}
      onPress={onPress}
      activeOpacity={0.5}
      style={[styles.tile, { width }]}
    >
      <ImageCDN imageKey={product.image_key} resizeMode="contain" style={[styles.picture, picture]} />
      <Text style={styles.name} numberOfLines={2}>
        {[brand, name].filter(Boolean).join(" ")}
      </Text>
      {count ? <Text style={styles.count}>{count}</Text> : null}
      {price === undefined ? null : (
        <View style={styles.prices}>
          <PriceDiscounted
            price={price}
            salePrice={sale_price}
            style={styles.priceTexts}
            salePriceStyle={styles.salePrice}
            priceStyle={styles.price}
          />
          <Discount price={price} salePrice={sale_price} fontSize={9} />
        </View>
      )}
      <DailyEstimatedDeliveryTag estimatedDelivery={product.estimated_delivery} />
      <Image source={images.dailyLogo()} resizeMode="contain" style={styles.logo} />
    </Touchable>
  );
}

/**
 * The logo lies outside the flow, so `paddingTop` has to make room for it: it starts at 6 and is
 * 18 high, ends at 24, and the picture begins at 26.
 */
const styles = StyleSheet.create({
  tile: {
    gap: 3,
    paddingHorizontal: "$productBoxPadding",
    paddingTop: 26,
    paddingBottom: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$borderColor",
  },
  logo: { position: "absolute", top: 6, start: 8, width: 56, height: 18 },
  picture: { maxWidth: "100%" },
  name: { fontSize: 14, lineHeight: 18 },
  count: { fontSize: 12, color: "$steelColor" },
  prices: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 4 },
  priceTexts: { flexShrink: 1 },
  salePrice: { fontSize: 17 },
  price: { fontSize: 12 },
});
