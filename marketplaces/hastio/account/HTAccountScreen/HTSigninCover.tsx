/*
 * Greets a guest at the top of the account screen and offers two buttons, one to sign in and one
 * to sign up. Each opens its own screen as a modal through the navigator, and nothing is kept here
 * between presses.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTButton } from "../../kit/HTButton";
import { HTColors, HTFontSizes, HTSpacing } from "../../theme/tokens";

/** The ways in. */
export function HTSigninCover({ navigator }: { navigator: ScreenNavigator }) {
  // The names of the screens don't follow the labels of the buttons: "Sign in" opens
  // `zarn.SingleLoginSignUpScreen` and "Sign Up" opens `zarn.SignInScreen`. The tests of the
  // account screen expect just this pairing.
  const open = (screen: "zarn.SingleLoginSignUpScreen" | "zarn.SignInScreen") =>
    void oneAtATime(navigator).showModal({ screen });
  return (
    <View style={styles.cover}>
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t("ht_account_nice_to_meet")}
      </Text>
      <Text allowFontScaling style={styles.text}>
        {I18n.t("ht_account_bring_favorites_stores")}
      </Text>
      <View style={styles.row}>
        <HTButton
          title={I18n.t("ht_account_sign_in")}
          onPress={() => open("zarn.SingleLoginSignUpScreen")}
          style={[styles.button, styles.signIn]}
          textStyle={styles.signInText}
        />
        <HTButton
          title={I18n.t("ht_account_sign_up")}
          onPress={() => open("zarn.SignInScreen")}
          style={[styles.button, styles.signUp]}
          textStyle={styles.signUpText}
        />
      </View>
    </View>
  );
}

/**
 * Two buttons of 47% leave 6% of the row, which `space-between` puts between them. Wider buttons
 * would need that share to shrink, as the row has no gap of its own.
 */
const styles = StyleSheet.create({
  cover: { gap: HTSpacing.level4, padding: HTSpacing.level8, backgroundColor: HTColors.fadedPrimary },
  title: { color: HTColors.fontPrimary, fontSize: 24, fontWeight: "bold" },
  text: { color: HTColors.fontPrimary, fontSize: HTFontSizes.level6 },
  row: { flexDirection: "row", justifyContent: "space-between", marginTop: HTSpacing.level4 },
  button: { width: "47%", minHeight: 44 },
  signIn: { backgroundColor: HTColors.black },
  signInText: { color: HTColors.white },
  signUp: { borderWidth: 1, borderColor: HTColors.black, backgroundColor: HTColors.white },
  signUpText: { color: HTColors.black },
});
