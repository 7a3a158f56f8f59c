/*
 * Lists what the wheel can stop at. A prize's index is the segment number that a spin sends to the
 * app, and the app gets its segments in the same order, so both come from this one array. Moving
 * entries also changes which past wins the sample customer starts with, as those are picked by
 * index 1 and 3.
 */
import { cashback } from "../food/offers";
import type { Words } from "../words";

/**
 * The label goes out with the wheel's segments; title and text go out with the reward after a
 * spin.
 */
export interface Prize {
  /** On the wheel. */
  label: Words;
  title: Words;
  text: Words;
  /**
   * Sent with the segment as well as with the reward, so the two match for a given spin.
   */
  mpCode: "zarn" | "food" | "quickos";
  /** The code of the shop's offer that the winner gets a code of their own for. None: better luck next time. */
  offer?: string;
}

/**
 * Shared by the two segments without a coupon. It has no offer, so win makes no code, and the type
 * makes each use add its own mpCode. With two of eight segments, a spin misses one time in four.
 */
const again: Omit<Prize, "mpCode"> = {
  label: { en: "Try again", ar: "حاول مجددًا" },
  title: { en: "So close!", ar: "اقتربت!" },
  text: {
    en: "Nothing this time. The next spin may be yours.",
    ar: "لا شيء هذه المرة. قد تفوز في المحاولة التالية.",
  },
};

/** In the order in which they stand on the wheel. */
export const prizes: readonly Prize[] = [
  {
    label: { en: "10% off", ar: "خصم 10%" },
    title: { en: "10% off your cart", ar: "خصم 10% على عربتك" },
    text: { en: "Use it on anything in the shop.", ar: "استخدمه على أي شيء في المتجر." },
    mpCode: "zarn",
    offer: "HELLO10",
  },
  {
    label: { en: "Meal money back", ar: "استرداد على وجبتك" },
    title: { en: "Money back on a meal", ar: "استرداد نقدي على وجبة" },
    text: { en: "Order food, and get credits for it.", ar: "اطلب طعامًا واحصل على رصيد." },
    mpCode: "food",
    offer: cashback.code,
  },
  { ...again, mpCode: "zarn" },
  {
    label: { en: "5% back", ar: "استرد 5%" },
    title: { en: "5% back as credits", ar: "استرد 5% كرصيد" },
    text: { en: "For your next order of the shop.", ar: "على طلبك القادم من المتجر." },
    mpCode: "zarn",
    offer: "BACK5",
  },
  {
    label: { en: "10% off in minutes", ar: "خصم 10% خلال دقائق" },
    title: { en: "10% off, at your door in minutes", ar: "خصم 10% وعند بابك خلال دقائق" },
    text: { en: "For your next instant order.", ar: "على طلبك الفوري القادم." },
    mpCode: "quickos",
    offer: "HELLO10",
  },
  { ...again, mpCode: "food" },
  {
    label: { en: "15% off", ar: "خصم 15%" },
    title: { en: "15% off a large cart", ar: "خصم 15% على عربة كبيرة" },
    text: { en: "A good day for something big.", ar: "يوم مناسب لشيء كبير." },
    mpCode: "zarn",
    offer: "BIG15",
  },
  {
    label: { en: "In the raffle", ar: "دخول السحب" },
    title: { en: "You're in the raffle", ar: "أنت في السحب" },
    text: { en: "Your next order takes part.", ar: "طلبك القادم يشارك في السحب." },
    mpCode: "zarn",
    offer: "LUCKY",
  },
];
