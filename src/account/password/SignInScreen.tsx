/*
 * Signs a customer in with e-mail address and password. AccountForm hands the two values to
 * signIn, which dispatches the action with one callback for success and one for refusal. Success
 * is reported and then goes through leave, which usePasswordEntry has built from the navigator and
 * onSuccess; a refusal is reported while its message reaches FeedbackView through the store. The
 * links to the other two forms replace this screen instead of stacking on it.
 */
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { Button } from "../../kit/Button";
import { FeedbackView } from "../../kit/FeedbackView";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import { CustomerActions } from "../CustomerActions";
import { moneySignInOptions } from "../moneySignInOptions";
import { AccountForm } from "./AccountForm";
import { emailField, passwordField } from "./fields";
import { usePasswordEntry } from "./usePasswordEntry";

export interface SignInScreenProps extends ScreenProps {
  /** What the customer was doing goes on with this. */
  onSuccess?: () => void;
}

const SignInScreen: ScreenComponent = ({ navigator, onSuccess }: SignInScreenProps) => {
  // The second argument is the event that reports this screen. onSuccess goes in here because
  // leave is built from it, so signIn never calls it directly.
  const entry = usePasswordEntry(navigator, "signin_page", onSuccess);
  const { dispatch, message, isLoading, marketplaceParentContext, leave } = entry;

  const signIn = ({ email, password }: Record<"email" | "password", string>) => {
    // Runs only when the action reports success. The event is tracked before leaving starts, so it
    // doesn't wait for the screen to go.
    const onSignedIn = () => {
      AnalyticsZAT.track("user_sign_in", { input: "email", type: "password", signin_version: "v1" });
      void leave();
    };
    // The refusal's type goes to analytics alone; the customer reads the message from the store.
    const onRefused = (error_type: string) =>
      AnalyticsZAT.track("signin_error", { error_type, signin_version: "v1" });
    dispatch(CustomerActions.signIn(email, password, onSignedIn, onRefused));
  };
  const goToForgotPassword = () => {
    AnalyticsZAT.track("forgot_password", { signin_version: "v1" });
    const passProps = { marketplaceParentContext };
    void navigator.resetTo({ screen: "zarn.ForgotPasswordScreen", passProps, animated: false });
  };
  const goToSignUp = () => {
    // onSuccess travels along, so a customer who signs up instead still gets back to what they
    // were doing.
    const passProps = { onSuccess, marketplaceParentContext };
    void navigator.resetTo({ screen: "zarn.SignUpScreen", passProps, animated: false });
  };

  return (
    <FeedbackView message={message} offsetHeader="statusbar">
      {() => (
        <AccountForm
          navigator={navigator}
          title={I18n.t("signin_form_title")}
          fields={[emailField, passwordField]}
          submitTitle={I18n.t("sign_in")}
          onSubmit={signIn}
          isLoading={isLoading}
          link={{ question: I18n.t("dont_have_account"), answer: I18n.t("sign_up"), onPress: goToSignUp }}
          renderAfter={() => (
            <Button
              title={I18n.t("forgot_password")}
              onPress={goToForgotPassword}
              style={styles.forgot}
              textStyle={styles.forgotText}
            />
          )}
        />
      )}
    </FeedbackView>
  );
};

// The options hang on the component itself, so they are set before it is exported and whoever
// loads the screen finds them there.
SignInScreen.options = moneySignInOptions;

export default SignInScreen;

const styles = StyleSheet.create({
  forgot: { alignSelf: "flex-start", alignItems: "flex-start", minHeight: 44 },
  forgotText: { fontSize: 14, fontWeight: "bold", color: "$accentColor" },
});
