/*
 * Extends the general cart answer with what the first generation of the grocery store needs:
 * delivery groups, fees, credits, payment and the messages around them. The sums build on each
 * other: subtotal, less the discount, plus shipping, gives the taxable sum, and credits come off
 * last. The customer's choices are read but not changed here, and guests get neither cards nor
 * credits.
 */
import type { CartData } from "../../../src/cart/CartData";
import { PaymentMethods } from "../../../src/payment/PaymentMethods";
import { DailyExperiences } from "../../../src/store/DailyExperiences";
import { currentAccount } from "../../accounts";
import { selectedAddress } from "../../addresses/book";
import type { Basket } from "../../cart/basket";
import { apply } from "../../cart/coupons";
import { amountOf, fils, priceWords, worth } from "../../cart/money";
import { creditsLeft } from "../../credits";
import type { Call } from "../../http";
import { isMember } from "../../membership/members";
import { speakTo } from "../../pages/pieces";
import { cardsOf } from "../../paymentCards";
import { processingOrder } from "./book";
import { choicesOf } from "./choices";
import { comesQuickly, earliestSlot, groupOf, slotGroups, wishesOf } from "./groups";
import { homeVideoOf } from "./homeVideo";

/** Dirhams of groceries from which the delivery is free, and what it costs below. */
const freeFrom = 100;
const delivery = 10;
/**
 * Comes on top even where the delivery itself is free.
 */
const quickFee = 5;

/** What the first generation's cart says beside what every cart does. */
export function firstCartAnswer(basket: Basket, cart: CartData, call: Call): CartData {
  const { country, language } = call;
  const say = speakTo(call);
  const price = (sum: number) => priceWords(sum, country)[language];
  const choices = choicesOf(call);
  const { lines } = basket;
  // Keyed by offer, since the items of the general answer know their offer or bundle code but not
  // their basket line.
  const groupByOffer = new Map(lines.map((line) => [line.offer, groupOf(line, choices)]));
  const items = cart.items ?? [];

  // Sums are reckoned in fils from here on and turned back by `amountOf` only in the answer.
  const subtotal = fils(cart.invoice?.subtotal ?? 0);
  const { discount } = apply(basket.coupon, subtotal, call, isMember(call));
  const least = worth(freeFrom, call);
  // Measured before the discount, so a coupon can't cost the customer the free delivery. Exactly
  // 100 is enough, and members need no minimum.
  const isFree = subtotal >= least || isMember(call);
  const isQuick = comesQuickly(lines, choices);
  // An empty cart costs nothing. Otherwise, in dirhams, a quick cart of 80 pays 10 + 5 = 15, and
  // one of 120 pays just 5.
  const shipping =
    lines.length === 0 ? 0 : (isFree ? 0 : worth(delivery, call)) + (isQuick ? worth(quickFee, call) : 0);
  const taxable = subtotal - discount + shipping;
  const isCustomer = currentAccount(call) !== undefined;
  const credits = isCustomer ? creditsLeft(call) : 0;
  // Capped by what is due: with 100 in credits and 72 to pay, 72 are used and the total is 0.
  const fromCredits = choices.useCredits ? Math.min(credits, taxable) : 0;
  const total = taxable - fromCredits;

  const { cardId } = choices.payment;
  // The chosen card is looked up among the customer's present ones, so one that was removed since
  // is no longer shown.
  const card = isCustomer ? cardsOf(call).find(({ id }) => id === cardId) : undefined;
  // Nobody is at the door in the morning to take the money.
  const isPossible = !(choices.isAuto && choices.payment.method === PaymentMethods.COD);
  // Cash is only hidden while checkout is automatic. The stored choice stays, so it shows again
  // after switching back.
  const method = isPossible ? (choices.payment.method as typeof PaymentMethods.COD | undefined) : undefined;
  const groups = slotGroups(lines, call);
  // The first group gives the slot in the header; without groups it is the earliest one.
  const [first = earliestSlot(call)] = Object.values(groups);

  // The general cart is spread first, so every field named below replaces its own. The security
  // code is asked for by what is left after credits, above 150. The tracker counts down to free
  // delivery: at a subtotal of 80 it says 20, and it is hidden for members, who are past it
  // already.
  return {
    ...cart,
    items: items.map((item) => ({
      ...item,
      // The group says when it comes.
      estimatedDelivery: undefined,
      // A present comes with what it is for, which stands before it.
      deliverySlotGroupIx: groupByOffer.get(item.bundleCode ?? item.offerCode ?? "") ?? 0,
    })),
    cms: {},
    processingOrder: isCustomer ? processingOrder(call) : {},
    invoice: {
      ...cart.invoice,
      feeShipping: amountOf(shipping),
      feeDartex: 0,
      customs: 0,
      discountCredit: amountOf(fromCredits),
      taxableTotal: amountOf(taxable),
      total: amountOf(total),
    },
    address: selectedAddress(call, "daily"),
    card: card && {
      id: card.id,
      ccType: card.ccType,
      ccMasked: card.ccMasked,
      isCvvRequired: total > worth(150, call),
    },
    validPaymentMethods: [
      { code: PaymentMethods.CC, isSubscribable: true, fee: 0 },
      { code: PaymentMethods.APPLE_PAY, isSubscribable: false, fee: 0 },
      ...(choices.isAuto ? [] : [{ code: PaymentMethods.COD, isSubscribable: false, fee: 0 }]),
    ],
    selectedPaymentMethod: method ?? null,
    availableCredit: amountOf(credits),
    preference: { credit: choices.useCredits },
    experience: choices.isAuto ? DailyExperiences.AUTO_CHECKOUT : DailyExperiences.MANUAL_CHECKOUT,
    isExperienceSwitchEnabled: true,
    deliverySlotGroup: groups,
    headerDeliverySlot: first && {
      ...first,
      isChangeAllowed: false,
      instantDeliveryMessage: isQuick ? say("<b>In 15 minutes</b>", "<b>خلال 15 دقيقة</b>") : undefined,
    },
    shippingPreferences: lines.length > 0 ? wishesOf(lines, call) : [],
    cartReservationMessage:
      lines.length > 0
        ? say("We keep these for you until you order today.", "نحتفظ بها لك حتى تطلب اليوم.")
        : "",
    shippingTracker: {
      showShippingTracker: lines.length > 0 && !isFree,
      freeShippingMin: amountOf(least),
      remainingAmountForFreeShipping: amountOf(isFree ? 0 : least - subtotal),
    },
    vipShippingCutoff: amountOf(least),
    isVip: isMember(call),
    isSubAvailable: true,
    homeVideo: homeVideoOf(call),
    deliveryModalInfo: {
      title: say("What the delivery costs", "تكلفة التوصيل"),
      content: say(
        `We deliver free from <b>${price(least)}</b> on. Below that it is ${price(worth(delivery, call))}, however many times we come.`,
        `التوصيل مجاني ابتداءً من <b>${price(least)}</b>. وما دون ذلك ${price(worth(delivery, call))} مهما كان عدد التوصيلات.`,
      ),
    },
  };
}
