/*
 * Defines what a restaurant page holds, the values it starts with, and how a restaurant's answer
 * becomes part of that. The answer is stripped of nulls, its discounts are picked by its menu
 * code, and its items and modifiers are turned into maps. Those discounts then feed a further map,
 * from an item's code to the terms of its gift. The basket, the screen state and the visits are no
 * part of that reading.
 */
import { ScreenState } from "../../../src/store/states";
import { withoutNulls } from "../../../src/utils/withoutNulls";
import type { FoodCheckoutSessionData } from "../FoodCheckoutSessionData";
import { FoodDiscountType } from "../FoodConstants";
import type { FoodDiscountData } from "../FoodDiscountData";
import type { BuyXGetY } from "../FoodMenuData";
import type {
  BuyXGetYDiscountsMap,
  FoodRestaurantData,
  FoodRestaurantMappedData,
} from "../FoodRestaurantData";
import { FoodRestaurantMenuUtil } from "../menu/FoodRestaurantMenuUtil";

export interface RestaurantState extends FoodRestaurantMappedData {
  buyXGetYDiscountsMap: BuyXGetYDiscountsMap;
  screenState: ScreenState;
  /** Why the last load failed. */
  message: string;
  /** What the error view's retry repeats, where that is not the load. */
  requestErrorType?: "SESSION_CONVERSION_FAILED";
  /** Empty while there is no basket. */
  sessionCode: string;
  checkoutSessionData: FoodCheckoutSessionData;
  /** After a long absence the customer starts at the top again. */
  visits: number;
}

export const firstState: RestaurantState = {
  restaurant: {},
  menuItemsMap: {},
  menuModifiersMap: {},
  buyXGetYDiscountsMap: {},
  screenState: ScreenState.DEFAULT,
  message: "",
  sessionCode: "",
  checkoutSessionData: {},
  visits: 1,
};

function giftsByItem(discounts: readonly FoodDiscountData[]): BuyXGetYDiscountsMap {
  const gifts = new Map<string, BuyXGetY>();
  for (const { discountType, configs } of discounts) {
    if (discountType !== FoodDiscountType.BXGY) continue;
    const { x, y, xSet = {} } = configs ?? {};
    // The keys of xSet don't matter, only the codes in its values. A code that comes up twice
    // keeps the terms of the last discount that names it.
    for (const itemCode of Object.values(xSet).flat()) gifts.set(itemCode, { x, y });
  }
  return Object.fromEntries(gifts);
}

/** What the page keeps of a restaurant's answer. */
export function readRestaurant(answer: FoodRestaurantData) {
  const restaurant = withoutNulls(answer);
  const { menu = {}, menuCode } = restaurant;
  // The kind falls back to type here, before giftsByItem, which looks at discountType alone and
  // would skip such a discount.
  const discounts = FoodRestaurantMenuUtil.getCurrentMenuDiscounts(restaurant.discounts, menuCode).map(
    (discount) => ({ ...discount, discountType: discount.discountType ?? discount.type }),
  );
  return {
    restaurant: { ...restaurant, discounts },
    menuItemsMap: FoodRestaurantMenuUtil.getMenuItemsMap(menu.items),
    menuModifiersMap: FoodRestaurantMenuUtil.getMenuModifiersMap(menu.modifiers),
    buyXGetYDiscountsMap: giftsByItem(discounts),
  };
}
