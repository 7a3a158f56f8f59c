/*
 * Builds the catalog's addresses and sends its requests through `ApiClient`. Pages and searches
 * choose their address by marketplace in a fixed order: food first, then shops with a plain
 * catalog, then the rest, where an image search has an address of its own. Paths from outside are
 * resolved against the catalog's root before they are joined to a prefix, and `get` checks the
 * finished path once more. Searches are posted, and their answer must be an object.
 */
import type { AxiosRequestConfig, CancelTokenSource } from "axios";
import { FoodBaseUrl } from "../../marketplaces/food/FoodBaseUrl";
import { ApiClient, getServiceBaseUrl } from "../api/ApiClient";
import { isSafeCatalogPath, resolveCatalogPath } from "../links/catalogPath";
import { Marketplace } from "../marketplace/Marketplace";
import type { ProductDetailData } from "../product/ProductDetailData";
import type { BrandsPage, CatalogListing, CatalogPageData, CatalogSearchQuery } from "./CatalogPageData";
import type { PurchasedProduct } from "./purchasedProducts";

/**
 * In milliseconds, for the full food page only.
 */
const FOOD_TIMEOUT = 20_000;

/** Codes and addresses come from links and from the server; none may lead out of the catalog. */
async function get<Answer>(path: string, config?: AxiosRequestConfig) {
  // In an async function this reaches the caller as a rejected promise, before any request is
  // sent.
  if (!isSafeCatalogPath(path)) throw new Error("The path leads out of the catalog");
  return ApiClient.get<Answer>(path, config);
}

/**
 * A string such as `<html>` fails the check, and so does null, which needs its own test because
 * its `typeof` is "object" too. The paths given to it below are fixed, so they aren't checked.
 */
async function search(path: string, query: CatalogSearchQuery, config?: AxiosRequestConfig) {
  const answer = await ApiClient.post<CatalogListing>(path, query, config);
  // A hotel's sign-in page, for one, must not pass for a listing without products.
  if (typeof answer.data !== "object" || !answer.data) throw new Error("The answer is no listing");
  return answer;
}

/**
 * The path comes without its leading slash, which is added before it is resolved.
 */
const getSlots = (path: string, body: unknown) =>
  ApiClient.post(`/_svc/catalog/api${resolveCatalogPath(`/${path}`)}`, body);

/** The catalog of each marketplace: its pages by path, its searches, and what modules and screens ask of it. */
export const CatalogService = {
  async getDynamicLoaderData(
    path: string,
    isImageSearch = false,
    imageId = "",
    imageBox?: readonly number[],
    isLight = false,
  ) {
    // Steps upward stop at the root: `/../../customer-v1/me` becomes `/customer-v1/me`.
    const page = resolveCatalogPath(path);
    if (Marketplace.isFood()) {
      const api = "/_svc/mp-food-api-catalog/api";
      return isLight
        ? get<CatalogPageData>(`${api}/light${page}`, FoodBaseUrl.getUrl())
        : get<CatalogPageData>(`${api}${page}`, { ...FoodBaseUrl.getUrl(), timeout: FOOD_TIMEOUT });
    }
    // Stands before the image search, so the image arguments have no effect in these shops.
    if (Marketplace.shop.hasPlainCatalog) return get<CatalogPageData>(`/_svc/catalog${page}`);
    if (isImageSearch) {
      const box = imageBox ? `&imageSearchObject[box]=${imageBox.join(",")}` : "";
      return get<CatalogPageData>(
        `/_svc/catalog/api/v3/image-search/search?imageSearchObject[imageId]=${imageId}${box}`,
      );
    }
    return get<CatalogPageData>(`/_svc/catalog/api/v3/u${page}`);
  },

  // Keeps the same order of marketplaces as the pages above, so that a listing and its later
  // searches go to the same catalog.
  getCatalogData(query: CatalogSearchQuery, isImageSearch = false, cancelSource?: CancelTokenSource) {
    if (Marketplace.isFood()) {
      return search("/_svc/mp-food-api-catalog/api/search", query, FoodBaseUrl.getUrl());
    }
    if (Marketplace.shop.hasPlainCatalog) {
      return search("/_svc/catalog/search", query, { cancelToken: cancelSource?.token });
    }
    return search(`/_svc/catalog/api/v3/${isImageSearch ? "image-search/" : ""}search`, query);
  },

  // The code is not resolved, only checked: one that leads out is refused, not cut back. Axios
  // leaves out a parameter that is undefined.
  getProductBySKU: (sku: string, store?: string, offerCode?: string) =>
    get<ProductDetailData>(`/_svc/catalog/api/product/${sku}/p`, { params: { store, o: offerCode } }),

  // For `/search?q=case`, the text `a&b` and page 2, the address ends in
  // `/search?q=case&b[page]=2&b[search]=a%26b`.
  getPaginatedBrands(path: string, searchTerm: string, page: number) {
    // An empty text stays an empty string, so no search parameter is added.
    const term = searchTerm && `&b[search]=${encodeURIComponent(searchTerm)}`;
    const listing = resolveCatalogPath(path);
    const mark = listing.includes("?") ? "&" : "?";
    return get<BrandsPage>(`/_svc/catalog/api/u/brands/paginated${listing}${mark}b[page]=${page}${term}`);
  },

  foodCreateFlashDealsSession: () =>
    ApiClient.get("_svc/mp-food-api-catalog/api/customer/flash-deal", FoodBaseUrl.getUrl()),
  getCashbackCampaign: (path: string) => get(`/_svc/catalog/api${resolveCatalogPath(path)}`),
  getMegaDeals: getSlots,
  getHeroOfferListSlots: getSlots,
  getFlurraDeals: getSlots,
  getAccountBanners: () =>
    ApiClient.get("/api/u/account-loyalty", { baseURL: getServiceBaseUrl("", "catalog") }),
  getPurchasedProducts: () =>
    ApiClient.get<readonly PurchasedProduct[]>("/_svc/catalog/api/purchased-products"),
  // Takes the whole address as given, so one that leads out of the catalog is rejected by `get`.
  getCMSPage: <Answer = unknown>(address: string, config?: AxiosRequestConfig) =>
    get<Answer>(address, config),
  getCheckoutCMSData: () => ApiClient.get("/_svc/catalog/api/v3/u/checkout"),
};
