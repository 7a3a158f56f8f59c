/*
 * On mount, sends the cart off for recommendations, fetches the products behind the SKUs that come
 * back, and fades them in as a sideways carousel. The products are undefined while loading and
 * empty when there are none or a request failed, in which case nothing is rendered. A press on a
 * tile's plus passes a check for required customer info before it reaches the store. A turned band
 * with the title runs along the start edge.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Animated, Easing, View } from "react-native";
import { InitUtil } from "../../../../../src/account/InitUtil";
import { Analytics } from "../../../../../src/analytics/Analytics";
import { Recommendation } from "../../../../../src/analytics/Recommendation";
import { CartActions } from "../../../../../src/cart/CartActions";
import { ModuleHelper } from "../../../../../src/cms/ModuleHelper";
import { I18n } from "../../../../../src/i18n/I18n";
import { Image } from "../../../../../src/kit/Image";
import { Loader } from "../../../../../src/kit/Loader";
import { OptimizedFlatList } from "../../../../../src/kit/OptimizedFlatList";
import type { CatalogHit } from "../../../../../src/kit/ProductBox/CatalogHit";
import { Text } from "../../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../../../../src/store/AppHooks";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { presentTexts } from "../../../../../src/utils/presentTexts";
import { openHit } from "../../product/openHit";
import { ProductTile } from "./ProductTile";
import { bandWidth, sizes, styles } from "./styles";

interface Props {
  /** What is in the cart. */
  data: object;
  navigator: ScreenNavigator;
}

const { PAGE_CART, ADD_TO_CART } = Recommendation.EVENTS;

/** What others buy along with such a cart: a press adds one. It stays the same while the cart changes. */
export function DailyCartRecommendations({ data, navigator }: Props) {
  const dispatch = useAppDispatch();
  const shouldShow = useAppSelector(({ settings }) => Boolean(settings.availableRecommendations[PAGE_CART]));
  const [products, setProducts] = useState<readonly CatalogHit[]>();
  const [recommendationToken, setRecommendationToken] = useState<string>();
  // Undefined means that no adding is under way. It has to be compared with undefined, since 0 is
  // the first tile.
  const [indexOfItemAddingToCart, setIndexOfItemAddingToCart] = useState<number>();
  const opacity = useRef(new Animated.Value(0)).current;

  // As an effect event it reads the `data` and `shouldShow` of the latest render without being a
  // dependency, so a changed cart asks for no new recommendations.
  const getRecommendedProducts = useEffectEvent(async () => {
    // The cart is tracked even where recommendations are switched off; the check comes after it.
    const answer = await Recommendation.trackCart(data);
    const skus = presentTexts(answer?.skus);
    if (!shouldShow || skus.length === 0) return [];
    // The token is kept for later: it goes along when a product is added or opened, and ties that
    // event to this answer.
    setRecommendationToken(answer.recommendationToken);
    return (await ModuleHelper.getModuleProducts({ skus })).products;
  });
  // `opacity` stays the same object, so this runs on mount and not again when the cart changes.
  useEffect(() => {
    let isMounted = true;
    getRecommendedProducts()
      .catch(() => [])
      .then((found) => {
        // The answer may come after the screen has gone; then neither the state nor the animation
        // is touched.
        if (!isMounted) return;
        setProducts(found);
        const easing = Easing.inOut(Easing.ease);
        // The products are set first and the list starts at opacity 0, so the tiles fade in over
        // 250 ms instead of popping up.
        Animated.timing(opacity, { toValue: 1, duration: 250, easing, useNativeDriver: true }).start();
      });
    return () => {
      isMounted = false;
    };
  }, [opacity]);

  const addToCart = (product: CatalogHit, index: number) => {
    const { offer_code: offerCode = "", sku_config: skuConfig, price, sale_price: salePrice } = product;
    // Shows the loader on this tile and disables the plus of all tiles until the callback below
    // clears the index.
    setIndexOfItemAddingToCart(index);
    dispatch(
      CartActions.addToCartFromDailyRecommendations(offerCode, 1, undefined, () =>
        setIndexOfItemAddingToCart(undefined),
      ),
    );
    const event = { offerCode, skuConfig, eventLocation: PAGE_CART };
    Analytics.trackAddToCart("cart", event, [{ skuConfig, price, salePrice, quantity: 1 }]);
    Recommendation.track(ADD_TO_CART, { ...event, recommendationToken });
  };
  // Passes itself as the first callback, so that the press can start over from the check, and
  // `addToCart` as the second, for the actual adding.
  const addToCartHandler = (product: CatalogHit, index: number) =>
    InitUtil.handleRequiredInfo(
      navigator,
      () => addToCartHandler(product, index),
      () => addToCart(product, index),
    );

  // Undefined products must get past this check: they are still loading and get the loader below.
  if (!shouldShow || products?.length === 0) return null;
  // The band is laid out as long as the carousel is high, then turned. With a carousel of 236 and
  // a band of 36, its start margin is -100 and its top margin 100, which puts its middle at 18
  // across and 118 down; after the quarter turn it covers exactly 36 by 236.
  const { tile, carousel } = sizes();
  if (!products) return <Loader style={{ height: carousel }} />;
  const diamond = ThemeManager.icons.dailyRecommendationDiamond();
  return (
    <View style={[styles.carousel, { height: carousel }]}>
      <Animated.View style={[styles.list, { opacity }]}>
        <OptimizedFlatList
          horizontal
          data={products}
          initialVisibleItems={5}
          initialItemWidth={tile}
          waitForInteraction
          disableVirtualization
          showsHorizontalScrollIndicator={false}
          keyExtractor={({ offer_code, sku }) => offer_code ?? sku ?? ""}
          contentContainerStyle={styles.content}
          renderItem={({ item, index }) => (
            <ProductTile
              product={item}
              isAdding={index === indexOfItemAddingToCart}
              isDisabled={indexOfItemAddingToCart !== undefined}
              onAdd={() => addToCartHandler(item, index)}
              onPress={() => openHit(navigator, { ...item, recommendationToken })}
            />
          )}
        />
      </Animated.View>
      <View style={styles.bandPlace}>
        <View
          style={[
            styles.band,
            // Turned about its middle, it fills the place that is as high as it is long.
            {
              width: carousel,
              marginStart: (bandWidth - carousel) / 2,
              marginTop: (carousel - bandWidth) / 2,
            },
          ]}
        >
          <Image source={diamond} style={styles.diamond} />
          <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {I18n.t("daily_cart_recommendation_title")}
          </Text>
          <Image source={diamond} style={styles.diamond} />
        </View>
      </View>
    </View>
  );
}
