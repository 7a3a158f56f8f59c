/*
 * Checks that a warning is shown once per `uniqueId`, using the fake platform's storage, which is
 * renewed before each test so that no shown id carries over.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { platform, providePlatform } from "../../platform";
import { fakeNavigator } from "../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../shell/testing/fakes";
import { FoodCartWarningMessageUtil } from "./FoodCartWarningMessageUtil";
import type { FoodWarningData } from "./FoodCheckoutSessionData";

const { present, hasNewWarning } = FoodCartWarningMessageUtil;
beforeEach(() => providePlatform(fakePlatform()));

test.each<[string, FoodWarningData, number]>([
  ["once", { uniqueId: "a", title: "Prices have changed" }, 1],
  ["each time where it has no name", { title: "Prices have changed" }, 2],
  ["never without a title", { uniqueId: "a" }, 0],
])("a warning that comes twice is shown %s", async (_, warning, times) => {
  const navigator = fakeNavigator();
  const onShow = vi.fn();
  // Both calls start before either has stored anything. The second sees the first one's id only
  // because `present` runs its tasks in turn.
  await Promise.all([present(navigator, warning, onShow), present(navigator, warning, onShow)]);
  expect(navigator.showOverlay).toHaveBeenCalledTimes(times);
  expect(onShow).toHaveBeenCalledTimes(times);
  // Only the row without a title ends as new: its id was never stored. A warning without an id is
  // never new.
  expect(await hasNewWarning(warning.uniqueId)).toBe(Boolean(warning.uniqueId) && times === 0);
});

test("a phone that can't read what it has shown doesn't keep anybody from ordering", async () => {
  // A failed read blocks both the overlay and the claim that the warning is new.
  vi.mocked(platform.storage.getItem).mockRejectedValue(new Error());
  const navigator = fakeNavigator();
  await present(navigator, { uniqueId: "a", title: "Prices have changed" });
  expect(navigator.showOverlay).not.toHaveBeenCalled();
  expect(await hasNewWarning("a")).toBe(false);
});
