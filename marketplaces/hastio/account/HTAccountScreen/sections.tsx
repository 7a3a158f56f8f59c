/*
 * Builds the rows of the account, support and settings groups and hands them to HTOptionSection,
 * which draws them and carries out the presses. The address and card rows choose between a list
 * screen and its empty counterpart, so two hooks first find out whether the customer has any. Both
 * hooks say "none" only when a load has ended well with an empty list. The language row goes by
 * what the app speaks now, and a press changes the app and the customer's record together.
 */
import { useEffect, useRef } from "react";
import { Linking } from "react-native";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { AddressActions } from "../../../../src/address/AddressActions";
import { I18n } from "../../../../src/i18n/I18n";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useVisibleEffect } from "../../../../src/navigation/useVisibleEffect";
import { useAppDispatch, useAppSelector } from "../../../../src/store/AppHooks";
import { ScreenState } from "../../../../src/store/states";
import { useLatest } from "../../../../src/utils/useLatest";
import { useHTCards } from "../../cards/useHTCards";
import { HTBaseUrls } from "../../HTBaseUrls";
import { doDeeplinkNavigation } from "../../navigation/doDeeplinkNavigation";
import { Icons } from "../../theme/Icons";
import { HTZendeskChat } from "../HTZendeskChat";
import { HTOptionSection } from "./HTOptionSection";

interface SectionProps {
  navigator: ScreenNavigator;
}

/** A card may have been saved elsewhere since it was found that there are none. */
function useHasNoCards(navigator: ScreenNavigator): boolean {
  const { cards, isLoading, error, reloadCards } = useHTCards(navigator);
  // While cards load, or after a failure, the answer is false, so the row opens the ordinary card
  // screen and never claims that there are no cards.
  const hasNone = cards.length === 0 && !isLoading && !error;
  // The effect reads the newest answer through this ref. As a dependency, `hasNone` would run the
  // effect whenever the answer flips, and not just when the screen comes into view.
  const wasEmpty = useLatest(hasNone);
  const isFirst = useRef(true);
  useVisibleEffect(() => {
    // The first run only clears the flag. Later ones ask again if the last answer was "none": a
    // customer without cards who leaves and comes back causes a reload, one with a card doesn't.
    if (!isFirst.current && wasEmpty.current) void reloadCards();
    isFirst.current = false;
    return undefined;
  }, [reloadCards]);
  return hasNone;
}

/** A book that hasn't loaded isn't an empty one: its own screen loads it. */
function useHasNoAddress(): boolean {
  const dispatch = useAppDispatch();
  const { addresses, screenState } = useAppSelector(({ address }) => address);
  // An empty list in the default state means that nobody has asked yet. Only then is a load
  // started, so a list that is loading, loaded or refused isn't asked for again from here.
  const isUnknown = screenState === ScreenState.DEFAULT && addresses.length === 0;
  useEffect(() => {
    if (isUnknown) dispatch(AddressActions.getAddresses());
  }, [isUnknown, dispatch]);
  // A load that failed isn't a success, so it gives false and the row leads to
  // `zarn.AddressesScreen`.
  return screenState === ScreenState.SUCCESS && addresses.length === 0;
}

/**
 * Until both hooks have their answers, the rows point to the ordinary list screens; the empty ones
 * come in with a later render.
 */
export function MyAccount({ navigator }: SectionProps) {
  const hasNoAddress = useHasNoAddress();
  const hasNoCards = useHasNoCards(navigator);
  return (
    <HTOptionSection
      title={I18n.t("ht_account_my_account")}
      navigator={navigator}
      items={[
        {
          title: I18n.t("ht_account_profile_details"),
          icon: Icons.userCircled(),
          hasNavigation: true,
          screen: "zarn.HTProfileScreen",
        },
        {
          title: I18n.t("ht_account_manage_addresses"),
          icon: Icons.locationPinDetailed(),
          hasNavigation: true,
          screen: hasNoAddress ? "zarn.HTEmptyAddressScreen" : "zarn.AddressesScreen",
        },
        {
          title: I18n.t("ht_account_payment_methods"),
          icon: Icons.creditCard(),
          hasNavigation: true,
          screen: hasNoCards ? "zarn.HTEmptyPaymentMethodScreen" : "zarn.PaymentCardsScreen",
        },
      ]}
    />
  );
}

export const Support = ({ navigator }: SectionProps) => (
  <HTOptionSection
    title={I18n.t("ht_account_support")}
    navigator={navigator}
    items={[
      {
        title: I18n.t("ht_account_help_center"),
        icon: Icons.shield(),
        hasNavigation: true,
        // The help page takes the route of a deep link, which ends in a web view pushed on this
        // navigator.
        onAction: () =>
          doDeeplinkNavigation("zarn_web_view", { promotional_url: HTBaseUrls.helpAndSupport }, navigator),
      },
      {
        title: I18n.t("ht_account_email_us"),
        icon: Icons.envelope(),
        description: HTBaseUrls.hastioMail.replace("mailto:", ""),
        // `openURL` rejects where no app can open a mail address. The catch turns that into a
        // press without effect in place of an unhandled rejection.
        onAction: () => void Linking.openURL(HTBaseUrls.hastioMail).catch(() => undefined),
      },
      {
        title: I18n.t("ht_account_chat_with_us"),
        icon: Icons.chat(),
        hasNavigation: true,
        // The tag is added after those of the marketplace and tells the agents where the chat was
        // started.
        onAction: () => HTZendeskChat.startChat("", undefined, ["account_screen"]),
      },
    ]}
  />
);

export function Settings({ navigator }: SectionProps) {
  const dispatch = useAppDispatch();
  const firstName = useAppSelector(({ customer }) => customer.firstName);
  const lastName = useAppSelector(({ customer }) => customer.lastName);
  const languageCode = useAppSelector(({ customer }) => customer.languageCode);
  const countryCode = useAppSelector(({ settings }) => settings.country.code);
  // A code that isn't among the supported countries gives undefined, and the row then shows no
  // value.
  const country = I18n.supportedCountries.find(({ id }) => id === countryCode);
  // The app may speak another language than the customer's record says: a press changes what is read here.
  const other = I18n.languages[I18n.parsedLocale().lang === "ar" ? 0 : 1];

  // In an app that speaks Arabic, `other` is English, so "en" goes both to I18n and to the record,
  // even if the record said "en" before. The two aren't awaited one after the other. The names go
  // along unchanged, because the update takes them together with the language.
  const changeLanguage = () => {
    void I18n.setLanguage(other.id);
    dispatch(CustomerActions.updateCustomer(firstName, lastName, other.id));
  };
  // The language row shows the language that a press would switch to, not the present one, and
  // shows it only if the customer's record has a language at all.
  return (
    <HTOptionSection
      title={I18n.t("ht_account_settings")}
      navigator={navigator}
      items={[
        {
          title: I18n.t("ht_account_language"),
          icon: Icons.letterA(),
          selectedValue: languageCode && other.label,
          onAction: changeLanguage,
        },
        {
          title: I18n.t("ht_account_country"),
          icon: Icons.world(),
          selectedValue: country && I18n.t(country.label),
          onAction: () => void oneAtATime(navigator).showOverlay({ screen: "zarn.CountrySelectScreen" }),
        },
      ]}
    />
  );
}
