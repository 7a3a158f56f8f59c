/*
 * Answers how much a membership saves in a year, from a fixed table of dirhams by marketplace and
 * month. savingsOf settles the year and the joining day first, then builds twelve months, each
 * summed from its marketplaces, and the year from the months.
 */
import type { VIPSavingsData, VIPSavingsMonth } from "../../src/membership/VIPService";
import { amountOf, inShop } from "../cart/money";
import type { Call } from "../http";
import type { Country } from "../words";
import { memberHere } from "./members";

/** Dirhams by month, for each marketplace. */
const saved: Readonly<Record<string, readonly number[]>> = {
  shop: [24, 10, 36, 0, 42, 18, 30, 12, 54, 28, 96, 40],
  groceries: [15, 22, 9, 18, 0, 12, 26, 31, 14, 20, 17, 23],
  food: [12, 18, 30, 0, 24, 12, 6, 18, 36, 24, 12, 30],
  quick: [0, 5, 0, 10, 5, 0, 15, 0, 5, 10, 0, 5],
};

/**
 * Rounded for each marketplace before anything is added, so the totals match the parts on show.
 */
const whole = (dirhams: number, country: Country) => Math.round(amountOf(inShop(dirhams, country)));

/**
 * Two years of orders, the later one up to this month. Earlier years were a little quieter. Members see the months
 * since they joined, all others what they would have saved.
 */
export function savingsOf(call: Call, year?: string | null): VIPSavingsData {
  const { planCode, joinedAt = 0 } = memberHere(call) ?? {};
  // Without a plan this is 1970, so no month is cut off.
  const joined = new Date(planCode ? joinedAt : 0);
  const now = new Date();
  const thisYear = now.getFullYear();
  const selected = Number(year) === thisYear - 1 ? thisYear - 1 : thisYear;
  const months = selected === thisYear ? now.getMonth() + 1 : 12;
  const monthlyBreakdown = Array.from({ length: 12 }, (_, index): VIPSavingsMonth => {
    const isOver = index < months;
    // The month must begin after the joining: a member since 10 March counts from April. Earlier
    // months still show, with zero.
    const isCounted = isOver && new Date(selected, index) > joined;
    const mpBreakdown = Object.entries(saved).map(([mpCode, amounts]) => {
      // Last year reads the row backwards: its January takes December's 40 for "shop".
      const dirhams = isCounted ? (amounts[selected === thisYear ? index : 11 - index] ?? 0) : 0;
      return { mpCode, total: dirhams && whole(dirhams, call.country) };
    });
    const total = mpBreakdown.reduce((sum, one) => sum + one.total, 0);
    return { monthNr: index + 1, total, shouldDisplay: isOver, mpBreakdown };
  });
  return {
    total: monthlyBreakdown.reduce((sum, { total = 0 }) => sum + total, 0),
    filters: [thisYear, thisYear - 1],
    selectedYear: selected,
    selectedMonthIndex: months - 1,
    monthlyBreakdown,
  };
}
