/*
 * Sends a complaint, asks for a refund on it and shows the outcome. send gives useFiling two ways
 * to a complaint number, creating a complaint or finding one that the server has, and the refund
 * request needs that number, so it comes second. The outcome is an overlay or an error while the
 * screen is still there, and a toast otherwise.
 */
import { useRef, useState } from "react";
import { platform } from "../../../../platform";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useFiling } from "../../../../src/returns/useFiling";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { type Complaint, wire } from "../../orders/wire";
import { showToast } from "../../showToast";
import { GroceryComplaintService } from "../GroceryComplaintService";

/** A refund that nobody can vouch for is none: somebody looks at the complaint then. */
const tryRefund = (complaintNr: string) =>
  GroceryComplaintService.tryAutoRefund(wire.refundRequest(complaintNr)).then(
    ({ data }) => wire.refundIn(data),
    () => wire.refundIn(),
  );

/** Files a complaint once, and tells what came of it. */
export function useComplaint(navigator: ScreenNavigator) {
  const [isSending, setSending] = useState(false);
  // A ref beside the state, because it changes at once: a second press before the next render
  // would still see isSending as false.
  const isAtWork = useRef(false);
  const isHere = useIsHere();
  const file = useFiling<string>();

  const create = async (complaint: Complaint) => {
    const { data } = await GroceryComplaintService.createComplaint(wire.complaintForm(complaint));
    const number = wire.complaintNumber(data);
    // The refund request and the response screen both need the number, so an answer without one
    // counts as a failure.
    if (!number) throw new Error("The complaint has no number");
    return number;
  };
  const find = async ({ orderNr, items }: Complaint) => {
    // The units of all items are looked for as one list: [A-1, A-2] and [B-1] become [A-1, A-2,
    // B-1].
    const { data } = await GroceryComplaintService.getOrderComplaintData(orderNr);
    return wire.findComplaint(
      data,
      items.flatMap(({ itemNrs }) => itemNrs),
    );
  };

  const send = async (complaint: Complaint) => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setSending(true);
    try {
      const complaintNr = await file(
        () => create(complaint),
        () => find(complaint),
      );
      // A failed refund request doesn't reach the catch below, as tryRefund answers it with
      // wire.refundIn() without data. Otherwise a filed complaint would be reported as not sent.
      const refund = await tryRefund(complaintNr);
      if (isHere()) {
        // The open sheets go before the response appears. A failure to close them is swallowed,
        // since the customer must still learn the number.
        await platform.navigation.dismissAllModals().catch(() => undefined);
        void navigator.showOverlay({
          screen: "zarn.GroceryComplaintResponseScreen",
          passProps: { complaintNr, ...refund },
        });
      } else showToast(navigator, `${I18n.t("grocery_issue_filed")} ${complaintNr}`);
    } catch (failure) {
      if (isHere()) showGenericError(getDefaultApiError(failure));
      else showToast(navigator, I18n.t("grocery_complaint_not_sent"), "error");
    }
    // Reached after success and failure alike, as the catch doesn't throw again, so another try is
    // possible.
    isAtWork.current = false;
    setSending(false);
  };
  return { isSending, send };
}
