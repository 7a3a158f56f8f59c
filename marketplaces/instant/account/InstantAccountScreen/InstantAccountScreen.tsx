/*
 * Puts together the account tab of the instant marketplace: a greeting, banners from the server's
 * config, and menus, most of them taken from the general account screen. The greeting, the banners
 * and the instant menu select their own part of the store instead of getting it from the screen.
 * What the screen hands down is the navigator.
 */
import { useMemo } from "react";
import { View } from "react-native";
import {
  AccountPage,
  accountOptions,
  ContactMenu,
  HeaderRow,
  MyAccountMenu,
  SettingsMenu,
  SignOut,
} from "../../../../src/account/AccountScreen";
import { ModuleRows } from "../../../../src/cms/ModuleRows";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { TabBarItemIndex } from "../../../../src/marketplace/TabBarItemIndex";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { InstantMenu } from "./InstantMenu";
import { styles } from "./styles";

/** Who the customer is, or the way in. */
function Greeting({ navigator }: Pick<ScreenProps, "navigator">) {
  const { status, firstName, email } = useAppSelector(({ customer }) => customer);
  // Any other status is greeted as a guest.
  const isSignedIn = status === CustomerState.SIGNED_IN;
  // A customer without an email gets no second line. A missing first name is filtered out of the
  // greeting as well, which leaves "Hello" without a trailing space.
  const second = isSignedIn ? email : I18n.t("hello_guest_subtext");
  return (
    <View style={styles.greeting}>
      <Text allowFontScaling accessibilityRole="header" style={styles.hello}>
        {isSignedIn ? [I18n.t("hello"), firstName].filter(Boolean).join(" ") : I18n.t("hello_guest")}
      </Text>
      {second ? (
        <Text allowFontScaling style={styles.underHello}>
          {second}
        </Text>
      ) : null}
      {isSignedIn ? null : (
        <View style={styles.wayIn}>
          <HeaderRow navigator={navigator} />
        </View>
      )}
    </View>
  );
}

/** The instant marketplace's account tab. */
export const InstantAccountScreen: ScreenComponent = (props: ScreenProps) => {
  // Shared by the sections, so that a press in one and a second in another count together and lead
  // to one push. The memo keeps it the same object until the prop changes.
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  return (
    <AccountPage navigator={navigator} style={styles.page} contentContainerStyle={styles.content}>
      <Greeting navigator={navigator} />
      <Banners navigator={navigator} />
      <InstantMenu navigator={navigator} />
      <MyAccountMenu navigator={navigator} />
      <SettingsMenu navigator={navigator} />
      <ContactMenu navigator={navigator} />
      <SignOut />
    </AccountPage>
  );
};

/** What the server has to say to this customer. */
function Banners({ navigator }: Pick<ScreenProps, "navigator">) {
  // Undefined while the config has no account part; the rows then get a page without data.
  const sections = useAppSelector(({ instantConfig }) => instantConfig.account?.cms);
  return <ModuleRows page={{ data: sections }} navigator={navigator} canonicalUrl="/account" />;
}

// The same tab index that InstantMenu sends along with its links.
InstantAccountScreen.options = accountOptions(TabBarItemIndex.INSTANT_MY_ACCOUNT);
