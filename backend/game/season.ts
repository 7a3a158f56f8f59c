import { chance } from "../catalog/chance";
import { localDay, momentOf } from "../clock";
import { perVisitor } from "../visits";
import type { Country } from "../words";
import { type Club, clubs } from "./clubs";

const minute = 60_000;
const hour = 60 * minute;
export const dayLength = 24 * hour;

/** With its break. */
const matchLength = 105 * minute;

export interface Match {
  id: number;
  round: number;
  home: Club;
  away: Club;
  kickOff: number;
  /** Right predictions bring twice as much. */
  isDouble: boolean;
}

export type Season = ReadonlyMap<number, Match>;

export interface MatchDay {
  /** "2026-12-24" */
  date: string;
  round: number;
  matches: readonly Match[];
}

const rounds = 2 * (clubs.length - 1);
/** The customer comes in the middle of the season. */
const roundsBefore = 11;
/** A round takes three days, and one without matches follows it. */
const matchesOnDay = [2, 3, 1, 0];
const kickOffHours = [17, 19, 21];

/** Everybody meets everybody: one club stays, the others move on by a place each round. */
function pairsOf(round: number): [Club, Club][] {
  const [fixed, ...others] = clubs;
  const turn = round % others.length;
  const ring = [...others.slice(turn), ...others.slice(0, turn)];
  const half = clubs.length / 2;
  const row = [fixed, ...ring] as Club[];
  return Array.from({ length: half }, (_, index) => {
    const pair = [row[index], row[clubs.length - 1 - index]] as [Club, Club];
    return (round + index + (round < rounds / 2 ? 0 : 1)) % 2 ? [pair[1], pair[0]] : pair;
  });
}

/** On the first day one match is over, one is under way and one is to come, whenever the customer first looks. */
function kickOffsToday(now: number): number[] {
  const slot = 5 * minute;
  const round = Math.floor(now / slot) * slot;
  return [round - 3 * hour, round - 35 * minute, round + 2 * hour];
}

/** The league plays by the Gulf's clocks. */
const league: Country = "AE";

/** The day so many days after another. */
export const dayAfter = (date: string, count: number) =>
  new Date(Date.parse(date) + count * dayLength).toISOString().slice(0, 10);

function plan(): Season {
  const now = Date.now();
  const firstDay = localDay(league, now);
  const today = kickOffsToday(now);
  const matches = Array.from({ length: rounds }, (_, round) => {
    const pairs = pairsOf(round);
    let next = 0;
    return matchesOnDay.flatMap((count, index) => {
      const number = (round - roundsBefore) * matchesOnDay.length + index - 1;
      const date = dayAfter(firstDay, number);
      return Array.from({ length: count }, (_, place): Match => {
        const [home, away] = pairs[next++] as [Club, Club];
        const hours = kickOffHours[place + kickOffHours.length - count] ?? 20;
        return {
          id: 1000 + round * 10 + next,
          round: round + 1,
          home,
          away,
          kickOff: number === 0 ? (today[place] ?? now) : momentOf(`${date}T${hours}:00`, league),
          isDouble: chance(`double ${round} ${next}`) < 0.2,
        };
      });
    });
  }).flat();
  return new Map(matches.map((match) => [match.id, match]));
}

/** Each visitor has a season of their own, so that there is always something on. */
export const seasonOf = perVisitor(plan);

/** The season's days, from so many before today to so many after it, by the clocks of a country. */
export function calendarOf(season: Season, country: Country, past: number, future: number): MatchDay[] {
  const today = localDay(country);
  const matches = [...season.values()]
    .map((match) => ({ ...match, date: localDay(country, match.kickOff) }))
    .sort((a, b) => a.kickOff - b.kickOff);
  return Array.from({ length: past + 1 + future }, (_, index) => {
    const date = dayAfter(today, index - past);
    return {
      date,
      round: matches.findLast((match) => match.date <= date)?.round ?? 1,
      matches: matches.filter((match) => match.date === date),
    };
  });
}

export type Phase = "ahead" | "live" | "over";

export function phaseOf({ kickOff }: Match, now = Date.now()): Phase {
  if (now < kickOff) return "ahead";
  return now < kickOff + matchLength ? "live" : "over";
}

/** The minute of play; the first half's last one throughout the break. */
export function minuteOf({ kickOff }: Match, now = Date.now()): number {
  const gone = Math.floor((now - kickOff) / minute);
  if (gone <= 45) return gone;
  return gone < 60 ? 45 : Math.min(90, gone - 15);
}

export const isBreak = ({ kickOff }: Match, now = Date.now()): boolean =>
  now >= kickOff + 45 * minute && now < kickOff + 60 * minute;
