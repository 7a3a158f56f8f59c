import { useEffect } from "react";
import { closeModals } from "../../../src/navigation/closeModals";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { storedFlag } from "../../../src/utils/storedFlag";

const wasGuided = storedFlag("@ZarnAppStore:isMoneyGuideSeen");

/** Shows newcomers around, once, when they first see the wallet. */
export function useGuide(navigator: ScreenNavigator): void {
  useEffect(() => {
    let isOver = false;
    const subscription = navigator.onAppear(async () => {
      if (isOver) return;
      isOver = true;
      if (await wasGuided.read()) return;
      void wasGuided.set();
      const onComplete = () => void closeModals();
      void navigator.showModal({ screen: "zarn.MoneyGuideScreen", passProps: { onComplete } });
    });
    return () => subscription.remove();
  }, [navigator]);
}
