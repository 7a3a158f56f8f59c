/*
 * Drives ListingContent without rendering anything, to pin down how its requests, answers and
 * resets interleave. The catalog service is replaced by a queue: each request waits in it until
 * the test answers or fails it, so answers can come in any order. A test opens a content with a
 * first page, calls its methods, settles requests by their index and then reads the state. The
 * marketplace is a global that some tests change, so it is put back after each one.
 */
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakePlatform } from "../../../shell/testing/fakes";
import { Marketplace } from "../../marketplace/Marketplace";
import type { CatalogListing, CatalogSearchQuery } from "../CatalogPageData";
import { CatalogService } from "../CatalogService";
import { ListingContent } from "./ListingContent";

interface Asked {
  search: CatalogSearchQuery;
  answer: (listing: CatalogListing) => Promise<void>;
  fail: () => Promise<void>;
}
let asked: Asked[];

/**
 * A timer fires only after the promise callbacks already queued, so the content has dealt with an
 * answer by the time this resolves.
 */
const rest = () => new Promise<void>((resolve) => setTimeout(resolve));
const screen = { scrollToTop: vi.fn(), onReplaced: vi.fn(), onNextPage: vi.fn() };
/**
 * The mock below is moved above the imports, so the function it uses has to be created there as
 * well.
 */
const alert = vi.hoisted(() => vi.fn());
vi.mock("../../api/showGenericError", () => ({ showGenericError: alert }));

beforeEach(() => {
  providePlatform(fakePlatform());
  asked = [];
  vi.clearAllMocks();
  vi.spyOn(CatalogService, "getCatalogData").mockImplementation(
    (search) =>
      new Promise((resolve, reject) => {
        asked.push({
          search,
          answer: (data) => {
            resolve({ data } as never);
            return rest();
          },
          fail: () => {
            reject(new Error("offline"));
            return rest();
          },
        });
      }) as never,
  );
});
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

const at = (index: number) => asked[index] as Asked;
/**
 * The last spread replaces whole fields: a search given in `more` drops page, q and own together.
 * With nbPages at 3, a request for page 4 is never due.
 */
const page = (number: number, sku: string, more: CatalogListing = {}): CatalogListing => ({
  hits: [{ sku }],
  nbPages: 3,
  search: { page: number, q: "tv", own: "kept" },
  ...more,
});
const skus = ({ state }: ListingContent) => state.hits.map(({ sku }) => sku).join();

function open(first = page(1, "a")) {
  const content = new ListingContent(first, () => screen);
  // The content ignores answers while nobody listens, so without this empty listener no answer
  // would change the state.
  const leave = content.subscribe(() => undefined);
  return { content, leave };
}

test("pages follow each other once each, and a failed one is asked for again", async () => {
  const { content } = open();
  void content.loadNextPage();
  // The first call notes page 2 as loaded before it waits, so this one returns without a request.
  void content.loadNextPage();
  expect(asked.map(({ search }) => search)).toEqual([
    { page: 2, q: "tv", own: "kept", excludeOutletCodes: [] },
  ]);
  // Some servers write the number as a text.
  await at(0).answer(page("2" as never, "b"));
  expect(skus(content)).toBe("a,b");
  // The text "2" has to be turned into a number before 1 is added, giving page 3 and not "21".
  void content.loadNextPage();
  await at(1).fail();
  expect(content.state.isLoadingPage).toBe(false);
  content.resume();
  // The first resume clears the failure mark at once, so the second asks for nothing.
  content.resume();
  await at(2).answer(page(3, "c"));
  expect(skus(content)).toBe("a,b,c");
  void content.loadNextPage();
  expect(asked).toHaveLength(3);
});

test("a page of the old search does not join the new one", async () => {
  const { content } = open();
  void content.loadNextPage();
  void content.getCatalogData({ q: "tv", brand: ["x"] });
  await at(1).answer(page(1, "new"));
  // The new answer has changed the content's identity, so this page, requested under the old one,
  // is dropped.
  await at(0).answer(page(2, "old"));
  expect(skus(content)).toBe("new");
  void content.loadNextPage();
  // Page 2 was asked for before, but for the old search. Replacing the content forgets the pages
  // loaded.
  expect(at(2).search.page).toBe(2);
});

test("the last search asked for holds, whichever answer comes first", async () => {
  const { content } = open();
  const [first, second] = [vi.fn(), vi.fn()];
  void content.getCatalogData({ q: "1" }, first);
  void content.getCatalogData({ q: "2" }, second);
  expect(content.state.pendingSearch).toEqual({ q: "2" });
  await at(1).answer(page(1, "two"));
  await at(0).answer(page(1, "one"));
  expect(skus(content)).toBe("two");
  // Each caller hears exactly once, and the overtaken one is told that its search is not shown.
  expect([first.mock.calls, second.mock.calls]).toEqual([[[false]], [[true]]]);

  void content.getCatalogData({ q: "3" });
  // Showing an answer from elsewhere also takes a turn, which makes the search for "3" outdated.
  content.show(page(1, "filtered"));
  await at(2).answer(page(1, "three"));
  expect(skus(content)).toBe("filtered");
});

test("each answer starts at the top with a new id; its layout and inline modules stay", async () => {
  const { content } = open(page(1, "a", { viewType: "list", inlineCms: { 1: [] } }));
  const { hitId } = content.state;
  void content.getCatalogData({ page: 3, excludeOutletCodes: ["listed"] });
  // A replaced search starts afresh: page 3 becomes 1, and the outlets already listed are no
  // longer excluded.
  expect(at(0).search).toEqual({ page: 1 });
  expect(screen.scrollToTop).toHaveBeenCalledOnce();
  const answer = page(1, "b");
  await at(0).answer(answer);
  expect(content.state).toMatchObject({ screenId: 2, isLayoutList: true, inlineCms: { 1: [] } });
  expect(content.state.hitId).not.toBe(hitId);
  expect(screen.onReplaced).toHaveBeenCalledWith(answer);
});

// The columns after the search are whether it came from a card, whether the header filter shows as
// loading, and how often the list scrolls up. Delivery counts as changed whether it is given as a
// text or as a list.
test.each([
  ["a delivery", { fulfillment: "express" }, false, true, 0],
  ["a delivery as a list", { is_fbz: ["1"] }, false, true, 0],
  ["a colour", { colour: ["red"] }, false, false, 1],
  ["a colour on a card", { colour: ["red"] }, true, false, 0],
])("%s that fails leaves the content as it was", async (_, f, isFromCard, isHeaderFilterLoading, scrolls) => {
  const { content } = open();
  const done = vi.fn();
  void content.getCatalogData({ f }, done, isFromCard);
  expect(content.state.isHeaderFilterLoading).toBe(isHeaderFilterLoading);
  expect(screen.scrollToTop).toHaveBeenCalledTimes(scrolls);
  await at(0).fail();
  expect(content.state).toMatchObject({ isHeaderFilterLoading: false, screenId: 1 });
  expect(content.state.pendingSearch).toBeUndefined();
  expect(done).toHaveBeenCalledWith(false);
  // Only a card's failure is announced here; other callers learn of it through `done`.
  expect(alert).toHaveBeenCalledTimes(isFromCard ? 1 : 0);
});

test("nothing comes of answers after the listing has gone", async () => {
  const { content, leave } = open();
  void content.loadNextPage();
  // This request is marked as coming from a card, so its failure would raise an alert if the
  // listing were still there.
  void content.getCatalogData({}, undefined, true);
  leave();
  await at(0).answer(page(2, "b"));
  await at(1).fail();
  expect(skus(content)).toBe("a");
  expect(alert).not.toHaveBeenCalled();
});

const dishes = (code: string, number = 1): CatalogListing => ({
  results: [{ type: "outlet", outletCode: code }],
  search: { type: "dish", page: number },
});

// Dish searches go by the restaurants listed, not by a page count. The codes [r1] differ from the
// empty start, so one request goes out; the second call finds them unchanged and stops. A failure
// restores the earlier codes, which allows another try. After r2 the codes have grown and page 3
// is asked for, but its empty answer adds none, so the search ends.
test("a search for dishes goes on for as long as new restaurants come", async () => {
  Marketplace._selectedMarketplace = "food";
  const { content } = open(dishes("r1"));
  void content.loadNextPage();
  void content.loadNextPage();
  expect(asked.map(({ search }) => search.excludeOutletCodes)).toEqual([["r1"]]);
  await at(0).fail();
  void content.loadNextPage();
  await at(1).answer(dishes("r2", 2));
  void content.loadNextPage();
  expect(at(2).search).toMatchObject({ page: 3, excludeOutletCodes: ["r1", "r2"] });
  await at(2).answer({ results: [], search: { type: "dish", page: 3 } });
  void content.loadNextPage();
  expect(asked).toHaveLength(3);
});

test("the whole answer of a home page takes the light one's place, also for a reset", async () => {
  Marketplace._selectedMarketplace = "food";
  const light = { ...dishes("r1"), isCompleteResponse: false };
  const whole = { ...dishes("r2"), isCompleteResponse: true };
  const { content } = open(light);
  expect(content.state.isLoadingPage).toBe(true);
  content.complete(whole);
  // The screenId stays 1 because the whole answer completes the list in place and does not start a
  // new one.
  expect(content.state).toMatchObject({ isLoadingPage: false, screenId: 1, cms: [{ outletCode: "r2" }] });
  expect(content.initialData).toBe(whole);

  // What a row has reported hangs on its record.
  const { content: home } = open(light);
  const [row] = home.state.cms;
  home.complete({ ...dishes("r1"), isCompleteResponse: true });
  expect(home.state.cms[0]).toBe(row);

  const reset = open(light).content;
  // Showing the light answer again leaves it the content on display, so the whole one may still
  // take its place.
  reset.show(light);
  reset.complete(whole);
  expect(reset.state).toMatchObject({ isLoadingPage: false, cms: [{ outletCode: "r2" }] });

  const late = open(light).content;
  void late.getCatalogData({ tags: ["pizza"] });
  await at(0).answer(dishes("pizza"));
  // The customer has moved on to pizza. The whole answer becomes what a reset brings back, but the
  // content shown stays.
  late.complete(whole);
  expect(late.state.cms).toMatchObject([{ outletCode: "pizza" }]);
});

// Null entries in a list are dropped, while a null field only goes missing from its record. This
// has to hold for the first page, a following page and a shown answer alike, including values
// nested in facets and mpHits.
test("what the server sends as null is missing from a product, and the product stays", async () => {
  const broken = [{ sku: "b", image_keys: null }, null] as never;
  const { content } = open(page(1, "a", { hits: broken }));
  void content.loadNextPage();
  await at(0).answer(page(2, "c", { hits: broken }));
  expect(content.state.hits).toEqual([{ sku: "b" }, { sku: "b" }]);

  const brand = { code: "brand", name: "Brand", data: [{ code: "b1", name: null }, null] } as never;
  const mpHits = { title: "Sooner", products: [null, { title: null }] } as never;
  content.show(page(1, "a", { facets: [brand], mpHits }));
  expect(content.state.mpHits).toEqual({ title: "Sooner", products: [{}] });
  expect(content.state.facets).toEqual([{ code: "brand", name: "Brand", data: [{ code: "b1" }] }]);
});

/**
 * This equals the search that `page` gives, so loading it again counts as loading the initial
 * listing; the narrower one below does not.
 */
const own = { search: { page: 1, q: "tv", own: "kept" } };
const narrow = { search: { page: 1, q: "tv", brand: ["x"] } };
test.each([
  ["as it began", own, "today", 1],
  ["with filters", narrow, "yesterday", 2],
])(
  "a listing that was loaded again on another day %s never goes back to yesterday",
  async (_, left, atOnce, requests) => {
    // Only the date is faked, since `rest` needs a real timer to resolve.
    vi.useFakeTimers({ now: new Date("2026-05-04T22:00:00"), toFake: ["Date"] });
    onTestFinished(() => void vi.useRealTimers());
    const storeInfo = { storeCode: "s" };
    const { content } = open(page(1, "yesterday", { storeInfo }));
    content.show(page(1, "left", left));
    content.reset();
    expect([skus(content), asked.length]).toEqual(["yesterday", 0]);
    content.show(page(1, "left", left));
    vi.setSystemTime(new Date("2026-05-05T08:00:00"));
    content.refreshData();
    await at(0).answer(page(1, "today", left));
    content.reset();
    // With the initial search, the refresh has already renewed what a reset brings back, so one
    // request is enough. With filters, the reset first shows yesterday's listing and then sends a
    // second request for today's.
    expect([skus(content), asked.length]).toEqual([atOnce, requests]);
    // In the first case there is no second request to answer.
    await asked[1]?.answer(page(1, "today"));
    content.reset();
    expect([skus(content), asked.length]).toEqual(["today", requests]);
    // The reloaded answer carries no storeInfo, so it must be taken over from the listing it
    // replaces.
    expect(content.initialData.storeInfo).toEqual(storeInfo);
  },
);
