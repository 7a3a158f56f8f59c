/*
 * Answers the checkout that sends its wishes with each request: a preview, the placing of the
 * order and questions about its status, for carts and trade-ins alike. `preview` and `placeOrder`
 * both build a draft and ask `obstacle` what stands in its way. The preview also notes the day it
 * promised, and placing compares that day and the total with a fresh draft before it makes a
 * placement. A receipt is kept beside the placement, from which `statusOf` answers later. The
 * wallet's balance is worked out from these receipts.
 */
import type { ResolutionData } from "../../src/cart/CartData";
import type {
  OrderPreviewData,
  PlaceOrderResponse,
  ShippingPreferenceGroups,
} from "../../src/checkout/CheckoutData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import type { PaymentEligibility } from "../../src/payment/PaymentService";
import { bookByCountry } from "../bookByCountry";
import { amountOf, fils, inShop, priceWords } from "../cart/money";
import { localDay } from "../clock";
import { countries } from "../countries";
import { creditsLeft } from "../credits";
import { customerOf } from "../customer";
import { isDeviceVerified } from "../deviceVerification";
import { isFirstGeneration } from "../grocery/first/isFirstGeneration";
import { firstOrderStatus, placeFirstOrder } from "../grocery/first/orders";
import { type BackendAnswer, type Call, isRecord, json, notFound, type Routes, readFields } from "../http";
import { bannerPicture, productRow, section, speakTo } from "../pages/pieces";
import { cardsOf } from "../paymentCards";
import { complete, isOpen, paymentStatus, refuse } from "../payments";
import { cardOffer } from "./cardOffer";
import { charityOf } from "./charity";
import { type Draft, draft, warningFor } from "./draft";
import { emiOf, plansOf } from "./methods";
import { type Placement, place, placements } from "./placements";
import { orderedLines } from "./shipments";

const day = 24 * 60 * 60_000;

/** What is known of a placement that came from here. */
interface Receipt {
  /** What the order's answers say once it is placed. */
  order: PlaceOrderResponse;
  /** In hundredths. */
  fromWallet: number;
  /** The bank sees its customer before there is a payment to complete. */
  isSeenFirst: boolean;
}
/**
 * Keyed by the placement object, so a receipt goes when its placement does. A placement made
 * elsewhere has none, and readers have to allow for that.
 */
const receipts = new WeakMap<Placement, Receipt>();

/** The day that the customer has last seen promised: for each offer that they trade in for, and for the cart. */
const promised = bookByCountry(() => new Map<unknown, string>());
/**
 * Counts in the country's own calendar, so the same number of days gives another date once
 * midnight has passed there.
 */
const dayOf = ({ country }: Call, { days }: Draft) => localDay(country, Date.now() + days * day);

/**
 * The balance isn't stored: it is 75 less what paid orders took. After one paid order that took 30
 * it is 45. Orders that are open or refused take nothing.
 */
const balanceOf = (call: Call): number =>
  placements(call)
    .filter(({ state }) => state === "paid")
    .reduce((left, placement) => left - (receipts.get(placement)?.fromWallet ?? 0), inShop(75, call.country));

/** Something comes before this order. */
function obstacle(call: Call, { basket, method, isCashTaken, address }: Draft): ResolutionData | undefined {
  const say = speakTo(call);
  const goToCart = { action: "goto-cart", label: say("Back to the cart", "العودة إلى العربة") };
  // The way back to the cart is added last, so there is a way out even when nothing else can be
  // done.
  const because = (message: string, ...actions: NonNullable<ResolutionData["actions"]>): ResolutionData => ({
    screenType: "resolution",
    message,
    actions: [...actions, goToCart],
  });
  // An open payment is looked for first: a customer who comes back in the middle of paying should
  // hear about that before anything about the cart or the address.
  const latest = placements(call).find(isOpen);
  if (latest) {
    const cancel = {
      action: "api",
      label: say("Cancel this payment", "إلغاء هذا الدفع"),
      params: { cancel: latest.nr },
    };
    // A pending payment can't be called off, so the button is left out; `cancel` keeps to the same
    // rule.
    return because(
      say(
        `The payment of your order ${latest.nr} is still open. Please don't pay again before it is settled.`,
        `لا يزال دفع طلبك ${latest.nr} مفتوحًا. من فضلك لا تدفع مرة أخرى قبل أن يكتمل.`,
      ),
      ...(latest.state === "pending" ? [] : [cancel]),
    );
  }
  if (basket.lines.length === 0) return because(say("Your cart is empty.", "عربتك فارغة."));
  if (!address) {
    const label = say("Choose an address", "اختر عنوانًا");
    return because(say("Where shall we deliver?", "إلى أين نوصل طلبك؟"), {
      action: "reset-address",
      label,
      style: "emphasis",
    });
  }
  // Too much cash is the one method refused here. A missing card is no obstacle, so that the
  // preview can still open and offer the choice.
  if (method !== PaymentMethods.COD || isCashTaken) return undefined;
  // This limit is the one by which `draft` decides whether cash is taken, so the two numbers have
  // to change together.
  const { en, ar } = priceWords(inShop(3000, call.country), call.country);
  return because(say(`We take up to ${en} in cash at the door.`, `نقبل حتى ${ar} نقدًا عند الباب.`), {
    action: "reset-payment",
    label: say("Pay another way", "الدفع بطريقة أخرى"),
    style: "emphasis",
  });
}

function cancel(call: Call, action: unknown): void {
  // The action comes from the request in any shape; what isn't a record matches no order.
  const placement = placements(call).find(({ nr }) => isRecord(action) && nr === action.cancel);
  // Does nothing for an order that is unknown, settled or pending. The preview goes on and shows
  // how things stand.
  if (!placement || !isOpen(placement) || placement.state === "pending") return;
  refuse(placement, { en: "You cancelled this payment.", ar: "ألغيت هذا الدفع." });
}

function preview(call: Call): BackendAnswer {
  customerOf(call);
  const wishes = readFields(call);
  // Has to come before the search for obstacles, or the payment being cancelled would still block
  // this answer.
  cancel(call, wishes.action);
  const order = draft(call, wishes);
  const before = obstacle(call, order);
  if (before) return json(before);
  // Noted only when the customer really gets to see the preview. The cart has no offer code and is
  // kept under undefined, apart from the offers of trade-ins.
  promised(call).set(wishes.offerCode, dayOf(call, order));
  const { cart, address, basket } = order;
  const say = speakTo(call);
  // The words are taken out before the news is cleared, so the call that dismisses them still
  // returns them once.
  const messages = basket.news.map((words) => words[call.language]);
  if (call.query.get("dismiss") === "1") basket.news = [];
  // The wallet, credits and plans shown here are worked out for this call. Instalment plans need a
  // chosen card, payment by card and a total of at least 500.
  const answer: OrderPreviewData = {
    invoice: order.invoice,
    items: cart.items,
    validPaymentMethods: order.offered,
    paymentMethod: order.method,
    validShippingMethods: order.shippingMethods,
    shippingMethod: order.shipping?.code,
    shippingPreferences: order.preferences,
    shippingFeeGroupDetails: cart.shippingFeeGroupDetails,
    zarnCredit: amountOf(creditsLeft(call)),
    useZarnCredit: wishes.useCredits === true,
    shippingAddress: address,
    coupon: cart.coupon,
    orderMessages: messages,
    cvvRequired: order.isCvvRequired,
    cardType: order.card?.ccType,
    selectCards: true,
    noCardsMessage: cardsOf(call).length > 0 ? "" : say("Add a card to pay with.", "أضف بطاقة للدفع بها."),
    oc: { codMessage: say("Please have the exact amount ready.", "يُرجى تجهيز المبلغ بالضبط.") },
    charity: charityOf(call),
    applyCard: cardOffer(call),
    emiPlans:
      order.card && order.method === PaymentMethods.CC && order.total >= inShop(500, call.country)
        ? plansOf(order.total, call)
        : undefined,
    deliveryWarning: warningFor(address, call),
    isDeviceVerified: isDeviceVerified(call),
    bnplMaxInstallments: call.country === "EG" ? 24 : 4,
  };
  return json(answer);
}

/** An order repeats only what was chosen, in plain words. */
const chosenOf = (groups: ShippingPreferenceGroups): ShippingPreferenceGroups =>
  Object.fromEntries(
    Object.entries(groups).map(([name, preferences]) => [
      name,
      (preferences ?? [])
        .filter(({ status }) => status === "active")
        .map((one) => ({ ...one, description: one.description?.replace(/<[^>]+>/g, "") })),
    ]),
  );

/**
 * Fixes what the customer is told about the order at the time it is placed, so that later changes
 * to cart, address or cards don't alter it. The charity is named only if something was donated.
 */
const receiptFor = (call: Call, { cart, ...order }: Draft): PlaceOrderResponse => {
  return {
    invoice: order.invoice,
    items: cart.items,
    shippingAddress: order.address,
    paymentMethodCode: order.method,
    cardType: order.card?.ccType,
    cardMask: order.card?.ccMasked,
    isPhoneVerified: order.address?.isPhoneVerified,
    shippingPreferences: chosenOf(order.preferences),
    shippingFlags: order.shipping && [order.shipping],
    charity: order.invoice.donation > 0 ? charityOf(call) : undefined,
    banner: {
      imageUrl: bannerPicture("free-delivery", "strip", call),
      linkUrl: "https://www.zarn.example/uae-en/",
    },
    cms: {
      data: [
        section(
          [productRow(call, { en: "Customers also bought", ar: "اشترى العملاء أيضًا" }, "/bestsellers")],
          undefined,
          "bottom",
        ),
      ],
    },
    cobrandCashbackMessage: cart.cobrandCashbackMessage,
    currencyCode: countries[call.country].currency,
  };
};

/** How it stands with an order. */
function statusOf(placement: Placement, { language }: Call): PlaceOrderResponse {
  const { nr: orderNr, state, secret, reason } = placement;
  // Without a receipt the order still gets its number and state, just no details.
  const { order, isSeenFirst } = receipts.get(placement) ?? {};
  // The number and status are spread last, so the receipt can't override them.
  if (state === "paid") return { ...order, orderNr, status: "confirmed" };
  if (state === "refused") return { orderNr, status: "payment_failed", error: reason?.[language] };
  // The app completes this payment itself and needs the secret for that. Where the bank comes
  // first, the app gets an address to open instead, or hears that the payment is pending if there
  // is none.
  if (!isSeenFirst) return { orderNr, status: "payment_pending", clientSecret: secret };
  const redirect = paymentStatus(placement).redirect_url;
  return redirect ? { orderNr, status: "auth_required", redirect } : { orderNr, status: "payment_pending" };
}

/**
 * An action that is undefined drops out of the JSON, and the app then just has the message to
 * show.
 */
const no = (error: string, action?: string) => json({ error, action }, 409);

function placeOrder(call: Call): BackendAnswer {
  if (isFirstGeneration(call)) return placeFirstOrder(call);
  customerOf(call);
  const say = speakTo(call);
  const wishes = readFields(call);
  // Worked out afresh from the request, not taken from the preview, so prices, stock and days are
  // those of this moment.
  const order = draft(call, wishes);
  const { address, method, card, total, basket, days, invoice } = order;
  const before = obstacle(call, order);
  // The obstacle already covers a missing address; the second test lets the compiler know that
  // there is one from here on. An empty cart sends the customer back to it.
  if (before || !address) return no(before?.message ?? "", basket.lines.length > 0 ? undefined : "goto-cart");
  // Both sides are compared in hundredths. A missing total counts as a changed one, so nothing is
  // charged that the app didn't name.
  if (typeof wishes.total !== "number" || fils(wishes.total) !== total) {
    return no(say("The total has changed meanwhile.", "تغيّر الإجمالي في هذه الأثناء."));
  }
  const seen = promised(call).get(wishes.offerCode);
  // Placing without an earlier preview is let through, as there is no promise to break. Otherwise
  // the dates must match, which they don't if midnight has passed since.
  if (seen && seen !== dayOf(call, order)) {
    return no(say("It can't come on that day any more.", "لم يعد التوصيل في ذلك اليوم ممكنًا."));
  }
  // The wallet gives what it has and the card pays the rest: with 75 in it and a total of 100, the
  // card owes 25. Other methods don't touch it.
  const fromWallet = method === PaymentMethods.ZARN_PAY_WALLET ? Math.min(balanceOf(call), total) : 0;
  // Cash is paid at the door, so nothing is due now and no payment has to be opened.
  const amount = method === PaymentMethods.COD ? 0 : Math.max(0, total - fromWallet);
  const isDue = amount > 0;
  const isCard = method === PaymentMethods.CC || method === PaymentMethods.ZARN_PAY_WALLET;
  // If credits or the wallet cover the whole sum, neither a card nor a method is needed. Otherwise
  // paying by card needs one of the customer's own.
  if (isDue && ((isCard && !card) || method === PaymentMethods.NO_PAYMENT)) {
    return no(say("Choose how you want to pay first.", "اختر طريقة الدفع أولًا."));
  }
  const emi = card && emiOf(total, wishes.emiPlan);
  // The lines share one due time, counted from now by the draft's days.
  const due = Date.now() + days * day;
  // The order goes in with its due amount beside it. It stores the last four digits of the card,
  // while the receipt keeps the whole mask.
  const placement = place(
    call,
    {
      order: {
        lines: orderedLines(basket, order.cart.items ?? [], call).map((line) => ({ ...line, due })),
        address,
        paymentMethodCode: method,
        cardType: card?.ccType?.toLowerCase(),
        cardMask: card?.ccMasked.slice(-4),
        emi,
        tradeInRef: typeof wishes.tradeInRef === "string" ? wishes.tradeInRef : undefined,
        invoice,
        leaveAtDoor: order.preferences.delivery?.some(({ status }) => status === "active"),
      },
      shipments: [],
      isCvvRequired: order.isCvvRequired,
      credits: order.credits,
    },
    amount,
  );
  // Cards that end in 3220 go to the bank first, though not when nothing is due, since there would
  // be no payment to confirm.
  const isSeenFirst = isDue && card?.ccMasked.endsWith("3220") === true;
  // Set right after placing, because `statusOf` below reads it to choose between secret and
  // redirect, and the balance needs to know what the wallet gave.
  receipts.set(placement, { order: { ...receiptFor(call, order), emi }, fromWallet, isSeenFirst });
  // Starts the payment at once instead of waiting for the app to complete it. That is what gives
  // `statusOf` a redirect to pass on.
  if (isSeenFirst) complete(call, placement, card?.id, call.headers["x-cvv"]);
  return json(statusOf(placement, call));
}

const status = (call: Call): BackendAnswer => {
  if (isFirstGeneration(call)) return firstOrderStatus(call);
  // Searched among this caller's placements, so another customer's order number ends as not found.
  const placement = placements(call).find(({ nr }) => nr === call.rest);
  if (!placement) throw notFound();
  return json(statusOf(placement, call));
};

/** Providers of instalments take small orders only. */
function eligibility(call: Call): BackendAnswer {
  customerOf(call);
  // The total is that of a full draft, with fees, donation and credits, so credits can bring an
  // order under the 2000. Tabby splits it into four parts, any other provider into three.
  const answer: PaymentEligibility = {
    is_eligible_customer: draft(call, readFields(call)).total <= inShop(2000, call.country),
    available_payment_types: ["PAY_BY_INSTALMENTS"],
    installments: [call.rest === PaymentMethods.TABBY ? 4 : 3],
  };
  return json(answer);
}

/**
 * Trade-ins use the same handlers as the cart. What sets them apart is the offer code in the
 * request, which gives the draft a basket of its own and the promised day its own key.
 */
export const routes: Routes = {
  "POST /_svc/checkout/v1/preview": preview,
  "POST /_svc/checkout/v1/checkout": placeOrder,
  "GET /_svc/checkout/v1/checkout/*": status,
  "GET /_svc/checkout/v1/wallet/balance": (call) => json({ balance: amountOf(balanceOf(call)) }),
  "POST /_svc/checkout/v1/available_payment_types/*": eligibility,
  "POST /_svc/checkout/tradein/preview": preview,
  "POST /_svc/checkout/tradein/checkout": placeOrder,
  "GET /_svc/checkout/tradein/status/*": status,
};
