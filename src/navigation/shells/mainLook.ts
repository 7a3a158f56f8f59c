/*
 * Reads the shared tab colours from `ThemeManager` anew at each call.
 */
import { ThemeManager } from "../../theme/ThemeManager";
import type { TabLook } from "./createShell";

export const mainLook = (): TabLook => ({
  textColor: ThemeManager.colors.charcoalGreyColor(),
  selectedTextColor: ThemeManager.colors.blackColor(),
  badgeColor: ThemeManager.colors.accentColor(),
});
