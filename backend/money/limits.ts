/*
 * Works out how much a customer may send, top up or ask for right now. boundsOf finds the range
 * from the rules and the last 24 hours of the purse; limitOf describes it to the app, and
 * checkLimit refuses what lies outside. Sums are hundredths of the shop's currency throughout.
 */
import type { MoneyLimitData } from "../../marketplaces/money/MoneyData";
import { currentAccount } from "../accounts";
import { amountOf, inShop, priceWords } from "../cart/money";
import { type Call, Refusal } from "../http";
import type { Words } from "../words";
import { type Movement, purseOf } from "./purse";

export type Operation = "send" | "topup" | "request";

/** In dirhams: the least and the most at once, and the most in a day. */
const rules: Record<Operation, { least: number; most: number; daily?: number; code: string }> = {
  send: { least: 5, most: 2000, daily: 3000, code: "CC-1001" },
  topup: { least: 10, most: 2000, daily: 5000, code: "CC-2001" },
  request: { least: 5, most: 1000, code: "CC-3001" },
};

const day = 24 * 60 * 60 * 1000;
/**
 * These didn't go through and use up nothing of the day. Pending ones do count.
 */
const gone: readonly Movement["status"][] = ["FAILED", "EXPIRED", "TOPUP_FAILED", "TOPUP_EXPIRED"];

/** What moved since this time yesterday, in hundredths. */
const movedToday = (call: Call, type: Movement["type"]) =>
  purseOf(call)
    .movements.filter((one) => one.type === type && one.at > Date.now() - day && !gone.includes(one.status))
    .reduce((total, { sum }) => total + sum, 0);

const boundsOf = (call: Call, operation: Operation) => {
  const { least, most, daily } = rules[operation];
  // Guests, and requests for credits, have no daily share to use up, so the most at once is their
  // only ceiling.
  const isCounted = daily !== undefined && currentAccount(call);
  const left = isCounted
    ? inShop(daily, call.country) - movedToday(call, operation === "topup" ? "topup" : "sent")
    : Number.POSITIVE_INFINITY;
  // The ceiling can sink below the minimum: in the Emirates, 2998 sent today leaves 2, under the
  // least of 5, and no sum passes until older transfers drop out.
  return { min: inShop(least, call.country), max: Math.max(0, Math.min(inShop(most, call.country), left)) };
};

const tooLittle = (sum: number, { country }: Call): Words => {
  const price = priceWords(sum, country);
  return { en: `The smallest amount is ${price.en}.`, ar: `أقل مبلغ هو ${price.ar}` };
};
const tooMuch = (sum: number, { country }: Call): Words => {
  const price = priceWords(sum, country);
  return { en: `Up to ${price.en} are possible now.`, ar: `يمكنك الآن حتى ${price.ar}` };
};

export function limitOf(call: Call, operation: Operation): MoneyLimitData {
  const { min, max } = boundsOf(call, operation);
  const { daily, most, code } = rules[operation];
  // The fixed ceiling, for the day where there is one; "available" is what remains of it at once.
  const limit = inShop(daily ?? most, call.country);
  return {
    minimum: amountOf(min),
    available: amountOf(max),
    limit: amountOf(limit),
    errorCode: code,
    minimumErrorMessage: tooLittle(min, call)[call.language],
    availableErrorMessage: tooMuch(max, call)[call.language],
    limitErrorMessage: tooMuch(limit, call)[call.language],
  };
}

/** The app has looked before, but a limit may have shrunk since. */
export function checkLimit(call: Call, operation: Operation, sum: number): void {
  const { min, max } = boundsOf(call, operation);
  // Written this way round so that NaN, from an amount that is no number, is refused too: both
  // "sum < min" and the next line would let it pass.
  if (!(sum >= min)) throw new Refusal(400, tooLittle(min, call));
  if (sum > max) throw new Refusal(400, tooMuch(max, call));
}
