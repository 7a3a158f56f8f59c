import type { ZURMatchScore } from "./LeagueData";

// What the game's server left open, and we chose: docs/server/game.md lists it. A server that does otherwise needs
// this file changed, with `ZURMatchScore`, and nothing else.

/** The side that won, as `winningCountry` names it. */
export const winners = Object.freeze({ team1: "team1", team2: "team2", none: "draw" });

/** One day of the fixtures. */
export interface FixtureDay {
  /** "2026-05-15" */
  date?: string;
  title?: string;
  isCurrentDay?: boolean;
  matches?: readonly ZURMatchScore[];
}

/** A row of the points table. */
export interface Standing {
  teamName?: string;
  teamFlag?: string;
  played?: number;
  won?: number;
  drawn?: number;
  lost?: number;
  goalDifference?: number;
  points?: number;
  zone?: "qualification" | "relegation";
}

/** Both teams have theirs in the same order. */
export interface MatchStat {
  label?: string;
  value?: string | number;
}

export interface LineupPlayer {
  name?: string;
  number?: number;
  /** "yellow_card", "second_yellow_card", "red_card", as in the timeline. */
  cards?: readonly string[];
}

export interface MatchLineup {
  teamName?: string;
  teamFlag?: string;
  manager?: string;
  starters?: readonly LineupPlayer[];
  substitutes?: readonly LineupPlayer[];
}
