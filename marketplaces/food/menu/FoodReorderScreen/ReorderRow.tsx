/*
 * Draws one line of a past order as a checkbox row with name, options or a problem, price and
 * picture. Whether it is selected is decided by the parent, and a press is only reported back. The
 * availability test that sets the parent's first selection also disables the row here, so a line
 * that can't be had again can't be switched on.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Price } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../src/utils/amountOf";
import { isAmount } from "../../../../src/utils/isAmount";
import type { FoodMenuItemsMap } from "../../FoodMenuData";
import type { FoodPastOrderItem } from "../../FoodPastOrderData";
import { FoodRestaurantMenuUtil } from "../../FoodUtils";
import { isAvailable } from "./isAvailable";

export interface ReorderRowProps {
  /**
   * Supplies the code, quantity, unit price, options and the two flags that can make the row
   * unavailable.
   */
  line: FoodPastOrderItem;
  /**
   * Looked up by item code for the name and picture, and used for the text of the options.
   */
  menuItemsMap: FoodMenuItemsMap;
  /**
   * Drives both the checkbox picture and the checked state that assistive technology reads.
   */
  isSelected: boolean;
  /**
   * Not called for an unavailable line, because the touchable is disabled then.
   */
  onPress: () => void;
}

/** A line of a past order, to be had again or left out. */
export function ReorderRow({ line, menuItemsMap, isSelected, onPress }: ReorderRowProps) {
  const { itemCode, qty, price, modifiers, isOos, isIncompatible } = line;
  // A dish that is no longer in the map yields an empty object: the row has no name or picture,
  // but is still drawn with its price.
  const { name, image } = menuItemsMap[itemCode] ?? {};
  // Shown only if the line isn't incompatible; otherwise the message about the problem takes its
  // place.
  const options = FoodRestaurantMenuUtil.getSelectedModifierOptions(modifiers, menuItemsMap);
  const { checkboxChecked, checkboxUnchecked } = ThemeManager.icons;
  // The price is that of the whole line, so 2 at 15 show 30; when it isn't an amount, undefined is
  // passed on, not a product made from it. Over the picture the order of children matters, as
  // later ones lie on top: first the veil, then the quantity or the sold-out strip. These two
  // exclude each other, since the quantity is shown only for available lines. A quantity of 0 gets
  // neither badge nor veil.
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={undefined}
      accessibilityState={{ checked: isSelected }}
      activeOpacity={1}
      disabled={!isAvailable(line)}
      onPress={onPress}
      style={[styles.row, !isAvailable(line) && styles.disabled]}
    >
      <Image source={isSelected ? checkboxChecked() : checkboxUnchecked()} style={styles.check} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {isIncompatible ? (
          <Text style={styles.problem}>{I18n.t("food_reoder_incompatible_item_modifiers")}</Text>
        ) : options ? (
          <Text style={styles.options}>{options}</Text>
        ) : null}
        <Price price={isAmount(price) ? amountOf(price) * qty : undefined} isCompact style={styles.price} />
      </View>
      <View style={styles.frame}>
        <ImageCDN imageKey={image} type="foodMenuItem" resizeMode="cover" style={fill} />
        {image && qty > 0 ? <View style={styles.veil} /> : null}
        {qty > 0 && isAvailable(line) ? <Text style={styles.quantity}>{`x${qty}`}</Text> : null}
        {isOos ? <Text style={styles.soldOut}>{I18n.t("food_menu_item_sold_out")}</Text> : null}
      </View>
    </Touchable>
  );
}

/**
 * The frame clips its contents, which gives the picture, the veil and the sold-out strip its
 * rounded corners. The veil darkens the picture so that what lies on it stands out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderColor: "$foodBrightGray",
    backgroundColor: "$whiteColor",
  },
  disabled: { opacity: 0.4 },
  check: { width: 22, height: 22 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: "$appFontSubhead", lineHeight: 20, color: "$foodChineseBlack" },
  options: { fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
  problem: { fontSize: 13, lineHeight: 18, color: "$fadedRedColor" },
  price: { fontSize: "$appFontSubhead", fontWeight: "bold", color: "$foodChineseBlack" },
  frame: {
    width: 76,
    height: 76,
    overflow: "hidden",
    borderRadius: 14,
    backgroundColor: "$foodLightGray",
  },
  veil: { ...fill, backgroundColor: "rgba(49, 49, 49, 0.3)" },
  quantity: {
    position: "absolute",
    top: 6,
    end: 6,
    overflow: "hidden",
    minWidth: 24,
    paddingHorizontal: 5,
    borderRadius: 8,
    lineHeight: 22,
    textAlign: "center",
    fontSize: 12,
    fontWeight: "bold",
    color: "$foodChineseBlack",
    backgroundColor: "$whiteColor",
  },
  soldOut: {
    position: "absolute",
    top: 0,
    start: 0,
    end: 0,
    textAlign: "center",
    lineHeight: 22,
    fontSize: 11,
    color: "$whiteColor",
    backgroundColor: "$foodDarkCharcoal",
  },
});
