import { useCallback, useEffect, useState } from "react";
import { ScreenState } from "../store/states";
import { useLatest } from "../utils/useLatest";
import { useNewest } from "../utils/useNewest";
import { withoutNulls } from "../utils/withoutNulls";
import { getDefaultApiError } from "./getDefaultApiError";
import { withRecord } from "./withRecord";

/**
 * The record that a screen shows, by its number. `load` reads it again: under a loader, over what is there
 * (`RELOADING`), or so that nobody notices (`REFRESHING`), also where that fails. `show` takes the record that a
 * change was answered with.
 */
export function useRecord<Data>(fetch: (number: string) => Promise<{ data: Data }>, number: string) {
  const latest = useLatest({ fetch, number });
  const begin = useNewest();
  const [shown, setShown] = useState<{ data?: Data; screenState: ScreenState; message: string }>({
    screenState: ScreenState.LOADING,
    message: "",
  });

  const load = useCallback(
    async (screenState: ScreenState = ScreenState.LOADING): Promise<Data | undefined> => {
      const isNewest = begin();
      const isQuiet = screenState === ScreenState.REFRESHING;
      if (!isQuiet) setShown((last) => ({ ...last, screenState, message: "" }));
      try {
        const { data } = withRecord(await latest.current.fetch(latest.current.number));
        if (!isNewest()) return undefined;
        const clean = withoutNulls<Data>(data);
        setShown({ data: clean, screenState: ScreenState.SUCCESS, message: "" });
        return clean;
      } catch (failure) {
        if (!isNewest() || isQuiet) return undefined;
        const message = getDefaultApiError(failure);
        setShown((last) => ({ ...last, screenState: ScreenState.ERROR, message }));
        return undefined;
      }
    },
    [begin],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another number asks for another record
  useEffect(() => void load(), [load, number]);
  const show = useCallback(
    (data: Data) => setShown({ data, screenState: ScreenState.SUCCESS, message: "" }),
    [],
  );
  return { ...shown, load, show };
}
