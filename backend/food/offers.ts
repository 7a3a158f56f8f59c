/*
 * Describes a restaurant's offers for the app: a percentage off the menu, a free dish in three,
 * and cashback for a code. discountsOf builds the texts in the asker's language and then picks
 * which offers apply. The first two exclude one another, because isGiven demands a discount of
 * zero, while the cashback is part of every answer.
 */
import type { FoodDiscountData } from "../../marketplaces/food/FoodDiscountData";
import type { BuyXGetY } from "../../marketplaces/food/FoodMenuData";
import { chance } from "../catalog/chance";
import type { Dish, Restaurant } from "../catalog/restaurants";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { menuCodeOf } from "./menu";

/** Restaurants without a discount may give every third dish of their first course away. */
export const gift: Required<BuyXGetY> = { x: 2, y: 1 };
/**
 * All three conditions must hold, and the first two are the same for the whole restaurant. So
 * either every dish of the first course is given, or none is. The first course is that of the
 * first dish, so reordering the menu can move the gift to other dishes.
 */
export const isGiven = (dish: Dish, { code, discount, menu }: Restaurant): boolean =>
  discount === 0 && chance(`${code}:gift`) < 0.6 && dish.course === menu[0]?.course;

export const giftCodeOf = ({ code }: Restaurant): string => `${code}-gift`;

/** What everybody gets back with a code. */
export const cashback = { code: "SUPPER10", percent: 10 };

/**
 * Only the language of the call is needed, since the percentages and codes do not depend on the
 * country.
 */
export function discountsOf(restaurant: Restaurant, asker: Pick<Call, "language">): FoodDiscountData[] {
  const say = speakTo(asker);
  const { discount, menu } = restaurant;
  // An empty list means that there is no gift, and it keeps the offer out of the answer below.
  const given = menu.filter((dish) => isGiven(dish, restaurant)).map(({ code }) => code);
  // Built even when the discount is 0, and then left out of the answer, so its text with 0% is not
  // sent.
  const percentOff: FoodDiscountData = {
    discountType: "item_level",
    discountCode: `${restaurant.code}-menu`,
    isAutoapplied: true,
    isFlashDeal: discount >= 30 && restaurant.isOpen,
    displayMessage: say(`<b>${discount}% off</b> the menu`, `<b>خصم ${discount}%</b> على القائمة`),
    displayMessageDetailed: say(`<b>${discount}% off</b> the menu`, `<b>خصم ${discount}%</b> على القائمة`),
    displayMessageDetails: [
      say("The prices on the menu include it already.", "الأسعار في القائمة تشمل الخصم."),
      say("Cold drinks are left out.", "لا يشمل المشروبات الباردة."),
    ],
  };
  // Applies without a code. The configuration copies the shared gift, 2 to buy and 1 to get, and
  // adds the dishes it holds for under the code of their menu. That key has to come from
  // menuCodeOf, as the menu's own code does, for the two to match.
  const everyThird: FoodDiscountData = {
    discountType: "bxgy",
    discountCode: giftCodeOf(restaurant),
    isAutoapplied: true,
    displayMessage: say("<b>Buy 2, get 1 free</b>", "<b>اشترِ 2 واحصل على 1 مجانًا</b>"),
    shortDisplayMessage: say("2 + 1 free", "2 + 1 مجانًا"),
    displayMessageDetailed: say(
      "Of three of the same dish one costs nothing.",
      "من كل ثلاثة من الطبق نفسه واحد مجاني.",
    ),
    displayMessageDetails: [
      say("On three of the same dish. Extras are paid for.", "على ثلاثة من الطبق نفسه. تُدفع الإضافات."),
    ],
    configs: { ...gift, xSet: { [menuCodeOf(restaurant)]: given } },
  };
  const { code, percent } = cashback;
  // The order is fixed: the automatic offer, if there is one, comes before the cashback. With a
  // discount of 20 the answer holds the percentage and the cashback; with 0 and a gift, the free
  // dish and the cashback.
  return [
    ...(discount > 0 ? [percentOff] : []),
    ...(given.length > 0 ? [everyThird] : []),
    {
      discountType: "cashback",
      discountCode: code,
      isAutoapplied: false,
      couponCode: code,
      generated: {
        couponMessage1: say(`<b>${percent}% back</b>`, `<b>استرد ${percent}%</b>`),
        couponMessage2: say("as credits", "كرصيد"),
        couponMessage3: code,
      },
      displayMessage: say(
        `<b>${percent}% of your order</b> comes back as credits`,
        `<b>${percent}% من طلبك</b> يعود إليك كرصيد`,
      ),
      shortDisplayMessage: code,
      displayMessageDetailed: say(
        `<b>${percent}% of your order</b> comes back as credits`,
        `<b>${percent}% من طلبك</b> يعود إليك كرصيد`,
      ),
      displayMessageDetails: [say("Enter the code at checkout.", "أدخل الرمز عند إتمام الطلب.")],
    },
  ];
}
