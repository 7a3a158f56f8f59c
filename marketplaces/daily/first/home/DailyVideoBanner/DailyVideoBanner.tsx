/*
 * Shows the home's video in a corner and hands it over to the large player and back.
 * `useHomeVideo` holds the playback state, and this component turns it into sizes, a loader, a
 * link at the end and the controls. Hiding is temporary: `resume` brings the video back at a given
 * second, which is what the large player receives as its `onClose`. Leaving the home hides the
 * video in the same way.
 */
import { useEffect, useEffectEvent } from "react";
import { useWindowDimensions, View } from "react-native";
import { platform } from "../../../../../platform";
import { I18n } from "../../../../../src/i18n/I18n";
import { Loader } from "../../../../../src/kit/Loader";
import { PrimaryButton } from "../../../../../src/kit/PrimaryButton";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import { fill } from "../../../../../src/theme/fill";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { useHomeVideo } from "../useHomeVideo";
import { VideoControls } from "../VideoControls";

/** A small video over the home, for as long as the customer stays there. */
export function DailyVideoBanner({ navigator }: { navigator: ScreenNavigator }) {
  const { Video } = platform.views;
  const { width: windowWidth } = useWindowDimensions();
  const video = useHomeVideo({ screenSize: "small", homeNavigator: navigator });
  const { videoUrl, linkUrl, aspectRatio, isLoading, isAtEnd, currentTime } = video;

  // An effect event sees the latest `video` when it is called, so the subscription below depends
  // on the navigator alone and needn't be renewed each time the playback time changes.
  const leave = useEffectEvent(() => video.hide());
  useEffect(() => {
    const subscription = navigator.onDisappear(() => leave());
    return () => subscription.remove();
  }, [navigator]);

  if (!videoUrl) return null;
  // `aspectRatio` is height over width. In a window of 400 a wide video of 0.5 becomes 240 by 120,
  // and a tall one of 1.5 becomes 200 by 300; the smaller share keeps tall ones from covering too
  // much.
  const width = windowWidth * (aspectRatio >= 1 ? 0.5 : 0.6);
  const size = { width, height: width * aspectRatio };
  const maximize = async () => {
    // Hidden before the modal opens, so that two players don't run at once. `currentTime` below
    // still holds the second at which the button was drawn.
    video.hide();
    try {
      await navigator.showModal({
        screen: "zarn.DailyVideoBannerScreen",
        passProps: { onClose: video.resume, parentNavigator: navigator, currentTime, end: isAtEnd },
        options: { animations: { showModal: { enabled: false } } },
      });
    } catch (error) {
      // The phone tells that the large player couldn't load; the small one is still there.
      video.resume(currentTime);
      // Thrown on, because restoring the small player doesn't settle the failure; whoever reports
      // uncaught errors still has to hear of it.
      throw error;
    }
  };
  // While loading, the player is drawn with an opacity of 0 and not left out: it has to be mounted
  // to load at all. Its frame keeps the size and carries the loader meanwhile.
  return (
    <View style={[styles.frame, size]}>
      <View style={[size, isLoading && styles.loading]}>
        <Video {...video.video} style={size} />
        {isAtEnd && linkUrl ? (
          <View style={styles.veil}>
            <PrimaryButton
              title={I18n.t("learn_more")}
              onPress={() => void video.learnMore()}
              style={styles.learnMore}
              textStyle={styles.learnMoreText}
            />
          </View>
        ) : null}
        <VideoControls
          video={video}
          shade={0.4}
          resize={{
            name: I18n.t("daily_video_maximize"),
            icon: ThemeManager.icons.dailyVideoMaximizeWhite,
            // Nobody awaits the press, hence `void`; a rejection of `maximize` therefore surfaces
            // as an unhandled one.
            onPress: () => void maximize(),
          }}
        />
      </View>
      {isLoading ? <Loader style={styles.loader} color={ThemeManager.colors.whiteColor()} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    position: "absolute",
    bottom: 15,
    start: 15,
    backgroundColor: "$blackColor",
    ...ThemeManager.styles.shadow(0.3),
    elevation: 15,
  },
  loading: { opacity: 0, pointerEvents: "none" },
  loader: fill,
  veil: {
    ...fill,
    alignItems: "center",
    justifyContent: "flex-end",
    paddingBottom: 10,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  learnMore: { height: 30, minHeight: 30, paddingHorizontal: 14 },
  learnMoreText: { fontSize: 12 },
});
