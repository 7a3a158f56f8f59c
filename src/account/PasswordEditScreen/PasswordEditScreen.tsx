/*
 * Joins the password form to the store: the customer's loading flag goes down to the form, and the
 * two passwords it hands back go out as one updatePassword action. The form keeps the typed values
 * itself, so nothing typed reaches the store before a submit.
 */
import { useNoScreenshots } from "../../device/useNoScreenshots";
import { I18n } from "../../i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { CustomerActions } from "../CustomerActions";
import { EditFrame, editOptions } from "../EditFrame";
import { PasswordForm } from "./PasswordForm";

export const PasswordEditScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ customer }) => customer.isLoading);
  // A hook, so it has to run on each render, ahead of the return.
  useNoScreenshots();
  return (
    <EditFrame navigator={navigator} title={I18n.t("grocery_modal_header_password_change")}>
      {() => (
        <PasswordForm
          isLoading={isLoading}
          onSubmit={({ password, passwordNew }) =>
            void dispatch(CustomerActions.updatePassword(password, passwordNew))
          }
        />
      )}
    </EditFrame>
  );
};

PasswordEditScreen.options = editOptions;
