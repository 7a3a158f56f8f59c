/*
 * Draws an ended match: a headline, the final score between the teams, the customer's own
 * prediction under it, and a pill with the outcome. winningCountry marks the teams, while status
 * picks the pill; the two aren't compared with each other. The card itself takes no press, but a
 * won pill does and reports the match and its status through onStatusPress.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { goalsOf } from "../goalsOf";
import type { ZURMatch } from "../PredictionData";
import { colours } from "../shell/colours";
import { ZURText } from "../shell/ZURText";
import { winners } from "../wire";
import { ZURMatchStatusType } from "../ZURTypes";
import { ZURUtil } from "../ZURUtil";
import { cardStyles } from "./cardStyles";
import { MatchCard } from "./MatchCard";
import { Pill } from "./Pill";
import { ZURTeam } from "./ZURTeam";

const colon = ":";

interface Props extends ZURMatch {
  onStatusPress?: (match: { matchId: number; status?: string }) => void;
}

/** How a match ended, and what that is worth to the customer. */
export function ZURGameResultItem(props: Props) {
  const { matchId, status, team1, team2, message, winningCountry, wonBadge } = props;
  const { onStatusPress } = props;
  const { icons } = ThemeManager;
  // Read once for both the check and the display; a score such as "" or -1 is undefined in both.
  const guess = [goalsOf(props.customerScoreTeam1), goalsOf(props.customerScoreTeam2)] as const;
  // One missing score hides the whole prediction, so nothing like "2:" appears. A score of 0
  // counts, as the search is for undefined and not for falsy values.
  const hasGuess = !guess.includes(undefined);
  // On a draw both teams get this same flag, while winner and loser are set crosswise:
  // winners.team1 makes the first team the winner and the second the loser.
  const isDrawer = winningCountry === winners.none;
  const pill = () => {
    if (status === ZURMatchStatusType.NotPredicted) {
      return <Pill look="notPredicted" text={ZURUtil.getStatusText(status)} />;
    }
    // A status that is neither NotPredicted nor Won ends here and looks lost, a missing one
    // included, so a new status needs its own case above.
    if (status !== ZURMatchStatusType.Won) return <Pill look="lost" text={ZURUtil.getStatusText(status)} />;
    // A missing wonBadge is counted as 0. Without onStatusPress the pill is a plain view, yet
    // still shows trophy and arrow.
    return (
      <Pill
        look="won"
        text={I18n.t("zur_won_trophies", { count: wonBadge ?? 0 })}
        onPress={onStatusPress && (() => onStatusPress({ matchId, status }))}
        renderAfter={() => (
          <>
            <Image source={icons.zurTrophy()} style={styles.trophy} />
            <Image source={icons.zurChevronRight()} style={styles.arrow} />
          </>
        )}
      />
    );
  };
  // An empty message gives way to the default headline, because || is used rather than ??. Final
  // scores that goalsOf can't read show as dashes, so the score box is there even when no result
  // is known.
  return (
    <MatchCard style={cardStyles.large} showDoubleTrophiesBadge={props.showDoubleTrophiesBadge}>
      <View style={[cardStyles.header, cardStyles.dimmed]}>
        <ZURText numberOfLines={1} style={[cardStyles.label, styles.message]}>
          {message || I18n.t("zur_full_time")}
        </ZURText>
      </View>
      <View style={[cardStyles.middle, styles.middle]}>
        <ZURTeam
          name={team1?.name ?? ""}
          flagUrl={team1?.flag}
          isFavorite={team1?.isFavorite}
          nameLines={2}
          isWinner={winningCountry === winners.team1}
          isLoser={winningCountry === winners.team2}
          isDrawer={isDrawer}
        />
        <View style={[styles.column, cardStyles.dimmed]}>
          <View style={styles.final}>
            <ZURText weight="semibold" style={cardStyles.score}>
              {goalsOf(props.scoreTeam1) ?? "-"}
            </ZURText>
            <ZURText style={cardStyles.versus}>{colon}</ZURText>
            <ZURText weight="semibold" style={cardStyles.score}>
              {goalsOf(props.scoreTeam2) ?? "-"}
            </ZURText>
          </View>
          {hasGuess ? (
            <>
              <ZURText style={styles.guess}>{I18n.t("zur_you_said")}</ZURText>
              <View style={styles.said}>
                <ZURText style={styles.guess}>{guess[0]}</ZURText>
                <ZURText style={styles.guess}>{colon}</ZURText>
                <ZURText style={styles.guess}>{guess[1]}</ZURText>
              </View>
            </>
          ) : null}
        </View>
        <ZURTeam
          name={team2?.name ?? ""}
          flagUrl={team2?.flag}
          isFavorite={team2?.isFavorite}
          nameLines={2}
          isWinner={winningCountry === winners.team2}
          isLoser={winningCountry === winners.team1}
          isDrawer={isDrawer}
        />
      </View>
      <View style={cardStyles.footer}>{pill()}</View>
    </MatchCard>
  );
}

/**
 * The middle row is aligned to the top, so the teams stay level with the final score when the
 * prediction adds height below it.
 */
const styles = StyleSheet.create({
  message: { color: "$whiteColor" },
  middle: { alignItems: "flex-start" },
  column: { alignItems: "center", marginHorizontal: 8 },
  final: {
    width: 100,
    height: 36,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginBottom: 6,
    paddingHorizontal: 16,
    borderRadius: 32,
    backgroundColor: "#2C313E",
  },
  said: { flexDirection: "row", gap: 4 },
  guess: { fontSize: 14, lineHeight: 18, color: colours.quiet },
  trophy: { width: 16, height: 16, marginHorizontal: 4, tintColor: "$whiteColor" },
  arrow: { width: 14, height: 14, tintColor: "$whiteColor" },
});
