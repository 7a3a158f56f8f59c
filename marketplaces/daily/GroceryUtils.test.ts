/*
 * Checks two helpers from the outside: applying a coupon, against a fake server and a real store,
 * and the actions of the help centre. Results are read from spies on analytics, links and phone
 * calls, and from the fake platform, which is made anew before each test so that counts don't
 * carry over.
 */
import { Linking } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakeServer, Refused } from "../../shell/testing/fakeServer";
import { type FakePlatform, fakePlatform } from "../../shell/testing/fakes";
import { AnalyticsZAT } from "../../src/analytics/AnalyticsZAT";
import { configureStore } from "../../src/app/configureStore";
import { EventEmitter } from "../../src/links/EventEmitter";
import { appStore } from "../../src/store/appStore";
import { GroceryUtils } from "./GroceryUtils";

let phone: FakePlatform;
beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  vi.restoreAllMocks();
});

const error = { errorType: "late", isCustomMessage: true, msgLinks: ["/terms"] };
// Each row holds a name for the case, the server's reply to the coupon, the event expected after
// it, how often `onDone` runs, and the details of the last event. The lost request has neither a
// second event nor a call of `onDone`.
test.each<[string, object, string | undefined, number, object?]>([
  ["taken", { count: 0, items: [], discount: { couponCode: "A" } }, "coupon_accepted", 1],
  [
    "refused",
    { count: 0, items: [], discount: { error } },
    "coupon_refused",
    1,
    { errorType: "late", isCustomError: true, link: ["/terms"] },
  ],
  ["lost", new Refused("Not now", 500), undefined, 0],
])("a coupon that is %s", async (_, reply, event, dones, details = {}) => {
  const track = vi.spyOn(AnalyticsZAT, "track").mockReturnValue(undefined);
  fakeServer({ "coupon/set": reply, "cart/get": { count: 0, items: [] } });
  appStore.set(configureStore());
  const onDone = vi.fn();
  GroceryUtils.applyCoupon({ couponCode: "A", onDone });
  // `applyCoupon` returns no promise to wait for, so the test gives the requests 20 ms to finish.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(onDone).toHaveBeenCalledTimes(dones);
  // Use of the coupon is tracked before the reply is known, so "coupon_used" comes first in all
  // three cases.
  expect(track.mock.calls.map(([name]) => name)).toEqual(["coupon_used", ...(event ? [event] : [])]);
  expect(track.mock.lastCall?.[1]).toMatchObject({ couponCode: "A", ...details });
});

test("the options of the help centre", () => {
  const call = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const link = vi.spyOn(EventEmitter, "handleDeepLink").mockReturnValue(undefined);
  const navigator = fakeNavigator();
  const report = vi.fn();
  // Every action runs twice, first without the optional arguments and then with them. Those that
  // need an argument therefore count once, "exit" counts twice, and the unknown "dance" adds
  // nothing.
  for (const action of ["report_an_issue", "call_cs", "exit", "order_details", "dance"]) {
    GroceryUtils.handleHelpCenterActions(action);
    GroceryUtils.handleHelpCenterActions(action, report, "+971 4 123", navigator);
  }
  expect(report).toHaveBeenCalledOnce();
  // The number loses its spaces on the way: "+971 4 123" is dialled as "+9714123".
  expect(call.mock.calls).toEqual([["tel:+9714123"]]);
  expect(navigator.dismissModal).toHaveBeenCalledOnce();
  expect(phone.navigation.dismissAllModals).toHaveBeenCalledTimes(2);
  expect(link).toHaveBeenLastCalledWith({ link: "/", payload: "inAppDeepLink" });
});
