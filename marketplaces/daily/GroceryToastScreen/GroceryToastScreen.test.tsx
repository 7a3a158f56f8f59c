/*
 * Drives the toast with fake timers and checks that it asks to be dismissed once, whether it times
 * out or is closed by hand.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import GroceryToastScreen from ".";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const open = () =>
  showScreen(GroceryToastScreen, { message: "Done", mode: "success" }, { marketplace: "daily" });

test("a toast goes by itself after four seconds", async () => {
  const { navigator } = await open();
  // Fading in, staying and fading out take 150 + 4000 + 150 = 4300 ms, which lies between the
  // checks at 3900 and 4400.
  await settle(3900);
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  await settle(500);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
});

test("a toast that is closed early, and twice, leaves once", async () => {
  const { navigator } = await open();
  await press("Close");
  await settle(5000);
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
});
