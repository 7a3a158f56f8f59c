/*
 * Draws one product as a square picture with badges, price and name, and lays the add-to-cart
 * control over it. The tile owns one opacity value, which picture, badges and words share. The
 * control stands outside that faded part and is given the fade function, so it can dim the product
 * while staying clear itself. Pressing the words calls onPress, while adding to the cart goes
 * through the control alone.
 */
import { useCallback, useState } from "react";
import { Animated, Easing, View } from "react-native";
import { PriceDiscountUtil } from "../../../../../src/device/PriceDiscountUtil";
import { Image } from "../../../../../src/kit/Image";
import { ImageCDN } from "../../../../../src/kit/ImageCDN";
import { Price } from "../../../../../src/kit/Price";
import type { CatalogHit } from "../../../../../src/kit/ProductBox/CatalogHit";
import { ProductFlag } from "../../../../../src/kit/ProductFlag";
import { Text } from "../../../../../src/kit/Text";
import { About, Touchable } from "../../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { currentPrice } from "../../../../../src/utils/currentPrice";
import { DailyAddToCart } from "../../product/DailyAddToCart";

/** Of the price and the name. */
export const WORDS_HEIGHT = 55;
/** Some phones draw what is wholly opaque anew at each step. */
const SHOWN = 0.99;

interface Props {
  product: CatalogHit;
  /** Of the picture, each way. */
  size: number;
  navigator: ScreenNavigator;
  onPress: () => void;
}

/** What it is and costs, and how many are in the cart. The words lead to the product's page. */
export function Tile({ product, size, navigator, onPress }: Props) {
  // Most of these may be missing. Without a price there is no discount badge, without an offer
  // code no add-to-cart control, and a missing brand or name is dropped before joining, so no
  // stray space is left.
  const { brand, name, price, sale_price: salePrice, image_key, flags, offer_code: offerCode } = product;
  // The initializer runs once, so the tile keeps the same animated value through all its renders
  // and a fade isn't cut short by one.
  const [opacity] = useState(() => new Animated.Value(SHOWN));
  // Beneath an open stepper the product steps back.
  const fade = useCallback(
    ({ isOpenAnimation }: { isOpenAnimation: boolean }) =>
      Animated.timing(opacity, {
        toValue: isOpenAnimation ? 0.6 : SHOWN,
        duration: 250,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: true,
      }),
    [opacity],
  );
  const { dailyRecommendationDiscount, dailyInstantSmall } = ThemeManager.icons;
  // The instant badge is 18 high and placed at size - 18, so it ends at the picture's lower edge:
  // for a size of 105 it reaches from 87 to 105.
  const picture = { width: size, height: size };
  return (
    <View style={{ width: size }}>
      <Animated.View style={{ opacity }}>
        <ImageCDN imageKey={image_key} resizeMode="contain" style={picture} />
        {price !== undefined && PriceDiscountUtil.shouldShowDiscount(price, salePrice) ? (
          <Image source={dailyRecommendationDiscount()} style={styles.discount} />
        ) : null}
        {ProductFlag.isInstant(flags) ? (
          <Image source={dailyInstantSmall()} style={[styles.instant, { top: size - 18 }]} />
        ) : null}
        <Touchable
          accessibilityLabel={undefined}
          accessibilityRole="link"
          onPress={onPress}
          style={styles.words}
        >
          <Price
            price={currentPrice(price, salePrice)}
            style={styles.price}
            currencyStyle={styles.currency}
          />
          <Text numberOfLines={2} style={styles.name}>
            {[brand, name].filter(Boolean).join(" ")}
          </Text>
        </Touchable>
      </Animated.View>
      {offerCode ? (
        <About value={name}>
          <DailyAddToCart
            offerCode={offerCode}
            skuConfig={product.sku_config}
            stock={product.stock}
            price={price}
            salePrice={salePrice}
            recommendationToken={product.recommendationToken}
            navigator={navigator}
            isCompact
            onAddToCartAnimationStart={fade}
            style={[styles.stepper, { width: size }]}
          />
        </About>
      ) : null}
    </View>
  );
}

/**
 * WORDS_HEIGHT has to hold the words: 5 of padding, 18 for the price and two lines of 15 for the
 * name make 53 of the 55. The stepper is raised by the same height to keep it off them, so a
 * change to these line heights must be checked against the constant.
 */
const styles = StyleSheet.create({
  discount: { position: "absolute", top: 0, start: 0, width: 20, height: 20 },
  instant: { position: "absolute", start: 0, width: 18, height: 18 },
  stepper: { bottom: WORDS_HEIGHT },
  words: { height: WORDS_HEIGHT, paddingTop: 5 },
  price: { fontSize: 15, lineHeight: 18, fontWeight: "bold" },
  currency: { fontSize: 9 },
  name: { fontSize: 12, lineHeight: 15 },
});
