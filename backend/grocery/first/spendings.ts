import type { MonthSpending, SpendingTier } from "../../../marketplaces/daily/first/DailySpendings";
import { amountOf, fils, inShop, priceWords } from "../../cart/money";
import { type Call, json, type Routes } from "../../http";
import { speakTo } from "../../pages/pieces";
import { listedDailyOrders } from "./details";

/** Dirhams of a month's groceries, and what the customer gets back for them. */
const rewards = [
  [150, 5],
  [400, 15],
  [800, 40],
] as const;

const monthOf = (date: string) => date.slice(0, 7);

function currentMonth(spent: number, call: Call): MonthSpending {
  const { country, language } = call;
  const say = speakTo(call);
  const tiers = rewards.map(
    ([target, credits]): Required<SpendingTier> => ({
      targetSpending: amountOf(inShop(target, country)),
      credits: amountOf(inShop(credits, country)),
    }),
  );
  const next = tiers.find(({ targetSpending }) => fils(Number(targetSpending)) > spent);
  const last = tiers.at(-1);
  const price = (sum: number) => priceWords(sum, country)[language];
  const missing = next && price(fils(Number(next.targetSpending)) - spent);
  const reward = next && price(fils(next.credits));
  return {
    month: new Intl.DateTimeFormat(language === "ar" ? "ar-AE" : "en-GB", { month: "long" }).format(),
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
    const orders = listedDailyOrders(call).map(({ orderNr, createdAt = "", total = 0 }) => ({
      orderNr,
      createdAt,
      spending: total,
    }));
    const months = [...new Set(orders.map(({ createdAt }) => monthOf(createdAt)))];
    const sumOf = (month: string) =>
      orders
        .filter(({ createdAt }) => monthOf(createdAt) === month)
        .reduce((sum, { spending }) => sum + fils(spending), 0);
    const locale = call.language === "ar" ? "ar-AE-u-nu-latn" : "en-GB";
    const date = (text: string, options: Intl.DateTimeFormatOptions) =>
      new Intl.DateTimeFormat(locale, options).format(new Date(text));
    return json({
      currentMonth: currentMonth(sumOf(monthOf(new Date().toISOString())), call),
      monthlySpendings: months.map((month) => {
        const own = orders.filter(({ createdAt }) => monthOf(createdAt) === month);
        return {
          month: date(`${month}-02`, { month: "long" }),
          year: month.slice(0, 4),
          spending: amountOf(sumOf(month)),
          numOrders: own.length,
          orders: own.map(({ orderNr, createdAt, spending }) => ({
            orderNr,
            spending,
            displayDate: date(createdAt, { day: "numeric", month: "short" }),
          })),
        };
      }),
    });
  },
};
