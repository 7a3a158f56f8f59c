/*
 * Sends what the customer files about an order and then leads to the result. `submit` passes
 * `send` and `find` to `useFiling`, and what comes back serves both as the params of the response
 * screen and as the text of a toast.
 */
import { useRef, useState } from "react";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ParamsOf } from "../../../../src/navigation/ScreenParams";
import { useFiling } from "../../../../src/returns/useFiling";
import { useIsHere } from "../../../../src/utils/useIsHere";
import { showToast } from "../../showToast";
import type { DailyReturnComplainResponseScreenProps } from "./DailyReturnComplainResponseScreen";

type Filed = ParamsOf<DailyReturnComplainResponseScreenProps>;

/** Files a complaint or a return once, and shows it. `find` looks for it where the answer was lost. */
export function useHelpRequest(navigator: ScreenNavigator) {
  const [isSending, setSending] = useState(false);
  // A ref changes at once, while `isSending` changes with the next render: a second tap before
  // that would still get through.
  const isAtWork = useRef(false);
  const isHere = useIsHere();
  const file = useFiling<Filed>();

  const submit = async (send: () => Promise<Filed>, find: () => Promise<Filed | undefined>) => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setSending(true);
    try {
      const filed = await file(send, find);
      // The customer may have left during the wait. Then nothing is pushed, and a toast gives the
      // title and record number.
      if (isHere()) {
        void navigator.push({
          screen: "zarn.DailyReturnComplainResponseScreen",
          passProps: filed,
          options: { bottomTabs: { visible: false, drawBehind: true } },
        });
      } else showToast(navigator, `${filed.title} ${filed.recordNumber}`);
    } catch (failure) {
      showGenericError(getDefaultApiError(failure));
    }
    // Reached after a failure too, since the catch doesn't throw again, so the customer can retry.
    isAtWork.current = false;
    setSending(false);
  };
  return { isSending, submit };
}
