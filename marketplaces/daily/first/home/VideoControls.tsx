/*
 * Draws the bar of buttons that the small and the large player share: closing, the time left, the
 * sound, and the change to the other size. It holds no state. Time and sound are read from the
 * `video` it is given and presses go back to it, except for the resizing, which each player
 * supplies itself.
 */
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { platform } from "../../../../platform";
import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { PictureSource } from "../../../../src/theme/Icons";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { secondsToFormattedTime } from "../../../../src/utils/secondsToFormattedTime";
import type { HomeVideo } from "./useHomeVideo";

interface ControlProps {
  /**
   * Read out by screen readers, as the button has no visible text.
   */
  name: string;
  /**
   * A function, so that the picture is looked up while drawing.
   */
  icon: () => PictureSource;
  onPress: () => void;
}

const Control = ({ name, icon, onPress }: ControlProps) => (
  <Touchable accessibilityLabel={name} onPress={onPress}>
    <Image source={icon()} style={styles.icon} />
  </Touchable>
);

interface Props {
  video: HomeVideo;
  /** How dark the bar begins, from 0 to 1. */
  shade: number;
  /** There is nothing to hear yet. */
  hasSound?: boolean;
  /** To the other player. */
  resize: ControlProps;
  /**
   * Applied after the bar's own style, so a player can widen single paddings to keep clear of the
   * phone's edges.
   */
  style?: StyleProp<ViewStyle>;
}

/** Lies over the upper edge of the home's video. */
export function VideoControls({ video, shade, hasSound = true, resize, style }: Props): ReactNode {
  const { Gradient } = platform.views;
  const { dailyVideoCloseWhite, dailyVideoMuteWhite, dailyVideoUnmuteWhite } = ThemeManager.icons;
  // `timeLeft` is undefined as long as it isn't known, and the comparison below tests for just
  // that: a plain truth test would also drop the 0 at the very end.
  const { timeLeft, isMuted } = video;
  // The picture and the name of the sound button differ on purpose: a muted video shows the muted
  // picture, which is the state, but is called "unmute", which is what a press does. A shade of
  // 0.4 starts the gradient at `rgba(0, 0, 0, 0.4)` and lets it run out to nothing.
  return (
    <Gradient colors={[`rgba(0, 0, 0, ${shade})`, "rgba(0, 0, 0, 0)"]} style={[styles.bar, style]}>
      <Control name={I18n.t("close")} icon={dailyVideoCloseWhite} onPress={video.close} />
      <View style={styles.end}>
        {timeLeft === undefined ? null : <Text style={styles.time}>{secondsToFormattedTime(timeLeft)}</Text>}
        {hasSound ? (
          <Control
            name={I18n.t(isMuted ? "video_unmute" : "video_mute")}
            icon={isMuted ? dailyVideoMuteWhite : dailyVideoUnmuteWhite}
            onPress={video.toggleSound}
          />
        ) : null}
        <Control {...resize} />
      </View>
    </Gradient>
  );
}

/**
 * `start` and `end` follow the direction of the language, and so does the row, so closing and
 * resizing change sides in a language written from right to left.
 */
const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 0,
    start: 0,
    end: 0,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: 10,
  },
  end: { flexDirection: "row", alignItems: "center", gap: 14 },
  icon: { width: 18, height: 18 },
  time: { fontSize: 12, color: "$whiteColor" },
});
