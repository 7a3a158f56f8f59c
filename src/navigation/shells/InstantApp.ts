/*
 * Builds the "zarninstant" tabs in the main look, with a badge colour that replaces the main one
 * because it is spread last.
 */
import InstantThemeManager from "../../../marketplaces/instant/theme/InstantTheme";
import { ThemeManager } from "../../theme/ThemeManager";
import { createShell } from "./createShell";
import { mainLook } from "./mainLook";

export const InstantApp = {
  ...createShell("zarninstant", () => ({
    ...mainLook(),
    badgeColor: ThemeManager.colors.instantBadgeColor(),
  })),
  init: (): void => void InstantThemeManager.configure(),
};
