/*
 * Keeps the won reward in state and polls the server for its final form. The next question is
 * timed only after the last one was answered or failed, so two never overlap. Without a spin code
 * nothing is asked.
 */
import { useEffect, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { isFinal } from "../isFinal";
import { readWheel } from "../readWheel";
import { SpinTheWheelService } from "../SpinTheWheelService";
import type { WheelReward } from "../WheelData";

const PAUSE = 5000;

/** A reward as it was won. The server is asked until it is ready. */
export function useReward(won?: WheelReward | null): WheelReward | undefined {
  const [data, setData] = useState(won ?? undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what was won stays the same
  useEffect(() => {
    const spinCode = won?.spinCode;
    if (!spinCode) return undefined;
    let held: WheelReward = won;
    let isClosed = false;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const handleStatus = (reward: WheelReward) => {
      clearTimeout(timer);
      if (isFinal(reward)) {
        // Merged, so a title won with the spin survives an answer that brings only a status and a
        // code.
        held = { ...held, ...reward };
        setData(held);
      } else {
        timer = setTimeout(() => void fetchData(), PAUSE);
      }
    };
    const fetchData = async () => {
      const asked = held;
      try {
        const reward = await readWheel(SpinTheWheelService.getSpinReward({ spinCode }));
        if (reward && !isClosed) handleStatus(reward);
      } catch (failure) {
        if (isClosed) return;
        AnalyticsZAT.track("stw_result_polling_error", { msg: (failure as Error).message });
        // Passing the unchanged reward back makes a failure wait out the same pause.
        handleStatus(asked);
      }
    };
    void fetchData();
    return () => {
      // The flag stops an answer still on its way; clearing the timer stops a question not yet
      // asked.
      isClosed = true;
      clearTimeout(timer);
    };
  }, []);

  return data;
}
