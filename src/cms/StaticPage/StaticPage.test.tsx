/*
 * Checks what a static page reports to analytics and which search bar stands above it. The helper
 * `show` draws the page inside a store and hands back the fake navigator, through which a test can
 * make the screen disappear and appear. Analytics calls are caught by one spy that the tests
 * share.
 */
import { act, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { configureStore } from "../../app/configureStore";
import type { StaticPageData } from "../../catalog/CatalogPageData";
import { I18n } from "../../i18n/I18n";
import { Marketplace } from "../../marketplace/Marketplace";
import type { MarketplaceKey } from "../../marketplace/MarketplaceContext";
import { texts } from "../../search/texts";
import { StaticPage } from ".";
import type { StaticPageProps } from "./StaticPage";

/**
 * The empty implementation keeps events from going out while their arguments are still recorded.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);

// The platform and the texts have to be in place before a page is drawn. Clearing the spy forgets
// earlier calls but keeps its empty implementation, so the counts below start at zero for each
// test.
beforeEach(() => {
  providePlatform(fakePlatform());
  I18n.configure(texts);
  track.mockClear();
});
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

const recommended = [{ modules: [{ type: "recommendedProducts" }] }];

/**
 * The given content is spread last, so a case can override the type and the address "/a".
 */
function show(content: Partial<StaticPageData>, props: Partial<StaticPageProps> = {}) {
  const navigator = fakeNavigator();
  render(
    <Provider store={configureStore()}>
      <StaticPage
        content={{ type: "static", canonical_url: "/a", ...content }}
        navigator={navigator}
        {...props}
      />
    </Provider>,
  );
  return navigator;
}

test("a page is reported the first time that it is seen", () => {
  const navigator = show({ storeInfo: { storeCode: "S" }, analytics: { ed: { a: 1 } } });
  act(() => {
    // The page is already seen once when it is drawn; leaving and coming back makes a second time,
    // which must add no report.
    navigator.disappear();
    navigator.appear();
  });
  // Comparing the whole list of calls fixes their number and order as well as their content.
  expect(track.mock.calls).toEqual([
    ["page_static", { curl: "/a", sc: "S", ed: { a: 1 } }],
    ["recommendation", expect.objectContaining({ event: "page_static", curl: "/a" })],
  ]);
});

// The last value is the number of expected reports: recommendations among the page's own sections
// give none from here, those among the extra sections give one.
test.each([
  ["its own", { data: recommended }, {}, 0],
  ["extra", {}, { extraCmsData: recommended }, 1],
])("recommendations among %s sections", (_, content, props, reports) => {
  show(content, props);
  expect(track.mock.calls.filter(([name]) => name === "recommendation")).toHaveLength(reports);
});

test.each<[MarketplaceKey, Partial<StaticPageData>, Partial<StaticPageProps>, string | undefined]>([
  ["zarn", {}, {}, "What are you looking for?"],
  ["zarn", { storeInfo: { settings: { name: "Apple" } } }, {}, "Search in Apple"],
  // Some servers send an empty record for no sections.
  ["zarn", { data: {} as never }, {}, "What are you looking for?"],
  ["zarn", {}, { isHomeScreen: true }, undefined],
  // Nowhere else to search with a single marketplace.
  ["zarn", {}, { isCategoriesScreen: true }, undefined],
  ["money", {}, {}, undefined],
])("search above a page of %s (%j, %j)", (marketplace, content, props, name) => {
  // Set before drawing, since the page reads the marketplace while it renders.
  Marketplace._selectedMarketplace = marketplace;
  show(content, props);
  // Without a button the result is undefined, which stands for no search bar. `queryByRole` throws
  // when it finds several buttons, so a case also fails if a second one appears.
  expect(screen.queryByRole("button")?.getAttribute("aria-label") ?? undefined).toBe(name);
});
