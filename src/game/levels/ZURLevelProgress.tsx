/*
 * Draws a strip with a message about the next level and the trophy count, and beneath it a ladder
 * that can be folded away. The level fields are passed on whole to both the message and the
 * ladder, while the trophy total is kept apart, as the pill shows it and the ladder measures
 * progress by it. Only the upper part reacts to a press; the ladder lies outside the touchable and
 * scrolls by itself.
 */
import { View } from "react-native";
import { Collapsible } from "../../kit/Collapsible";
import { HapticsView } from "../../kit/HapticsView";
import { Image } from "../../kit/Image";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { LevelFields } from "../PredictionData";
import { colours } from "../shell/colours";
import { GameHtml } from "../shell/GameHtml";
import { lightPress } from "../shell/haptics";
import { ZURText } from "../shell/ZURText";
import { LevelLadder } from "./LevelLadder";
import { shortLevelMessage } from "./levelMessages";

interface Props extends LevelFields {
  /**
   * The ladder takes this same number under the name trophies, so the pill and the filled line
   * can't disagree.
   */
  totalTrophies: number;
  /** Leaves the ladder out, where the matches need the room. */
  isShort?: boolean;
  /**
   * Without a handler the row is disabled but looks the same, chevron included.
   */
  onPress?: () => void;
}

/** The strip above the matches: what the next level brings, and the ladder. */
export function ZURLevelProgress({ totalTrophies, isShort = false, onPress, ...fields }: Props) {
  const { icons } = ThemeManager;
  return (
    <View style={styles.strip}>
      <HapticsView hapticsStyle={lightPress()}>
        <Touchable
          accessibilityLabel={undefined}
          disabled={typeof onPress !== "function"}
          onPress={onPress}
          style={styles.panel}
        >
          <View style={styles.message}>
            <GameHtml value={shortLevelMessage(fields)} style={styles.text} />
          </View>
          <View style={styles.pill}>
            <ZURText weight="semibold" style={styles.count}>
              {totalTrophies}
            </ZURText>
            <Image source={icons.zurTrophy()} style={styles.icon} />
            <Image source={icons.zurChevronOutline()} style={styles.icon} />
          </View>
        </Touchable>
      </HapticsView>
      <Collapsible isCollapsed={isShort}>
        <View style={styles.ladder}>
          <LevelLadder {...fields} trophies={totalTrophies} />
        </View>
      </Collapsible>
    </View>
  );
}

/**
 * The message takes whatever width the pill leaves. Its text is 13 on screens up to 360 wide and
 * 14 on wider ones.
 */
const styles = StyleSheet.create({
  strip: { backgroundColor: colours.panel },
  panel: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  message: { flex: 1 },
  text: { fontSize: () => (ThemeManager.metrics.screenWidth() <= 360 ? 13 : 14), color: "$whiteColor" },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: "$zurGold",
    borderRadius: 16,
  },
  count: { fontSize: 14, color: "$whiteColor" },
  icon: { width: 16, height: 16 },
  ladder: { paddingVertical: 8, borderTopWidth: 1, borderColor: colours.line },
});
