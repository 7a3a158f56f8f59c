/*
 * Draws one found dish as a row with its picture, name, restaurant, price and delivery line, and
 * turns a press into a visit to the restaurant. The item's fields feed both sides: the texts go to
 * the row, the codes go to `openRestaurant`. Parts without data drop out one by one, so a sparse
 * answer still gives a row. Nothing is kept between renders.
 */
import { View } from "react-native";
import { I18n } from "../../../src/i18n/I18n";
import { openRestaurant } from "../../../src/kit/FoodRestaurantBox";
import { HtmlView } from "../../../src/kit/HtmlView";
import { Image } from "../../../src/kit/Image";
import { ImageCDN } from "../../../src/kit/ImageCDN";
import { Price } from "../../../src/kit/Price";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";
import { amountOf } from "../../../src/utils/amountOf";

/** A dish that was searched for. */
export interface Dish {
  outletCode?: string;
  itemCode?: string;
  logoImageKey?: string;
  /** HTML. */
  dishName?: string;
  /** Of the restaurant, as is the tag. */
  name?: string;
  /**
   * Shown beside the delivery tag, cut to one line when it is long.
   */
  tag?: string;
  price?: number;
  delivery?: { tag?: string };
  /** Of a restaurant that pays for its place. */
  ad?: { id?: string };
}

export interface FoodDishItemProps {
  item?: Dish;
  navigator: ScreenNavigator;
  /** Comes before the restaurant opens. */
  onPress?: () => void;
  context?: object;
  isHomeScreen?: boolean;
}

/**
 * The dot stands between two tags, so it needs both. With "Free delivery" and "30% off" the line
 * reads "Free delivery · 30% off"; with one of them there is no dot, and with neither there is no
 * line that would take up a gap in the column.
 */
function Delivery({ item }: { item: Dish }) {
  const { delivery, tag } = item;
  if (!delivery?.tag && !tag) return null;
  return (
    <View style={styles.line}>
      {delivery?.tag ? (
        <>
          <Image source={ThemeManager.icons.bike()} style={styles.bike} />
          <Text style={styles.delivery}>{delivery.tag}</Text>
        </>
      ) : null}
      {delivery?.tag && tag ? <Text style={styles.quiet}>·</Text> : null}
      {tag ? (
        <Text style={[styles.quiet, styles.tag]} numberOfLines={1}>
          {tag}
        </Text>
      ) : null}
    </View>
  );
}

/** A dish and who cooks it. It opens the restaurant's page where the dish stands. */
export function FoodDishItem({ item, navigator, onPress, context, isHomeScreen }: FoodDishItemProps) {
  // An empty object counts as no dish, since it would otherwise give a blank row that can still be
  // pressed.
  if (!item || Object.keys(item).length === 0) return null;
  const { outletCode, itemCode, logoImageKey, dishName, name, price } = item;
  // The caller's `onPress` runs first, so what it does is done before the navigation starts.
  // `itemCode` travels as the place to scroll to, and the ad's id as the campaign, which is
  // undefined for a restaurant without an ad.
  const open = () => {
    onPress?.();
    openRestaurant(navigator, {
      outletCode,
      scrollToItemCode: itemCode,
      context,
      sourceIsHomeScreen: isHomeScreen,
      campaignId: item.ad?.id,
    });
  };
  // The price is left out when `amountOf` gives nothing or 0, so a dish without a price doesn't
  // read as free.
  return (
    <Touchable accessibilityLabel={undefined} onPress={open} style={styles.row}>
      <ImageCDN imageKey={logoImageKey} type="foodMenuItem" resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <HtmlView
          value={dishName}
          nodeComponentProps={{ numberOfLines: 2 }}
          stylesheet={{ p: styles.dishName }}
        />
        <Text style={styles.quiet} numberOfLines={1}>
          {I18n.t("food_dish_by")} {name}
        </Text>
        {amountOf(price) ? <Price price={price} isCompact style={styles.price} /> : null}
        <Delivery item={item} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, paddingHorizontal: "$edgeSpacing", paddingVertical: 8 },
  picture: { width: 71, height: 71, borderRadius: 12, backgroundColor: "$foodLightGray" },
  texts: { flex: 1, gap: 2 },
  dishName: {
    fontSize: "$appFontBody",
    lineHeight: 20,
    fontWeight: "600",
    color: "$foodChineseBlack",
  },
  quiet: { fontSize: 13, color: "$foodSlateGray" },
  price: { fontSize: 14, fontWeight: "bold", color: "$foodChineseBlack" },
  line: { flexDirection: "row", alignItems: "center", gap: 5 },
  bike: { width: 16, height: 16, tintColor: "$foodGreen" },
  delivery: { fontSize: 13, fontWeight: "600", color: "$foodGreen" },
  tag: { flexShrink: 1 },
});
