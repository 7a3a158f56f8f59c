/*
 * Changes the customer's password in an overlay. The form validates both fields and dispatches
 * updatePassword; the outcome comes back through the customer state and not through the submit. An
 * error message stays in the form, while a success message closes the overlay and is shown as
 * feedback over the screen beneath.
 */
import { useEffect, useEffectEvent } from "react";
import { Field, Form } from "react-final-form";
import { CustomerActions } from "../../../src/account/CustomerActions";
import { useFreshMessages } from "../../../src/account/useFreshMessages";
import { I18n } from "../../../src/i18n/I18n";
import { FieldError } from "../../../src/kit/FieldError";
import { TextField } from "../../../src/kit/TextField";
import { Validation } from "../../../src/kit/Validation";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useAppDispatch, useAppSelector } from "../../../src/store/AppHooks";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { HTScreenActionBtn } from "../kit/HTScreenActionBtn";
import { showFeedBack } from "../kit/showFeedBack";
import { HTColors, HTFontSizes } from "../theme/tokens";
import { OverlayForm } from "./OverlayForm";

interface HTChangePasswordProps {
  navigator: ScreenNavigator;
  closeOverlay?: () => void;
}

/**
 * Shared by both fields, so the current password has to pass the same check as the new one before
 * the button is enabled.
 */
const field = { component: TextField, validate: Validation.getPasswordError, secureTextEntry: true };

/**
 * A submit while a request is under way is dropped by the isLoading check, so one change isn't
 * sent twice.
 */
export function HTChangePassword({ navigator, closeOverlay }: HTChangePasswordProps) {
  const dispatch = useAppDispatch();
  const { isLoading, message, successMessage } = useAppSelector(({ customer }) => customer);
  useFreshMessages();
  // An effect event reads the latest closeOverlay, navigator and message without being a
  // dependency. Otherwise a new closeOverlay from the parent would run the effect again.
  const finish = useEffectEvent(() => {
    closeOverlay?.();
    showFeedBack(navigator, successMessage);
  });
  // Runs when the message changes; an empty or missing one means that nothing has succeeded yet.
  useEffect(() => {
    if (successMessage) finish();
  }, [successMessage]);
  return (
    <OverlayForm title={I18n.t("ht_profile_change_password")}>
      <Form<{ password: string; passwordNew: string }>
        onSubmit={({ password, passwordNew }) =>
          void (isLoading || dispatch(CustomerActions.updatePassword(password, passwordNew)))
        }
      >
        {({ handleSubmit, valid }) => (
          <>
            <Field {...field} name="password" title={I18n.t("current_password")} />
            <Field {...field} name="passwordNew" title={I18n.t("new_password")} showPasswordStrength />
            <FieldError error={message} style={styles.errorPlace} textStyle={styles.error} />
            <HTScreenActionBtn
              title={I18n.t("ht_profile_update")}
              action={() => void handleSubmit()}
              isLoading={isLoading}
              isDisabled={!valid}
            />
          </>
        )}
      </Form>
    </OverlayForm>
  );
}

/**
 * The least height keeps room for the error, so a short message doesn't push the button down.
 */
const styles = StyleSheet.create({
  errorPlace: { minHeight: 20 },
  error: { color: HTColors.statusClosed, fontSize: HTFontSizes.level6 },
});
