/*
 * Draws one dish as a row of fixed height: texts and price, a picture if there is one, and a
 * control for the quantity. The basket isn't kept here; the quantity is counted from the session
 * lines on each render, and both opening the dish and changing its quantity go out through the one
 * onPress callback, told apart by its last argument. The layout has three forms, for the menu, for
 * search results and for dishes without a picture, and the absolute position of the control has to
 * follow whichever applies.
 */
import { memo } from "react";
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { PriceDiscounted } from "../../../../src/kit/Price";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { FoodCheckoutSessionData, FoodSessionItem } from "../../FoodCheckoutSessionData";
import type { BuyXGetY, FoodMenuItemData } from "../../FoodMenuData";
import { getItemQuantity } from "../getItemQuantity";
import { isCustomisable } from "../isCustomisable";
import { AddControl } from "./AddControl";

/**
 * Opens a dish, or with a change puts one more into the basket or takes one off. The callbacks hear of the basket's
 * changes and of its end.
 */
export type OnPressMenuItem = (
  itemCode: string,
  onUpdate?: (session: FoodCheckoutSessionData) => void,
  onExpire?: () => void,
  change?: 1 | -1,
) => Promise<unknown>;

export interface FoodMenuItemWithAddProps {
  item: FoodMenuItemData;
  /**
   * Used for counting in the basket and for onPress, in place of the code inside item, so the two
   * should agree.
   */
  itemCode: string;
  /** Lines of the basket, also those of other dishes. */
  sessionItems: readonly FoodSessionItem[];
  /**
   * Set on the row from outside. The control and the dividing line are placed absolutely within
   * it, so they don't add to it.
   */
  height: number;
  /**
   * Leaves out the dividing line at the bottom of the row.
   */
  isLast: boolean;
  onPress: OnPressMenuItem;
  /** The restaurant's offer on this dish. */
  bxgyDiscount?: BuyXGetY;
  /** What is said of a dish that offers don't apply to. */
  itemExclusionLabel?: string;
  /**
   * With null, undefined or an empty string the white of the style sheet stays.
   */
  bgColor?: string | null;
  /**
   * Colours the dividing line; without it the line keeps its default grey.
   */
  spacerBgColor?: string | null;
  /**
   * Draws the row 10 points higher than in the menu and leaves out the hint that the dish can be
   * customised.
   */
  isSearch?: boolean;
  /** The restaurant takes no orders: its dishes can only be looked at. */
  isClosed?: boolean;
}

/**
 * Picks the one line shown above the name. An exclusion wins over any offer, even when it has no
 * label, in which case nothing is shown. The offer passed as a prop comes before the dish's own,
 * which is the default only when the prop is undefined.
 */
function getOfferLabel({
  item,
  bxgyDiscount = item.bxgyDiscount,
  itemExclusionLabel,
}: FoodMenuItemWithAddProps) {
  if (item.isOffersExcluded) return itemExclusionLabel;
  // The empty object lets a dish without an offer be destructured like the others.
  const { x, y } = bxgyDiscount ?? {};
  // Both counts must be there and not zero: { x: 2, y: 1 } gives a label, while { x: 2, y: 0 }
  // gives none.
  return x && y ? I18n.t("food_buy_x_get_y", { x, y }) : undefined;
}

/** A dish of the menu, drawn within the height that the menu has for it. */
export const FoodMenuItemWithAdd = memo(function FoodMenuItemWithAdd(props: FoodMenuItemWithAddProps) {
  const {
    item,
    itemCode,
    sessionItems,
    height,
    isLast,
    onPress,
    bgColor,
    spacerBgColor,
    isSearch,
    isClosed,
  } = props;
  // A dish without a price is drawn with a price of 0.
  const { name, itemDesc, image, price = 0, discountPrice, isOos } = item;
  const offer = getOfferLabel(props);
  // The control is a sibling of the touchable body and not its child, so a press on it changes the
  // quantity without also opening the dish. Its frame is box-none, which lets touches on its empty
  // parts through to the body underneath. A closed restaurant loses the control, but the body can
  // still be pressed to open the dish.
  return (
    <View style={[styles.row, { height }, bgColor ? { backgroundColor: bgColor } : null]}>
      <Touchable
        accessibilityLabel={undefined}
        onPress={() => void onPress(itemCode)}
        style={[styles.body, isSearch && styles.searchBody, !image && styles.plainBody]}
      >
        <View aria-disabled={isOos} style={[styles.texts, isOos && styles.soldOut]}>
          {offer ? (
            <Text numberOfLines={1} style={styles.offer}>
              {offer}
            </Text>
          ) : null}
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          {itemDesc ? (
            <Text numberOfLines={3} style={styles.description}>
              {itemDesc}
            </Text>
          ) : null}
          <PriceDiscounted price={price} salePrice={discountPrice} isCompact style={styles.price} />
        </View>
        {image ? (
          <ImageCDN
            imageKey={image}
            type="foodMenuItem"
            resizeMode="cover"
            style={[styles.picture, isOos && styles.soldOut]}
          />
        ) : null}
      </Touchable>
      <View
        pointerEvents="box-none"
        style={[styles.control, isSearch && styles.searchControl, !image && styles.plainControl]}
      >
        {isClosed ? null : (
          <AddControl
            item={item}
            quantity={getItemQuantity(sessionItems, itemCode)}
            onChange={(change) => onPress(itemCode, undefined, undefined, change)}
          />
        )}
        {isCustomisable(item) && image && !isOos && !isSearch && !isClosed ? (
          <Text style={styles.customisable}>{I18n.t("food_customisable")}</Text>
        ) : null}
      </View>
      {isLast ? null : (
        <View style={[styles.spacer, spacerBgColor ? { backgroundColor: spacerBgColor } : null]} />
      )}
    </View>
  );
});

/**
 * Also the width of the control's frame, which centres the control under the picture.
 */
const pictureSize = 136;
/**
 * Enters both the body's padding and the control's position, so the two move together: 20 + 136 -
 * 17 puts the control 139 below the top of the row.
 */
const menuTop = 20;
/**
 * The same sum for search results gives 10 + 119 = 129.
 */
const searchTop = 10;
/** The control lies over the lower edge of the picture. */
const controlTop = pictureSize - 17;

/**
 * Without a picture the texts are centred vertically and the control's frame, 100 wide, spans the
 * whole row. The body keeps 112 free at its end, which leaves 12 between texts and control. The
 * plain styles come last in the style arrays, so their zero top wins over the search styles too.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: "$whiteColor" },
  body: { flex: 1, flexDirection: "row", gap: 12, paddingHorizontal: "$edgeSpacing", paddingTop: menuTop },
  searchBody: { paddingTop: searchTop },
  plainBody: { alignItems: "center", paddingTop: 0, paddingEnd: "$edgeSpacing + 112" },
  texts: { flex: 1 },
  soldOut: { opacity: 0.5 },
  offer: {
    alignSelf: "flex-start",
    maxWidth: "100%",
    overflow: "hidden",
    marginBottom: 5,
    paddingHorizontal: 6,
    borderRadius: 6,
    lineHeight: 20,
    fontSize: 12,
    fontWeight: "bold",
    color: "$accentColor",
    backgroundColor: "$softBrandColor",
  },
  name: { fontSize: 15, lineHeight: 20, fontWeight: "bold", color: "$foodChineseBlack" },
  description: { marginTop: 4, fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
  price: { marginTop: 6 },
  picture: { width: pictureSize, height: pictureSize, borderRadius: 16, backgroundColor: "$foodLightGray" },
  control: {
    position: "absolute",
    top: menuTop + controlTop,
    end: "$edgeSpacing",
    width: pictureSize,
    alignItems: "center",
  },
  searchControl: { top: searchTop + controlTop },
  plainControl: { top: 0, bottom: 0, width: 100, justifyContent: "center" },
  customisable: { marginTop: 4, fontSize: 12, lineHeight: 16, color: "$foodSlateGray" },
  spacer: {
    position: "absolute",
    bottom: 0,
    start: "$edgeSpacing",
    end: "$edgeSpacing",
    height: 1,
    backgroundColor: "$foodBrightGray",
  },
});
