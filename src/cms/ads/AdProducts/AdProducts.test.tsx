/*
 * Checks what the two sponsored rows report and where their presses lead. Spies replace the
 * trackers: pixel reports are collected as short strings in one list, in the order they were sent,
 * while the other two trackers keep their calls. A row is first drawn unseen and then again as
 * seen or unseen, so the tests can tell mounting from viewing.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { Analytics } from "../../../analytics/Analytics";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import { AnalyticsZAT } from "../../../analytics/AnalyticsZAT";
import { configureStore } from "../../../app/configureStore";
import { AdMultiProductsBannerModule, AdProductsListBannerModule, type AdProductsRow } from ".";

const trackGapt = vi.spyOn(Analytics, "trackGapt").mockImplementation(() => undefined);
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
const pixels: string[] = [];
for (const kind of ["trackImp", "trackView"] as const) {
  // One string for a call: trackImp with three products gives "trackImp p0,p1,p2".
  vi.spyOn(AnalyticsAds, kind).mockImplementation((ads) => {
    pixels.push(`${kind} ${(ads ?? []).map((ad) => (ad as { title: string }).title).join()}`);
  });
}
vi.spyOn(AnalyticsAds, "trackClick").mockImplementation((urls) => {
  pixels.push(`trackClick ${urls?.join()}`);
});

beforeEach(() => {
  providePlatform(fakePlatform());
  // mockClear forgets the calls but keeps the silent implementations. The list is emptied in place
  // because the spies hold on to this very array.
  for (const spy of [trackGapt, track]) spy.mockClear();
  pixels.length = 0;
});

const product = (title: string) => ({ title, link: `/${title}`, clickUrls: [`click-${title}`] });
/**
 * Makes new objects at each call, since once-only reports are remembered by object. An empty
 * viewUrls is enough for the header to report its view.
 */
const makeRow = (more?: AdProductsRow): AdProductsRow => ({
  header: { title: "Brand", subtitle: "Store", link: "/brand", viewUrls: [], clickUrls: ["click-brand"] },
  products: ["p0", "p1", "p2"].map(product),
  ...more,
});
/**
 * A row has no title of its own, so its promotion reads "impression row", while a product's click
 * reads "click p1".
 */
const reported = () =>
  trackGapt.mock.calls.map(([{ type, data }]) => `${type} ${(data as { title?: string }).title ?? "row"}`);

function show(Component: typeof AdMultiProductsBannerModule, payload: AdProductsRow) {
  const navigator = fakeNavigator();
  const store = configureStore();
  const parentContext = { previousHitId: "hit" };
  const at = (isSeen: boolean) => (
    <Provider store={store}>
      <Component
        payload={payload}
        navigator={navigator}
        parentContext={parentContext}
        isViewable={isSeen}
        isTrackable={isSeen}
      />
    </Provider>
  );
  // Later drawings pass the same payload and navigator, so what is remembered for the row still
  // holds.
  const view = render(at(false));
  return { navigator, see: (isSeen: boolean) => view.rerender(at(isSeen)) };
}

test("products of a brand count as viewed at each sight, and as a promotion once", () => {
  const { see, navigator } = show(AdMultiProductsBannerModule, makeRow());
  // The header's report comes first because React runs the effects of children before those of
  // their parent.
  expect(pixels).toEqual(["trackView Brand", "trackImp p0,p1,p2"]);
  expect(track.mock.calls).toEqual([["header_brand_ads_pdp_view", { phid: "hit" }]]);
  pixels.length = 0;
  for (const isSeen of [true, false, true]) see(isSeen);
  expect(pixels).toEqual(["trackView p0,p1,p2", "trackView p0,p1,p2"]);
  expect(reported()).toEqual(["impression row"]);

  pixels.length = 0;
  fireEvent.click(screen.getByText("p1"));
  fireEvent.click(screen.getByText("Store"));
  expect(pixels).toEqual(["trackClick click-p1", "trackClick click-brand"]);
  expect(reported()).toEqual(["impression row", "click p1"]);
  expect(track.mock.lastCall).toEqual(["header_brand_ads_pdp_click", { phid: "hit" }]);
  expect(navigator.push.mock.calls).toMatchObject(
    ["/p1", "/brand"].map((unstructured) => [
      { screen: "zarn.DynamicLoaderScreen", passProps: { unstructured } },
    ]),
  );
});

test("the first two of a list count as viewed from the start, once for as long as the page lives", () => {
  const row = makeRow();
  // The same row is mounted twice, and the second mount adds no report.
  for (const _time of [1, 2]) show(AdProductsListBannerModule, row);
  expect(pixels).toEqual(["trackView Brand", "trackImp p0,p1,p2", "trackView p0", "trackView p1"]);
  expect(reported()).toEqual([]);
});

test("a brand's banner opens the brand's store and counts its own click", () => {
  // The banner has no link, so the store it opens is the header's. track stays silent because
  // AdProductHeader is not drawn in this layout.
  const banner = { image: "https://cdn.example/banner.png", title: "banner", clickUrls: ["click-banner"] };
  const { navigator } = show(AdProductsListBannerModule, makeRow({ banner }));
  expect(pixels).toContain("trackView Brand,banner");
  expect(track).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole("button", { name: "Store" }));
  expect(pixels.at(-1)).toBe("trackClick click-banner");
  expect(navigator.push.mock.lastCall).toMatchObject([{ passProps: { unstructured: "/brand" } }]);
});
