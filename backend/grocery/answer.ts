/*
 * Turns a basket into the cart that the app shows, with its prices, coupon, credits, payment
 * choices and texts. Sums run in hundredths along one path: the subtotal less the discount plus
 * delivery is the total, and the total less credits is what is left to pay. Texts are written from
 * those numbers at the end. Building a cart also notes in the basket how much it takes from
 * credits, so the function isn't free of side effects.
 */
import type { GroceryCartData, GroceryCartItem } from "../../marketplaces/daily/GroceryCartData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { DailyExperiences } from "../../src/store/DailyExperiences";
import { currentAccount } from "../accounts";
import { apply, coupons, textOf } from "../cart/coupons";
import { amountOf, fils, priceWords, sumWords, worth } from "../cart/money";
import { products } from "../catalog/products";
import { countries } from "../countries";
import { creditsLeft } from "../credits";
import type { Call } from "../http";
import { isForMember, isMember } from "../membership/members";
import { speakTo } from "../pages/pieces";
import { cardsOf } from "../paymentCards";
import { productKeys } from "../pictures/products";
import type { GroceryBasket, Line } from "./basket";
import { codesOf, mostOf, pricesOf, sizeOf } from "./goods";
import { keptPayments } from "./keptPayments";
import { slotFor } from "./slots";

/**
 * Picked once, when the module loads; stock that runs out later doesn't change the choice. Without
 * a match it is undefined, and giftIn then gives nothing.
 */
const gift = products.find(
  ({ shelf, name, stock }) => shelf === "groceries" && /bread/i.test(name.en) && stock > 0,
);

const promoted = Object.entries(coupons).filter(([code]) => ["HELLO10", "BIG15"].includes(code));

const recordOf = (line: Line, { country, language }: Call, isIn: boolean): GroceryCartItem => {
  const { product, qty } = line;
  const { price, now } = pricesOf(line, country, isIn);
  // dealPrice is set only for a real reduction: a price of 12 with now at 9 gives 9, while 12 and
  // 12 give null.
  return {
    sku: product.sku,
    ...codesOf(line),
    freebieText: "",
    qty,
    qtyMax: mostOf(line),
    title: product.name[language],
    size: sizeOf(line, { language }),
    imageKey: productKeys(product.sku)[0],
    price,
    dealPrice: now < price ? now : null,
  };
};

/** Lines as the app reads them, of which so many can't come. */
export const missing = (lines: readonly Line[], call: Call): GroceryCartItem[] =>
  lines.map((line) => ({ ...recordOf(line, call, isMember(call)), oosQty: line.qty }));

/**
 * The gift is made anew for each answer and never stored in basket.lines. It therefore vanishes
 * when the subtotal falls below the limit, and it can't add to the subtotal.
 */
function giftIn(isThere: boolean, call: Call): GroceryCartItem[] {
  if (!isThere || !gift) return [];
  // qtyMax is overridden so that the customer can't raise the number of free pieces; price stays
  // as it is, and the next line sets dealPrice to 0.
  const free = { ...recordOf({ product: gift, isSoon: false, qty: 1, since: 0 }, call, false), qtyMax: 1 };
  return [{ ...free, freebieText: speakTo(call)("Free", "مجانًا"), dealPrice: 0 }];
}

/** The whole cart, which answers every request to it. A code that was refused is told once. */
export function groceryCart(basket: GroceryBasket, call: Call, refused = ""): GroceryCartData {
  const { country, language } = call;
  const say = speakTo(call);
  const price = (sum: number) => priceWords(sum, country)[language];
  const written = (sum: number) => sumWords(sum, country)[language];
  // Used for the line prices, the coupon and the delivery fee alike, so that the whole cart is
  // reckoned on one footing.
  const isIn = isForMember(basket, call);
  // Prices become hundredths before they are multiplied: three pieces at 9.5 add 950 * 3 = 2850.
  const subtotal = basket.lines.reduce(
    (sum, line) => sum + fils(pricesOf(line, country, isIn).now) * line.qty,
    0,
  );
  // Whoever reads their credits in another shop has this reckoned there, too.
  const shop = { country, marketplace: "daily" } as const;
  const { discount, message } = apply(basket.coupon, subtotal, shop, isIn);
  // Tried apart from the coupon in the basket, so a refused code leaves the discount as it was;
  // only its error goes into the answer.
  const refusal = refused ? apply(refused, subtotal, shop, isIn) : undefined;
  // Reaching the limit exactly is enough. It is held against the subtotal before the discount, so
  // using a coupon can't bring the fee back.
  const delivery = subtotal === 0 || isIn || subtotal >= worth(100, call) ? 0 : worth(10, call);
  // With a subtotal of 8000, a discount of 800 and a fee of 1000, this is 8200.
  const total = subtotal - discount + delivery;

  const giftFrom = worth(75, call);
  const gifts = giftIn(subtotal >= giftFrom, call);
  const { paymentMethodCode = "", creditCardMask, paymentToken, useCredits = false } = basket.payment;
  const isCustomer = currentAccount(call) !== undefined;
  // Credits already paid into an order win over the present balance, so the cart goes on showing
  // what was taken. With ?? a creditsUsed of 0 counts as well.
  const credits = basket.payment.creditsUsed ?? (isCustomer ? creditsLeft(call) : 0);
  // Never more than the total: of 8200, credits of 3000 leave 5200, and credits of 10000 give only
  // 8200 and leave 0.
  const fromCredits = useCredits ? Math.min(credits, total) : 0;
  // Keeps the amount this answer shows, so a cart built without being sent to the customer would
  // make the note wrong.
  basket.seenCredits = fromCredits;
  const left = total - fromCredits;
  // Cash on delivery counts as unpaid. In automatic mode it isn't offered, and the cart asks for a
  // card just as if no method were chosen.
  const isUnpaid = paymentMethodCode === "" || paymentMethodCode === PaymentMethods.COD;
  const isPaid = !isUnpaid && basket.payment.creditsUsed !== undefined;
  // The free text replaces only a sum of exactly 0, and only where it is passed: delivery for
  // nothing reads "Free", while an empty cart's subtotal is written as an amount.
  const entry = (title: string, sum: number, free = "") => ({
    title,
    value: sum === 0 && free ? free : written(sum),
  });

  // count adds up pieces, the gift included: lines of 2 and 3 with the bread make 6. A coupon that
  // takes nothing off is shown as an empty couponCode, though the basket keeps it.
  return {
    cartCode: "G1",
    count: [...basket.lines, ...gifts].reduce((count, { qty }) => count + qty, 0),
    items: [...basket.lines.map((line) => recordOf(line, call, isIn)), ...gifts],
    fees: delivery > 0 ? [{ code: "delivery_fee" }] : [],
    orderSubtotal: amountOf(subtotal),
    orderSubtotalWithDiscount: amountOf(subtotal - discount),
    orderTotal: amountOf(total),
    currencyCode: countries[country].currency,
    checkoutMode: basket.isAuto ? DailyExperiences.AUTO_CHECKOUT : DailyExperiences.MANUAL_CHECKOUT,
    deliverySlot: slotFor(basket.slotCode, basket.isAuto, country),
    errorState:
      basket.isAuto && isUnpaid && subtotal > 0
        ? {
            headerColor: "#B04F00",
            headerMessage: say("Choose a card, and we order for you", "اختر بطاقة لنطلب نيابةً عنك"),
          }
        : null,
    message: basket.news.map((text) => text[language]).join(" "),
    freebieMessage:
      subtotal === 0 || gifts.length > 0
        ? ""
        : say(
            `Add ${price(giftFrom - subtotal)} more for free bread`,
            `أضف ${price(giftFrom - subtotal)} لتحصل على خبز مجاني`,
          ),
    promotedCoupons: promoted.map(([couponCode, coupon]) => ({
      couponCode,
      title: textOf(coupon, call)[language],
      description: say(
        "Once for each customer, on everything in your cart.",
        "مرة واحدة لكل عميل على كل ما في عربتك.",
      ),
      endDate: `${new Date().getFullYear() + 1}-03-31`,
    })),
    discount: {
      couponCode: discount > 0 ? basket.coupon : "",
      successMessage:
        discount > 0 ? `${say("", "\u200F")}<b>${basket.coupon}</b>: ${message?.[language]}` : "",
      ...(refusal?.error && {
        error: {
          message: (refusal.errorHTML ?? refusal.error)[language],
          errorType: "not_applicable",
          isCustomMessage: Boolean(refusal.errorHTML),
          msgLinks: [],
        },
      }),
    },
    paymentDetails: {
      paymentMethodCode: paymentMethodCode as "",
      ccType: isCustomer ? cardsOf(call).find(({ id }) => id === paymentToken)?.ccType : "",
      creditCardMask,
      paymentToken,
      useCredits,
      canUseCredits: credits > 0,
      orderPaymentAmount: amountOf(left),
      availablePaymentMethods: [
        PaymentMethods.CC,
        PaymentMethods.APPLE_PAY,
        ...(basket.isAuto ? [] : [PaymentMethods.COD]),
      ],
      hasApplePaySubscription: isCustomer && keptPayments(call).has(PaymentMethods.APPLE_PAY),
    },
    orderSummary: [
      {
        entries: [
          entry(say("Subtotal", "المجموع الفرعي"), subtotal),
          ...(discount > 0 ? [entry(say("Coupon", "القسيمة"), -discount)] : []),
          entry(say("Delivery", "التوصيل"), delivery, `<b>${say("Free", "مجانًا")}</b>`),
        ],
      },
      {
        entries: [
          { title: say("Total", "الإجمالي"), value: `<b>${written(total)}</b>` },
          ...(fromCredits > 0
            ? [
                entry(say("From your credits", "من رصيدك"), -fromCredits),
                {
                  title: isPaid ? say("The rest", "الباقي") : say("Left to pay", "المتبقي للدفع"),
                  value: `<b>${written(left)}</b>`,
                },
              ]
            : []),
        ],
      },
    ],
    loyaltyComponentInfo: {
      renderLoyaltyComponent: delivery > 0,
      messageText: say("Members get every delivery free", "التوصيل مجاني دائمًا للأعضاء"),
      linkText: say("See Zarn One", "تعرّف على زارن ون"),
      linkUrl: "/zarnone",
    },
  };
}
