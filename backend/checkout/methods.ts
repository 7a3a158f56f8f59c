/*
 * Works out which ways to pay a session offers for an amount, and the bank's instalments for
 * cards. methodsOf builds the list from the country, the platform header, the saved cards and the
 * customer's choices, and takes the plans of each card from plansOf. emiOf later turns the chosen
 * plan id into the instalment stored with the order. Both use the same table and rounding, so the
 * order agrees with what was shown for the same amount.
 */
import type {
  SessionCard,
  SessionEmiPlan,
  SessionPaymentMethod,
} from "../../src/checkout/CheckoutSessionData";
import type { EMIData } from "../../src/payment/EMIData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { amountOf, inShop, priceWords } from "../cart/money";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { cardsOf } from "../paymentCards";
import { choiceOf } from "./choices";

const { CC, APPLE_PAY, TABBY, TAMARA, VALU, COD } = PaymentMethods;

/** Months, and what the bank charges for them in per cent. */
const tenures = [
  [3, 0],
  [6, 2],
  [12, 4],
] as const;

/** So much, in hundredths, divided by months and with the bank's fee. */
const monthlyOf = (total: number, [months, fee]: (typeof tenures)[number]) =>
  Math.ceil((total * (100 + fee)) / 100 / months);

/** What an order says about the plan that it is paid with. */
export function emiOf(total: number, plan: unknown): EMIData | undefined {
  // The id must have the form that plansOf gives out, such as "emi-6". No plan or an unknown one
  // yields undefined, and the order then carries no instalment.
  const tenure = tenures.find(([months]) => plan === `emi-${months}`);
  return tenure && { installment: amountOf(monthlyOf(total, tenure)) };
}

export function plansOf(total: number, call: Call): SessionEmiPlan[] {
  const say = speakTo(call);
  const { emiPlan } = choiceOf(call);
  return tenures.map((tenure) => {
    const [months, fee] = tenure;
    // The fee is added before dividing, and the result is rounded up so that the instalments cover
    // the sum: 100000 over 12 months at 4% is 104000 / 12 = 8666.67, so 8667.
    const monthly = priceWords(monthlyOf(total, tenure), call.country);
    return {
      id: `emi-${months}`,
      tenure: say(`${months} months`, `${months} أشهر`),
      installment: say(`${monthly.en} a month`, `${monthly.ar} شهريًا`),
      fee: fee === 0 ? say("No fee", "بدون رسوم") : say(`${fee}% fee`, `رسوم ${fee}%`),
      isSelected: emiPlan === `emi-${months}`,
      terms: [
        say("Your bank divides the amount within three days.", "يقسّم البنك المبلغ خلال ثلاثة أيام."),
        say("Returned items shorten the plan.", "المنتجات المرتجعة تقلّل الأقساط."),
      ],
    };
  });
}

/** The ways to pay so much, in hundredths. */
export function methodsOf(total: number, call: Call): SessionPaymentMethod[] {
  const say = speakTo(call);
  const { country } = call;
  const { method, card } = choiceOf(call);
  const cards = cardsOf(call);
  // A remembered card that is no longer saved falls back to the default card, then to the first.
  // Without cards this is undefined.
  const chosen = cards.find(({ id }) => id === card) ?? cards.find(({ isDefault }) => isDefault) ?? cards[0];
  const canDivide = total >= inShop(500, country);
  // Rounded up like the bank's plans: 10001 in 4 parts is 2500.25, shown as 2501.
  const quarter = priceWords(Math.ceil(total / 4), country);
  const third = priceWords(Math.ceil(total / 3), country);
  // Marks the chosen card as selected, and placeOrder reads the card from that mark. Plans are the
  // same for each card, since they depend on the amount alone.
  const sessionCard = ({ id, ccMasked, ccType, isDefault }: (typeof cards)[number]): SessionCard => ({
    id,
    mask: ccMasked,
    type: ccType,
    isDefault,
    isSelected: id === chosen?.id,
    ...(canDivide && {
      emiCalloutMessage: say("Pay in <b>instalments</b> with your bank", "ادفع على <b>أقساط</b> مع بنكك"),
      emiPlans: plansOf(total, call),
    }),
  });
  const byCountry: SessionPaymentMethod[] =
    country === "EG"
      ? [{ code: VALU, name: say("valU, in up to 24 months", "ڤاليو، حتى 24 شهرًا") }]
      : [
          {
            code: TABBY,
            name: say("Tabby, in 4 payments", "تابي، على 4 دفعات"),
            message: say(
              `${quarter.en} today. <a href="https://tabby.example/how">How it works</a>`,
              `${quarter.ar} اليوم. <a href="https://tabby.example/how">كيف تعمل</a>`,
            ),
          },
          {
            code: TAMARA,
            name: say("Tamara, in 3 payments", "تمارا، على 3 دفعات"),
            message: say(`${third.en} today`, `${third.ar} اليوم`),
          },
        ];
  // Cash gets its own status only above the limit; an order exactly at it can still be paid in
  // cash.
  const methods: SessionPaymentMethod[] = [
    { code: CC, name: say("Credit or debit card", "بطاقة ائتمان أو خصم"), cards: cards.map(sessionCard) },
    ...(call.headers["x-platform"] === "ios" ? [{ code: APPLE_PAY, name: "Apple Pay" }] : []),
    ...byCountry,
    {
      code: COD,
      name: say("Cash on delivery", "الدفع عند الاستلام"),
      ...(total > inShop(3000, country) && {
        status: "disabled",
        message: say("Not for orders of this size", "غير متاح لطلب بهذه القيمة"),
      }),
    },
  ];
  // Without a card nobody pays by card yet.
  const isReady = method !== CC || chosen !== undefined;
  // The entry is spread after the status, so a "disabled" of its own wins even when that method is
  // the chosen one.
  return methods.map((one) => ({
    status: isReady && one.code === method ? "active" : "available",
    ...one,
  }));
}
