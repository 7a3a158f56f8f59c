/*
 * Checks the tracking of an order in two ways: prepareModules directly, by a table of statuses,
 * and the whole screen against a fake server. The screen tests run on fake timers, open the screen
 * through `open`, change the server's replies and let time pass with `settle`. They then count
 * requests or look at what is displayed.
 */
import { act, cleanup, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { Refused } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import HTTrackOrderScreen from "./HTTrackOrderScreen";
import { prepareModules } from "./prepareModules";

beforeEach(() => void vi.useFakeTimers());
// Unmounting the screen keeps its repeated requests from reaching into the next test.
afterEach(() => {
  vi.useRealTimers();
  cleanup();
});

const message = ["header", "orderStatusSubMsg"];
const waiting = { orderStatusCode: "pending_cx_approval" };
const dropship = { deliveryTypeCode: "dropship" };

// Columns are tracking status, order fields, rider and expected parts. The "delivering" row with
// `waiting` shows that a pending approval matters only while preparing, and the empty rider name
// counts as no rider.
test.each([
  ["placed", dropship, {}, ["dropshipBanner", ...message, "actions"]],
  ["preparing", { ...waiting, ...dropship }, {}, ["reviewChanges", "dropshipBanner", ...message, "actions"]],
  ["delivering", waiting, { name: "Omar" }, [...message, "deliveryAssociate", "actions"]],
  ["delivering", {}, { name: "" }, [...message, "actions"]],
  ["delivered", dropship, { name: "Omar" }, ["dropshipBanner", ...message]],
  ["canceled", { ...waiting, ...dropship }, {}, message],
  [undefined, waiting, {}, []],
])("an order that is %s shows what belongs to it", (status, order, rider, modules) => {
  expect(prepareModules({ orderNr: "HT1", ...order }, { status, rider })).toEqual(modules);
});

const order = {
  orderNr: "HT1",
  orderRef: "1",
  orderStatusCode: "approved",
  orderTotal: 45.5,
  storeInfo: { name: "Noor" },
};

/**
 * Answers passed in replace the defaults of the same path, as they are spread last. `count` tells
 * how many requests so far had a path with the given ending.
 */
async function open(answers = {}) {
  const shown = await showScreen(
    HTTrackOrderScreen,
    { orderNr: "HT1" },
    {
      marketplace: "rerududire",
      answers: {
        "order/details": { data: order },
        "tracking/HT1": { data: { status: "preparing" } },
        ...answers,
      },
    },
  );
  const { asked } = shown.server;
  return { ...shown, count: (name: string) => asked.filter((path) => path.endsWith(name)).length };
}

test("an order is asked about every five seconds while somebody looks, until it has come", async () => {
  const { count, server, navigator } = await open();
  expect([count("details"), count("HT1")]).toEqual([1, 1]);
  await settle(5000);
  expect([count("details"), count("HT1")]).toEqual([2, 2]);
  // Thirty seconds would be six rounds at this pace, so an unchanged count proves that a hidden
  // screen asks nothing. The same is then shown for an app in the background.
  act(() => navigator.disappear());
  await settle(30_000);
  expect(count("HT1")).toBe(2);
  act(() => navigator.appear());
  await act(async () => sendToBackground());
  await settle(30_000);
  expect(count("HT1")).toBe(2);
  // Both replies must say so, because following ends when the tracking status and the order
  // details agree that it is over.
  server.replies["tracking/HT1"] = { data: { status: "delivered" } };
  server.replies["order/details"] = { data: { ...order, orderStatusCode: "delivered" } };
  await act(async () => bringToForeground());
  expect(screen.getByText(/Order delivered/)).toBeDefined();
  await settle(30_000);
  // The third request is the one made on return to the foreground; none follows it.
  expect(count("HT1")).toBe(3);
});

test("a failure is told once while it can be read, and what was shown stays", async () => {
  const { server, navigator } = await open();
  // Both requests fail in several rounds, yet one overlay is expected for all of them.
  server.replies["tracking/HT1"] = new Refused("Not now");
  server.replies["order/details"] = new Refused("Nor this");
  await settle(20_000);
  expect(navigator.showOverlay).toHaveBeenCalledTimes(1);
  const [{ passProps }] = navigator.showOverlay.mock.calls[0] as never as [
    { passProps: { onGone: () => void } },
  ];
  // Even after the message has gone, continued failures must not bring up another.
  passProps.onGone();
  await settle(20_000);
  expect(navigator.showOverlay).toHaveBeenCalledTimes(1);
  expect(screen.getByText(/Preparing your order/)).toBeDefined();
  expect(screen.getByText(/AED 45.5/)).toBeDefined();
});

test("closing leads home, whatever the tracking was opened from", async () => {
  const { navigator, phone } = await open();
  await press("Close");
  // The order matters: the stack below goes back to its root before the modal is dismissed.
  expect(phone.navigation.popToRoot).toHaveBeenCalledBefore(navigator.dismissModal);
});
