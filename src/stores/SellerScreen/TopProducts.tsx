/*
 * Fades in a titled carousel of a seller's products with a button that leads to the rest. The
 * parent mounts it once the products are there, so the fade runs when they arrive and not when the
 * screen opens.
 */
import { useEffect, useRef } from "react";
import { Animated, Easing, View } from "react-native";
import { ProductCarouselModule } from "../../cms/products/ProductCarouselModule";
import { I18n } from "../../i18n/I18n";
import { Animation } from "../../kit/Animation";
import { Button } from "../../kit/Button";
import type { CatalogHit } from "../../kit/ProductBox/CatalogHit";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { styles } from "./styles";

interface Props {
  products: readonly CatalogHit[];
  /**
   * Handed to the carousel as its storeCode.
   */
  partnerCode: string;
  navigator: ScreenNavigator;
  onViewAll: () => void;
}

/**
 * In milliseconds.
 */
const FADE = 250;

/** What the seller sells most. */
export function TopProducts({ products, partnerCode, navigator, onViewAll }: Props) {
  // The ref keeps the first value through later renders, so a render during the fade doesn't start
  // it over.
  const opacity = useRef(new Animated.Value(0)).current;
  // What perform returns becomes the effect's clean-up.
  useEffect(() => Animation.perform(opacity, 1, FADE, Easing.inOut(Easing.ease)), [opacity]);
  return (
    <Animated.View style={[styles.topProducts, { opacity }]}>
      <View style={styles.titleRow}>
        <Text allowFontScaling accessibilityRole="header" style={styles.title}>
          {I18n.t("top_products_by_seller")}
        </Text>
        <Button
          title={I18n.t("view_all").toUpperCase()}
          onPress={onViewAll}
          style={styles.plainButton}
          textStyle={styles.link}
        />
      </View>
      <ProductCarouselModule products={products} navigator={navigator} storeCode={partnerCode} />
    </Animated.View>
  );
}
