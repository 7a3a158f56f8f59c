import { setMoneyBaseUrl } from "../../../marketplaces/money/MoneyApiClient";
import { MoneyThemeManager } from "../../../marketplaces/money/theme/MoneyThemeManager";
import { I18n } from "../../i18n/I18n";
import { createShell, type TabLook } from "./createShell";

function getLook(): TabLook {
  const { colors } = MoneyThemeManager;
  return {
    textColor: colors.zarnGrey2(),
    selectedTextColor: colors.moneyTextBlue(),
    badgeColor: colors.accentColor(),
  };
}

export const MoneyApp = {
  ...createShell(getLook, () => {
    const { icons } = MoneyThemeManager;
    return [
      ["zarn.MoneyHomeScreen", I18n.t("tab_home"), icons.moneyHomeTab(), icons.moneyHomeTabSelected()],
      [
        "zarn.MoneyHistoryScreen",
        I18n.t("money_history_tab"),
        icons.moneyTransactionsTab(),
        icons.moneyTransactionsTabSelected(),
      ],
      [
        "zarn.MoneyAccountScreen",
        I18n.t("tab_account"),
        icons.moneyAccountTab(),
        icons.moneyAccountTabSelected(),
      ],
    ];
  }),
  init: (): void => void MoneyThemeManager.configure(),
  setMoneyApiBaseUrl: (): void => setMoneyBaseUrl(),
};
