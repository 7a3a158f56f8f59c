import type { ScreenOptions } from "../../platform";
import { MoneyThemeManager } from "./theme/MoneyThemeManager";

export const MoneyUtil = {
  /** Dark signs on the header's ground; the tabs stay only where they are asked for. */
  getDefaultScreenOptions: (hasBottomTabs = false): ScreenOptions => ({
    statusBar: { style: "dark", backgroundColor: MoneyThemeManager.colors.moneyHeaderBackground() },
    ...(!hasBottomTabs && { bottomTabs: { visible: false } }),
  }),
};
