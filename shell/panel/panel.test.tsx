/*
 * Two tests render parts of the shell and check them through what a person would see or press. The
 * first follows the back button through its three steps on a stack of two screens; the second
 * follows recorded events into the list and its filters.
 */
import { act, fireEvent, screen as page, render } from "@testing-library/react";
import { AppState, BackHandler, Platform } from "react-native";
import { afterEach, expect, test } from "vitest";
import { BrowserNavigation, NavigationView } from "../navigation";
import { record } from "../ports/events";
import { createDevice } from "./device";
import { Events } from "./Events";
import { Launcher } from "./Launcher";

const { OS } = Platform;
// Platform is one shared object, so the value that a test overwrites is put back after each.
afterEach(() => Object.assign(Platform, { OS }));

test("the back button goes to the app first, then closes a screen, then leaves the app", async () => {
  Object.assign(Platform, { OS: "android" });
  const host = new BrowserNavigation();
  const device = createDevice(host);
  host.registerComponent("Home", async () => () => null);
  render(
    <Launcher>
      <NavigationView host={host} />
    </Launcher>,
  );
  const home = { component: { name: "Home", id: "home" } };
  await act(() => host.setRoot({ root: home }));
  // A second screen over the first makes two, the count that the steps below start from.
  await act(() => host.push("home", { component: { name: "Home" } }));
  const opened = () => document.querySelectorAll("[data-screen]").length;
  const back = () => act(async () => device.back());

  // Returning true claims the press, so both screens must still be there after it.
  const listener = BackHandler.addEventListener("hardwareBackPress", () => true);
  await back();
  expect(opened()).toBe(2);
  listener.remove();
  await back();
  expect(opened()).toBe(1);
  expect(AppState.currentState).toBe("active");
  await back();
  expect(AppState.currentState).toBe("background");
  // Pressing the app's icon brings back the running app with its remaining screen.
  fireEvent.click(page.getByRole("button", { name: "zarn" }));
  expect(AppState.currentState).toBe("active");
  expect(opened()).toBe(1);
});

test("events show as they leave, by destination and by what they hold", async () => {
  render(<Events />);
  await act(async () => {
    record("analytics", "launch", { locale: "en-ae" });
    record("messaging", "changeUser", "customer-7");
  });
  const names = () => page.queryAllByRole("listitem").map((line) => line.querySelector("b")?.textContent);
  // The newest event comes first, although launch was recorded before changeUser.
  expect(names()).toEqual(["changeUser", "launch"]);
  fireEvent.click(page.getByRole("button", { name: /^Analytics/ }));
  expect(names()).toEqual(["launch"]);
  fireEvent.click(page.getByRole("button", { name: /^All/ }));
  // The text occurs only in the event's data and in lower case, so the search must cover data and
  // ignore case.
  fireEvent.change(page.getByRole("searchbox"), { target: { value: "CUSTOMER-7" } });
  expect(names()).toEqual(["changeUser"]);
});
