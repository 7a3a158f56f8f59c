/*
 * Lets the customer type a new mobile number in an overlay and sends it on to be verified. Nothing
 * is saved here: the number goes to the verification screen as a parameter.
 */
import { useState } from "react";
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../src/store/AppHooks";
import { HTScreenActionBtn } from "../kit/HTScreenActionBtn";
import { htNavigation } from "../navigation/htNavigation";
import { HTMobileInput } from "./HTMobileInput";
import { OverlayForm } from "./OverlayForm";

interface HTChangeMobileNumberProps {
  /** The profile's: what proves the number opens above that. */
  navigator: ScreenNavigator;
  closeOverlay?: () => void;
}

export function HTChangeMobileNumber({ navigator, closeOverlay }: HTChangeMobileNumberProps) {
  const { primaryPhoneNumber = "" } = useAppSelector(({ customer }) => customer);
  // Starts from the number on record, so a press without typing verifies that one.
  const [phone, setPhone] = useState(primaryPhoneNumber);
  const verify = () => {
    // Uses the profile's navigator and not the overlay, which is closed right after.
    htNavigation(navigator).goToVerifyNumber(phone);
    closeOverlay?.();
  };
  return (
    <OverlayForm title={I18n.t("ht_profile_change_mobile_number")}>
      <HTMobileInput phone={primaryPhoneNumber} onChange={setPhone} />
      <HTScreenActionBtn title={I18n.t("ht_profile_verify")} action={verify} />
    </OverlayForm>
  );
}
