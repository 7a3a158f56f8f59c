/*
 * Lists the dishes in the basket, each with its quantity and a way to change its options, or a
 * line leading back to the menu when nothing is left. The rows change nothing themselves: presses
 * go to `customizeItem` and its neighbour, and new quantities to `updateItemQtyRequest`, with the
 * line they concern. While a request is loading the rows are disabled, so a second change isn't
 * started from them before the first is answered.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { Text } from "../../../../src/kit/Text";
import { RequestState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { FoodOrderItem } from "../../summary/FoodOrderItem";
import { getQuantityMax } from "../../summary/getQuantityMax";
import { customizeItem, showFoodOrderItemCustomizeScreen } from "../customizeItem";
import { updateItemQtyRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

/** The dishes of the basket. */
export function OrderLines({ checkout }: CheckoutPartProps) {
  // A failed change of quantity is swallowed in the row's handler, so the row is given a promise
  // that resolves either way.
  const { data, restaurantData, requestState } = useCheckoutState(checkout);
  const { menuItemsMap, menuModifiersMap, restaurant } = restaurantData;
  // Missing session data counts as an empty basket. The full list also goes to `getQuantityMax`
  // for each row, so a limit can take the other lines into account. Rows are keyed by `itemHash`
  // and not by `itemCode`, which leaves room for one dish on several lines.
  const lines = present(data?.items);
  return (
    <Section title={I18n.t("food_checkout_items_title")}>
      {lines.length === 0 && (
        <View style={styles.empty}>
          <Text style={styles.text}>{I18n.t("food_checkout_empty")}</Text>
          <Button
            title={I18n.t("food_checkout_back_to_menu")}
            onPress={() => void checkout.navigator.pop()}
            textStyle={styles.back}
          />
        </View>
      )}
      {lines.map((line, index) => (
        <FoodOrderItem
          key={line.itemHash}
          orderItem={line}
          isFirst={index === 0}
          menuItemsMap={menuItemsMap}
          menuModifiersMap={menuModifiersMap}
          quantityMax={getQuantityMax(line, lines, menuItemsMap)}
          disabled={requestState === RequestState.LOADING}
          onPress={() => customizeItem(checkout, line)}
          onOpen={() => showFoodOrderItemCustomizeScreen(checkout, line)}
          onUpdateQty={(itemCode, itemHash, qty) =>
            updateItemQtyRequest(checkout, itemCode, itemHash, qty, line).catch(() => undefined)
          }
          itemExclusionLabel={restaurant.itemExclusionDescription}
        />
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  empty: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
  },
  text: { flexShrink: 1, fontSize: 15, color: "$foodSlateGray" },
  back: { fontSize: 14, fontWeight: "600", color: "$accentColor" },
});
