/*
 * Shows one round label over the top of a wishlist tile, telling that the product is in the cart
 * or was bought before. Both facts are read from the store, and the cart wins when both hold. A
 * press tracks the click and unfolds the label's words by animating a maximum width, which closes
 * again by itself. While it is open the label takes no further press, so one sequence at a time
 * drives the width.
 */
import { useRef, useState } from "react";
import { Animated, Easing, View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { formatDate } from "../../i18n/formatDate";
import { I18n } from "../../i18n/I18n";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { type PictureSource, ThemeManager } from "../../theme/ThemeManager";
import { Image } from "../Image";
import { Text } from "../Text";
import { Touchable } from "../Touchable";
import type { CatalogHit } from "./CatalogHit";

interface LabelProps {
  /**
   * Sent to analytics as it is, and also decides the colour and whether the icon stays beside the
   * words.
   */
  type: "in_your_cart" | "previously_bought";
  icon: PictureSource;
  text: string;
  sku: string | undefined;
}

/**
 * An upper bound and not a fixed width: shorter words take only what they need, longer ones are
 * cut to one line. Words that need 110 are fully shown about 250 ms into the 500 ms of growth.
 */
const OPEN_WIDTH = 220;

/** An icon that shows its words for a moment when it is pressed. */
function Label({ type, icon, text, sku }: LabelProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Kept in a ref so that redraws go on using the same animated value; a new one made on a redraw
  // would start at 0 and lose the running animation.
  const maxWidth = useRef(new Animated.Value(0)).current;
  // Runs grow, hold and shrink one after the other: 500 + 2000 + 500, so about 3 seconds in which
  // the label is disabled.
  const showLabelDetailedView = () => {
    AnalyticsZAT.track("label_click", { type, location: "carousel", name: "previously_browsed", sku });
    setIsOpen(true);
    // The native driver cannot animate layout properties such as maxWidth, so this has to run on
    // the JavaScript side.
    const grow = (toValue: number) =>
      Animated.timing(maxWidth, { toValue, duration: 500, easing: Easing.linear, useNativeDriver: false });
    Animated.sequence([grow(OPEN_WIDTH), Animated.delay(2000), grow(0)]).start(({ finished }) => {
      // The state falls back only once the width has returned to 0, so the icon of a bought
      // product does not come back next to words that are still visible.
      if (finished) setIsOpen(false);
    });
  };
  // The cart label keeps its icon while open. The other one drops it and shows the words alone,
  // with padding on both sides instead of an end margin.
  const isInCart = type === "in_your_cart";
  return (
    <Touchable
      accessibilityLabel={text}
      onPress={showLabelDetailedView}
      disabled={isOpen}
      style={[styles.label, isInCart ? styles.inCart : styles.bought]}
    >
      {isOpen && !isInCart ? null : <Image source={icon} style={styles.icon} />}
      <Animated.View style={{ maxWidth, overflow: "hidden" }}>
        <Text style={[styles.text, isInCart ? styles.besideIcon : styles.alone]} numberOfLines={1}>
          {text}
        </Text>
      </Animated.View>
    </Touchable>
  );
}

/** What the customer already did with a product: it is in the cart, or else was bought before. */
export function WishlistLabels({ item }: { item: CatalogHit }) {
  // Reduced to a boolean, since the label needs only the presence of a cart line and not its
  // quantity.
  const isInCart = useAppSelector(({ cart }) => Boolean(cart.itemsMap[item.offer_code ?? ""]));
  const boughtOn = useAppSelector(
    ({ purchasedProducts }) => purchasedProducts.purchasedProductsMap[item.sku_config ?? ""],
  );
  const { icons } = ThemeManager;
  // This return has to stay below both selectors: hooks must run in the same number and order on
  // every render.
  if (!isInCart && !boughtOn) return null;
  return (
    <View style={styles.row}>
      {isInCart ? (
        <Label
          type="in_your_cart"
          icon={icons.inCartShoppingIcon()}
          text={I18n.t("in_your_cart_message")}
          sku={item.sku_config}
        />
      ) : (
        <Label
          type="previously_bought"
          icon={icons.previouslyBoughtIcon()}
          text={`${I18n.t("previously_bought_label")} ${formatDate(boughtOn)}`}
          sku={item.sku_config}
        />
      )}
    </View>
  );
}

/**
 * A closed label is a circle: the icon's 16 plus margins of 6 on either side make 28, which equals
 * minWidth and minHeight, and the radius of 14 is half of that. Change the icon, its margins and
 * the radius together.
 */
const styles = StyleSheet.create({
  row: { position: "absolute", top: 8, start: 8, end: 8, flexDirection: "row" },
  label: {
    flexDirection: "row",
    alignItems: "center",
    minWidth: 28,
    minHeight: 28,
    justifyContent: "center",
    borderRadius: 14,
  },
  inCart: { backgroundColor: "$lightGreenColor" },
  bought: { backgroundColor: "$lightBlueColor" },
  icon: { width: 16, height: 16, marginHorizontal: 6 },
  text: { fontSize: 12, fontWeight: "600" },
  besideIcon: { marginEnd: 10 },
  alone: { paddingHorizontal: 10 },
});
