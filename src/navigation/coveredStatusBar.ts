import type { ScreenOptions } from "../../platform";

/** For screens that reach up behind the phone's own bar: the first ones, and homes. */
export const coveredStatusBar = (): ScreenOptions => ({
  statusBar: { style: "dark", drawBehind: true, backgroundColor: "transparent" },
});
