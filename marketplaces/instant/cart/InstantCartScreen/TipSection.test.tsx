/*
 * Renders the tip section over a store that already holds a cart, with canned server answers, and
 * checks what is shown and what is sent to `driver-tip/set`. `open` sets this up and returns a
 * reader of the sent bodies, which a test calls after its presses.
 */
import { fireEvent, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { press, settle, show } from "../../../../shell/testing/showScreen";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { InstantCartActions } from "../InstantCartActions";
import type { InstantCartData } from "../InstantCartData";
import { instantBasket } from "../InstantCartService";
import { TipSection } from "./TipSection";

vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
// The basket and the selected marketplace outlive a render, so without this a test would start
// with what the one before it left behind.
afterEach(() => {
  instantBasket.forget();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * The bounds 2 and 200 reach both sides of the narrowing in `useTip`: the least is max(1, 2) = 2
 * from the cart, the most is min(100, 200) = 100 from the hook.
 */
const cart: InstantCartData = {
  count: 1,
  items: [{ sku: "milk", qty: 1 }],
  driverTipTitle: "Thank your rider",
  driverTipOptions: [
    { type: "fixed", text: "AED 5", amount: 5 },
    { type: "custom", text: "Another", amount: 0 },
  ],
  driverTipDetails: { amount: 0, saveDriverTipEnabled: true, saveOptionText: "Next time, too" },
  driverTipMin: 2,
  driverTipMax: 200,
};
/**
 * `text` has to equal that of the option, because a fixed chip counts as chosen by comparing the
 * two.
 */
const fixed = {
  type: "fixed",
  text: "AED 5",
  amount: 5,
  saveDriverTipEnabled: true,
  saveOptionText: "Next time, too",
};

/**
 * `own` replaces fields of the held cart, `answer` is what a change of the tip gets back. `loads`
 * stays 1, so the hook takes over the held cart once, on mounting.
 */
async function open(own: Partial<InstantCartData> = {}, answer: InstantCartData = cart) {
  const held = { ...cart, ...own };
  const { server } = await show(<TipSection navigator={fakeNavigator()} loads={1} />, {
    marketplace: "zarninstant",
    answers: { "driver-tip/set": answer },
    actions: [InstantCartActions.getCartDataSuccess(held)],
  });
  // `bodies` and `asked` are matched by index. The filter runs when the reader is called, so
  // requests made after `open` are included.
  return () => server.bodies.filter((_, index) => server.asked[index]?.endsWith("driver-tip/set"));
}
const type = (value: string) =>
  fireEvent.change(screen.getByLabelText("Your own amount"), { target: { value } });

// Digits of another script become Latin ones, anything that isn't a digit is dropped (so 1.5 turns
// into 15), and the upper bound itself is allowed.
test.each([
  ["٢٥", 25],
  ["1.5", 15],
  ["100", 100],
])("an own tip typed as %s is %i", async (text, driverTip) => {
  const sent = await open();
  await press("Another", "radio");
  type(text);
  await press("Done");
  expect(sent()).toEqual([{ driverTip, saveDriverTip: false }]);
});

// 150 is within the cart's own 200 but above the hook's 100, so the lower of the two limits
// decides.
test.each(["1", "150"])("an own tip of %s is told to be out of bounds, and isn't sent", async (text) => {
  const sent = await open();
  await press("Another", "radio");
  type(text);
  await press("Done");
  expect(screen.getByText("Please choose between 2 and 100.")).toBeDefined();
  expect(sent()).toEqual([]);
});

// The typed 30 never reaches the server: the fixed chip clears it and sends 5. Keeping the tip
// sends 5 again with the flag set, and pressing the chosen chip sends 0.
test("a fixed tip takes the place of an own one, and is taken back by another press", async () => {
  const sent = await open({}, { ...cart, driverTipDetails: fixed });
  await press("Another", "radio");
  type("30");
  await press("AED 5", "radio");
  await settle(20);
  expect(screen.getByRole("radio", { name: "AED 5" }).getAttribute("aria-checked")).toBe("true");
  await press("Next time, too", "checkbox");
  await settle(20);
  await press("AED 5", "radio");
  expect(sent()).toEqual([
    { driverTip: 5, saveDriverTip: false },
    { driverTip: 5, saveDriverTip: true },
    { driverTip: 0, saveDriverTip: false },
  ]);
});

// An amount of 0 is below the least of 2, but it is held with the field closed, and the bounds are
// only told while the field is open.
test("a tip that was taken back is nobody's mistake", async () => {
  await open({ driverTipDetails: { type: "custom", amount: 0 } });
  expect(screen.queryByText(/Please choose between/)).toBeNull();
});

test.each([
  [{}, 0],
  [{ title: "All of it goes to them" }, 1],
])("what is told of tips is %j: there is a way to it", async (tipModal, ways) => {
  await open({ driverTipDetails: { ...fixed, showModalIcon: "https://cdn.example/i.png", tipModal } });
  expect(screen.queryAllByRole("button", { name: /How it works/ })).toHaveLength(ways);
});

test("who pays at the door can't tip here", async () => {
  const sent = await open({ paymentMethodCode: "cod" });
  await press("AED 5", "radio");
  expect(sent()).toEqual([]);
});
