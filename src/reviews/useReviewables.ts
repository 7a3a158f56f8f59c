/*
 * Loads what can be reviewed of an order and keeps the state and the error view that its screen
 * shows. A good answer is tidied and handed to `onLoad`; a failure offers to load again, unless
 * its status says that the app is outdated, in which case the button starts `updateApp`. Both
 * functions draw from the same `begin`, so a late result of one can't overwrite what the other has
 * started.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { platform } from "../../platform";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { withRecord } from "../api/withRecord";
import { I18n } from "../i18n/I18n";
import type { FeedbackViewProps } from "../kit/FeedbackView";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { ScreenState } from "../store/states";
import { ThemeManager } from "../theme/ThemeManager";
import { hasMembers } from "../utils/hasMembers";
import { present } from "../utils/present";
import { useLatest } from "../utils/useLatest";
import { useNewest } from "../utils/useNewest";
import { withoutNulls } from "../utils/withoutNulls";
import type { ReviewsType } from "./CustomerReviewsConstants";
import type { ReviewableList } from "./ReviewRecords";

/** What every screen is given that reviews something of an order. */
export interface OrderReviewParams {
  orderNumber: string;
  /** Where the customer came from, for analytics. */
  reviewEntryPoint: string;
  /** Of a test in the list of orders, for analytics. */
  singleReviewButton?: unknown;
}

type ErrorView = FeedbackViewProps["errorView"];

/** This version of the app is too old for the server. */
const outdated = 406;
/**
 * What is caught can be anything. A failure without a response, such as a lost connection, gives
 * undefined here and so gets the plain retry.
 */
const statusOf = (failure: unknown) =>
  (failure as { response?: { status?: number } } | undefined)?.response?.status;

/** What of an order can be reviewed. Where the app is too old for it, its update is offered. */
export function useReviewables<Answer extends ReviewableList<{ review?: object | null }>>(
  kind: ReviewsType,
  {
    orderNumber,
    reviewEntryPoint,
    singleReviewButton,
    navigator,
  }: OrderReviewParams & { navigator: ScreenNavigator },
  fetch: () => Promise<{ data: Answer }>,
  onLoad: (answer: Partial<Answer>) => void,
) {
  // Keeps `fetch` and `onLoad` out of the dependencies of `load`; functions written inline would
  // otherwise change it, and the effect would load again, with every render.
  const latest = useLatest({ fetch, onLoad });
  const begin = useNewest();
  const [screenState, setScreenState] = useState<ScreenState>(ScreenState.LOADING);
  const [errorView, setErrorView] = useState<ErrorView>();

  const fail = useCallback((view: ErrorView) => {
    setErrorView(view);
    setScreenState(ScreenState.ERROR);
  }, []);

  const updateApp = useCallback(async () => {
    const isStillHere = begin();
    setScreenState(ScreenState.RELOADING);
    try {
      // Either answer leads back to `ERROR` with the same `errorView`, so an update that was
      // turned down is offered again. Only a true one also leaves the screen.
      const isUpdated = await platform.application.startAppUpdate();
      if (!isStillHere()) return;
      setScreenState(ScreenState.ERROR);
      if (isUpdated) void navigator.pop();
    } catch (failure) {
      if (isStillHere()) fail({ message: getDefaultApiError(failure), buttonAction: () => void updateApp() });
    }
  }, [begin, fail, navigator]);

  const load = useCallback(async () => {
    const isNewest = begin();
    setScreenState(ScreenState.LOADING);
    try {
      const { data } = withRecord(await latest.current.fetch());
      if (!isNewest()) return;
      const answer = withoutNulls<Partial<Answer>>(data);
      // An empty review becomes undefined, so screens can tell by `review` alone whether one was
      // written: `{}` is dropped, `{ rating: 4 }` stays.
      const entries = present(answer.data).map((entry) =>
        hasMembers(entry.review) ? entry : { ...entry, review: undefined },
      );
      // Comes before `SUCCESS`, and within the `try`: an `onLoad` that throws is shown as a failed
      // load.
      latest.current.onLoad({ ...answer, data: entries });
      setScreenState(ScreenState.SUCCESS);
    } catch (failure) {
      if (!isNewest()) return;
      const message = getDefaultApiError(failure);
      // Every status but 406 ends here.
      if (statusOf(failure) !== outdated) return fail({ message, buttonAction: () => void load() });
      fail({
        title: I18n.t("outdated_app_version"),
        message,
        image: ThemeManager.images.emptyDeprecatedError,
        buttonText: I18n.t("update_now"),
        buttonAction: () => void updateApp(),
      });
    }
  }, [begin, fail, updateApp]);

  // Holds the values that the screen was opened with, so later changes to them neither alter the
  // tracked page nor run the effect again. `load` does depend on `navigator` through `updateApp`,
  // so that object has to stay the same between renders, or the page is tracked and loaded anew.
  const opened = useRef({ oid: orderNumber, rtyp: kind, rep: reviewEntryPoint, abc: singleReviewButton });
  useEffect(() => {
    AnalyticsZAT.trackPage("revieworder", opened.current);
    void load();
  }, [load]);
  return { screenState, errorView, load };
}
