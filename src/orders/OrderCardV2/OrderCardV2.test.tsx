/*
 * Tests the order card from the outside: it is rendered with a real store and a fake navigator,
 * its buttons are pressed by name, and the navigator calls, opened addresses and tracked events
 * are compared. Nearly everything runs through two helpers, show for rendering and press for
 * clicking. The spies are shared by the whole module, so their calls are cleared before each test.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Linking } from "react-native";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { SettingsActions } from "../../marketplace/settings";
import type { OrderActionButton } from "../OrderActionButton";
import type { OrderCardData } from "../OrderData";
import { OrderCardV2 } from "./OrderCardV2";

/**
 * Replaced once for all tests. clearAllMocks forgets the recorded calls but keeps these
 * replacements, so no test tracks an event or opens an address for real.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const openURL = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
const onUpdateOrder = vi.fn();

// The texts must be configured before anything is rendered, because the card translates its labels
// while rendering.
beforeEach(() => {
  vi.clearAllMocks();
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

const item = { title: "Shirt", sku: "Z1", shipmentNr: "S1", idPartner: "P1" };
/**
 * Has a shipmentNr but no itemNr, so tracked events are expected to name the shipment S1. The two
 * status codes come back in the expected events as hs and ss.
 */
const order: OrderCardData = {
  orderNr: "N1",
  shipmentNr: "S1",
  status: { highStatus: "Packed", highStatusCode: "packed", subStatusCode: "late" },
  items: [item],
};

/**
 * Fields in more replace those of the base order whole, so a test that passes items must repeat
 * what it needs of the item. The settings are dispatched before rendering so that the first render
 * already sees them.
 */
function show(more: OrderCardData, groupType = "processing", settings: object = {}) {
  const navigator = fakeNavigator();
  const store = configureStore();
  store.dispatch(SettingsActions.getSettingsSuccess(settings));
  render(
    <Provider store={store}>
      <OrderCardV2
        navigator={navigator}
        order={{ ...order, ...more }}
        groupType={groupType}
        onUpdateOrder={onUpdateOrder}
        scrollToCompleted={vi.fn()}
      />
    </Provider>,
  );
  return navigator;
}
/**
 * A button's accessible name goes on after its text with a colon, so only the beginning is
 * compared: "Go" finds a name that starts with "Go: ". getByRole throws when no button or more
 * than one matches.
 */
const press = (name: string) =>
  fireEvent.click(screen.getByRole("button", { name: (label) => label.startsWith(`${name}: `) }));

const sent = { bl: "listing", rn: "S1", hs: "packed", ss: "late" };
// Each row holds the button, the navigator method it should call, the screen name without its
// "zarn." prefix, some of the expected props, and whether the press is tracked.
test.each<[OrderActionButton, "showOverlay" | "showModal" | "push", string, object, boolean]>([
  [
    { actionCode: "reschedule_order" },
    "showOverlay",
    "ShipmentRescheduleScreen",
    { source: "listing" },
    false,
  ],
  [
    { actionCode: "update_address", data: "7" },
    "showModal",
    "OrderUpdateAddressV2Screen",
    { preSelectedAddressId: "7", source: "listing", highStatus: "packed", subStatus: "late" },
    false,
  ],
  [
    { actionCode: "verify_phone", data: "+9715" },
    "showModal",
    "PhoneVerificationScreen",
    { shippingAddress: { phone: "+9715" } },
    true,
  ],
  [
    { key: "view_locker_code", data: "2610" },
    "showOverlay",
    "OrderActionOverlayScreen",
    { code: "2610", type: "view_locker_code", shipmentNumber: "S1" },
    true,
  ],
  [{ key: "view_tracking" }, "push", "OrderTrackingDetailsScreen", { shipmentNumber: "S1" }, false],
  [{ actionCode: "view_cp_qr_code" }, "push", "QRCodeScreen", {}, true],
])("the button %o opens its screen", (button, way, name, passProps, isTracked) => {
  const navigator = show({ actions: [{ ...button, text: "Go" }] });
  press("Go");
  const [request] = navigator[way].mock.lastCall as [{ screen: string; passProps?: object }];
  expect(request.screen).toBe(`zarn.${name}`);
  // Only the listed props are compared, so a screen may get more than the row names. An empty
  // object accepts any props, or none.
  expect(request.passProps ?? {}).toMatchObject(passProps);
  // Compares the full list of calls, so an event sent twice fails as well. Buttons that have only
  // a key, such as view_locker_code, are tracked under that key.
  expect(track.mock.calls).toEqual(isTracked ? [[button.actionCode ?? button.key, sent]] : []);
});

// A row with undefined expects that no address is opened at all. That covers actions without data
// and the javascript: address, while the https one is opened unchanged.
test.each([
  [{ actionCode: "call_agent", data: "+9715" }, "tel:+9715"],
  [{ actionCode: "whatsapp_agent", data: "9715" }, "whatsapp://send?phone=9715"],
  [{ actionCode: "track_shipment", data: "https://carrier.example/1" }, "https://carrier.example/1"],
  [{ actionCode: "track_shipment", data: "javascript:alert(1)" }, undefined],
  [{ actionCode: "verify_payment" }, undefined],
  [{ actionCode: "cancel_items" }, undefined],
])("the phone opens for %o: %s", (button, address) => {
  show({ actions: [{ ...button, text: "Go" }] });
  press("Go");
  expect(openURL.mock.calls).toEqual(address ? [[address]] : []);
});

test("a completed item is rated by what it is", () => {
  const entries = [
    { key: "product", title: "Rate the product" },
    { key: "seller", title: "Rate the seller" },
  ];
  // In the completed group the buttons come from the reviews of the first item, not from the
  // order's actions. The item goes along with the press, which is where the expected idPartner P1
  // comes from.
  const navigator = show({ items: [{ ...item, reviews: { entries } }] }, "completed");
  press("Rate the seller");
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.ReviewSellersScreen",
    passProps: {
      orderNumber: "N1",
      reviewEntryPoint: "orderlist",
      singleReviewButton: false,
      idPartner: "P1",
    },
  });
});

test("a new day is confirmed in a second sheet, which tells the list what came of it", () => {
  const navigator = show({ actions: [{ actionCode: "reschedule_order", text: "Change day" }] });
  press("Change day");
  // A function, so that each use reads the newest overlay. Before the new date is passed in, it
  // means the first sheet; afterwards it means the confirming one.
  const passed = () =>
    (navigator.showOverlay.mock.lastCall as [{ passProps: Record<string, (value?: unknown) => void> }])[0]
      .passProps;
  passed().onDeliveryDateChanged?.("2026-12-28");
  expect(passed()).toMatchObject({ newDate: "2026-12-28", updateType: "date", isOverlay: true });
  passed().onUpdate?.();
  passed().onFailure?.();
  // Only the second argument matters here. Boolean() lets a success that leaves isError out count
  // as false.
  expect(onUpdateOrder.mock.calls.map(([, isError]) => Boolean(isError))).toEqual([false, true]);
});

test("a single button leads to all kinds of reviews where that is tried", () => {
  const reviews = { entries: [{ key: "product", title: "Rate the product" }] };
  const ab_tests = { orderlist_buttons: { config: { single_review_button: true } } };
  const navigator = show({ items: [{ ...item, reviews }] }, "completed", { ab_tests });
  // queryByRole gives null where getByRole would throw, which is what a check for absence needs.
  expect(screen.queryByRole("button", { name: /^Rate the product/ })).toBeNull();
  press("How was it?");
  const [{ screen: name, passProps }] = navigator.showOverlay.mock.lastCall as [
    { screen: string; passProps: { onReviewButtonClicked: (kind: string) => void } },
  ];
  expect(name).toBe("zarn.OrderReviewButtonsListScreen");
  passProps.onReviewButtonClicked("seller");
  // The overlay reports just a kind of review and no item, so idPartner is undefined here, unlike
  // in the test that presses a review button on the card itself.
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith({
    screen: "zarn.ReviewSellersScreen",
    passProps: expect.objectContaining({ orderNumber: "N1", idPartner: undefined }),
  });
});
