import { act, screen } from "@testing-library/react";
import { expect, test } from "vitest";
import { Refused } from "../../../shell/testing/fakeServer";
import { press, settle, showScreen } from "../../../shell/testing/showScreen";
import { CustomerActions } from "../../account/CustomerActions";
import { EventEmitter } from "../../links/EventEmitter";
import { ZURHomeScreen } from "./ZURHomeScreen";

/**
 * The type is left open because an answer may be page data or a refusal.
 */
const show = (home: unknown) => showScreen(ZURHomeScreen, {}, { answers: { "streaming/home": home } });

test("the fan shop opens once the game has closed; without one its tile waits", async () => {
  const { unmount } = await show({});
  expect(screen.getByRole("button", { name: /Coming soon/ }).getAttribute("aria-disabled")).toBe("true");
  // Otherwise the tiles of the first screen would still be there for the next query to find.
  unmount();
  const done: string[] = [];
  const links = EventEmitter.onDeepLink(({ link }) => void done.push(link));
  const { phone } = await show({ shopMerchURL: "/shirts" });
  // The closing and the link write to one list, so the test proves their order and not only that
  // both happened.
  phone.navigation.dismissAllModals.mockImplementation(async () => void done.push("closed"));
  await press(/Fan shop/);
  expect(done).toEqual(["closed", "/shirts"]);
  links.remove();
});

test("who signs in within the game gets settings of their own", async () => {
  const { server, store } = await show({});
  const asked = () => server.asked.filter((path) => path.endsWith("config")).length;
  expect(asked()).toBe(1);
  act(() => void store.dispatch(CustomerActions.signInSuccess({ id: 1 })));
  await settle();
  // One request comes from mounting and one from the sign-in.
  expect(asked()).toBe(2);
});

test("where the league isn't shown, the customer hears why before the page fails", async () => {
  // The detail travels as JSON text within the refusal, not as an object.
  const detail = JSON.stringify({ title: "Not here", ctaType: "change_country" });
  const { navigator } = await show(new Refused("", 451, { detail }));
  expect(navigator.showOverlay).toHaveBeenCalledWith(
    expect.objectContaining({ screen: "zarn.ZURErrorScreen" }),
  );
  expect(screen.getByRole("button", { name: "Try again" })).toBeTruthy();
});
