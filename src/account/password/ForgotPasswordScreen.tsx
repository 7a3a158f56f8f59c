/*
 * Asks for an e-mail address and dispatches a request for a new password. The customer slice of
 * the store supplies what comes back: the two messages go to FeedbackView, and the loading flag
 * goes to the form. The screen doesn't leave by itself after sending; the link to signing up is
 * the one way on that it defines.
 */
import { useContext, useEffect } from "react";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { Text } from "../../kit/Text";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { CustomerActions } from "../CustomerActions";
import { AccountForm } from "./AccountForm";
import { emailField } from "./fields";

export default function ForgotPasswordScreen({ navigator }: ScreenProps) {
  const dispatch = useAppDispatch();
  const { message, successMessage, isLoading } = useAppSelector(({ customer }) => customer);
  const marketplaceParentContext = useContext(Marketplace.context);

  // The effect does nothing on mounting and returns only a cleanup. The message lives in the
  // shared customer slice, so without this the next account screen would open with it.
  useEffect(() => () => void dispatch(CustomerActions.clearMessage()), [dispatch]);

  const goToSignUp = () => {
    // resetTo replaces this screen, so the marketplace read from the context here is handed over
    // as a prop.
    const passProps = { marketplaceParentContext };
    void navigator.resetTo({ screen: "zarn.SignUpScreen", passProps, animated: false });
  };
  return (
    <FeedbackView message={message} successMessage={successMessage} offsetHeader="statusbar">
      {() => (
        <AccountForm
          navigator={navigator}
          title={I18n.t("forgot_password")}
          fields={[emailField]}
          submitTitle={I18n.t("reset_password")}
          onSubmit={({ email }) => void dispatch(CustomerActions.forgotPassword(email))}
          isLoading={isLoading}
          link={{ question: I18n.t("dont_have_account"), answer: I18n.t("sign_up"), onPress: goToSignUp }}
          renderBefore={() => (
            <Text allowFontScaling style={styles.text}>
              {I18n.t("reset_password_text")}
            </Text>
          )}
        />
      )}
    </FeedbackView>
  );
}

const styles = StyleSheet.create({
  text: { marginBottom: 24, fontSize: 15, lineHeight: 22, color: "$steelColor" },
});
