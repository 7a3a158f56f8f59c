/*
 * Draws a titled strip of match cards that scrolls sideways. The title is itself a button that
 * leads to the schedule tab, while the navigator serves both that button and the cards. No state
 * is kept here, and the title shows even for an empty list, so a caller that wants neither has to
 * leave the whole component out.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { OptimizedFlatList } from "../../kit/OptimizedFlatList";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { ZURMatchSchedule } from "../fixtures/ZURMatchSchedule";
import type { ZURMatchScore } from "../LeagueData";
import { ZURButton } from "../shell/ZURButton";

/** What is on and what comes next, side by side. */
export function MatchesRow({
  navigator,
  matches,
}: {
  navigator: ScreenNavigator;
  matches: readonly ZURMatchScore[];
}) {
  // On a screen 400 wide this gives 320. The list takes it both as the initial width of an item
  // and as the distance between resting points, so the two have to change together.
  const step = ThemeManager.metrics.screenWidth() * 0.8;
  return (
    <View>
      <ZURButton
        title={I18n.t("zur_match_schedule")}
        onPress={() => {
          // The fixtures tile on the home page names the same tab but tracks another event, so the
          // two ways in can be told apart.
          AnalyticsZAT.track("rsl_match_schedule");
          navigator.switchToTab(TabBarItemIndex.ZUR_SCHEDULE);
        }}
        renderAfter={() => <Image source={ThemeManager.icons.arrowRight()} style={styles.arrow} />}
        style={styles.title}
        titleStyle={styles.titleText}
      />
      <OptimizedFlatList
        horizontal
        data={matches}
        keyExtractor={({ matchId }) => String(matchId)}
        initialItemWidth={step}
        snapToInterval={step}
        decelerationRate="fast"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        renderItem={({ item }) => (
          <ZURMatchSchedule match={item} navigator={navigator} showMatchDateTime showCta />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { minHeight: 48, justifyContent: "space-between", marginTop: 16, paddingHorizontal: 16 },
  titleText: { fontSize: 18, fontWeight: "bold", color: "$whiteColor" },
  arrow: { width: 16, height: 16, tintColor: "$whiteColor" },
  row: { paddingStart: 16 },
});
