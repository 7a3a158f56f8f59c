import { useMemo } from "react";
import { oneAtATime } from "./oneAtATime";
import type { ScreenNavigator } from "./ScreenNavigator";

/** Two fingers on two orders open one of them. Sheets still follow each other as fast as the customer is. */
export const usePushOnce = (navigator: ScreenNavigator): ScreenNavigator =>
  useMemo(() => ({ ...navigator, push: oneAtATime(navigator).push }), [navigator]);
