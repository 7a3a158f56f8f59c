import { joinWords } from "../../../src/i18n/joinWords";
import { present } from "../../../src/utils/present";
import type { FoodModifierMap } from "../FoodCheckoutSessionData";
import { FoodDiscountType } from "../FoodConstants";
import type { FoodDiscountData } from "../FoodDiscountData";
import type { FoodMenuItemData, FoodMenuItemsMap } from "../FoodMenuData";
import type { FoodMenuModifierData, FoodMenuModifiersMap } from "../FoodMenuModifierData";

/** Without a prototype: codes come from the server. */
const byCode = <Entry>(entries: readonly (readonly [string, Entry])[]): Record<string, Entry> =>
  Object.assign(Object.create(null), Object.fromEntries(entries));

/** What the menu of a restaurant is looked up by, and how its offers and options read. */
export const FoodRestaurantMenuUtil = {
  getMenuItemsMap: (items: readonly FoodMenuItemData[] | null | undefined): FoodMenuItemsMap =>
    byCode(present(items).map((item) => [item.itemCode, { ...item, isCakeNote: item.noteType === "cake" }])),

  getMenuModifiersMap: (groups: readonly FoodMenuModifierData[] | null | undefined): FoodMenuModifiersMap =>
    byCode(present(groups).map((group) => [group.modifierCode, group])),

  /** The options of a line as a text: "2x Cheese, Olives". */
  getSelectedModifierOptions(modifiers: FoodModifierMap | null | undefined, items: FoodMenuItemsMap): string {
    const options = Object.values(modifiers ?? {}).flatMap((group) => Object.entries(group ?? {}));
    return joinWords(
      options.map(([itemCode, count]) => {
        const name = items[itemCode]?.name;
        return name && count > 1 ? `${count}x ${name}` : name;
      }),
    );
  },

  /** The offers that hold for this menu; of those with a list of dishes for each menu, only its own list. */
  getCurrentMenuDiscounts(
    discounts: readonly FoodDiscountData[] | null | undefined,
    menuCode: string | undefined,
  ): FoodDiscountData[] {
    return present(discounts).flatMap((discount) => {
      if ((discount.discountType ?? discount.type) !== FoodDiscountType.BXGY) return [discount];
      const items = discount.configs?.xSet?.[menuCode ?? ""];
      if (!menuCode || !items) return [];
      return [{ ...discount, configs: { ...discount.configs, xSet: { [menuCode]: items } } }];
    });
  },
};
