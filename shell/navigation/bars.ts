import { Platform } from "react-native";

/** Where a phone is drawn around the app, and its panel stands beside it; shell.css and panel.css ask the same. */
export const ROOMY = "(min-width: 820px) and (min-height: 500px)";
/** A real phone has its own bars. */
const isFramed = window.matchMedia?.(ROOMY).matches ?? false;
const isIOS = Platform.OS === "ios";

/** Fixed for the life of the app, as on a phone: the app asks once. */
export const insets = {
  top: isFramed ? (isIOS ? 47 : 24) : 0,
  bottom: isFramed ? (isIOS ? 34 : 16) : 0,
};

export const barHeights = () => ({
  statusBarHeight: insets.top,
  topBarHeight: isIOS ? 44 : 56,
  bottomTabsHeight: (isIOS ? 49 : 56) + insets.bottom,
});

/** A sheet starts below the status bar: its own bar needs little room above. */
export const sheetInset = Math.min(insets.top, 10);
