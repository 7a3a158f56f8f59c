/*
 * Asks for the current and the new password and hands both to onSubmit once they pass validation.
 * React Final Form holds the values and errors, while the caller owns the request and reports it
 * through isLoading. The submit button and the keyboard's go key both run the same handleSubmit,
 * so validation and the loading check hold for either way.
 */
import { useContext, useState } from "react";
import { Field, Form } from "react-final-form";
import MoneyThemeManager from "../../../marketplaces/money/theme/MoneyTheme";
import { I18n } from "../../i18n/I18n";
import { FormFocusManager } from "../../kit/FormFocusManager";
import { KeyboardAwareView } from "../../kit/KeyboardAwareView";
import { ScrollView } from "../../kit/ScrollView";
import { TextField } from "../../kit/TextField";
import { Validation } from "../../kit/Validation";
import { Marketplace } from "../../marketplace/Marketplace";
import { StyleSheet } from "../../theme/StyleSheet";
import { formStyles } from "../EditFrame/formStyles";
import { SubmitButton } from "../EditFrame/SubmitButton";

interface Passwords {
  password: string;
  passwordNew: string;
}

interface Props {
  isLoading: boolean;
  onSubmit: (passwords: Passwords) => void;
}

export function PasswordForm({ isLoading, onSubmit }: Props) {
  const context = useContext(Marketplace.context);
  const isMoney = context.isMoney();
  const look = Marketplace.getStylesFromContext(context, formStyles);
  // The initializer runs on the first render only, so both fields register with one manager that
  // lasts as long as the form.
  const [focus] = useState(() => new FormFocusManager());
  // Both fields take these props first, and what each sets after the spread wins. Outside Money
  // the last spread is of false, which adds no key, so the placeholder colour is then left unset
  // rather than undefined.
  const shared = {
    component: TextField,
    validate: Validation.getPasswordError,
    secureTextEntry: true,
    titleStyle: [look.title, context.isFood() && styles.foodTitle],
    inputStyle: look.input,
    ...(isMoney && { placeholderTextColor: MoneyThemeManager.colors.moneyPlaceholder() }),
  };
  // A submit while a request runs is dropped here, because the go key can still fire then. With an
  // invalid field handleSubmit doesn't call onSubmit at all. On the second field returnKeyType and
  // onSubmitEditing stand after focus.add, so they win over props of the same name from it.
  return (
    <Form<Passwords> onSubmit={(values) => (isLoading ? undefined : onSubmit(values))}>
      {({ handleSubmit, valid }) => (
        <KeyboardAwareView style={styles.form}>
          <ScrollView
            offsetHeader={isMoney ? "none" : undefined}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            style={styles.clear}
            contentContainerStyle={look.content}
          >
            <Field
              {...shared}
              name="password"
              title={I18n.t("current_password")}
              placeholder={I18n.t("enter_current_password")}
              autoFocus
              {...focus.add("password", "passwordNew")}
            />
            <Field
              {...shared}
              name="passwordNew"
              title={I18n.t("new_password")}
              placeholder={I18n.t("enter_new_password")}
              showPasswordStrength
              {...focus.add("passwordNew")}
              returnKeyType="go"
              onSubmitEditing={() => void handleSubmit()}
            />
          </ScrollView>
          <SubmitButton
            title={I18n.t(context.isFood() ? "food_profile_change_password" : "change_password")}
            onPress={() => void handleSubmit()}
            isLoading={isLoading}
            disabled={!valid}
          />
        </KeyboardAwareView>
      )}
    </Form>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  clear: { backgroundColor: "transparent" },
  foodTitle: { marginBottom: 10 },
});
