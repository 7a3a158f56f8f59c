import { type RefObject, useCallback, useEffect, useRef, useState } from "react";
import { ScreenState } from "../store/states";
import { getDefaultApiError } from "./getDefaultApiError";

const isEmpty = (value: unknown): boolean =>
  value == null || (typeof value === "object" && Object.keys(value).length === 0);

/**
 * Loads one service call when the screen mounts. What the first render passed holds for the life of the
 * screen; with initial data nothing is ever fetched.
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
  const first = useRef({ fetch, parameters, initialData }).current;
  const mounted = useRef(false);
  const [data, setData] = useState(initialData);
  const [screenState, setScreenState] = useState<ScreenState>(ScreenState.DEFAULT);
  const [error, setError] = useState("");

  const reload = useCallback(async () => {
    if (!mounted.current) return;
    if (!isEmpty(first.initialData)) {
      setScreenState(ScreenState.SUCCESS);
      return;
    }
    setScreenState(ScreenState.LOADING);
    setError("");
    try {
      const answer = await first.fetch(first.parameters);
      if (!mounted.current) return;
      setData(answer.data);
      setScreenState(ScreenState.SUCCESS);
    } catch (failure) {
      if (!mounted.current) return;
      setError(getDefaultApiError(failure));
      setScreenState(ScreenState.ERROR);
    }
  }, [first]);

  useEffect(() => {
    mounted.current = true;
    void reload();
    return () => {
      mounted.current = false;
    };
  }, [reload]);

  return [data, screenState, error, mounted, reload];
}
