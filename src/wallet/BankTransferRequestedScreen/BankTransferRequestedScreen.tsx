/*
 * Tells the customer that the withdrawal was requested, and offers one button that closes the
 * modal and then calls back to whoever opened it.
 */
import { useRef } from "react";
import { I18n } from "../../i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { FilingSuccess, filingSuccessOptions } from "../../returns/FilingSuccess";
import { ThemeManager } from "../../theme/ThemeManager";

export interface BankTransferRequestedScreenProps extends ScreenProps {
  onCreateRequestSuccess: () => void;
}

/** The withdrawal is on its way. */
export const BankTransferRequestedScreen: ScreenComponent<BankTransferRequestedScreenProps> = (props) => {
  const { navigator, onCreateRequestSuccess } = props;
  // A ref changes at once, without waiting for a render, so a second press during the dismissal
  // returns early and the callback isn't run twice.
  const hasLeft = useRef(false);
  const leave = async () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    // The callback waits for the dismissal, so what it does starts after the modal has been
    // closed.
    await navigator.dismissModal();
    onCreateRequestSuccess();
  };
  return (
    <FilingSuccess
      picture={ThemeManager.images.bankTransferRequested()}
      title={I18n.t("bt_transfer_requested")}
      text={I18n.t("bt_check_email")}
      button={I18n.t("bt_what_happens_next").toUpperCase()}
      onPress={() => void leave()}
    />
  );
};

BankTransferRequestedScreen.options = filingSuccessOptions;
