/*
 * Tests the far-away bubble and the cashback box as they are drawn. The first test walks through
 * one story, in which each step builds on the last: far away, then a location that fails, then
 * near. The second checks the cashback box by its text alone.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { bringToForeground, sendToBackground } from "../../../shell/react-native/AppState";
import { fakePlatform } from "../../../shell/testing/fakes";
import { LocationProviderV2 } from "../../../src/address/LocationProviderV2";
import { MapUtil } from "../../../src/address/MapUtil";
import { configureStore } from "../../../src/app/configureStore";
import { texts } from "../../../src/app/texts";
import { I18n } from "../../../src/i18n/I18n";
import { FoodCashback } from "./FoodCashback";
import { FoodFarAwayTooltip } from "./FoodFarAwayTooltip";

/**
 * Addresses hold whole numbers, so degrees are multiplied by the factor and rounded.
 */
const inServerUnits = (degrees: number) => Math.round(degrees * MapUtil.LOCATION_FACTOR);
const home = { lat: inServerUnits(25.08), lng: inServerUnits(55.14) };

// The texts have to be configured before a render, because the tests look for the English words.
beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(...texts);
});

test("who is far from the address is told, until the app comes back nearer to it", async () => {
  // The longitude stays that of `home`, so only the latitude makes the distance: 24.4 against
  // 25.08 is 0.68 degrees, some 75 km.
  const stand = (latitude: number) => ({ coords: { latitude, longitude: 55.14 } }) as never;
  const locate = vi.spyOn(LocationProviderV2, "getCurrentPosition").mockResolvedValue(stand(24.4));
  const onVerdict = vi.fn();
  const onPress = vi.fn();
  render(<FoodFarAwayTooltip selectedAddress={home} onAlertVisibilityChange={onVerdict} onPress={onPress} />);
  fireEvent.click(await screen.findByText(/far from/));
  expect(onPress).toHaveBeenCalledOnce();

  // Coming back to the foreground makes the bubble ask for the location again; the async `act`
  // lets the answer arrive before the next check.
  const comeBack = async () => {
    act(sendToBackground);
    await act(async () => bringToForeground());
  };
  // A location that can't be had leaves the last verdict as it was, so the warning stays.
  locate.mockRejectedValue(new Error("denied"));
  await comeBack();
  expect(screen.getByText(/far from/)).toBeTruthy();
  locate.mockResolvedValue(stand(25.08));
  await comeBack();
  await waitFor(() => expect(screen.queryByText(/far from/)).toBeNull());
  // Two calls for three locations: the failed one in between reports nothing.
  expect(onVerdict.mock.calls).toEqual([[true], [false]]);
});

test.each([
  [-5, /5\.00/],
  [0, /^$/],
])("an order with a cashback of %i says what comes back", (cashback, shown) => {
  const { container } = render(
    <Provider store={configureStore()}>
      <FoodCashback cashback={cashback} />
    </Provider>,
  );
  // `/^$/` matches only an empty text, so a cashback of 0 must draw nothing at all.
  expect(container.textContent).toMatch(shown);
});
