import type { CmsPage } from "../cms/CmsPage";

// What the server says of predictions, levels and rewards. Its "badges" are the trophies of the screens.

export interface ZURTeam {
  name?: string;
  /** The address of its crest. */
  flag?: string;
  isFavorite?: boolean;
}

/** A match as the customer predicts it. */
export interface ZURMatch {
  /** Never 0, which stands for no match. */
  matchId: number;
  team1?: ZURTeam;
  team2?: ZURTeam;
  /** One of `ZURMatchStatusType`. */
  status?: string;
  /** When it kicks off. */
  matchTime?: string;
  /** Final ones: both are there, and not below 0, once the match is over. */
  scoreTeam1?: number;
  scoreTeam2?: number;
  customerScoreTeam1?: number;
  customerScoreTeam2?: number;
  message?: string;
  /** See `wire.ts`. */
  winningCountry?: string;
  wonBadge?: number;
  /** It counts double. */
  showDoubleTrophiesBadge?: boolean;
}

export interface MatchDay {
  /** "2026-05-15" */
  date?: string;
  formattedDate?: string;
  day?: string;
  month?: string;
  /** One of `ZURDayStatusType`. */
  status?: string;
  matches?: readonly ZURMatch[];
  badge?: number;
  stage?: string;
  matchUnlockMessage?: string;
  showShareCta?: boolean;
}

export interface ZURLevel {
  title?: string;
  /** One of `ZURLevelStatusType`. */
  status?: string;
  /** With so many trophies it begins. */
  badges?: number;
  /** None for the first level. */
  credit?: number;
  currency?: string;
}

export interface ZURGoatLevelInfo {
  title?: string;
  credit?: number;
  currency?: string;
  isLocked?: boolean;
  unlockDateMessage?: string;
}

/** Where the customer stands on the ladder. */
export interface LevelFields {
  level?: string;
  /** An empty record at the top of the ladder. */
  nextLevel?: ZURLevel;
  allLevels?: readonly ZURLevel[];
  badgesToNextLevel?: number;
  goatLevel?: ZURGoatLevelInfo;
  /** HTML, in place of what the app would say. */
  levelMessage?: string;
}

export interface MatchesData extends LevelFields {
  days?: readonly MatchDay[];
  logo?: string;
  totalCredit?: number;
  totalBadges?: number;
  currency?: string;
  cms?: CmsPage;
}

/** Goes to the server as it is. */
export interface ZURPrediction {
  matchId: number;
  scoreTeam1: number;
  scoreTeam2: number;
  hasPredictedBefore: boolean;
}

export type PredictionData = Pick<MatchesData, "days" | "totalCredit" | "cms">;

export interface ZURGoatLeaderboardEntry {
  rank?: number;
  badges?: number;
  /** The customer's own. */
  isSelected?: boolean;
}

export interface ZURRewardsData extends LevelFields {
  totalCredit?: number;
  totalBadges?: number;
  currency?: string;
  /** Trophies for right scores, and for right winners. */
  scoreBadges?: number;
  winnerBadges?: number;
  totalPredictions?: number;
  totalMatches?: number;
  favoriteTeam?: ZURTeam;
  creditMessage?: string;
  leaderboard?: readonly ZURGoatLeaderboardEntry[];
  /** 0 for none. */
  rank?: number;
  maxRank?: number;
  rankTitleMessage?: string;
  rankTextMessage?: string;
}

/** A team to be a fan of. */
export interface LeagueTeam {
  id: string | number;
  name?: string;
  flag?: string;
}

export interface TeamsData {
  teams?: readonly LeagueTeam[];
  bgImageUrl?: string;
}
