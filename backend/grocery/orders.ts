import { randomInt } from "node:crypto";
import type {
  GroceryOrderData,
  GroceryOrderPlaced,
  GroceryPaymentCode,
} from "../../marketplaces/daily/checkout/GroceryCheckoutData";
import type { GroceryOrderList } from "../../marketplaces/daily/orders/GroceryOrderService";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { GroceryPlaceOrderStatus } from "../../src/store/statuses";
import { type Account, accountOf } from "../accounts";
import { listOf } from "../addresses/book";
import { amountOf, fils } from "../cart/money";
import { creditsLeft, spendCredits } from "../credits";
import { badRequest, type Call, json, notFound, Refusal, type Routes, readFields } from "../http";
import { addressLine } from "../orders/shownAddress";
import { speakTo } from "../pages/pieces";
import { complete, letTimePass, type Payment, pay, startPayment } from "../payments";
import { perVisitor } from "../visits";
import type { Words } from "../words";
import { groceryCart, missing } from "./answer";
import { type GroceryBasket, groceryBasketOf } from "./basket";
import { type Slot, slotFor } from "./slots";

interface GroceryOrder {
  nr: string;
  placedAt: number;
  /** As it was ordered. */
  basket: GroceryBasket;
  slot?: Slot;
  address: { address: string; phone?: string };
  /** Absent where there was nothing to charge. */
  payment?: Payment;
}

const ordersBy = perVisitor(() => new Map<Account, GroceryOrder[]>());

function ordersOf(call: Call): GroceryOrder[] {
  const all = ordersBy(call);
  const orders = all.get(accountOf(call)) ?? [];
  all.set(accountOf(call), orders);
  return orders;
}

const { INITIAL, PENDING, CONFIRMED, DONE, FAILED } = GroceryPlaceOrderStatus;

/** Even a quick bank takes a moment. */
const BANK_TIME = 1500;

function paymentStateOf(
  { placedAt, payment, basket }: GroceryOrder,
  call: Call,
): [GroceryPaymentCode, Words] {
  if (!payment) {
    return basket.payment.paymentMethodCode === PaymentMethods.COD
      ? [CONFIRMED, { en: "Pay when it arrives", ar: "الدفع عند الاستلام" }]
      : [DONE, { en: "Paid", ar: "مدفوع" }];
  }
  if (Date.now() - placedAt < BANK_TIME) return [INITIAL, { en: "Asking your bank", ar: "نسأل البنك" }];
  letTimePass(call, payment);
  if (payment.state === "paid") return [DONE, { en: "Paid", ar: "مدفوع" }];
  if (payment.state === "refused") return [FAILED, { en: "Payment refused", ar: "رُفض الدفع" }];
  return [PENDING, { en: "Your bank is looking at it", ar: "البنك يراجع الدفع" }];
}

function recordOf(order: GroceryOrder, call: Call): GroceryOrderData {
  const say = speakTo(call);
  const { items, orderTotal, orderSummary, checkoutMode, paymentDetails } = groceryCart(order.basket, call);
  const [statusCodePayment, statusPayment] = paymentStateOf(order, call);
  return {
    orderNr: order.nr,
    orderTotal,
    checkoutMode,
    statusMessage: say("We'll pack it shortly before it comes.", "سنجهزه قبل التوصيل بقليل."),
    statusCodeLogistics: {
      name: say("Received", "تم الاستلام"),
      color: "#3866DF",
      showProgressBar: true,
      currentProgressStage: 1,
      totalProgressStages: 4,
    },
    isInvoiceReady: false,
    deliverySlot: { name: order.slot?.name },
    deliveryDate: order.slot?.deliveryDate,
    shippingAddress: order.address,
    paymentDetails: {
      ...paymentDetails,
      paymentMethodCode: paymentDetails?.paymentMethodCode || PaymentMethods.NO_PAYMENT,
      statusCodePayment,
      statusPayment: statusPayment[call.language],
    },
    itemSections: [{ title: say("Ordered", "تم طلبها"), statusColor: "#3866DF", items }],
    orderSummary,
    cancellationNote: say(
      "You can take things off this order until we begin to pack it.",
      "يمكنك إزالة منتجات من هذا الطلب حتى نبدأ في تجهيزه.",
    ),
  };
}

/** Charges what credits leave over. Cards are known to the bank by now, so it has no questions. */
function charge(call: Call, { nr, basket }: Pick<GroceryOrder, "nr" | "basket">, amount: number) {
  const { paymentMethodCode: method, paymentToken } = basket.payment;
  if (amount === 0 || method === PaymentMethods.COD) return undefined;
  if (method !== PaymentMethods.CC && method !== PaymentMethods.APPLE_PAY) {
    throw new Refusal(409, { en: "Please choose how to pay.", ar: "يرجى اختيار طريقة الدفع." });
  }
  const payment = startPayment(call, { nr, method, amount, isCvvRequired: false, onPaid: () => undefined });
  if (method === PaymentMethods.CC) complete(call, payment, paymentToken, "");
  if (payment.state === "bank" || method === PaymentMethods.APPLE_PAY) pay(call, payment);
  return payment;
}

/** What has changed since the customer saw the cart: others took the last of something, or a price is another one. */
function changeOf(basket: GroceryBasket, total: unknown, call: Call): GroceryOrderPlaced | undefined {
  const say = speakTo(call);
  const gone = basket.lines.filter(({ product }) => product.stock < 5);
  basket.lines = basket.lines.filter((line) => !gone.includes(line));
  const cart = groceryCart(basket, call);
  if (gone.length === 0 && fils(Number(total)) === fils(cart.orderTotal ?? 0)) return undefined;
  return {
    screenType: "resolution",
    message: {
      title:
        gone.length > 0
          ? say("<b>Others were quicker</b>", "<b>سبقك آخرون</b>")
          : say("<b>The total has changed</b>", "<b>تغيّر الإجمالي</b>"),
      description: say(
        "Nothing is ordered yet. Have another look at your cart.",
        "لم يُطلب شيء بعد. ألقِ نظرة أخرى على عربتك.",
      ),
    },
    items: missing(gone, call),
    result: cart,
    options: [{ code: "CONTINUE", value: say("All right", "حسنًا") }],
  };
}

function place(call: Call): GroceryOrderPlaced {
  const basket = groceryBasketOf(call);
  const address = listOf(call).data?.find((one) => one?.defaultShipping);
  if (!address) throw badRequest("Please choose where to deliver.", "يرجى اختيار عنوان التوصيل.");
  if (basket.lines.length === 0) throw new Refusal(409, { en: "Your cart is empty.", ar: "عربتك فارغة." });
  if (basket.isAuto) throw badRequest();
  const change = changeOf(basket, readFields(call).total, call);
  if (change) return change;

  const { orderTotal = 0, paymentDetails } = groceryCart(basket, call);
  const left = fils(paymentDetails?.orderPaymentAmount ?? 0);
  const creditsUsed = Math.min(fils(orderTotal) - left, creditsLeft(call));
  const order = {
    nr: `D${randomInt(10_000_000, 100_000_000)}`,
    placedAt: Date.now(),
    basket: { ...basket, payment: { ...basket.payment, creditsUsed } },
    slot: slotFor(basket.slotCode, false),
    address: { address: addressLine(address, call), phone: address.phone },
  };
  const payment = charge(call, order, left);
  if (payment?.state !== "refused") spendCredits(call, creditsUsed);
  ordersOf(call).unshift({ ...order, payment });
  Object.assign(basket, { lines: [], coupon: "", slotCode: "" });
  return { orderNr: order.nr, screenType: "normal" };
}

const pageSize = 20;

export const routes: Routes = {
  "GET /_svc/payments-public/config": (call) => json({ zarnCreditsBalance: amountOf(creditsLeft(call)) }),

  "POST /_svc/order/order/place": (call) => json(place(call)),
  "POST /_svc/order/order/get": (call) => {
    const order = ordersOf(call).find(({ nr }) => nr === readFields(call).orderNr);
    if (!order) throw notFound();
    return json(recordOf(order, call));
  },
  "POST /_svc/order/order/list": (call) => {
    const start = (Math.max(1, Number(readFields(call).pageNr) || 1) - 1) * pageSize;
    const orders = ordersOf(call);
    return json({
      orders: orders.slice(start, start + pageSize).map((order) => recordOf(order, call)),
      hasMore: orders.length > start + pageSize,
    } satisfies GroceryOrderList);
  },
};
