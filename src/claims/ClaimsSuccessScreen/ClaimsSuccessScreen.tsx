/*
 * Shows that a claim was filed and offers one button out, which tells the opener and then closes
 * the whole modal.
 */
import { I18n } from "../../i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { FilingSuccess, filingSuccessOptions } from "../../returns/FilingSuccess";
import { ThemeManager } from "../../theme/ThemeManager";

export interface ClaimsSuccessScreenProps extends ScreenProps {
  /**
   * Optional, so the button still closes the modal when the opener has nothing to refresh.
   */
  onClaimSubmit?: () => void;
}

/** The claim is filed. */
export const ClaimsSuccessScreen: ScreenComponent<ClaimsSuccessScreenProps> = (props) => {
  const { navigator, onClaimSubmit } = props;
  const backToClaimsList = () => {
    // Called before the modal is dismissed, while this screen is still there.
    onClaimSubmit?.();
    void navigator.dismissModal();
  };
  return (
    <FilingSuccess
      picture={ThemeManager.images.defaultFileSuccess()}
      title={I18n.t("claim_success_header")}
      text={I18n.t("claim_success_text")}
      button={I18n.t("claim_success_button")}
      onPress={backToClaimsList}
    />
  );
};

ClaimsSuccessScreen.options = filingSuccessOptions;
