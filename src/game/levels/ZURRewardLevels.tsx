/*
 * Draws the rewards page's panel from top to bottom: a trophy, the current level's name, a message
 * about the next level in a pill, and the ladder with large badges. The level fields go unchanged
 * to the message and the ladder, so both speak of the same level.
 */
import { I18nManager, View } from "react-native";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { LevelFields } from "../PredictionData";
import { colours } from "../shell/colours";
import { GameHtml } from "../shell/GameHtml";
import { ZURText } from "../shell/ZURText";
import { LevelLadder } from "./LevelLadder";
import { nextLevelMessage } from "./levelMessages";
import { levelName } from "./levelName";

interface Props extends LevelFields {
  /**
   * Counts as 0 when it is left out, so the ladder always has a number to measure progress by.
   */
  totalBadges?: number;
}

/** The level that the customer is on, the next one, and all of them. */
export function ZURRewardLevels({ totalBadges = 0, ...fields }: Props) {
  return (
    <View style={styles.panel}>
      <Image source={ThemeManager.icons.zurTrophyBig()} style={styles.trophy} />
      <ZURText accessibilityRole="header" style={styles.level}>
        {levelName(fields.level)}
      </ZURText>
      <View style={styles.pill}>
        <GameHtml value={nextLevelMessage(fields)} style={styles.text} />
      </View>
      <View style={styles.ladder}>
        <LevelLadder {...fields} trophies={totalBadges} isLarge />
      </View>
    </View>
  );
}

/**
 * The panel centres its children, so the ladder has to stretch itself to get the full width for
 * scrolling.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: "center",
    paddingVertical: 20,
    borderRadius: 16,
    overflow: "hidden",
    backgroundColor: colours.panel,
  },
  trophy: { width: 48, height: 48 },
  level: { marginTop: 8, fontSize: 20, fontWeight: "bold", color: "$whiteColor" },
  pill: {
    marginVertical: 16,
    marginHorizontal: 16,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 28,
    backgroundColor: "#2E3746",
  },
  text: {
    fontSize: 14,
    // Set only for languages written from right to left; elsewhere undefined leaves the height to
    // the font.
    lineHeight: () => (I18nManager.isRTL ? 20 : undefined),
    textAlign: "center",
    color: "$whiteColor",
  },
  ladder: { alignSelf: "stretch" },
});
