/*
 * Draws a video as a pressable tile: the picture at the back, a gradient that darkens its lower
 * part, and a row with the description and a play icon in front. A press runs the caller's
 * callback first and opens the video second, so a list can add its own tracking without repeating
 * the navigation.
 */
import { memo } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { Image } from "../../kit/Image";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { MatchVideo } from "../LeagueData";
import { colours } from "../shell/colours";
import { ZURButton } from "../shell/ZURButton";
import { ZURText } from "../shell/ZURText";
import { openVideo } from "./openVideo";

interface Props {
  navigator: ScreenNavigator;
  video: MatchVideo;
  /**
   * Picks the wider tile with a margin at its end, as the carousel uses it; without it two tiles
   * fit beside each other on a screen.
   */
  large?: boolean;
  /** Before the video's page opens. */
  onPress?: () => void;
}

/** A video to press. */
export const ZURVideo = memo(function ZURVideo({ navigator, video, large, onPress }: Props) {
  const { description, title, imageUrl } = video;
  // The callback runs to its end before the video opens, so an event it sends comes ahead of the
  // navigation. If it throws, the video doesn't open.
  const press = () => {
    onPress?.();
    openVideo(navigator, video);
  };
  // Children are painted in order, so the row has to stay last to lie above the picture and the
  // gradient. The label for screen readers falls back to the title when there is no description.
  return (
    <ZURButton
      accessibilityLabel={description || title}
      onPress={press}
      style={[styles.tile, large && styles.large]}
    >
      <Image source={imageUrl} resizeMode="cover" style={styles.picture} />
      <platform.views.Gradient colors={["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0.8)"]} style={styles.shade} />
      <View style={styles.row}>
        <ZURText weight="semibold" numberOfLines={2} style={styles.text}>
          {description}
        </ZURText>
        <View style={styles.play}>
          <Image source={ThemeManager.icons.zurPlay()} style={styles.icon} />
        </View>
      </View>
    </ZURButton>
  );
});

/**
 * On a screen 400 wide a plain tile is 176 by 100, so a pair takes 352 and leaves 48 for edges and
 * gap. A large one is 220 by 124; its style follows the plain one in the array and so replaces the
 * width and height.
 */
const styles = StyleSheet.create({
  tile: {
    width: "$screenWidth * 0.44",
    height: "$screenWidth * 0.25",
    alignItems: "flex-end",
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: colours.card,
  },
  large: { width: "$screenWidth * 0.55", height: "$screenWidth * 0.31", marginEnd: "$edgeSpacing" },
  picture: { position: "absolute", width: "100%", height: "100%" },
  shade: { position: "absolute", start: 0, end: 0, bottom: 0, height: "60%" },
  row: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8, padding: 8 },
  text: { flex: 1, fontSize: 10, lineHeight: 14, color: "$whiteColor" },
  play: {
    width: 24,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  icon: { width: 12, height: 12, tintColor: "$blackColor" },
});
