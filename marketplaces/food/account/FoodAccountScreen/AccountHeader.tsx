/*
 * Draws the top of the account page from the customer in the store. The customer's status picks
 * one of three contents: a guest's greeting with two buttons, UnknownCustomer for a status that is
 * neither signed in nor signed out, or a greeting by name. While the customer is loading, a veil
 * is laid over that content instead of replacing it.
 */
import { View } from "react-native";
import { UnknownCustomer } from "../../../../src/account/AccountScreen";
import { I18n } from "../../../../src/i18n/I18n";
import { joinWords } from "../../../../src/i18n/joinWords";
import { Image, type ImageSource } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { CustomerState } from "../../../../src/store/states";
import { fill } from "../../../../src/theme/fill";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";

/**
 * The second line is left out when its text is missing or empty, as for a customer without an
 * email.
 */
const Greeting = ({ title, subtitle }: { title: string; subtitle?: string }) => (
  <View style={styles.greeting}>
    <Text allowFontScaling accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {subtitle ? (
      <Text allowFontScaling style={styles.subtitle}>
        {subtitle}
      </Text>
    ) : null}
  </View>
);

/**
 * Each button has flex 1, so the two of them share the row equally.
 */
const WayIn = ({ title, icon, onPress }: { title: string; icon: ImageSource; onPress: () => void }) => (
  <Touchable accessibilityLabel={undefined} onPress={onPress} style={styles.wayIn}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.wayInText}>{title}</Text>
  </Touchable>
);

function Guest({ navigator }: { navigator: ScreenNavigator }) {
  // Undefined while the settings don't hold this test, which counts as off. Only its truthiness
  // matters: an enabled of 1 turns it on.
  const hasOneStepSignIn = useAppSelector(({ settings }) => settings.abTests.otp_login?.config?.enabled);
  // With the test on, both buttons lead to one screen whatever name they pass: "zarn.SignUpScreen"
  // is replaced by "zarn.SingleLoginSignUpScreen".
  const open = (screen: "zarn.SignInScreen" | "zarn.SignUpScreen") =>
    void navigator.showModal({ screen: hasOneStepSignIn ? "zarn.SingleLoginSignUpScreen" : screen });
  const { signIn, signUp } = ThemeManager.icons;
  return (
    <>
      <Greeting title={I18n.t("hello_guest")} subtitle={I18n.t("food_hello_guest_subtext")} />
      <View style={styles.waysIn}>
        <WayIn title={I18n.t("sign_in")} icon={signIn()} onPress={() => open("zarn.SignInScreen")} />
        <WayIn title={I18n.t("sign_up")} icon={signUp()} onPress={() => open("zarn.SignUpScreen")} />
      </View>
    </>
  );
}

/** Greets the customer, or shows the way in. */
export function AccountHeader({ navigator }: { navigator: ScreenNavigator }) {
  const { status, isLoading, firstName, email } = useAppSelector(({ customer }) => customer);
  const renderContent = () => {
    if (status === CustomerState.SIGNED_OUT) return <Guest navigator={navigator} />;
    // Must stay apart from the guest's case: a customer whose status isn't settled would otherwise
    // be asked to sign in, or be greeted without a name.
    if (status !== CustomerState.SIGNED_IN) return <UnknownCustomer styles={styles} />;
    return <Greeting title={joinWords([I18n.t("food_hello"), firstName])} subtitle={email} />;
  };
  // The veil comes after the content so that it is drawn on top of it.
  return (
    <View style={styles.header}>
      {renderContent()}
      {isLoading ? <View style={[fill, styles.veil]} /> : null}
    </View>
  );
}

/**
 * UnknownCustomer is handed this whole object, which is how it gets at unknown, unknownText,
 * refresh and refreshText. Nothing in this component refers to those by name.
 */
const styles = StyleSheet.create({
  header: { padding: "$edgeSpacing", paddingVertical: 20, backgroundColor: "$accentColor" },
  veil: { backgroundColor: "#FFFFFF80" },
  greeting: { gap: 4 },
  title: { fontSize: 22, lineHeight: 30, fontWeight: "bold", color: "$whiteColor" },
  subtitle: { fontSize: 14, lineHeight: 20, color: "$whiteColor" },
  waysIn: { flexDirection: "row", gap: 12, marginTop: 16 },
  wayIn: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: 44,
    borderRadius: 12,
    backgroundColor: "$whiteColor",
  },
  icon: { width: 20, height: 20 },
  wayInText: { fontSize: 15, fontWeight: "bold", color: "$foodChineseBlack" },
  unknown: { alignItems: "center", gap: 12 },
  unknownText: { fontSize: 14, lineHeight: 20, color: "$whiteColor" },
  refresh: { minHeight: 44, borderWidth: 1, borderRadius: 12, borderColor: "$whiteColor" },
  refreshText: { fontSize: 15, fontWeight: "bold", color: "$whiteColor" },
});
