/*
 * Plays one video in a box of fixed proportions, with its own play and sound buttons. What the
 * user chose, whether autoplay applies and whether the row is on the screen are kept apart and
 * combined on each render into `isPlaying`, which drives the player's `paused`. The player is
 * first mounted when the row comes into view and stays mounted afterwards. A failure replaces it
 * with a message, or with the placeholder where touches are off.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { platform } from "../../../../platform";
import { I18n } from "../../../i18n/I18n";
import { Image } from "../../../kit/Image";
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { useStillness } from "../../../kit/useStillness";
import { ThemeManager } from "../../../theme/ThemeManager";
import type { Frame } from "../../CmsPage";
import { styles } from "./styles";

export interface VideoBannerModuleProps {
  videoUrl: string;
  /** Height in per cent of the width. */
  ratio?: number | string;
  bannerWidth: number;
  /** The row is on the screen: a video plays nowhere else. */
  isViewable?: boolean;
  autoPlay?: boolean;
  muted?: boolean;
  repeat?: boolean;
  /**
   * Either this or `removePlayIcon` takes away the icon only; a press on the video still plays and
   * pauses it.
   */
  hidePlayIcon?: boolean;
  removePlayIcon?: boolean;
  removeSoundIcon?: boolean;
  /**
   * Takes touches from the whole box and leaves out the play area. A failed video then shows its
   * placeholder without a message.
   */
  disableTouch?: boolean;
  scaleMode?: "contain" | "cover" | "stretch";
  placeHolderUrl?: string;
  /** Go on playing while the row is off the screen. */
  disableScrollHandling?: boolean;
}

/** A row that is one video. */
export interface VideoRow
  extends Frame,
    Pick<
      Partial<VideoBannerModuleProps>,
      "videoUrl" | "ratio" | "placeHolderUrl" | "autoPlay" | "muted" | "repeat"
    > {}

/**
 * READY means that nothing has been chosen yet, and it is the only state in which autoplay counts.
 */
type Playback = "READY" | "PLAYING" | "PAUSED";

/** A video among the banners, with controls unless it stands for a picture. */
export function VideoBannerModule(props: VideoBannerModuleProps) {
  const { videoUrl, ratio, bannerWidth, isViewable = true, autoPlay, repeat, placeHolderUrl } = props;
  const { scaleMode = "contain", disableScrollHandling, disableTouch, removeSoundIcon } = props;
  const isStill = useStillness();
  const [chosen, setChosen] = useState<Playback>("READY");
  // The prop gives the first value only; later the sound button decides.
  const [isMuted, setMuted] = useState(Boolean(props.muted));
  const [hasFailed, setFailed] = useState(false);
  // Until this is true the placeholder stands in for the player. It never goes back to false, so
  // scrolling away pauses the video but doesn't unmount it.
  const [isWanted, setWanted] = useState(isViewable);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another video may do better, and starts by itself
  useEffect(() => {
    // Without this a failed address would keep its error after a new one came, and a pause would
    // hold back the new video's autoplay. The mute choice is kept.
    setFailed(false);
    setChosen("READY");
  }, [videoUrl]);
  // Setting state during render makes React render again at once; the check on `isWanted` keeps
  // that from looping.
  if (isViewable && !isWanted) setWanted(true);

  // A press outranks both autoplay and stillness. When a video that doesn't repeat ends, the
  // choice becomes PAUSED, not READY, or autoplay would apply again.
  const wish: Playback = chosen === "READY" && autoPlay && !isStill ? "PLAYING" : chosen;
  // Leaving the screen doesn't touch the choice, so a playing video goes on when the row comes
  // back.
  const isPlaying = wish === "PLAYING" && (isViewable || Boolean(disableScrollHandling));
  const hasPlayIcon = !isPlaying && !props.hidePlayIcon && !props.removePlayIcon;
  // A width of 400 without a usable ratio gives 225, the 16:9 shape. Texts such as "50" are
  // converted; 0 and unreadable values take the fallback.
  const height = (bannerWidth * (Number(ratio) || 56.25)) / 100;
  const { dailyVideoMuteWhite, dailyVideoUnmuteWhite, videoPlay } = ThemeManager.icons;

  // The error box keeps the video's size, so the rows below don't move.
  if (hasFailed && !disableTouch) {
    return (
      <View style={[styles.box, { width: bannerWidth, height }]}>
        <View style={styles.error}>
          <Text style={styles.errorText}>{I18n.t("video_error")}</Text>
        </View>
      </View>
    );
  }
  return (
    <View
      style={[styles.box, { width: bannerWidth, height }]}
      pointerEvents={disableTouch ? "none" : undefined}
    >
      {isWanted && !hasFailed ? (
        <platform.views.Video
          source={videoUrl}
          poster={placeHolderUrl || undefined}
          paused={!isPlaying}
          muted={isMuted}
          repeat={repeat}
          resizeMode={scaleMode}
          onEnd={() => !repeat && setChosen("PAUSED")}
          onError={() => setFailed(true)}
          style={styles.fill}
        />
      ) : (
        <Image source={placeHolderUrl} style={styles.fill} />
      )}
      {disableTouch ? null : (
        <Touchable
          accessibilityLabel={I18n.t(isPlaying ? "video_pause" : "video_play")}
          activeOpacity={1}
          onPress={() => setChosen(isPlaying ? "PAUSED" : "PLAYING")}
          style={[styles.fill, styles.centre]}
        >
          {hasPlayIcon ? (
            <View style={styles.play}>
              <Image source={videoPlay()} style={styles.playIcon} />
            </View>
          ) : null}
        </Touchable>
      )}
      {removeSoundIcon ? null : (
        <Touchable
          accessibilityLabel={I18n.t(isMuted ? "video_unmute" : "video_mute")}
          onPress={() => setMuted(!isMuted)}
          style={styles.sound}
        >
          <Image
            source={isMuted ? dailyVideoMuteWhite() : dailyVideoUnmuteWhite()}
            style={styles.soundIcon}
          />
        </Touchable>
      )}
    </View>
  );
}
