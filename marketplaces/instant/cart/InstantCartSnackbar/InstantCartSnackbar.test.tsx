/*
 * Drives the snack bar and the cart's toast strip through real store actions and checks what ends
 * up on screen. Animation, tracking and deep links are spied on and do nothing, so the bar's
 * movements are read from the arguments of Animation.perform instead of from a layout. The spies
 * and the selected marketplace outlive a test and are put back between tests.
 */
import { act, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { press, show } from "../../../../shell/testing/showScreen";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { Animation } from "../../../../src/kit/Animation";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { SnackBarActions } from "../../../../src/snackbar/snackBar";
import { StoreActions } from "../../../../src/store/StoreActions";
import { InstantCartActions } from "../InstantCartActions";
import { InstantCartToastMessage } from "../InstantCartToastMessage";
import { InstantCartSnackbar } from ".";

const moves = vi.spyOn(Animation, "perform").mockReturnValue(undefined);
const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockReturnValue(undefined);
// mockClear forgets the recorded calls but keeps the mocked return value, so the spies go on doing
// nothing.
beforeEach(() => {
  for (const mock of [moves, track, follow]) mock.mockClear();
});
// The selected marketplace is module-wide, and a test that leaves "zarninstant" behind would
// change what the next one renders.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

const { showInstantSnackBar, hide } = SnackBarActions;
/**
 * The second argument of Animation.perform is the target offset: -8 or -30 in sight, 200 out of
 * sight.
 */
const places = () => moves.mock.calls.map(([, place]) => place);

test("the bar comes once, changes in place and leaves with the last hide, also after a reset", async () => {
  const { store } = await show(<InstantCartSnackbar />, { marketplace: "zarninstant" });
  // Drops any movement recorded while mounting, so that the list begins with the first show.
  moves.mockClear();
  // Gives each action an act of its own, so effects run between dispatches. In a single act the
  // steps could merge into one render and a movement would be missed.
  const act1 = (...actions: Parameters<typeof store.dispatch>[]) => {
    for (const [action] of actions) act(() => void store.dispatch(action));
  };
  // Two shows and one hide leave one show open: the bar stays up with the later text and has moved
  // just once, to -8. The second hide sends it to 200.
  act1(
    [showInstantSnackBar({ title: "One" })],
    [showInstantSnackBar({ title: "Two", text: "More" })],
    [hide()],
  );
  expect(screen.getByText("Two")).toBeTruthy();
  expect(places()).toEqual([-8]);
  act1([hide()]);
  expect(places()).toEqual([-8, 200]);
  // The reset falls between a show and its hide. The pair that follows must still end at 200, so
  // nothing of the earlier count may linger.
  act1([showInstantSnackBar({ title: "Three" })], [StoreActions.reset()], [hide()]);
  act1([showInstantSnackBar({ title: "Four" })], [hide()]);
  expect(places().at(-1)).toBe(200);
});

test("a bar that leads to the cart closes what lies over it; another takes no press", async () => {
  const toast = { title: "Free gift", cta: "cart", msgCode: "gift", msgType: "reward" };
  const { phone, store } = await show(<InstantCartSnackbar noTabBar />, {
    marketplace: "zarninstant",
    actions: [showInstantSnackBar(toast)],
  });
  expect(places()).toEqual([-30]);
  await press("Free gift");
  // The toast's msgCode and msgType go out under the short keys msgc and msgt.
  expect(track).toHaveBeenCalledWith("action_toast_press", { msgc: "gift", msgt: "reward" });
  expect(follow).toHaveBeenCalledWith({ link: "/cart", payload: "inAppDeepLink" });
  expect(phone.navigation.dismissAllModals).toHaveBeenCalledOnce();
  expect(phone.navigation.dismissAllOverlays).toHaveBeenCalledOnce();
  // Without a cta the bar draws a plain row, hence no button.
  act(() => void store.dispatch(showInstantSnackBar({ title: "Plain" })));
  expect(screen.queryByRole("button")).toBeNull();
});

test("the cart's first toast shows for as long as the cart has it, in the instant marketplace alone", async () => {
  const messages = [
    { type: "popup", text: "No" },
    { type: "toast", text: "First" },
    { type: "toast", text: "Second" },
  ];
  // The popup is passed over and the first of the two toasts wins. The next cart carries no
  // messages, which must clear the strip.
  const cart = { count: 0, items: [], messages };
  const actions = [InstantCartActions.getCartDataSuccess(cart)];
  const { container, store } = await show(<InstantCartToastMessage />, {
    marketplace: "zarninstant",
    actions,
  });
  expect(container.textContent).toBe("First");
  act(() => void store.dispatch(InstantCartActions.setItemQtySuccess({ count: 0, items: [] })));
  expect(container.textContent).toBe("");
  // The same messages under another marketplace draw nothing. Each render is read through its own
  // container because both are mounted at once.
  const other = await show(<InstantCartToastMessage />, { marketplace: "daily", actions });
  expect(other.container.textContent).toBe("");
});
