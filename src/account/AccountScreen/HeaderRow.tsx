/*
 * Chooses the row of buttons under the greeting by the customer's status. Signed-in customers get
 * orders, returns, credits and membership; guests get the ways to sign in, in one of two designs.
 * A skeleton fills the place while the status is unknown, and an error offers a retry. Each case
 * is a component of its own, so its hooks run only while it is shown. useMembership supplies the
 * look and the press of the membership button in the three rows that have one.
 */
import { View } from "react-native";
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { AccountHeaderButton } from "../../kit/AccountHeaderButton";
import { AccountHeaderPill } from "../../kit/AccountHeaderPill";
import { Button } from "../../kit/Button";
import { LoadingSkeleton } from "../../kit/LoadingSkeleton";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { CustomerState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { CustomerActions } from "../CustomerActions";
import { styles } from "./styles";
import { useMembership } from "./useMembership";

interface Props {
  navigator: ScreenNavigator;
}

/** The customer's own things first, or the way in. */
export function HeaderRow({ navigator }: Props) {
  const status = useAppSelector(({ customer }) => customer.status);
  // A test missing from the settings gives undefined, which leads to the separate buttons for
  // signing in and signing up.
  const hasOneStepSignIn = useAppSelector(({ settings }) => settings.abTests.otp_login?.config?.enabled);
  if (status === CustomerState.SIGNED_IN) return <OwnThings navigator={navigator} />;
  if (status === CustomerState.UNKNOWN) return <LoadingSkeleton componentStyle={styles.awaited} />;
  if (status === CustomerState.ERROR) return <Unreached />;
  // Reached by any status not handled above, so a new status would be treated as a guest until it
  // gets its own line.
  return hasOneStepSignIn ? <SignInPills navigator={navigator} /> : <SignInButtons navigator={navigator} />;
}

function OwnThings({ navigator }: Props) {
  // Here a missing test counts as switched on, unlike otp_login above: only an explicit false or
  // other falsy setting that is not null leads to the old list.
  const isNewList = useAppSelector(({ settings }) => settings.abTests.orders_v2?.config?.enabled ?? true);
  // Groceries' first generation has one list of orders, and what was returned further down.
  const isDaily = Marketplace.isDaily();
  const { accountOrders, accountReturns, accountCredits } = ThemeManager.icons;
  // The header's name is translated at the press, so it follows the language in use at that
  // moment.
  const openReturns = () => {
    const headerSettings = { settings: { name: I18n.t("return_list_screen_header"), fontSize: 16 } };
    void navigator.push({ screen: "zarn.ReturnsListScreen", passProps: { headerSettings } });
  };
  // The new orders screen needs both the test and a marketplace other than daily; daily opens the
  // old one whatever the test says.
  return (
    <View style={styles.headerRow}>
      <AccountHeaderButton
        title={I18n.t("orders")}
        icon={accountOrders}
        onPress={() =>
          void navigator.push({ screen: isNewList && !isDaily ? "zarn.OrdersV2Screen" : "zarn.OrdersScreen" })
        }
      />
      {isDaily ? null : (
        <AccountHeaderButton title={I18n.t("returns")} icon={accountReturns} onPress={openReturns} />
      )}
      <AccountHeaderButton
        title={I18n.t("zarn_credits")}
        icon={accountCredits}
        onPress={() => void navigator.push({ screen: "zarn.WalletScreen" })}
      />
      <MembershipButton navigator={navigator} />
    </View>
  );
}

/**
 * Title, icon and colour come from the hook together with the press, so signed-in customers and
 * guests share this button.
 */
function MembershipButton({ navigator }: Props) {
  const { button, open } = useMembership(navigator);
  return (
    <AccountHeaderButton
      title={button.title}
      iconUrl={button.icon}
      iconBackgroundColor={button.color}
      onPress={open}
    />
  );
}

/** On a narrow phone the line breaks between the texts, not within them. */
const unbroken = (text: string) => text.replaceAll(" ", "\u00a0");

/**
 * Used with the one-step sign-in, where a single pill stands for both logging in and signing up
 * and opens one modal for them.
 */
function SignInPills({ navigator }: Props) {
  const { pill, open } = useMembership(navigator);
  const { VectorAnimation } = platform.views;
  // The address of an animation, if there is one; without it nothing is drawn after the pill's
  // title.
  const { animation } = pill;
  // The slash is tied to the first text by a no-break space and followed by a normal one. With
  // "Log in" and "Sign up" the line can therefore break only before "Sign up". The separator is
  // left out when the membership pill has no title or the text scale is not 1.
  return (
    <View style={styles.headerRow}>
      <AccountHeaderPill
        title={`${unbroken(I18n.t("log_in"))}\u00a0/ ${unbroken(I18n.t("sign_up"))}`}
        icon={ThemeManager.icons.accountSignIn}
        onPress={() => void navigator.showModal({ screen: "zarn.SingleLoginSignUpScreen" })}
      />
      {pill.title && ThemeManager.metrics.textScale() === 1 ? <View style={styles.separator} /> : null}
      <AccountHeaderPill
        isZarnOnePill
        title={pill.title}
        iconUrl={pill.icon}
        backgroundColor={pill.color}
        backgroundImage={pill.backgroundImage}
        textColor={ThemeManager.colors.charcoalGreyColor()}
        renderAfter={() =>
          animation ? (
            <VectorAnimation source={{ uri: animation }} autoPlay loop style={styles.pillAnimation} />
          ) : null
        }
        onPress={open}
      />
    </View>
  );
}

/**
 * The older way in, with one modal for signing in and another for signing up.
 */
function SignInButtons({ navigator }: Props) {
  const { accountSignIn, accountSignUp } = ThemeManager.icons;
  return (
    <View style={styles.headerRow}>
      <AccountHeaderButton
        title={I18n.t("sign_in")}
        icon={accountSignIn}
        onPress={() => void navigator.showModal({ screen: "zarn.SignInScreen" })}
      />
      <AccountHeaderButton
        title={I18n.t("sign_up")}
        icon={accountSignUp}
        onPress={() => void navigator.showModal({ screen: "zarn.SignUpScreen" })}
      />
      <MembershipButton navigator={navigator} />
    </View>
  );
}

/** Nobody could say whether the customer is signed in. */
function Unreached() {
  const dispatch = useAppDispatch();
  // Read from the store and not kept here, so the button also shows loading when the customer is
  // being fetched for another reason.
  const isLoading = useAppSelector(({ customer }) => customer.isLoading);
  return (
    <View style={styles.unreached}>
      <Text allowFontScaling style={styles.unreachedText}>
        {I18n.t("common_request_failed")}
      </Text>
      <Button
        title={I18n.t("retry")}
        isLoading={isLoading}
        onPress={() => void dispatch(CustomerActions.getCustomer())}
        style={styles.retry}
        textStyle={styles.retryText}
      />
    </View>
  );
}
