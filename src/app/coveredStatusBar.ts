import type { ScreenOptions } from "../../platform";

/** The first screens reach up behind the status bar. */
export const coveredStatusBar = (): ScreenOptions => ({
  statusBar: { style: "dark", drawBehind: true, backgroundColor: "transparent" },
});
