/*
 * Lays a restaurant's menu out as sections: each course with its dishes and the distance at which
 * it starts. The height and key helpers are shared with the list that draws the sections, so that
 * computed positions and drawn rows agree.
 */
import { present } from "../../../../src/utils/present";
import type { FoodMenuCategoryData, FoodMenuItemData } from "../../FoodMenuData";
import type { BuyXGetYDiscountsMap, FoodRestaurantMappedData } from "../../FoodRestaurantData";
import { FoodHeightsUtil } from "../FoodHeightsUtil";

export interface MenuSection {
  category: FoodMenuCategoryData;
  items: readonly FoodMenuItemData[];
  /** Below the first category's header. */
  position: number;
}

export interface MenuContent extends Pick<FoodRestaurantMappedData, "restaurant" | "menuItemsMap"> {
  buyXGetYDiscountsMap: BuyXGetYDiscountsMap;
}

/** The label of an offer needs room whether the dish names the offer or the restaurant does. */
export const getRowHeight = (item: FoodMenuItemData, offers: BuyXGetYDiscountsMap): number =>
  FoodHeightsUtil.getCategoryItemHeight({
    ...item,
    bxgyDiscount: offers[item.itemCode] ?? item.bxgyDiscount,
  });

export function getMenuSections({
  restaurant,
  menuItemsMap,
  buyXGetYDiscountsMap,
}: MenuContent): MenuSection[] {
  // The running height of all courses so far. A header of 40, three rows of 100 and a footer of 10
  // put the next course at 350.
  let end = 0;
  return present(restaurant.menu?.categories).map((category) => {
    // A code without a dish in the map is left out here, so it takes up no height and gets no row.
    const items = present(present(category.items).map((itemCode) => menuItemsMap[itemCode]));
    // Taken before the course's own heights are added, so the first course stands at 0.
    const position = end;
    end += FoodHeightsUtil.getCategoryItemHeaderHeight(category);
    for (const item of items) end += getRowHeight(item, buyXGetYDiscountsMap);
    end += FoodHeightsUtil.getCategoryItemFooterHeight(category);
    return { category, items, position };
  });
}

/**
 * For example "mains-dish7".
 */
export const keyOfItem = (category: FoodMenuCategoryData, itemCode: string) =>
  `${category.categoryCode}-${itemCode}`;
