/*
 * Checks the tracking page through what the customer sees and what the fake server is asked. Time
 * is faked, so settle moves the clock and lets answers arrive, which makes the pace of repeated
 * requests countable. Server replies can be swapped during a test, to play an order that changes
 * or an answer that fails, comes late or gets lost. Screens that the page opens are not rendered;
 * the tests call the callbacks handed to them.
 */
import { act, fireEvent, screen } from "@testing-library/react";
import { Linking } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { later, Refused, type Reply, silence } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import type { OrderTrackingData } from "../OrderData";
import { OrderTrackingDetailsScreen } from "./OrderTrackingDetailsScreen";

/**
 * Shared by the tests below and handed to the page by open, in place of the callbacks of the list
 * of orders.
 */
const onUpdateOrder = vi.fn();
const scrollToCompleted = vi.fn();

beforeEach(() => {
  // Has to come before the page is shown, so that the timers it starts are fake ones.
  vi.useFakeTimers();
  vi.clearAllMocks();
});
afterEach(() => vi.useRealTimers());

/**
 * The smallest order these tests need; they spread it and add what they are about.
 */
const order: OrderTrackingData = { orderNr: "N1", timeline: [{ key: "placed", status: {} }] };
/**
 * The type makes it an express order, and the shipment number is what its map, chat and
 * cancellation are asked for by.
 */
const express: OrderTrackingData = { ...order, shipmentNr: "S1", type: "dartex" };
const open = (answers: Record<string, Reply>) =>
  showScreen(
    OrderTrackingDetailsScreen,
    { orderNumber: "N1", onUpdateOrder, scrollToCompleted },
    { answers },
  );
/**
 * Compares the end of the address, so "order/N1" also counts requests to "track/order/N1".
 */
const count = (asked: readonly string[], end: string) => asked.filter((one) => one.endsWith(end)).length;

test("a pause that no timer can wait for isn't a request without end", async () => {
  // The pause is 3,000,000,000 ms, more than the 2,147,483,647 ms a timer can hold. setTimeout
  // would then fire almost at once, and each answer would lead straight to the next request.
  const { server } = await open({ "order/N1": { ...order, metadata: { pageRefreshSec: 3_000_000 } } });
  await settle(60_000);
  expect(count(server.asked, "order/N1")).toBe(1);
});

test("asks again at the server's pace while somebody looks, and waits for a slow answer", async () => {
  const { server, navigator } = await open({ "order/N1": { ...order, metadata: { pageRefreshSec: 20 } } });
  await settle(41_000);
  // Requests at 0, 20 and 40 seconds.
  expect(count(server.asked, "order/N1")).toBe(3);

  const slow = later();
  server.replies["order/N1"] = slow.reply;
  // The fourth request goes out at about 60 seconds and stays unanswered. Two more would have been
  // due by 101 seconds, but none may start while one is still open.
  await settle(60_000);
  expect(count(server.asked, "order/N1")).toBe(4);
  slow.answer({ ...order, orderNr: "N1", deliveryMessage: "Soon" });
  await settle();

  // Once the screen is covered the clock runs for 100 seconds, five times the pause, without
  // another request.
  act(() => navigator.disappear());
  await settle(100_000);
  expect(count(server.asked, "order/N1")).toBe(4);
});

test("who comes back from another screen or another app sees at once how the order stands", async () => {
  const { server, navigator } = await open({ "order/N1": { ...order, metadata: { pageRefreshSec: 20 } } });
  // Pairs of leaving and coming back: first by a screen on top, then by the app going to the
  // background.
  const ways: [() => void, () => void][] = [
    [navigator.disappear, navigator.appear],
    [sendToBackground, bringToForeground],
  ];
  for (const [leave, comeBack] of ways) {
    act(leave);
    await settle(60_000);
    // Read after the minute away, so the one request allowed below is the one made on return. No
    // further time of the pause has to pass for it.
    const before = server.asked.length;
    act(comeBack);
    await settle();
    expect(server.asked.length).toBe(before + 1);
  }
});

test("follows an express driver on the map, until another screen covers it", async () => {
  const live = { rider: { lat: 250000000, lng: 550000000 }, customer: { lat: 251000000, lng: 551000000 } };
  const { server, navigator } = await open({
    "track/order/N1": { ...express, metadata: { mapRefreshSec: 5 } },
    "live-track/shipment/S1": live,
  });
  expect(screen.getByTestId("MapView")).toBeDefined();
  // From here on the driver's position fails to load. The page must go on asking all the same.
  server.replies["live-track/shipment/S1"] = new Refused("Lost", 500);
  await settle(11_000);
  // Asked at 0, 5 and 10 seconds, the last two refused.
  expect(count(server.asked, "live-track/shipment/S1")).toBe(3);
  act(() => navigator.disappear());
  await settle(60_000);
  expect(count(server.asked, "live-track/shipment/S1")).toBe(3);
});

test("a finished order leads back to the list, but not once the customer has left", async () => {
  // The server says that an order is finished by a refusal whose data names the place to go to.
  const redirect = new Refused("", 302, { data: { redirect_type: "order_list_completed" } });
  const { navigator } = await open({ "order/N1": redirect });
  expect(navigator.pop).toHaveBeenCalledOnce();
  expect(scrollToCompleted).toHaveBeenCalledOnce();

  const late = later();
  const second = await open({ "order/N1": late.reply });
  // The page is gone before its answer comes, so the redirect must not take the customer away from
  // wherever they are now.
  second.unmount();
  late.answer(redirect);
  await settle();
  expect(second.navigator.pop).not.toHaveBeenCalled();
  // Still once: the mock is shared by both openings, and the call counted is that of the first.
  expect(scrollToCompleted).toHaveBeenCalledOnce();
});

test("an order's items are counted without the empty record of the single item that it isn't", async () => {
  const itemGroups = [{ items: [{ title: "Shirt" }, { title: "Shoes" }] }];
  // The empty item must be taken neither as the thing tracked, which would make the heading say
  // one item, nor as a row of its own.
  await open({ "order/N1": { ...order, item: {}, itemGroups } });
  expect(screen.getByRole("heading", { name: "2 items" })).toBeDefined();
  expect(screen.getAllByText(/^Sh/)).toHaveLength(2);
});

test("a wish for the delivery can be changed here as on the order's page", async () => {
  const door = {
    code: "CONTACTLESS_DELIVERY",
    name: "Leave at my door",
    status: "available",
    isChangeable: true,
  };
  const { server } = await open({
    "order/N1": { ...order, shippingPreferences: { delivery: [door], other: null } },
  });
  await press(/^Leave at my door/, "checkbox");
  // The box wasn't ticked, so one press sends the wish as selected.
  expect(server.bodies).toContainEqual({ code: door.code, isSelected: true });
});

test("whom the server has forgotten signs in where the order's page was, or goes back", async () => {
  const forgotten = new Refused("Please sign in to continue.", 401);
  // The customer request is refused too, so the page can't find out that the session is still
  // valid after all.
  const answers = { "order/N1": forgotten, "customer/get": forgotten };
  // The store starts with a customer signed in, which the server contradicts.
  const actions = [CustomerActions.signInSuccess({ id: 1 })];
  const { server, store, navigator } = await showScreen(
    OrderTrackingDetailsScreen,
    { orderNumber: "N1" },
    { answers, actions },
  );
  await settle(50);
  await press("Back");
  expect(navigator.pop).toHaveBeenCalledOnce();
  await press("Sign in");
  expect(navigator.showModal).toHaveBeenCalledOnce();
  server.replies["order/N1"] = order;
  // The same customer as before signs in, so the id in the store doesn't change, and yet the order
  // has to be loaded again.
  await act(async () => void store.dispatch(CustomerActions.signInSuccess({ id: 1 })));
  await settle();
  expect(screen.getByText("N1")).toBeDefined();
});

test.each(["cancel_items", "view_location", "live_chat_dartex"])(
  "what the server refuses is explained and opens nothing: %s",
  async (name) => {
    const openURL = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
    // There is a label and a refusal but no data. The refusal alone has to be enough for a button,
    // or nobody could read the reason.
    const action = { text: "Go on", errorMessage: "Not now" };
    // The location button is drawn just for an order that is collected, so the address needs this
    // type.
    const shippingAddress = { type: "collection", address: "Deira" };
    const { navigator, phone } = await open({
      "order/N1": { ...order, shippingAddress, actions: { [name]: action } },
    });
    await press("Go on");
    expect(screen.getByText("Not now")).toBeDefined();
    // The ways by which the three actions could lead out of the page: a form, a map and a chat.
    for (const way of [navigator.showModal, openURL, phone.freshdeskChat.startChat]) {
      expect(way).not.toHaveBeenCalled();
    }
  },
);

test("an express shipment is cancelled once, for the reason given", async () => {
  const { server, navigator } = await open({
    "track/order/N1": { ...express, actions: { cancel_virtual_shipment: { text: "Cancel shipment" } } },
    "S1/cancellable": { reasons: [{ code: "mind", name: "Changed my mind" }] },
  });
  const button = screen.getByRole("button", { name: "Cancel shipment" });
  // Two presses without a pause, so the second comes while the reasons are still being loaded. It
  // must not ask for them again.
  fireEvent.click(button);
  fireEvent.click(button);
  await settle();
  expect(count(server.asked, "S1/cancellable")).toBe(1);
  const [request] = navigator.showOverlay.mock.calls[0] as [
    { passProps: { onConfirm: (reason: { code: string; comment: string }) => void } },
  ];
  expect(request).toMatchObject({
    screen: "zarn.CancellationReasonsScreen",
    passProps: { reasons: [{ code: "mind" }], isOverlay: true },
  });
  // Plays the reasons screen, which returns the code chosen and the customer's own words. The page
  // sends them under the names reasonCode and customerReason.
  act(() => request.passProps.onConfirm({ code: "mind", comment: "Sorry" }));
  await settle();
  expect(server.bodies).toContainEqual({ reasonCode: "mind", customerReason: "Sorry" });
  expect(screen.getByText("Your shipment is cancelled.")).toBeDefined();
  // The list of orders is told once, so it can show the change too.
  expect(onUpdateOrder).toHaveBeenCalledOnce();
});

test("a failed cancellation keeps the page and says why", async () => {
  const { navigator } = await open({
    "track/order/N1": { ...express, actions: { cancel_virtual_shipment: { text: "Cancel shipment" } } },
    "S1/cancellable": new Refused("Too late"),
  });
  await press("Cancel shipment");
  expect(screen.getByText("Too late")).toBeDefined();
  expect(screen.getByRole("button", { name: "Cancel shipment" })).toBeDefined();
  expect(navigator.showOverlay).not.toHaveBeenCalled();
});

test("after a cancellation whose answer is lost the page shows how the order stands", async () => {
  const button = { cancel_virtual_shipment: { text: "Cancel shipment" } };
  const { server, navigator } = await open({
    "track/order/N1": { ...express, actions: button },
    "S1/cancellable": { reasons: [{ code: "mind", name: "Changed my mind" }] },
    "S1/cancel": silence,
  });
  await press("Cancel shipment");
  const [{ passProps }] = navigator.showOverlay.mock.calls[0] as [
    { passProps: { onConfirm: (reason: { code: string; comment: string }) => void } },
  ];
  // From now on the order comes without its cancel action, as if the cancellation had reached the
  // server. It has to be set before confirming, as the page loads the order again afterwards.
  server.replies["track/order/N1"] = express;
  act(() => passProps.onConfirm({ code: "mind", comment: "" }));
  await settle();
  // Success isn't claimed without an answer; the missing button alone shows that the order was
  // loaded again.
  expect(screen.queryByText("Your shipment is cancelled.")).toBeNull();
  expect(screen.queryByRole("button", { name: "Cancel shipment" })).toBeNull();
});

test("help with an express order is a chat that knows the shipment", async () => {
  const { server, phone } = await open({
    "track/order/N1": { ...express, actions: { live_chat_dartex: { text: "Chat" } } },
    "live-chat/shipment/S1": { priority: "high" },
  });
  await press("Chat");
  // The details of the shipment are fetched on the press, before the chat starts.
  expect(count(server.asked, "live-chat/shipment/S1")).toBe(1);
  // What the server told about the shipment has to reach the chat among the customer's properties.
  expect(phone.freshdeskChat.startChat).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ customUserProps: expect.objectContaining({ priority: "high" }) }),
  );
});

test.each([
  [{ "content-type": "image" }, "showModal", "zarn.ImageGalleryScreen"],
  [{ "content-type": "pdf" }, "push", "zarn.PDFViewerScreen"],
  [undefined, "push", "zarn.PDFViewerScreen"],
] as const)("a proof of delivery with %o opens by its kind", async (actionMetadata, way, name) => {
  const proof = { text: "Proof", data: "https://cdn.example/proof", actionMetadata };
  const { navigator } = await open({ "order/N1": { ...order, actions: { proof_of_delivery: proof } } });
  await press("Proof");
  expect(navigator[way]).toHaveBeenCalledWith(expect.objectContaining({ screen: name }));
});

/**
 * Complete but for the point's own record, which each row below adds. The last row also changes
 * the type, to show that hours alone aren't enough.
 */
const pickupPoint = { type: "collection", collectionType: "pickup_point", address: "Deira" };
test.each([
  ["its hours", { ...pickupPoint, collectionPoint: { hours: "9 to 5" } }, true],
  ["nothing", { ...pickupPoint, collectionPoint: {} }, false],
  ["its hours", { ...pickupPoint, collectionType: "locker", collectionPoint: { hours: "9 to 5" } }, false],
])("a collection point that tells %s (%o)", async (_, shippingAddress, hasDetails) => {
  // The location has a label but neither data nor a refusal, so its button must be missing in all
  // three cases.
  await open({ "order/N1": { ...order, shippingAddress, actions: { view_location: { text: "On a map" } } } });
  expect(screen.queryByRole("button", { name: "Pick-up details" }) !== null).toBe(hasDetails);
  expect(screen.queryByRole("button", { name: "On a map" })).toBeNull();
});
