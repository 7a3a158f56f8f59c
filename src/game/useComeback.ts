import { useEffectEvent } from "react";
import { AppState } from "react-native";
import { useVisibleEffect } from "../navigation/useVisibleEffect";

const fresh = 5 * 60_000;

/** Loads again for who comes back, to the screen or to the app, when the last answer is no longer fresh. */
export function useComeback(loadedAt: number | undefined, load: () => void): void {
  const catchUp = useEffectEvent(() => {
    if (loadedAt !== undefined && Date.now() - loadedAt > fresh) load();
  });
  useVisibleEffect(() => {
    catchUp();
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") catchUp();
    });
    return () => subscription.remove();
  }, []);
}
