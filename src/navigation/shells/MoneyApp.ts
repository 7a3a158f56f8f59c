/*
 * Builds the "money" tabs from that marketplace's own colours and icons, and offers the set-up of
 * its theme and base URL.
 */
import { setMoneyBaseUrl } from "../../../marketplaces/money/moneyHttpClient";
import MoneyThemeManager from "../../../marketplaces/money/theme/MoneyTheme";
import { createShell, type TabLook } from "./createShell";

function getLook(): TabLook {
  const { colors } = MoneyThemeManager;
  return {
    textColor: colors.zarnGrey2(),
    selectedTextColor: colors.moneyTextBlue(),
    badgeColor: colors.accentColor(),
  };
}

const shell = createShell("money", getLook, () => MoneyThemeManager.icons);

export const MoneyApp = {
  getTab: shell.getTab,
  // Takes no store and no home properties, so callers cannot hand any on to the shell.
  getTabs: () => shell.getTabs(),
  init: (): void => void MoneyThemeManager.configure(),
  setMoneyApiBaseUrl: (): void => setMoneyBaseUrl(),
};
