import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused, silence } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { rootReducer } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { CurrentScreen } from "../../navigation/useVisibleEffect";
import { appStore } from "../../store/appStore";
import type { OrderTrackingData } from "../OrderData";
import { OrderTrackingDetailsScreen } from "./OrderTrackingDetailsScreen";

let phone: ReturnType<typeof fakePlatform>;
const onUpdateOrder = vi.fn();
const scrollToCompleted = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  phone = fakePlatform();
  providePlatform(phone);
  I18n.configure(...texts);
});
afterEach(() => vi.useRealTimers());

const order: OrderTrackingData = { orderNr: "N1", timeline: [{ key: "placed", status: {} }] };
const express: OrderTrackingData = { ...order, shipmentNr: "S1", type: "dartex" };
const settle = (time = 0) => act(() => vi.advanceTimersByTimeAsync(time));

async function open() {
  const navigator = fakeNavigator();
  const store = legacy_createStore(rootReducer);
  appStore.set(store);
  const view = render(
    <Provider store={store}>
      <CurrentScreen value={navigator}>
        <OrderTrackingDetailsScreen
          componentId="tracking"
          navigator={navigator}
          orderNumber="N1"
          onUpdateOrder={onUpdateOrder}
          scrollToCompleted={scrollToCompleted}
        />
      </CurrentScreen>
    </Provider>,
  );
  await settle();
  return { ...view, navigator };
}
const press = async (name: string) => {
  fireEvent.click(screen.getByRole("button", { name }));
  await settle();
};
const count = (asked: readonly string[], end: string) => asked.filter((one) => one.endsWith(end)).length;

test("asks again at the server's pace while somebody looks, and waits for a slow answer", async () => {
  const server = fakeServer({ "order/N1": { ...order, metadata: { pageRefreshSec: 20 } } });
  const { navigator } = await open();
  await settle(41_000);
  expect(count(server.asked, "order/N1")).toBe(3);

  const slow = later();
  server.replies["order/N1"] = slow.reply;
  await settle(60_000);
  expect(count(server.asked, "order/N1")).toBe(4);
  slow.answer({ ...order, orderNr: "N1", deliveryMessage: "Soon" });
  await settle();

  act(() => navigator.disappear());
  await settle(100_000);
  expect(count(server.asked, "order/N1")).toBe(4);
});

test("who comes back from another screen or another app sees at once how the order stands", async () => {
  const server = fakeServer({ "order/N1": { ...order, metadata: { pageRefreshSec: 20 } } });
  const { navigator } = await open();
  const ways: [() => void, () => void][] = [
    [navigator.disappear, navigator.appear],
    [sendToBackground, bringToForeground],
  ];
  for (const [leave, comeBack] of ways) {
    act(leave);
    await settle(60_000);
    const before = server.asked.length;
    act(comeBack);
    await settle();
    expect(server.asked.length).toBe(before + 1);
  }
});

test("follows an express driver on the map, until another screen covers it", async () => {
  const live = { rider: { lat: 250000000, lng: 550000000 }, customer: { lat: 251000000, lng: 551000000 } };
  const server = fakeServer({
    "track/order/N1": { ...express, metadata: { mapRefreshSec: 5 } },
    "live-track/shipment/S1": live,
  });
  const { navigator } = await open();
  expect(screen.getByTestId("MapView")).toBeDefined();
  server.replies["live-track/shipment/S1"] = new Refused("Lost", 500);
  await settle(11_000);
  expect(count(server.asked, "live-track/shipment/S1")).toBe(3);
  act(() => navigator.disappear());
  await settle(60_000);
  expect(count(server.asked, "live-track/shipment/S1")).toBe(3);
});

test("a finished order leads back to the list, but not once the customer has left", async () => {
  const redirect = new Refused("", 302, { data: { redirect_type: "order_list_completed" } });
  fakeServer({ "order/N1": redirect });
  const { navigator } = await open();
  expect(navigator.pop).toHaveBeenCalledOnce();
  expect(scrollToCompleted).toHaveBeenCalledOnce();

  const late = later();
  fakeServer({ "order/N1": late.reply });
  const second = await open();
  second.unmount();
  late.answer(redirect);
  await settle();
  expect(second.navigator.pop).not.toHaveBeenCalled();
  expect(scrollToCompleted).toHaveBeenCalledOnce();
});

test("what the server refuses is explained and opens nothing", async () => {
  fakeServer({
    "order/N1": {
      ...order,
      actions: { cancel_items: { text: "Cancel items", errorMessage: "Already on its way" } },
    },
  });
  const { navigator } = await open();
  await press("Cancel items");
  expect(screen.getByText("Already on its way")).toBeDefined();
  expect(navigator.showModal).not.toHaveBeenCalled();
});

test("an express shipment is cancelled once, for the reason given", async () => {
  const server = fakeServer({
    "track/order/N1": { ...express, actions: { cancel_virtual_shipment: { text: "Cancel shipment" } } },
    "S1/cancellable": { reasons: [{ code: "mind", name: "Changed my mind" }] },
  });
  const { navigator } = await open();
  const button = screen.getByRole("button", { name: "Cancel shipment" });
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
  act(() => request.passProps.onConfirm({ code: "mind", comment: "Sorry" }));
  await settle();
  expect(server.bodies).toContainEqual({ reasonCode: "mind", customerReason: "Sorry" });
  expect(screen.getByText("Your shipment is cancelled.")).toBeDefined();
  expect(onUpdateOrder).toHaveBeenCalledOnce();
});

test("a failed cancellation keeps the page and says why", async () => {
  fakeServer({
    "track/order/N1": { ...express, actions: { cancel_virtual_shipment: { text: "Cancel shipment" } } },
    "S1/cancellable": new Refused("Too late"),
  });
  const { navigator } = await open();
  await press("Cancel shipment");
  expect(screen.getByText("Too late")).toBeDefined();
  expect(screen.getByRole("button", { name: "Cancel shipment" })).toBeDefined();
  expect(navigator.showOverlay).not.toHaveBeenCalled();
});

test("after a cancellation whose answer is lost the page shows how the order stands", async () => {
  const button = { cancel_virtual_shipment: { text: "Cancel shipment" } };
  const server = fakeServer({
    "track/order/N1": { ...express, actions: button },
    "S1/cancellable": { reasons: [{ code: "mind", name: "Changed my mind" }] },
    "S1/cancel": silence,
  });
  const { navigator } = await open();
  await press("Cancel shipment");
  const [{ passProps }] = navigator.showOverlay.mock.calls[0] as [
    { passProps: { onConfirm: (reason: { code: string; comment: string }) => void } },
  ];
  server.replies["track/order/N1"] = express;
  act(() => passProps.onConfirm({ code: "mind", comment: "" }));
  await settle();
  expect(screen.queryByText("Your shipment is cancelled.")).toBeNull();
  expect(screen.queryByRole("button", { name: "Cancel shipment" })).toBeNull();
});

test("help with an express order is a chat that knows the shipment", async () => {
  const server = fakeServer({
    "track/order/N1": { ...express, actions: { live_chat_dartex: { text: "Chat" } } },
    "live-chat/shipment/S1": { priority: "high" },
  });
  await open();
  await press("Chat");
  expect(count(server.asked, "live-chat/shipment/S1")).toBe(1);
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
  fakeServer({ "order/N1": { ...order, actions: { proof_of_delivery: proof } } });
  const { navigator } = await open();
  await press("Proof");
  expect(navigator[way]).toHaveBeenCalledWith(expect.objectContaining({ screen: name }));
});

const pickupPoint = { type: "collection", collectionType: "pickup_point", address: "Deira" };
test.each([
  ["its hours", { ...pickupPoint, collectionPoint: { hours: "9 to 5" } }, true],
  ["nothing", { ...pickupPoint, collectionPoint: {} }, false],
  ["its hours", { ...pickupPoint, collectionType: "locker", collectionPoint: { hours: "9 to 5" } }, false],
])("a collection point that tells %s (%o)", async (_, shippingAddress, hasDetails) => {
  fakeServer({ "order/N1": { ...order, shippingAddress, actions: { view_location: { text: "On a map" } } } });
  await open();
  expect(screen.queryByRole("button", { name: "Pick-up details" }) !== null).toBe(hasDetails);
  expect(screen.queryByRole("button", { name: "On a map" })).toBeNull();
});
