import { type RefObject, useCallback, useEffect, useRef, useState } from "react";
import { ScreenState } from "../store/states";
import { useLatest } from "../utils/useLatest";
import { withoutNulls } from "../utils/withoutNulls";
import { getDefaultApiError } from "./getDefaultApiError";

const isEmpty = (value: unknown): boolean =>
  value == null || (typeof value === "object" && Object.keys(value).length === 0);

/**
 * Loads what a screen reads: when it mounts, whenever the parameters say something else, and on `reload`. Of
 * overlapping loads the newest holds; a failed one keeps the data that was there. Initial data, unless it is
 * empty, stands for the first load. What the server sent as null is missing, at any depth.
 */
export function useAPI<Data, Parameters = undefined>(
  fetch: (parameters: Parameters) => Promise<{ data: Data }>,
  parameters: Parameters,
  initialData: Data | null = null,
): [
  data: Data | null,
  screenState: ScreenState,
  error: string,
  mounted: RefObject<boolean>,
  reload: () => Promise<void>,
] {
  const latest = useLatest({ fetch, parameters });
  const mounted = useRef(false);
  const turn = useRef(0);
  const isGiven = useRef(!isEmpty(initialData));
  const [data, setData] = useState(initialData);
  const [screenState, setScreenState] = useState<ScreenState>(
    isGiven.current ? ScreenState.SUCCESS : ScreenState.LOADING,
  );
  const [error, setError] = useState("");

  const reload = useCallback(async () => {
    if (!mounted.current) return;
    turn.current += 1;
    const mine = turn.current;
    const isWaitedFor = () => mounted.current && mine === turn.current;
    setScreenState(ScreenState.LOADING);
    setError("");
    try {
      const answer = await latest.current.fetch(latest.current.parameters);
      if (!isWaitedFor()) return;
      setData(withoutNulls(answer.data));
      setScreenState(ScreenState.SUCCESS);
    } catch (failure) {
      if (!isWaitedFor()) return;
      setError(getDefaultApiError(failure));
      setScreenState(ScreenState.ERROR);
    }
  }, []);

  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);

  const wanted = JSON.stringify(parameters);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other parameters ask for other data
  useEffect(() => {
    if (isGiven.current) isGiven.current = false;
    else void reload();
  }, [reload, wanted]);

  return [data, screenState, error, mounted, reload];
}
