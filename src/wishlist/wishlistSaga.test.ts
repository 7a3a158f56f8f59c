/*
 * Runs the wishlist saga and reducer in a real store against a server played by the test. GET and
 * POST calls are recorded in `requests` and stay open until a test answers, refuses or loses them,
 * so the order of answers can differ from the order of sending. A test dispatches an action,
 * settles a request, awaits `settle` and then reads the slice, the callbacks or the alerts.
 * Requests are numbered in the order they were sent, whatever their method.
 */
import type { AxiosResponse } from "axios";
import { beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { ApiClient } from "../api/ApiClient";
import * as alert from "../api/showGenericError";
import { configureStore } from "../app/configureStore";
import type { AppStore } from "../store/appStore";
import { StoreActions } from "../store/StoreActions";
import { WishlistActions } from "./WishlistActions";
import type { WishlistData } from "./WishlistService";

/**
 * The fields derive from one letter: `item("x")` has offer code `ox` and SKU `x`.
 */
const item = (skuConfig: string) => ({ offerCode: `o${skuConfig}`, skuConfig, sku: skuConfig });
/**
 * The name is the code in capitals, so `list("b", [])` is called `B`, which is the name the
 * request `b` further down asks for. Fields in `more` override the defaults.
 */
const list = (code: string, skus: string[], more: object = {}) => ({
  wishlistCode: code,
  wishlistName: code.toUpperCase(),
  items: skus.map(item),
  ...more,
});
const lists = (...wishlists: ReturnType<typeof list>[]): WishlistData => ({ wishlists });
/**
 * Names no lists, so the product may turn up in any of them for the addition to count as made.
 */
const addition = (sku: string) => WishlistActions.addItemToWishlist({ itemsList: [item(sku)] }, false);

/** Requests under way, each answered when the test says so. */
let requests: {
  path: string;
  body: unknown;
  answer(data: unknown): void;
  refuse(status?: number): void;
  lose(): void;
}[] = [];
let store: AppStore;
const slice = () => store.getState().wishlist;
/**
 * A timer fires after the promise callbacks already queued, so the saga has gone as far as it can
 * without another answer.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

/**
 * Leaves the promise open and hands its two ends to the test; the common prefix is cut so that
 * paths read as `/items/add`.
 */
const respond = (path: string, body?: unknown) =>
  new Promise<AxiosResponse>((resolve, reject) =>
    requests.push({
      path: path.replace("_svc/mp-wishlist-api/wishlist/v2", ""),
      body,
      answer: (data) => resolve({ data } as AxiosResponse),
      // A refusal has a `response`, a lost answer only a `request`, as with axios errors. The saga
      // treats them differently: only after a loss does it look whether the change was made.
      refuse: (status = 400) => reject({ request: {}, response: { status, data: { error: "No" } } }),
      lose: () => reject({ request: {} }),
    }),
  );

beforeEach(() => {
  providePlatform(fakePlatform());
  requests = [];
  vi.spyOn(ApiClient, "get").mockImplementation((path) => respond(path) as never);
  vi.spyOn(ApiClient, "post").mockImplementation((path, body) => respond(path, body) as never);
  // A new store for each test starts with an empty slice and an empty queue of changes.
  store = configureStore();
});

test("the slice tells which lists hold a product, the default list and how many items there are", () => {
  store.dispatch(
    WishlistActions.getWishlistSuccess({
      wishlists: [
        list("a", ["x", "x"]),
        null as never,
        list("b", ["x", "y"], { isDefault: true }),
        { wishlistCode: "c", wishlistName: "C", items: null, isDefault: true },
      ],
    }),
  );
  // List `a` holds `x` twice and is named twice; with `x` and `y` in `b` that makes 4 items. The
  // null list and the null `items` add nothing. Both `b` and `c` are marked as default, and the
  // first one wins.
  expect(slice()).toMatchObject({
    screenState: "SUCCESS",
    wishlistItemsMap: { x: ["a", "a", "b"], y: ["b"] },
    defaultWishlistCode: "b",
    wishlistItemsCount: 4,
  });
  store.dispatch(WishlistActions.clear());
  expect(slice()).toMatchObject({ wishlistsData: [], wishlistItemsMap: {}, wishlistItemsCount: 0 });
});

test("changes go one after another, since each answers with all lists", async () => {
  store.dispatch(addition("x"));
  store.dispatch(addition("y"));
  // The second addition waits in the queue and has not been sent yet.
  expect(requests.map(({ path }) => path)).toEqual(["/items/add"]);
  requests[0]?.answer(lists(list("a", ["x"])));
  await settle();
  requests[1]?.answer(lists(list("a", ["x", "y"])));
  await settle();
  expect(slice().wishlistItemsCount).toBe(2);
});

test("lists asked for before a change don't undo it when they come after it", async () => {
  const onSuccess = vi.fn();
  store.dispatch(WishlistActions.getWishlists(onSuccess));
  store.dispatch(addition("x"));
  // The load is request 0 and the addition request 1: loads don't wait in the queue of changes.
  requests[1]?.answer(lists(list("a", ["x"])));
  await settle();
  requests[0]?.answer(lists(list("a", [])));
  await settle();
  // The late answer has an empty list `a`; had it been stored, the count would be 0. The caller of
  // the load is still told of success.
  expect(slice()).toMatchObject({ wishlistItemsCount: 1, screenState: "SUCCESS" });
  expect(onSuccess).toHaveBeenCalled();
});

test("a reset of the store ends changes, and nothing of them comes back", async () => {
  const onFailure = vi.fn();
  const deletion = (code: string) => WishlistActions.deleteWishlist(code, undefined, onFailure);
  store.dispatch(deletion("a"));
  store.dispatch(deletion("b"));
  store.dispatch(StoreActions.reset());
  // One call is for the deletion under way, the other for the one still waiting.
  expect(onFailure).toHaveBeenCalledTimes(2);
  requests[0]?.answer(lists(list("c", ["x"])));
  await settle();
  // The deletion of `b` was thrown away with the queue, so it was never sent.
  expect(requests).toHaveLength(1);
  expect(slice().wishlistsData).toEqual([]);
});

test("an answer without lists has them loaded again; a web page is none", async () => {
  const [onSuccess, onFailure] = [vi.fn(), vi.fn()];
  const fail = vi.spyOn(alert, "showGenericError").mockImplementation(() => undefined);
  const create = WishlistActions.createWishlist(
    { name: "New", isDefault: false, accessLevel: "PRIVATE" },
    onSuccess,
    onFailure,
  );
  // Both rounds answer the creation with a code but no lists, which makes the saga load them. The
  // first round gets lists and succeeds; the second gets a web page, which counts as a lost answer
  // and leads to one more load.
  for (const answer of [lists(list("new", [])), "<html>"]) {
    store.dispatch(create);
    requests.at(-1)?.answer({ wishlistCode: "new" });
    await settle();
    requests.at(-1)?.answer(answer);
    await settle();
  }
  // Whether the list is there was asked once more.
  requests.at(-1)?.lose();
  await settle();
  expect([onSuccess, onFailure, fail].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
  // The one list is from the first round; the failed second round left it in place.
  expect(slice().wishlistsData).toHaveLength(1);
});

test("a refused change is told, and the lists stay", async () => {
  const fail = vi.spyOn(alert, "showGenericError").mockImplementation(() => undefined);
  store.dispatch(WishlistActions.getWishlistSuccess(lists(list("a", ["x"]))));
  const move = { itemsList: [item("x")], destWishlistCodes: [], sourceWishlistCodes: ["a"] };
  store.dispatch(WishlistActions.moveToWishlists(move, true));
  // The second argument of the action, true here, makes the reducer show a reload while the change
  // is under way.
  expect(slice().screenState).toBe("RELOADING");
  requests[0]?.refuse();
  await settle();
  expect(slice()).toMatchObject({ screenState: "SUCCESS", wishlistItemsCount: 1 });
  // The text comes from the `error` field of the refused answer.
  expect(fail).toHaveBeenCalledWith("No");
});

const removal = (...codes: string[]) =>
  WishlistActions.removeItemFromWishlist({ itemsList: [item("x")], wishlistCodes: codes }, false);

/**
 * `b` is both source and destination, so the product is meant to stay there and leave only `a`.
 */
const move = WishlistActions.moveToWishlists(
  { itemsList: [item("x")], destWishlistCodes: ["b"], sourceWishlistCodes: ["a", "b"] },
  false,
);
const b = { name: "B", isDefault: false, accessLevel: "PUBLIC" } as const;

test.each([
  ["who presses a heart is told so", addition("x"), 1],
  ["who saves a new list hears of it from its form alone", WishlistActions.createWishlist(b), 0],
])("once the server has forgotten the customer, %s", async (_, change, alerts) => {
  // Calls counted in an earlier test must not add to this one's number.
  const fail = vi.spyOn(alert, "showGenericError").mockReset();
  store.dispatch(change);
  requests[0]?.refuse(401);
  await settle();
  expect(fail).toHaveBeenCalledTimes(alerts);
});

/**
 * The server's lists have the access level in small letters, the requests in capitals; the saga
 * has to match the two.
 */
const shared = { accessLevel: "public" };

// Each row has a name, a change, the lists found after its answer was lost, and whether these
// prove the change.
test.each<[string, Parameters<typeof store.dispatch>[0], WishlistData, boolean]>([
  ["an addition that was made", addition("x"), lists(list("a", []), list("b", ["x"])), true],
  ["an addition that wasn't", addition("x"), lists(list("a", ["y"])), false],
  ["a removal that was made", removal("a"), lists(list("a", ["y"]), list("b", ["x"])), true],
  ["a removal that wasn't", removal("a", "b"), lists(list("a", []), list("b", ["x"])), false],
  ["a move that was made", move, lists(list("a", []), list("b", ["x"])), true],
  ["a move that wasn't", move, lists(list("a", ["x"]), list("b", ["x"])), false],
  ["a new list", WishlistActions.createWishlist(b), lists(list("b", [], shared)), true],
  [
    "a first list",
    WishlistActions.createWishlist(b),
    lists(list("b", [], { ...shared, isDefault: true })),
    true,
  ],
  ["a list that isn't there", WishlistActions.createWishlist(b), lists(list("a", [], shared)), false],
  ["a list made public", WishlistActions.updateWishlist("b", b), lists(list("b", [], shared)), true],
  ["a list left private", WishlistActions.updateWishlist("b", b), lists(list("b", [])), false],
  ["a list that is gone", WishlistActions.deleteWishlist("a"), lists(list("b", [])), true],
  ["a list that stayed", WishlistActions.deleteWishlist("a"), lists(list("a", [])), false],
  ["an emptied list", WishlistActions.emptyWishlist("a"), lists(list("a", []), list("b", ["x"])), true],
  ["a list that is full", WishlistActions.emptyWishlist("a"), lists(list("a", ["x"])), false],
])("%s is told apart by the lists where its answer is lost", async (_, change, found, isMade) => {
  const fail = vi.spyOn(alert, "showGenericError").mockImplementation(() => undefined);
  fail.mockClear();
  // Starts from no lists at all, so a list found later counts as new.
  store.dispatch(WishlistActions.getWishlistSuccess(lists()));
  store.dispatch(change);
  requests[0]?.lose();
  await settle();
  requests[1]?.answer(found);
  await settle();
  expect(fail).toHaveBeenCalledTimes(isMade ? 0 : 1);
  // Lists that don't show the change are not stored either: the slice keeps the empty array it
  // had.
  expect(slice().wishlistsData).toEqual(isMade ? found.wishlists : []);
  expect(slice().screenState).toBe("SUCCESS");
});
