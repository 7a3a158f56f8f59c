/*
 * Lists the ways to get help: the help centre, a phone call, WhatsApp and the pages with terms and
 * privacy. The phone number and the WhatsApp link come from the settings in the store, and their
 * rows are left out when these are empty. Help and the two pages open through the navigator, while
 * WhatsApp leaves the app through Linking.
 */
import { Linking } from "react-native";
import { callPhone } from "../../device/callPhone";
import { I18n } from "../../i18n/I18n";
import { AccountButton } from "../../kit/AccountButton";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { isExternalUrl } from "../../utils/isExternalUrl";
import { leftToRight } from "../../utils/leftToRight";
import { pushWebViewScreen } from "../../webview/pushWebViewScreen";
import { openHelp } from "./openHelp";
import { Section } from "./Section";

/** Answers to questions: in the app, by people, and in the shop's own texts. */
export function ContactMenu({ navigator }: { navigator: ScreenNavigator }) {
  const countryCode = useAppSelector(({ settings }) => settings.country.code);
  // Used in two forms: leftToRight prepares it for display, while callPhone gets it as the
  // settings hold it.
  const careNumber = useAppSelector(({ settings }) => settings.customerCareNumber);
  // Needs to pass isExternalUrl as well before its row is shown, because it is handed to the
  // system to open.
  const whatsappLink = useAppSelector(({ settings }) => settings.whatsappLink);

  const { help, phone, accountWhatsapp, document } = ThemeManager.icons;
  // openURL rejects when the phone cannot open the address. The empty catch keeps that from
  // becoming an unhandled rejection, and the press then has no visible effect.
  const openOutside = (address: string) => void Linking.openURL(address).catch(() => undefined);
  const openPage = (path: string) => pushWebViewScreen(navigator, path);
  return (
    <Section title={I18n.t("account_help")}>
      <AccountButton
        title={I18n.t("account_help_centre")}
        icon={help}
        onPress={() => openHelp(navigator, countryCode)}
      />
      {careNumber ? (
        <AccountButton
          title={I18n.t("account_call")}
          text={leftToRight(careNumber)}
          icon={phone}
          onPress={() => callPhone(careNumber)}
        />
      ) : null}
      {whatsappLink && isExternalUrl(whatsappLink) ? (
        <AccountButton
          title={I18n.t("account_whatsapp")}
          icon={accountWhatsapp}
          onPress={() => openOutside(whatsappLink)}
        />
      ) : null}
      <AccountButton title={I18n.t("account_terms")} icon={document} onPress={() => openPage("/terms")} />
      <AccountButton title={I18n.t("account_privacy")} icon={document} onPress={() => openPage("/privacy")} />
    </Section>
  );
}
