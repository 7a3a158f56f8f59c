import { I18nManager } from "../react-native/I18nManager";

/** The phone's own words, in the language of the app's layout. */
export const say = (english: string, arabic: string): string => (I18nManager.isRTL ? arabic : english);

/** For dates and amounts; digits are Western in both languages. */
export const phoneLocale = (): string => (I18nManager.isRTL ? "ar-AE-u-nu-latn" : "en-GB");
