/*
 * Checks the three ways into the game by the arguments of the modal that each one opens: which tab
 * is current and what the tabs' screens are passed.
 */
import { expect, test } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import { ZURUtil } from "./ZURUtil";

const { ZUR_HOME, ZUR_SCHEDULE, ZUR_PREDICT } = TabBarItemIndex;
const day = { date: "2024-05-15", screen: "matches" };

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
  // The fake must be in place before the game is opened, as its own showModal is what gets
  // inspected.
  const phone = fakePlatform();
  providePlatform(phone);
  open();
  // All five tabs are expected to carry the same passProps, so a day's parameters reach every tab
  // and not just the predictions.
  expect(phone.navigation.showModal.mock.lastCall?.[0]).toMatchObject({
    bottomTabs: {
      id: "ZUR_BOTTOM_TABS",
      children: Array(5).fill({ stack: { children: [{ component: { passProps } }] } }),
      options: { bottomTabs: { currentTabIndex, titleDisplayMode: "alwaysShow" } },
    },
  });
});
