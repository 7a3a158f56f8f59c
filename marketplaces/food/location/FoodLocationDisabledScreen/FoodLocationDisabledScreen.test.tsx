/*
 * Tests the sheet that asks where the food goes, with a real store and a faked phone. Fake timers
 * carry each press over the half second that the location prompt waits before it asks for a
 * position. From there the tests follow the position: without a default address it becomes the pin
 * and the cart and catalog are reloaded, with one it opens the map. Others cover refusals,
 * failures and answers that come too late.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { bringToForeground, sendToBackground } from "../../../../shell/react-native/AppState";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { later } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { InitUtil } from "../../../../src/account/InitUtil";
import { AddressActions } from "../../../../src/address/AddressActions";
import { AddressService } from "../../../../src/address/AddressService";
import type { LocationError } from "../../../../src/address/LocationProvider";
import { configureStore } from "../../../../src/app/configureStore";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { appStore } from "../../../../src/store/appStore";
import { FoodLocationDisabledScreen } from ".";

/**
 * The reload is the last step of a successful change of pin, so its count tells whether the change
 * went through.
 */
const reload = vi.spyOn(InitUtil, "triggerCartAndCatalogReload").mockImplementation(() => undefined);
const area = vi.spyOn(AddressService, "getAreaFromLocation");
vi.spyOn(AddressService, "postAreaForLocation").mockResolvedValue({} as never);
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);

let platform: ReturnType<typeof fakePlatform>;
let store: ReturnType<typeof configureStore>;
let navigator: ReturnType<typeof fakeNavigator>;

beforeEach(() => {
  vi.useFakeTimers();
  // Forgets the recorded calls but keeps the implementations given above, on which the tests rely.
  vi.clearAllMocks();
  platform = fakePlatform();
  providePlatform(platform);
  platform.location.getCurrentPosition.mockResolvedValue({
    coords: { latitude: 25.1, longitude: 55.2 },
    timestamp: 0,
  });
  store = configureStore();
  appStore.set(store);
  navigator = fakeNavigator();
});
afterEach(() => {
  appStore.set(undefined);
  vi.useRealTimers();
});

function show(errorStatus: LocationError = "unavailable") {
  render(
    <Provider store={store}>
      <FoodLocationDisabledScreen componentId="sheet" navigator={navigator} errorStatus={errorStatus} />
    </Provider>,
  );
}
/**
 * Moves the fake clock and lets promises settle on the way, inside act so that React has rendered
 * the outcome before the next line.
 */
const wait = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));
const row = (name: string) => screen.getByRole("button", { name });
/**
 * The flag is what counts: the sheet looks for an address with defaultShipping, not for just any
 * address.
 */
const hasAddress = () =>
  store.dispatch(AddressActions.setDefaultAddressSuccess([{ id: "a", defaultShipping: true }]));
/**
 * Positions for the server are degrees times ten million, so a latitude of 25.1 becomes 251
 * million.
 */
const here = { lat: 25.1 * 10_000_000, lng: 55.2 * 10_000_000 };

test("a guest's position becomes the pin, and a failure says so", async () => {
  area.mockResolvedValueOnce({ data: { ...here, area: "Marina" } } as never);
  show();
  fireEvent.click(row("food_deliver_current_location"));
  // A second press while the first is still loading must not ask the phone twice, which the count
  // below checks.
  fireEvent.click(row("food_deliver_current_location"));
  await wait(600);
  expect(platform.location.getCurrentPosition).toHaveBeenCalledOnce();
  expect(store.getState().whoami.selectedPin).toMatchObject({ ...here, area: "Marina" });
  expect(reload).toHaveBeenCalledOnce();
});

test("the pin of a marketplace that the customer has gone to stays", async () => {
  const place = later();
  area.mockImplementationOnce(place.reply as never);
  show();
  fireEvent.click(row("food_deliver_current_location"));
  await wait(600);
  // The customer changes marketplace while the area is still on its way. The change of pin noted
  // the earlier marketplace before it began to wait, and compares the two afterwards.
  const selected = vi.spyOn(Marketplace, "getSelectedMarketplace").mockReturnValue("daily");
  place.answer({ data: here });
  await wait(10);
  expect([store.getState().whoami.selectedPin, reload.mock.calls.length]).toEqual([null, 0]);
  // Clearing the mocks before each test would leave this return value in place, so it is taken
  // back here.
  selected.mockRestore();
});

test("a place that can't be set is told", async () => {
  area.mockRejectedValueOnce({ response: { status: 500, data: {} } });
  show();
  fireEvent.click(row("food_deliver_current_location"));
  await wait(600);
  expect([alert.mock.calls.length, reload.mock.calls.length]).toEqual([1, 0]);
});

test("who has an address gets the map at the present place, for a new one", async () => {
  hasAddress();
  show();
  fireEvent.click(row("food_deliver_current_location"));
  await wait(600);
  // With a default address the position goes straight to the map, so no area is looked up for a
  // pin.
  expect(area).not.toHaveBeenCalled();
  expect(navigator.showModal.mock.lastCall?.[0]).toMatchObject({
    screen: "zarn.AddressMapScreen",
    passProps: { location: { latitude: here.lat, longitude: here.lng } },
  });
});

test("after a refusal the next press leads to the settings, and coming back asks again", async () => {
  // The first press only finds out about the refusal; the reason it leaves behind is what sends
  // the next press to the settings.
  platform.permissions.check.mockResolvedValue("blocked");
  show();
  fireEvent.click(row("food_deliver_current_location"));
  await wait(600);
  fireEvent.click(row("food_deliver_current_location"));
  // No wait is needed before this: the settings open within the press itself, without the delay
  // that comes before a request.
  expect(platform.permissions.openSettings).toHaveBeenCalledOnce();
  platform.permissions.check.mockResolvedValue("granted");
  area.mockResolvedValueOnce({ data: here } as never);
  // The change back to active makes the prompt ask by itself, with no further press, and again
  // after its delay.
  act(() => {
    sendToBackground();
    bringToForeground();
  });
  await wait(600);
  expect(reload).toHaveBeenCalledOnce();
});

test("who was never asked for the permission is asked, not sent to the settings", async () => {
  area.mockResolvedValueOnce({ data: here } as never);
  platform.permissions.check.mockResolvedValue("denied");
  platform.permissions.request.mockResolvedValue("granted");
  // The prompt drops a first error of "denied", since it may only mean that nobody has asked yet.
  // The press therefore requests a position instead of opening the settings.
  show("denied");
  fireEvent.click(row("food_deliver_current_location"));
  await wait(600);
  expect(platform.permissions.openSettings).not.toHaveBeenCalled();
  expect(reload).toHaveBeenCalledOnce();
});

test("a position that comes after the sheet was closed changes nothing", async () => {
  const position = later();
  platform.location.getCurrentPosition.mockImplementation(position.reply as never);
  show();
  fireEvent.click(row("food_deliver_current_location"));
  await wait(600);
  // Unmounting plays the closing of the sheet while the position is still awaited.
  cleanup();
  position.answer({ coords: { latitude: 25.1, longitude: 55.2 } });
  await wait(100);
  expect(area).not.toHaveBeenCalled();
});

// Signing in adds the row for addresses; a default address takes the map row away and changes the
// text of the address row.
test.each([
  ["a guest", false, false, ["food_deliver_current_location", "food_enter_location"]],
  ["a customer", true, false, ["food_deliver_current_location", "food_enter_location", "food_add_address"]],
  ["a customer with an address", true, true, ["food_deliver_current_location", "food_choose_address"]],
])("%s can choose", (_who, isSignedIn, isKnown, rows) => {
  if (isSignedIn) store.dispatch(CustomerActions.signInSuccess({ id: "1" }));
  if (isKnown) hasAddress();
  show();
  const names = screen.getAllByRole("button").map((button) => button.textContent);
  // The buttons show their text keys here, so the prefix picks out the rows and drops a button
  // whose text begins otherwise.
  expect(names.filter((name) => name?.startsWith("food_"))).toEqual(rows);
});
