/*
 * Builds the texts in English and Arabic that the checkout shows around fees, gifts and the
 * membership. Each function takes the basket or sums in hundredths together with the call, which
 * decides the language and the money. Nothing is stored or changed here. Where a text doesn't
 * apply, its key is left out of the result.
 */
import type { FoodCheckoutSessionData } from "../../marketplaces/food/FoodCheckoutSessionData";
import type { FoodVipPopupData } from "../../marketplaces/food/vip/FoodVipPopupData";
import { priceWords, worth } from "../cart/money";
import type { Call } from "../http";
import { bannerPicture, speakTo } from "../pages/pieces";
import type { Basket } from "./baskets";
import { gift, giftCodeOf, isGiven } from "./offers";
import { freeDeliveryFrom, isFar } from "./prices";

/** What the fees are for. */
export function feeWords({ restaurant }: Basket, call: Call) {
  const say = speakTo(call);
  // The sum from which delivery is free depends on the restaurant and the country, so the text
  // can't name a fixed one.
  const { en, ar } = priceWords(freeDeliveryFrom(restaurant, call.country), call.country);
  return {
    deliveryFeeInfo: say(
      `<p>It goes to who brings your food. From <b>${en}</b> on this fee is waived.</p>`,
      `<p>تذهب إلى من يوصل طعامك. نعفيك من هذه الرسوم ابتداءً من <b>${ar}</b>.</p>`,
    ),
    // Who is near comes fast.
    isDeliveryFeeHighlighted: restaurant.kilometres < 3,
    serviceFeeInfo: say(
      "<p>It pays for the app and for help with your order.</p>",
      "<p>تغطي تكلفة التطبيق والمساعدة في طلبك.</p>",
    ),
    longDistanceRange: say(`(${restaurant.kilometres} km)`, `(${restaurant.kilometres} كم)`),
    longDistanceFeeInfo: say(
      "<p>This restaurant is more than 7 km from you.</p>",
      "<p>يبعد هذا المطعم عنك أكثر من 7 كم.</p>",
    ),
  };
}

/** What is missing for the restaurant's offers. */
export function missingFor({ restaurant, lines }: Basket, call: Call) {
  const hasGift = restaurant.menu.some((dish) => isGiven(dish, restaurant));
  // A single line has to hold more than `gift.x`; two lines of the same dish are not added
  // together. The text below says three, so it has to change along with that limit.
  const isEarned = lines.some(({ dish, qty }) => isGiven(dish, restaurant) && qty > gift.x);
  // Nothing is said either if no dish has the gift or if it is already earned.
  if (!hasGift || isEarned) return {};
  const text = speakTo(call)(
    "Take three of the same dish to get it.",
    "اختر ثلاثة من الطبق نفسه للحصول عليه.",
  );
  return { [giftCodeOf(restaurant)]: text };
}

/** What the membership is, to who pays for the delivery. */
export function membershipPopup(delivery: number, call: Call): FoodVipPopupData {
  // `delivery` has to be the fee that is really charged, as the text promises to save exactly
  // that.
  const say = speakTo(call);
  const fee = priceWords(delivery, call.country);
  return {
    title: say("<b>Free delivery</b> from today on", "<b>توصيل مجاني</b> ابتداءً من اليوم"),
    messages: [
      say(`You would save ${fee.en} on this order.`, `كنت ستوفر ${fee.ar} في هذا الطلب.`),
      say("Free delivery in the whole shop, too.", "وتوصيل مجاني في المتجر كله أيضًا."),
    ],
    bannerImageUrl: bannerPicture("members-save", "strip", call),
    buttonText: say("Try it free for 30 days", "جرّبه مجانًا لمدة 30 يومًا"),
    buttonLink: "/zarnone",
  };
}

/** What the membership would bring to who pays for the delivery. */
export function membershipWords(
  { restaurant }: Basket,
  subtotal: number,
  delivery: number,
  call: Call,
): FoodCheckoutSessionData["generated"] {
  // Who pays nothing for delivery has nothing to save, so all hints are left out.
  if (delivery === 0) return {};
  const say = speakTo(call);
  const fee = priceWords(delivery, call.country);
  const least = freeDeliveryFrom(restaurant, call.country);
  // What is still needed for free delivery. With 6000 as the least and a subtotal of 4500, 1500 is
  // missing and the bar below stands at 0.75.
  const missing = priceWords(least - subtotal, call.country);
  const vipNudgeMessage = say(
    `Save <highlight>${fee.en}</highlight> with <b>Zarn One</b>`,
    `وفّر <highlight>${fee.ar}</highlight> مع <b>زارن ون</b>`,
  );
  // What the long way costs stays to be paid, so nothing here is called free.
  if (isFar(restaurant)) return { vipNudgeMessage };
  // Spreading `false` adds nothing, so with a small fee the popup's key is absent. The bar is left
  // out for far restaurants by the return above.
  return {
    vipNudgeMessage,
    vipProgressBar: {
      message: say(
        `Only <highlight>${missing.en}</highlight> more for free delivery`,
        `<highlight>${missing.ar}</highlight> فقط لتوصيل مجاني`,
      ),
      progress: subtotal / least,
    },
    // Only where it would save a good deal.
    ...(delivery >= worth(9, call) && {
      vipNudgePopup: { ...membershipPopup(delivery, call), cooldownHours: 24 },
    }),
  };
}
