import { settings } from "./settings";

const phoneIsRTL = /^(?:ar|fa|he|ur)\b/i.test(navigator.language);
const isRTL = (settings.get("forceRTL") ?? false) || ((settings.get("allowRTL") ?? true) && phoneIsRTL);

document.documentElement.dir = isRTL ? "rtl" : "ltr";
// For screen readers: the app's one language from right to left is Arabic.
document.documentElement.lang = isRTL ? "ar" : "en";

/** The direction is fixed for the life of the process: what the app asks for holds from the next start. */
export const I18nManager = {
  isRTL,
  doLeftAndRightSwapInRTL: false,
  getConstants: () => ({ isRTL, doLeftAndRightSwapInRTL: false }),
  allowRTL: (allowed: boolean) => settings.set("allowRTL", allowed),
  forceRTL: (forced: boolean) => settings.set("forceRTL", forced),
  swapLeftAndRightInRTL: (_swap: boolean) => {},
};
