/*
 * Changes and shows the grocery cart of whoever calls. Each change runs the same way: `answering`
 * fetches the basket, a `Change` edits it in place, then it is refreshed and sent back whole,
 * unless the change returned a question, which is sent instead. Some questions come before
 * anything is touched and wait for the same request with an agreement; others tell what has
 * already happened and carry the new cart along. Refusals are thrown and so skip the refresh.
 */
import type {
  GroceryDeliverySlotsData,
  GroceryResolutionOption,
  GroceryResolutionResponse,
} from "../../marketplaces/daily/GroceryCartData";
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { DailyExperiences } from "../../src/store/DailyExperiences";
import { apply, readCode } from "../cart/coupons";
import { fils } from "../cart/money";
import {
  badRequest,
  type Call,
  type Fields,
  isRecord,
  json,
  Refusal,
  type Routes,
  readFields,
} from "../http";
import { isMember } from "../membership/members";
import { speakTo } from "../pages/pieces";
import { groceryCart, missing } from "./answer";
import { type GroceryBasket, groceryBasketOf, type Line, quantityOf, refresh, setQuantity } from "./basket";
import { goodsOf, mostOf } from "./goods";
import { findGroceryOrder } from "./orderBook";
import { isFirstDay, isFull, isLate, slotFor, slotsIn } from "./slots";

/**
 * Whole numbers from 1 up. Nothing is converted first, so the text "2" is refused like 0 or 1.5;
 * taking a line out has its own operation.
 */
function readQuantity(value: unknown): number {
  if (!Number.isInteger(value) || Number(value) < 1) throw badRequest();
  return Number(value);
}

const readText = (value: unknown): string | undefined =>
  typeof value === "string" && value ? value : undefined;

/** The customer has answered the question about this very change. */
export const isAgreed = ({ resolutionAction }: Fields) =>
  isRecord(resolutionAction) && resolutionAction.code === "CONTINUE";

/**
 * Goes by the product's own category, not by the parent above it.
 */
export const needsCooling = ({ product }: Line) => ["dairy", "meat"].includes(product.category.code);

type Question = Omit<GroceryResolutionResponse, "options"> & { goOn: string; stay?: string };

/**
 * Without `stay` there is a single button, which suits a change that is already made and can't be
 * declined.
 */
export const asking = ({ goOn, stay, ...question }: Question): GroceryResolutionResponse => ({
  ...question,
  screenType: "resolution",
  options: [
    { code: "CONTINUE", value: goOn },
    ...(stay ? [{ code: "CANCEL", value: stay } satisfies GroceryResolutionOption] : []),
  ],
});

/** A change of the cart, or the question that has to be answered before it. */
type Change = (basket: GroceryBasket, fields: Fields, call: Call) => GroceryResolutionResponse | undefined;

/** Of so many in the cart and so many asked for. */
const counting =
  (total: (held: number, qty: unknown) => number): Change =>
  (basket, { pskuCode, expiryLevel, qty }, { country }) => {
    const goods = goodsOf(pskuCode, expiryLevel);
    const held = quantityOf(basket, goods);
    // Reads the quantity too, so a bad one throws before the basket is touched.
    const wanted = total(held, qty);
    // Only a rise is refused. With 3 held for a later day, setting 2 or removing the line still
    // works, while setting 4 does not.
    if (
      goods.isSoon &&
      wanted > held &&
      !isFirstDay(slotFor(basket.slotCode, basket.isAuto, country), country)
    ) {
      throw new Refusal(409, {
        en: "This expires before your delivery. It can only come on the first day that we deliver.",
        ar: "تنتهي صلاحية هذا المنتج قبل موعد توصيلك. يمكن توصيله في أول يوم متاح فقط.",
      });
    }
    setQuantity(basket, goods, wanted);
    return undefined;
  };

function setSlot(basket: GroceryBasket, fields: Fields, call: Call) {
  const say = speakTo(call);
  // Looked up among the slots offered now, so a code from a list that has gone stale finds
  // nothing.
  const slot = slotsIn(call.country).find(({ code }) => code === fields.deliverySlotCode);
  if (!slot) {
    throw new Refusal(409, {
      en: "This time has passed. Please choose another.",
      ar: "فات هذا الموعد. يرجى اختيار موعد آخر.",
    });
  }
  if (isFull(slot, call.country)) {
    throw new Refusal(409, {
      en: "This time has just been taken. Please choose another.",
      ar: "حُجز هذا الموعد للتو. يرجى اختيار موعد آخر.",
    });
  }
  const expired = isFirstDay(slot, call.country) ? [] : basket.lines.filter(({ isSoon }) => isSoon);
  const warm = isLate(slot) ? basket.lines.filter(needsCooling).slice(0, 1) : [];
  // A line can be in both lists, such as milk that expires soon; the set keeps it from being shown
  // twice.
  const lost = [...new Set([...expired, ...warm])];
  // Asked before anything changes, so declining needs no undoing. Once agreed, the same request
  // comes again and the losses are worked out afresh.
  if (lost.length > 0 && !isAgreed(fields)) {
    const reasons = [
      expired.length > 0 &&
        say("What expires soon can't wait that long.", "ما ينتهي قريبًا لا يبقى صالحًا حتى ذلك اليوم."),
      warm.length > 0 &&
        say("What has to stay cool can't come that late.", "ما يجب أن يبقى مبردًا لا يصل في وقت متأخر."),
    ];
    return asking({
      message: {
        title: say("<b>Not everything</b> can come then", "<b>بعض المنتجات</b> لا تصل في هذا الموعد"),
        description: reasons.filter(Boolean).join(" "),
      },
      items: missing(lost, call),
      goOn: say("Go on without it", "المتابعة بدونه"),
      stay: say("Keep my time", "إبقاء موعدي"),
    });
  }
  // Compares the objects themselves, which works because `lost` was picked from these very lines.
  basket.lines = basket.lines.filter((line) => !lost.includes(line));
  basket.slotCode = slot.code;
  // The mode follows the slot, so choosing a time can also switch between automatic and manual
  // checkout.
  basket.isAuto = slot.isAutoCheckout;
  return undefined;
}

/**
 * Other than `setSlot`, this changes the basket first and tells afterwards, so its question has
 * one button and brings the cart as it is now.
 */
function setMode(basket: GroceryBasket, { checkoutMode }: Fields, call: Call) {
  // Case doesn't matter. A missing mode turns into the text "UNDEFINED" and is refused below.
  const mode = String(checkoutMode).toUpperCase();
  if (mode !== DailyExperiences.AUTO_CHECKOUT && mode !== DailyExperiences.MANUAL_CHECKOUT)
    throw badRequest();
  basket.isAuto = mode === DailyExperiences.AUTO_CHECKOUT;
  // Nobody is at the door so early to pay.
  if (basket.isAuto && basket.payment.paymentMethodCode === PaymentMethods.COD) basket.payment = {};
  // Automatic checkout drops what expires soon whatever slot is chosen; going back to manual drops
  // nothing and doesn't bring it back.
  const lost = basket.isAuto ? basket.lines.filter(({ isSoon }) => isSoon) : [];
  if (lost.length === 0) return undefined;
  basket.lines = basket.lines.filter((line) => !lost.includes(line));
  const say = speakTo(call);
  return asking({
    message: {
      title: say("What has to be eaten soon stays here", "ما يجب أكله قريبًا يبقى هنا"),
      description: say("It wouldn't be fresh when we deliver.", "لن يكون طازجًا عند التوصيل."),
    },
    items: missing(lost, call),
    result: groceryCart(basket, call),
    goOn: say("All right", "حسنًا"),
  });
}

/** What is gone since then, or wouldn't fit, is told. */
function reorder(basket: GroceryBasket, { orderNr }: Fields, call: Call) {
  const { lines } = findGroceryOrder(call, orderNr).basket;
  const lost = lines.flatMap((line) => {
    const held = quantityOf(basket, line);
    // What still fits on top of the cart. Of 5 ordered, with 4 held and at most 6 allowed, 2 are
    // added and 3 are told as lost. The lower bound of 0 covers a cart that already holds more
    // than is allowed now.
    const qty = Math.max(0, Math.min(line.qty, mostOf(line) - held));
    // `setQuantity` takes the new total, not the increase, hence `held + qty`.
    if (qty > 0) setQuantity(basket, line, held + qty);
    // A copy with just the shortfall, so the line of the old order keeps its quantity.
    return qty < line.qty ? { ...line, qty: line.qty - qty } : [];
  });
  if (lost.length === 0) return undefined;
  const say = speakTo(call);
  return asking({
    message: { title: say("Not everything is there today", "ليس كل شيء متوفرًا اليوم") },
    items: missing(lost, call),
    result: groceryCart(basket, call),
    goOn: say("Go on", "متابعة"),
  });
}

/**
 * The keys are the ends of the paths under which `routes` offers them.
 */
const operations: Record<string, Change> = {
  "item/add": counting((held, qty) => held + readQuantity(qty)),
  "item/set-qty": counting((_held, qty) => readQuantity(qty)),
  "item/remove": counting(() => 0),
  "delivery-slot/set": setSlot,
  "checkout-mode/set": setMode,
  reorder,
  "payment-method/set": (basket, fields) => {
    // Replaces the whole choice: whatever the request leaves out is cleared, not kept from before.
    // Credits are used only for a literal `true`.
    basket.payment = {
      paymentMethodCode: readText(fields.paymentMethodCode),
      creditCardMask: readText(fields.creditCardMask),
      paymentToken: readText(fields.paymentToken),
      useCredits: fields.useCredits === true,
    };
    return undefined;
  },
};

const answering =
  (change: Change) =>
  (call: Call): ReturnType<typeof json> => {
    const basket = groceryBasketOf(call);
    const question = change(basket, readFields(call), call);
    // Emptied after the change and before the refresh, so whatever stood there until now doesn't
    // reach the next reading of the cart.
    basket.news = [];
    refresh(basket);
    return json(question ?? { ...groceryCart(basket, call), screenType: "normal" });
  };

/**
 * "item/add" becomes "POST /_svc/order/cart/item/add", so a new entry in `operations` needs no
 * route of its own.
 */
export const routes: Routes = {
  ...Object.fromEntries(
    Object.entries(operations).map(([name, change]) => [`POST /_svc/order/cart/${name}`, answering(change)]),
  ),

  "POST /_svc/order/cart/get": (call) => {
    // Reading refreshes as well, but unlike a change it leaves `news` standing.
    const basket = groceryBasketOf(call);
    refresh(basket);
    return json(groceryCart(basket, call));
  },

  /** A refused code leaves the one before it in force. */
  "POST /_svc/order/cart/coupon/set": (call) => {
    const basket = groceryBasketOf(call);
    const code = readCode(String(readFields(call).couponCode ?? ""));
    const subtotal = fils(groceryCart(basket, call).orderSubtotal ?? 0);
    // Tried out on the current subtotal before the basket is touched, since `apply` reports a
    // refusal as an error in its result.
    const isRefused = Boolean(apply(code, subtotal, call, isMember(call)).error);
    if (!isRefused) basket.coupon = code;
    // The basket doesn't remember a refused code, so it is handed over for this one answer.
    return json(groceryCart(basket, call, isRefused ? code : ""));
  },

  "POST /_svc/order/cart/delivery-slot/get": ({ country }) => {
    // Several slots share a day; the set leaves each day once, in the order of the slots.
    const slots = slotsIn(country);
    return json({
      deliveryDateSlots: [...new Set(slots.map(({ deliveryDate }) => deliveryDate))].map((deliveryDate) => ({
        deliveryDate,
      })),
      deliverySlots: slots,
      isAutoCheckoutAvailable: true,
      earliestAutoCheckoutSlot: slots.find(({ isAutoCheckout }) => isAutoCheckout) ?? null,
    } satisfies GroceryDeliverySlotsData);
  },
};
