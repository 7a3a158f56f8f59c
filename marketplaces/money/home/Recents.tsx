/*
 * Shows the recent recipients below the wallet's buttons, or whatever fits the customer's status
 * instead. A guest gets an invitation to sign in, and a customer whose status isn't settled gets
 * placeholders. `List` is mounted for the signed-in alone, and as it is the one that calls
 * `useRecents`, nobody else's recents are asked for. It then goes through failure, loading and
 * emptiness before it draws the rows, each of which leads to choosing an amount.
 */
import { Fragment } from "react";
import { View } from "react-native";
import { customerStatusHandler } from "../../../src/account/customerStatusHandler";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../src/i18n/I18n";
import { Image } from "../../../src/kit/Image";
import { Text } from "../../../src/kit/Text";
import { TabBarItemIndex } from "../../../src/marketplace/TabBarItemIndex";
import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../src/navigation/screens";
import { useAppSelector } from "../../../src/store/AppHooks";
import { CustomerState } from "../../../src/store/states";
import { getNameInitials } from "../../../src/utils/getNameInitials";
import { ContactPlaceholders } from "../ContactPlaceholders";
import { MoneyApiError } from "../MoneyApiError";
import { MoneyContact } from "../MoneyContact";
import type { MoneyRecentRecipient } from "../MoneyData";
import { SignInInvite } from "../SignInInvite";
import MoneyThemeManager from "../theme/MoneyTheme";
import { useRecents } from "../useRecents";
import { styles } from "./styles";

type Props = Pick<ScreenProps, "navigator">;

/** Those whom the customer sent credits to lately, each a way to do it again. */
export function Recents({ navigator }: Props) {
  const status = useAppSelector(({ customer }) => customer.status);
  const id = useAppSelector(({ customer }) => customer.id);
  if (status === CustomerState.SIGNED_OUT) {
    // Passes itself on as the way to try again, and an act that does nothing: once somebody is
    // signed in, the status in the store replaces the invitation by the list.
    const signIn = () => {
      customerStatusHandler(navigator, signIn, () => undefined);
      void navigator.popToRoot();
      navigator.switchToTab(TabBarItemIndex.MONEY_MY_ACCOUNT);
    };
    return <SignInInvite onSignIn={signIn} />;
  }
  // Covers the statuses that are neither signed in nor signed out, such as ERROR. The heading and
  // the list wait until it is known whose they are.
  if (status !== CustomerState.SIGNED_IN) return <ContactPlaceholders count={4} size={50} />;
  // The customer's id is the key of `List`, so another customer gets a new one, and no state held
  // in the old one carries over to them.
  return (
    <View>
      <Text allowFontScaling accessibilityRole="header" style={styles.heading}>
        {I18n.t("money_send_to")}
      </Text>
      <List key={id} navigator={navigator} />
    </View>
  );
}

function List({ navigator }: Props) {
  const { list, isLoading, failure, load } = useRecents();
  // Comes before the check for loading, so a failure that is still set during a retry stays in
  // place and shows the progress on its button.
  if (failure !== undefined) {
    return (
      <MoneyApiError title={failure} hideImage onRetry={() => void load()} isButtonLoading={isLoading} />
    );
  }
  // A missing list means that nothing has been answered yet. An empty one is an answer, and goes
  // on to the picture below.
  if (isLoading || !list) return <ContactPlaceholders count={4} size={50} />;
  if (list.length === 0) {
    return (
      <View style={[styles.card, styles.centred]}>
        <Image
          source={MoneyThemeManager.images.moneyEmptyRecents()}
          resizeMode="contain"
          style={styles.emptyPicture}
        />
        <Text allowFontScaling style={styles.emptyTitle}>
          {I18n.t("money_empty_recents_title")}
        </Text>
        <Text allowFontScaling style={styles.emptyText}>
          {I18n.t("money_empty_recents_description")}
        </Text>
      </View>
    );
  }
  const send = (recipient: MoneyRecentRecipient) => {
    AnalyticsZAT.track("suggestion_send_contacts");
    const { moneyBackground } = MoneyThemeManager.colors;
    // The recipient is copied, so the next screen gets an object of its own rather than the entry
    // of this list.
    void oneAtATime(navigator).push({
      screen: "zarn.MoneySendAmountSelectionScreen",
      passProps: { recipient: { ...recipient } },
      options: {
        layout: { backgroundColor: moneyBackground(), componentBackgroundColor: moneyBackground() },
      },
    });
  };
  // A recipient without a customer code is keyed by position instead. The line is drawn above each
  // row but the first, so three recipients have two lines. The second text is the e-mail address,
  // or else the phone number, or else nothing: Omar, who has both, is shown with his address.
  return (
    <View style={styles.card}>
      {list.map((recipient, index) => (
        <Fragment key={recipient.customerCode ?? index}>
          {index > 0 ? <View style={styles.line} /> : null}
          <MoneyContact
            id={recipient.customerCode ?? undefined}
            initials={getNameInitials(recipient.name)}
            title={recipient.name}
            subTitle={recipient.email || recipient.phoneNumber || ""}
            activeOpacity={0.5}
            onPress={(onDone) => {
              // The push isn't waited for, so the row is told at once that the press is done.
              send(recipient);
              onDone();
            }}
            renderAfter={() => (
              <Image source={MoneyThemeManager.icons.moneyChevronForward()} style={styles.chevron} />
            )}
          />
        </Fragment>
      ))}
    </View>
  );
}
