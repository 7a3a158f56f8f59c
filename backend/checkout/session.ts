import type {
  CheckoutSessionData,
  InvoiceEntry,
  SessionPaymentMethod,
  SessionShipment,
} from "../../src/checkout/CheckoutSessionData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { type Account, accountOf } from "../accounts";
import { cartAnswer } from "../cart/answer";
import { basketOf } from "../cart/basket";
import { amountOf, fils, inShop, priceWords } from "../cart/money";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { cardsOf } from "../paymentCards";
import { usedCredits } from "./placements";

/** What the customer has chosen; the rest follows from the cart. */
export interface Choice {
  method: string;
  card?: string;
  useCredits: boolean;
  /** By shipment. */
  days: Record<string, string>;
  leaveAtDoor: boolean;
}

const choices = new WeakMap<Account, Choice>();

export function choiceOf(call: Call): Choice {
  const account = accountOf(call);
  const choice = choices.get(account) ?? {
    method: PaymentMethods.CC,
    useCredits: false,
    days: {},
    leaveAtDoor: false,
  };
  choices.set(account, choice);
  return choice;
}

const day = 24 * 60 * 60_000;

function promisesOf(id: string, firstDay: number, call: Call) {
  const chosen = choiceOf(call).days[id];
  const dates = [0, 1, 2].map((later) => new Date(Date.now() + (firstDay + later) * day));
  const keys = dates.map((date) => date.toISOString().slice(0, 10));
  const selected = chosen && keys.includes(chosen) ? chosen : keys[0];
  const words = new Intl.DateTimeFormat(`${call.language}-AE-u-nu-latn`, {
    weekday: "long",
    day: "numeric",
    month: "long",
  });
  return dates.map((date, index) => ({
    deliveryDate: keys[index] ?? "",
    isSelected: keys[index] === selected,
    message: `<b>${words.format(date)}</b>`,
    price: speakTo(call)("Free", "مجانًا"),
  }));
}

/** Express goods travel ahead of the rest. */
function shipmentsOf(items: ReturnType<typeof cartAnswer>["items"], call: Call): SessionShipment[] {
  const isExpress = ({ flags }: { flags?: readonly string[] }) => flags?.includes("dartex") ?? false;
  const parcels = [
    { id: "express", firstDay: 1, items: (items ?? []).filter(isExpress) },
    { id: "standard", firstDay: 2, items: (items ?? []).filter((item) => !isExpress(item)) },
  ];
  return parcels
    .filter((parcel) => parcel.items.length > 0)
    .map(({ id, firstDay, items: goods }) => {
      const promises = promisesOf(id, firstDay, call);
      const date = promises.find(({ isSelected }) => isSelected)?.message;
      return {
        id,
        items: goods.map(({ imageKey, quantity, brand, title, unitPrice, isReturnable }) => ({
          imageKey,
          quantity,
          brand,
          title,
          unitPrice,
          isReturnable,
        })),
        promises,
        mainCallout: { message: speakTo(call)(`Arrives ${date}`, `يصل ${date}`) },
      };
    });
}

function methodsOf(call: Call): SessionPaymentMethod[] {
  const say = speakTo(call);
  const { method, card } = choiceOf(call);
  const cards = cardsOf(call);
  const chosen = cards.find(({ id }) => id === card) ?? cards.find(({ isDefault }) => isDefault) ?? cards[0];
  const names: [string, string][] = [
    [PaymentMethods.CC, say("Credit or debit card", "بطاقة ائتمان أو خصم")],
    ...(call.country === "EG"
      ? []
      : ([
          [PaymentMethods.TABBY, say("Tabby, in 4 payments", "تابي، على 4 دفعات")],
          [PaymentMethods.TAMARA, say("Tamara, in 3 payments", "تمارا، على 3 دفعات")],
        ] as [string, string][])),
    [PaymentMethods.COD, say("Cash on delivery", "الدفع عند الاستلام")],
  ];
  return names.map(([code, name]) => ({
    code,
    name,
    status: code === method ? "active" : "available",
    ...(code === PaymentMethods.CC && {
      cards: cards.map(({ id, ccMasked, ccType, isDefault }) => ({
        id,
        mask: ccMasked,
        type: ccType,
        isDefault,
        isSelected: id === chosen?.id,
      })),
    }),
  }));
}

/** A present from the shop, once. */
export const creditsLeft = (call: Call) => Math.max(0, inShop(20, call.country) - usedCredits(call));

export function sessionOf(
  call: Call,
): Required<Pick<CheckoutSessionData, "total" | "shipments">> & CheckoutSessionData & { credits: number } {
  const say = speakTo(call);
  const { invoice = {}, items, coupon } = cartAnswer(basketOf(call), call);
  const { useCredits, method, leaveAtDoor } = choiceOf(call);
  const total = fils(invoice.total ?? 0);
  const fromCredits = useCredits ? Math.min(creditsLeft(call), total) : 0;
  const entry = (title: string, sum: number | undefined, isShown = Boolean(sum)): InvoiceEntry[] =>
    isShown
      ? [
          {
            title,
            amount:
              sum === 0 ? say("Free", "مجانًا") : priceWords(fils(sum ?? 0), call.country)[call.language],
          },
        ]
      : [];
  return {
    sectionsOrder: ["address", "shipment", "payment", "invoice"],
    total: amountOf(total),
    subtotal: invoice.subtotal,
    orderPaymentAmount: amountOf(total - fromCredits),
    credits: fromCredits,
    shipments: shipmentsOf(items, call),
    deliveryOptions: {
      leave_at_door: {
        status: leaveAtDoor ? "active" : "available",
        message: say("Leave it at the door", "اتركه عند الباب"),
      },
    },
    showLockers: true,
    invoice: {
      sections: [
        {
          entries: [
            ...entry(say("Subtotal", "المجموع الفرعي"), invoice.subtotal),
            ...entry(say("Coupon", "القسيمة"), -(invoice.discountCoupon ?? 0)),
            ...entry(say("Delivery", "التوصيل"), (invoice.feeShipping ?? 0) + (invoice.feeDartex ?? 0), true),
            ...entry(say("Import fees", "رسوم الاستيراد"), invoice.customs),
            ...entry(say("Your credits", "رصيدك"), -amountOf(fromCredits)),
          ],
        },
      ],
    },
    ...(coupon?.code && { coupon: { message: coupon.message, error: coupon.error } }),
    isCvvRequired: method === PaymentMethods.CC && total > inShop(1000, call.country),
    useCredits,
    walletAmount: amountOf(creditsLeft(call)),
    paymentMethods: methodsOf(call),
  };
}
