import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AppState } from "react-native";
import { getDefaultApiError } from "../api/getDefaultApiError";
import { useVisibleEffect } from "../navigation/useVisibleEffect";
import { ScreenState } from "../store/states";
import { isRecord } from "../utils/isRecord";
import { refreshInterval } from "../utils/refreshInterval";
import { useNewest } from "../utils/useNewest";
import { withoutNulls } from "../utils/withoutNulls";

/** Milliseconds after which what doesn't refresh by itself is asked for again when the customer comes back. */
const RETURN_AGE = 10_000;

interface Refreshed {
  metadata?: { pageRefreshSec?: number };
}

/** Shows what is there while more is awaited. */
interface Load<Data> {
  data?: Data;
  screenState: ScreenState;
  message: string;
  /** Milliseconds between two requests, as the last answer wants it; 0 for no other. */
  pace: number;
}

/**
 * What a screen of orders reads, asked for again as often as the last answer wants it, for as long as somebody looks.
 * A refresh that fails changes nothing; a load that somebody waits for says so. `fetch` may answer undefined where
 * the screen is about to leave. `onFirstLoad` gets what the screen opened with; a retry isn't a first load.
 */
export function useRefreshed<Data extends Refreshed>(
  fetch: () => Promise<Data | undefined>,
  onFirstLoad?: (data: Data) => void,
) {
  const begin = useNewest();
  const isBusy = useRef(false);
  /** When the server was last asked, or has answered. */
  const heardAt = useRef(0);
  const [load, setLoad] = useState<Load<Data>>({
    screenState: ScreenState.LOADING,
    message: "",
    pace: 0,
  });

  const ask = async (isRefresh = false): Promise<Data | undefined> => {
    // A slow answer is waited for, or none would ever count.
    if (isRefresh && isBusy.current) return undefined;
    const isNewest = begin();
    isBusy.current = true;
    heardAt.current = Date.now();
    if (!isRefresh) {
      setLoad(({ data, pace }) => ({
        data,
        pace,
        screenState: data ? ScreenState.RELOADING : ScreenState.LOADING,
        message: "",
      }));
    }
    try {
      const answer = await fetch();
      if (!isNewest() || answer === undefined) return undefined;
      if (!isRecord(answer)) throw new Error("No record");
      isBusy.current = false;
      heardAt.current = Date.now();
      const data = withoutNulls(answer);
      const pace = refreshInterval(1000 * Number(data.metadata?.pageRefreshSec), 0);
      setLoad({ data, pace, screenState: ScreenState.SUCCESS, message: "" });
      return data;
    } catch (failure) {
      if (!isNewest()) return undefined;
      isBusy.current = false;
      if (isRefresh) return undefined;
      setLoad(({ pace }) => ({
        pace,
        screenState: ScreenState.ERROR,
        message: getDefaultApiError(failure),
      }));
      return undefined;
    }
  };

  const loadFirst = useEffectEvent(async () => {
    const data = await ask();
    if (data) onFirstLoad?.(data);
  });
  useEffect(() => void loadFirst(), []);

  const refresh = useEffectEvent(() => {
    if (AppState.currentState !== "background") void ask(true);
  });
  const { pace, ...shown } = load;
  useVisibleEffect(() => {
    // Whoever comes back from another screen, or another app, sees how things stand now.
    const catchUp = () => {
      if (heardAt.current > 0 && Date.now() - heardAt.current >= (pace || RETURN_AGE)) refresh();
    };
    catchUp();
    const timer = pace > 0 ? setInterval(() => refresh(), pace) : undefined;
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") catchUp();
    });
    return () => {
      clearInterval(timer);
      subscription.remove();
    };
  }, [pace]);

  return { ...shown, reload: () => ask(), refresh: () => ask(true) };
}
