/*
 * Sends a spin request and keeps its outcome as state for the screen. spinNow moves the state to
 * LOADING and then stores the prize or the text of the failure, as long as isHere still holds. A
 * failure that is no refusal also calls onLost.
 */
import { useRef, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { getFailureText } from "../../api/getFailureText";
import { isRefusal } from "../../api/isRefusal";
import { I18n } from "../../i18n/I18n";
import { ScreenState } from "../../store/states";
import { useIsHere } from "../../utils/useIsHere";
import { readWheel } from "../readWheel";
import { SpinTheWheelService } from "../SpinTheWheelService";
import type { SpinData } from "../WheelData";

interface Spin {
  spinData?: SpinData;
  spinState: ScreenState;
  spinError?: string;
}

/**
 * Spends one of the customer's spins. A second press waits for the first to be answered. `onLost` hears of a spin that
 * may have been spent without an answer.
 */
export function useSpin(wheelCode: string | undefined, onLost: () => void) {
  const [spin, setSpin] = useState<Spin>({ spinState: ScreenState.DEFAULT });
  // A ref, because it changes at once. State would show its new value at the next render, and two
  // quick presses could both get through.
  const isAsked = useRef(false);
  const isHere = useIsHere();

  // Keeps the last spinData, so a failure neither moves the landing nor sets off the effect that
  // turns the wheel.
  const fail = (spinError: string) =>
    setSpin((last) => ({ ...last, spinError, spinState: ScreenState.ERROR }));

  const spinNow = async (): Promise<void> => {
    if (!wheelCode) return fail(I18n.t("common_something_went_wrong"));
    if (isAsked.current) return;
    isAsked.current = true;
    AnalyticsZAT.track("stw_spin_now", { wheelCode });
    setSpin((last) => ({ ...last, spinState: ScreenState.LOADING }));
    try {
      const spinData = await readWheel(SpinTheWheelService.spin({ wheelCode }));
      if (!spinData) return;
      if (isHere()) setSpin((last) => ({ ...last, spinData, spinState: ScreenState.SUCCESS }));
    } catch (failure) {
      AnalyticsZAT.track("stw_wheel_spin_error", { msg: (failure as Error).message });
      if (isHere()) {
        fail(getFailureText(failure));
        if (!isRefusal(failure)) onLost();
      }
    }
    isAsked.current = false;
  };
  const forgetError = () => setSpin((last) => ({ ...last, spinState: ScreenState.DEFAULT }));

  return { ...spin, spinNow, forgetError };
}
