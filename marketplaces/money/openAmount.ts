/*
 * Pushes the amount screen that fits a send or a request and hands it a shallow copy of the
 * recipient; a top-up goes nowhere.
 */
import { oneAtATime } from "../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";
import { type MoneyIntent, MoneyIntents } from "./MoneyConstants";
import type { MoneyRecipient } from "./MoneyData";

const screens = {
  [MoneyIntents.SEND]: "zarn.MoneySendAmountSelectionScreen",
  [MoneyIntents.REQUEST]: "zarn.MoneyRequestAmountSelectionScreen",
} as const;

/** From somebody who was found to how much it is to be. */
export function openAmount(navigator: ScreenNavigator, intent: MoneyIntent, recipient: MoneyRecipient): void {
  // `screens` has no entry for a top-up, so the lookup below relies on this return.
  if (intent === MoneyIntents.TOP_UP) return;
  void oneAtATime(navigator).push({ screen: screens[intent], passProps: { recipient: { ...recipient } } });
}
