/*
 * Builds the answers for the league's home, schedule, score and leaderboard. Each starts from the
 * caller's season and asks the play module for goals and scores, which depend on the present
 * minute; nothing is stored here. cardOf is the common shape of a match, and scoreAnswer adds
 * details to it. The table and the best players are counted anew per call from finished matches,
 * so a running one doesn't move them.
 */
import type {
  LeaderboardData,
  LeagueHomeData,
  ScheduleData,
  ZURMatchScore,
  ZURPeakStat,
} from "../../src/game/LeagueData";
import type { FixtureDay, Standing } from "../../src/game/wire";
import { localDay } from "../clock";
import type { Call } from "../http";
import { cdn } from "../pictures/addresses";
import type { Language, Words } from "../words";
import { type Club, clubs, crestOf, teamOf } from "./clubs";
import { leagueCms } from "./pages";
import { goalLines, goalsOf, lineupOf, scoreOf, statsOf, timelineOf } from "./play";
import { type Player, squadOf } from "./players";
import { dayTitle } from "./predictions";
import { calendarOf, isBreak, type Match, phaseOf, type Season, seasonOf } from "./season";
import { mainVideos, otherVideos, videoIdOf } from "./videos";

/** A match with its score, for a card. */
function cardOf(match: Match, language: Language): ZURMatchScore {
  const phase = phaseOf(match);
  const [scoreTeam1, scoreTeam2] = scoreOf(match);
  // The phase decides which fields exist: ahead has neither score nor state, live has a score, and
  // over has a score and "Played". Spreading false adds nothing.
  return {
    matchId: match.id,
    matchTime: new Date(match.kickOff).toISOString(),
    venue: match.home.ground[language],
    team1: teamOf(match.home, language),
    team2: teamOf(match.away, language),
    isLive: phase === "live",
    ...(phase === "over" && { state: "Played" }),
    ...(phase !== "ahead" && {
      videoId: videoIdOf(match),
      scoreTeam1,
      scoreTeam2,
      team1Goals: goalLines(match, 0, language),
      team2Goals: goalLines(match, 1, language),
    }),
  };
}

/** All that is known of a match; nothing before it begins. */
export function scoreAnswer(id: string, call: Call): ZURMatchScore | null {
  // The id comes from the address as text; one that isn't a number becomes NaN and finds no match.
  const match = seasonOf(call).get(Number(id));
  // This also keeps statsOf from asking for the minute of a match that hasn't begun.
  if (!match || phaseOf(match) === "ahead") return null;
  const { language } = call;
  return {
    ...cardOf(match, language),
    ...(isBreak(match) && {
      customStatus: { en: "Half-time: the score stands.", ar: "استراحة بين الشوطين: النتيجة كما هي." }[
        language
      ],
    }),
    timeline: timelineOf(match, language),
    team1Stats: statsOf(match, 0, language),
    team2Stats: statsOf(match, 1, language),
    team1Lineup: lineupOf(match, 0, language),
    team2Lineup: lineupOf(match, 1, language),
  };
}

/**
 * Days without matches are dropped, so on a day without any no entry is marked as current.
 */
export function scheduleAnswer(call: Call): ScheduleData {
  const { country, language } = call;
  // Today by the caller's country, to be compared with the calendar's dates as they are.
  const today = localDay(country);
  const days = calendarOf(seasonOf(call), country, 13, 29)
    .filter(({ matches }) => matches.length > 0)
    .map(
      ({ date, matches }): FixtureDay => ({
        date,
        title: dayTitle(date, language),
        isCurrentDay: date === today,
        matches: matches.map((match) => cardOf(match, language)),
      }),
    );
  return { days, cms: leagueCms(call) };
}

/** What is on, what comes next and how the last ones ended. */
function nextMatches(season: Season): Match[] {
  // Sorts a copy by kick-off, as the code below relies on finished matches standing first.
  const matches = [...season.values()].sort((a, b) => a.kickOff - b.kickOff);
  const comes = matches.findIndex((match) => phaseOf(match) !== "over");
  // If the first unfinished match is at 10, this gives 10 to 14 and then 9 and 8, newest first.
  // Math.max matters near the start: with 1, a start of -1 would count from the end of the list.
  return [...matches.slice(comes, comes + 5), ...matches.slice(Math.max(0, comes - 2), comes).reverse()];
}

export const homeAnswer = (call: Call): LeagueHomeData => ({
  bgURL: `${cdn}/match/stadium.png`,
  shopMerchURL: "/team-sports",
  schedule: nextMatches(seasonOf(call)).map((match) => cardOf(match, call.language)),
  mainVideos: mainVideos(call),
  otherVideos: otherVideos(call),
  cms: leagueCms(call),
});

const isOver = (match: Match) => phaseOf(match) === "over";

/**
 * Rows are found by the club object itself, so the matches must hold the very objects of clubs;
 * others are passed over.
 */
function standingsOf(season: Season, language: Language): Standing[] {
  // Every club gets a row of zeros, so those that haven't played still appear.
  const table = new Map(
    clubs.map((club) => [club, { played: 0, won: 0, drawn: 0, lost: 0, goalDifference: 0, points: 0 }]),
  );
  for (const match of [...season.values()].filter(isOver)) {
    const [home, away] = scoreOf(match);
    // Counts the match once from each side: 3–1 is +2 for the home club and -2 for the away club.
    for (const [club, difference] of [
      [match.home, home - away],
      [match.away, away - home],
    ] as const) {
      const row = table.get(club);
      if (!row) continue;
      row.played += 1;
      row.goalDifference += difference;
      row.points += difference > 0 ? 3 : difference === 0 ? 1 : 0;
      // The sign of the difference picks the column, just as it picks the points above.
      row[difference > 0 ? "won" : difference === 0 ? "drawn" : "lost"] += 1;
    }
  }
  // Sorts by points, then goal difference; the sort is stable, so full equals keep the order of
  // clubs. Places count from 0: with twelve clubs, 0 to 2 are "qualification", and 10 and 11
  // "relegation".
  return [...table]
    .sort(([, a], [, b]) => b.points - a.points || b.goalDifference - a.goalDifference)
    .map(([club, row], place) => ({
      teamName: club.name[language],
      teamFlag: crestOf(club),
      ...row,
      ...(place < 3 && { zone: "qualification" as const }),
      ...(place >= clubs.length - 2 && { zone: "relegation" as const }),
    }));
}

/** Who has most of something, and how many. */
function leader<One>(found: readonly One[]): [One | undefined, number] {
  // Objects are counted by identity, so two players of the same name stay apart.
  const counts = new Map<One, number>();
  for (const one of found) counts.set(one, (counts.get(one) ?? 0) + 1);
  // Only a higher count takes the lead, so among equals the one found first stays. An empty list
  // gives undefined and 0.
  return [...counts].reduce<[One | undefined, number]>(
    (top, next) => (next[1] > top[1] ? next : top),
    [undefined, 0],
  );
}

const peak = (
  [player, count]: [Player | undefined, number],
  title: Words,
  label: Words,
  language: Language,
): ZURPeakStat => {
  // A player doesn't name a club, so the starters of each are searched for the same object.
  // Without a player no club is found, and the team fields are left out.
  const club: Club | undefined = clubs.find((one) => player && squadOf(one).starters.includes(player));
  return {
    title: title[language],
    label: label[language],
    playerName: player?.name[language],
    state: count,
    ...(club && { teamName: club.name[language], teamFlag: crestOf(club) }),
  };
};

export function leaderboardAnswer(call: Call): LeaderboardData {
  const season = seasonOf(call);
  const { language } = call;
  // One entry per side of each finished match, so the three counts below can treat home and away
  // alike.
  const sides = [...season.values()]
    .filter(isOver)
    .flatMap((match) => [0, 1].map((side) => ({ match, side: side as 0 | 1 })));
  // Falling back to an empty list makes flatMap drop a goal without a player.
  const scorers = sides.flatMap(({ match, side }) =>
    goalsOf(match, side).flatMap(({ player }) => player ?? []),
  );
  // Assists aren't recorded but derived from the minute, which gives a starter at index 5 to 8:
  // minute 34 leaves 2, so index 7. The same goal thus gives the same player on every call.
  const assistants = sides.flatMap(({ match, side }) =>
    goalsOf(match, side).flatMap(
      ({ minute }) => squadOf(side ? match.away : match.home).starters[5 + (minute % 4)] ?? [],
    ),
  );
  // Looks at the goals of the other side; if there are none, the starter at index 0 is counted. A
  // 0–0 counts for both teams.
  const keepers = sides.flatMap(({ match, side }) =>
    scoreOf(match)[side ? 0 : 1] === 0 ? (squadOf(side ? match.away : match.home).starters[0] ?? []) : [],
  );
  const words = (en: string, ar: string): Words => ({ en, ar });
  return {
    leaderboard: standingsOf(season, language),
    peakStats: {
      topScorer: peak(leader(scorers), words("Top scorer", "الهداف"), words("Goals", "أهداف"), language),
      mostAssists: peak(
        leader(assistants),
        words("Most assists", "أكثر تمريرات حاسمة"),
        words("Assists", "تمريرات"),
        language,
      ),
      mostCleanSheets: peak(
        leader(keepers),
        words("Most clean sheets", "أكثر شباك نظيفة"),
        words("Clean sheets", "شباك نظيفة"),
        language,
      ),
    },
    cms: leagueCms(call),
  };
}
