/*
 * Builds the lists of offers that are shown with a cart: coupons, raffles and bank offers, and for
 * Saudi Arabia a booklet of coupons that can be used at once. The entries come from the coupon
 * table without the ended ones, and each list filters them further and gives them its own shape.
 * Whether a coupon is within reach depends on the membership and on the subtotal, measured against
 * the shop's own threshold. Nothing here changes the cart.
 */
import type {
  ApplicableCoupon,
  BankOffer,
  CouponTray,
  OlderCoupon,
  RaffleItem,
  TrayCoupon,
} from "../../src/cart/CartData";
import { isoTime, roundEnd } from "../catalog/times";
import type { Call } from "../http";
import { isMember } from "../membership/members";
import { speakTo } from "../pages/pieces";
import { pictures } from "../pictures/addresses";
import { apply, type Coupon, coupons, missingFor, mostOf, neededFor, textOf } from "./coupons";
import { priceWords } from "./money";

/** A cart of so many fils with a code, which may be a refused one. */
interface Cart {
  code: string;
  /**
   * In hundredths, like the thresholds from neededFor and missingFor that it is compared with.
   */
  subtotal: number;
  call: Call;
}

/** Members have it, and the customer isn't one. */
const isForOthers = ({ forMembers }: Coupon, call: Call): boolean => forMembers === true && !isMember(call);

/** How much of what a coupon asks for is in the cart, in per cent. */
const completion = (coupon: Coupon, { subtotal, call }: Cart) => {
  const needed = neededFor(coupon, call);
  // A coupon without a minimum counts as complete, which also avoids a division by zero. Rounding
  // down keeps 100 for carts that have reached the sum: 19999 of 20000 gives 99.
  return needed ? Math.min(100, Math.floor((subtotal * 100) / needed)) : 100;
};

/** What has to be done before a coupon can be used. */
function hurdlesOf(coupon: Coupon, cart: Cart) {
  const say = speakTo(cart.call);
  // The membership comes first and alone: a customer who lacks it isn't told about the sum, even
  // if the coupon asks for one.
  if (isForOthers(coupon, cart.call))
    return [{ title: say("Join Zarn One", "انضم إلى زارن ون"), completionPct: 0 }];
  if (!coupon.from) return [];
  const { en, ar } = priceWords(neededFor(coupon, cart.call), cart.call.country);
  return [
    {
      title: say(`Fill your cart with ${en}`, `املأ عربتك بقيمة ${ar}`),
      completionPct: completion(coupon, cart),
    },
  ];
}

function trayCoupon(code: string, coupon: Coupon, cart: Cart): TrayCoupon {
  const { call, subtotal } = cart;
  // Either hurdle is enough to lock it. BACK5 in the Emirates needs 10000 fils, so a cart of 9000
  // leaves it locked with 1000 missing.
  const isLocked = isForOthers(coupon, call) || missingFor(coupon, subtotal, call) > 0;
  const most = priceWords(mostOf(coupon, call), call.country);
  // The cart's code may be a refused one, so a coupon is shown as applied only if it is unlocked
  // as well. As with the hurdles, a missing membership goes before the cart's value as the
  // criterion.
  return {
    idCoupon: coupon.id,
    code,
    state: isLocked ? "locked" : "unlocked",
    promoType: coupon.kind,
    validCustomerType: coupon.forMembers ? "zarn_one" : "all",
    unlockCriteria: isForOthers(coupon, call) ? "membership" : coupon.from ? "cart_value" : undefined,
    hasZarnOneHurdle: isForOthers(coupon, call),
    isZarnOneTrialUsed: false,
    isApplied: !isLocked && code === cart.code,
    title: coupon.text[call.language],
    description: speakTo(call)(`Up to ${most.en}`, `حتى ${most.ar}`),
    hurdles: hurdlesOf(coupon, cart),
    linkUrl: isForOthers(coupon, call) ? undefined : "/bestsellers",
  };
}

/**
 * Has no locked state, unlike trayCoupon, because trayOf has already left out coupons that need a
 * membership or a larger cart.
 */
function olderCoupon(code: string, coupon: Coupon, cart: Cart): OlderCoupon {
  const { country, language } = cart.call;
  // The saving comes from apply, so it has the same rounding and limit as the cart's own discount.
  // A cashback coupon has a discount of 0 and therefore shows no saving.
  const { discount } = apply(code, cart.subtotal, cart.call, isMember(cart.call));
  const saved = priceWords(discount, country);
  const say = speakTo(cart.call);
  return {
    code,
    isApplied: code === cart.code,
    savingsMessage: discount ? say(`You save ${saved.en}`, `توفّر ${saved.ar}`) : "",
    expiresAt: isoTime(roundEnd(6, country)),
    header: `<b>${textOf(coupon, cart.call)[language]}</b>`,
    body: say("For everything that is in the shop.", "لكل ما في المتجر."),
    linkUrl: "/bestsellers",
  };
}

function raffleOf(code: string, coupon: Coupon, cart: Cart): RaffleItem {
  const say = speakTo(cart.call);
  const { country } = cart.call;
  const left = priceWords(missingFor(coupon, cart.subtotal, cart.call), country);
  // Reaches 100 exactly when nothing is missing, so it can decide both the message and isApplied.
  // LUCKY in the Emirates needs 20000 fils: a cart of 15000 stands at 75 and is asked for 50
  // dirhams more.
  const percentage = completion(coupon, cart);
  return {
    idCoupon: coupon.id,
    code,
    progressBar: { percentage },
    unlockCriteria: "cart_value",
    tncUrl: "/raffle",
    isApplied: percentage === 100 && code === cart.code,
    logoUrl: pictures.emoji("1f3c6"),
    headerMessage: say("Win a <b>weekend in AlUla</b>", "اربح <b>عطلة في العُلا</b>"),
    summaryMessage:
      percentage === 100
        ? say("You can take part", "يمكنك المشاركة")
        : say(`Add ${left.en} to take part`, `أضف ${left.ar} للمشاركة`),
  };
}

/**
 * The same for every cart; only the language of the call matters.
 */
function bankOffers(call: Call): BankOffer[] {
  const say = speakTo(call);
  return [
    {
      header: say("Oasis Bank", "بنك الواحة"),
      body: say("10% back on credit cards, every Friday", "استرد 10% على البطاقات الائتمانية كل جمعة"),
      tncUrl: "/bank-offers",
      discountAmountMessage: "10%",
    },
    {
      header: say("Pearl Bank", "بنك اللؤلؤة"),
      body: say("5% back on every card, all week long", "استرد 5% على جميع البطاقات طوال الأسبوع"),
      tncUrl: "/bank-offers",
      discountAmountMessage: "5%",
    },
  ];
}

/**
 * Each list goes through here, so an ended coupon such as SPRING25 shows up in none of them,
 * though its code is still answered when typed.
 */
const entriesOf = (test: (coupon: Coupon) => boolean) =>
  Object.entries(coupons).filter(([, coupon]) => !coupon.isOver && test(coupon));
/**
 * Keeps raffles apart: they have no amount to show, so the coupon lists and the booklet leave them
 * out and raffleOf shows their progress instead.
 */
const isRaffle = ({ kind }: Coupon) => kind === "raffle";

/** The offers that the customer is told about. */
export const trayOf = (cart: Cart): CouponTray => ({
  coupons: entriesOf(
    (coupon) =>
      !isRaffle(coupon) &&
      !isForOthers(coupon, cart.call) &&
      missingFor(coupon, cart.subtotal, cart.call) === 0,
  ).map(([code, coupon]) => olderCoupon(code, coupon, cart)),
  couponsV2: entriesOf((coupon) => !isRaffle(coupon)).map(([code, coupon]) => trayCoupon(code, coupon, cart)),
  raffles: entriesOf(isRaffle).map(([code, coupon]) => raffleOf(code, coupon, cart)),
  bankDiscounts: bankOffers(cart.call),
});

/** The Saudi shop also lays the coupons that can be used at once between the lines and the sum. */
export const bookletOf = ({ subtotal, call }: Cart): ApplicableCoupon[] =>
  call.country === "SA"
    ? entriesOf(
        (coupon) => !isRaffle(coupon) && !isForOthers(coupon, call) && !missingFor(coupon, subtotal, call),
      ).map(([code, coupon]) => ({
        code,
        message: `<b>${code}</b> ${textOf(coupon, call)[call.language]}`,
      }))
    : [];
