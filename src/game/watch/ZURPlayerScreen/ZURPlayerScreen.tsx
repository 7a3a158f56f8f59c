/*
 * Shows one match video with its score and further videos, or the score alone when there is no
 * video id. One loaded page feeds it all: the video goes to the title and the player, the relevant
 * videos to the carousels and the cms part to the modules. The match schedule reports back through
 * two callbacks, one filling the notice shown above it and the other scrolling the list to its
 * top. Sections that don't apply are left as false or undefined and filtered out before LeaguePage
 * gets them.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState } from "react";
import { View } from "react-native";
import { platform } from "../../../../platform";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { useVisibility } from "../../../cms/useVisibility";
import { I18n } from "../../../i18n/I18n";
import type { CompoundFlatListHandle, CompoundSection } from "../../../kit/CompoundFlatList";
import { Image } from "../../../kit/Image";
import type { ScreenProps } from "../../../navigation/screens";
import { ThemeManager } from "../../../theme/ThemeManager";
import { hasMembers } from "../../../utils/hasMembers";
import { ZURMatchSchedule } from "../../fixtures/ZURMatchSchedule";
import type { VideoPageData } from "../../LeagueData";
import { LeaguePage } from "../../shell/LeaguePage";
import { ZURText } from "../../shell/ZURText";
import { useGameData } from "../../useGameData";
import { useLeagueModules } from "../../useLeagueModules";
import { ZURService } from "../../ZURService";
import { StreamType } from "../../ZURTypes";
import { ZURUtil } from "../../ZURUtil";
import { carousels } from "../carousels";
import { ZURPlayer } from "../ZURPlayer";
import { ZURShareButton } from "../ZURShareButton";
import { styles } from "./styles";

export interface ZURPlayerScreenProps extends ScreenProps {
  /** Without one the page shows how the match went. */
  videoId?: number;
  matchId?: number;
}

/**
 * Resolves to an empty page in the same shape as a loaded one, so the hook below can be called in
 * every case without asking the server for a video.
 */
const noVideo = async (): Promise<{ data: VideoPageData }> => ({ data: {} });

/** A match video with the score and more to watch; or the score alone. */
export function ZURPlayerScreen({ navigator, videoId, matchId }: ZURPlayerScreenProps) {
  // An id that is missing, 0 or NaN is falsy and leads to the empty page.
  const page = useGameData(() => (videoId ? ZURService.getMatch(videoId) : noVideo()));
  const { relevantVideos, cms } = page.data ?? {};
  // From here on `video` is either undefined or an object that passed hasMembers, so the title,
  // the carousels and the player can test it alone.
  const video = hasMembers(page.data?.video) ? page.data.video : undefined;
  const [notice, setNotice] = useState<string>();
  const visibility = useVisibility();
  const list = useRef<CompoundFlatListHandle>(null);

  // An effect event sees the values of the latest render. The exit event thus names the video that
  // has loaded since, where a plain closure in the mount effect would keep what the first render
  // had.
  const trackExit = useEffectEvent(() =>
    AnalyticsZAT.track("rsl_vpp_exit", { vid: video?.id, live: video?.isLive }),
  );
  // The empty dependency list gives one event on mounting and one exit event on unmounting,
  // whatever loads in between.
  useEffect(() => {
    AnalyticsZAT.track("rsl_vpp");
    return () => trackExit();
  }, []);

  const share = () => {
    AnalyticsZAT.track("rsl_share", { vid: video?.id });
    const message = I18n.t("zur_share_url", { url: ZURUtil.getShareUrl() });
    // A rejected share is swallowed to avoid an unhandled rejection. The event above has been sent
    // by then, so it counts presses and not completed shares.
    platform.sharing.open({ title: I18n.t("zur_play"), message }).catch(() => undefined);
  };
  const { isLive, assetKey, videoUrl } = video ?? {};
  // Memoised so that the player gets the same object until one of the two values changes. Both are
  // needed: a live video without an asset key gets undefined, and so does a recorded one that has
  // a key.
  const daiSettings = useMemo(
    () => (isLive && assetKey ? { streamType: StreamType.Live, assetKey } : undefined),
    [isLive, assetKey],
  );

  const modulesAt = useLeagueModules(cms, navigator, visibility);
  // The order here is the order on the page. Number(undefined) is NaN, and NaN > 0 is false, so a
  // missing match id drops the score section just as 0 or a negative one does.
  const sections: (CompoundSection | false | undefined)[] = [
    video && {
      keyExtractor: () => "title",
      renderItem: () => (
        <View style={styles.title}>
          <ZURText accessibilityRole="header" weight="semibold" style={styles.titleText}>
            {video.title}
          </ZURText>
          <ZURShareButton onPress={share} />
        </View>
      ),
    },
    Boolean(notice) && {
      keyExtractor: () => "notice",
      renderItem: () => (
        <View style={styles.notice}>
          <Image source={ThemeManager.icons.zurErrorAlert()} style={styles.icon} />
          <ZURText accessibilityLiveRegion="polite" style={styles.noticeText}>
            {notice}
          </ZURText>
        </View>
      ),
    },
    Number(matchId) > 0 && {
      keyExtractor: () => "score",
      renderItem: () => (
        <ZURMatchSchedule
          large
          showMatchDateTime
          showGoalScorers
          showScoreTable
          expanded={!videoId}
          navigator={navigator}
          matchId={Number(matchId)}
          isLive={isLive}
          onScoreUpdate={setNotice}
          onShowFullScoreChange={(isOpen) => {
            // Only closing the scorecard scrolls back to the top; opening it leaves the reader in
            // place. The optional chaining covers a list that isn't mounted.
            if (!isOpen) list.current?.flatListRef?.scrollToOffset({ offset: 0, animated: true });
          }}
          style={styles.score}
        />
      ),
    },
    modulesAt("middle"),
    video && carousels({ navigator, viewable: visibility.handler, categories: relevantVideos }),
    modulesAt("bottom"),
  ];
  // The player needs the requested id, a loaded video and its url; if one is missing, null takes
  // its place. Its key is the video's id, so another video mounts a fresh player instead of
  // inheriting the state of the last one.
  return (
    <LeaguePage
      ref={list}
      canGoBack
      navigator={navigator}
      pageName="video_player"
      page={page}
      sections={sections.filter((one): one is CompoundSection => Boolean(one))}
      viewable={visibility.handler}
    >
      {videoId && video && videoUrl ? (
        <ZURPlayer
          key={video.id}
          secured
          navigator={navigator}
          uri={videoUrl}
          videoId={video.id}
          poster={video.imageUrl}
          adTag={video.adTag}
          daiSettings={daiSettings}
        />
      ) : null}
    </LeaguePage>
  );
}

ZURPlayerScreen.options = () => ZURUtil.navigationOptions();
