import { useRef, useState } from "react";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { isRefusal } from "../../api/isRefusal";
import { showGenericError } from "../../api/showGenericError";
import { untilAnswered } from "../../api/untilAnswered";
import { ScreenState } from "../../store/states";
import { isRecord } from "../../utils/isRecord";
import type { CheckoutSessionData, SessionResolution } from "../CheckoutSessionData";
import { resolutionOf } from "../resolutions";
import type { EditSession } from "../SessionEdits";

/** The server's session as the screen shows it, and the one request at a time that may change it. */
export function useCheckoutSession() {
  const [state, setState] = useState<ScreenState>(ScreenState.LOADING);
  const [session, setSession] = useState<CheckoutSessionData>();
  const [resolution, setResolution] = useState<SessionResolution>();
  const [message, setMessage] = useState("");
  /** A second finger finds the first one's request under way. */
  const isBusy = useRef(false);
  /** The server may have made a change whose answer was lost: what is shown isn't sure until it is loaded again. */
  const isUnsure = useRef(false);

  const show = (data: CheckoutSessionData) => {
    if (!isRecord(data)) throw new Error("No session");
    setSession(data);
    isUnsure.current = false;
    setState(ScreenState.SUCCESS);
  };
  /** Without a resolution the server is still asked what there is to settle. */
  const resolve = (next: SessionResolution | undefined) => {
    setResolution(next);
    setState(ScreenState.RESOLUTION);
  };
  const breakDown = (error: unknown) => {
    setMessage(getDefaultApiError(error));
    setState(ScreenState.ERROR);
  };
  const alone = async (waiting: ScreenState, work: () => Promise<void>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setState(waiting);
    try {
      await work();
    } catch (error) {
      // Loading again finds out how far it came.
      breakDown(error);
    } finally {
      isBusy.current = false;
    }
  };
  const edit: EditSession = (request, waiting = ScreenState.RELOADING) =>
    void alone(waiting, async () => {
      try {
        show((await untilAnswered(request)).data);
      } catch (error) {
        isUnsure.current ||= !isRefusal(error);
        const next = resolutionOf(error);
        if (next) return resolve(next);
        if (!session) return breakDown(error);
        setState(ScreenState.SUCCESS);
        showGenericError(getDefaultApiError(error));
      }
    });
  return { state, setState, session, show, resolution, resolve, message, breakDown, alone, edit, isUnsure };
}

export type CheckoutSession = ReturnType<typeof useCheckoutSession>;
