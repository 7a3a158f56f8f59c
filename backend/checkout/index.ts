/*
 * Answers the checkout's requests: it changes the session, places the order and follows its
 * payment. A change writes to the choices, the address book or a placement, and then the session
 * is worked out again from the stored state. The credits and delivery days last worked out for the
 * customer are kept among the choices, and placing an order compares them with fresh values. An
 * open payment or an empty cart stops both paths with a 409 that lists what the customer can do
 * next.
 */
import type {
  ResolutionAction,
  SessionResolution,
  SessionShipment,
} from "../../src/checkout/CheckoutSessionData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import type { PaymentEligibility } from "../../src/payment/PaymentService";
import { bookOf, listOf, select, selectedAddress } from "../addresses/book";
import { cartAnswer } from "../cart/answer";
import { basketOf, refresh } from "../cart/basket";
import { amountOf, fils, inShop } from "../cart/money";
import { customerOf } from "../customer";
import {
  type BackendAnswer,
  badRequest,
  type Call,
  type Fields,
  isRecord,
  json,
  notFound,
  Refusal,
  type Routes,
  readFields,
} from "../http";
import { speakTo } from "../pages/pieces";
import { cardsOf } from "../paymentCards";
import { complete, confirm, findPayment, isOpen, paymentStatus, refuse } from "../payments";
import { bankPage } from "./bankPage";
import { choiceOf } from "./choices";
import { emiOf } from "./methods";
import { pickUpInstructions } from "./pickUp";
import { orderStatus, place, placements } from "./placements";
import { deliveryWishes, sessionOf } from "./session";
import { orderedLines } from "./shipments";

const minute = 60_000;

const resolution = (error: string, actions: readonly ResolutionAction[]): BackendAnswer =>
  json({ screenType: "resolution", error, actions } satisfies SessionResolution, 409);

/** Something comes before a new order: an open payment, or a cart that was just bought. */
function obstacle(call: Call): BackendAnswer | undefined {
  const say = speakTo(call);
  // The list has the newest first, so only the latest order can stand in the way. Reading it also
  // calls letTimePass on the customer's placements, so the state is looked at after that.
  const [latest] = placements(call);
  const goToCart = { action: "goto-cart", title: say("Back to the cart", "العودة إلى العربة") };
  const follow = {
    action: "goto-order-status",
    title: say("See how it stands", "عرض حالة الطلب"),
    params: { orderNr: latest?.nr },
    styleEmphasis: true,
  };
  // Tested before the cart, because goods leave the cart only in take, which is handed over as
  // onPaid: with an open payment the cart can still be full. In state "pending" no cancel action
  // is offered, since resolve would refuse it.
  if (latest && isOpen(latest)) {
    const cancel = {
      action: "api",
      title: say("Cancel this payment", "إلغاء هذا الدفع"),
      params: { cancel: latest.nr },
    };
    return resolution(
      say(
        `The payment of your order ${latest.nr} is still open. Please don't pay again before it is settled.`,
        `لا يزال دفع طلبك ${latest.nr} مفتوحًا. من فضلك لا تدفع مرة أخرى قبل أن يكتمل.`,
      ),
      [follow, ...(latest.state === "pending" ? [] : [cancel]), goToCart],
    );
  }
  if (basketOf(call).lines.length > 0) return undefined;
  // Paying takes the bought lines out of the cart, so a customer who comes back would only read
  // that it is empty. For 15 * 60,000 = 900,000 ms they are told about their order instead.
  const isBought = latest?.state === "paid" && Date.now() - latest.since < 15 * minute;
  return isBought
    ? resolution(say(`Your order ${latest.nr} is placed.`, `تم تقديم طلبك ${latest.nr}.`), [follow, goToCart])
    : resolution(say("Your cart is empty.", "عربتك فارغة."), [goToCart]);
}

/**
 * Joins the selected day of each shipment with commas, to compare two sessions as strings. A
 * shipment without a selected day still takes its place: days A and none give "A,", which differs
 * from "A" for one shipment. Null gives "".
 */
const daysOf = (shipments: readonly SessionShipment[] | null): string =>
  (shipments ?? [])
    .map(({ promises }) => promises?.find(({ isSelected }) => isSelected)?.deliveryDate)
    .join();

type Change = (fields: Fields, call: Call) => void;

const changes: Record<string, Change> = {
  // Changes nothing itself, but passes through changing, so that reading a session also refreshes
  // the basket and records what was seen.
  session: () => undefined,
  "set-address": ({ addressKey }, call) => {
    const address = listOf(call).data?.find((one) => one.addressKey === addressKey);
    if (!address) throw notFound();
    select(bookOf(call), call.marketplace, Number(address.id));
  },
  "set-payment-method": ({ paymentMethodCode, cardToken }, call) => {
    // The session lists the methods for this country and amount, so a code from elsewhere fails:
    // valU is unknown outside "EG".
    const method = sessionOf(call).paymentMethods?.find(({ code }) => code === paymentMethodCode);
    if (!method) throw badRequest();
    if (cardToken !== undefined && !cardsOf(call).some(({ id }) => id === cardToken)) throw notFound();
    // A request without a cardToken keeps the card chosen earlier. The instalment plan is dropped
    // each time, so it has to be chosen after the method and card.
    const { card } = choiceOf(call);
    Object.assign(choiceOf(call), { method: method.code, card: cardToken ?? card, emiPlan: undefined });
  },
  "set-credits": ({ useCredits }, call) => {
    choiceOf(call).useCredits = useCredits === true;
  },
  "set-delivery-option": ({ code, active }, call) => {
    // hasOwn turns down inherited names such as "toString", which a plain lookup would find.
    if (typeof code !== "string" || !Object.hasOwn(deliveryWishes, code)) throw notFound();
    // Taking the code out before adding it keeps the list free of duplicates when the same wish is
    // sent twice.
    const others = choiceOf(call).delivery.filter((one) => one !== code);
    choiceOf(call).delivery = active === true ? [...others, code] : others;
  },
  "set-shipment-option": ({ shipmentId, selectedDate }, call) => {
    const shipment = sessionOf(call).shipments?.find(({ id }) => id === shipmentId);
    // Only a day that this shipment offers is stored; an unknown shipment fails here too, as its
    // promises are undefined.
    if (!shipment?.promises?.some(({ deliveryDate }) => deliveryDate === selectedDate)) throw notFound();
    choiceOf(call).days[shipment.id] = String(selectedDate);
  },
  "set-emi-plan": ({ idEmiPlan }, call) => {
    const cards = sessionOf(call).paymentMethods?.flatMap((method) => method.cards ?? []);
    // Cards carry plans only from a certain amount on, so below it no id matches. A null id is let
    // through and clears the plan.
    const plan = cards?.flatMap((card) => card.emiPlans ?? []).find(({ id }) => id === idEmiPlan);
    if (idEmiPlan !== null && !plan) throw notFound();
    choiceOf(call).emiPlan = plan && String(plan.id);
  },
  "set-donation": ({ amount }, call) => {
    // The range is negated as a whole so that NaN fails as well. Both ends are allowed, and 0
    // takes the donation back.
    if (typeof amount !== "number" || !(amount >= 0 && amount <= 1000)) throw badRequest();
    choiceOf(call).donation = amount;
  },
  resolve: ({ params }, call) => {
    // The number comes back from the cancel action that obstacle offered. The search covers only
    // the customer's own placements.
    const placement = placements(call).find(({ nr }) => isRecord(params) && nr === params.cancel);
    if (!placement) throw notFound();
    if (placement.state === "pending" || placement.state === "paid") {
      throw new Refusal(409, {
        en: "Your bank has the payment already.",
        ar: "وصل الدفع إلى البنك بالفعل.",
      });
    }
    refuse(placement, { en: "You cancelled this payment.", ar: "ألغيت هذا الدفع." });
  },
};

const changing =
  (change: Change) =>
  (call: Call): BackendAnswer => {
    customerOf(call);
    change(readFields(call), call);
    // Refreshing comes after the change and before sessionOf, which reads this basket.
    refresh(basketOf(call), call.country);
    const { credits, ...session } = sessionOf(call);
    // Credits stay out of the answer but are remembered for placeOrder. The obstacle is looked for
    // last, so it sees what resolve has just done.
    Object.assign(choiceOf(call), { seenCredits: credits, seenDays: daysOf(session.shipments) });
    return obstacle(call) ?? json(session);
  };

function placeOrder(call: Call): BackendAnswer {
  customerOf(call);
  const say = speakTo(call);
  const { total } = readFields(call);
  const before = obstacle(call);
  if (before) return before;
  const session = sessionOf(call);
  const days = daysOf(session.shipments);
  // If no session was recorded, the fresh values stand in for the seen ones and these two
  // comparisons pass.
  const { seenCredits = session.credits, seenDays = days } = choiceOf(call);
  // Credits are compared separately because the total doesn't include their effect: with a total
  // of 100 and credits falling from 30 to 20, the total stays 100 while the payment rises from 70
  // to 80.
  if (typeof total !== "number" || fils(total) !== fils(session.total) || seenCredits !== session.credits) {
    return resolution(say("The total has changed meanwhile.", "تغيّر الإجمالي في هذه الأثناء."), [
      { action: "refresh-page", title: say("See the new total", "عرض الإجمالي الجديد"), styleEmphasis: true },
    ]);
  }
  if (seenDays !== days) {
    return resolution(say("It can't come on that day any more.", "لم يعد التوصيل في ذلك اليوم ممكنًا."), [
      { action: "refresh-page", title: say("See the new day", "عرض اليوم الجديد"), styleEmphasis: true },
    ]);
  }
  const address = selectedAddress(call, call.marketplace);
  if (!address) {
    return resolution(say("Where shall we deliver?", "إلى أين نوصل طلبك؟"), [
      { action: "change-address", title: say("Choose an address", "اختر عنوانًا"), styleEmphasis: true },
    ]);
  }
  const { method, delivery, donation } = choiceOf(call);
  const isCard = method === PaymentMethods.CC;
  const card = session.paymentMethods
    ?.find(({ code }) => code === method)
    ?.cards?.find((one) => one.isSelected);
  // Cash is paid later, so nothing is due now. With 0, place calls pay at once and no bank step is
  // needed.
  const amount = method === PaymentMethods.COD ? 0 : fils(session.orderPaymentAmount ?? 0);
  // Credits that cover the whole order leave 0 to pay, and then no card is asked for.
  if (isCard && amount > 0 && !card) throw badRequest("Choose a card first.", "اختر بطاقة أولًا.");
  const basket = basketOf(call);
  const cart = cartAnswer(basket, call);
  const { nr } = place(
    call,
    {
      order: {
        lines: orderedLines(basket, cart.items ?? [], call),
        address,
        paymentMethodCode: method,
        ...(isCard && { cardType: card?.type?.toLowerCase(), cardMask: card?.mask?.slice(-4) }),
        emi: isCard ? emiOf(amount, choiceOf(call).emiPlan) : undefined,
        invoice: {
          ...cart.invoice,
          donation,
          discountCredit: amountOf(session.credits),
          total: session.orderPaymentAmount,
        },
        leaveAtDoor: delivery.includes("leave_at_door"),
      },
      shipments: session.shipments ?? [],
      isCvvRequired: session.isCvvRequired ?? false,
      credits: session.credits,
    },
    amount,
  );
  return json(nr);
}

function find(call: Call, number: unknown) {
  // Searches the customer's own orders in this country, so a number from another account or
  // country ends as not found.
  const placement = placements(call).find(({ nr }) => nr === number);
  if (!placement) throw notFound();
  return placement;
}

const payments = "/_svc/mp-payment-api-public/paymentintent";

export const routes: Routes = {
  ...Object.fromEntries(
    Object.entries(changes).map(([name, change]) => [
      `POST /_svc/checkout-v2/session/${name}`,
      changing(change),
    ]),
  ),
  "POST /_svc/checkout-v2/order/place-order": placeOrder,
  "GET /_svc/checkout-v2/order/order-status": (call) =>
    json(orderStatus(find(call, call.query.get("order_nr")), call)),

  "GET /_svc/order-v2/order/*": (call) => {
    // A rest of "N1/post_order_info" gives the number "N1" and the subject; other subjects are not
    // found.
    const [nr = "", subject] = call.rest.split("/");
    if (subject !== "post_order_info") throw notFound();
    const { address } = find(call, nr).order;
    return json(address.type === "collection" ? { deliveryInstructions: pickUpInstructions(call, nr) } : {});
  },

  [`POST ${payments}/complete`]: (call) => {
    const { clientSecret, idCustomerToken, cvv } = readFields(call);
    const placement = findPayment(call, clientSecret);
    complete(call, placement, idCustomerToken, cvv);
    return json(paymentStatus(placement));
  },
  [`POST ${payments}/status`]: (call) =>
    json(paymentStatus(findPayment(call, readFields(call).clientSecret))),

  /** Providers of instalments take small orders only, and want to know whom to call. */
  "POST /_svc/mp-payment-api-public/bnpl/eligibility": (call) => {
    const { paymentMethodCode, total, phone } = readFields(call);
    // The type is tested before fils gets the value. A total exactly at the country's limit still
    // qualifies.
    const isEligible =
      Boolean(phone) && typeof total === "number" && fils(total) <= inShop(2000, call.country);
    return json({
      is_eligible_customer: isEligible,
      available_payment_types: ["PAY_BY_INSTALMENTS"],
      installments: [paymentMethodCode === PaymentMethods.TABBY ? 4 : 3],
      ...(!isEligible && {
        message: speakTo(call)(
          "This order is too large for instalments. Please pay another way.",
          "قيمة الطلب أكبر من حد التقسيط. من فضلك ادفع بطريقة أخرى.",
        ),
      }),
    } satisfies PaymentEligibility);
  },

  "GET /confirm-payment": bankPage,
  "POST /confirm-payment": (call) => {
    // Only the exact word "accept" confirms; a missing or different answer is passed on as false.
    confirm(call, findPayment(call, call.query.get("payment")), call.query.get("answer") === "accept");
    return json({});
  },
};
