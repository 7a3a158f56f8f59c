/*
 * Shows the closing page after several items are sent back, and its button first tells the opener,
 * if it gave a callback, and then closes the modal.
 */
import { I18n } from "../../i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { ThemeManager } from "../../theme/ThemeManager";
import { FilingSuccess, filingSuccessOptions } from "../FilingSuccess";

export interface ReturnSuccessScreenProps extends ScreenProps {
  onReturnItems?: () => void;
}

/** Several items go back together. */
export const ReturnSuccessScreen: ScreenComponent<ReturnSuccessScreenProps> = (props) => {
  const { navigator, onReturnItems } = props;
  const leave = () => {
    // The callback is optional, so the modal must also close without one. It runs before the
    // dismissal is requested.
    if (typeof onReturnItems === "function") onReturnItems();
    void navigator.dismissModal();
  };
  return (
    <FilingSuccess
      picture={ThemeManager.images.returnSuccess()}
      title={I18n.t("return_success_header")}
      text={I18n.t("return_success_text")}
      button={I18n.t("return_success_button")}
      onPress={leave}
    />
  );
};

ReturnSuccessScreen.options = filingSuccessOptions;
