/*
 * Runs the map screen with a fake phone, a fake map view and mocked address requests. The fake map
 * view keeps its latest props in `map`, and the tests play the customer by calling those handlers
 * and clicking real buttons. What they check is the visible text, the calls to move the map and
 * the callbacks on confirming. Several tests hold answers back to bring them in the wrong order.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { useImperativeHandle } from "react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { type MapViewProps, type Position, providePlatform } from "../../../platform";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { type FakePlatform, fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../app/configureStore";
import { texts } from "../../app/texts";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import { appStore } from "../../store/appStore";
import { AddressService } from "../AddressService";
import { Map as LocationMap } from ".";
import type { MapProps } from "./MapProps";

let phone: FakePlatform;
let map: MapViewProps;
const animateToRegion = vi.fn();
const marina = { latitude: 25.08, longitude: 55.14 };
const deira = { latitude: 25.27, longitude: 55.3 };
const span = { latitudeDelta: 0.005, longitudeDelta: 0.005 };

function MapView(props: MapViewProps) {
  // Stored on each render, so a test that calls `map` reaches the handlers of the latest one.
  map = props;
  useImperativeHandle(props.ref, () => ({
    animateToRegion,
    getMapBoundaries: async () => ({ northEast: deira, southWest: marina }),
  }));
  return null;
}

const area = vi.spyOn(AddressService, "getAreaFromLocation");
const points = vi.spyOn(AddressService, "getCollectionPoints");
const answer = (data: object) => ({ data }) as never;
const locker = (code: string) => ({
  collectionPointCode: code,
  collectionType: "locker",
  lat: 250900000,
  lng: 551500000,
  area: code,
});

/** Answers in the order that the test wants. */
function held<Value>() {
  // Resolvers are kept in the order of the requests: `waiting[0]` answers the first and
  // `waiting[1]` the second, whichever is called first.
  const waiting: ((value: Value) => void)[] = [];
  return { ask: () => new Promise<Value>((resolve) => waiting.push(resolve)), waiting };
}

beforeEach(() => {
  // Clears the recorded calls of the shared mocks, which would otherwise count towards the next
  // test. The answers are set anew further down, because some tests replace them.
  vi.clearAllMocks();
  phone = fakePlatform();
  Object.assign(phone.views, { MapView });
  providePlatform(phone);
  I18n.configure(...texts);
  // A marketplace that has collection points; the last tests switch it to see that none are asked
  // for.
  Marketplace._selectedMarketplace = "zarn";
  appStore.set(configureStore());
  area.mockResolvedValue(answer({ area: "Marina", city: { name: "Dubai" } }));
  points.mockResolvedValue(answer({ allCollectionPoints: [locker("A"), locker("B")] }));
});

async function show(props: Partial<MapProps> = {}) {
  const store = appStore.get();
  if (!store) throw new Error("No store");
  render(
    <Provider store={store}>
      <LocationMap navigator={fakeNavigator()} {...props} />
    </Provider>,
  );
  // Gives the effects and the mocked answers of the first render time to finish, so that tests
  // start from a settled screen.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 20)));
}
/**
 * Marina in the server's scale, degrees times ten million: 25.08 becomes 250800000.
 */
const start = { latitude: 250800000, longitude: 551400000 };
/**
 * Plays the end of a map movement. The async `act` also lets the requests that it starts be
 * answered, unless a test holds them.
 */
const settle = (place: typeof marina) => act(async () => map.onRegionChangeComplete?.({ ...place, ...span }));
const press = (name: RegExp) => act(async () => void fireEvent.click(screen.getByRole("button", { name })));

test("a customer who refuses the location is shown the way to the settings, and taken home after it", async () => {
  phone.permissions.check.mockResolvedValue("blocked");
  await show();
  expect(screen.getByRole("alert").textContent).toMatch(/settings/);
  await press(/open settings/i);
  phone.permissions.check.mockResolvedValue("granted");
  phone.location.getCurrentPosition.mockResolvedValue({ coords: deira, timestamp: 0 });
  // Coming back to the foreground is what makes the screen look at the permission again, which by
  // now is granted.
  await act(async () => {
    sendToBackground();
    bringToForeground();
  });
  expect(screen.queryByRole("alert")).toBeNull();
  // The map moves to the device's position at street level, with the span of 0.005 degrees.
  expect(animateToRegion).toHaveBeenCalledWith({ ...deira, ...span });
});

test("only the answers for the place under the pin count", async () => {
  const areas = held<never>();
  const lists = held<never>();
  await show({ location: start, isCollectionPointSelection: true });
  // Put in place after `show`, so the held requests are counted from the first settle: index 0 is
  // Marina, index 1 is Deira.
  area.mockImplementation(areas.ask);
  points.mockImplementation(lists.ask);
  await settle(marina);
  await settle(deira);
  await act(async () => {
    areas.waiting[1]?.(answer({ area: "Deira" }));
    lists.waiting[1]?.(answer({ allCollectionPoints: [locker("At Deira")] }));
  });
  // Marina's answers come last, though the pin has left it. Taking them would put the wrong area
  // and points under the pin.
  await act(async () => {
    areas.waiting[0]?.(answer({ area: "Marina" }));
    lists.waiting[0]?.(answer({ allCollectionPoints: [locker("At Marina")] }));
  });
  expect(screen.getByRole("button", { name: "Deira" })).toBeTruthy();
  expect(screen.getAllByRole("radio").map(({ textContent }) => textContent)).toEqual([
    expect.stringContaining("At Deira"),
  ]);
});

test("a collection point that is gone by the next answer is no longer chosen", async () => {
  await show({ location: start, isCollectionPointSelection: true });
  await settle(marina);
  // A function, because the button must be read again after each change.
  const isOff = () => screen.getByRole("button", { name: /collect it here/i }).ariaDisabled === "true";
  await act(async () => map.onMarkerPress?.("B"));
  expect(isOff()).toBe(false);
  // The answer for the next place lacks B, so the choice of B has to go and the button turns off.
  points.mockResolvedValue(answer({ allCollectionPoints: [locker("A")] }));
  await settle(deira);
  expect(isOff()).toBe(true);
});

test("a device that answers late doesn't take the customer back", async () => {
  const positions = held<Position>();
  phone.location.getCurrentPosition.mockImplementation(positions.ask);
  const onConfirmLatLng = vi.fn();
  await show({ location: start, onConfirmLatLng });
  await press(/locate me/i);
  // The customer drags while the device's position is still pending. From here on their own choice
  // counts.
  act(() => map.onPanDrag?.());
  await settle(deira);
  await act(async () => positions.waiting[0]?.({ coords: marina, timestamp: 0 }));
  await press(/confirm/i);
  // Deira, where the drag ended, and not the Marina that the device reported late.
  expect(onConfirmLatLng).toHaveBeenCalledExactlyOnceWith({ lat: 25.27 * 1e7, lng: 55.3 * 1e7 });
});

test.each<[string, Partial<MapProps>, string | undefined, unknown[][], number]>([
  [
    "a listed point",
    {},
    "A",
    [[expect.objectContaining({ collectionPointCode: "A", type: "collection" }), []]],
    0,
  ],
  ["the point of before that is not around the pin", { selectedCollectionPoint: "old" }, undefined, [], 1],
])("confirms %s", async (_, props, code, confirmed, kept) => {
  const [onConfirmCollectionPoint, onKeepCollectionPoint, onConfirmLatLng] = [vi.fn(), vi.fn(), vi.fn()];
  await show({ location: start, ...props, onConfirmCollectionPoint, onKeepCollectionPoint, onConfirmLatLng });
  await settle(marina);
  // The second case presses no marker: "old" stays chosen although the answer lists just A and B,
  // so there is no listed point to hand over and the earlier one is kept. In both cases the bare
  // position must not be confirmed.
  if (code) await act(async () => map.onMarkerPress?.(code));
  await press(/collect it here/i);
  expect(onConfirmCollectionPoint.mock.calls).toEqual(confirmed);
  expect(onKeepCollectionPoint).toHaveBeenCalledTimes(kept);
  expect(onConfirmLatLng).not.toHaveBeenCalled();
});

test.each([
  ["another marketplace", "food", {}],
  ["addresses that no locker will do for", "zarn", { disableCollectionPoints: true }],
] as const)("asks for no collection points in %s", async (_, marketplace, props) => {
  // Replaces what `beforeEach` set, before the first render can ask for points.
  Marketplace._selectedMarketplace = marketplace;
  await show({ location: start, ...props });
  await settle(marina);
  expect(points).not.toHaveBeenCalled();
});
