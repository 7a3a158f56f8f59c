import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { present } from "../../../src/utils/present";
import type { FoodSessionItem } from "../FoodCheckoutSessionData";
import type { FoodCheckout } from "./FoodCheckout";
import { addItemToCart, itemHasModifiers, updateItemQtyRequest } from "./sessionChanges";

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

/** The sheet has to be gone before the dish's page opens. */
const untilSheetIsGone = 300;

/** Lets the customer change how many there are of a dish in the basket. */
export function showFoodOrderItemCustomizeScreen(checkout: FoodCheckout, line: FoodSessionItem): void {
  const { restaurantData, data } = checkout.state;
  void checkout.opener.showOverlay({
    screen: "zarn.FoodOrderItemCustomizeScreen",
    passProps: {
      sessionItem: line,
      sessionItems: present(data?.items),
      menuItemsMap: restaurantData.menuItemsMap,
      onUpdateQty: (itemCode, itemHash, qty) => updateItemQtyRequest(checkout, itemCode, itemHash, qty, line),
      onCustomize: () => void setTimeout(() => customizeItem(checkout, line), untilSheetIsGone),
    },
  });
  AnalyticsZAT.track("checkout_items_modification_click", {
    ic: line.itemCode,
    hm: itemHasModifiers(checkout, line.itemHash),
  });
}
