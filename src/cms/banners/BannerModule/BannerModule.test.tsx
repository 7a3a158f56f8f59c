/*
 * Renders whole banner rows and checks which banners are reported, when, and how many are drawn.
 * The analytics calls are replaced by spies, and show() draws a row off the screen first, so that
 * each test decides when it is seen. The spies, the platform and the selected marketplace are
 * shared by all tests, and the hooks below put them back between one test and the next.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { FoodAnalytics } from "../../../../marketplaces/food/FoodAnalytics";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { Analytics } from "../../../analytics/Analytics";
import { Marketplace } from "../../../marketplace/Marketplace";
import type { MarketplaceKey } from "../../../marketplace/MarketplaceContext";
import type { BannerRow, CmsBanner } from "../CmsBanner";
import { BannerModule, type BannerModuleProps } from ".";

/**
 * Both spies do nothing but record, so the tests read the reports from their calls.
 */
const trackGapt = vi.spyOn(Analytics, "trackGapt").mockImplementation(() => undefined);
const trackGrid = vi.spyOn(FoodAnalytics, "trackGridGaptImpression").mockImplementation(() => undefined);

beforeEach(() => {
  providePlatform(fakePlatform());
  trackGapt.mockClear();
  trackGrid.mockClear();
});
// The marketplace is a static field that a test below writes; left as it is, it would change the
// rows of later tests.
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

/**
 * The link carries the name, so a reported toUrl tells which banner it was.
 */
const banner = (name: string): CmsBanner => ({ titleText: name, linkUrl: `/${name}`, gapt: { name } });
const many = (count: number) => Array.from({ length: count }, (_, index) => banner(`b${index}`));
const reported = () => trackGapt.mock.calls.map(([{ toUrl }]) => toUrl);

/**
 * Each update starts from the props given here and not from the update before, so a test that
 * changes the data has to pass isViewable again.
 */
function show(data: BannerRow) {
  const navigator = fakeNavigator();
  const element = (more: Partial<BannerModuleProps>) => (
    <BannerModule navigator={navigator} canonicalUrl="/" effectiveScreenWidth={360} data={data} {...more} />
  );
  const view = render(element({ isViewable: false }));
  return { ...view, update: (more: Partial<BannerModuleProps>) => view.rerender(element(more)) };
}

// The expected banners are those in view at first. A carousel defaults to 2.5 in view, rounded up
// to 3; a highlighted one counts 1; a scroller with 2 columns of 2 rows counts 4.
test.each<[string, BannerRow, string[]]>([
  ["carousel", { type: "bannerModuleCarousel", banners: many(5) }, ["/b0", "/b1", "/b2"]],
  ["highlighted carousel", { type: "bannerModuleCarousel", isHighlighted: true, banners: many(5) }, ["/b0"]],
  [
    "scroller",
    { type: "bannerModuleScroller", numPerRow: 2, banners: many(5) },
    ["/b0", "/b1", "/b2", "/b3"],
  ],
  // The page reports the whole row.
  ["strip", { type: "bannerModuleStrip", banners: many(2) }, []],
])(
  "the banners of a %s are reported once when the row is seen, however often it is drawn",
  (_, data, seen) => {
    const first = show(data);
    expect(reported()).toEqual([]);
    first.update({ isViewable: true });
    first.update({ isViewable: false });
    first.update({ isViewable: true });
    first.unmount();
    // A new component gets the same data object: what was reported is remembered with the row and
    // outlives the unmount.
    show(data).update({ isViewable: true });
    expect(reported()).toEqual(seen);
  },
);

test("a place for an advertisement is reported when it has been filled", () => {
  // The first banner has no promotion records, so it is passed over and can still be reported
  // later.
  const { update } = show({ type: "bannerModuleCarousel", banners: [{ titleText: "empty" }, banner("b1")] });
  update({ isViewable: true });
  expect(reported()).toEqual(["/b1"]);
  // The row is a new object here, yet b1 keeps its index and records and isn't reported again.
  update({ isViewable: true, data: { type: "bannerModuleCarousel", banners: [banner("ad"), banner("b1")] } });
  expect(reported()).toEqual(["/b1", "/ad"]);
});

test.each(["bannerModuleCarousel", "bannerModuleScroller"])(
  "what comes into a %s in the place of other banners is reported, what stays isn't again",
  (type) => {
    const { update, unmount } = show({ type, banners: [banner("a1"), banner("a2")] });
    update({ isViewable: true });
    // A mark is made of index and records: a1 matches its old one at index 0, while b2 makes a new
    // one at index 1.
    const changed = { type, banners: [banner("a1"), banner("b2")] };
    update({ isViewable: true, data: changed });
    unmount();
    show(changed).update({ isViewable: true });
    expect(reported()).toEqual(["/a1", "/a2", "/b2"]);
  },
);

// Without viewMoreRow a grid folds after 2 lines of 2, which gives 4; zarn doesn't fold and shows
// all 7.
test.each<[MarketplaceKey, number]>([
  ["zarn", 7],
  ["food", 4],
  ["zarninstant", 4],
])("on %s a long grid shows %i banners at first", (marketplace, shown) => {
  // Set before the row is drawn, because the grid reads the marketplace while it renders.
  Marketplace._selectedMarketplace = marketplace;
  show({ type: "bannerModule", numPerRow: 2, showViewMore: true, banners: many(7) });
  // The pattern matches banner titles but not the button. Finding only 4 also shows that folded
  // banners are not in the document at all.
  expect(screen.getAllByText(/^b\d$/)).toHaveLength(shown);
  const more = screen.queryByText(/view_more/i);
  expect(Boolean(more)).toBe(shown < 7);
  if (more) fireEvent.click(more);
  expect(screen.getAllByText(/^b\d$/)).toHaveLength(7);
  // What was folded away counts in food when it is opened.
  expect(trackGrid.mock.calls.map(([banners]) => (banners as CmsBanner[]).length)).toEqual(
    marketplace === "food" ? [4, 3] : [],
  );
});

test("nothing is drawn in automated runs of the phones' own shell", () => {
  // The fake is copied with one launch argument changed, and the next beforeEach replaces it.
  const phone = fakePlatform();
  providePlatform({ ...phone, application: { ...phone.application, launchArguments: { isE2E: true } } });
  expect(show({ type: "bannerModule", banners: many(2) }).container.textContent).toBe("");
});
