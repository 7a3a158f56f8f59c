/*
 * Shows one category as a pressable heading above a horizontal list of large video tiles. The
 * parent tells the row through its ref whether it is in view; that flag goes to the inner list as
 * isTrackable, and the list reports its tiles back to trackSeen. A press on a tile sends an event
 * before the video opens, and a press on the heading pushes the screen of the whole category.
 */
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Image } from "../../kit/Image";
import { OptimizedFlatList } from "../../kit/OptimizedFlatList";
import type { ViewableRow } from "../../kit/ViewableItemsHandler";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import type { VideoCategory } from "../LeagueData";
import { ZURButton } from "../shell/ZURButton";
import { ZURVideo } from "./ZURVideo";

interface Props {
  ref?: Ref<ViewableRow>;
  navigator: ScreenNavigator;
  videosCategory: VideoCategory;
  /** `pn` names the page in events. */
  tracking: { pn: string };
  style?: StyleProp<ViewStyle>;
}

/** The videos of one kind, side by side. */
export function ZURVideoCarousel({ ref, navigator, videosCategory, tracking, style }: Props) {
  const { videoType, videoTypeLabel } = videosCategory;
  // The indexes in trackSeen and in the events count positions in this list, not in the raw one of
  // the category.
  const videos = present(videosCategory.videos);
  const [isViewable, setViewable] = useState(false);
  // Holds the positions already reported. It sits in a ref because it must outlive renders without
  // causing any; a new mount starts with an empty set.
  const tracked = useRef(new Set<number>()).current;
  // The handle passes the state setter straight on, so a call from the parent renders this row
  // again with the new flag.
  useImperativeHandle(ref, () => ({ onViewableChanged: setViewable }));

  // Reports a position at most once per mount: if index 2 comes into view, leaves and returns, one
  // event is sent. Calls for a tile that has become untrackable are ignored, and so is an index
  // with no video behind it.
  const trackSeen = (isTrackable: boolean, index: number) => {
    const video = videos[index];
    if (!isTrackable || !video || tracked.has(index)) return;
    tracked.add(index);
    AnalyticsZAT.track("rsl_vi", { vid: video.id, mid: video.matchId, title: video.title });
  };
  // Only the type is handed over; the pushed screen loads the videos of that category itself.
  const openCategory = () =>
    void oneAtATime(navigator).push({
      screen: "zarn.ZURVideosCategoryScreen",
      passProps: { category: videoType ?? "" },
    });
  // The initial item width of 0.55 is the same share of the screen as the width of the large tile
  // in ZURVideo, so the two have to change together.
  return (
    <View>
      <ZURButton
        title={videoTypeLabel}
        onPress={openCategory}
        renderAfter={() => <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />}
        style={styles.title}
        titleStyle={styles.titleText}
      />
      <OptimizedFlatList
        horizontal
        data={videos}
        keyExtractor={({ id }) => String(id)}
        initialItemWidth={ThemeManager.metrics.screenWidth() * 0.55}
        showsHorizontalScrollIndicator={false}
        bounces={false}
        isTrackable={isViewable}
        onItemTrackingChange={trackSeen}
        contentContainerStyle={[styles.row, style]}
        renderItem={({ item: video, index }) => (
          <ZURVideo
            large
            navigator={navigator}
            video={video}
            onPress={() =>
              AnalyticsZAT.track("rsl_vc", {
                pn: tracking.pn,
                live: video.isLive,
                vid: video.id,
                wn: videoType || video.videoType || "",
                ix: index,
              })
            }
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { minHeight: 48, justifyContent: "space-between", marginTop: 12, paddingHorizontal: 16 },
  titleText: { fontSize: 18, fontWeight: "bold", color: "$whiteColor" },
  arrow: { width: 16, height: 16, tintColor: "$whiteColor" },
  row: { paddingStart: 16 },
});
