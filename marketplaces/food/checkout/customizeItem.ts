import type { FoodSessionItem } from "../FoodCheckoutSessionData";
import type { FoodCheckout } from "./FoodCheckout";
import { addItemToCart } from "./sessionChanges";

/** Lets the customer choose the options of a dish in the basket anew. */
export function customizeItem(checkout: FoodCheckout, line: FoodSessionItem): void {
  const { restaurantData, data } = checkout.state;
  const { restaurant, menuItemsMap, menuModifiersMap } = restaurantData;
  const item = menuItemsMap[line.itemCode];
  if (!item) return;
  void checkout.navigator.showModal({
    screen: "zarn.FoodItemModifierScreen",
    passProps: {
      item,
      menuModifiersMap,
      menuItemsMap,
      restaurant,
      sessionItem: line,
      sessionItems: data?.items,
      sessionCode: checkout.visit.sessionCode,
      deliveryType: data?.deliveryType,
      scheduleAt: data?.scheduleAt,
      onAddToCart: (wish) => addItemToCart(checkout, wish),
    },
  });
}
