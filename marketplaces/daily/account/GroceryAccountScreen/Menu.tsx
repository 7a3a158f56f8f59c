/*
 * Draws the lower part of the grocery account page as sections of buttons. Menu reads the customer
 * and the settings from the store and decides which sections appear: a signed-in customer gets
 * OwnThings at the top and SignOut at the bottom, while the language and the phone number are
 * there for guests, too. The navigator is handed down as a prop because OwnThings opens modals
 * with it; Language and SignOut do without it. Nothing is kept here in local state.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSignOut } from "../../../../src/account/useSignOut";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { callPhone } from "../../../../src/device/callPhone";
import { I18n } from "../../../../src/i18n/I18n";
import { AccountButton } from "../../../../src/kit/AccountButton";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { styles } from "./styles";

/**
 * The divider belongs to the section above the gap, so whichever section is drawn at the bottom
 * has to be given isLast, or a stripe is left under it.
 */
const Section = ({ isLast, children }: { isLast?: boolean; children: ReactNode }) => (
  <View style={[styles.section, !isLast && styles.divided]}>{children}</View>
);

function OwnThings({ navigator }: { navigator: ScreenNavigator }) {
  // The union lists the modals that can be opened from here, so a mistyped screen name fails type
  // checking. `void` drops the result of showModal, as nothing here waits for the modal.
  const open = (
    screen: "zarn.DailyAddressSelectScreen" | "zarn.GroceryProfileScreen" | "zarn.GroceryPaymentCardsScreen",
  ) => void navigator.showModal({ screen, options: NavigationUtil.getNonFullScreenModalOptions() });
  const { addresses, profile, payments } = ThemeManager.icons;
  return (
    <Section>
      <AccountButton
        title={I18n.t("addresses")}
        icon={addresses}
        onPress={() => open("zarn.DailyAddressSelectScreen")}
      />
      <AccountButton
        title={I18n.t("profile")}
        icon={profile}
        onPress={() => open("zarn.GroceryProfileScreen")}
      />
      <AccountButton
        title={I18n.t("payment")}
        icon={payments}
        onPress={() => open("zarn.GroceryPaymentCardsScreen")}
      />
    </Section>
  );
}

function Language() {
  // The first language that isn't the current one is offered: with English in use, the button
  // shows العربية and switches to it. If there is no second language, `other` is undefined and a
  // press does nothing.
  const other = I18n.languages.find(({ id }) => id !== I18n.parsedLocale().lang);
  // The label is written in the other language's script, so the font is the opposite of the one
  // the page reads in: Cairo for an Arabic label on a left-to-right page, Proxima Nova on a
  // right-to-left one.
  const fontFamily = I18n.isRTL() ? "Proxima Nova" : "Cairo";
  return (
    <AccountButton
      title={I18n.t("common_language")}
      icon={ThemeManager.icons.language}
      accessibilityLabel={`${I18n.t("common_language")}, ${other?.label}`}
      renderValue={() => <Text style={[styles.otherLanguage, { fontFamily }]}>{other?.label}</Text>}
      onPress={() => void (other && I18n.setLanguage(other.id))}
    />
  );
}

function SignOut() {
  // While signing out is under way a loader stands in the button and onPress is undefined, so a
  // second press can't start it again.
  const { isLeaving, signOut } = useSignOut();
  return (
    <AccountButton
      title={I18n.t("sign_out")}
      icon={ThemeManager.icons.contact}
      renderValue={() => (isLeaving ? <Loader size={20} /> : null)}
      onPress={isLeaving ? undefined : signOut}
    />
  );
}

/** The customer's own things, the language, and the way to people. */
export function Menu({ navigator }: { navigator: ScreenNavigator }) {
  const isLoading = useAppSelector(({ customer }) => customer.isLoading);
  const isSignedIn = useAppSelector(({ customer }) => customer.status === CustomerState.SIGNED_IN);
  const careNumber = useAppSelector(({ settings }) => settings.customerCareNumber);
  // Until the customer is known the menu stays empty, which avoids showing a guest's menu that
  // changes a moment later. The return has to stay below the selectors, as hooks must run in the
  // same order on each render.
  if (isLoading) return null;
  return (
    <>
      {isSignedIn ? <OwnThings navigator={navigator} /> : null}
      <Section>
        <Language />
      </Section>
      <Section isLast={!isSignedIn}>
        {careNumber ? (
          <AccountButton
            title={I18n.t("contact_us")}
            text={leftToRight(careNumber)}
            icon={ThemeManager.icons.contact}
            onPress={() => callPhone(careNumber)}
          />
        ) : null}
      </Section>
      {isSignedIn ? (
        <Section isLast>
          <SignOut />
        </Section>
      ) : null}
    </>
  );
}
