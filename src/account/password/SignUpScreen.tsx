/*
 * Creates an account from a name, an e-mail address and a password. The field list drives the
 * form, and its names are the keys under which signUp receives the values. From there it runs like
 * signing in: the action gets a callback for success, which reports and leaves, and one for
 * refusal, which only reports.
 */
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Validation } from "../../kit/Validation";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { CustomerActions } from "../CustomerActions";
import { moneySignInOptions } from "../moneySignInOptions";
import { type AccountField, AccountForm } from "./AccountForm";
import { emailField, passwordField } from "./fields";
import { usePasswordEntry } from "./usePasswordEntry";

export interface SignUpScreenProps extends ScreenProps {
  /** What the customer was doing goes on with this. */
  onSuccess?: () => void;
}

/**
 * Ties the field list to the values that signUp takes: a field with a name outside this union
 * doesn't compile.
 */
type Name = "firstName" | "lastName" | "email" | "password";

/**
 * The order here is the order handed to the form. Titles and placeholders are keys of the texts,
 * not the words themselves, so the list can be built once, when the module loads. The password
 * field is spread into a new object: setting showPasswordStrength on the shared one would change
 * the sign-in form too.
 */
const fields: readonly AccountField<Name>[] = [
  {
    name: "firstName",
    title: "common_first_name",
    placeholder: "first_name_placeholder",
    validate: Validation.getNameError,
  },
  {
    name: "lastName",
    title: "common_last_name",
    placeholder: "last_name_placeholder",
    validate: Validation.getNameError,
  },
  emailField,
  { ...passwordField, showPasswordStrength: true },
];

const SignUpScreen: ScreenComponent = ({ navigator, onSuccess }: SignUpScreenProps) => {
  const entry = usePasswordEntry(navigator, "signup_page", onSuccess);
  const { dispatch, message, isLoading, marketplaceParentContext, leave } = entry;

  // The form's values come by name, but the action takes them by position, and all four are
  // strings: a swapped pair would still compile.
  const signUp = ({ firstName, lastName, email, password }: Record<Name, string>) => {
    const onSignedUp = () => {
      AnalyticsZAT.track("user_sign_up", { input: "email", type: "password", signin_version: "v1" });
      void leave();
    };
    const onRefused = (error_type: string) =>
      AnalyticsZAT.track("signup_error", { error_type, signin_version: "v1" });
    dispatch(CustomerActions.signUp(firstName, lastName, email, password, onSignedUp, onRefused));
  };
  const goToSignIn = () => {
    // Both props must be passed on, since this screen and its context are gone after resetTo.
    const passProps = { onSuccess, marketplaceParentContext };
    void navigator.resetTo({ screen: "zarn.SignInScreen", passProps, animated: false });
  };

  return (
    <FeedbackView message={message} offsetHeader="statusbar">
      {() => (
        <AccountForm
          navigator={navigator}
          title={I18n.t("signup_form_title")}
          fields={fields}
          submitTitle={I18n.t("sign_up")}
          onSubmit={signUp}
          isLoading={isLoading}
          link={{ question: I18n.t("already_have_account"), answer: I18n.t("sign_in"), onPress: goToSignIn }}
        />
      )}
    </FeedbackView>
  );
};

SignUpScreen.options = moneySignInOptions;

export default SignUpScreen;
