/*
 * Drives a listing's content against a fake server and reads the outcome from its state, from the
 * bodies of the requests and from the popups kept in the store. A test puts a reply under
 * "catalog/search", calls a method, and may change the reply before the next call. Replies made
 * with `later` stay open until the test answers them, which lets answers arrive in another order
 * than their requests. Store, server and content are new for each test, and the content is opened
 * at once, because answers to a closed one change nothing.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../../platform";
import { fakeServer, later, Refused } from "../../../shell/testing/fakeServer";
import { fakePlatform } from "../../../shell/testing/fakes";
import { configureStore } from "../../../src/app/configureStore";
import { Marketplace } from "../../../src/marketplace/Marketplace";
import type { AppStore } from "../../../src/store/appStore";
import type { InstantListing } from "./InstantListing";
import { InstantListingContent } from "./InstantListingContent";

/**
 * Row and analytics get the same text, "fruit 2" for page 2, so that a test can compare the two
 * lists directly. `more` is spread last and replaces whole fields, `search` included.
 */
const answerOf = (name: string, page = 1, more: Partial<InstantListing> = {}): InstantListing => ({
  canonical_url: `/${name}`,
  search: { page, f: { category: [name] } },
  nbPages: 3,
  nbHits: 60,
  results: [{ modules: [{ type: "instantProductBox", widgetCode: `${name} ${page}` }] }],
  postATCCMSLimit: 2,
  analytics: { td: `${name} ${page}` },
  ...more,
});

let store: AppStore;
let server: ReturnType<typeof fakeServer>;
let content: InstantListingContent;
let close: () => void;
const onPage = vi.fn();
const scrollToTop = vi.fn();

beforeEach(() => {
  providePlatform(fakePlatform());
  Marketplace._selectedMarketplace = "zarninstant";
  server = fakeServer({});
  store = configureStore();
  // Both mocks live as long as the file, so calls of the test before would be counted too. It has
  // to come before `open`, which itself reports the first page to `onPage`.
  onPage.mockClear();
  scrollToTop.mockClear();
  content = new InstantListingContent(answerOf("fruit"), { dispatch: store.dispatch, scrollToTop, onPage });
  close = content.open();
});
afterEach(() => {
  Marketplace._selectedMarketplace = "zarn";
});

const rows = () => content.state.cms.map(({ widgetCode }) => widgetCode);
/**
 * The page of each request in the order they were made, failed ones included.
 */
const asked = () => server.bodies.map((body) => (body as { page: number }).page);
const popups = () => store.getState().instantCatalog.plpPopupsMap;

test("pages join at the end, once each, and one that failed is asked for again", async () => {
  server.replies["catalog/search"] = new Refused("Busy", 500);
  await content.loadNextPage();
  expect([rows(), content.state.screenState]).toEqual([["fruit 1"], "SUCCESS"]);
  // A function is worked out for each request, so this one reply serves page 2 and then page 3.
  server.replies["catalog/search"] = () => answerOf("fruit", asked().at(-1));
  content.resume();
  // Asks nothing: the first `resume` has already cleared the mark of the failure before it began
  // to wait.
  content.resume();
  await vi.waitFor(() => expect(rows()).toHaveLength(2));
  await content.loadNextPage();
  // Page 4 is beyond the 3 of `nbPages`, so this returns without a request.
  await content.loadNextPage();
  expect(asked()).toEqual([2, 2, 3]);
  expect(rows()).toEqual(["fruit 1", "fruit 2", "fruit 3"]);
  expect(content.state.analytics.map((analytics) => analytics?.td)).toEqual(rows());
  expect(onPage.mock.calls.map(([answer]) => answer.search.page)).toEqual([1, 2, 3]);
});

test("another search begins at its first page, and no late page of the last one joins it", async () => {
  const lateFruit = later();
  server.replies["catalog/search"] = lateFruit.reply;
  // Not awaited, since page 2 has to be on its way still when the other search begins.
  const nextPage = content.loadNextPage();
  server.replies["catalog/search"] = answerOf("dairy");
  const onDone = vi.fn();
  await content.loadCatalog({ ...content.state.catalog.search, page: 3 }, onDone, { loadType: "content" });
  // The new answer has raised the generation from 0 to 1, so this page belongs to a content that
  // is gone and is dropped.
  lateFruit.answer(answerOf("fruit", 2));
  await nextPage;
  expect(asked()).toEqual([2, 1]);
  expect(rows()).toEqual(["dairy 1"]);
  expect([onDone, scrollToTop].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test("of two searches the last holds, whichever comes first, and both are told that they have ended", async () => {
  const [first, second] = [later(), later()];
  const onDone = vi.fn();
  server.replies["catalog/search"] = first.reply;
  const one = content.loadCatalog({ f: { a: ["1"] } }, onDone);
  // The pending search counts before any answer has come, and page 1 is added to it.
  expect(content.chosenSearch()).toEqual({ f: { a: ["1"] }, page: 1 });
  server.replies["catalog/search"] = second.reply;
  const other = content.loadCatalog({ f: { a: ["1"], b: ["2"] } }, onDone);
  second.answer(answerOf("second"));
  await other;
  // This load holds turn 1 while the content is at turn 2, so its rows are dropped, yet its
  // `onDone` still runs.
  first.answer(answerOf("first"));
  await one;
  expect([rows(), onDone.mock.calls.length]).toEqual([["second 1"], 2]);
});

test("filters chosen while another shelf is on its way are cleared to that shelf", async () => {
  server.replies["catalog/search"] = later().reply;
  const dairy = { f: { category: ["dairy"] } };
  // Never answered, so awaiting it would hang the test. The shelf is remembered as soon as the
  // call is made.
  void content.loadCatalog(dairy, undefined, { resetInitialSearch: true, loadType: "content" });
  const filtered = { ...content.chosenSearch(), f: { ...dairy.f, diet: ["light"] } };
  server.replies["catalog/search"] = answerOf("light dairy", 1, { search: filtered });
  await content.loadCatalog(filtered, undefined, { loadType: "content" });
  expect(content.state.initialSearch).toEqual({ ...dairy, page: 1 });
  // The awaited shelf was used up by the answer before, so a further filter leaves `initialSearch`
  // as it is.
  await content.loadCatalog({ f: { ...dairy.f, diet: ["none"] } }, undefined, { loadType: "content" });
  expect(content.state.initialSearch).toEqual({ ...dairy, page: 1 });
});

test("after a failure pulling down asks for the same again, another shelf as such", async () => {
  server.replies["catalog/search"] = new Refused("Busy", 500);
  const dairy = { f: { category: ["dairy"] } };
  await content.loadCatalog(dairy, undefined, { resetInitialSearch: true, loadType: "content" });
  expect(content.state.screenState).toBe("ERROR");
  // Only an answer that is shown moves `initialSearch`; a failed load leaves the old shelf in
  // place.
  expect(content.state.initialSearch).toEqual(answerOf("fruit").search);
  server.replies["catalog/search"] = answerOf("dairy");
  content.refresh();
  // The state is set before the request is awaited. After a failed "fullscreen" load it would be
  // LOADING instead.
  expect(content.state.screenState).toBe("REFRESHING");
  await vi.waitFor(() => expect(content.state.screenState).toBe("SUCCESS"));
  expect(server.bodies.at(-1)).toEqual({ ...dairy, page: 1 });
  expect(content.state.initialSearch).toEqual(answerOf("dairy").search);
});

test("each content has its own popups, and another shelf may show all of them", async () => {
  // Read anew each time, because every answer that replaces the content brings another id.
  const idOf = () => content.state.catalogId;
  expect(popups()).toEqual({ [idOf()]: { popupsSeen: 0, maxPopups: 2 } });
  server.replies["catalog/search"] = answerOf("dairy");
  await content.loadCatalog({});
  // `toEqual` passes over keys that are undefined, so this holds whether `popupsSeen` is absent or
  // undefined.
  expect(popups()).toEqual({ [idOf()]: { maxPopups: 2 } });
  await content.loadCatalog({}, undefined, { resetInitialSearch: true });
  expect(popups()).toEqual({ [idOf()]: { popupsSeen: 0, maxPopups: 2 } });
  content.show(answerOf("filtered"));
  expect([rows(), popups()]).toEqual([["filtered 1"], { [idOf()]: { maxPopups: 2 } }]);
  close();
  expect(popups()).toEqual({});
});

test("a listing without a limit shows popups from the start", () => {
  // The cast lets a null through that the type doesn't allow; `open` turns it into undefined.
  const catalog = answerOf("fruit", 1, { postATCCMSLimit: null as unknown as undefined });
  const unlimited = new InstantListingContent(catalog, { dispatch: store.dispatch, scrollToTop, onPage });
  unlimited.open();
  expect(popups()[unlimited.state.catalogId]?.maxPopups).toBeUndefined();
});
