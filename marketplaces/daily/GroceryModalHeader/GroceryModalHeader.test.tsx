/*
 * Renders the header as iOS and as Android, presses each way out of the modal and checks which
 * navigation call follows. `open` sets the platform and the number of open modals before it
 * renders, since the component reads both as it draws, and then settles for 150 ms, past the 100
 * ms the header waits before its darkening begins.
 */
import { screen } from "@testing-library/react";
import { Platform } from "react-native";
import { afterEach, expect, test } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { press, settle, show } from "../../../shell/testing/showScreen";
import { GroceryModalHeader } from ".";

const { OS } = Platform;
// `Platform` is one object shared by the whole module, so the value each test writes into it has
// to be put back.
afterEach(() => {
  Platform.OS = OS;
});

async function open(os: typeof OS, modals = 1) {
  Platform.OS = os;
  const phone = fakePlatform();
  phone.navigation.countModals.mockReturnValue(modals);
  const navigator = fakeNavigator();
  const view = await show(<GroceryModalHeader navigator={navigator} headerTitle="Order" />, {
    marketplace: "daily",
    phone,
    navigator,
  });
  await settle(150);
  return { ...view, phone };
}
/**
 * Blanks are dropped before comparing, so it doesn't matter whether the colour is reported as
 * "rgba(30, 30, 30, 0.7)" or without spaces.
 */
const isDark = (container: HTMLElement) =>
  [...container.querySelectorAll("*")].some(
    (part) => getComputedStyle(part).backgroundColor.replaceAll(" ", "") === "rgba(30,30,30,0.7)",
  );

test("Cancel leaves this modal, and the empty place before the title goes back a step", async () => {
  const { container, navigator, phone } = await open("ios");
  expect([isDark(container), screen.queryByRole("button", { name: "Close" })]).toEqual([false, null]);
  await press("Cancel");
  // Closing waits for a 50 ms fade, so the calls are looked at after 60.
  await settle(60);
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  expect(phone.navigation.dismissAllModals).not.toHaveBeenCalled();
  const before = container.querySelector<HTMLElement>("[aria-hidden=true]");
  // Who can't see it doesn't stop there.
  expect(before?.tabIndex).toBe(-1);
  before?.click();
  expect(navigator.pop).toHaveBeenCalledOnce();
});

test.each([
  [1, true],
  [2, false],
])("above %s modals Android is darkened: %s, and a press there leaves all of them", async (modals, dark) => {
  const { container, navigator, phone } = await open("android", modals);
  expect(isDark(container)).toBe(dark);
  await press("Close");
  await settle(60);
  expect(phone.navigation.dismissAllModals).toHaveBeenCalledOnce();
  expect(navigator.dismissModal).not.toHaveBeenCalled();
});
