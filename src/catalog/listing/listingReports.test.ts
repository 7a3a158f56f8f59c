/*
 * Checks the reports of a listing at two levels: the functions that build them, called with small
 * literals, and the tracker, run on a real ListingContent. What the tracker sends is read back
 * from a spy on AnalyticsZAT.track, where page and product reports arrive together and are told
 * apart by name. The link for sharing is checked at the end.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import type { CatalogListing } from "../CatalogPageData";
import { ListingContent } from "./ListingContent";
import { ListingTracker } from "./ListingTracker";
import { impressionReport, type ListingOrigin, offerLists, pageReport } from "./listingReports";
import { getProductBoxRows } from "./listingRows";
import { shareLink } from "./shareLink";

/**
 * The empty implementation keeps reports from going out, while the spy still records each call.
 */
const track = vi.spyOn(AnalyticsZAT, "track").mockImplementation(() => undefined);
// The platform is set up anew for each test. Clearing removes the recorded calls but keeps the
// empty implementation, so no test counts the reports of another.
beforeEach(() => {
  providePlatform(fakePlatform());
  track.mockClear();
});

/**
 * Codes count from 1: two hits are o1 and o2.
 */
const hits = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ offer_code: `o${index + 1}` }));

// Of 23 hits 7 + 7 + 6 = 20 are listed and the last three are in no list. With 3 hits two lists
// are empty text, which split turns into one empty entry; the filter drops it, so the length is 0.
test.each([
  [23, [7, 7, 6]],
  [3, [3, 0, 0]],
])("the offers of %i hits go in lists of %j", (count, lengths) => {
  const lists = Object.values(offerLists(hits(count)));
  expect(lists.map((list) => list.split(",").filter(Boolean).length)).toEqual(lengths);
});

// User input or an image search makes it "search"; a query alone is still "browse".
test.each<[string, ListingOrigin]>([
  ["search", { searchQuery: "tv", userInput: "0:tv" }],
  ["search", { isImageSearch: true }],
  ["browse", { searchQuery: "tv" }],
])("%s is how the customer came with %j", (sb, origin) => {
  const report = pageReport({}, { hitId: "h", facets: [] }, { ...origin, analytics: { st: "own" } });
  expect(report).toMatchObject({ sb, hid: "h", st: "own", fd_filter: false });
});

test("a product that both quick deliveries bring is reported as the quicker one's", () => {
  // The hit has both deliveries. The banner and xMP name the instant one, yet is_dartex stays
  // true. The search has no page, which is reported as page 1.
  const hit = { instant: { sku: "i" }, dartex: { sku_config: "d" } };
  expect(impressionReport(hit, 1, { search: {} }, undefined, {})).toMatchObject({
    banner_type: "zarn_instant",
    xMP: ["zarninstant"],
    is_dartex: true,
    pageNumber: 1,
  });
});

test("each tile is reported once until the listing shows something else, with the data of its page", () => {
  const first: CatalogListing = { hits: hits(4), search: { limit: 2 }, analytics: { ed: { page: 1 } } };
  const content = new ListingContent(first, () => ({}) as never);
  // Two pages of analytics data for four hits at a limit of 2: the first two hits belong to the
  // first entry, the other two to the second.
  content.state = { ...content.state, analyticsDataList: [{ ed: { page: 1 } }, { ed: { page: 2 } }] };
  const tracker = new ListingTracker(content, () => ({}));
  const seen = () =>
    track.mock.calls.flatMap(([name, report]) =>
      name === "product_impression" ? [[report?.offerCode, report?.ix, report?.ed]] : [],
    );
  const rows = getProductBoxRows(content.state.hits, 2);
  // Every row comes into view twice, and the second time must add nothing.
  for (const row of [...rows, ...rows]) tracker.trackTiles(row, 2);
  const once = [
    ["o1", 1, { page: 1 }],
    ["o2", 2, { page: 1 }],
    ["o3", 3, { page: 2 }],
    ["o4", 4, { page: 2 }],
  ];
  expect(seen()).toEqual(once);
  // The same answer again is enough: the tracker forgets by being told of a replacement, not by
  // comparing hits.
  tracker.trackReplaced(first);
  for (const row of rows) tracker.trackTiles(row, 2);
  expect(seen()).toEqual([...once, ...once]);
});

test("the page is reported once, and again for each answer that replaces it", () => {
  const content = new ListingContent({ canonical_url: "/a" }, () => ({}) as never);
  const tracker = new ListingTracker(content, () => ({}));
  // The second call must be stopped by the flag, so "/a" is expected once.
  for (const _time of [1, 2]) tracker.track();
  tracker.trackReplaced({ canonical_url: "/b" });
  const pages = track.mock.calls.filter(([name]) => name === "page_catalog");
  expect(pages.map(([, report]) => report?.curl)).toEqual(["/a", "/b"]);
});

// The parameter follows a question mark, or an ampersand where the path already has a query.
test.each([
  ["/phones", "/phones?utm_source=L2329098Y"],
  ["/search?q=tv", "/search?q=tv&utm_source=L2329098Y"],
])("%s is shared as a link of its own", (path, link) => {
  expect(shareLink(path)).toContain(`/en-ae${link}`);
});
