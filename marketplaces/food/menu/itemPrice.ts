/*
 * Works out what a dish costs with its options. The dish counts at its current price, and each
 * modifier's options are summed and then lowered by the dish's discount percentage. With 20
 * percent off, an option of 10 adds 10 - 10 * 20 / 100 = 8.
 */
import { amountOf } from "../../../src/utils/amountOf";
import { currentPrice } from "../../../src/utils/currentPrice";
import { present } from "../../../src/utils/present";
import type { FoodModifierMap } from "../FoodCheckoutSessionData";
import type { FoodMenuItemData } from "../FoodMenuData";
import type { FoodMenuModifiersMap } from "../FoodMenuModifierData";

/** Options are as much cheaper as their dish. */
export const getSurcharge = ({ discountPercentage }: FoodMenuItemData, price?: number): number =>
  amountOf(price) - (amountOf(price) * (discountPercentage ?? 0)) / 100;

/** One of the dish with the chosen options. */
export function getUnitPrice(
  item: FoodMenuItemData,
  selection: FoodModifierMap,
  modifiers: FoodMenuModifiersMap,
): number {
  // A path may lead through several modifiers, parted by slashes, and its last part is the key.
  // Without a slash lastIndexOf gives -1, so the slice starts at 0 and takes it all.
  const surcharges = Object.entries(selection).map(([path, chosen]) => {
    const options = present(modifiers[path.slice(path.lastIndexOf("/") + 1)]?.options);
    const price = options.reduce(
      (sum, option) => sum + amountOf(option.price) * (chosen[option.itemCode] ?? 0),
      0,
    );
    return getSurcharge(item, price);
  });
  return surcharges.reduce(
    (sum, surcharge) => sum + surcharge,
    amountOf(currentPrice(item.price, item.discountPrice)),
  );
}
