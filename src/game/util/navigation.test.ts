/*
 * Checks the ways into the game against a fake phone and a fake navigator: which modal opens with
 * which tab, that a second opening closes the first, how refusals of the league are shown, when
 * the intro comes, and what the share link holds. The code under test keeps its open flag and the
 * marks of what was seen in module memory, which a new fake phone doesn't clear. The flag is
 * therefore reset before each test.
 */
import { beforeEach, expect, test } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { type FakePlatform, fakePlatform } from "../../../shell/testing/fakes";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import { ZURUtil } from "../ZURUtil";

const { ZUR_HOME, ZUR_SCHEDULE, ZUR_PREDICT } = TabBarItemIndex;
const day = { date: "2024-05-15", screen: "game" };

let phone: FakePlatform;
beforeEach(() => {
  phone = fakePlatform();
  providePlatform(phone);
  ZURUtil.removeModalVisibility();
});

test.each([
  ["at home", () => ZURUtil.gotoZUR(), ZUR_HOME, undefined],
  [
    "on the tab asked for",
    () => ZURUtil.gotoZUR({ bottomTabs: { currentTabIndex: ZUR_SCHEDULE } }),
    ZUR_SCHEDULE,
    undefined,
  ],
  ["on a day's predictions", () => ZURUtil.openGameScreen(day), ZUR_PREDICT, day],
])("the game opens over the shop, %s", (_, open, currentTabIndex, passProps) => {
  // This needs no await: with the open flag down, gotoZUR reaches showModal before its first
  // pause.
  void open();
  expect(phone.navigation.showModal.mock.lastCall?.[0]).toMatchObject({
    bottomTabs: {
      id: "ZUR_BOTTOM_TABS",
      children: Array(5).fill({ stack: { children: [{ component: { passProps } }] } }),
      options: { bottomTabs: { currentTabIndex, titleDisplayMode: "alwaysShow" } },
    },
  });
});

// The second call finds the flag raised by the first, so it has to wait for the dismissal before
// it shows the tabs again.
test("a second way in closes the first game before it opens another", async () => {
  const steps: string[] = [];
  phone.navigation.showModal.mockImplementation(async () => void steps.push("open"));
  phone.navigation.dismissAllModals.mockImplementation(async () => void steps.push("close"));
  await ZURUtil.gotoZUR();
  await ZURUtil.gotoZUR();
  expect(steps).toEqual(["open", "close", "open"]);
});

const refusal = (status: number, detail?: string) => ({ response: { status, data: { detail } } });

// Only a 451 concerns the league. Its detail must be readable or the promise rejects, which the
// test turns into false; other failures resolve to true and show nothing.
test.each([
  ["a readable reason", refusal(451, '{"title":"Not here","subtitle":"Sorry","ctaType":"dismiss"}'), true, 1],
  ["one that nobody can read", refusal(451, "<html>"), false, 0],
  ["none", refusal(451), false, 0],
  ["an ordinary failure", refusal(500), true, 0],
  ["no answer", new Error("Network Error"), true, 0],
])("where the league isn't shown, with %s", async (_, error, settlesWell, overlays) => {
  const navigator = fakeNavigator();
  const result = await ZURUtil.handleApiError(navigator, error).catch(() => false);
  expect([result, navigator.showOverlay.mock.calls.length]).toEqual([settlesWell, overlays]);
  if (overlays) {
    expect(navigator.showOverlay).toHaveBeenCalledWith({
      screen: "zarn.ZURErrorScreen",
      passProps: { title: "Not here", message: "Sorry", ctaType: "dismiss" },
    });
  }
});

test("the intro comes until it was seen, and not where the phone can't say", async () => {
  const navigator = fakeNavigator();
  // Only the first read fails. A failed read counts as seen, so the intro stays away once and
  // comes at the next call.
  phone.storage.getItem.mockRejectedValueOnce(new Error("No storage"));
  await ZURUtil.gotoIntroScreen(navigator);
  expect(navigator.showModal).not.toHaveBeenCalled();
  await ZURUtil.gotoIntroScreen(navigator);
  expect(navigator.showModal).toHaveBeenCalledOnce();
  await ZURUtil.setSkipIntro();
  await ZURUtil.gotoIntroScreen(navigator);
  expect(navigator.showModal).toHaveBeenCalledOnce();
});

test("the share link takes a day after it, and opens the predictions", () => {
  // The link already has its "?screen=" part, which is why a further parameter can simply be
  // joined with "&".
  const link = new URL(`${ZURUtil.getShareUrl()}&date=2026-05-15`);
  expect([link.pathname, link.searchParams.get("date")]).toEqual(["/saudi-pro-league", "2026-05-15"]);
});
