/*
 * Builds screen options in which the top bar and the status bar share one colour, read from the
 * theme at each call.
 */
import type { ScreenOptions } from "../../platform";
import { ThemeManager } from "../theme/ThemeManager";

/** The store's own bars, above pages without tabs. */
export const creamOptions = (title: string): ScreenOptions => {
  const color = ThemeManager.colors.gameCardsCreamColor();
  return {
    topBar: { title: { text: title }, background: { color } },
    statusBar: { backgroundColor: color, style: "dark" },
    bottomTabs: { visible: false, drawBehind: true },
  };
};
