import { useEffect, useEffectEvent, useRef } from "react";
import { AppState } from "react-native";
import { useNewest } from "../utils/useNewest";

interface Question {
  /** Says no once a later question, or the end of the screen, has overtaken this one. */
  isNewest: () => boolean;
  /** The screen was opened, or the customer has come back to the app. */
  isReturn: boolean;
}

interface Options {
  /** Milliseconds between an answer and the next question. */
  pace?: number;
  /** Whether there is more to come after an answer that the screen was opened with. Without one it asks at once. */
  goesOn?: boolean;
}

/**
 * Follows an order, or several, for as long as its screen is there and the app in front. `ask` takes the answer, and
 * says whether there is more to come, or after how many milliseconds. What comes back asks at once.
 */
export function useFollowing(
  ask: (question: Question) => Promise<boolean | number>,
  { pace = 4000, goesOn }: Options = {},
): () => Promise<void> {
  const begin = useNewest();
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isActive = useRef(true);
  const askNewest = useRef(ask);
  useEffect(() => {
    askNewest.current = ask;
  });

  const wait = (time = pace) => {
    next.current = setTimeout(() => void request(false), time);
  };
  const request = async (isReturn: boolean): Promise<void> => {
    clearTimeout(next.current);
    const isNewest = begin();
    const goingOn = await askNewest.current({ isNewest, isReturn });
    if (goingOn !== false && isNewest() && isActive.current) wait(goingOn === true ? pace : goingOn);
  };

  const open = useEffectEvent(() => {
    if (goesOn === undefined) void request(true);
    else if (goesOn) wait();
  });
  const comeBack = useEffectEvent(() => void request(true));
  useEffect(() => {
    open();
    const subscription = AppState.addEventListener("change", (state) => {
      isActive.current = state === "active";
      if (isActive.current) comeBack();
      else clearTimeout(next.current);
    });
    return () => {
      subscription.remove();
      clearTimeout(next.current);
    };
  }, []);
  return () => request(false);
}
