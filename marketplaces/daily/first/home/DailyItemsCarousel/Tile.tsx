import { View } from "react-native";
import { PriceDiscountUtil } from "../../../../../src/device/PriceDiscountUtil";
import { Image } from "../../../../../src/kit/Image";
import { ImageCDN } from "../../../../../src/kit/ImageCDN";
import { Price } from "../../../../../src/kit/Price";
import type { CatalogHit } from "../../../../../src/kit/ProductBox/CatalogHit";
import { ProductFlag } from "../../../../../src/kit/ProductFlag";
import { Text } from "../../../../../src/kit/Text";
import { Touchable } from "../../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { currentPrice } from "../../../../../src/utils/currentPrice";
import { DailyAddToCart } from "../../product/DailyAddToCart";

/** Of the price and the name. */
export const WORDS_HEIGHT = 55;

interface Props {
  product: CatalogHit;
  /** Of the picture, each way. */
  size: number;
  navigator: ScreenNavigator;
  onPress: () => void;
}

/** What it is and costs; the words lead to the product's page. */
export function Tile({ product, size, navigator, onPress }: Props) {
  const { brand, name, price, sale_price: salePrice, image_key, flags, offer_code: offerCode } = product;
  const { dailyRecommendationDiscount, dailyInstantSmall } = ThemeManager.icons;
  const picture = { width: size, height: size };
  return (
    <View style={{ width: size }}>
      <View style={picture}>
        <ImageCDN imageKey={image_key} resizeMode="contain" style={picture} />
        {price !== undefined && PriceDiscountUtil.shouldShowDiscount(price, salePrice) ? (
          <Image source={dailyRecommendationDiscount()} style={styles.discount} />
        ) : null}
        {ProductFlag.isInstant(flags) ? <Image source={dailyInstantSmall()} style={styles.instant} /> : null}
        {offerCode ? (
          <DailyAddToCart
            offerCode={offerCode}
            skuConfig={product.sku_config}
            price={price}
            salePrice={salePrice}
            stock={product.max_qty}
            navigator={navigator}
            isCompact
            recommendationToken={product.recommendationToken}
            style={{ width: size }}
          />
        ) : null}
      </View>
      <Touchable
        accessibilityLabel={undefined}
        accessibilityRole="link"
        onPress={onPress}
        style={styles.words}
      >
        <Price price={currentPrice(price, salePrice)} style={styles.price} currencyStyle={styles.currency} />
        <Text numberOfLines={2} style={styles.name}>
          {[brand, name].filter(Boolean).join(" ")}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  discount: { position: "absolute", top: 0, start: 0, width: 20, height: 20 },
  instant: { position: "absolute", bottom: 0, start: 0, width: 18, height: 18 },
  words: { height: WORDS_HEIGHT, paddingTop: 5 },
  price: { fontSize: 15, lineHeight: 18, fontWeight: "bold" },
  currency: { fontSize: 9 },
  name: { fontSize: 12, lineHeight: 15 },
});
