/*
 * Puts a predicted score into words, as a draw or as a win for one team.
 */
import { I18n } from "../../i18n/I18n";
import { amountOf } from "../../utils/amountOf";
import type { ZURMatch } from "../PredictionData";

type Predicted = Pick<ZURMatch, "team1" | "team2" | "customerScoreTeam1" | "customerScoreTeam2">;

/** What the customer has said, the winner's goals first. */
export function predictionText({ team1, team2, ...scores }: Predicted): string {
  const [one, two] = [amountOf(scores.customerScoreTeam1), amountOf(scores.customerScoreTeam2)];
  // Goals of 1 and 3 give "3-1" with team2 as the winner. Equal goals take the second form, where
  // the order makes no difference.
  const score = one > two ? `${one}-${two}` : `${two}-${one}`;
  if (one === two) return I18n.t("zur_predicted_a_draw", { score });
  return I18n.t("zur_predicted_to_win", { score, team: (one > two ? team1 : team2)?.name });
}
