/*
 * Checks how days become sections with a chosen day and banners, how progress between levels is
 * counted, and what a shared match says. The clock is held at one evening and the game's texts are
 * configured before each test, so no result depends on the day of the run. Each table row holds an
 * input and its expected outcome.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { I18n } from "../../i18n/I18n";
import { texts } from "../texts";
import { ZURUtil } from "../ZURUtil";

beforeEach(() => {
  // Months count from 0, so this is 15 May. Even this late the 15th must count as not over,
  // because days are compared with the start of today.
  vi.useFakeTimers({ now: new Date(2026, 4, 15, 23, 30) });
  I18n.configure(texts);
});
afterEach(() => void vi.useRealTimers());

const cms = {
  data: ["top", "bottom"].map((position) => ({ position, modules: [{ type: "bannerModule" }] })),
};
/** "14 15P" are a past day, which is over, and a present one. */
const daysOf = (list: string) =>
  list.split(" ").map((day) => ({
    date: `2026-05-${day.slice(0, 2)}`,
    status: day.endsWith("P") ? "Present" : "Past",
  }));

// In "13P 14 15" the present 13th is chosen at index 0, so the 15th is no longer the first
// upcoming day and gets no banners.
test.each([
  ["today before tomorrow", "14 15 16", undefined, 1, [1]],
  ["the present day that the server names", "13P 14 15", undefined, 0, [0]],
  ["the first of two present days, both with banners", "13P 14P 16", undefined, 0, [0, 1]],
  ["the first where all are over", "12 13", undefined, 0, []],
  ["the day asked for; the present one keeps its banners", "14 15P 16", "2026-05-16", 2, [1]],
  ["the day asked for, long over", "12 15P", "2026-05-12", 0, [1]],
  ["no day of another calendar", "14 15 16", "2027-01-01", 1, [1]],
])("shows first %s", (_, list, date, selected, withBanners) => {
  const { data, selectedDayIndex } = ZURUtil.formatResponse(daysOf(list), cms, date);
  const banners = data.flatMap(({ topBanner, bottomBanner, index }) =>
    topBanner && bottomBanner ? [index] : [],
  );
  expect([selectedDayIndex, banners]).toEqual([selected, withBanners]);
});

test("no days are no sections", () => {
  for (const days of [[], undefined, "soon" as never]) {
    expect(ZURUtil.formatResponse(days, cms)).toEqual({ data: [] });
  }
});

const level = { badges: 10, status: "current" };

// The next level begins at 20: 15 trophies give 100 * 5 / 10 = 50, and 99 would give 890 but are
// capped at 100.
test.each([
  [level, 10, 0],
  [level, 15, 50],
  [level, 99, 100],
  [{ ...level, status: "previous" }, 0, 100],
  [{ ...level, status: "next" }, 99, 0],
])("%o with %i trophies is at %i per cent", (from, badges, percentage) => {
  expect(ZURUtil.getPrecentage(from, { badges: 20 }, badges)).toBe(percentage);
});

test("a level without a higher one is complete", () => {
  expect([{}, { badges: 10 }].map((next) => ZURUtil.getPrecentage(level, next, 10))).toEqual([100, 100]);
});

/**
 * A score of 0 has to appear in the text, while the missing second score leaves a gap.
 */
const match = { matchId: 7, team1: { name: "Waves" }, team2: { name: "Palms" }, customerScoreTeam1: 0 };

test.each([
  ["Predicted", "I say Waves 0– Palms. And you?"],
  ["Not predicted", "Waves against Palms: who do you think will win?"],
  ["Won", "I knew it: Waves 0– Palms. Trophies for me: 0!"],
  ["Locked", ""],
])("a match that is %s is shared as %j", (status, text) => {
  expect(ZURUtil.getMatchScoreMessage({ ...match, status })).toBe(text);
});
