/*
 * Draws one found dish as a pressable row with its picture, its name above the restaurant's name,
 * and its price. A press opens the restaurant and passes the dish's code along, so the target is
 * the restaurant's page rather than a page of the dish.
 */
import { View } from "react-native";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { openRestaurant } from "../../../src/kit/FoodRestaurantBox";
import { ImageCDN } from "../../../src/kit/ImageCDN";
import { Price } from "../../../src/kit/Price";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";

/** A dish that was searched for. */
export interface Dish {
  outletCode?: string;
  itemCode?: string;
  logoImageKey?: string;
  /** HTML. */
  dishName?: string;
  /** Of the restaurant. */
  name?: string;
  /**
   * Left out, no price is drawn. A price of 0 is still drawn, since the row tests for undefined
   * and not for a falsy value.
   */
  price?: number;
}

/** A dish that was searched for, and who cooks it. */
export function DishRow({ item, navigator, context }: ModuleInputs) {
  // The annotation only names the fields expected of the row's item; nothing checks them at run
  // time. In `dishName` just `&amp;` is turned back, so "Mac &amp; Cheese" reads "Mac & Cheese",
  // while other entities or tags would show as they are written.
  const { outletCode, itemCode, logoImageKey, dishName, name, price }: Dish = item;
  const open = () => openRestaurant(navigator, { outletCode, deeplinkItemCode: itemCode, context });
  return (
    <Touchable accessibilityLabel={undefined} onPress={open} style={styles.row}>
      <ImageCDN imageKey={logoImageKey} type="foodMenuItem" resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.dish}>{dishName?.replaceAll("&amp;", "&")}</Text>
        <Text style={styles.restaurant}>{name}</Text>
      </View>
      {price === undefined ? null : <Price price={price} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
  },
  picture: { width: 72, height: 72, borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
  dish: { fontSize: 15, fontWeight: "bold", color: "$foodChineseBlack" },
  restaurant: { fontSize: 13, color: "$foodSlateGray" },
});
