/*
 * Draws a match with both teams dimmed and a lock laid over them. No scores are passed on, so both
 * discs show a dash. A press, on the lock too, reaches the MatchCard below and is reported as 0,
 * not as this match, since the card can't be edited.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ZURMatch } from "../PredictionData";
import { cardStyles } from "./cardStyles";
import { MatchCard } from "./MatchCard";
import { ScoreDiscs } from "./ScoreDiscs";
import { ZURTeam } from "./ZURTeam";

interface Props extends Pick<ZURMatch, "team1" | "team2" | "showDoubleTrophiesBadge"> {
  onMatchPress?: (matchId: number) => void;
}

/** A match that can't be predicted yet. */
export function ZURGameLockedItem({ team1, team2, showDoubleTrophiesBadge, onMatchPress }: Props) {
  // The cover comes last, so it lies over the teams, and pointerEvents "none" lets touches through
  // to the card. Without onMatchPress the && passes undefined on, and MatchCard draws a plain
  // view.
  return (
    <MatchCard
      style={cardStyles.locked}
      showDoubleTrophiesBadge={showDoubleTrophiesBadge}
      onPress={onMatchPress && (() => onMatchPress(0))}
    >
      <View style={[cardStyles.middle, cardStyles.dimmed]}>
        <ZURTeam name={team1?.name ?? ""} flagUrl={team1?.flag} isFavorite={team1?.isFavorite} isDisabled />
        <ScoreDiscs />
        <ZURTeam name={team2?.name ?? ""} flagUrl={team2?.flag} isFavorite={team2?.isFavorite} isDisabled />
      </View>
      <View pointerEvents="none" style={styles.cover}>
        <View style={styles.lock}>
          <Image
            source={ThemeManager.icons.zurLock()}
            accessibilityLabel={I18n.t("zur_status_locked")}
            style={styles.icon}
          />
        </View>
      </View>
    </MatchCard>
  );
}

/**
 * The four zero edges stretch the cover over the card, with start and end following the reading
 * direction. A radius of 28 turns the 56 by 56 box of the lock into a circle.
 */
const styles = StyleSheet.create({
  cover: {
    position: "absolute",
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: "center",
    justifyContent: "center",
  },
  lock: {
    width: 56,
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1.25,
    borderColor: "$zarnSystemOrange",
    borderRadius: 28,
    backgroundColor: "$blackColor",
  },
  icon: { width: 24, height: 24 },
});
