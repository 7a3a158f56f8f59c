import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Price } from "../../../../src/kit/Price";
import { QuantitySelectorTicker } from "../../../../src/kit/QuantitySelectorTicker";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { RequestState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { FoodSessionItem } from "../../FoodCheckoutSessionData";
import { FoodRestaurantMenuUtil } from "../../FoodUtils";
import { getItemQuantity } from "../../menu/getItemQuantity";
import { getUnitPrice } from "../../menu/itemPrice";
import { customizeItem } from "../customizeItem";
import { updateItemQtyRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

/** The dishes of the basket, of which more or fewer can still be had. */
export function OrderLines({ checkout }: CheckoutPartProps) {
  const { data, restaurantData, requestState } = useCheckoutState(checkout);
  const { menuItemsMap, menuModifiersMap } = restaurantData;
  const isBusy = requestState === RequestState.LOADING;
  const lines = present(data?.items);
  if (lines.length === 0) return null;

  const drawLine = (line: FoodSessionItem) => {
    const { itemCode, itemHash, qty, modifiers = {}, notes } = line;
    const item = menuItemsMap[itemCode];
    const options = FoodRestaurantMenuUtil.getSelectedModifierOptions(modifiers, menuItemsMap);
    const others = getItemQuantity(lines, itemCode) - qty;
    return (
      <View key={itemHash} style={styles.line}>
        <Touchable
          accessibilityLabel={undefined}
          disabled={isBusy || !item}
          onPress={() => customizeItem(checkout, line)}
          style={styles.texts}
        >
          <Text style={styles.name}>{item?.name}</Text>
          {options ? <Text style={styles.options}>{options}</Text> : null}
          {notes ? <Text style={styles.options}>{notes}</Text> : null}
          {item ? (
            <Price price={getUnitPrice(item, modifiers, menuModifiersMap) * qty} style={styles.price} />
          ) : null}
        </Touchable>
        <QuantitySelectorTicker
          quantity={qty}
          quantityMin={0}
          quantityMax={item?.maxQty && item.maxQty - others}
          disabled={isBusy}
          onSelectQuantity={(wanted) =>
            updateItemQtyRequest(checkout, itemCode, itemHash, wanted, line).catch(() => undefined)
          }
        />
      </View>
    );
  };
  return <Section title={I18n.t("food_checkout_items_title")}>{lines.map(drawLine)}</Section>;
}

const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 8,
  },
  texts: { flex: 1, gap: 3 },
  name: { fontSize: 15, fontWeight: "600", color: "$foodChineseBlack" },
  options: { fontSize: 13, lineHeight: 18, color: "$foodSlateGray" },
  price: { fontSize: 14, color: "$foodChineseBlack" },
});
