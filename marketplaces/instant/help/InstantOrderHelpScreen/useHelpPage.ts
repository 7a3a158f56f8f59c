/*
 * Loads one help page for an order and sends that page's form. The record hook supplies the page
 * at first; a successful send keeps its reply in local state, and from then on callers get that
 * reply as the page. Loading and sending use the same service call, and only sending passes items.
 */
import { useRef, useState } from "react";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { untilAnswered } from "../../../../src/api/untilAnswered";
import { useRecord } from "../../../../src/api/useRecord";
import { isRecord } from "../../../../src/utils/isRecord";
import { withoutNulls } from "../../../../src/utils/withoutNulls";
import { InstantHelpService } from "../InstantHelpService";
import type { InstantOrderHelpPageData, InstantOrderHelpRequest } from "../InstantOrderHelpPageData";

/** A page of an order's help, until the answer to its form takes its place. */
export function useHelpPage(orderNr: string, pageCode?: string, onFormSent?: () => void) {
  const { data, screenState, message, load } = useRecord(
    (number) => InstantHelpService.getHelpConfig({ orderNr: number, ...(pageCode && { pageCode }) }),
    orderNr,
  );
  const [answer, setAnswer] = useState<InstantOrderHelpPageData>();
  const [isSending, setSending] = useState(false);
  // A ref changes at once, while isSending changes only with the next render, so this is what
  // stops a second press that comes in between.
  const isBusy = useRef(false);

  const send = async (items: InstantOrderHelpRequest["items"]) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setSending(true);
    try {
      const next = await untilAnswered(() => InstantHelpService.getHelpConfig({ orderNr, pageCode, items }));
      if (!isRecord(next.data)) throw new Error("The answer is no page");
      setAnswer(withoutNulls(next.data));
      onFormSent?.();
    } catch (failure) {
      showGenericError(getDefaultApiError(failure));
    }
    // Reached after success and failure alike, since the catch ends the error. A failed request
    // leaves the answer unset, so the form stays and can be sent again.
    isBusy.current = false;
    setSending(false);
  };
  return {
    page: answer ?? data,
    /** There is no way back to the form. */
    isAnswered: answer !== undefined,
    screenState,
    message,
    reload: () => void load(),
    isSending,
    send,
  };
}
