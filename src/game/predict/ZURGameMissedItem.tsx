/*
 * Draws a match that is closed for predictions: a notice on top, the dimmed teams with what the
 * customer has predicted, and a pill for the status. Nothing in it can be changed; a press on the
 * card is passed on as 0, which stands for no card.
 */
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import type { ZURMatch } from "../PredictionData";
import { ZURText } from "../shell/ZURText";
import { ZURMatchStatusType } from "../ZURTypes";
import { ZURUtil } from "../ZURUtil";
import { cardStyles as styles } from "./cardStyles";
import { MatchCard } from "./MatchCard";
import { Pill } from "./Pill";
import { predictionText } from "./predictionText";
import { ScoreDiscs } from "./ScoreDiscs";
import { ZURTeam } from "./ZURTeam";

/**
 * matchId is left out because the card reports no press under its own number.
 */
interface Props extends Omit<ZURMatch, "matchId"> {
  onMatchPress?: (matchId: number) => void;
}

/** A match that takes no predictions any more and isn't over yet. */
export function ZURGameMissedItem(props: Props) {
  const { team1, team2, status, customerScoreTeam1, customerScoreTeam2, onMatchPress } = props;
  // A predicted match spells out the prediction in its pill, and another status gets its own text
  // on orange. Neither pill has an onPress, so both are plain views.
  return (
    <MatchCard
      style={styles.closed}
      showDoubleTrophiesBadge={props.showDoubleTrophiesBadge}
      onPress={onMatchPress && (() => onMatchPress(0))}
    >
      <View style={styles.header}>
        <ZURText style={styles.label}>{I18n.t("zur_missed_message")}</ZURText>
      </View>
      <View style={[styles.middle, styles.dimmed]}>
        <ZURTeam name={team1?.name ?? ""} flagUrl={team1?.flag} isFavorite={team1?.isFavorite} />
        <ScoreDiscs score1={customerScoreTeam1} score2={customerScoreTeam2} />
        <ZURTeam name={team2?.name ?? ""} flagUrl={team2?.flag} isFavorite={team2?.isFavorite} />
      </View>
      <View style={styles.footer}>
        {status === ZURMatchStatusType.Predicted ? (
          <Pill look="predicted" text={predictionText(props)} />
        ) : (
          <Pill look="notPredicted" text={ZURUtil.getStatusText(status)} />
        )}
      </View>
    </MatchCard>
  );
}
