import { useEffect, useEffectEvent, useRef } from "react";
import { AppState } from "react-native";
import { platform } from "../../../platform";
import { useVisibleEffect } from "../../../src/navigation/useVisibleEffect";

/** By then a friend may have sent something. In milliseconds. */
const OLD = 60_000;

/** Has an old balance asked for again when somebody comes back to it. */
export function useFreshBalance(isLoading: boolean, reload: () => void): void {
  const askedAt = useRef(Date.now());
  useEffect(() => {
    if (isLoading) askedAt.current = Date.now();
  }, [isLoading]);
  const catchUp = useEffectEvent(() => {
    if (Date.now() - askedAt.current >= OLD && platform.connection.isOnline()) reload();
  });
  useVisibleEffect(() => {
    catchUp();
    const subscription = AppState.addEventListener("change", (state) => {
      if (state === "active") catchUp();
    });
    return () => subscription.remove();
  }, []);
}
