/*
 * Checks which addresses the catalog service asks for, and two small rules beside it: when a deal
 * is locked and which purchase date is kept. `ApiClient` is replaced by spies, so nothing goes
 * over the network and the tests read the address from the recorded calls. The chosen marketplace
 * and the clock are shared by all tests, so they are put back after each one.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { providePlatform } from "../../platform";
import { fakePlatform } from "../../shell/testing/fakes";
import { ApiClient } from "../api/ApiClient";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { CatalogService } from "./CatalogService";
import { FlurraDealUtil } from "./FlurraDealUtil";
import { PurchasedProductsActions, purchasedProductsReducer } from "./purchasedProducts";

/**
 * Answers with an empty object, which `getCatalogData` accepts as a listing.
 */
const get = vi.spyOn(ApiClient, "get").mockResolvedValue({ data: {} });
const post = vi.spyOn(ApiClient, "post").mockResolvedValue({ data: {} });

// `mockClear` forgets the recorded calls but keeps the empty answers set above.
beforeEach(() => {
  providePlatform(fakePlatform());
  get.mockClear();
  post.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  Marketplace._selectedMarketplace = "zarn";
});

type PageArguments = Parameters<typeof CatalogService.getDynamicLoaderData>;
const food = "/_svc/mp-food-api-catalog/api";
const picture = "/_svc/catalog/api/v3/image-search/search?imageSearchObject[imageId]=I";

// A row without a timeout expects that none is passed, as for the light food page. The row for
// `daily` asks for an image search and still gets the plain path, because that shop's catalog is
// chosen before the image flag is looked at.
test.each<[MarketplaceKey, PageArguments, address: string, timeout?: number]>([
  ["zarn", ["/deals?a=1"], "/_svc/catalog/api/v3/u/deals?a=1"],
  ["zarn", ["/", true, "I"], picture],
  ["zarn", ["/", true, "I", [1, 2, 3, 4]], `${picture}&imageSearchObject[box]=1,2,3,4`],
  ["daily", ["/fruit", true, "I"], "/_svc/catalog/fruit"],
  ["zarninstant", ["/snacks"], "/_svc/catalog/snacks"],
  ["food", ["/"], `${food}/`, 20_000],
  ["food", ["/", false, "", undefined, true], `${food}/light/`],
])("in %s the page %j is at %s", async (marketplace, page, address, timeout) => {
  Marketplace._selectedMarketplace = marketplace;
  await CatalogService.getDynamicLoaderData(...page);
  expect(get.mock.lastCall?.[0]).toBe(address);
  expect(get.mock.lastCall?.[1]?.timeout).toBe(timeout);
});

// Paths are cut back to the catalog's root, but a product's code is refused before any request.
// That is why five calls leave four addresses.
test("no path leads out of the catalog", async () => {
  const out = "/../../customer-v1/me";
  await CatalogService.getDynamicLoaderData(out);
  await CatalogService.getPaginatedBrands(out, "", 1);
  await CatalogService.getCashbackCampaign(out);
  await CatalogService.getMegaDeals(out, {});
  await expect(CatalogService.getProductBySKU(out)).rejects.toThrow();
  // Every `get` comes before the `post`, whatever the order of the calls, so the mega deals stand
  // last.
  const addresses = [...get.mock.calls, ...post.mock.calls].map(([address]) => address);
  expect(addresses).toEqual([
    "/_svc/catalog/api/v3/u/customer-v1/me",
    "/_svc/catalog/api/u/brands/paginated/customer-v1/me?b[page]=1",
    "/_svc/catalog/api/customer-v1/me",
    "/_svc/catalog/api/customer-v1/me",
  ]);
});

test("a web page in place of a listing is a failure", async () => {
  post.mockResolvedValueOnce({ data: "<html>" });
  await expect(CatalogService.getCatalogData({})).rejects.toThrow();
});

// A path that has a query already goes on with `&`. The `&` in the search text is encoded, or it
// would begin another parameter.
test.each([
  ["/phones", "", "/phones?b[page]=2"],
  ["/search?q=case", "a&b", "/search?q=case&b[page]=2&b[search]=a%26b"],
])("the brands of %s", async (path, search, address) => {
  await CatalogService.getPaginatedBrands(path, search, 2);
  expect(get.mock.lastCall?.[0]).toBe(`/_svc/catalog/api/u/brands/paginated${address}`);
});

// The clock stands at midnight: a start one minute later locks the deal, a start at that very
// moment does not.
test.each<[start: string | undefined, total: number, left: number, isLocked: boolean]>([
  ["2026-01-01T00:01:00Z", 100, 5, true],
  ["2026-01-01T00:01:00Z", 100, 0, false],
  ["2026-01-01T00:00:00Z", 100, 5, false],
  ["soon", 100, 5, false],
  [undefined, 100, 5, false],
])("a deal that starts at %s with %i units, %i left, is locked: %s", (start, total, left, isLocked) => {
  vi.useFakeTimers({ now: new Date("2026-01-01T00:00:00Z") });
  expect(FlurraDealUtil.isLocked(start, total, left)).toBe(isLocked);
});

// Both entries have the same code, so the map has room for one date only.
test("the latest purchase of a product counts", () => {
  const list = ["2025-01-01", "2025-06-01"].map((purchase_date) => ({ sku_config: "A", purchase_date }));
  const action = PurchasedProductsActions.getPurchasedProductsForLastYearSuccess(list);
  expect(purchasedProductsReducer(undefined, action).purchasedProductsMap).toEqual({ A: "2025-06-01" });
});
