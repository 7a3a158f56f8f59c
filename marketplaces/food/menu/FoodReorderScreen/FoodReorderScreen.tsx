/*
 * Lets the customer pick lines of a past order and put them into the basket. The lines are fixed
 * when the screen first renders, and a parallel array of flags holds which are selected; the
 * number of units, the total and the request are all derived from those two. The button hands the
 * selected lines to the shared basket change, which either adds to an existing session or creates
 * a basket, and the screen closes only when a session comes back.
 */
import { useState } from "react";
import { View } from "react-native";
import { SafeArea } from "../../../../src/device/SafeArea";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { ImageCDN } from "../../../../src/kit/ImageCDN";
import { Price } from "../../../../src/kit/Price";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { ScrollView } from "../../../../src/kit/ScrollView";
import { Text } from "../../../../src/kit/Text";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { amountOf } from "../../../../src/utils/amountOf";
import { present } from "../../../../src/utils/present";
import { countUnits } from "../../countUnits";
import { type BasketOrigin, createBasket } from "../../createBasket";
import type { FoodSessionItem } from "../../FoodCheckoutSessionData";
import type { FoodMenuItemsMap } from "../../FoodMenuData";
import type { FoodPastOrderData } from "../../FoodPastOrderData";
import { FoodCheckoutService } from "../../FoodServices";
import { getItemQuantity } from "../getItemQuantity";
import { type BasketOwner, useBasketChange } from "../useBasketChange";
import { isAvailable } from "./isAvailable";
import { ReorderRow } from "./ReorderRow";

export interface FoodReorderScreenProps extends ScreenProps, BasketOwner, BasketOrigin {
  /**
   * Its lines are read once, on the first render; its notices about missing dishes and changed
   * prices are read on each render.
   */
  order: FoodPastOrderData;
  /** What is in the basket already. */
  sessionItems?: readonly FoodSessionItem[];
  /**
   * Gives the rows the names and pictures of the dishes, which the past lines are looked up in by
   * code.
   */
  menuItemsMap: FoodMenuItemsMap;
}

/** A past order, whose dishes go into the basket once more, all or some of them. */
export function FoodReorderScreen(props: FoodReorderScreenProps) {
  const { navigator, order, menuItemsMap, restaurant } = props;
  // Kept in state so that the list stays the same while the screen is open. The flags refer to
  // lines by position, and a list that changed under them would select the wrong dishes.
  const [lines] = useState(() => present(order.items));
  // Starts with all that can be had again: for lines that are available, sold out and available
  // the flags are true, false, true. A row that isn't available can't be pressed, so its flag
  // stays false.
  const [selectedItems, setSelectedItems] = useState(() => lines.map(isAvailable));
  const { isChanging, changeBasket } = useBasketChange(props);
  // Goes by position and not by item code, since the same dish may stand in the order twice with
  // different options.
  const selected = lines.filter((_line, index) => selectedItems[index]);
  // With 0 the button is disabled, greyed and without its badge, so an empty selection can't be
  // sent.
  const quantity = countUnits(selected);
  // Each price is for one unit, so it is multiplied by the quantity: 2 at 12.5 and 1 at 8 make 33.
  const total = selected.reduce((sum, { price, qty }) => sum + amountOf(price) * qty, 0);

  // Builds a new array from the latest flags, so that quick presses on several rows don't undo
  // each other.
  const flip = (index: number) =>
    setSelectedItems((flags) => flags.map((flag, position) => (position === index ? !flag : flag)));
  // Passes two functions to changeBasket: one that sends the request and one that judges from a
  // session whether the dishes have arrived. With a session code the lines are added to that
  // basket; without one a new basket is created that holds them from the start.
  const addToBasket = async () => {
    const session = await changeBasket(
      (sessionCode) =>
        sessionCode
          ? FoodCheckoutService.addItemsToCheckoutSession({ sessionCode, items: selected })
          : createBasket(props, { items: selected }),
      ({ items }) => {
        // The earlier lines come from the props of the render in which the button was pressed. For
        // each selected dish the quantity must be exactly what was there plus what was selected:
        // with 1 in the basket and a selected line of 2, it has to be 3. Counting goes by item
        // code over all lines, so a dish selected twice with different options is compared by its
        // sum.
        const [now, before] = [present(items), present(props.sessionItems)];
        return selected.every(
          ({ itemCode }) =>
            getItemQuantity(now, itemCode) === getItemQuantity([...before, ...selected], itemCode),
        );
      },
    );
    // Without a session the screen stays open with its selection, so the customer can try again.
    if (session) void navigator.dismissModal();
  };

  // The button gives way to the closing message only when isAcceptingOrders is exactly false; a
  // restaurant that leaves the field out can still be ordered from. Row keys include the position
  // because item codes may repeat.
  return (
    <ScreenView>
      <View style={styles.header}>
        <View style={styles.titles}>
          <Text style={styles.hint}>{I18n.t("food_reorder_from")}</Text>
          <Text accessibilityRole="header" style={styles.name}>
            {restaurant.name}
          </Text>
        </View>
        <ImageCDN
          imageKey={restaurant.images?.[0]}
          type="foodOutletBanner"
          resizeMode="cover"
          style={styles.picture}
        />
      </View>
      <ScrollView withContentTopOffset={false} style={styles.body}>
        {order.hasMissingItems ? (
          <Text style={styles.message}>{I18n.t("food_reorder_missing_items_message")}</Text>
        ) : null}
        {order.itemPricesChanged ? (
          <Text style={styles.message}>{I18n.t("food_reorder_items_price_change_message")}</Text>
        ) : null}
        {lines.map((line, index) => (
          <ReorderRow
            key={`${line.itemCode}-${index}`}
            line={line}
            menuItemsMap={menuItemsMap}
            isSelected={Boolean(selectedItems[index])}
            onPress={() => flip(index)}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        {restaurant.isAcceptingOrders === false ? (
          <Text style={styles.closed}>{restaurant.closeMsg}</Text>
        ) : (
          <Button
            title={I18n.t("food_reorder_add_to_cart")}
            onPress={addToBasket}
            disabled={quantity === 0}
            isLoading={isChanging}
            loaderColor={ThemeManager.colors.whiteColor()}
            renderAfter={() => (
              <View style={styles.sum}>
                <Price
                  price={total}
                  isCompact
                  style={[styles.buttonText, quantity === 0 && styles.disabledText]}
                />
                {quantity > 0 ? <Text style={styles.badge}>{quantity}</Text> : null}
              </View>
            )}
            style={[styles.button, quantity === 0 && styles.disabledButton]}
            textStyle={[styles.buttonText, quantity === 0 && styles.disabledText]}
          />
        )}
      </View>
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: "$edgeSpacing",
    backgroundColor: "$whiteColor",
  },
  titles: { flex: 1, gap: 2 },
  hint: { fontSize: "$appFontCallout", color: "$foodSlateGray" },
  name: { fontSize: 22, fontWeight: "bold", color: "$foodChineseBlack" },
  picture: { width: 50, height: 52, borderRadius: 10, backgroundColor: "$foodLightGray" },
  body: { backgroundColor: "$foodLightGray" },
  message: {
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 10,
    fontSize: 13,
    lineHeight: 18,
    color: "$fadedRedColor",
  },
  footer: {
    padding: "$edgeSpacing",
    // Replaces the general padding at the bottom only, where the footer may have to clear the
    // device's safe area.
    paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing"),
    borderTopWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  closed: { textAlign: "center", fontSize: "$appFontCallout", lineHeight: 20, color: "$foodSlateGray" },
  button: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 18,
    borderRadius: 14,
    backgroundColor: "$accentColor",
  },
  disabledButton: { backgroundColor: "$foodLightBlueColor" },
  buttonText: { fontSize: "$appFontBody", fontWeight: "bold", color: "$whiteColor" },
  disabledText: { color: "$grayColor" },
  sum: { flexDirection: "row", alignItems: "center", gap: 10 },
  badge: {
    overflow: "hidden",
    minWidth: 26,
    paddingHorizontal: 6,
    borderRadius: 13,
    lineHeight: 26,
    textAlign: "center",
    fontSize: 13,
    fontWeight: "bold",
    color: "$accentColor",
    backgroundColor: "$whiteColor",
  },
});
