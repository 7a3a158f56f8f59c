/*
 * Joins the ordered items with the menu, which supplies their names, and lists one row for each.
 */
import { I18n } from "../../../../src/i18n/I18n";
import { countUnits } from "../../countUnits";
import { FoodRestaurantMenuUtil } from "../../FoodUtils";
import type { FoodOrderDetailsData } from "../FoodOrderDetailsData";
import { Block } from "./Block";
import { FoodOrderDetailItem } from "./FoodOrderDetailItem";

/** The ordered dishes. */
export function ItemsBlock({ order: { items = [], menuInfo } }: { order: FoodOrderDetailsData }) {
  // Looked up by item code, for dishes and their options alike. A dish missing from the menu has
  // no name but keeps its ordered price, as does one whose discount price is missing or 0.
  const menuItems = FoodRestaurantMenuUtil.getMenuItemsMap(menuInfo?.items);
  const count = countUnits(items);
  return (
    <Block title={I18n.t("food_your_order")} note={I18n.t("item", { count })}>
      {items.map(({ itemCode, qty, price, modifiers, notes }, index) => (
        <FoodOrderDetailItem
          key={index}
          quantity={qty}
          name={menuItems[itemCode]?.name}
          price={menuItems[itemCode]?.discountPrice || price}
          modifiers={FoodRestaurantMenuUtil.getSelectedModifierOptions(modifiers, menuItems)}
          notes={notes}
        />
      ))}
    </Block>
  );
}
