/*
 * Runs the whole order page against a fake server and fake timers, and checks what the customer
 * reads and what is asked of the server. `open` mounts the page with a delivered order, over which
 * a test lays its own fields, and returns the fakes with a counter of order requests. Tests change
 * `server.replies` between steps to steer the next answer, and `settle` moves the clock on. Many
 * expectations read the joined text of the document, so they also fix the order of the parts.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../../../shell/react-native/AppState";
import { later, Refused, type Reply } from "../../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import type { FoodOrderDetailsData } from "../FoodOrderDetailsData";
import { FoodMyOrderDetailsScreen, type FoodMyOrderDetailsScreenProps } from "./FoodMyOrderDetailsScreen";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);

beforeEach(() => {
  // Must come before the page is mounted, so that its polling runs on fake timers that `settle`
  // can move.
  vi.useFakeTimers();
  track.mockClear();
});
afterEach(() => vi.useRealTimers());

const order: FoodOrderDetailsData = {
  orderNr: "F1",
  orderRef: "R1",
  orderStatusCode: "delivered",
  createdAt: "2026-05-04T18:05:00",
  outletInfo: { outletCode: "wok", name: "Wok Avenue" },
  addressCode: "A1",
  addressVersion: 2,
};

/**
 * `data` is laid over the base order field by field, so an explicit undefined takes a field away,
 * as in the row without a reference. The address list is empty unless a test gives another reply.
 */
async function open(
  data: Partial<FoodOrderDetailsData> = {},
  { address = { data: [] }, ...props }: Partial<FoodMyOrderDetailsScreenProps> & { address?: Reply } = {},
) {
  const answers = {
    "order/details": { data: { ...order, ...data } },
    "addresses/A1/2": address,
    "priority-info/F1": { data: { isLoyalCustomer: true } },
  };
  const shown = await showScreen(FoodMyOrderDetailsScreen, { orderNumber: "F1", ...props }, { answers });
  const count = () => shown.server.asked.filter((one) => one.endsWith("order/details")).length;
  return { ...shown, count };
}
const comeBack = async () => {
  act(sendToBackground);
  act(bringToForeground);
  await settle();
};
const page = () => document.body.textContent ?? "";

test("an order is asked for again until it has come to its end, and then whenever the customer comes back", async () => {
  const { server, count, unmount } = await open({ orderStatusCode: "accepted" });
  const cooking = server.replies["order/details"];
  const slow = later();
  // From here the order's answer is held back, so both returns to the foreground happen while a
  // request is still open.
  server.replies["order/details"] = slow.reply;
  await comeBack();
  await comeBack();
  server.replies["order/details"] = cooking;
  slow.answer(cooking);
  await settle(4000);
  // Counts the requests since the opening, the first included. Overlapping returns must not leave
  // several polling loops behind, or the total would be higher.
  expect(count()).toBe(4);
  act(sendToBackground);
  await settle(60_000);
  expect(count()).toBe(4);
  server.replies["order/details"] = { data: order };
  act(bringToForeground);
  await settle(60_000);
  // The return brings a delivered order, so the minute after it adds no request; a further return
  // still adds one.
  expect(count()).toBe(5);
  await comeBack();
  expect(count()).toBe(6);
  unmount();
  await comeBack();
  expect(count()).toBe(6);
});

test("a failure takes the page's place until the customer tries again", async () => {
  const { server, count } = await open({ orderStatusCode: "accepted" });
  // An answer without an order counts as a failure, just like a refused request.
  server.replies["order/details"] = { data: null };
  await settle(4000);
  expect(page()).not.toContain("Wok Avenue");
  await settle(60_000);
  // These are the opening and the one failed poll: a failure ends the polling until the button is
  // pressed.
  expect(count()).toBe(2);
  server.replies["order/details"] = { data: order };
  await press("Try again");
  expect(page()).toContain("Wok Avenue");
});

test("help is offered once there is an order, and told who asks, also where a later question fails", async () => {
  const { navigator, phone, server } = await open({ orderStatusCode: "accepted", isVipCustomer: true });
  await settle(4000);
  server.replies["order/details"] = new Refused("Oops", 500);
  await settle(4000);
  expect(page()).toContain("Oops");
  // Once, although the page has by then loaded, polled and failed: later answers must not set the
  // button anew.
  expect(phone.navigation.mergeOptions).toHaveBeenCalledOnce();
  const [, options] = phone.navigation.mergeOptions.mock.calls[0] ?? [];
  const passProps = expect.objectContaining({ text: "Need help?" });
  const button = { id: "zarn.HeaderButton", component: { name: "zarn.HeaderButton", passProps } };
  expect(options).toEqual({ topBar: { rightButtons: [button] } });
  // The button lives in the navigation bar, outside the mounted page, so its handler is taken from
  // the options.
  const { onPress } = (options?.topBar?.rightButtons?.[0]?.component?.passProps ?? {}) as {
    onPress?: () => void;
  };
  onPress?.();
  expect(navigator.push).toHaveBeenCalledWith({
    screen: "zarn.FoodOrderHelp",
    passProps: { orderNumber: "F1", isVip: true, isAlpha: true },
  });
  const event = { oid: "F1", stat: "accepted", ont: true, screen: "OrderDetails" };
  expect(track).toHaveBeenCalledWith("need_help_clicked", event);
});

test("dishes show their options, notes and prices", async () => {
  await open({
    items: [
      {
        itemCode: "rice",
        qty: 3,
        price: 10,
        modifiers: { size: { a: 1, b: 2 }, none: {} },
        notes: "No salt",
      },
      { itemCode: "tea", qty: 2, price: 4 },
    ],
    menuInfo: {
      items: [
        { itemCode: "rice", name: "Rice", discountPrice: 8 },
        { itemCode: "tea", name: "Tea" },
        { itemCode: "a", name: "Egg" },
        { itemCode: "b", name: "Peas" },
      ],
    },
  });
  // Five units are 3 rice and 2 tea. Rice costs its menu discount price, 3 × 8 = 24.00, not the
  // ordered 10; tea has no discount, so 2 × 4 = 8.00. A modifier count of 1 shows the bare name, a
  // count of 2 shows as "2x Peas", and the empty group adds nothing.
  expect(page()).toMatch(/Your order5 items3 xRiceEgg, 2x PeasNo salt\D*24\.00\s*2 xTea\D*8\.00/);
  // The header counts lines, not units: rice and tea make 2.
  expect(page()).toContain(". 2 dishes .");
});

const slot = { scheduleAt: "2026-05-04T19:00:00", schedulingSlotSize: 30 };
// The last value says whether the text is to be found. Rows that name no status are delivered
// orders, so "scheduled once" has a slot but shows none, and the plain row is rateable though it
// has no rating.
test.each<[string, Partial<FoodOrderDetailsData>, string, boolean]>([
  ["delivered", {}, "How was the food?", true],
  ["delivered but not to be rated", { rating: { isRateable: false } }, "How was the food?", false],
  ["on its way", { orderStatusCode: "picked_up" }, "How was the food?", false],
  ["without a reference", { orderRef: undefined }, "Order no.", false],
  ["scheduled", { orderStatusCode: "scheduled", ...slot }, "04 May 2026\n07:00 - 07:30 PM", true],
  [
    "scheduled for who knows when",
    { orderStatusCode: "scheduled", scheduleAt: slot.scheduleAt },
    "Scheduled for",
    false,
  ],
  ["scheduled once", slot, "Scheduled for", false],
  ["collected", { deliveryType: "self_pickup" }, "Delivery address", false],
  ["refused", { failedErrorMsg: "Too busy" }, "Too busy", true],
  [
    "with a wish",
    { deliveryPreferenceInfo: [{ name: "Ring" }, { name: "Door", choice: true }] },
    "Delivery optionsDoor",
    true,
  ],
  ["without wishes", { deliveryPreferenceInfo: [{ name: "Ring" }], notes: "" }, "Delivery options", false],
])("an order %s: %o shows %j: %s", async (_, data, text, isShown) => {
  await open(data);
  expect(page().includes(text)).toBe(isShown);
});

const home = {
  address_label: "HOME",
  street_address: "Palm Street 1",
  area: "Marina",
  city_name: "Dubai",
  country_name: "UAE",
};
test.each<[string, Reply, string, boolean]>([
  ["a known address", { data: [home] }, "Home - Palm Street 1", true],
  ["no address", { data: [] }, "", false],
  ["a lost address", new Refused("Gone", 404), "Address not found", false],
])("of %s the street shows, and the rest on a press", async (_, address, line, canOpen) => {
  await open({}, { address });
  expect(page()).toContain(`Delivery address${line}`);
  // Found by its accessible label, as the visible text is only a plus or minus sign.
  const toggle = screen.queryByRole("button", { name: "Delivery address" });
  expect(toggle !== null).toBe(canOpen);
  if (toggle) fireEvent.click(toggle);
  expect(page().includes("Palm Street 1, Marina, Dubai, UAE")).toBe(canOpen);
});

test("a new rating shows at once, here and where the customer came from, also where the answer names no order", async () => {
  const onSubmitFeedback = vi.fn();
  // The answer's number is null, yet the rating request must carry F1, the number the page was
  // opened with.
  const { navigator } = await open({ orderNr: null as never }, { onSubmitFeedback });
  fireEvent.click(screen.getByRole("button", { name: "4 of 5 stars" }));
  const [request] = navigator.showModal.mock.calls[0] as [
    { passProps: { onSubmitFeedback: (rating: object) => void } },
  ];
  expect(request.passProps).toMatchObject({
    orderNr: "F1",
    mode: "food",
    selectedRating: 4,
    outletName: "Wok Avenue",
  });
  const rating = { foodRating: 4, isRateable: false };
  act(() => request.passProps.onSubmitFeedback(rating));
  expect(onSubmitFeedback).toHaveBeenCalledWith(rating);
  expect(page()).not.toContain("How was the food?");
});
