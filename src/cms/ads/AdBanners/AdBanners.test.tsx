/*
 * Renders ad rows through the same dispatcher that pages use and checks what is shown, requested
 * and reported. The ad request and two trackers are spied on; each case sets the server's answer,
 * shows a row, and where impressions matter marks it as seen. Two cases hold the answer back, to
 * check that nothing is reported before the ads are there.
 */
import { act, cleanup, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../../platform";
import { fakeNavigator } from "../../../../shell/testing/fakeNavigator";
import { fakePlatform } from "../../../../shell/testing/fakes";
import { Analytics } from "../../../analytics/Analytics";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import { ApiClient } from "../../../api/ApiClient";
import type { ViewableRow } from "../../../kit/ViewableItemsHandler";
import { Module } from "../../Module";
import { registerModules } from "../../moduleTable";
import { modules } from "../modules";
import type { AdRow } from "./AdsManager";

registerModules(modules);
const post = vi.spyOn(ApiClient, "post");
const trackGapt = vi.spyOn(Analytics, "trackGapt").mockImplementation(() => undefined);
const trackImp = vi.spyOn(AnalyticsAds, "trackImp").mockImplementation(() => undefined);

beforeEach(() => {
  providePlatform(fakePlatform());
  post.mockReset();
  for (const spy of [trackGapt, trackImp]) spy.mockClear();
});

/** Shows a row as a page does, and answers how it comes on the screen. */
async function show(item: AdRow) {
  // The ref gives access to the row's own visibility callback, which a scrolling list would
  // otherwise call.
  const row = createRef<ViewableRow>();
  render(<Module ref={row} item={item} index={0} navigator={fakeNavigator()} canonicalUrl="/" />);
  // An empty async act lets answers that are already settled arrive and redraw the row before the
  // case looks at it.
  await act(async () => undefined);
  return { see: () => act(async () => row.current?.onViewableChanged?.(true)) };
}

const moduleHeader = { titleText: "Offers" };
const slot = { slotId: "a", titleText: "own", gapt: { name: "a" } };

test("a row asks once for its ads, and keeps them while its list has it taken down", async () => {
  const ad = { id: "a", titleText: "ad" };
  post.mockResolvedValue({ data: [ad] });
  const item = { type: "adBannerModule", moduleHeader, banners: [slot, { titleText: "page" }] };
  // Both rounds pass the same item object, since the row's ads are remembered under it; a copy
  // would ask again.
  for (const _time of [1, 2]) {
    await show(item);
    expect(screen.getByText("ad")).toBeTruthy();
    expect(screen.getAllByText("Offers")).toHaveLength(1);
    cleanup();
  }
  // Only the banner with a slotId is asked for, so the page's own banner adds nothing to the
  // request.
  expect(post.mock.calls).toEqual([["/_svc/mp-ads-api-adserver/ads/get-by-slot-codes", ["a"]]]);
  expect(trackImp.mock.calls).toEqual([[[ad]]]);
});

test("an ad that is missing leaves the others of its row", async () => {
  const ad = { slotCode: "b", titleText: "ad", impressionUrls: ["https://ads.example/b"] };
  post.mockResolvedValue({ data: [null, ad] });
  await show({ type: "adBannerModule", banners: [{ ...slot, imageUrl: "own" }, { slotId: "b" }] });
  // Slot a has no ad but has a picture of its own, so it stays; slot b is matched by slotCode, as
  // the ad has no id.
  expect(["own", "ad"].map((text) => screen.queryAllByText(text).length)).toEqual([1, 1]);
  expect(trackImp.mock.calls).toEqual([[[ad]]]);
});

test.each([
  ["no answer", () => Promise.reject(new Error("offline"))],
  ["no ads", () => Promise.resolve({ data: null })],
  ["something else", () => Promise.resolve({ data: "<html>" })],
])("after %s an empty row is gone, header and all, and its slots are reported once", async (_, answer) => {
  post.mockImplementation(answer as never);
  const { see } = await show({ type: "adBannerSlider", moduleHeader, banners: [slot] });
  // The slot has no picture to fall back on, so no banner is left and the header goes too.
  expect(screen.queryByText("Offers")).toBeNull();
  expect(trackGapt).not.toHaveBeenCalled();
  await see();
  await see();
  // The empty slot's own record is reported for the row, and seeing the row a second time adds no
  // call.
  expect(trackGapt.mock.calls).toMatchObject([[{ type: "impression", data: [{ gapt: { name: "a" } }] }]]);
});

test("a row without ads behind a tab leaves the tabs, and what is behind the others", async () => {
  post.mockResolvedValue({ data: [] });
  const full = { type: "adBannerModule", tabTitle: "Today", banners: [{ titleText: "page" }] };
  const empty = { type: "adBannerModule", tabTitle: "Sponsored", banners: [slot] };
  await show({ type: "tabs", modules: [full, empty] } as AdRow);
  // Only the row with a slotId makes a request; the full one has nothing to ask for.
  expect(post).toHaveBeenCalledTimes(1);
  const frames = screen.getAllByTestId("page-row").map((frame) => getComputedStyle(frame).display);
  expect(frames).toEqual(["flex", "flex"]);
});

test.each(["contextualAdBannerModule", "contextualAdBannerSlider"])(
  "the ads of a %s come with the page, in one frame",
  async (type) => {
    const own = { ...slot, id: "a", label: { text: "Ad" } };
    await show({ type, moduleHeader, banners: [own] });
    // The dispatcher draws the frame here, so the ad row must return its content bare, or the
    // header would appear twice.
    expect(screen.getAllByText("Offers")).toHaveLength(1);
    expect(screen.getByText("own")).toBeTruthy();
    expect(post).not.toHaveBeenCalled();
    // The ad is the page's own banner, so that very banner is reported as the ad impression,
    // without a request.
    expect(trackImp.mock.calls).toEqual([[[own]]]);
  },
);

test("a slider reports the banner that is in view, once it has an ad", async () => {
  // Replaced by the promise's resolver below, so the case decides when the ads arrive.
  let answer = (_response: unknown): void => undefined;
  post.mockReturnValue(new Promise((resolve) => (answer = resolve)) as never);
  const { see } = await show({ type: "adBannerSlider", banners: [{ slotId: "a" }, { gapt: { name: "b" } }] });
  await see();
  // Until the answer comes the slot is a placeholder whose gapt is null, so the banner in view has
  // nothing to report.
  expect(trackGapt).not.toHaveBeenCalled();
  await act(async () => answer({ data: [{ id: "a", linkUrl: "/ad", gapt: { name: "ad" } }] }));
  expect(trackGapt.mock.calls).toMatchObject([[{ type: "impression", toUrl: "/ad", fromUrl: "/" }]]);
});

test.each(["adBannerModule", "adBannerModuleStrip"])(
  "a %s reports its banners once, when its ads are there",
  async (type) => {
    let answer = (_response: unknown): void => undefined;
    post.mockReturnValue(new Promise((resolve) => (answer = resolve)) as never);
    const { see } = await show({ type, banners: [{ slotId: "a" }, { gapt: { name: "b" } }] });
    await see();
    expect(trackGapt).not.toHaveBeenCalled();
    await act(async () => answer({ data: [{ id: "a", gapt: { name: "ad" } }] }));
    await see();
    // One call carries both banners, although the second was complete from the start: a row
    // reports as a whole and waits for its ads. Seeing it again adds nothing.
    expect(trackGapt.mock.calls).toMatchObject([
      [{ type: "impression", fromUrl: "/", data: [{ gapt: { name: "ad" } }, { gapt: { name: "b" } }] }],
    ]);
  },
);
