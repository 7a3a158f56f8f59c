/*
 * Tests the sheet that cancels an order against a fake server, whose replies each test sets. The
 * clock is fake as well, so waiting is done by `settle`. Between them the tests cover a double
 * press, a change of reason, a refusal and a lost answer.
 */
import { screen } from "@testing-library/react";
import { Alert } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { later, Refused, silence } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { InstantCancelOrderScreen } from "./InstantCancelOrderScreen";

const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
beforeEach(() => {
  vi.useFakeTimers();
  alert.mockClear();
});
// The marketplace is shared by whatever runs in this module's process, and the sheet is shown in
// "zarninstant": it is put back after each test.
afterEach(() => {
  vi.useRealTimers();
  Marketplace._selectedMarketplace = "zarn";
});

async function open(reply: unknown) {
  const onCancelOrderSuccess = vi.fn();
  const cancelationReasons = [
    { code: "late", desc: "Too late" },
    { code: "wrong", desc: "By mistake" },
  ];
  const shown = await showScreen(
    InstantCancelOrderScreen,
    { orderNr: "Q1", cancelationReasons, onCancelOrderSuccess },
    { marketplace: "zarninstant", answers: { "order/cancel": reply } },
  );
  return { ...shown, onCancelOrderSuccess };
}
const confirm = () => press("Cancel the order");

test("an order is taken back once, and for the last reason that was chosen", async () => {
  const slow = later();
  const { server, navigator, onCancelOrderSuccess } = await open(slow.reply);
  await confirm();
  // No reason is chosen yet, so this press must send nothing.
  expect(server.bodies).toEqual([]);
  await press("Too late", "radio");
  await press("By mistake", "radio");
  expect(screen.getAllByRole("radio", { checked: true })).toHaveLength(1);
  // The first answer is still held back, so the second press falls into a running request and must
  // not add another.
  await confirm();
  await confirm();
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  slow.answer({});
  await settle(1000);
  expect(server.bodies).toEqual([{ orderNr: "Q1", reasonCode: "wrong" }]);
  expect(onCancelOrderSuccess).toHaveBeenCalledOnce();
  expect(navigator.dismissOverlay).toHaveBeenCalledOnce();
});

test("a refusal is told, and the customer can try again; an answer that got lost is asked for again", async () => {
  const { server, navigator, onCancelOrderSuccess } = await open(new Refused("On its way", 409));
  await press("Too late", "radio");
  await confirm();
  await settle(1000);
  expect(alert).toHaveBeenCalledOnce();
  expect(navigator.dismissOverlay).not.toHaveBeenCalled();
  expect(screen.getByRole("radio", { checked: true }).textContent).toBe("Too late");
  // Each request takes the next reply: the first gets silence, its repeat an empty success.
  const answers = [silence, {}];
  server.replies["order/cancel"] = () => answers.shift();
  await confirm();
  // The refused request, the one without an answer, and its repeat.
  expect(server.bodies).toHaveLength(3);
  expect(onCancelOrderSuccess).toHaveBeenCalledOnce();
  // Still the one alert of the refusal: a lost answer isn't shown as an error.
  expect(alert).toHaveBeenCalledOnce();
});
