/*
 * Connects the profile form to the store: name, language and loading state come from the customer
 * there, and a submitted form is dispatched as an update.
 */
import { I18n } from "../../i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { CustomerActions } from "../CustomerActions";
import { EditFrame, editOptions } from "../EditFrame";
import { ProfileForm, type ProfileFormData } from "./ProfileForm";

/** Changes the customer's name and language. */
export const ProfileEditScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const dispatch = useAppDispatch();
  const { firstName, lastName, languageCode, isLoading } = useAppSelector(({ customer }) => customer);
  // The result isn't awaited here. The form learns that a save is running from isLoading in the
  // store, which also keeps it from submitting again.
  const update = (profile: ProfileFormData) =>
    void dispatch(CustomerActions.updateCustomer(profile.firstName, profile.lastName, profile.languageCode));
  return (
    <EditFrame navigator={navigator} title={I18n.t("grocery_modal_header_profile_edit")}>
      {() => (
        <ProfileForm
          navigator={navigator}
          isLoading={isLoading}
          profile={{ firstName, lastName, languageCode }}
          onSubmit={update}
        />
      )}
    </EditFrame>
  );
};

ProfileEditScreen.options = editOptions;
