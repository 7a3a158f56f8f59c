/*
 * Reports what the customer spent on groceries month by month, and how far the current month is
 * from the next reward. The route reduces the listed orders to a local day and a sum, groups them
 * by month, and hands the current month's sum to currentMonth. Sums are added and compared in fils
 * and become amounts again only for the answer.
 */
import type { MonthSpending, SpendingTier } from "../../../marketplaces/daily/first/DailySpendings";
import { amountOf, fils, priceWords, worth } from "../../cart/money";
import { dateText, localDay } from "../../clock";
import { type Call, json, type Routes } from "../../http";
import { speakTo } from "../../pages/pieces";
import { listedDailyOrders } from "./details";

/** Dirhams of a month's groceries, and what the customer gets back for them. */
const rewards = [
  [150, 5],
  [400, 15],
  [800, 40],
] as const;

/**
 * Takes "2024-03" from "2024-03-15", which serves as the key for grouping.
 */
const monthOf = (date: string) => date.slice(0, 7);

/**
 * The sum spent comes in fils, whereas the tiers hold formatted amounts and are converted back for
 * each comparison.
 */
function currentMonth(spent: number, call: Call): MonthSpending {
  const { country, language } = call;
  const say = speakTo(call);
  const tiers = rewards.map(
    ([target, credits]): Required<SpendingTier> => ({
      targetSpending: amountOf(worth(target, call)),
      credits: amountOf(worth(credits, call)),
    }),
  );
  // A target that is met exactly counts as reached: where the targets are 150 and 400, spending
  // 150 makes 400 the next one.
  const next = tiers.find(({ targetSpending }) => fils(Number(targetSpending)) > spent);
  // Once no tier is left to reach, the highest one is still shown, marked as not upgradable.
  const last = tiers.at(-1);
  const price = (sum: number) => priceWords(sum, country)[language];
  const missing = next && price(fils(Number(next.targetSpending)) - spent);
  const reward = next && price(fils(Number(next.credits)));
  return {
    month: dateText(Date.now(), call, { month: "long" }),
    spending: amountOf(spent),
    tiers,
    nextTier: next ? { ...next, isUpgradable: true } : last && { ...last, isUpgradable: false },
    message: next
      ? say(
          `Spend <b>${missing}</b> more this month and get <b>${reward}</b> back`,
          `أنفق <b>${missing}</b> أخرى هذا الشهر واسترد <b>${reward}</b>`,
        )
      : say("You have earned <b>every reward</b> this month", "حصلت على <b>كل مكافآت</b> هذا الشهر"),
  };
}

export const routes: Routes = {
  "GET /_svc/order-api/spendings": (call) => {
    // The day is the one in the shop's country, so an order placed around midnight counts towards
    // the month the customer saw on the calendar.
    const orders = listedDailyOrders(call).map(({ orderNr, createdAt = "", total = 0 }) => ({
      orderNr,
      day: localDay(call.country, Date.parse(createdAt)),
      spending: total,
    }));
    // Months come in the order in which the orders first mention them, and a month without orders
    // is left out.
    const months = [...new Set(orders.map(({ day }) => monthOf(day)))];
    const sumOf = (month: string) =>
      orders
        .filter(({ day }) => monthOf(day) === month)
        .reduce((sum, { spending }) => sum + fils(spending), 0);
    return json({
      currentMonth: currentMonth(sumOf(monthOf(localDay(call.country))), call),
      monthlySpendings: months.map((month) => {
        const own = orders.filter(({ day }) => monthOf(day) === month);
        // The second of the month is parsed as midnight UTC and stays inside the month in every
        // time zone; the first could slip into the month before.
        return {
          month: dateText(Date.parse(`${month}-02`), call, { month: "long" }),
          year: month.slice(0, 4),
          spending: amountOf(sumOf(month)),
          numOrders: own.length,
          orders: own.map(({ orderNr, day, spending }) => ({
            orderNr,
            spending,
            displayDate: dateText(Date.parse(day), call, { day: "numeric", month: "short" }),
          })),
        };
      }),
    });
  },
};
