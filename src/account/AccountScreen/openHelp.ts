import { Linking } from "react-native";
import config from "../../api/altConfig";
import { findHelpEntry } from "../../help/findHelpEntry";
import { I18n } from "../../i18n/I18n";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";

/** The help centre on the web, in the customer's language. */
export function helpCentreAddress(countryCode: string, locale: string): string {
  const isArabic = locale.startsWith("ar");
  if (countryCode === "EG") return `${config.egyptHelpCentreUrl}/hc/${isArabic ? "ar" : "en-us"}`;
  return `${config.helpCentreUrl}/hc/${isArabic ? "ar" : "en"}`;
}

/** Help inside the app where the server offers it for the account, else the help centre. */
export function openHelp(navigator: ScreenNavigator, countryCode: string): void {
  const entry = findHelpEntry(navigator, "account_page");
  if (entry) entry.open();
  else Linking.openURL(helpCentreAddress(countryCode, I18n.selectedLocale())).catch(() => undefined);
}
