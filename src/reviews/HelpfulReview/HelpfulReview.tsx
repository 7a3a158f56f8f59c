/*
 * Lets a customer mark a review as helpful and take the mark back, and shows the count and how the
 * last request went. A press goes through `customerStatusHandler` to `send`, which posts the
 * opposite of the present vote; the button changes only once the service has answered. The result
 * goes to local state, for this row, and to the shared `HelpfulVotes` map, from which a row
 * mounted later starts.
 */
import { createContext, useContext, useRef, useState } from "react";
import { View } from "react-native";
import { customerStatusHandler } from "../../account/customerStatusHandler";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { Image } from "../../kit/Image";
import { Text } from "../../kit/Text";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { HelpfulReviewState } from "../CustomerReviewsConstants";
import { ReviewsService } from "../ReviewsService";
import { styles } from "./styles";

interface Vote {
  voted: boolean;
  helpfulCount: number;
}

/** What the customer has said of a list's reviews, whose rows come and go as it is scrolled. */
export const HelpfulVotes = createContext<Map<string, Vote> | undefined>(undefined);

interface Props {
  navigator: ScreenNavigator;
  /** The review's. */
  uid: string;
  helpfulCount?: number;
}

/** Whom a review has helped says so, and may take it back. */
export function HelpfulReview({ navigator, uid, helpfulCount = 0 }: Props) {
  const votes = useContext(HelpfulVotes);
  // Read once, on mount. A vote remembered in the map wins over the count passed in, which may
  // date from before it.
  const [vote, setVote] = useState<Vote>(() => votes?.get(uid) ?? { voted: false, helpfulCount });
  const [isLoading, setLoading] = useState(false);
  const [helpfulReviewState, setState] = useState<HelpfulReviewState>(HelpfulReviewState.Empty);
  // A ref changes at once, while `isLoading` shows only after the next render, so two quick
  // presses could both get past a check of the state.
  const isSending = useRef(false);

  const send = async () => {
    if (isSending.current) return;
    isSending.current = true;
    setLoading(true);
    try {
      // A vote of 1 marks the review and 0 takes the mark back.
      const { data } = await ReviewsService.addHelpfulReview({
        review_type: "product",
        type: "helpful",
        vote: vote.voted ? 0 : 1,
        uid,
      });
      // A total of 0 is kept, as `??` passes over only null and undefined; without a total the old
      // count stays.
      const next = { voted: !vote.voted, helpfulCount: data?.total_vote ?? vote.helpfulCount };
      // Changing the map renders nothing, so the state is set as well.
      votes?.set(uid, next);
      setVote(next);
      setState(HelpfulReviewState.Success);
    } catch {
      // The vote is left as it was, so the next press sends the same request again.
      setState(HelpfulReviewState.Error);
    }
    isSending.current = false;
    setLoading(false);
  };
  const press = () => customerStatusHandler(navigator, press, () => void send());

  const { voted, helpfulCount: count } = vote;
  const { review, reviewGrey, importantRedIcon } = ThemeManager.icons;
  // A count of 3 follows the word in brackets. Once voted, the button shows only 3, and the word
  // moves to its accessibility label.
  const word = count > 0 ? `${I18n.t("helpful")} (${count})` : I18n.t("helpful");
  return (
    <View style={styles.row}>
      <Button
        accessibilityLabel={voted ? `${I18n.t("helpful")} ${count || ""}` : word}
        aria-pressed={voted}
        title={voted ? String(count || " ") : word}
        isLoading={isLoading}
        onPress={press}
        renderBefore={
          isLoading ? undefined : () => <Image source={voted ? review() : reviewGrey()} style={styles.icon} />
        }
        style={[styles.button, voted && styles.votedButton]}
        textStyle={[styles.text, voted && styles.votedText]}
      />
      {helpfulReviewState === HelpfulReviewState.Error ? (
        <View style={styles.row}>
          <Image source={importantRedIcon()} style={styles.icon} />
          <Text accessibilityRole="alert" style={styles.error}>
            {I18n.t("helpful_review_error_message")}
          </Text>
        </View>
      ) : null}
      {helpfulReviewState === HelpfulReviewState.Success && voted ? (
        <Text accessibilityLiveRegion="polite" style={styles.success}>
          <Text style={styles.tick}>✓</Text> {I18n.t("helpful_review_success_message")}
        </Text>
      ) : null}
    </View>
  );
}
