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

const isGoals = (score: unknown) => typeof score === "number" && score >= 0;

export function cardKindOf({ status, matchTime, scoreTeam1, scoreTeam2 }: ZURMatch): CardKind {
  switch (status) {
    case Locked:
      return "locked";
    case PredictNow:
      return "prediction";
    case Predicted:
      return ZURUtil.checkExpired(matchTime) ? "closed" : "prediction";
    case NotPredicted:
      return isGoals(scoreTeam1) && isGoals(scoreTeam2) ? "result" : "closed";
    default:
      return "result";
  }
}
