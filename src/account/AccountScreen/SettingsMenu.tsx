/*
 * Builds the settings card of the account page from the customer and settings in the store, and
 * leaves out the rows that don't apply. Profile, notifications and security need a signed-in
 * customer, and the last two need a flag from the settings as well. Country and language also show
 * to guests, as they depend on lookups in the lists of I18n. A press pushes a screen, except that
 * the country opens an overlay and the language changes on the spot.
 */
import { I18n } from "../../i18n/I18n";
import { AccountButton } from "../../kit/AccountButton";
import { Text } from "../../kit/Text";
import { byMarketplace } from "../../marketplace/byMarketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppSelector } from "../../store/AppHooks";
import { CustomerState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { Section } from "./Section";
import { styles } from "./styles";

/**
 * A function rather than a constant, so the marketplace is asked at the moment of the press and
 * not once when the module loads.
 */
const profileScreen = () =>
  byMarketplace({
    default: "zarn.ProfileScreen",
    food: "zarn.FoodProfileScreen",
    instant: "zarn.InstantProfileScreen",
  } as const);

/** How the app and the account behave. */
export function SettingsMenu({ navigator }: { navigator: ScreenNavigator }) {
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const canChooseMessages = useAppSelector(
    ({ settings }) => settings.appPermissions.notificationSettingsEnabled,
  );
  const canDelete = useAppSelector(({ settings }) => settings.isCustomerAccountDeactivationEnabled);
  const countryCode = useAppSelector(({ settings }) => settings.country.code);

  const { profile, accountNotifications, accountSecurity, language } = ThemeManager.icons;
  // The ids are compared exactly, so a code in another letter case finds nothing. The row is then
  // left out, since its label and flag both come from the entry found.
  const country = I18n.supportedCountries.find(({ id }) => id === countryCode);
  // The first language that isn't the current one, so the row names what a press switches to, not
  // what is in use. With "en" and "ar" in the list and "en" in use, it shows the label of "ar". A
  // third language in the list would not be reachable from here.
  const otherLanguage = I18n.languages.find(({ id }) => id !== I18n.parsedLocale().lang);
  return (
    <Section title={I18n.t("account_settings")}>
      {isSignedIn ? (
        <AccountButton
          title={I18n.t("profile")}
          icon={profile}
          onPress={() => void navigator.push({ screen: profileScreen() })}
        />
      ) : null}
      {isSignedIn && canChooseMessages ? (
        <AccountButton
          title={I18n.t("notifications_settings_screen_title")}
          icon={accountNotifications}
          onPress={() => void navigator.push({ screen: "zarn.NotificationSettingsScreen" })}
        />
      ) : null}
      {isSignedIn && canDelete ? (
        <AccountButton
          title={I18n.t("security_settings_screen_title")}
          icon={accountSecurity}
          onPress={() => void navigator.push({ screen: "zarn.SecuritySettingsScreen" })}
        />
      ) : null}
      {country ? (
        <AccountButton
          title={I18n.t("country")}
          icon={() => ThemeManager.images.countryCircle(country.id)}
          accessibilityLabel={`${I18n.t("country")}, ${I18n.t(country.label)}`}
          renderValue={() => <Value text={I18n.t(country.label)} />}
          onPress={() => void navigator.showOverlay({ screen: "zarn.CountrySelectScreen" })}
        />
      ) : null}
      {otherLanguage ? (
        <AccountButton
          title={I18n.t("common_language")}
          icon={language}
          accessibilityLabel={`${I18n.t("common_language")}, ${otherLanguage.label}`}
          renderValue={() => <Value text={otherLanguage.label} />}
          onPress={() => void I18n.setLanguage(otherLanguage.id)}
        />
      ) : null}
    </Section>
  );
}

const Value = ({ text }: { text: string }) => (
  <Text allowFontScaling style={styles.value}>
    {text}
  </Text>
);
