/*
 * Puts together the checkout session from the cart's answer, the customer's choices, their credits
 * and the selected address. Sums are added and compared in hundredths and turned back with
 * amountOf for the answer. The order of the steps matters: the total comes first, then the credits
 * taken from it, and what is left decides the payment methods. The route handlers call sessionOf
 * again after each change and once more before placing an order, so the two results can be
 * compared.
 */
import type { CheckoutSessionData, InvoiceEntry } from "../../src/checkout/CheckoutSessionData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { selectedAddress } from "../addresses/book";
import { cartAnswer } from "../cart/answer";
import { basketOf } from "../cart/basket";
import { amountOf, fils, inShop, sumWords } from "../cart/money";
import { creditsLeft } from "../credits";
import { isDeviceVerified } from "../deviceVerification";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";
import { charityOf } from "./charity";
import { choiceOf } from "./choices";
import { methodsOf } from "./methods";
import { shipmentsOf } from "./shipments";

/** What can be asked of the courier. */
export const deliveryWishes = {
  leave_at_door: {
    name: { en: "Leave it at the door", ar: "اتركه عند الباب" },
    description: {
      en: "The courier takes a picture of your parcel and doesn't ring.",
      ar: "يصوّر المندوب الطرد ولا يقرع الجرس.",
    },
    icon: pictures.emoji("1f6aa"),
  },
  call_first: { name: { en: "Call me first", ar: "اتصل بي أولًا" }, description: undefined, icon: undefined },
};

function deliveryOptionsOf(call: Call): CheckoutSessionData["deliveryOptions"] {
  // Holds the codes of the wishes that are switched on; the rest are listed as "available".
  const { delivery } = choiceOf(call);
  const { language } = call;
  return Object.fromEntries(
    Object.entries(deliveryWishes).map(([code, { name, description, icon }]) => [
      code,
      {
        status: delivery.includes(code) ? "active" : "available",
        message: name[language],
        description: description?.[language],
        icon,
      },
    ]),
  );
}

export function sessionOf(
  call: Call,
): Required<Pick<CheckoutSessionData, "total" | "shipments">> & CheckoutSessionData & { credits: number } {
  const say = speakTo(call);
  // A cart answer without an invoice counts as an empty one, so its total is taken as 0 below.
  const { invoice = {}, items, coupon, importFeeGroupDetails } = cartAnswer(basketOf(call), call);
  const { useCredits, method, donation } = choiceOf(call);
  // Adding in hundredths avoids fractions that don't add up: 99.95 and a donation of 5 make 9995 +
  // 500 = 10495.
  const total = fils(invoice.total ?? 0) + fils(donation);
  // Capped at the total, so what is left can't fall below zero: credits of 30000 against 10495 use
  // 10495 and leave 0.
  const fromCredits = useCredits ? Math.min(creditsLeft(call), total) : 0;
  const left = total - fromCredits;
  const shipments = shipmentsOf(items ?? [], call);
  // Returns a list of one entry or none, so that the invoice below can spread the results and
  // hidden rows vanish.
  const entry = (
    title: string,
    sum: number | undefined,
    more: Partial<InvoiceEntry> & { isShown?: boolean } = {},
  ): InvoiceEntry[] => {
    // A sum that is zero or undefined hides its row unless isShown says otherwise. Delivery sets
    // it, which is why free delivery appears as "Free" while a missing coupon doesn't appear.
    // isShown is split off so that it doesn't reach the answer.
    const { isShown = Boolean(sum), ...rest } = more;
    const amount =
      sum === 0
        ? `<highlight>${say("Free", "مجانًا")}</highlight>`
        : sumWords(fils(sum ?? 0), call.country)[call.language];
    return isShown ? [{ title, amount, ...rest }] : [];
  };
  // Undefined while no address is selected; the courier's options are then still offered. Only
  // "collection" empties them.
  const addressType = selectedAddress(call, call.marketplace)?.type;
  // Compares with false on purpose: a shipment without promises gives undefined and doesn't count
  // as delayed. One shipment whose first day isn't the selected one is enough.
  const isDelayed = shipments.some(({ promises }) => promises?.[0]?.isSelected === false);
  // Here total is the sum before credits and orderPaymentAmount the sum after them. credits stays
  // in hundredths, unlike the amounts beside it, and is for the server's own use: changing removes
  // it before answering.
  return {
    sectionsOrder: ["address", "shipment", "payment", "donation", "invoice"],
    total: amountOf(total),
    subtotal: invoice.subtotal,
    orderPaymentAmount: amountOf(left),
    credits: fromCredits,
    shipments,
    shouldCollapseShipmentSelections: true,
    deliveryOptions: addressType === "collection" ? {} : deliveryOptionsOf(call),
    ...(isDelayed && {
      deliveryOptionsPush: {
        message: say("Your order could come earlier.", "يمكن أن يصل طلبك أبكر."),
        action: say("See the days", "عرض الأيام"),
      },
    }),
    showLockers: true,
    ...(!invoice.feeShipping && {
      savingCallout: {
        message: say(
          "You save <b>the delivery fee</b> on this order",
          "توفّر <b>رسوم التوصيل</b> في هذا الطلب",
        ),
        icon: pictures.emoji("1f389"),
      },
    }),
    ...(addressType === "gift" && {
      giftMessages: {
        message: say("The parcel comes <b>without prices</b>.", "يصل الطرد <b>بدون أسعار</b>."),
        notes: [
          say("We tell the recipient when it is on its way.", "نخبر المستلم عندما يكون في الطريق."),
          say("You get the invoice, and nobody else.", "تصلك الفاتورة وحدك."),
        ],
      },
    }),
    charity: charityOf(call),
    donation,
    invoice: {
      sections: [
        {
          entries: [
            ...entry(say("Subtotal", "المجموع الفرعي"), invoice.subtotal),
            ...entry(say("Coupon", "القسيمة"), -(invoice.discountCoupon ?? 0)),
            ...entry(say("Delivery", "التوصيل"), (invoice.feeShipping ?? 0) + (invoice.feeDartex ?? 0), {
              isShown: true,
            }),
            ...entry(say("Import fees", "رسوم الاستيراد"), invoice.customs, {
              breakdown: importFeeGroupDetails,
            }),
            ...entry(say("Donation", "التبرع"), donation),
            ...entry(say("Your credits", "رصيدك"), -amountOf(fromCredits)),
          ],
        },
      ],
    },
    ...(coupon?.code && { coupon: { message: coupon.message, error: coupon.error } }),
    // Credits are as good as cash: whoever spends them shows first that the account is theirs.
    shouldVerify: fromCredits > 0 && !isDeviceVerified(call),
    isCvvRequired: method === PaymentMethods.CC && total > inShop(1000, call.country),
    ...((method === PaymentMethods.TABBY || method === PaymentMethods.TAMARA) && {
      bnplEligibilityCheckApi: "/bnpl/eligibility",
      bnplEligibilityCheckPayload: { paymentMethodCode: method, total: amountOf(left) },
    }),
    useCredits,
    walletAmount: amountOf(creditsLeft(call)),
    paymentMethods: methodsOf(left, call),
  };
}
