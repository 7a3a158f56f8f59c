/*
 * Pushes the player screen for one match video through `oneAtATime`, passing the video's `id` on
 * as `videoId`.
 */
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { MatchVideo } from "../LeagueData";

export const openVideo = (navigator: ScreenNavigator, { id, matchId }: MatchVideo) =>
  void oneAtATime(navigator).push({
    screen: "zarn.ZURPlayerScreen",
    passProps: { videoId: id, matchId },
  });
