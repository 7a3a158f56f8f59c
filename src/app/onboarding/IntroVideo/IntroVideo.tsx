/*
 * Plays the intro and tells its owner once that it is over. The end of the video, an error, the
 * skip button, an app that is no longer active and a video that doesn't start in time all lead to
 * `finish`, which lets only the first of them through. The first progress shows the video and
 * calls off the timer.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { AppState, View } from "react-native";
import { platform } from "../../../../platform";
import { I18n } from "../../../i18n/I18n";
import { Button } from "../../../kit/Button";
import { Image } from "../../../kit/Image";
import { ThemeManager } from "../../../theme/ThemeManager";
import { useLatest } from "../../../utils/useLatest";
import { getIntroVideo } from "./introVideos";
import { styles } from "./styles";

/** A video that hasn't started by then never will, as far as the customer is concerned. */
const PATIENCE = 4000;

interface Props {
  /** Called once, however the video came to its end. */
  onFinishVideo: () => void;
  /**
   * Takes the general intro whatever the marketplace, and leaves out the splash image behind the
   * video.
   */
  isOnboarding?: boolean;
}

export function IntroVideo({ onFinishVideo, isOnboarding = false }: Props) {
  const { Video } = platform.views;
  // Chosen on the first render and kept, so a later render can't swap the file while it plays.
  const [source] = useState(() => getIntroVideo(isOnboarding));
  const [isPlaying, setIsPlaying] = useState(false);
  // A ref counts at once, where state would let a second call through before the next render.
  const isFinished = useRef(false);
  // The owner may pass a new function on each render. Through this ref `finish` can stay the same,
  // and the timer below isn't started afresh.
  const latest = useLatest(onFinishVideo);

  const finish = useCallback(() => {
    if (isFinished.current) return;
    isFinished.current = true;
    latest.current();
  }, []);

  useEffect(() => {
    const subscription = AppState.addEventListener("change", (state) => {
      if (state !== "active") finish();
    });
    return () => subscription.remove();
  }, [finish]);

  useEffect(() => {
    // Progress runs the cleanup, which stops the timer. A video that stalls later is not timed.
    if (isPlaying) return;
    const timer = setTimeout(finish, PATIENCE);
    return () => clearTimeout(timer);
  }, [isPlaying, finish]);

  return (
    <View style={styles.container}>
      {!isOnboarding && (
        <Image source={ThemeManager.images.splashScreen()} style={styles.video} resizeMode="cover" />
      )}
      <Video
        source={source}
        muted
        resizeMode="cover"
        style={[styles.video, !isPlaying && styles.waiting]}
        onProgress={() => setIsPlaying(true)}
        onEnd={finish}
        onError={finish}
      />
      <Button
        title={I18n.t("intro_button")}
        onPress={finish}
        style={styles.skip}
        textStyle={styles.skipText}
      />
    </View>
  );
}
