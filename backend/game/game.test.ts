// @vitest-environment node
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import type { LeagueHomeData, ScheduleData, ZURMatchScore } from "../../src/game/LeagueData";
import type { MatchesData, ZURMatch, ZURRewardsData } from "../../src/game/PredictionData";
import { ask } from "../testing";

/**
 * Set before each test and read by call and signIn, so all requests of one test come from the same
 * visitor.
 */
let visitor: string;
/**
 * Not reset between tests: each run, each row of a table included, gets a new visitor and starts
 * without the account or predictions of the one before.
 */
let count = 0;
// Only Date is faked, so real timers still run while a request is awaited. Months count from 0, so
// 4 is May.
beforeEach(() => {
  count += 1;
  visitor = `fan-${count}`;
  vi.useFakeTimers({ now: new Date(2026, 4, 15, 14, 2), toFake: ["Date"] });
});
// Without this the moved clock would outlast the test.
afterEach(() => void vi.useRealTimers());

/**
 * A body turns the request into a POST; without one it is a GET.
 */
const call = (path: string, body?: object, locale = "en-ae") =>
  ask(`/_svc/${path}`, { method: body ? "POST" : "GET", body, visitor, headers: { "x-locale": locale } });
/**
 * To set a locale on a GET, pass undefined as the body.
 */
const game = (path: string, body?: object, locale?: string) => call(`mp-zur-api/${path}`, body, locale);

/**
 * The order counts: the first request brings the message with the code, which is then read from
 * the visitor's last message and sent back with the same address or number.
 */
async function signIn(emailOrPhone: string): Promise<void> {
  await call("mp-identity-api/auth/sign-in", { emailOrPhone });
  const otp = (await ask("/messages", { visitor })).data.at(-1).code;
  await call("mp-identity-api/auth/verify-sign-in", { emailOrPhone, otp });
}

/**
 * Flattens the days into one list; a missing list of days or matches counts as empty.
 */
const matchesIn = ({ days = [] }: MatchesData): readonly ZURMatch[] =>
  days.flatMap(({ matches = [] }) => matches);

test.each([
  ["in the afternoon", 14],
  ["right after midnight", 0],
  ["late at night", 23],
])("whoever comes %s finds a match that is over, one under way and one to come", async (_, hour) => {
  vi.setSystemTime(new Date(2026, 4, 15, hour, 12));
  const { schedule = [] }: LeagueHomeData = (await game("streaming/home")).data;
  // A live card has no state and one still ahead has neither mark, hence the fallback to "ahead".
  // The order is that of nextMatches: five from the first unfinished match on, then the last two
  // finished.
  expect(schedule.map(({ isLive, state }) => (isLive ? "live" : (state ?? "ahead")))).toEqual([
    "live",
    "ahead",
    "ahead",
    "ahead",
    "ahead",
    "Played",
    "Played",
  ]);
  // The first card is the live one, so its score must equal the number of its goal lines. The
  // second is still ahead, and its score is null.
  const [live] = schedule;
  const score: ZURMatchScore = (await game(`streaming/score/${live?.matchId}`)).data;
  expect([score.scoreTeam1, score.scoreTeam2]).toEqual([score.team1Goals?.length, score.team2Goals?.length]);
  expect((await game(`streaming/score/${schedule[1]?.matchId}`)).data).toBeNull();
});

// The times lie around local midnight: 20:10 UTC is 00:10 on 16 May in Dubai, 20:30 is still 23:30
// on 15 May in Riyadh, and 21:30 is 00:30 on the 16th there.
test.each([
  ["en-ae", "2026-05-15T20:10:00Z"],
  ["en-sa", "2026-05-15T20:30:00Z"],
  ["en-sa", "2026-05-15T21:30:00Z"],
])("for %s at %s each match stands under its own day, by the clocks there", async (locale, now) => {
  vi.setSystemTime(new Date(now));
  await signIn("+971501234567");
  const timeZone = locale === "en-sa" ? "Asia/Riyadh" : "Asia/Dubai";
  // The Swedish short date reads like 2026-05-16, the form of the dates in the answers.
  const day = new Intl.DateTimeFormat("sv-SE", { dateStyle: "short", timeZone });
  const { days = [] }: MatchesData = (await game("matches", undefined, locale)).data;
  const fixtures: ScheduleData = (await game("streaming/schedule", undefined, locale)).data;
  expect(days.find(({ status }) => status === "Present")?.date).toBe(day.format(Date.now()));
  for (const { date, matches = [] } of [...days, ...(fixtures.days ?? [])]) {
    // A missing time becomes an invalid date, on which format throws, so it can't pass unnoticed.
    for (const { matchTime } of matches) expect(day.format(Date.parse(matchTime ?? ""))).toBe(date);
  }
});

// Travels in time to know the right score: ahead to read the result, back to predict it, and ahead
// again to collect. This works because a match comes out the same whenever it is asked for.
test("a right score brings three trophies once the match is over, and then takes no other", async () => {
  await signIn("+971501234567");
  const before: MatchesData = (await game("matches")).data;
  const next = matchesIn(before).find(({ status }) => status === "Predict now");
  const prediction = { matchId: next?.matchId, scoreTeam1: 1, scoreTeam2: 0, hasPredictedBefore: false };
  await game("predictions", prediction);
  // Three hours after kick-off, when the match is over.
  vi.setSystemTime(Date.parse(next?.matchTime ?? "") + 3 * 3_600_000);
  const final = (matches: MatchesData) => matchesIn(matches).find(({ matchId }) => matchId === next?.matchId);
  const { scoreTeam1, scoreTeam2 } = final((await game("matches")).data) ?? {};
  expect((await game("predictions", { ...prediction, scoreTeam1, scoreTeam2 })).status).toBe(400);

  // One minute before kick-off, when a prediction is still taken.
  vi.setSystemTime(Date.parse(next?.matchTime ?? "") - 60_000);
  const answer = await game("predictions", { ...prediction, scoreTeam1, scoreTeam2 });
  expect(final(answer.data)).toMatchObject({ status: "Predicted", customerScoreTeam1: scoreTeam1 });
  vi.setSystemTime(Date.parse(next?.matchTime ?? "") + 3 * 3_600_000);
  // An exact score brings 3, or 6 where the match carries the double badge.
  const badges = next?.showDoubleTrophiesBadge ? 6 : 3;
  expect(final((await game("matches")).data)).toMatchObject({ status: "Won", wonBadge: badges });
  const rewards: ZURRewardsData = (await game("rewards")).data;
  expect(rewards).toMatchObject({
    totalBadges: badges,
    scoreBadges: badges,
    winnerBadges: 0,
    level: "Rookie",
  });
});

// The first row brings its own matchId, which replaces the real one because it is spread last; the
// others keep the real match and spoil just the score.
test.each([
  ["a match that nobody plays", { matchId: 7, scoreTeam1: 1, scoreTeam2: 1 }],
  ["less than no goal", { scoreTeam1: -1, scoreTeam2: 1 }],
  ["half a goal", { scoreTeam1: 0.5, scoreTeam2: 1 }],
])("nobody predicts %s", async (_, wrong) => {
  await signIn("+971501234567");
  const next = matchesIn((await game("matches")).data).find(({ status }) => status === "Predict now");
  expect((await game("predictions", { matchId: next?.matchId, ...wrong })).status).toBe(400);
});

// The detail of the 451 answer is itself a JSON string, so it is parsed a second time.
test("a star team is chosen once; guests and strangers to the league are told", async () => {
  expect((await game("matches")).status).toBe(401);
  await signIn("layla@mail.example");
  expect((await game("favorite-team", { teamId: "qamrin" })).data.result).toContain("Qamrin");
  expect((await game("favorite-team", { teamId: "raadan" })).status).toBe(400);
  expect((await game("rewards")).data.favoriteTeam.name).toBe("Qamrin");
  const refusal = await game("streaming/home", undefined, "ar-eg");
  expect([refusal.status, JSON.parse(refusal.data.detail).ctaType]).toEqual([451, "change_country"]);
});
