/*
 * Works out what an order would be and cost, from the cart or a single trade-in offer and the raw
 * fields of a request. Delivery comes first, as its fee goes into the sum that decides about cash;
 * then come the payment method, its fee, the credits and the total. Most wishes that don't fit
 * fall back to a default. Nothing is placed or charged here, so preview and order can both call
 * `draft` and compare results. Sums are in hundredths until `amountOf` turns them into the
 * invoice's amounts.
 */
import type { ShownAddress } from "../../src/address/ShippingAddress";
import type {
  OrderPreviewData,
  ShippingMethodOption,
  ShippingPreference,
  ShippingPreferenceGroups,
} from "../../src/checkout/CheckoutData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { ShippingPreferencesCodes } from "../../src/store/ShippingPreferencesCodes";
import { listOf } from "../addresses/book";
import { cartAnswer } from "../cart/answer";
import { add, type Basket, basketOf, refresh } from "../cart/basket";
import { amountOf, fils, inShop } from "../cart/money";
import { daysUntil } from "../catalog/hits";
import { dayIn } from "../catalog/times";
import { creditsLeft } from "../credits";
import { type Call, type Fields, isRecord } from "../http";
import { isMember } from "../membership/members";
import { speakTo } from "../pages/pieces";
import { cardsOf } from "../paymentCards";
import { pictures } from "../pictures/addresses";

const { CC, COD, TABBY, TAMARA, VALU, APPLE_PAY, ZARN_PAY_WALLET, NO_PAYMENT } = PaymentMethods;
const {
  CONTACTLESS_DELIVERY,
  SHIPMENT_CONSOLIDATION,
  SAME_DAY_DELIVERY,
  NEXT_DAY_DELIVERY,
  TWO_DAY_DELIVERY,
} = ShippingPreferencesCodes;

/** A trade-in buys one offer, and leaves the cart alone. */
function basketFor(call: Call, { offerCode }: Fields): Basket {
  // Without an offer code this is the customer's own basket, so changes to it last. With one it is
  // a basket made for this call and then dropped.
  if (typeof offerCode !== "string" || !offerCode) return basketOf(call);
  const basket: Basket = { lines: [], saved: [], coupon: "", gift: "", news: [] };
  add(basket, offerCode, 1, call.country);
  return basket;
}

const shownAddress = (call: Call, id: unknown): ShownAddress | undefined => {
  const addresses = listOf(call).data ?? [];
  // Ids are compared as text, since a request may send a number or a string. An unknown or missing
  // id gives the default address, and without a default there is none.
  const address =
    addresses.find((one) => String(one.id) === String(id)) ??
    addresses.find(({ defaultShipping }) => defaultShipping);
  // Parts that are missing are filtered out, so that no stray commas are left.
  const place = [address?.streetAddress, address?.area, address?.city?.name];
  return address && { ...address, address: place.filter(Boolean).join(speakTo(call)(", ", "، ")) };
};

/** The day that was promised costs what the cart says. Who can't wait so long pays for tomorrow, too. */
const methodsOf = (days: number, fee: number, call: Call): Required<ShippingMethodOption>[] => {
  const say = speakTo(call);
  const name = (day: string) => say(`Get it ${day}`, `يصلك ${day}`);
  // The days are an index: 0 is the same day and 1 the next. Any other number misses the list and
  // gets the two-day code, even if it is 5, so the name is what tells the real day.
  const asPromised = {
    code: [SAME_DAY_DELIVERY, NEXT_DAY_DELIVERY][days] ?? TWO_DAY_DELIVERY,
    name: name(dayIn(days, call)),
    description: say("By 9 pm", "حتى 9 مساءً"),
    priceDifference: amountOf(fee),
  };
  // The surcharge goes on top of the cart's fee: with a fee of 6 and 10 for speed, this one costs
  // 16.
  const sooner = {
    code: NEXT_DAY_DELIVERY,
    name: name(dayIn(1, call)),
    description: say("Before 2 pm", "قبل 2 ظهرًا"),
    priceDifference: amountOf(fee + inShop(10, call.country)),
  };
  // With a promise for today or tomorrow the quicker choice would gain nothing, and for tomorrow
  // both would have the same code.
  return days > 1 ? [asPromised, sooner] : [asPromised];
};

function preferencesOf(call: Call, chosen: unknown): ShippingPreferenceGroups {
  const say = speakTo(call);
  // Makes a group with one preference in it. It is active if the request names its code under the
  // same group; a request without a usable record leaves it available.
  const choice = (group: string, preference: Omit<ShippingPreference, "status">) => ({
    [group]: [
      {
        ...preference,
        status: isRecord(chosen) && chosen[group] === preference.code ? "active" : "available",
      } satisfies ShippingPreference,
    ],
  });
  return {
    ...(isMember(call)
      ? {}
      : choice("vip", {
          code: "vip",
          name: say("Delivered free", "توصيل مجاني"),
          description: say("With Zarn One, every time.", "مع زارن ون، في كل مرة."),
        })),
    ...choice("shipping", {
      code: SHIPMENT_CONSOLIDATION,
      name: say("All in one parcel", "الكل في طرد واحد"),
      description: say(
        "We wait until everything is there, so that you open the door <b>only once</b>.",
        "ننتظر حتى يجهز كل شيء، لتفتح الباب <b>مرة واحدة فقط</b>.",
      ),
    }),
    ...choice("delivery", {
      code: CONTACTLESS_DELIVERY,
      name: say("Leave it at the door", "اتركه عند الباب"),
      description: say(
        "The driver rings, leaves your order at the door and sends you a photo.",
        "يقرع السائق الجرس ويترك طلبك عند الباب ويرسل لك صورة.",
      ),
    }),
  };
}

/** Who works in an office isn't there at the weekend. */
export const warningFor = (
  address: ShownAddress | undefined,
  call: Call,
): OrderPreviewData["deliveryWarning"] => {
  const say = speakTo(call);
  // The label alone decides. The promised day isn't looked at, which is why the message speaks of
  // a parcel that may be due then.
  if (address?.label !== "WORK") return undefined;
  return {
    title: say("Closed at the weekend", "مغلق في عطلة نهاية الأسبوع"),
    message: say(
      "Offices don't take parcels on Saturday and Sunday. If yours is due then, we bring it on Monday.",
      "لا تستلم المكاتب الطرود يومي السبت والأحد. إن كان موعد طردك حينها، فسنحضره يوم الاثنين.",
    ),
    icons: [pictures.emoji("1f3e2"), pictures.emoji("1f4c6")],
  };
};

/** The order as these wishes make it. */
export function draft(call: Call, wishes: Fields) {
  const { country } = call;
  const basket = basketFor(call, wishes);
  // Comes before the cart's answer and the days are worked out, as both read the basket's lines.
  refresh(basket, country);
  const cart = cartAnswer(basket, call);
  const { invoice = {} } = cart;
  const address = shownAddress(call, wishes.shippingAddress);
  // The slowest line decides for the whole order. The 0 keeps an empty basket from giving minus
  // infinity.
  const days = Math.max(0, ...basket.lines.map(({ product }) => daysUntil(product, call)));
  const fee = fils(invoice.feeShipping ?? 0);
  const shippingMethods = methodsOf(days, fee, call);
  // An unknown code falls back to the promised day, which is first in the list.
  const shipping =
    shippingMethods.find(({ code }) => code === wishes.shippingMethod) ?? shippingMethods[0] ?? undefined;
  // A negative donation counts as none, so it can't lower the total.
  const donation = typeof wishes.donation === "number" ? Math.max(0, fils(wishes.donation)) : 0;
  const feeShipping = shipping?.priceDifference ?? 0;
  // The cart's total already holds its delivery fee, so that fee is taken out before the chosen
  // one goes in. With a fee of 6 and next-day delivery at 16, the sum grows by 10.
  const goods = fils(invoice.total ?? 0) - fee + fils(feeShipping) + donation;
  // Measured before the cash fee and before credits, so credits don't bring a dear order under the
  // limit.
  const isCashTaken = goods <= inShop(3000, country);
  const offered: string[] = [
    CC,
    ...(isCashTaken ? [COD] : []),
    ...(country === "EG" ? [VALU] : [TABBY, TAMARA]),
    ZARN_PAY_WALLET,
    APPLE_PAY,
  ];
  const wish = wishes.paymentMethod;
  // Cash stays chosen even when it isn't offered, so that `obstacle` can tell the customer about
  // the limit instead of the method changing unnoticed. An unknown method becomes a card payment.
  const method = typeof wish === "string" && [...offered, COD, NO_PAYMENT].includes(wish) ? wish : String(CC);
  const feePayment = method === COD ? inShop(5, country) : 0;
  // Credits pay for no more than is owed, so the total can't fall below zero.
  const credits = wishes.useCredits === true ? Math.min(creditsLeft(call), goods + feePayment) : 0;
  const total = goods + feePayment - credits;
  // No card steps in for an unknown id; placing the order then asks for a choice if money is due.
  const card =
    method === CC || method === ZARN_PAY_WALLET
      ? cardsOf(call).find(({ id }) => id === wishes.paymentId)
      : undefined;
  // `days` is what the due date is counted from, so next-day delivery makes it 1 even where the
  // basket's promise was later. The taxable total leaves credits out: they pay for the order but
  // don't make it cheaper.
  return {
    basket,
    cart,
    address,
    shipping,
    shippingMethods,
    /** Until the order is there. */
    days: shipping?.code === NEXT_DAY_DELIVERY ? 1 : days,
    offered,
    method,
    card,
    credits,
    total,
    isCashTaken,
    isCvvRequired: Boolean(card) && total > inShop(1000, country),
    preferences: preferencesOf(call, wishes.shippingPreferences),
    invoice: {
      ...invoice,
      feeShipping,
      feePayment: amountOf(feePayment),
      donation: amountOf(donation),
      discountCredit: amountOf(credits),
      taxableTotal: amountOf(goods + feePayment),
      total: amountOf(total),
    },
  };
}
/**
 * Taken from the function itself, so a field added to its result is known to those who use the
 * draft.
 */
export type Draft = ReturnType<typeof draft>;
