import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../api/ApiClient";
import { toPath } from "../api/toPath";
import type {
  LeaderboardData,
  LeagueHomeData,
  ScheduleData,
  StreamingToken,
  VideoCategory,
  VideoPageData,
  ZURMatchScore,
} from "./LeagueData";
import type { MatchesData, PredictionData, TeamsData, ZURPrediction, ZURRewardsData } from "./PredictionData";
import type { ZURConfig } from "./zur";

const at = (path: string) => `/_svc/mp-zur-api/${path}`;
const streaming = (path: string) => at(`streaming/${path}`);

/** Settings of a request go out with it as they are, such as further headers. */
export const ZURService = {
  /** The right to watch. 400: another device watches; 401: no subscription; 403: nobody is signed in. */
  getCookie: (options?: AxiosRequestConfig) => ApiClient.get<StreamingToken>(streaming("token"), options),
  getHomeData: () => ApiClient.get<LeagueHomeData>(streaming("home")),
  getFeaturedVideos: (category: string, options?: AxiosRequestConfig) =>
    ApiClient.get<VideoCategory>(streaming(toPath`featured/categories/${category}`), options),
  getScheduleData: () => ApiClient.get<ScheduleData>(streaming("schedule")),
  getLeaderboardData: () => ApiClient.get<LeaderboardData>(streaming("leaderboard")),
  /** By the number of its video, not its own. */
  getMatch: (videoId: number, options?: AxiosRequestConfig) =>
    ApiClient.get<VideoPageData>(streaming(toPath`match-page/${videoId}`), options),
  /** `null` where no score is to be had. */
  getScore: (matchId: number, options?: AxiosRequestConfig) =>
    ApiClient.get<ZURMatchScore | null>(streaming(toPath`score/${matchId}`), options),
  getConfig: (options?: AxiosRequestConfig) =>
    ApiClient.get<Partial<ZURConfig>>(streaming("config"), options),
  getMatches: () => ApiClient.get<MatchesData>(at("matches")),
  getRewards: () => ApiClient.get<ZURRewardsData>(at("rewards")),
  /** 400: the match takes no predictions any more. */
  predictMatch: (prediction: ZURPrediction) => ApiClient.post<PredictionData>(at("predictions"), prediction),
  getTeams: (options?: AxiosRequestConfig) => ApiClient.get<TeamsData>(at("teams"), options),
  selectFavoriteTeam: (choice: { teamId: string | number }, options?: AxiosRequestConfig) =>
    ApiClient.post<{ result?: string }>(at("favorite-team"), choice, options),
};
