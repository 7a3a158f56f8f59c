/*
 * Loads the list of countries, shows the profile form and reports how a save went. Saving
 * dispatches an update and notes the completion percentage of that moment; an effect then watches
 * the customer in the store until loading ends. Depending on the outcome it opens the success
 * overlay, shows a toast, or leaves the error message to the feedback view.
 */
import { useEffect, useRef, useState } from "react";
import { useAPI } from "../../api/useAPI";
import { useHelpButton } from "../../help/useHelpButton";
import { I18n } from "../../i18n/I18n";
import { FeedbackView, useWhenBack } from "../../kit/FeedbackView";
import { Toast } from "../../kit/Toast";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { CustomerActions } from "../CustomerActions";
import { CustomerService } from "../CustomerService";
import { useFreshMessages } from "../useFreshMessages";
import { ProfileFormV2, type ProfileValues } from "./ProfileFormV2";

export interface ProfileEditScreenV2Props extends ScreenProps {
  /** Where the customer came from, for events. */
  trackingParams?: Readonly<Record<string, string | undefined>>;
}

/** Completes the profile of a customer of the main shop. */
export const ProfileEditScreenV2: ScreenComponent = (props: ProfileEditScreenV2Props) => {
  const { navigator, trackingParams } = props;
  const dispatch = useAppDispatch();
  const customer = useAppSelector((state) => state.customer);
  const { message, isLoading, profileCompletionPercentage } = customer;
  const [countries, state, , , loadCountries] = useAPI(CustomerService.getCountries, undefined);
  // Shows the toast, which clears the flag itself when it hides.
  const [isSaved, setSaved] = useState(false);
  /** How complete the profile was when the customer last saved it, until the answer is there. */
  const completionBefore = useRef<number>(undefined);
  useHelpButton(navigator, "profile_page");
  useFreshMessages();
  // The sign-out has ended what was under way, and nobody knows what became of it.
  useWhenBack(() => {
    completionBefore.current = undefined;
  });

  // Undefined means that no save is awaited, so other changes of the customer pass without effect.
  // The note is cleared before the outcome is judged, so one save is answered once. Going from 80
  // to 100 opens the overlay; 80 to 90, or 100 to 100, gives the toast.
  useEffect(() => {
    const before = completionBefore.current;
    if (before === undefined || isLoading) return;
    completionBefore.current = undefined;
    if (message) return;
    if (before < 100 && profileCompletionPercentage === 100) {
      const passProps = { mainScreenNavigator: navigator };
      void navigator.showOverlay({ screen: "zarn.PersonalizedExperienceSuccessScreen", passProps });
    } else setSaved(true);
  }, [isLoading, message, profileCompletionPercentage, navigator]);

  const save = ({ firstName, lastName, gender, birthday, nationality }: ProfileValues) => {
    // Must be noted before the dispatch, or the effect would not know that a save is under way. An
    // unknown percentage counts as 0, which unlike undefined still marks a running save.
    completionBefore.current = profileCompletionPercentage ?? 0;
    // Fields left empty are sent as null and not as empty text.
    dispatch(
      CustomerActions.updateCustomerV2(
        firstName || null,
        lastName || null,
        null,
        gender || null,
        birthday || null,
        nationality || null,
      ),
    );
  };
  // Stands after the hooks, since React needs them to run in the same order on each render.
  if (!Marketplace.isZarn()) return null;
  return (
    <>
      <FeedbackView
        state={state}
        message={message}
        errorView={{
          message: I18n.t("common_something_went_wrong"),
          buttonAction: () => void loadCountries(),
        }}
      >
        {() => (
          <ProfileFormV2
            navigator={navigator}
            isLoading={isLoading}
            profile={customer}
            countries={countries}
            trackingParams={trackingParams}
            onSubmit={save}
          />
        )}
      </FeedbackView>
      {isSaved ? (
        <Toast position="bottom" message={I18n.t("profile_saved")} onHide={() => setSaved(false)} />
      ) : null}
    </>
  );
};

ProfileEditScreenV2.options = () => ({ topBar: { title: { text: I18n.t("profile") } } });
