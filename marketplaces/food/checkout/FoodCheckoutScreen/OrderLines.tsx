import { I18n } from "../../../../src/i18n/I18n";
import { RequestState } from "../../../../src/store/states";
import { present } from "../../../../src/utils/present";
import { FoodOrderItem } from "../../summary/FoodOrderItem";
import { getQuantityMax } from "../../summary/getQuantityMax";
import { customizeItem, showFoodOrderItemCustomizeScreen } from "../customizeItem";
import { updateItemQtyRequest } from "../sessionChanges";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";
import { Section } from "./Section";

/** The dishes of the basket. */
export function OrderLines({ checkout }: CheckoutPartProps) {
  const { data, restaurantData, requestState } = useCheckoutState(checkout);
  const { menuItemsMap, menuModifiersMap, restaurant } = restaurantData;
  const lines = present(data?.items);
  if (lines.length === 0) return null;
  return (
    <Section title={I18n.t("food_checkout_items_title")}>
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
