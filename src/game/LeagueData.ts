import type { CmsPage } from "../cms/CmsPage";
import type { FixtureDay, MatchLineup, MatchStat, Standing } from "./wire";

// What the server says of the league itself: its matches, videos and standings.

export interface MatchPlayer {
  name?: string;
  position?: string;
  number?: number;
}

export interface ZURTimelineEvent {
  type?: string;
  title?: string;
  minute?: string | number;
  team?: { name?: string; imageUrl?: string };
  playerIn?: MatchPlayer;
  playerOut?: MatchPlayer;
  bookedPlayer?: MatchPlayer;
  goalScorer?: MatchPlayer;
}

export interface ZURMatchScore {
  matchId: number;
  /** The live stream, or the highlights once the match is over. */
  videoId?: number;
  isLive?: boolean;
  /** "Played" once it is over. */
  state?: string;
  /** Lines such as "Sami Noor 23’". */
  team1Goals?: readonly string[];
  team2Goals?: readonly string[];
  /** A notice about the score. */
  customStatus?: string;
  timeline?: readonly ZURTimelineEvent[];

  // Ours to choose, like what `wire.ts` holds.
  team1?: { name?: string; flag?: string };
  team2?: { name?: string; flag?: string };
  scoreTeam1?: number;
  scoreTeam2?: number;
  matchTime?: string;
  venue?: string;
  team1Stats?: readonly MatchStat[];
  team2Stats?: readonly MatchStat[];
  team1Lineup?: MatchLineup;
  team2Lineup?: MatchLineup;
}

export interface MatchVideo {
  id: number;
  matchId?: number;
  title?: string;
  description?: string;
  imageUrl?: string;
  videoUrl?: string;
  isLive?: boolean;
  adTag?: string;
  assetKey?: string;
  videoType?: string;
}

export interface VideoCategory {
  videoType?: string;
  videoTypeLabel?: string;
  videos?: readonly MatchVideo[];
}

export interface LeagueHomeData {
  /** The hero picture. */
  bgURL?: string;
  title?: string;
  subtitle?: string;
  shopMerchURL?: string;
  schedule?: readonly ZURMatchScore[];
  mainVideos?: readonly MatchVideo[];
  otherVideos?: readonly VideoCategory[];
  cms?: CmsPage;
}

export interface VideoPageData {
  video?: MatchVideo;
  relevantVideos?: readonly VideoCategory[];
  cms?: CmsPage;
}

export interface ScheduleData {
  days?: readonly FixtureDay[];
  cms?: CmsPage;
}

export interface ZURPeakStat {
  title?: string;
  teamFlag?: string;
  teamName?: string;
  playerName?: string;
  state?: string | number;
  label?: string;
}

export interface LeaderboardData {
  leaderboard?: readonly Standing[];
  peakStats?: { topScorer?: ZURPeakStat; mostAssists?: ZURPeakStat; mostCleanSheets?: ZURPeakStat };
  cms?: CmsPage;
}

/** Until when a stream may be watched. */
export interface StreamingToken {
  token?: string;
  /** In milliseconds. */
  tokenRefreshIntervalV2?: number;
}
