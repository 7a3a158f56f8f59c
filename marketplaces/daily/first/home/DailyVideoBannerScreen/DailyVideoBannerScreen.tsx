/*
 * Plays the home's video over the whole window, in a modal that the small player opens. It runs
 * its own `useHomeVideo`, started at the second it was given, and hands its last second back
 * through `onClose` when the customer wants the small one again. A press on the picture shows or
 * hides the controls. A wide video is laid out with width and height exchanged and then turned by
 * 90 degrees, so paddings inside the stage refer to other edges of the phone than their names say.
 * Once the video is gone from the state, the modal closes itself.
 */
import { useEffect, useState } from "react";
import { Platform, Pressable, useWindowDimensions, View } from "react-native";
import { platform } from "../../../../../platform";
import { I18n } from "../../../../../src/i18n/I18n";
import { Loader } from "../../../../../src/kit/Loader";
import { PrimaryButton } from "../../../../../src/kit/PrimaryButton";
import { closeModals } from "../../../../../src/navigation/closeModals";
import type { ScreenNavigator } from "../../../../../src/navigation/ScreenNavigator";
import type { ScreenProps } from "../../../../../src/navigation/screens";
import { fill } from "../../../../../src/theme/fill";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../../src/theme/ThemeManager";
import { useHomeVideo } from "../useHomeVideo";
import { VideoControls } from "../VideoControls";

export interface DailyVideoBannerScreenProps extends ScreenProps {
  /** The customer wants the small player back, from this second on. */
  onClose: (currentTime: number) => void;
  /** That of the home. */
  parentNavigator: ScreenNavigator;
  /** Where the small player was, in seconds, and whether that was the end. */
  currentTime: number;
  end: boolean;
}

/** The home's video on the whole screen. A wide one lies on its side. */
export function DailyVideoBannerScreen(props: DailyVideoBannerScreenProps) {
  const { onClose, parentNavigator, currentTime, end } = props;
  const { Video } = platform.views;
  const { metrics, icons, colors } = ThemeManager;
  const window = useWindowDimensions();
  const [showControls, setShowControls] = useState(false);
  // The home's navigator is passed and not the modal's own, since a page opened from the video
  // belongs on the home's stack, which outlives this modal.
  const video = useHomeVideo({
    screenSize: "large",
    homeNavigator: parentNavigator,
    startAt: end ? 0 : currentTime,
    // At the end the controls come up unasked, and with them the link, which is drawn only while
    // they are shown.
    onEnd: () => setShowControls(true),
  });
  // Closing the video and following its link both take it out of the state, so this one flag
  // covers these ways out as well.
  const isOver = !video.videoUrl;
  // Another cart may have come without it.
  useEffect(() => {
    // Closing is a side effect and has to wait for the commit; the `null` below keeps the screen
    // empty until the modal is gone.
    if (isOver) void closeModals();
  }, [isOver]);
  if (isOver) return null;

  // `Platform.Version` is the API level on Android but a string on iOS, hence `Number`. From level
  // 27 on, the offset of the content is taken off the window's height.
  const isBehindBar = Platform.OS === "android" && Number(Platform.Version) > 26;
  const height = window.height - (isBehindBar ? metrics.contentTopOffset() : 0);
  const isTurned = video.aspectRatio < 1;
  // In a window of 400 by 800 a wide video gets a stage of 800 by 400, which covers 400 by 800
  // once it is turned. A tall or square one takes the window as it is.
  const size = isTurned ? { width: height, height: window.width } : { width: window.width, height };
  const [top, bottom] = [metrics.statusBarHeight(), metrics.safeAreaBottomSpacing()];
  const minimize = async () => {
    // The modal goes first and the small player resumes afterwards, so the two don't play over
    // each other. If closing fails, `onClose` isn't called.
    await closeModals();
    onClose(video.currentTime);
  };
  // The order of the children matters: the pressable covers the video, and the controls and the
  // footer come after it so that their buttons get the touches. Turned clockwise, the stage's left
  // edge lies at the phone's top, which is why the status bar's height goes into `paddingLeft`.
  // Its lower edge lies at the phone's side and needs no bottom inset.
  return (
    <View style={styles.screen}>
      <View style={[styles.stage, size, isTurned && styles.turned]}>
        <Video {...video.video} style={size} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={I18n.t("daily_video_controls")}
          aria-expanded={showControls}
          onPress={() => setShowControls(!showControls)}
          style={fill}
        />
        {showControls ? (
          <VideoControls
            video={video}
            shade={0.7}
            hasSound={!video.isLoading}
            resize={{
              name: I18n.t("daily_video_minimize"),
              icon: icons.dailyVideoMinimizeWhite,
              onPress: () => void minimize(),
            }}
            // The phone's own edges, whichever way the language runs.
            style={isTurned ? { paddingLeft: top + 10, paddingRight: bottom + 10 } : { paddingTop: top + 10 }}
          />
        ) : null}
        {showControls && video.linkUrl ? (
          <View style={[styles.footer, { paddingBottom: isTurned ? 12 : bottom + 12 }]}>
            <PrimaryButton
              title={I18n.t("learn_more")}
              onPress={() => void video.learnMore()}
              style={styles.learnMore}
            />
          </View>
        ) : null}
        {video.isLoading ? <Loader style={styles.loader} color={colors.whiteColor()} /> : null}
      </View>
    </View>
  );
}

/**
 * The loader covers the stage but lets touches through, so the controls can be opened, and the
 * video closed, while it still loads. `overflow` cuts off what the turned stage has beyond the
 * screen.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    backgroundColor: "$blackColor",
  },
  stage: { flexShrink: 0 },
  turned: { transform: [{ rotate: "90deg" }] },
  loader: { ...fill, pointerEvents: "none" },
  footer: {
    position: "absolute",
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: "center",
    paddingTop: 12,
    backgroundColor: "rgba(0, 0, 0, 0.62)",
  },
  learnMore: { height: 40, minHeight: 40, paddingHorizontal: 32 },
});
