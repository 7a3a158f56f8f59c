/*
 * Judges a basket's coupon code twice over: once in words for the customer, once as an amount.
 * Both ways go through the same check, so the message and the sum agree on whether the code
 * counts.
 */
import type { FoodCheckoutSessionData } from "../../marketplaces/food/FoodCheckoutSessionData";
import { isExpired, offerOf } from "../cart/wonCodes";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import type { Basket } from "./baskets";
import { cashback } from "./offers";

/**
 * An expired cashback code fails here as well, so it gets the same answer as an unknown one.
 */
const isCashback = (code: string) => offerOf(code) === cashback.code && !isExpired(code);

/** What the customer's code has come to. */
export function couponInfoOf({ wishes }: Basket, call: Call): FoodCheckoutSessionData["couponInfo"] {
  const say = speakTo(call);
  const { coupon: code } = wishes;
  // No code, or an empty one, is no mistake, so there is no message.
  if (!code) return {};
  if (!isCashback(code)) {
    return { code, errorMessage: say("We don't know this code.", "لا نعرف هذا الرمز.") };
  }
  return {
    code,
    successMessage: say(
      `You get ${cashback.percent}% back as credits.`,
      `ستسترد ${cashback.percent}% على شكل رصيد.`,
    ),
  };
}

/** What the code gives back of the dishes' price, in hundredths. */
export const cashbackOf = ({ wishes }: Basket, subtotal: number): number =>
  isCashback(wishes.coupon ?? "") ? Math.round((subtotal * cashback.percent) / 100) : 0;
