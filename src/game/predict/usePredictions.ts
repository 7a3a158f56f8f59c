/*
 * Holds the state behind the predictions: the days with their matches, the card being edited, and
 * how the last request fared. fetchData loads everything anew, while predictMatch sends one
 * prediction and takes the fresh days from its answer. Both take a turn from begin, which later
 * tells them whether a newer request has replaced theirs. They also share sending, which keeps a
 * second prediction from starting and makes loads wait for the first.
 */
import { useCallback, useRef, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { getFailureText } from "../../api/getFailureText";
import { untilAnswered } from "../../api/untilAnswered";
import { I18n } from "../../i18n/I18n";
import { ScreenState } from "../../store/states";
import { isRecord } from "../../utils/isRecord";
import { useNewest } from "../../utils/useNewest";
import { withoutNulls } from "../../utils/withoutNulls";
import type { MatchesData, PredictionData, ZURPrediction } from "../PredictionData";
import type { ZURMatchDay } from "../util/formatting";
import { ZURService } from "../ZURService";
import { ZURUtil } from "../ZURUtil";

export interface PredictionsState extends Omit<MatchesData, "days" | "cms"> {
  data: readonly ZURMatchDay[];
  selectedDayIndex?: number;
  /** The card that is being edited; 0 for none. */
  selectedMatchId: number;
  /** The match of the last accepted prediction. */
  shareMatchId?: number;
  screenState: ScreenState;
  /** The state and the error are those of a prediction, not of a load. */
  showToast: boolean;
  error: string;
}

const initialState: PredictionsState = {
  data: [],
  selectedMatchId: 0,
  screenState: ScreenState.DEFAULT,
  showToast: false,
  error: "",
};

async function read<Data>(answer: Promise<{ data: Data }>): Promise<Data> {
  const { data } = await answer;
  // Thrown so that an answer without usable data ends in the callers' catch blocks, just like a
  // failed request.
  if (!isRecord(data)) throw new Error(I18n.t("common_something_went_wrong"));
  return withoutNulls<Data>(data);
}

function trackPredictionSubmition(prediction: ZURPrediction, status: "successful" | "unsuccessful"): void {
  AnalyticsZAT.track("zur_prediction_submit", {
    match_id: prediction.matchId,
    customer_score_team1: prediction.scoreTeam1,
    customer_score_team2: prediction.scoreTeam2,
    submission_frequency: prediction.hasPredictedBefore ? "repeat" : "new",
    submission_status: status,
  });
}

/** The days of the game with their matches, where the customer stands, and the way to predict. */
export function usePredictions(requestedDate = "") {
  const [state, setState] = useState(initialState);
  // The requested date counts until one load has used it and is then cleared. A failed load leaves
  // it in place for the next try.
  const date = useRef(requestedDate);
  const begin = useNewest();
  // A ref and not state, because a second press must see it at once, before any new render.
  const sending = useRef<Promise<unknown>>(undefined);
  const change = useCallback(
    (changes: Partial<PredictionsState>) => setState((last) => ({ ...last, ...changes })),
    [],
  );

  const fetchData = useCallback(
    async (screenState: ScreenState = ScreenState.LOADING): Promise<PredictionsState | undefined> => {
      // What is asked for while a prediction is under way might still lack it.
      await sending.current;
      // The turn is taken after the wait, which makes this load newer than the prediction it has
      // waited for.
      const isNewest = begin();
      change({ screenState, showToast: false, error: "" });
      try {
        const { days, cms, ...answer } = await read(ZURService.getMatches());
        // A load that has been overtaken leaves the state alone, whether it succeeded or, as
        // below, failed.
        if (!isNewest()) return undefined;
        const shown = ZURUtil.formatResponse(days, cms, date.current);
        date.current = "";
        const loaded: PredictionsState = {
          ...initialState,
          ...answer,
          ...shown,
          screenState: ScreenState.SUCCESS,
        };
        // The answer replaces the whole state except shareMatchId, which is carried over from the
        // latest state so that a reload keeps it.
        setState(({ shareMatchId }) => ({ ...loaded, shareMatchId }));
        return loaded;
      } catch (failure) {
        if (!isNewest()) return undefined;
        // Nobody waits for it: what is shown still holds.
        if (screenState === ScreenState.RELOADING) change({ screenState: ScreenState.SUCCESS });
        else change({ error: getFailureText(failure), screenState: ScreenState.ERROR });
        return undefined;
      }
    },
    [begin, change],
  );

  const predictMatch = useCallback(
    async (prediction: ZURPrediction): Promise<void> => {
      // A prediction made while another is under way is dropped, not queued.
      if (sending.current) return;
      // A load that is under way would bring the days back without it.
      const isNewest = begin();
      change({ screenState: ScreenState.LOADING, showToast: true, error: "" });
      const request = read<PredictionData>(untilAnswered(() => ZURService.predictMatch(prediction)));
      // This copy never rejects, so a waiting load goes on whatever becomes of the prediction. The
      // failure itself is handled below, through request.
      sending.current = request.catch(() => undefined);
      try {
        const { days, cms, totalCredit } = await request;
        // Tracked before the check for a newer request, so the event goes out even if the answer
        // is no longer shown.
        trackPredictionSubmition(prediction, "successful");
        if (!isNewest()) return;
        // Only the listed fields change. selectedDayIndex isn't among them, so the customer stays
        // on the same day while the card closes.
        change({
          data: ZURUtil.formatResponse(days, cms).data,
          ...(totalCredit !== undefined && { totalCredit }),
          shareMatchId: prediction.matchId,
          selectedMatchId: 0,
          screenState: ScreenState.SUCCESS,
        });
      } catch (failure) {
        trackPredictionSubmition(prediction, "unsuccessful");
        if (!isNewest()) return;
        // A status of 400 is read as a prediction that came too late. A failure without a response
        // gives undefined here and gets the general text.
        const isTooLate = (failure as { response?: { status?: number } }).response?.status === 400;
        const error = isTooLate ? I18n.t("zur_prediction_missed_error") : getDefaultApiError(failure);
        change({ error, screenState: ScreenState.ERROR });
      } finally {
        // Runs after the early returns too. If it were left set, each later prediction would be
        // turned away at the top.
        sending.current = undefined;
      }
    },
    [begin, change],
  );

  return { state, change, fetchData, predictMatch };
}
