/*
 * Renders the account tab and checks what customers and guests see and where a press leads. The
 * state comes in as actions given to showScreen, and the navigator it returns records the pushes.
 * Deep links and phone calls are replaced by spies, so nothing leaves the test.
 */
import { screen } from "@testing-library/react";
import { Linking } from "react-native";
import { afterEach, expect, test, vi } from "vitest";
import { press, showScreen } from "../../../../shell/testing/showScreen";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { InstantConfigActions } from "../../config/InstantConfigActions";
import { InstantAccountScreen } from "./InstantAccountScreen";

// A static field outlives the test that changed it, so it is set back for the next one.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * Needs the menuItem title, without which InstantMenu leaves the entry out.
 */
const entry = { menuItem: { icon: "", title: "Invite" }, bannerImage: "", bannerCode: "", url: "/referrals" };
const config = InstantConfigActions.getInstantConfigSuccess({
  account: { referrals: entry, additionalMenuItems: [{ icon: "", title: "Terms here", url: "/terms" }] },
});
const layla = CustomerActions.signInSuccess({ id: 1, firstName: "Layla", email: "layla@mail.example" });
const marketplace = "zarninstant";

test("the customer is greeted by name, a guest without, and each sees what is theirs", async () => {
  const { navigator, unmount } = await showScreen(
    InstantAccountScreen,
    {},
    { marketplace, actions: [layla] },
  );
  expect(screen.getByRole("heading", { name: "Hello Layla" })).toBeTruthy();
  expect(screen.getByText("layla@mail.example")).toBeTruthy();
  await press("Your orders");
  // A second finger.
  await press("Addresses");
  // Two presses, one push: the sections share a navigator that lets one through at a time.
  expect(navigator.push).toHaveBeenCalledExactlyOnceWith({ screen: "zarn.InstantOrdersScreen" });
  // Without this both renderings would be in the document, and the queries for a guest could find
  // what the customer saw.
  unmount();
  await showScreen(InstantAccountScreen, {}, { marketplace });
  expect(screen.getByRole("heading", { name: "Hello! Nice to meet you" })).toBeTruthy();
  expect(screen.queryByText("Your orders")).toBeNull();
  // A guest has no orders and no config was given, so the section is gone together with its
  // heading.
  expect(screen.queryByRole("heading", { name: "Instant" })).toBeNull();
});

test("what the server adds leads on by its link, or opens a page whose phone numbers are called", async () => {
  const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockReturnValue(undefined);
  const openURL = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  // Nobody is signed in here: guests get the server's entries too.
  const { navigator } = await showScreen(InstantAccountScreen, {}, { marketplace, actions: [config] });
  await press("Invite");
  expect(follow).toHaveBeenCalledWith({ link: "/referrals", payload: "inAppDeepLink", tab: 3 });
  await press("Terms here");
  const [request] = navigator.push.mock.lastCall ?? [];
  expect(request).toMatchObject({
    screen: "zarn.WebViewScreen",
    passProps: { unstructured: "/terms" },
    options: { bottomTabs: { visible: false, drawBehind: true } },
  });
  // The callback is taken from the pushed props and called by hand, in place of a web view.
  const { passProps } = request as {
    passProps: { onShouldStartLoadWithRequest: (request: { url: string }) => boolean };
  };
  const mayLoad = (url: string) => passProps.onShouldStartLoadWithRequest({ url });
  expect(["https://zarn.example/a", "tel:800", "mailto:a@b.example"].map(mayLoad)).toEqual([
    true,
    false,
    false,
  ]);
  expect(openURL.mock.calls).toEqual([["tel:800"], ["mailto:a@b.example"]]);
});
