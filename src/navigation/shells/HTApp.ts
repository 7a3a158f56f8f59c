/*
 * Builds the tabs of the "rerududire" marketplace from its own colours and icons, and configures
 * its theme through `init`.
 */
import { HTThemeManager } from "../../../marketplaces/hastio/theme/HTThemeManager";
import { Icons } from "../../../marketplaces/hastio/theme/Icons";
import { ThemeManager } from "../../theme/ThemeManager";
import { createShell, type TabLook } from "./createShell";

function getLook(): TabLook {
  return {
    textColor: HTThemeManager.colors.fontChild(),
    selectedTextColor: HTThemeManager.colors.primary(),
    badgeColor: ThemeManager.colors.accentColor(),
  };
}

/**
 * `tabIcons` finds a selected icon by adding "Selected" to the tab's icon name, so "home" needs
 * `homeSelected`, which is `activeHome` here.
 */
const icons = {
  ...Icons,
  homeSelected: Icons.activeHome,
  orderSelected: Icons.activeOrder,
  navSearchSelected: Icons.activeSearch,
  accountSelected: Icons.activeAccount,
};

const shell = createShell("rerududire", getLook, () => icons);

export const HTApp = {
  getTab: shell.getTab,
  getTabs: () => shell.getTabs(),
  init: (): void => void HTThemeManager.configure(),
};
