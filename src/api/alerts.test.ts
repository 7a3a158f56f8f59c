/*
 * Checks what the customer gets to see after a failed request, for a message sent along with an
 * answer, and for a failure that offers actions. A spy stands in for Alert, so the tests read its
 * arguments and press the buttons themselves. Each test has a new fake phone, and the message
 * tests load fresh modules as well, because the keys already shown are kept in a module's
 * variable.
 */
import { Alert } from "react-native";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { Marketplace } from "../marketplace/Marketplace";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { getDefaultApiError } from "./getDefaultApiError";
import { ResolutionControl } from "./ResolutionControl";

const KEYS = "@zarn:xAlertKeys";
const alert = vi.spyOn(Alert, "alert").mockImplementation(() => {});
let phone = fakePlatform();

beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
});
// Forgets the calls but keeps the empty implementation, so no real alert opens in later tests.
afterEach(() => void alert.mockClear());

const answered = (data?: unknown, status = 400) => ({ request: {}, response: { status, data } });

// The rows follow the order of precedence: status 429 beats the server's own text, then come
// error, error.message and message. Empty texts and objects are passed over, while the number 4012
// is shown as text. A request without an answer has its own text, and a failure with neither gets
// the general one.
test.each<[string, unknown]>([
  ["too_many_requests", answered({ error: "Slow down" }, 429)],
  ["Sold out", answered({ error: "Sold out", message: "no" })],
  ["4012", answered({ error: 4012 })],
  ["Closed", answered({ error: { type: "closed", message: "Closed" }, message: "no" })],
  ["Try later", answered({ error: "", message: "Try later" })],
  ["Try later", answered({ error: { type: "closed" }, message: "Try later" })],
  ["common_something_went_wrong", answered({ message: { a: 1 } })],
  ["common_something_went_wrong", answered("<html>")],
  ["common_something_went_wrong", answered(null)],
  ["common_request_failed", { request: {} }],
  ["common_something_went_wrong", new Error("bug")],
  ["common_something_went_wrong", undefined],
])("a failed request reads %s", (text, failure) => {
  expect(getDefaultApiError(failure)).toBe(text);
});

describe("a message of the server", () => {
  /** As after a start of the app. */
  async function start() {
    // A fresh XAlertControl begins with no keys in memory. The fresh platform module has to be
    // given the phone again, and it is the same phone, so what was stored carries over as it would
    // on a real one.
    vi.resetModules();
    (await import("../../platform")).providePlatform(phone);
    const { Alert } = await import("react-native");
    const alert = vi.spyOn(Alert, "alert").mockImplementation(() => {});
    return { alert, ...(await import("./XAlertControl")) };
  }

  test("shows once per key, also across starts and for answers that overlap", async () => {
    const first = await start();
    // Both calls wait for the stored keys before either shows anything. The first to go on notes
    // k1 in the shared list, and the second finds it there.
    await Promise.all([first.XAlertControl.show("Late", "k1"), first.XAlertControl.show("Late", "k1")]);
    await first.XAlertControl.show("Soon", "k2");
    expect(first.alert.mock.calls.map(([, message]) => message)).toEqual(["Late", "Soon"]);

    const second = await start();
    // This copy has shown nothing yet, so it can know k1 only from the storage.
    await second.XAlertControl.show("Late", "k1");
    expect(second.alert).not.toHaveBeenCalled();
    expect(phone.storage.items.get(KEYS)).toBe('["k1","k2"]');
  });

  test("without a key shows every time", async () => {
    const { alert, XAlertControl } = await start();
    await XAlertControl.show("Late");
    await XAlertControl.show("Late");
    expect(alert).toHaveBeenCalledTimes(2);
  });

  // Valid JSON that isn't a list is treated as no keys: the alert shows and the entry is replaced.
  // Text that can't be parsed makes the read fail, so nothing shows and the entry stays as it was.
  test.each([
    ["a list that is none counts as empty", '{"k1":1}', 1, '["k1"]'],
    ["unreadable keys show nothing", "{", 0, "{"],
  ])("%s", async (_, stored, alerts, kept) => {
    phone.storage.items.set(KEYS, stored);
    const { alert, XAlertControl } = await start();
    await XAlertControl.show("Late", "k1");
    expect(alert).toHaveBeenCalledTimes(alerts);
    expect(phone.storage.items.get(KEYS)).toBe(kept);
  });
});

test.each([null, [], undefined])("an alert whose actions are %s has the phone's own button", (actions) => {
  const isShown = ResolutionControl.alert(
    {} as ScreenNavigator,
    answered({ screenType: "alert", error: "Not there", actions, misc: null }),
  );
  expect([isShown, alert.mock.lastCall]).toEqual([true, ["", "Not there", undefined]]);
});

test("a failure that asks for an answer offers the server's actions", async () => {
  const navigator = { showModal: vi.fn(async () => {}) } as unknown as ScreenNavigator;
  const switchTo = vi.spyOn(Marketplace, "switchToMarketplace").mockResolvedValue();
  // A waiting link, there only so that the end of the test can tell that leaving for the main shop
  // clears it.
  await Marketplace.saveUrl("https://daily.zarn.example/a");
  const actions = [
    { label: "Tell me", action: "notify", path: "/notify" },
    { label: "Elsewhere", action: "change-location" },
    { label: "Leave", action: "switch-zarn" },
  ];
  const misc = { area: "JLT" };
  // Neither opens an alert: the first has another screen type, the second no answer at all.
  ResolutionControl.alert(navigator, answered({ screenType: "resolution", error: "No", actions }));
  ResolutionControl.alert(navigator, undefined);
  expect(alert).not.toHaveBeenCalled();

  ResolutionControl.alert(navigator, answered({ screenType: "alert", error: "Not here yet", actions, misc }));
  const [title, message, buttons = []] = alert.mock.lastCall ?? [];
  expect([title, message]).toEqual(["", "Not here yet"]);
  expect(buttons.map(({ text, style }) => [text, style])).toEqual([
    ["Tell me", "default"],
    ["Elsewhere", "default"],
    ["Leave", "destructive"],
  ]);
  // The handler calls showModal before its first await, so the call can be checked at once.
  buttons[0]?.onPress?.();
  expect(navigator.showModal).toHaveBeenCalledWith({
    screen: "zarn.DailyNotifyScreen",
    passProps: { action: actions[0], misc },
  });
  // No branch handles change-location, so this button does nothing beyond closing the alert.
  buttons[1]?.onPress?.();
  expect(switchTo).not.toHaveBeenCalled();
  buttons[2]?.onPress?.();
  // The switch comes only after the saved link has been cleared, which is asynchronous, so it has
  // to be waited for.
  await vi.waitFor(() =>
    expect(switchTo).toHaveBeenCalledWith("zarn", {
      loadWhoami: true,
      homeScreenProps: { skipHeaderNudge: true },
    }),
  );
  expect(await Marketplace.getSavedUrl()).toBeNull();
});
