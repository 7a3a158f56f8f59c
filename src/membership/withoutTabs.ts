import type { ScreenOptions } from "../../platform";

/** Of screens with a footer of their own. */
export const withoutTabs = (): ScreenOptions => ({ bottomTabs: { visible: false, drawBehind: true } });
