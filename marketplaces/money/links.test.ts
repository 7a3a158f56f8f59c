/*
 * Gives each link to the handler three times, once as each tab's root, and compares what every one
 * of them did with its navigator. This shows that a link is acted on by one root only, although
 * all three claim it. A fake phone records the props sent to the history, and the sign-in check is
 * replaced by one that lets everybody through.
 */
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakeServer } from "../../shell/testing/fakeServer";
import { fakePlatform } from "../../shell/testing/fakes";
import { CustomerActions, CustomerActionTypes } from "../../src/account/CustomerActions";
import { configureStore } from "../../src/app/configureStore";
import { connectLinks, type LinkConnections } from "../../src/links/linkConnections";
import { type AppStore, appStore } from "../../src/store/appStore";
import { moneyDeepLinkHandler } from "./links";

const [HOME, HISTORY, ACCOUNT] = [0, 1, 2];
let phone: ReturnType<typeof fakePlatform>;

beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  fakeServer({});
  // Acts at once, so links that wait for a sign-in open within the same call and can be checked
  // without waiting.
  const customerStatusHandler: LinkConnections["customerStatusHandler"] = (_navigator, _retry, act) => act();
  connectLinks({ customerStatusHandler } as unknown as LinkConnections);
});

/** What each tab root makes of a link. */
const follow = (link: string) =>
  [HOME, HISTORY, ACCOUNT].map((tab) => {
    const navigator = fakeNavigator();
    // The answer tells whether the link is Money's, not whether this tab did anything: the two
    // idle roots say true as well.
    expect(moneyDeepLinkHandler({ link }, navigator, tab, {} as AppStore)).toBe(true);
    return { tabs: navigator.switchToTab.mock.calls.flat(), pushed: navigator.push.mock.calls.flat() };
  });
const nothing = { tabs: [], pushed: [] };

test("a request and the transactions are shown by the history, whichever tab is in front", () => {
  // The history's root alone selects its tab and nothing is pushed, since the history is told
  // through its props.
  const shown = [nothing, { tabs: [HISTORY], pushed: [] }, nothing];
  expect(follow("zarn://money.zarn.example/en-ae/requests/RQ31775108")).toEqual(shown);
  expect(phone.navigation.updateProps).toHaveBeenLastCalledWith("zarn.MoneyHistoryScreen", {
    requestId: "RQ31775108",
  });
  // The region and language in front and the slash at the end make no difference to the route.
  expect(follow("/uae-ar/history/transactions/")).toEqual(shown);
  expect(phone.navigation.updateProps).toHaveBeenLastCalledWith("zarn.MoneyHistoryScreen", {
    filter: 0,
    requestId: null,
    deepLinkRefreshProp: expect.any(Number),
  });
});

test.each([
  ["/faq", [HOME], { screen: "zarn.MoneyFaqsScreen" }],
  // The customer finds it on coming back to the home.
  ["zarn://topup", [], { screen: "zarn.MoneyTopupAmountSelectionScreen" }],
  [
    "/zarn-dostek-coffee",
    [HOME],
    { screen: "zarn.MoneySendAmountSelectionScreen", passProps: { isCoffee: true } },
  ],
])("%s opens on the home's stack", (link, tabs, screen) => {
  expect(follow(link)).toEqual([{ tabs, pushed: [screen] }, nothing, nothing]);
});

// The address is compared letter by letter once %40 has become @. So layla leads home, while Layla
// counts as somebody else and is signed out.
test.each([
  ["/home", HOME, false],
  ["/home?email=layla%40mail.example", HOME, false],
  ["/home?email=Layla%40mail.example", ACCOUNT, true],
])("%s leads to tab %i, and out: %s", (link, tab, isOut) => {
  const store = configureStore();
  appStore.set(store);
  store.dispatch(CustomerActions.signInSuccess({ id: "1", email: "layla@mail.example" }));
  const heard: string[] = [];
  const { dispatch } = store;
  // The handler dispatches through `appStore`, so a copy of the store is put there that notes the
  // type of each action before passing it on to the real `dispatch`.
  appStore.set({
    ...store,
    dispatch: ((action: { type: string }) => {
      heard.push(action.type);
      return dispatch(action);
    }) as typeof dispatch,
  });
  // The account's root does the work in all three cases, even when the customer ends up on the
  // home.
  expect(follow(link)).toEqual([nothing, nothing, { tabs: [tab], pushed: [] }]);
  expect(heard.includes(CustomerActionTypes.CUSTOMER_SIGN_OUT)).toBe(isOut);
});

test("what isn't Money's is left to others", () => {
  // Near misses: the hyphen in RQ-1 is outside the letters and digits that a request may have, and
  // /history lacks its second part.
  for (const link of ["/", "/requests/RQ-1", "/history", "/orders"]) {
    expect(moneyDeepLinkHandler({ link }, fakeNavigator(), HOME, {} as AppStore)).toBe(false);
  }
});
