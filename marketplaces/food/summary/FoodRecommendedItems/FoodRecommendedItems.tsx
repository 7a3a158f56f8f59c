/*
 * Lays out dishes as cards in a row that scrolls sideways, each with its texts and prices beside a
 * picture and an add button, or a sold-out note in the button's place. It keeps no state: the
 * dishes, the lock on the buttons and the reaction to a press come from the parent, and a press
 * hands back the itemCode of its card.
 */
import { Platform, ScrollView, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { PriceDiscounted } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { FoodMenuItemData } from "../../FoodMenuData";

interface FoodRecommendedItemsProps {
  /**
   * itemCode is the React key of a card, so the list must not hold the same code twice. A missing
   * price counts as 0.
   */
  items: readonly FoodMenuItemData[];
  /**
   * Locks the add buttons of all cards at once, not that of a single dish; the cards stay visible.
   */
  disabled: boolean;
  /**
   * Gets the code alone, without a quantity or options, so those are for the parent to settle.
   */
  onAdd: (itemCode: string) => void;
}

/** Dishes that go well with the basket. */
export function FoodRecommendedItems({ items, disabled, onAdd }: FoodRecommendedItemsProps) {
  // Without dishes the whole section goes, so that no heading or border stands over an empty row.
  if (items.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("food_recommended_items")}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {items.map(({ itemCode, name, itemDesc, image, price = 0, discountPrice, isOos }) => (
          <View key={itemCode} style={styles.card}>
            <View style={styles.texts}>
              <Text numberOfLines={2} style={styles.name}>
                {name}
              </Text>
              {itemDesc ? (
                <Text numberOfLines={2} style={styles.description}>
                  {itemDesc}
                </Text>
              ) : null}
              <PriceDiscounted
                price={price}
                salePrice={discountPrice}
                showDiscountInline
                priceStyle={styles.price}
                salePriceStyle={styles.salePrice}
                discountStyle={styles.discount}
              />
            </View>
            <View style={[styles.side, image ? styles.pictured : null]}>
              {image ? (
                <ImageCDN imageKey={image} type="foodMenuItem" resizeMode="cover" style={styles.picture} />
              ) : null}
              {isOos ? (
                <Text style={styles.out}>{I18n.t("food_menu_item_sold_out")}</Text>
              ) : (
                <Button
                  title={I18n.t("food_add")}
                  accessibilityLabel={[I18n.t("food_add"), name].filter(Boolean).join(": ")}
                  disabled={disabled}
                  onPress={() => onAdd(itemCode)}
                  style={styles.add}
                  textStyle={styles.addText}
                />
              )}
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * A card takes 0.7 of the screen's width, 280 of 400, so that part of the next one shows beside
 * it. The side column is 40 high without a picture and 85 with one. The picture then fills the
 * upper 70, and flex-end puts the button, at least 30 high, at the bottom, where it covers the
 * picture's last 15.
 */
const styles = StyleSheet.create({
  section: {
    marginBottom: 10,
    paddingVertical: 18,
    borderTopWidth: 1,
    borderColor: "$foodBrightGray",
    backgroundColor: "$whiteColor",
  },
  title: {
    marginBottom: 12,
    paddingHorizontal: "$edgeSpacing",
    fontSize: 17,
    fontWeight: "bold",
    color: "$foodChineseBlack",
  },
  cards: { gap: 12, paddingHorizontal: "$edgeSpacing", paddingVertical: 4 },
  card: {
    flexDirection: "row",
    gap: 12,
    width: "0.7 * $screenWidth",
    padding: 12,
    borderRadius: 10,
    backgroundColor: "$whiteColor",
    // Alpha times opacity comes to 0.1 on both branches, 0.5 * 0.2 on Android and 0.1 * 1
    // elsewhere, so change this and shadowOpacity together.
    shadowColor: () => (Platform.OS === "android" ? "rgba(0, 0, 0, 0.5)" : "rgba(0, 0, 0, 0.1)"),
    shadowOffset: { width: 0, height: 1 },
    // Phones with Android draw by the elevation, much paler than the colour; browsers draw what stands here.
    shadowOpacity: () => (Platform.OS === "android" ? 0.2 : 1),
    shadowRadius: 4,
    elevation: 4,
  },
  texts: { flex: 1, gap: 3 },
  name: { fontSize: 14, fontWeight: "bold", color: "$foodChineseBlack" },
  description: { fontSize: 12, lineHeight: 16, color: "$foodSlateGray" },
  price: { fontSize: 13, color: "$foodSlateGray" },
  salePrice: { fontSize: 13, fontWeight: "600", color: "$foodChineseBlack" },
  discount: { fontSize: 12, fontWeight: "bold", color: "$foodGreen" },
  side: { width: 70, height: 40, alignItems: "center", justifyContent: "center" },
  pictured: { height: 85, justifyContent: "flex-end" },
  picture: { position: "absolute", top: 0, width: 70, height: 70, borderRadius: 5 },
  add: {
    minWidth: 54,
    minHeight: 30,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: "$accentColor",
    backgroundColor: "$whiteColor",
  },
  addText: { fontSize: 12, fontWeight: "600", color: "$accentColor" },
  out: { fontSize: 12, color: "$charcoalGreyColor", backgroundColor: "$whiteColor" },
});
