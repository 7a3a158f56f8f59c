/*
 * Chooses the card for a match and holds the one that can be edited. Locked, closed and ended
 * matches go to their own components; the rest go to PredictionCard, where the parent says whether
 * the card is selected and the card keeps the scores being edited. A press on a stepper or on the
 * card asks the parent for the selection through onMatchPress, and the send button passes the
 * scores to onPredictNowPress. The phase from useKickOff switches the clock on and closes the card
 * at kick-off.
 */
import { memo, useRef, useState } from "react";
import { Pressable, View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { goalsOf } from "../goalsOf";
import type { ZURMatch, ZURPrediction } from "../PredictionData";
import { ZURButton } from "../shell/ZURButton";
import { ZURText } from "../shell/ZURText";
import { ZURMatchStatusType } from "../ZURTypes";
import { ZURUtil } from "../ZURUtil";
import { cardStyles } from "./cardStyles";
import { KickOff } from "./KickOff";
import { DoubleBadge } from "./MatchCard";
import { type CardKind, cardKindOf } from "./matchCards";
import { Pill } from "./Pill";
import { predictionText } from "./predictionText";
import { useKickOff } from "./useKickOff";
import { ZURGameLockedItem } from "./ZURGameLockedItem";
import { ZURGameMissedItem } from "./ZURGameMissedItem";
import { ZURGameResultItem } from "./ZURGameResultItem";
import { ZURScoreButton } from "./ZURScoreButton";
import { ZURTeam } from "./ZURTeam";

export interface ZURGameItemProps extends ZURMatch {
  /** As the list has counted it; without it, the card that fits now. */
  kind?: CardKind;
  /** A prediction is being sent: no other can follow. */
  isLoading?: boolean;
  /** The one card that is being edited. */
  isSelected?: boolean;
  onPredictNowPress?: (prediction: ZURPrediction) => void;
  /** 0 for no card. */
  onMatchPress?: (matchId: number) => void;
  onStatusPress?: (match: { matchId: number; status?: string }) => void;
  onTimerEnds?: () => void;
}

/** The card of one match. */
export const ZURGameItem = memo(function ZURGameItem({ kind, ...match }: ZURGameItemProps) {
  // The memo around this compares props by identity, so handlers made anew on each render of the
  // parent would redraw the card each time.
  switch (kind ?? cardKindOf(match)) {
    case "locked":
      return <ZURGameLockedItem {...match} />;
    case "closed":
      return <ZURGameMissedItem {...match} />;
    case "result":
      return <ZURGameResultItem {...match} />;
    default:
      return <PredictionCard {...match} />;
  }
});

type Scores = readonly [number, number];

const mostGoals = 99;
const untilNextPrediction = 300;

function PredictionCard(props: ZURGameItemProps) {
  const { matchId, team1, team2, status, matchTime, isLoading = false, isSelected = false } = props;
  const { customerScoreTeam1, customerScoreTeam2, onMatchPress, onStatusPress } = props;
  const [phase, endTime] = useKickOff(matchTime);
  // What the card goes back to when its selection changes. A score that goalsOf can't read counts
  // as 0 here.
  const saved: Scores = [goalsOf(customerScoreTeam1) ?? 0, goalsOf(customerScoreTeam2) ?? 0];
  // Read on the first render alone; later props reach the scores through saved, when the selection
  // changes.
  const [scores, setScores] = useState<Scores>([
    goalsOf(customerScoreTeam1) ?? goalsOf(props.scoreTeam1) ?? 0,
    goalsOf(customerScoreTeam2) ?? goalsOf(props.scoreTeam2) ?? 0,
  ]);
  /** The press that selects the card counts too: it comes on top of the scores that the selection brings back. */
  const [choice, setChoice] = useState<{ isSelected: boolean; next?: Scores }>({ isSelected });
  // State is set during rendering, so that React starts over before the old scores are drawn.
  // setChoice makes the condition false again; without it the rendering would loop. Leaving the
  // card drops unsent changes, and entering it takes choice.next if a stepper led to the
  // selection. With 1-0 saved, plus on the first team stores [2, 0], and the card opens with 2-0
  // rather than 1-0.
  if (choice.isSelected !== isSelected) {
    setScores((isSelected && choice.next) || saved);
    setChoice({ isSelected });
  }
  const lastPress = useRef(0);

  const change = (side: 0 | 1, step: number) => {
    const from = isSelected ? scores : saved;
    // Goals stay within 0 and 99: minus at 0 gives Math.max(0, -1), which is 0.
    const goals = Math.min(mostGoals, Math.max(0, from[side] + step));
    const next: Scores = side === 0 ? [goals, from[1]] : [from[0], goals];
    if (isSelected) {
      setScores(next);
    } else {
      // The scores aren't touched yet, as the selection would overwrite them with saved; the step
      // waits in choice until isSelected turns true.
      setChoice({ isSelected, next });
      onMatchPress?.(matchId);
    }
  };
  const onPredictMatch = (prediction: ZURPrediction) => {
    const isRepeated = Date.now() - lastPress.current < untilNextPrediction;
    // Noted even for a press that is then ignored, so steady tapping less than 300 ms apart sends
    // once, however long it goes on. The very first press gets through because lastPress starts at
    // 0.
    lastPress.current = Date.now();
    if (isRepeated || isLoading) return;
    setScores([prediction.scoreTeam1, prediction.scoreTeam2]);
    props.onPredictNowPress?.(prediction);
  };
  const onTimerEnds = () => {
    // The card closes itself first and doesn't wait for new props from the parent.
    endTime();
    props.onTimerEnds?.();
  };

  const isPredicted = status === ZURMatchStatusType.Predicted;
  // While a prediction is being sent, steppers, pill and card press are off too, so the scores
  // can't move away from those on their way.
  const isDisabled = phase === "over" || isLoading;
  const renderStatus = () => {
    const press = isDisabled ? undefined : () => onStatusPress?.({ matchId, status });
    if (isPredicted) return <Pill look="predicted" text={predictionText(props)} onPress={press} />;
    const look = status === ZURMatchStatusType.NotPredicted ? "notPredicted" : "open";
    return <Pill look={look} text={ZURUtil.getStatusText(status)} onPress={press} />;
  };
  const stepper = (side: 0 | 1, team = "") => (
    <ZURScoreButton
      score={scores[side]}
      team={team}
      isDisabled={isDisabled}
      onPlusPress={() => change(side, 1)}
      onMinusPress={() => change(side, -1)}
    />
  );
  // The outer Pressable isn't accessible itself, which leaves the buttons in it reachable one by
  // one for a screen reader. The send button needs a selected card before kick-off; once the phase
  // is "over", the status takes its place even if the card is still selected.
  return (
    <View style={phase === "over" && styles.over}>
      {props.showDoubleTrophiesBadge ? <DoubleBadge /> : null}
      <Pressable
        accessible={false}
        tabIndex={-1}
        // Disabled, it would disable what stands in it.
        onPress={isDisabled || isSelected ? undefined : () => onMatchPress?.(matchId)}
        style={[cardStyles.card, cardStyles.large, styles.card, isSelected && styles.selected]}
      >
        <KickOff matchTime={matchTime} isSoon={phase !== "far"} onTimerEnds={onTimerEnds} />
        <View style={cardStyles.middle}>
          <ZURTeam name={team1?.name} flagUrl={team1?.flag} isFavorite={team1?.isFavorite} nameLines={2} />
          <View style={styles.scores}>
            {stepper(0, team1?.name)}
            <ZURText style={[cardStyles.versus, styles.versus]}>{I18n.t("zur_vs")}</ZURText>
            {stepper(1, team2?.name)}
          </View>
          <ZURTeam name={team2?.name} flagUrl={team2?.flag} isFavorite={team2?.isFavorite} nameLines={2} />
        </View>
        <View style={cardStyles.footer}>
          {isSelected && phase !== "over" ? (
            <View style={styles.submitPlace}>
              <ZURButton
                title={I18n.t(isPredicted ? "zur_change_prediction" : "zur_send_prediction")}
                isLoading={isLoading}
                onPress={() =>
                  onPredictMatch({
                    matchId,
                    scoreTeam1: scores[0],
                    scoreTeam2: scores[1],
                    hasPredictedBefore: isPredicted,
                  })
                }
                renderAfter={() => (
                  <Image source={ThemeManager.icons.zurChevronRight()} style={styles.arrow} />
                )}
                style={styles.submit}
                titleStyle={styles.submitText}
              />
            </View>
          ) : (
            renderStatus()
          )}
        </View>
      </Pressable>
    </View>
  );
}

/**
 * Up to a width of 360 the card pads by 6 rather than 10, and the word between the scores gets a
 * margin of 4 rather than 8, which leaves the steppers more room.
 */
const isNarrow = () => ThemeManager.metrics.screenWidth() <= 360;

const styles = StyleSheet.create({
  over: { opacity: 0.8 },
  card: { paddingHorizontal: () => (isNarrow() ? 6 : 10) },
  selected: { borderColor: "$yellowColor" },
  scores: { flexDirection: "row", alignItems: "center", marginHorizontal: 8 },
  versus: { marginHorizontal: () => (isNarrow() ? 4 : 8) },
  submitPlace: { alignSelf: "stretch" },
  submit: {
    height: 32,
    justifyContent: "center",
    gap: 4,
    borderRadius: 16,
    backgroundColor: "#FEEE00",
  },
  submitText: { fontSize: 13, fontWeight: "600", textTransform: "uppercase" },
  arrow: { width: 14, height: 14, tintColor: "$blackColor" },
});
