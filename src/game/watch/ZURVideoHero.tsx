/*
 * Shows the main videos as full-width slides that advance by themselves, each opening its video on
 * a press. Whether the hero is in view arrives through the ref, is kept in state and goes on to
 * the slider. Without videos it draws nothing, and with a single one it has neither looping nor
 * page dots.
 */
import { type Ref, useImperativeHandle, useState } from "react";
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { Slider } from "../../kit/Slider";
import { Touchable } from "../../kit/Touchable";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { MatchVideo } from "../LeagueData";
import { ZURText } from "../shell/ZURText";
import { openVideo } from "./openVideo";

interface Props {
  ref?: Ref<ViewableRow>;
  navigator: ScreenNavigator;
  videos?: readonly MatchVideo[];
}

/** The videos that matter most, one after another. */
export function ZURVideoHero({ ref, navigator, videos }: Props) {
  const [isViewable, setViewable] = useState(false);
  // The parent's only way in: it calls onViewableChanged on this handle, and the state change
  // renders the slider again with the new flag.
  useImperativeHandle(ref, () => ({ onViewableChanged: setViewable }));
  const slides = present(videos);
  // Has to stay below the hooks. The videos can be absent in one render and there in the next, and
  // React needs the same hooks to run in both.
  if (slides.length === 0) return null;
  const { icons, metrics } = ThemeManager;
  // The slider is keyed by the number of slides. Going from 1 slide to 3 mounts a new one that
  // starts afresh, while new videos in the same number are handed to the slider already there.
  return (
    <Slider
      key={slides.length}
      infinite={slides.length > 1}
      autoScroll
      isViewable={isViewable}
      itemWidth={metrics.screenWidth()}
      shouldShowPageIndicator={slides.length > 1}
      pagerStyle={styles.dots}
      indicatorStyle={styles.dot}
      indicatorColor="rgba(255, 255, 255, 0.4)"
      indicatorActiveColor="white"
      views={slides.map((video) => (
        <Touchable
          key={video.id}
          accessibilityLabel={undefined}
          activeOpacity={0.9}
          onPress={() => openVideo(navigator, video)}
          style={styles.slide}
        >
          <Image source={video.imageUrl} resizeMode="cover" style={styles.picture} />
          <platform.views.Gradient
            colors={["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0.85)"]}
            style={styles.shade}
          />
          <View style={styles.row}>
            <ZURText weight="semibold" numberOfLines={2} style={styles.text}>
              {video.title}
            </ZURText>
            <View style={[styles.button, video.isLive && styles.live]}>
              <Image source={icons.zurPlay()} style={[styles.icon, video.isLive && styles.liveIcon]} />
              <ZURText weight="semibold" style={[styles.buttonText, video.isLive && styles.liveText]}>
                {I18n.t(video.isLive ? "zur_watch_live" : "zur_watch_now")}
              </ZURText>
            </View>
          </View>
        </Touchable>
      ))}
    />
  );
}

/**
 * The three live styles come after their plain counterparts in the style arrays and change colours
 * alone: a live video gets white text and icon on red instead of black on white. The row's bottom
 * padding of 28 keeps its content above the dots, which start 12 from the bottom and are 6 tall.
 */
const styles = StyleSheet.create({
  slide: {
    width: "$screenWidth",
    // Given as a function, so the metric is not read while the module loads. The ratio 0.5625 is 9
    // / 16.
    height: () => ThemeManager.metrics.widePictureHeight(0.5625),
    justifyContent: "flex-end",
  },
  picture: { position: "absolute", width: "100%", height: "100%" },
  shade: { position: "absolute", start: 0, end: 0, bottom: 0, height: "50%" },
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 16, paddingBottom: 28 },
  text: { flex: 1, fontSize: 16, lineHeight: 21, color: "$whiteColor" },
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    height: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: "$whiteColor",
  },
  live: { backgroundColor: "#FF463A" },
  icon: { width: 12, height: 12, tintColor: "$blackColor" },
  liveIcon: { tintColor: "$whiteColor" },
  buttonText: { fontSize: 13, color: "$blackColor" },
  liveText: { color: "$whiteColor" },
  dots: { position: "absolute", bottom: 12, start: 16 },
  dot: { width: 6, height: 6, marginHorizontal: 3, borderRadius: 3 },
});
