/*
 * Checks that the resolution screen reports one outcome however it is left, that it draws what it
 * is given, and that it can be left when the server offers no options. The tests open it through
 * `open`, whose mocked dismissModal also fires the disappear event, because the screen learns of a
 * cancel from that event.
 */
import { screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { press, showScreen } from "../../../../shell/testing/showScreen";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import {
  GroceryCartResolutionScreen,
  type GroceryCartResolutionScreenProps,
} from "./GroceryCartResolutionScreen";

afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * One code is in lower case and the other in upper case, so finding both buttons shows that the
 * lookup ignores case.
 */
const goOn = { code: "continue", value: "Go on", token: 7 };
const stay = { code: "CANCEL", value: "Stay" };

const open = async (props: Partial<GroceryCartResolutionScreenProps> = {}) => {
  const [onContinue, onCancel] = [vi.fn(), vi.fn()];
  const { navigator } = await showScreen(
    GroceryCartResolutionScreen,
    { resolutionActions: [stay, goOn], onContinue, onCancel, ...props },
    { marketplace: "daily" },
  );
  navigator.dismissModal.mockImplementation(async () => navigator.disappear());
  return { navigator, onContinue, onCancel };
};

test.each([
  ["Go on", [[goOn]], 0],
  ["Stay", [], 1],
  ["Cancel", [], 1],
])("%s is told once, and nothing else", async (name, continued, cancelled) => {
  const { navigator, onContinue, onCancel } = await open();
  await press(name);
  // Another disappear after the press must not add a call to either callback.
  navigator.disappear();
  expect(onContinue.mock.calls).toEqual(continued);
  expect(onCancel).toHaveBeenCalledTimes(cancelled);
});

test("it says what the server says, and no more", async () => {
  const slot = { name: "5 – 7", isAutoCheckout: true };
  await open({
    title: "<b>Late</b>",
    newSlot: slot,
    items: [{ pskuCode: "a", qty: 3, oosQty: 2, title: "Milk" }],
  });
  // No current slot is passed, yet its heading "Your time now" is drawn; x2 comes from oosQty, not
  // from qty 3.
  for (const text of ["Late", "Good morning time", "Your time now", "What this affects (1)", "Milk", "x2"])
    expect(screen.getByText(text)).toBeTruthy();
});

test("without options there is only the way out", async () => {
  await open({ resolutionActions: null, items: null });
  expect(screen.getAllByRole("button").map((button) => button.textContent)).toEqual(["Cancel"]);
});
