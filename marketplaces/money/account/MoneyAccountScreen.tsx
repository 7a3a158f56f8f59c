/*
 * Builds the account tab from a greeting, the customer's settings, the way to sign out, and links
 * to terms and help. Each part reads what it needs from the store by itself, so a change of
 * customer or country redraws it without props from above. What they share is one navigator,
 * wrapped once at the top and handed down. Guests get buttons to sign in and up in the greeting,
 * and no profile row.
 */
import { useMemo } from "react";
import { View } from "react-native";
import { AccountPage, SignOut } from "../../../src/account/AccountScreen";
import { I18n } from "../../../src/i18n/I18n";
import { AccountButton } from "../../../src/kit/AccountButton";
import { Button } from "../../../src/kit/Button";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { TabBarItemIndex } from "../../../src/marketplace/TabBarItemIndex";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../src/navigation/screens";
import { useAppSelector } from "../../../src/store/AppHooks";
import { CustomerState } from "../../../src/store/states";
import { contactText } from "../../../src/utils/contactText";
import { MoneyGradient } from "../MoneyGradient";
import { moneyTabOptions } from "../moneyTabOptions";
import MoneyThemeManager from "../theme/MoneyTheme";
import { styles } from "./styles";
import { termsOfUse } from "./termsOfUse";

type Props = Pick<ScreenProps, "navigator">;

/** Who the customer is to Money, how the app speaks, and what holds between the two. */
export const MoneyAccountScreen: ScreenComponent = (props: Props) => {
  // Wrapped again only when the navigator changes, so that all parts keep using the same wrapper
  // from render to render.
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  return (
    <AccountPage navigator={navigator} style={styles.page} contentContainerStyle={styles.content}>
      <Heading navigator={navigator} />
      <MyAccount navigator={navigator} />
      <SignOut />
      <Footer navigator={navigator} />
    </AccountPage>
  );
};

MoneyAccountScreen.options = moneyTabOptions(TabBarItemIndex.MONEY_MY_ACCOUNT);

/**
 * Greets by name, with a contact beneath. Only SIGNED_OUT makes a guest; any other status gets the
 * customer's greeting.
 */
function Heading({ navigator }: Props) {
  const { status, firstName, email, primaryPhoneNumber } = useAppSelector(({ customer }) => customer);
  const isGuest = status === CustomerState.SIGNED_OUT;
  // The email goes first, and the phone number stands in where the email is missing or empty.
  const contact = email || primaryPhoneNumber;
  // A customer with neither contact gets no second line at all, and contactText is not called.
  const second = isGuest ? I18n.t("hello_guest_subtext") : contact && contactText(contact);
  return (
    <MoneyGradient style={styles.heading}>
      <Text allowFontScaling accessibilityRole="header" style={styles.hello}>
        {isGuest ? I18n.t("hello_guest") : [I18n.t("hello"), firstName].filter(Boolean).join(" ")}
      </Text>
      {second ? (
        <Text allowFontScaling style={styles.underHello}>
          {second}
        </Text>
      ) : null}
      {isGuest ? <WaysIn navigator={navigator} /> : null}
    </MoneyGradient>
  );
}

/**
 * Both ways open as modals, over the account page.
 */
function WaysIn({ navigator }: Props) {
  // Absent settings count as off, thanks to the optional chaining.
  const hasOneStep = useAppSelector(({ settings }) => settings.abTests.otp_login?.config?.enabled);
  // With the one-step login on, both buttons lead to the same screen, and the name passed in is
  // ignored.
  const open = (screen: "zarn.SignInScreen" | "zarn.SignUpScreen") =>
    void navigator.showModal({ screen: hasOneStep ? "zarn.SingleLoginSignUpScreen" : screen });
  return (
    <View style={styles.waysIn}>
      <Button
        title={I18n.t("sign_in")}
        onPress={() => open("zarn.SignInScreen")}
        style={styles.wayIn}
        textStyle={styles.wayInText}
      />
      <Button
        title={I18n.t("sign_up")}
        onPress={() => open("zarn.SignUpScreen")}
        style={styles.wayIn}
        textStyle={styles.wayInText}
      />
    </View>
  );
}

/**
 * The profile row needs SIGNED_IN exactly; language and country are there for guests as well.
 */
function MyAccount({ navigator }: Props) {
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const country = useAppSelector(({ settings }) => settings.country.code);
  const { icons, images } = MoneyThemeManager;
  // The first language that isn't the current one. The row shows that language's name, and a press
  // switches to it at once, with no list in between. Without a second language the row is left
  // out.
  const otherLanguage = I18n.languages.find(({ id }) => id !== I18n.parsedLocale().lang);
  return (
    <View style={styles.section}>
      <Text allowFontScaling accessibilityRole="header" style={styles.sectionTitle}>
        {I18n.t("money_account_my_account")}
      </Text>
      {isSignedIn ? (
        <AccountButton
          title={I18n.t("profile")}
          icon={icons.profile}
          onPress={() => void navigator.push({ screen: "zarn.MoneyProfileScreen" })}
          style={styles.row}
        />
      ) : null}
      {otherLanguage ? (
        <AccountButton
          title={I18n.t("common_language")}
          icon={icons.language}
          accessibilityLabel={`${I18n.t("common_language")}, ${otherLanguage.label}`}
          renderValue={() => <Text style={styles.value}>{otherLanguage.label}</Text>}
          onPress={() => void I18n.setLanguage(otherLanguage.id)}
          style={styles.row}
        />
      ) : null}
      <AccountButton
        title={I18n.t("country")}
        icon={icons.country}
        renderValue={() => (
          <Image source={images.country(country)} resizeMode="contain" style={styles.flag} />
        )}
        onPress={() => void navigator.showOverlay({ screen: "zarn.CountrySelectScreen" })}
        style={styles.row}
      />
    </View>
  );
}

/**
 * Guests can open both links too, as nothing here looks at the customer.
 */
function Footer({ navigator }: Props) {
  const country = useAppSelector(({ settings }) => settings.country.code);
  // The address is put together at the press, when the reading direction is asked for. In SA,
  // right to left, it ends in AR_KSA.docx.pdf; in EG it is the English document of the UAE.
  const openTerms = () =>
    void navigator.push({
      screen: "zarn.MoneyPdfViewerScreen",
      passProps: { uri: termsOfUse(country, I18n.isRTL()) },
    });
  return (
    <View style={styles.footer}>
      <Button
        title={I18n.t("money_terms")}
        onPress={openTerms}
        style={styles.link}
        textStyle={styles.linkText}
      />
      <Button
        title={I18n.t("money_help")}
        onPress={() => void navigator.push({ screen: "zarn.MoneyFaqsScreen" })}
        style={styles.link}
        textStyle={styles.linkText}
      />
    </View>
  );
}
