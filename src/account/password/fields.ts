/*
 * Field descriptions that the password forms share, each pairing its text keys with the validator
 * for its value; spread one to vary it.
 */
import { Validation } from "../../kit/Validation";
import type { AccountField } from "./AccountForm";

export const emailField: AccountField<"email"> = {
  name: "email",
  title: "common_email",
  placeholder: "email_placeholder",
  keyboardType: "email-address",
  validate: Validation.getEmailError,
};

export const passwordField: AccountField<"password"> = {
  name: "password",
  title: "common_password",
  placeholder: "password_placeholder",
  secureTextEntry: true,
  validate: Validation.getPasswordError,
};
