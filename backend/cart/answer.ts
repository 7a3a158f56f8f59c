/*
 * Prices a basket and words the result for the customer's country and language. The pieces are
 * priced first; their sum then decides the gift and the coupon, the fees come from the same
 * pieces, and the total joins them all. A first-generation grocery request is answered from that
 * finished cart. Sums stay in fils while they are added and become amounts on the way out. The
 * basket is taken as it stands: stock and price changes are the work of refresh in basket.ts,
 * which is not called here.
 */
import type { CartData, CartProgress, FeeGroup } from "../../src/cart/CartData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { smallestEmiOrder } from "../emiPlans";
import { firstCartAnswer } from "../grocery/first/answer";
import { isFirstGeneration } from "../grocery/first/isFirstGeneration";
import type { Call } from "../http";
import { isMember } from "../membership/members";
import { productRow, section, speakTo } from "../pages/pieces";
import { monthlyFor } from "../valuTenures";
import type { Basket } from "./basket";
import { apply } from "./coupons";
import { giftFor } from "./gift";
import { type Fee, feesOf, freeFrom, sumOf, totalOf } from "./invoice";
import { alongWith, planOf, priceOf, recordsOf } from "./lines";
import { membershipOffers } from "./memberships";
import { amountOf, fils, priceWords } from "./money";
import { bookletOf, trayOf } from "./tray";

/**
 * Takes the subtotal in fils. With a threshold of 10000 and a subtotal of 7500 the message names
 * the missing 2500; at exactly 10000 it is empty.
 */
function progressOf(subtotal: number, call: Call): CartProgress {
  const threshold = freeFrom(call.country);
  const { en, ar } = priceWords(Math.max(0, threshold - subtotal), call.country);
  return {
    threshold: amountOf(threshold),
    fbzItemsTotal: amountOf(subtotal),
    message:
      subtotal < threshold
        ? speakTo(call)(`Add <b>${en}</b> more for free delivery`, `أضف <b>${ar}</b> لتحصل على توصيل مجاني`)
        : "",
  };
}

/** The whole cart, which answers every request to it. */
export function cartAnswer(basket: Basket, call: Call): CartData {
  // basketOf chooses between the two baskets by the same isFirstGeneration test, so basket and
  // answer belong together.
  const cart = shopCart(basket, call);
  return isFirstGeneration(call) ? firstCartAnswer(basket, cart, call) : cart;
}

function shopCart(basket: Basket, call: Call): CartData {
  const { country, language } = call;
  const say = speakTo(call);
  const price = (sum: number) => priceWords(sum, country)[language];
  // A plan's price is part of the price of its piece, so it counts towards the subtotal, the fees,
  // the gift and the coupon.
  const goods = basket.lines.map((line) => ({
    product: line.product,
    quantity: line.quantity,
    price: priceOf(line) + fils(planOf(line, call)?.price ?? 0),
  }));
  const subtotal = sumOf(goods);
  // Fees are worked out from the goods before any coupon, so a discount can't bring a delivery fee
  // back.
  const { shipping, express, customs } = feesOf(goods, country);
  // Gifts join the items further down but not the goods, so they raise neither the subtotal nor
  // the cart count.
  const gift = giftFor(subtotal, basket.gift, call);
  const isIn = isMember(call);
  // Names the column of a fee that this customer pays. Customs are added up without it, so members
  // pay them like anyone else.
  const fee = isIn ? "vip" : "sum";
  const coupon = apply(basket.coupon, subtotal, call, isIn);
  const lines = basket.lines.flatMap((line) => recordsOf(line, call));
  const priced = { code: basket.coupon, subtotal, call };
  // Cashback is reported in the invoice but not taken off here. A subtotal of 10000 with a
  // discount of 1000 and 1200 for shipping makes 10200.
  const total =
    subtotal - coupon.discount + totalOf(shipping, fee) + totalOf(express, fee) + totalOf(customs);
  const groups = (fees: Fee[]): FeeGroup[] =>
    fees.map(({ name, sum, goods: of }) => ({
      title: name[language],
      price: sum > 0 ? `<b>${price(sum)}</b>` : `<b>${say("Free", "مجانًا")}</b>`,
      items: of.map(({ product }) => product.name[language]),
    }));
  // Rounds up to whole fils, so the parts together are never less than the total: 10000 in three
  // is 3334 each, 10002 in all.
  const parts = (count: number) => price(Math.ceil(total / count));
  // monthlyFor reckons in amounts, not fils, hence the conversion there and back.
  const monthly = price(fils(monthlyFor(amountOf(total))));

  // The membership offers are spread in for non-members only; for a member those keys are absent,
  // not empty.
  return {
    screenType: "success",
    cartCount: goods.reduce((count, { quantity }) => count + quantity, 0),
    savedcartCount: basket.saved.length,
    items: [...lines, ...alongWith(lines.at(-1), gift.items)],
    savedcart: basket.saved.flatMap((line) => recordsOf(line, call).slice(0, 1)),
    coupon: {
      code: basket.coupon,
      message: coupon.message?.[language] ?? "",
      error: coupon.error?.[language] ?? "",
      errorHTML: coupon.errorHTML?.[language] ?? "",
    },
    invoice: {
      subtotal: amountOf(subtotal),
      discountCoupon: amountOf(coupon.discount),
      cashbackCoupon: amountOf(coupon.cashback),
      feeShipping: amountOf(totalOf(shipping, fee)),
      vipShipping: amountOf(totalOf(shipping, "vip")),
      feeDartex: amountOf(totalOf(express, fee)),
      vipDartex: amountOf(totalOf(express, "vip")),
      customs: amountOf(totalOf(customs)),
      total: amountOf(total),
    },
    cartFreebies: { offers: gift.offers, linkUrl: "/gifts" },
    cartFreebie: gift.choice,
    messages: basket.news.map((text) => text[language]),
    cms:
      goods.length > 0
        ? {
            data: [
              section(
                [productRow(call, { en: "You may also like", ar: "قد يعجبك أيضًا" }, "/bestsellers")],
                undefined,
                "bottom",
              ),
            ],
          }
        : {},
    payments: [
      PaymentMethods.CC,
      PaymentMethods.APPLE_PAY,
      PaymentMethods.COD,
      ...(country === "EG" ? [PaymentMethods.VALU] : [PaymentMethods.TABBY, PaymentMethods.TAMARA]),
    ],
    emiPlans: total >= fils(smallestEmiOrder(country)),
    bnplMaxInstallments: {
      tabby: say(`4 payments of <b>${parts(4)}</b>`, `4 دفعات بقيمة <b>${parts(4)}</b>`),
      tamara: say(`3 payments of <b>${parts(3)}</b>`, `3 دفعات بقيمة <b>${parts(3)}</b>`),
      valu: say(`Pay ${monthly} a month for a year`, `ادفع ${monthly} شهريًا لمدة سنة`),
    },
    // Egypt's cart counts towards free delivery in the server's own words.
    progressBar: country === "EG" && subtotal > 0 ? progressOf(subtotal, call) : null,
    couponTray: trayOf(priced),
    applicableCoupons: bookletOf(priced),
    ...(isIn ? {} : membershipOffers(lines, priced)),
    cobrandCashbackMessage: say(
      'Get <b>5% back</b> with the <a href="/credit-card">zarn credit card</a>',
      'استرد <b>5%</b> مع <a href="/credit-card">بطاقة زارن الائتمانية</a>',
    ),
    shippingFeeGroupDetails: shipping.length
      ? {
          message: say(
            "Fill your cart a little more and delivery is free.",
            "أضف القليل إلى عربتك ليصبح التوصيل مجانيًا.",
          ),
          groups: groups(shipping),
        }
      : {},
    dartexFeeGroupDetails: totalOf(express) > 0 ? { groups: groups(express) } : {},
    importFeeGroupDetails: customs.length
      ? {
          title: say("Import fees", "رسوم الاستيراد"),
          totalFees: price(totalOf(customs)),
          message: say(
            "Paid once, with your order. Nothing is due at the door.",
            "تُدفع مرة واحدة مع طلبك، ولا شيء عند الاستلام.",
          ),
          groups: groups(customs),
        }
      : {},
    gotoCheckoutV2: process.env.CHECKOUT !== "first",
    analytics: { items: goods.length },
  };
}
