/*
 * Runs the food account page against a fake server, navigator and platform, and checks when its
 * banner is asked for, when the page counts as seen, and where its buttons lead. Each test opens
 * the page covered, then makes it appear, disappear or change its customer step by step, letting
 * the work settle after each step. Views are read from the recorded calls of the analytics spy, so
 * their order and number can be compared as plain lists.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Alert } from "react-native";
import { Provider } from "react-redux";
import { legacy_createStore, type UnknownAction } from "redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused } from "../../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { CustomerActions } from "../../../../src/account/CustomerActions";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { rootReducer } from "../../../../src/app/configureStore";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { SettingsActions } from "../../../../src/marketplace/settings";
import { appStore } from "../../../../src/store/appStore";
import { FoodAccountScreen } from ".";

const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => undefined);
// Clearing drops the calls recorded so far but keeps the replaced implementations, so both spies
// stay silent from test to test.
beforeEach(() => {
  vi.clearAllMocks();
  providePlatform(fakePlatform());
});

const banner = (name: string) => ({ account: { bannerImageUrl: name, linkUrl: "/one" } });
/** The banners that the page was seen with. */
const views = () =>
  track.mock.calls.filter(([name]) => name === "my_account").map(([, sent]) => sent?.vipbanner);
/**
 * The short wait inside act lets the fake server's answers and the renders that follow them finish
 * before the test goes on.
 */
const settle = (step?: () => unknown) =>
  act(async () => {
    step?.();
    await new Promise((resolve) => setTimeout(resolve, 5));
  });

/**
 * The actions are dispatched before the first render, so the page starts out with their state. The
 * store goes to appStore as well as to the Provider, because the banner's hook reads the customer
 * both ways.
 */
async function open(...actions: UnknownAction[]) {
  const store = legacy_createStore(rootReducer);
  appStore.set(store);
  for (const action of actions) store.dispatch(action);
  const navigator = fakeNavigator();
  // The page starts out covered, so that its first visit comes when a test calls appear.
  navigator.disappear();
  await settle(() =>
    render(
      <Provider store={store}>
        <FoodAccountScreen componentId="account" navigator={navigator} screenTabIndex={3} />
      </Provider>,
    ),
  );
  return { store, navigator };
}

test("the membership's banner comes with the first visit, and anew for each customer", async () => {
  const server = fakeServer({ touchpoints: banner("guest") });
  const reload = vi.fn();
  const subscription = EventEmitter.onCatalogReload(reload);
  const { store, navigator } = await open();
  // Before the first visit a change of membership neither asks the server nor reloads the
  // catalogue.
  await settle(EventEmitter.vipMembershipChanged);
  expect([server.asked.length, reload.mock.calls.length]).toEqual([0, 0]);

  // Two visits make one request: the second counts another view of the banner that is already
  // there.
  await settle(navigator.appear);
  await settle(navigator.appear);
  expect([server.asked.length, views()]).toEqual([1, ["guest", "guest"]]);

  server.replies.touchpoints = banner("layla");
  // The page is in view, so the new customer's banner is asked for and counted without another
  // appear.
  await settle(() => store.dispatch(CustomerActions.signInSuccess({ id: "1", firstName: "Layla" })));
  expect(screen.getByText("food_hello, Layla")).toBeTruthy();
  expect(views()).toEqual(["guest", "guest", "layla"]);

  await settle(EventEmitter.vipMembershipChanged);
  // Three requests: the first visit, the sign-in and this change of membership. Only the last of
  // them reloads the catalogue.
  expect([server.asked.length, reload.mock.calls.length]).toEqual([3, 1]);
  subscription.remove();
});

test("a banner that was asked for a guest isn't shown to who has signed in since", async () => {
  const slow = later();
  const server = fakeServer({ touchpoints: slow.reply });
  const { store, navigator } = await open();
  // The guest's request is now under way and stays unanswered until the test answers it.
  await settle(navigator.appear);
  server.replies.touchpoints = banner("layla");
  await settle(() => store.dispatch(CustomerActions.signInSuccess({ id: "1" })));
  // The guest's answer comes after Layla's, and is neither shown nor counted.
  await settle(() => slow.answer(banner("guest")));
  expect(views()).toEqual(["layla"]);
});

test("a failure is told, and the page counts as seen all the same", async () => {
  fakeServer({ touchpoints: new Refused("Try later", 500) });
  const { navigator } = await open();
  await settle(navigator.appear);
  expect(alert.mock.lastCall?.[1]).toBe("Try later");
  // A view without a banner is sent with an empty text in place of the picture's address.
  expect(views()).toEqual([""]);
});

test("the banner opens its page on this tab", async () => {
  fakeServer({ touchpoints: banner("one") });
  const follow = vi.spyOn(EventEmitter, "handleDeepLink").mockImplementation(() => undefined);
  const { navigator } = await open();
  await settle(navigator.appear);
  fireEvent.click(screen.getByRole("button", { name: "food_account_membership" }));
  expect(follow).toHaveBeenCalledExactlyOnceWith({
    link: "/one",
    payload: "inAppDeepLink",
    tab: 3,
    trackingParams: { source: "/account" },
  });
  expect(track).toHaveBeenCalledWith("vip_navigation", { src: "food_account", vipbanner: "one" });
});

test("a banner that leads nowhere can't be pressed", async () => {
  fakeServer({ touchpoints: { account: { bannerImageUrl: "one", linkUrl: null } } });
  const { navigator } = await open();
  await settle(navigator.appear);
  // The visit has been tracked already. Clearing it leaves only what the press would add.
  track.mockClear();
  fireEvent.click(screen.getByRole("button", { name: "food_account_membership" }));
  expect(track).not.toHaveBeenCalled();
});

test("who signs in from the page is the only one that it is seen by afterwards", async () => {
  const server = fakeServer({ touchpoints: banner("guest") });
  const { store, navigator } = await open();
  await settle(navigator.appear);
  // Signing in while the page is covered adds no view. The next appear counts the new customer's
  // banner once, and not the guest's a second time.
  await settle(navigator.disappear);
  server.replies.touchpoints = banner("layla");
  await settle(() => store.dispatch(CustomerActions.signInSuccess({ id: "1" })));
  expect(views()).toEqual(["guest"]);
  await settle(navigator.appear);
  expect(views()).toEqual(["guest", "layla"]);
});

// The buttons are found by the keys of their texts. The third case shows that an enabled test
// overrides the screen of the button.
test.each([
  ["sign_up", {}, "zarn.SignUpScreen"],
  ["sign_in", {}, "zarn.SignInScreen"],
  ["sign_up", { otp_login: { config: { enabled: 1 } } }, "zarn.SingleLoginSignUpScreen"],
])("a guest's %s with the tests %j opens %s", async (button, ab_tests, name) => {
  fakeServer({});
  const { navigator } = await open(
    CustomerActions.signOutSuccess(),
    SettingsActions.getSettingsSuccess({ ab_tests } as never),
  );
  fireEvent.click(screen.getByRole("button", { name: button }));
  expect(navigator.showModal).toHaveBeenCalledExactlyOnceWith({ screen: name });
});
