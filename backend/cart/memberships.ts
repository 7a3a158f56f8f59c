import type { CartData, CartItemData } from "../../src/cart/CartData";
import { dayIn } from "../catalog/times";
import type { Call } from "../http";
import { coupons } from "./coupons";
import { inCart } from "./money";

/** Dirhams from which a cart is worth a day of the membership. */
const oneDayFrom = 1500;
const shown = 3;

/** Who tries a members' coupon hears of the membership on the way to the checkout, who buys a lot in the cart. */
export function membershipOffers(
  items: readonly CartItemData[],
  { code, subtotal, call }: { code: string; subtotal: number; call: Call },
): Pick<CartData, "showVipPush" | "vipPush" | "oneDayPush"> {
  const bought = items.filter(({ isFreebie }) => !isFreebie).slice(0, shown);
  const wantsToJoin = Object.hasOwn(coupons, code) && coupons[code]?.forMembers === true;
  return {
    showVipPush: wantsToJoin,
    vipPush: wantsToJoin ? { items: bought, date: dayIn(1, call) } : {},
    oneDayPush: subtotal >= inCart(oneDayFrom, call) ? { items: bought, discount: "10%" } : {},
  };
}
