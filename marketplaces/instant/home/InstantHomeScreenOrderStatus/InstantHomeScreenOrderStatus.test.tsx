/*
 * Checks when the order status asks for active orders and what it then shows. One test signs a
 * customer in and follows an order through a press, a refused request, leaving and coming back;
 * the other stays a guest. Timers are faked, so long waits pass at once and the requests can be
 * counted.
 */
import { act, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { Refused } from "../../../../shell/testing/fakeServer";
import { press, settle, show } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { InstantHomeScreenOrderStatus } from "./InstantHomeScreenOrderStatus";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * The null after the order has to be passed over.
 */
const running = {
  orders: [{ orderNr: "Q1", title: "Packing", estimatedDeliveryText: "<b>9 minutes</b>" }, null],
};

test("an order on its way is shown and asked about while somebody looks, and leads to its tracking", async () => {
  const navigator = fakeNavigator();
  const { server } = await show(<InstantHomeScreenOrderStatus navigator={navigator} />, {
    navigator,
    marketplace: "zarninstant",
    answers: { "get-active": running },
    actions: [CustomerActions.signInSuccess({ id: "C1" })],
  });
  const count = () => server.asked.filter((path) => path.endsWith("get-active")).length;
  await press(/Packing/);
  expect(navigator.push).toHaveBeenCalledWith(
    expect.objectContaining({
      screen: "zarn.InstantOrderTrackingScreen",
      passProps: expect.objectContaining({ orderNr: "Q1" }),
    }),
  );
  server.replies["get-active"] = new Refused("Down", 500);
  // The second request falls within this wait. It is refused, and the order known from the first
  // stays on show.
  await settle(8100);
  expect(count()).toBe(2);
  expect(screen.getByText("Packing")).toBeDefined();
  act(() => navigator.disappear());
  await settle(60_000);
  // Counted after the minute away, so that only requests made after the return add to it.
  const before = count();
  server.replies["get-active"] = { orders: [] };
  act(() => navigator.appear());
  await settle(60_000);
  // A whole minute brings just one request: the empty answer ends the asking.
  expect(count()).toBe(before + 1);
  expect(screen.queryByText("Packing")).toBeNull();
});

test("a guest has no orders, and nobody is asked", async () => {
  const { server } = await show(<InstantHomeScreenOrderStatus navigator={fakeNavigator()} />, {
    marketplace: "zarninstant",
    answers: { "get-active": running },
  });
  // Longer than the 8.1 seconds that brought a second request above, so repeated asking would show
  // here too.
  await settle(20_000);
  expect(server.asked).toEqual([]);
});
