/*
 * Draws one video row of a page from the state of a `VideoStream`, which is made once per mount
 * and redraws the component through a state setter. Mounting asks the stream for its data, and its
 * status then decides between nothing, a loader, an error box with one button, and the player. The
 * player's events go to analytics, and its failures also go back to the stream. Unmounting ends
 * the stream.
 */
import { useEffect, useMemo, useRef, useState } from "react";
import { BackHandler, Platform, View } from "react-native";
import { platform, type SecuredVideoError } from "../../../platform";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import type { ModuleInputs } from "../../cms/moduleTable";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Loader } from "../../kit/Loader";
import { StreamPlayer, type StreamPlayerHandle } from "../../kit/StreamPlayer";
import { Text } from "../../kit/Text";
import { ScreenState } from "../../store/states";
import { fill } from "../../theme/fill";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { VideoInfo } from "../VideoInfo";
import { VideoStream, type VideoStreamRow } from "./VideoStream";

/** A video of the page, live or recorded. It starts once the page has been scrolled to it. */
export function VideoStreamingModule({ item, navigator, canonicalUrl, isInScreenBounds }: ModuleInputs) {
  const row: VideoStreamRow = item;
  const { videoId: vid, title, share, isProtected, allowQueryParam, appAdvertising } = row;
  const hiddenFeatures = Platform.OS === "android" ? row.androidHiddenFeatures : row.iosHiddenFeatures;
  const player = useRef<StreamPlayerHandle>(null);
  const [, redraw] = useState<object>();
  // Made from the first row only: a later row with the same key changes the config below but not
  // this stream. The key in `modules.tsx` joins url and videoId, so another video mounts a new
  // component and with it a new stream.
  const [stream] = useState(() => new VideoStream(row, redraw));
  const { status, video, error } = stream.state;
  const { url, poster } = video;
  const [isReached, setReached] = useState(isInScreenBounds);
  // Setting state while rendering makes React render again at once, and the `!isReached` guard
  // keeps that from looping. It is never set back, so a video that has been reached stays reached
  // when it is scrolled away.
  if (isInScreenBounds && !isReached) setReached(true);

  useEffect(() => {
    void stream.getData();
    AnalyticsZAT.track("vsm_enter", { vid });
    // Answering true keeps the back press from going further. Without a player, as while loading
    // or after an error, the ref is null and false lets the press leave the page as usual.
    const back = BackHandler.addEventListener(
      "hardwareBackPress",
      () => player.current?.leaveFullScreen() ?? false,
    );
    return () => {
      back.remove();
      stream.end();
      AnalyticsZAT.track("vsm_exit", { vid });
    };
  }, [stream, vid]);

  const { token } = stream;
  // Kept between renders, so the player gets a new config object only when one of the listed
  // values changes; a renewed token is one of them. The token goes into the playlist as `hdnts`
  // only if the row is both protected and allows query parameters.
  const config = useMemo(
    () => ({
      hideUIGroups: row.androidHiddenFeatures,
      backgroundAudioEnabled: true,
      category: "Playback",
      enableLockScreenControls: true,
      pipEnabled: hiddenFeatures?.includes("pip") ?? false,
      autostart: true,
      offlineImage: poster,
      advertising: appAdvertising,
      playlist: [
        { file: url ?? "", image: poster, hdnts: isProtected && allowQueryParam ? token : undefined },
      ],
      landscapeOnFullScreen: true,
      portraitOnExitFullScreen: true,
    }),
    [row, hiddenFeatures, url, poster, appAdvertising, isProtected, allowQueryParam, token],
  );

  // Gives back a handler instead of tracking at once, hence the second pair of brackets where it
  // is called inside another handler.
  const track = (event: string) => () => AnalyticsZAT.track(event, { url, vid });
  const trackError = (event: string, { error: msg, code }: SecuredVideoError) =>
    AnalyticsZAT.track(event, { msg, code });
  // Analytics gets the player's own message and code, while the stream gets only the general API
  // error as a title. Advertisement errors go through `trackError` alone and leave the stream as
  // it is.
  const fail = (event: string) => (failure: SecuredVideoError) => {
    trackError(event, failure);
    stream.fail({ title: getDefaultApiError() });
  };
  const tellOthers = () => {
    // Both texts are needed; without either, a press on share does nothing and isn't tracked.
    if (!share?.title || !share.message) return;
    AnalyticsZAT.track("vsm_share", { curl: canonicalUrl, vid });
    // A rejected share is swallowed here, so it doesn't surface as an unhandled rejection.
    platform.sharing.open({ title: share.title, message: share.message }).catch(() => undefined);
  };

  // The early returns have to stay below all hooks, since React needs the same hooks in the same
  // order on every render.
  if (status === ScreenState.DEFAULT) return null;
  if (status !== ScreenState.SUCCESS) {
    // Only "dismiss" leads back. An error without a `ctaType`, such as the one `fail` hands over,
    // offers a refresh, which calls `getData` again on the same stream.
    const mustLeave = error?.ctaType === "dismiss";
    return (
      <View style={styles.frame}>
        {poster ? <Image source={poster} blurRadius={6} resizeMode="cover" style={fill} /> : null}
        {status === ScreenState.LOADING ? (
          <Loader color={ThemeManager.colors.whiteColor()} size={32} />
        ) : (
          <View style={styles.error}>
            <Text style={styles.errorTitle}>{error?.title || I18n.t("empty_view_error_title")}</Text>
            <Text style={styles.errorText}>{error?.message || I18n.t("empty_view_error_message")}</Text>
            <Button
              title={I18n.t(mustLeave ? "go_back" : "refresh_again")}
              onPress={() => void (mustLeave ? navigator.pop() : stream.getData())}
              style={styles.button}
              textStyle={styles.buttonText}
            />
          </View>
        )}
      </View>
    );
  }
  return (
    <>
      <StreamPlayer
        ref={player}
        config={config}
        isReached={isReached}
        hiddenControls={row.iosHiddenFeatures}
        style={styles.frame}
        onPlay={track("vsm_play")}
        onPause={track("vsm_pause")}
        onComplete={() => {
          track("vsm_complete")();
          stream.stopRenewal();
        }}
        onAdvertisement={track("vsm_ad_impression")}
        onError={fail("vsm_player_error")}
        onSetupError={fail("vsm_setup_player_error")}
        onAdvertisementError={(failure) => trackError("vsm_video_ad_error", failure)}
        onCast={() => {
          track("vsm_cast")();
          player.current?.startCasting({ contentUrl: url ?? "", token });
        }}
      />
      {title ? <VideoInfo title={title} onShare={tellOthers} /> : null}
    </>
  );
}

/**
 * The loader, the error box and the player share `frame`, so the row keeps its height when one
 * replaces another: 320 points wide gives 180 high.
 */
const styles = StyleSheet.create({
  frame: {
    width: "100%",
    aspectRatio: 16 / 9,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$blackColor",
  },
  error: {
    ...fill,
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    padding: 16,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  errorTitle: { fontSize: 16, fontWeight: "600", color: "$whiteColor", textAlign: "center" },
  errorText: { fontSize: 12, color: "$whiteColor", textAlign: "center" },
  button: {
    height: 32,
    marginTop: 12,
    paddingHorizontal: 20,
    borderRadius: 16,
    backgroundColor: "$yellowColor",
  },
  buttonText: { fontSize: 14, fontWeight: "bold", color: "$blackColor" },
});
