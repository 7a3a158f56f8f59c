import { useEffect } from "react";
import { closeModals } from "../../../src/navigation/closeModals";
import { onceInFront } from "../../../src/navigation/onceInFront";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { storedFlag } from "../../../src/utils/storedFlag";

const wasGuided = storedFlag("@ZarnAppStore:isMoneyGuideSeen");

async function guide(navigator: ScreenNavigator): Promise<void> {
  if (await wasGuided.read()) return;
  const onComplete = () => void closeModals();
  onceInFront(navigator, () => {
    navigator.showModal({ screen: "zarn.MoneyGuideScreen", passProps: { onComplete } }).then(
      () => void wasGuided.set(),
      // Another visit will show it.
      () => undefined,
    );
  });
}

/** Shows newcomers around, once, when they first see the wallet and nothing that a link has opened. */
export function useGuide(navigator: ScreenNavigator): void {
  useEffect(() => void guide(navigator), [navigator]);
}
