/*
 * Loads an answer when the screen mounts and keeps data, error and state together in one object. A
 * load that a later one has overtaken changes nothing, whether it succeeds or fails. Earlier data
 * stay during a reload and after an error.
 */
import { useCallback, useEffect, useState } from "react";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { getFailureText } from "../api/getFailureText";
import { useBeginAnew } from "../kit/FeedbackView";
import { ScreenState } from "../store/states";
import { useLatest } from "../utils/useLatest";
import { useNewest } from "../utils/useNewest";
import { readWheel } from "./readWheel";
import type { WheelAnswer } from "./WheelData";

/** What a screen of the wheel shows. `fetchData` loads it again, with `REFRESHING` beneath what is there. */
export function useWheelAnswer<Payload extends object>(
  ask: () => Promise<{ data: WheelAnswer<Payload> }>,
  errorEvent: string,
) {
  // Spares `fetchData` a dependency on `ask`: an inline function would renew it at each render,
  // and the effect would load again and again.
  const latest = useLatest(ask);
  const begin = useNewest();
  const [shown, setShown] = useState<{ data?: Payload; error?: string; screenState: ScreenState }>({
    screenState: ScreenState.DEFAULT,
  });

  const fetchData = useCallback(
    async (screenState: ScreenState = ScreenState.LOADING): Promise<void> => {
      const isNewest = begin();
      setShown((last) => ({ ...last, screenState }));
      try {
        const data = await readWheel(latest.current());
        // Without data the state stays as it was set before the request. Success replaces the
        // whole object, which also drops an old error.
        if (data && isNewest()) setShown({ data, screenState: ScreenState.SUCCESS });
      } catch (failure) {
        if (!isNewest()) return;
        AnalyticsZAT.track(errorEvent, { msg: (failure as Error).message });
        setShown((last) => ({ ...last, error: getFailureText(failure), screenState: ScreenState.ERROR }));
      }
    },
    [begin, errorEvent],
  );
  useEffect(() => void fetchData(), [fetchData]);
  useBeginAnew(shown.screenState === ScreenState.ERROR);

  return { ...shown, fetchData };
}
