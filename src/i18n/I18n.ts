import { I18nManager } from "react-native";
import { platform } from "../../platform";
import { formatNumber } from "./formatNumber";
import type { Text, Texts } from "./Texts";
import { translate } from "./translate";

type Table = Record<string, Text>;

const LOCALE_KEY = "locale";

/** The tables of the features as one record per language, and one of what Egypt words differently. */
function translations(tables: readonly Texts[]): Readonly<Record<string, Table>> {
  // Without prototypes: a key that comes from the server may be "constructor".
  const enTranslation: Table = Object.create(null);
  const arTranslation: Table = Object.create(null);
  const enEGTranslation: Table = Object.create(null);
  const arEGTranslation: Table = Object.create(null);
  for (const table of tables) {
    for (const [key, [english, arabic, egypt]] of Object.entries(table)) {
      enTranslation[key] = english;
      arTranslation[key] = arabic;
      if (egypt?.english) enEGTranslation[key] = egypt.english;
      if (egypt?.arabic) arEGTranslation[key] = egypt.arabic;
    }
  }
  return { en: enTranslation, ar: arTranslation, "en-eg": enEGTranslation, "ar-eg": arEGTranslation };
}

function setDirection(locale: string): void {
  const isRTL = I18n.supporetedRTLLocale.includes(locale);
  I18nManager.allowRTL(isRTL);
  I18nManager.forceRTL(isRTL);
  // Left is left in both directions, on phones as in a browser: styles that are to turn round say start and end.
  I18nManager.swapLeftAndRightInRTL(false);
}

/** Nothing that was rounded to zero is negative. */
const signOf = (number: number | string, text: string) =>
  Number(number) < 0 && /[1-9]/.test(text) ? "-" : "";

/** The six locales: two languages in three countries, written "en-ae". */
export class I18n {
  static readonly supporetedRTLLocale: readonly string[] = ["ar-ae", "ar-eg", "ar-sa"];
  static readonly supporetedLocale: readonly string[] = [
    "ar-ae",
    "ar-eg",
    "ar-sa",
    "en-ae",
    "en-eg",
    "en-sa",
  ];
  static readonly fallbackLocale = "en-ae";
  static readonly languages = [
    { id: "en", label: "English" },
    { id: "ar", label: "العربية" },
  ] as const;
  static readonly supportedCountries = [
    { id: "SA", label: "KSA" },
    { id: "AE", label: "UAE" },
    { id: "EG", label: "EGY" },
  ] as const;
  /** Where a text is looked up that the selected language lacks. */
  static readonly _defaultLocaleForTranslations = "en";
  static _selectedLocale: string | null = null;
  static isConfigured = false;

  private static tables: Readonly<Record<string, Table>> = {};

  static configure(...tables: readonly Texts[]): void {
    I18n.tables = translations(tables);
    I18n.isConfigured = true;
  }

  /** Restores the locale that the customer chose. */
  static async initWithSelectedLocale(): Promise<string> {
    const stored = await platform.preferences.getItem(LOCALE_KEY).catch(() => null);
    return I18n.select(stored ?? I18n.selectedLocale());
  }

  /** Before the customer has chosen anything: the language of the device. */
  static async initForLaunchScreen(): Promise<void> {
    I18n.select(`${I18n.getDevicePreferredLang()}-ae`);
  }

  static t(key: string, parameters?: Record<string, unknown>): string {
    if (platform.application?.launchArguments.showTextKeys) return key;
    const { lang } = I18n.parsedLocale();
    for (const table of [I18n.selectedLocale(), lang, I18n._defaultLocaleForTranslations]) {
      const text = I18n.tables[table]?.[key];
      if (text !== undefined) return translate(text, lang, parameters);
    }
    return key;
  }

  static isRTL(): boolean {
    return I18n.supporetedRTLLocale.includes(I18n.selectedLocale());
  }

  static selectedLocale(): string {
    return I18n._selectedLocale ?? I18n.fallbackLocale;
  }

  static parseLocale(locale: string): { lang: string; country: string } {
    const [lang = "", country = ""] = locale.split("-");
    return { lang, country };
  }

  static parsedLocale(): { lang: string; country: string } {
    return I18n.parseLocale(I18n.selectedLocale());
  }

  static getDevicePreferredLang(): "en" | "ar" {
    const languages = platform.deviceInfo.languages.map((tag) => tag.toLowerCase().split(/[-_]/)[0]);
    return languages.find((language) => language === "en" || language === "ar") ?? "en";
  }

  static async setLocale(language: string, country: string): Promise<void> {
    const locale = I18n.supported(`${language}-${country}`);
    await platform.preferences.setItem(LOCALE_KEY, locale);
    setDirection(locale);
    platform.application.restart();
  }

  /** These bring the app up again in the new locale; nothing is left to do for who calls them. */
  static setLanguage(language: string): Promise<void> {
    return I18n.setLocale(language, I18n.parsedLocale().country);
  }

  static setCountry(country: string): Promise<void> {
    return I18n.setLocale(I18n.parsedLocale().lang, country);
  }

  static toCurrency(
    amount: number | string,
    options: { unit?: string; format?: string; precision?: number; strip_insignificant_zeros?: boolean } = {},
  ): string {
    const { unit = "", format = "%u%n", precision = 2, strip_insignificant_zeros = false } = options;
    const number = formatNumber(amount, { precision, stripZeros: strip_insignificant_zeros });
    return signOf(amount, number) + format.replace("%n", () => number).replace("%u", () => unit);
  }

  /** Without a precision the number keeps the decimals that it has. */
  static toNumber(number: number | string, { precision }: { precision?: number } = {}): string {
    const text = formatNumber(number, { precision });
    return signOf(number, text) + text;
  }

  private static supported(locale: string): string {
    const known = locale.toLowerCase();
    return I18n.supporetedLocale.includes(known) ? known : I18n.fallbackLocale;
  }

  private static select(locale: string): string {
    const selected = I18n.supported(locale);
    I18n._selectedLocale = selected;
    setDirection(selected);
    return selected;
  }
}
