/*
 * Checks the hooks that load the catalogue in pages or by single searches, and the paths that
 * HTCatalogService builds. A fake server records what is asked for, and its replies are swapped
 * between steps to play a further page, a refusal or a late answer. Replies that are held back let
 * a test choose the order in which answers arrive, which is how outdated ones are shown to be
 * dropped.
 */
import { act, renderHook } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";
import { fakeNavigator } from "../../../shell/testing/fakeNavigator";
import { fakeServer, later, Refused } from "../../../shell/testing/fakeServer";
import { settle } from "../../../shell/testing/showScreen";
import { EventEmitter } from "../../../src/links/EventEmitter";
import { showMessage } from "../kit/showMessage";
import { useHTContentSearch } from "../store/useHTContentSearch";
import { useHTPaginatedProducts } from "../store/useHTPaginatedProducts";
import { HTCatalogService } from "./HTCatalogService";
import { useHTContentSearchPaginated } from "./useHTContentSearchPaginated";

vi.mock("../kit/showMessage", () => ({ showMessage: vi.fn() }));
// Messages are counted for each test by itself. `void` matters: Vitest would take a returned
// function, which the mock is, for a cleanup and call it.
beforeEach(() => void vi.mocked(showMessage).mockReset());

const navigator = fakeNavigator();
const search = "content/search";
const row = (widgetCode: string) => ({ type: "bannerSlider", widgetCode });
/**
 * An answer as the search gives it: `number` is the page it claims to be, `nbPages` the count it
 * reports.
 */
const page = (number: number, nbPages: number, ...results: unknown[]) => ({
  results,
  search: { page: number },
  nbPages,
});
const shown = () => vi.mocked(showMessage).mock.calls.map(([, { msg }]) => msg);

async function openList() {
  const { result } = renderHook(() => useHTContentSearchPaginated({ type: "store" }, navigator));
  await settle();
  const codes = () => result.current.data?.map(({ widgetCode }) => widgetCode);
  return { result, codes };
}

// Page 2 is refused once and then asked for again, without losing the rows already shown.
test("rows come page by page, and a page that failed is asked for again", async () => {
  const store = { type: "storeModule", storeCode: "s" };
  const server = fakeServer({
    [search]: page(1, 2, { modules: [row("a"), null, row("b")] }, row("c"), {
      type: "searchQueryResults",
      results: [store],
    }),
  });
  const { result, codes } = await openList();
  // The modules a and b are unpacked and the null is left out. The undefined code is that of the
  // raw search result, and "nearbyStores" is the row made from it.
  expect(codes()).toEqual(["a", "b", "c", undefined, "nearbyStores"]);
  expect(server.params).toEqual([{ type: "store", page: 1, limit: 30 }]);

  server.replies[search] = new Refused("Too many customers", 503);
  await act(() => result.current.loadMore());
  expect(shown()).toEqual(["Too many customers"]);
  expect(codes()).toHaveLength(5);
  server.replies[search] = page(2, 2, row("d"));
  await act(() => result.current.loadMore());
  expect(codes()?.at(-1)).toBe("d");
  // The server counts 2 pages, but the hook allows for one more, so page 3 is still asked for. It
  // comes back empty, and the second call below asks for nothing.
  server.replies[search] = page(3, 2);
  await act(() => result.current.loadMore());
  await act(() => result.current.loadMore());
  expect(server.params.map((one) => (one as { page: number }).page)).toEqual([1, 2, 2, 3]);
});

test("with another address the list begins anew, without what was asked for before", async () => {
  // `first` answers the request made on opening, `old` the one made by the reload.
  const [old, first] = [later(), later()];
  const server = fakeServer({ [search]: first.reply });
  const { result, codes } = await openList();
  expect(result.current).toMatchObject({ data: undefined, isLoading: true });
  server.replies[search] = old.reply;
  act(() => EventEmitter.catalogReload());
  await act(async () => old.answer(page(1, 1, row("new"))));
  // The earlier request is answered last, and its row must not replace the newer one.
  await act(async () => first.answer(page(1, 1, row("old"))));
  await settle();
  expect(codes()).toEqual(["new"]);
});

test("a first page that failed says why, and can be tried again", async () => {
  const server = fakeServer({ [search]: new Refused("Closed for an hour") });
  const { result, codes } = await openList();
  expect(result.current).toMatchObject({ error: "Closed for an hour", isLoading: false });
  // The failure is told once, although it is also kept in `error`.
  expect(shown()).toEqual(["Closed for an hour"]);
  server.replies[search] = page(1, 1, row("a"));
  await act(async () => result.current.reload());
  await settle();
  expect(codes()).toEqual(["a"]);
});

// The first search is still open when the second is answered; its late answer must change nothing.
test("of two searches in a store the newest holds", async () => {
  const first = later();
  const server = fakeServer({ [search]: first.reply });
  const { result } = renderHook(() => useHTContentSearch(navigator));
  act(() => void result.current.dispatchContentSearch({ type: "super_category" }));
  server.replies[search] = page(1, 1, row("second"));
  await act(() => result.current.dispatchContentSearch({ type: "super_category" }));
  await act(async () => first.answer(page(1, 1, row("first"))));
  expect(result.current.data).toEqual([row("second")]);
});

test("further products come once for each page, without what is no product", async () => {
  const product = (productCode: string) => ({ type: "productModule", productCode });
  const answer = later();
  const server = fakeServer({ [search]: answer.reply });
  const { result } = renderHook(() =>
    useHTPaginatedProducts({ data: [product("a") as never], navigator, "f[store_code]": "s" }),
  );
  // The second call comes before the first is answered and must not ask for page 1 again.
  await act(async () => {
    void result.current.loadMoreProducts();
    void result.current.loadMoreProducts();
    answer.answer(page(1, 2, product("b"), row("x"), null));
  });
  await settle();
  // The product given at the start stays in front; the banner row and the null are left out.
  expect(result.current.data?.map(({ productCode }) => productCode)).toEqual(["a", "b"]);
  server.replies[search] = new Refused("No");
  await act(() => result.current.loadMoreProducts());
  // `page` is 2 after page 2 was refused, and the products' hook is no longer loading.
  expect(result.current).toMatchObject({ error: "No", isLoading: false, page: 2 });
  expect(server.params).toEqual(
    [1, 2].map((number) => ({ "f[store_code]": "s", limit: 10, type: "product", page: number })),
  );
});

test("a code from outside stays one part of a path", async () => {
  const server = fakeServer({});
  await HTCatalogService.getStoreCategories("../basket", "..", 1, 10);
  await HTCatalogService.getStoreDetails("a/b");
  // The dots are encoded twice, because URL parsers read a single "%2E%2E" as ".." and would climb
  // a level.
  expect(server.asked).toEqual(["get /v1/store/..%2Fbasket/%252E%252E", "get /v1/store/a%2Fb"]);
});
