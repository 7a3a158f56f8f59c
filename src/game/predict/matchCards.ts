/*
 * Sorts a match into one of four kinds of card and fixes the height of each kind.
 */
import { goalsOf } from "../goalsOf";
import type { ZURMatch } from "../PredictionData";
import { ZURMatchStatusType } from "../ZURTypes";
import { ZURUtil } from "../ZURUtil";

export type CardKind = "locked" | "prediction" | "closed" | "result";

/** A card is as high as the list counts it, whatever it holds. */
export const cardHeights: Readonly<Record<CardKind, number>> = {
  locked: 92,
  prediction: 200,
  closed: 172,
  result: 200,
};

const { Locked, PredictNow, Predicted, NotPredicted } = ZURMatchStatusType;

export function cardKindOf({ status, matchTime, scoreTeam1, scoreTeam2 }: ZURMatch): CardKind {
  switch (status) {
    case Locked:
      return "locked";
    case PredictNow:
      return "prediction";
    case Predicted:
      // A prediction stays open until the match time has expired; then the card shrinks from 200
      // to 172.
      return ZURUtil.checkExpired(matchTime) ? "closed" : "prediction";
    case NotPredicted:
      // One missing score is enough to close the card: [1] gives "closed", [0, 0] gives "result".
      return [scoreTeam1, scoreTeam2].map(goalsOf).includes(undefined) ? "closed" : "result";
    default:
      // Takes in any other status, such as "Won" or "Postponed".
      return "result";
  }
}
