/*
 * Invents the course of a match and shows as much of it as has been played. incidentsOf draws all
 * incidents at once from seeded chance, soFar keeps them by match id and cuts them off at the
 * present minute, and the goals, score, timeline and cards are read from that cut. They therefore
 * agree with each other at any moment, and the score is a count of goals rather than a stored
 * figure. Statistics are drawn apart but build on the same goals.
 */
import type { ZURTimelineEvent } from "../../src/game/LeagueData";
import type { MatchLineup, MatchStat } from "../../src/game/wire";
import { chance } from "../catalog/chance";
import type { Language, Words } from "../words";
import { type Club, crestOf } from "./clubs";
import { type Player, squadOf, told } from "./players";
import { type Match, minuteOf, phaseOf } from "./season";

/**
 * Events such as the kick-off belong to nobody, so they have neither side nor player.
 */
interface Incident {
  /**
   * timelineOf and lineupOf know a card by the ending "card", so a new kind must keep it.
   */
  type: "goal" | "yellow_card" | "second_yellow_card" | "red_card" | "sub" | "event";
  minute: number;
  /** 0 plays at home. */
  side?: 0 | 1;
  player?: Player;
  /** Who comes on for them. */
  on?: Player;
  title: Words;
}

/**
 * With satisfies, the type keeps exactly these keys, so add below can't be called with "event",
 * which brings its own title.
 */
const titles = {
  goal: { en: "Goal", ar: "هدف" },
  yellow_card: { en: "Yellow card", ar: "بطاقة صفراء" },
  second_yellow_card: { en: "Second yellow card", ar: "بطاقة صفراء ثانية" },
  red_card: { en: "Red card", ar: "بطاقة حمراء" },
  sub: { en: "Substitution", ar: "تبديل" },
} satisfies Partial<Record<Incident["type"], Words>>;

/**
 * Part of every match. The one at minute 90 stays hidden until the match is over.
 */
const events: readonly [minute: number, title: Words][] = [
  [0, { en: "Kick-off", ar: "انطلاق المباراة" }],
  [45, { en: "Half-time", ar: "نهاية الشوط الأول" }],
  [90, { en: "Full time", ar: "نهاية المباراة" }],
];

/** Front players score most. */
const scorers = [9, 9, 9, 8, 10, 7, 5, 2];
/**
 * Repeats are weights: of nine entries two are 0, three are 1 and two are 2, while 3 and 4 stand
 * once each.
 */
const most = [0, 0, 1, 1, 1, 2, 2, 3, 4] as const;
/**
 * Picks by seed, so the same seed gives the same entry: a chance of 0.5 on nine entries is index
 * 4. The list must not be empty, as the cast would hide an undefined.
 */
const at = <T>(list: readonly T[], seed: string): T => list[Math.floor(chance(seed) * list.length)] as T;

function incidentsOf({ id, home, away }: Match): Incident[] {
  const list: Incident[] = events.map(([minute, title]) => ({ type: "event", minute, title }));
  for (const side of [0, 1] as const) {
    const { starters, substitutes } = squadOf(side === 0 ? home : away);
    // Match, side and purpose together make the seed. Two draws with the same purpose would come
    // out equal, and rewording one changes the matches.
    const seed = (what: string) => `${id} ${side} ${what}`;
    // Runs from the given minute to 88, since chance stays below 1: from 55 it adds 0 to 33.
    const minute = (what: string, from = 2) => from + Math.floor(chance(seed(what)) * (89 - from));
    const add = (type: keyof typeof titles, when: number, player?: Player, on?: Player) =>
      list.push({ type, minute: when, side, player, on, title: titles[type] });
    // The limit is drawn again on each pass, but from the same seed, so it doesn't move.
    for (let goal = 0; goal < at(most, seed("goals")); goal++) {
      add("goal", minute(`goal ${goal}`), starters[at(scorers, seed(`scorer ${goal}`))]);
    }
    // One of the starters at index 2 to 6; the same player gets the second yellow card, if there
    // is one.
    const rough = starters[2 + Math.floor(chance(seed("rough")) * 5)];
    const booked = minute("card", 10);
    add("yellow_card", booked, rough);
    // Twenty minutes after the first, but at most 89: a booking at 80 gives 89, not 100, and so
    // still falls before full time. A straight red card is drawn just where this one fails.
    if (chance(seed("again")) < 0.12) add("second_yellow_card", Math.min(89, booked + 20), rough);
    else if (chance(seed("red")) < 0.06) add("red_card", minute("red minute", 50), starters[3]);
    // The first change swaps starter 8 for substitute 4, the second starter 10 for substitute 5.
    for (const change of [0, 1]) {
      add("sub", minute(`sub ${change}`, 55), starters[8 + 2 * change], substitutes[4 + change]);
    }
  }
  // Within a minute the order of adding stays: events first, then home, then away.
  return list.sort((a, b) => a.minute - b.minute);
}

/**
 * Holds whole matches, future incidents included, so read it through soFar.
 */
const known = new Map<number, Incident[]>();

/** What has happened so far. The same match always comes out the same. */
function soFar(match: Match): Incident[] {
  const all = known.get(match.id) ?? incidentsOf(match);
  known.set(match.id, all);
  if (phaseOf(match) === "ahead") return [];
  // The minute is asked for just while the match is live; a finished one counts as 90.
  const minute = phaseOf(match) === "over" ? 90 : minuteOf(match);
  // Minute 90 waits for the phase, so "Full time" can't show while play goes on, even if the clock
  // reads 90.
  return all.filter(
    (incident) => incident.minute <= minute && (incident.minute < 90 || phaseOf(match) === "over"),
  );
}

/**
 * Follows the clock: during a live match the list grows from call to call.
 */
export const goalsOf = (match: Match, side: 0 | 1): Incident[] =>
  soFar(match).filter((incident) => incident.type === "goal" && incident.side === side);

export const scoreOf = (match: Match): [number, number] => [
  goalsOf(match, 0).length,
  goalsOf(match, 1).length,
];

export const goalLines = (match: Match, side: 0 | 1, language: Language): string[] =>
  goalsOf(match, side).map(({ player, minute }) => `${player?.name[language] ?? ""} ${minute}’`);

export function timelineOf(match: Match, language: Language): ZURTimelineEvent[] {
  return soFar(match).map(({ type, minute, side, player, on, title }) => {
    const event = { type, minute, title: title[language] };
    // Events end here, without a team or a player.
    if (side === undefined || !player) return event;
    const club = side === 0 ? match.home : match.away;
    const who = told(player, language);
    return {
      ...event,
      team: { name: club.name[language], imageUrl: crestOf(club) },
      ...(type === "goal" && { goalScorer: who }),
      ...(type === "sub" && { playerIn: on && told(on, language), playerOut: who }),
      ...(type.endsWith("card") && { bookedPlayer: who }),
    };
  });
}

export function lineupOf(match: Match, side: 0 | 1, language: Language): MatchLineup {
  const club: Club = side === 0 ? match.home : match.away;
  const { starters, substitutes, manager } = squadOf(club);
  // Cards so far, so a line-up doesn't give away a later booking.
  const cards = soFar(match).filter((incident) => incident.side === side && incident.type.endsWith("card"));
  // Cards are matched by player object, so squadOf has to return the same objects that the
  // incidents hold. A player booked twice lists both types.
  const shown = (player: Player) => ({
    name: player.name[language],
    number: player.number,
    cards: cards.flatMap((incident) => (incident.player === player ? [incident.type] : [])),
  });
  return {
    teamName: club.name[language],
    teamFlag: crestOf(club),
    manager: manager[language],
    starters: starters.map(shown),
    substitutes: substitutes.map(shown),
  };
}

export function statsOf(match: Match, side: 0 | 1, language: Language): MatchStat[] {
  // The seed leaves out the side, so both teams draw the same share, from 35 to 65, and add up to
  // 100: 47 for home leaves 53 for away.
  const share = 35 + Math.round(chance(`${match.id} ball`) * 30);
  // The part of the match that has been played, 0.5 at minute 45; the counts grow with it.
  const played = (phaseOf(match) === "over" ? 90 : minuteOf(match)) / 90;
  const goals = scoreOf(match)[side];
  // A full match's figure cut to the time played: passes with a chance of 0.5 come to 420, so 210
  // at minute 45.
  const count = (what: string, least: number, range: number) =>
    Math.round((least + chance(`${match.id} ${side} ${what}`) * range) * played);
  // Starts from the goals, and the shots start from this, so there are never more goals than shots
  // on target, nor more of these than shots.
  const onTarget = goals + count("target", 1, 4);
  const list: [Words, string | number][] = [
    [{ en: "Possession", ar: "الاستحواذ" }, `${side === 0 ? share : 100 - share}%`],
    [{ en: "Shots", ar: "التسديدات" }, onTarget + count("shots", 2, 8)],
    [{ en: "Shots on target", ar: "على المرمى" }, onTarget],
    [{ en: "Passes", ar: "التمريرات" }, count("passes", 260, 320)],
    [{ en: "Corners", ar: "الركنيات" }, count("corners", 1, 8)],
    [{ en: "Fouls", ar: "الأخطاء" }, count("fouls", 5, 11)],
    [{ en: "Offside", ar: "التسلل" }, count("offside", 0, 5)],
  ];
  return list.map(([label, value]) => ({ label: label[language], value }));
}
