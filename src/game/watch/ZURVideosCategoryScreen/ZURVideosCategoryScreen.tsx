/*
 * Loads the videos of one category and lists them two to a row, under the label that comes with
 * the data. The same load function serves both the retry after an error and the pull to refresh;
 * the latter passes REFRESHING, which is also the status that turns the list's spinner on.
 */
import { View } from "react-native";
import { I18n } from "../../../i18n/I18n";
import { FlatList } from "../../../kit/FlatList";
import type { ScreenProps } from "../../../navigation/screens";
import { ScreenState } from "../../../store/states";
import { StyleSheet } from "../../../theme/StyleSheet";
import { present } from "../../../utils/present";
import type { MatchVideo } from "../../LeagueData";
import { ZURScreenView } from "../../shell/ZURScreenView";
import { ZURText } from "../../shell/ZURText";
import { useGameData } from "../../useGameData";
import { ZURService } from "../../ZURService";
import { ZURUtil } from "../../ZURUtil";
import { ZURVideo } from "../ZURVideo";

export interface ZURVideosCategoryScreenProps extends ScreenProps {
  /** The `videoType` of its videos. */
  category: string;
}

/**
 * Cuts the list into rows of two and keeps the order. Five videos give ceil(2.5) = 3 rows, from
 * the slices 0 to 2, 2 to 4 and 4 to 6, the last holding one video. An empty list gives no rows at
 * all, which is what brings up the text for an empty list.
 */
const pairsOf = (videos: readonly MatchVideo[]) =>
  Array.from({ length: Math.ceil(videos.length / 2) }, (_, row) => videos.slice(2 * row, 2 * row + 2));

/** All videos of one kind. */
export function ZURVideosCategoryScreen({ navigator, category }: ZURVideosCategoryScreenProps) {
  const { status, data, error, load } = useGameData(() => ZURService.getFeaturedVideos(category));
  // A row is keyed by the id of its first video, which is there because the pairing makes no empty
  // rows.
  return (
    <ZURScreenView
      canGoBack
      navigator={navigator}
      pageName="videos_category"
      title={data?.videoTypeLabel}
      status={status}
      error={error}
      onRetry={() => void load()}
    >
      <FlatList
        data={pairsOf(present(data?.videos))}
        keyExtractor={([video]) => String(video?.id)}
        offsetHeader="none"
        refreshing={status === ScreenState.REFRESHING}
        onRefresh={() => void load(ScreenState.REFRESHING)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        ListEmptyComponent={<ZURText style={styles.empty}>{I18n.t("zur_no_videos")}</ZURText>}
        renderItem={({ item }) => (
          <View style={styles.row}>
            {item.map((video) => (
              <ZURVideo key={video.id} navigator={navigator} video={video} />
            ))}
          </View>
        )}
      />
    </ZURScreenView>
  );
}

ZURVideosCategoryScreen.options = () => ZURUtil.navigationOptions();

/**
 * Spreading the space between puts a pair at both edges and leaves a lone last tile at the start.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: "$edgeSpacing", paddingBottom: 24 },
  row: { flexDirection: "row", justifyContent: "space-between", paddingTop: 12 },
  empty: { marginTop: 64, fontSize: 16, textAlign: "center", color: "$whiteColor" },
});
