import { useCallback, useEffect, useState } from "react";
import { getFailureText } from "../api/getFailureText";
import { useBeginAnew } from "../kit/FeedbackView";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { ScreenState } from "../store/states";
import { isRecord } from "../utils/isRecord";
import { useLatest } from "../utils/useLatest";
import { useNewest } from "../utils/useNewest";
import { withoutNulls } from "../utils/withoutNulls";
import { ZURUtil } from "./ZURUtil";

interface Loaded<Data> {
  status: ScreenState;
  /** The last answer, also after a load that failed. */
  data?: Data;
  error?: string;
  loadedAt?: number;
}

/**
 * What a page of the game reads when it opens. `load` reads it again, in the state that the page is to show meanwhile;
 * with `RELOADING` nobody waits, and a failure changes nothing. Given a navigator, it also says where the league isn't
 * shown.
 */
export function useGameData<Data extends object>(
  fetch: () => Promise<{ data: Data }>,
  navigator?: ScreenNavigator,
) {
  const latest = useLatest({ fetch, navigator });
  const begin = useNewest();
  const [loaded, setLoaded] = useState<Loaded<Data>>({ status: ScreenState.LOADING });

  const load = useCallback(
    async (status: ScreenState = ScreenState.LOADING): Promise<void> => {
      const isNewest = begin();
      setLoaded((last) => ({ ...last, status }));
      try {
        const { data } = await latest.current.fetch();
        if (!isNewest()) return;
        if (!isRecord(data)) throw new Error();
        setLoaded({ status: ScreenState.SUCCESS, data: withoutNulls<Data>(data), loadedAt: Date.now() });
      } catch (failure) {
        if (!isNewest()) return;
        if (status === ScreenState.RELOADING) {
          setLoaded((last) => ({ ...last, status: ScreenState.SUCCESS }));
          return;
        }
        const { navigator: opener } = latest.current;
        if (opener) await ZURUtil.handleApiError(opener, failure).catch(() => undefined);
        const error = getFailureText(failure);
        if (isNewest()) setLoaded((last) => ({ ...last, status: ScreenState.ERROR, error }));
      }
    },
    [begin],
  );
  useEffect(() => void load(), [load]);
  useBeginAnew(loaded.status === ScreenState.ERROR);
  return { ...loaded, load };
}
