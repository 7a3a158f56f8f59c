/*
 * Checks when the ad row asks for ads, when it goes away and when its label shows. A fake AdBanner
 * draws nothing and stores its props by ad unit, so a test can play the ad service by calling
 * onAdLoaded or onAdFailed itself. Those calls stand in act, so React has redrawn before the next
 * check.
 */
import { act, render, screen } from "@testing-library/react";
import { beforeEach, expect, test } from "vitest";
import { type AdBannerProps, providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { type AdManagerRow, GoogleAdBannerModule } from ".";

const ads = new Map<string, AdBannerProps>();
function AdBanner(props: AdBannerProps) {
  ads.set(props.unitId, props);
  return null;
}
beforeEach(() => {
  ads.clear();
  const platform = fakePlatform();
  providePlatform({ ...platform, views: { ...platform.views, AdBanner } });
});

const row: AdManagerRow = {
  moduleHeader: { titleText: "Partners" },
  label: { text: "Ad" },
  banners: [
    { accountId: "7", adUnitName: "top", adSizes: [[320, 50], "fluid"], ratio: 2 },
    { accountId: "7", adUnitName: "low", adSizes: ["fluid"] },
  ],
};
const show = (payload: AdManagerRow, navigator = fakeNavigator()) =>
  render(<GoogleAdBannerModule payload={payload} navigator={navigator} isViewable />);
const isShown = () => screen.queryByText("Partners") !== null;
const isLabelled = () => screen.queryByText("Ad") !== null;

test("ads load once the screen has been shown; the row goes when none came", async () => {
  const navigator = fakeNavigator();
  // Hidden before the first drawing, so the row starts out as not yet seen.
  navigator.disappear();
  show(row, navigator);
  expect(ads.size).toBe(0);
  act(() => navigator.appear());
  expect(ads.get("/7/top")).toMatchObject({ sizes: ["320x50", "fluid"], ratio: 2 });

  // One failure leaves the other slot open, so the frame stays until the second one fails.
  act(() => ads.get("/7/top")?.onAdFailed?.());
  expect([isShown(), isLabelled()]).toEqual([true, false]);
  act(() => ads.get("/7/low")?.onAdFailed?.());
  expect(isShown()).toBe(false);
});

test("the label waits for the first ad", () => {
  // A copy of row, because the outcomes of its ads are remembered with the row and the test above
  // left both failed.
  show({ ...row });
  expect(isLabelled()).toBe(false);
  act(() => ads.get("/7/low")?.onAdLoaded?.());
  expect(isLabelled()).toBe(true);
});

test("an ad keeps its label where its row comes again, and another ad unit loads its own", () => {
  const navigator = fakeNavigator();
  const at = (payload: AdManagerRow) => (
    <GoogleAdBannerModule payload={payload} navigator={navigator} isViewable />
  );
  const { rerender } = render(at({ ...row }));
  act(() => ads.get("/7/top")?.onAdFailed?.());
  act(() => ads.get("/7/low")?.onAdLoaded?.());
  // The same units at the same places keep their outcomes, while the new unit below gets a new id
  // and starts without one.
  rerender(at({ ...row, innerSpacing: 12 }));
  expect(isLabelled()).toBe(true);
  rerender(at({ ...row, banners: [{ accountId: "7", adUnitName: "new", adSizes: ["fluid"] }] }));
  expect([isLabelled(), ads.has("/7/new")]).toEqual([false, true]);
});

// An empty list leaves no frame, as every holds for no items. A slot without accountId makes no
// request and so cannot fail, which leaves the frame standing.
test.each([
  [[], false],
  [[{ adUnitName: "top", adSizes: ["320x50"] }], true],
])("with the slots %j the frame shows: %s", (banners, isFramed) => {
  show({ ...row, banners });
  expect([isShown(), ads.size]).toEqual([isFramed, 0]);
});
