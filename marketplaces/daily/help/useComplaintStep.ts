/*
 * Loads the complaint data of one order and opens the first complaint screen as a modal, or
 * reports the failure. A ref turns away repeated presses while `isLoading` lets the caller show
 * progress, and both are reset after success and failure alike. Nothing is opened or reported once
 * `isHere()` is false.
 */
import { useRef, useState } from "react";
import { NavigationUtil } from "../../../src/analytics/NavigationUtil";
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { useIsHere } from "../../../src/utils/useIsHere";
import { GroceryComplaintService } from "../complaints/GroceryComplaintService";

/** From a page of help to the first step of a complaint about the order. `onFailure` hears where there is none. */
export function useComplaintStep(navigator: ScreenNavigator, orderNr: string, onFailure?: () => void) {
  const [isLoading, setLoading] = useState(false);
  // A ref changes at once, whereas state is only seen at the next render; with state alone, two
  // quick presses could both send a request.
  const isAtWork = useRef(false);
  const isHere = useIsHere();
  const reportIssue = async () => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setLoading(true);
    try {
      const { complainableOrders, complaintReasons } = (
        await GroceryComplaintService.getOrderComplaintData(orderNr)
      ).data;
      // An empty list passes, and the modal then gets undefined `orderItems`. Anything that is not
      // a list goes to the catch below.
      if (!Array.isArray(complainableOrders)) throw new Error("The answer holds no orders");
      if (isHere()) {
        void navigator.showModal({
          screen: "zarn.GroceryComplaintOrderScreen",
          passProps: {
            orderNr,
            orderItems: complainableOrders[0]?.orderItems,
            complaintReasons,
            canGoBack: false,
          },
          options: NavigationUtil.getNonFullScreenModalOptions(),
        });
      }
    } catch (failure) {
      // `onFailure` runs before the error is shown, so the caller has already reacted when the
      // message appears.
      if (isHere()) {
        onFailure?.();
        showGenericError(getDefaultApiError(failure));
      }
    }
    isAtWork.current = false;
    setLoading(false);
  };
  return { isLoading, reportIssue };
}
