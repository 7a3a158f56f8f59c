/*
 * Loads the help content for an order when the screen mounts and again when the order changes, and
 * offers the same load for a retry. setScreenState is handed out too, so that a failure elsewhere
 * on the screen can use the same error view.
 */
import { useCallback, useEffect, useState } from "react";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import { ScreenState } from "../../../../src/store/states";
import { isRecord } from "../../../../src/utils/isRecord";
import { useNewest } from "../../../../src/utils/useNewest";
import { GroceryComplaintService } from "../../complaints/GroceryComplaintService";
import type { GroceryHelpCenterContent } from "../GroceryHelpCenterContent";

/** The help that the server has for an order. A failure is told at once, and leaves a way to try again. */
export function useHelpCenter(orderNr: string) {
  const begin = useNewest();
  const [screenState, setScreenState] = useState<ScreenState>(ScreenState.SUCCESS);
  const [helpContent, setHelpContent] = useState<GroceryHelpCenterContent>();
  const load = useCallback(async () => {
    // If a second load starts before the first has answered, the first one's answer or failure is
    // dropped at the checks below.
    const isNewest = begin();
    setScreenState(ScreenState.RELOADING);
    try {
      const { data } = await GroceryComplaintService.getOrderComplaintContent(orderNr);
      if (!isNewest()) return;
      // Thrown into the catch below, so an unusable answer is treated like a failed request.
      if (!isRecord(data)) throw new Error("The answer is no record");
      setHelpContent(data);
      setScreenState(ScreenState.SUCCESS);
    } catch (failure) {
      if (!isNewest()) return;
      // helpContent isn't cleared, so the title from an earlier load stays in the header.
      setScreenState(ScreenState.ERROR);
      showGenericError(getDefaultApiError(failure));
    }
  }, [begin, orderNr]);
  useEffect(() => void load(), [load]);
  return { screenState, setScreenState, helpContent, load };
}
