/*
 * Works out what a customer gets back for an order that didn't come, or for lines that were
 * missing or returned, and writes the invoices and credit notes. Sums are in hundredths and are
 * derived each time from the basket kept with the order. `refundsOf` is the centre: it collects
 * what is owed and splits it between card and credits, and both the refund page and `cancel` read
 * from it. The one thing changed on the order here is its `end`, which has to be set before the
 * refund is worked out.
 */
import type { InstantCartLine } from "../../marketplaces/instant/cart/InstantCartData";
import type { InstantRefundInfoData } from "../../marketplaces/instant/help/InstantRefundInfoData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { fils, sumWords } from "../cart/money";
import { giveBack } from "../credits";
import { type Call, json, notFound, Refusal, type Routes, readFields } from "../http";
import { headOf, issueInvoice } from "../invoices";
import { speakTo } from "../pages/pieces";
import type { Row } from "../pdf";
import { pictures } from "../pictures/addresses";
import type { Words } from "../words";
import { instantCart, sumsOf } from "./answer";
import { bundlesIn } from "./basket";
import { BUNDLE_SHARE } from "./bundles";
import { findInstantOrder, type InstantOrder, stepOf } from "./orders";
import { canBeCancelled, cancelReasons } from "./tracking";

/**
 * The keys are the codes that a return carries as its `reason`.
 */
export const returnReasons: Readonly<Record<string, Words>> = {
  broken: { en: "It was broken", ar: "كان تالفًا" },
  spoilt: { en: "It was past its date", ar: "كان منتهي الصلاحية" },
  wrong: { en: "It isn't what I ordered", ar: "ليس ما طلبته" },
};

/** The lines whose money goes back, and what that comes to. */
function refundedLines(order: InstantOrder, call: Call) {
  const { items } = instantCart(order.basket, call);
  // Filtering the lines by these codes, instead of looking up a line per code, lists a line once
  // even if it was both missing and returned.
  const codes = [...(order.missing ?? []), ...(order.returns ?? []).map(({ itemCode }) => itemCode)];
  return items.filter(({ itemCode = "" }) => codes.includes(itemCode));
}

/**
 * Credits are spent when the order is handed over, so an order with some counts as prepaid even if
 * the rest was due at the door.
 */
const isPrepaid = ({ basket, credits }: InstantOrder) =>
  credits > 0 || basket.payment.paymentMethodCode !== PaymentMethods.COD;

/** Who pays at the door pays for nothing that doesn't come. */
export const isRefunded = (order: InstantOrder): boolean =>
  order.end ? isPrepaid(order) : Boolean(order.missing?.length || order.returns?.length);

/** What the customer has paid for a line, without what its bundle and the coupon took off it. */
export function paidFor({ sku, qty, price = 0 }: InstantCartLine, { basket }: InstantOrder, call: Call) {
  // The coupon is spread over all goods in proportion, so each line bears its part of `discount`.
  const { goods, discount } = sumsOf(basket, call);
  // Takes the first bundle in the basket that contains the product; a line outside any bundle
  // keeps its full price.
  const bundle = bundlesIn(basket).find(({ bundle: { products } }) =>
    products.some((one) => one.sku === sku),
  );
  // `price` is for the whole line, but the bundle takes its share off only as many pieces as there
  // are bundles. If the share were 0.1, a line of 3 pieces for 3000 with one bundle would cost
  // 3000 × (1 − 0.1 / 3) = 2900.
  const cost = fils(price) * (1 - (BUNDLE_SHARE * (bundle?.qty ?? 0)) / qty);
  // With goods of 10000 and a coupon of 1000, those 2900 become 2610. Rounding is done per line,
  // so the lines together may differ slightly from the order's sum. Goods worth nothing give 0
  // instead of a division by zero.
  return goods > 0 ? Math.round((cost * (goods - discount)) / goods) : 0;
}

/** What was paid for an order before it came. */
function paidBefore({ basket, credits }: InstantOrder, call: Call) {
  const { paymentMethodCode, creditCardMask } = basket.payment;
  // At the door nothing but the credits has been paid beforehand; otherwise the rest is whatever
  // the credits left open.
  const rest = paymentMethodCode === PaymentMethods.COD ? 0 : sumsOf(basket, call).total - credits;
  // Without a card mask the card's part is 0, which sends the whole refund to the credits.
  return { all: credits + rest, byCard: creditCardMask ? rest : 0 };
}

/** What goes back. A card gets no more than it has paid, all else goes to the credits. */
function refundsOf(order: InstantOrder, call: Call) {
  const { all, byCard } = paidBefore(order, call);
  // An order that ended gives back all that was prepaid as one entry, delivery and tip included.
  // Otherwise there is one entry for each line.
  const wanted = order.end
    ? [{ title: speakTo(call)("Your order", "طلبك"), sum: all }]
    : refundedLines(order, call).map((line) => ({ title: line.title, sum: paidFor(line, order, call) }));
  // What the card can still take, carried from one entry to the next. With 5000 paid by card,
  // lines of 4000 and 2000 give 4000 to the card, then 1000 to the card and 1000 to the credits.
  let left = byCard;
  // Each entry is split in two, and the filter drops the halves that came to nothing. The entries
  // have to be handled in order, since each one lowers `left`.
  return wanted
    .flatMap(({ title, sum }) => {
      const toCard = Math.min(sum, left);
      left -= toCard;
      return [
        { title, sum: toCard, isToCard: true },
        { title, sum: sum - toCard, isToCard: false },
      ];
    })
    .filter(({ sum }) => sum > 0);
}

/** What of it goes to the credits. */
export const creditedFor = (order: InstantOrder, call: Call): number =>
  refundsOf(order, call).reduce((sum, one) => (one.isToCard ? sum : sum + one.sum), 0);

function refundInfoOf(order: InstantOrder, call: Call): InstantRefundInfoData {
  const say = speakTo(call);
  const write = (sum: number) => sumWords(sum, call.country)[call.language];
  const { creditCardMask } = order.basket.payment;
  // The position in this list ends up in the reference: for order Q12345678 the first refund is
  // RF123456781 and the second RF123456782.
  const refunds = refundsOf(order, call);
  const all = refunds.reduce((sum, one) => sum + one.sum, 0);
  // Holds true if something goes to the card and false if something goes to the credits, so a size
  // of two means both and picks the longer note.
  const ways = new Set(refunds.map(({ isToCard }) => isToCard));
  // For an order that ended, "You paid" shows what was prepaid and not the total, because cash due
  // at the door was never handed over.
  return {
    prepaidSummary: {
      bgColor: "#EEEBFA",
      items: [
        {
          title: say("You paid", "دفعت"),
          value: write(order.end ? all : sumsOf(order.basket, call).total),
        },
        { title: say("You get back", "تسترد"), value: `<b>${write(all)}</b>` },
      ],
      note:
        ways.size > 1
          ? say(
              "Your credits are back already. Banks take <b>3 to 7 days</b> to show the rest.",
              "عاد رصيدك إليك بالفعل، وتحتاج البنوك <b>من 3 إلى 7 أيام</b> لإظهار الباقي.",
            )
          : ways.has(true)
            ? say("Banks take <b>3 to 7 days</b> to show it.", "تحتاج البنوك <b>من 3 إلى 7 أيام</b> لإظهاره.")
            : say("It is in your credits already.", "أضفناه إلى رصيدك بالفعل."),
    },
    refundDetails: refunds.map(({ title, sum, isToCard }, index) => [
      { title: say("For", "مقابل"), value: title },
      { title: say("Amount", "المبلغ"), value: `<b>${write(sum)}</b>` },
      {
        title: say("To", "إلى"),
        iconLink: pictures.emoji(isToCard ? "1f4b3" : "1f4b0"),
        value: isToCard ? `•••• ${creditCardMask.slice(-4)}` : say("Your credits", "رصيدك"),
      },
      {
        title: say("Reference", "المرجع"),
        value: `RF${order.nr.slice(1)}${index + 1}`,
        copiable: true,
        description: say(
          "Your bank finds the refund by this number.",
          "يستطيع البنك العثور على المبلغ بهذا الرقم.",
        ),
      },
    ]),
  };
}

function cancel(call: Call): object {
  const { orderNr, reasonCode } = readFields(call);
  const order = findInstantOrder(call, orderNr);
  // Asking twice does no harm: the second call stops here, before any credits could be given back
  // again.
  if (order.end?.status === "cancelled") return {};
  // `Object.hasOwn` keeps names that every object inherits, such as "toString", from passing as a
  // reason.
  if (typeof reasonCode !== "string" || !Object.hasOwn(cancelReasons, reasonCode)) throw notFound();
  if (!canBeCancelled(order)) {
    throw new Refusal(409, {
      en: "Your order is already on its way.",
      ar: "طلبك في الطريق إليك بالفعل.",
    });
  }
  // Has to come before `creditedFor`. Without an `end`, `refundsOf` would count only missing and
  // returned lines and not the whole order.
  order.end = { status: "cancelled", at: Date.now() };
  giveBack(call, creditedFor(order, call));
  return {};
}

/**
 * Invoices are in English whatever the customer's language, which is why the call is copied with
 * `language` replaced. The sums come from the basket as it was ordered, so later changes to the
 * cart don't show.
 */
const rowsOf = (order: InstantOrder, call: Call): Row[] => {
  const write = (sum: number) => sumWords(sum, call.country).en.replace("\u00a0", " ");
  // Leaves out the row when the sum is 0. That holds for the negated ones too, as -0 counts as
  // false.
  const entry = (name: string, sum: number): Row[] => (sum ? [[name, write(sum)]] : []);
  const { saved, discount, delivery, wrapping, tip, total } = sumsOf(order.basket, call);
  return [
    headOf(order.nr, order.placedAt, call.country),
    [],
    ...instantCart(order.basket, { ...call, language: "en" }).items.map(
      ({ qty, title, price = 0 }): Row => [`${qty} x ${title}`, write(fils(price))],
    ),
    [],
    ...entry("Bundles", -saved),
    ...entry("Coupon", -discount),
    ...entry("Delivery", delivery),
    ...entry("Gift wrapping", wrapping),
    ...entry("For your rider", tip),
    ["Total, with VAT", write(total)],
  ];
};

/**
 * Covers one return: the number must belong to a return filed on this very order.
 */
function creditNote(call: Call) {
  const { orderNr, returnNr } = readFields(call);
  const order = findInstantOrder(call, orderNr);
  const filed = order.returns?.find(({ nr }) => nr === returnNr);
  const { items } = instantCart(order.basket, { ...call, language: "en" });
  // If no return was found this compares with undefined and could match a line that has no code,
  // so the check below tests `filed` as well.
  const line = items.find(({ itemCode }) => itemCode === filed?.itemCode);
  if (!filed || !line) throw notFound();
  // Uses the same `paidFor` as the refund page, so the note and the refund name the same amount
  // for the line.
  const sum = sumWords(paidFor(line, order, call), call.country).en.replace("\u00a0", " ");
  return { invoice_token: issueInvoice([[`Credit note ${filed.nr}`], [], [line.title, sum]]) };
}

const folder = "POST /_svc/instant/order";

export const routes: Routes = {
  [`${folder}/cancel`]: (call) => json(cancel(call)),
  [`${folder}/credit-note`]: (call) => json(creditNote(call)),
  [`${folder}/refund-info`]: (call) =>
    json(refundInfoOf(findInstantOrder(call, readFields(call).orderNr), call)),
  [`${folder}/invoice-token`]: (call) => {
    const order = findInstantOrder(call, readFields(call).orderNr);
    // There is an invoice only once the order has come; before that, or if it was cancelled, the
    // answer is the same as for an unknown order.
    if (stepOf(order).status !== "delivered") throw notFound();
    return json({ invoice_token: issueInvoice(rowsOf(order, call)) });
  },
};
