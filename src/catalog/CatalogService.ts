import type { AxiosRequestConfig, CancelTokenSource } from "axios";
import { FoodBaseUrl } from "../../marketplaces/food/FoodBaseUrl";
import { ApiClient, getServiceBaseUrl } from "../api/ApiClient";
import { isSafeCatalogPath } from "../links/catalogPath";
import { Marketplace } from "../marketplace/Marketplace";
import type { ProductDetailData } from "../product/ProductDetailData";
import type { BrandsPage, CatalogListing, CatalogPageData, CatalogSearchQuery } from "./CatalogPageData";
import type { PurchasedProduct } from "./purchasedProducts";

const FOOD_TIMEOUT = 20_000;

/** Paths come from links and from the server; none may lead out of the catalog. */
async function get<Answer>(path: string, config?: AxiosRequestConfig) {
  if (!isSafeCatalogPath(path)) throw new Error("The path leads out of the catalog");
  return ApiClient.get<Answer>(path, config);
}

async function getSlots(path: string, body: unknown) {
  const address = `/_svc/catalog/api/${path}`;
  if (!isSafeCatalogPath(address)) throw new Error("The path leads out of the catalog");
  return ApiClient.post(address, body);
}

/** The catalog of each marketplace: its pages by path, its searches, and what modules and screens ask of it. */
export const CatalogService = {
  async getDynamicLoaderData(
    path: string,
    isImageSearch = false,
    imageId = "",
    imageBox?: readonly number[],
    isLight = false,
  ) {
    if (Marketplace.isFood()) {
      const api = "/_svc/mp-food-api-catalog/api";
      return isLight
        ? get<CatalogPageData>(`${api}/light${path}`, FoodBaseUrl.getUrl())
        : get<CatalogPageData>(`${api}${path}`, { ...FoodBaseUrl.getUrl(), timeout: FOOD_TIMEOUT });
    }
    if (Marketplace.isInstant() || Marketplace.isGrocery()) {
      return get<CatalogPageData>(`/_svc/catalog${path}`);
    }
    if (isImageSearch) {
      const box = imageBox ? `&imageSearchObject[box]=${imageBox.join(",")}` : "";
      return get<CatalogPageData>(
        `/_svc/catalog/api/v3/image-search/search?imageSearchObject[imageId]=${imageId}${box}`,
      );
    }
    return get<CatalogPageData>(`/_svc/catalog/api/v3/u${path}`);
  },

  getCatalogData(search: CatalogSearchQuery, isImageSearch = false, cancelSource?: CancelTokenSource) {
    if (Marketplace.isFood()) {
      return ApiClient.post<CatalogListing>(
        "/_svc/mp-food-api-catalog/api/search",
        search,
        FoodBaseUrl.getUrl(),
      );
    }
    if (Marketplace.isInstant()) return ApiClient.post<CatalogListing>("/_svc/catalog/search", search);
    if (!Marketplace.isGrocery()) {
      const kind = isImageSearch ? "image-search/" : "";
      return ApiClient.post<CatalogListing>(`/_svc/catalog/api/v3/${kind}search`, search);
    }
    return ApiClient.post<CatalogListing>("/_svc/catalog/search", search, {
      cancelToken: cancelSource?.token,
    });
  },

  getProductBySKU: (sku: string, store?: string, offerCode?: string) =>
    get<ProductDetailData>(`/_svc/catalog/api/product/${sku}/p`, { params: { store, o: offerCode } }),

  getPaginatedBrands(path: string, search: string, page: number) {
    const text = search && `&b[search]=${encodeURIComponent(search)}`;
    const mark = path.includes("?") ? "&" : "?";
    return get<BrandsPage>(`/_svc/catalog/api/u/brands/paginated${path}${mark}b[page]=${page}${text}`);
  },

  foodCreateFlashDealsSession: () =>
    ApiClient.get("_svc/mp-food-api-catalog/api/customer/flash-deal", FoodBaseUrl.getUrl()),
  getCashbackCampaign: (path: string) => get(`/_svc/catalog/api${path}`),
  getMegaDeals: getSlots,
  getHeroOfferListSlots: getSlots,
  getFlurraDeals: getSlots,
  getAccountBanners: () =>
    ApiClient.get("/api/u/account-loyalty", { baseURL: getServiceBaseUrl("", "catalog") }),
  getPurchasedProducts: () =>
    ApiClient.get<readonly PurchasedProduct[]>("/_svc/catalog/api/purchased-products"),
  getCMSPage: (address: string, config?: AxiosRequestConfig) => get(address, config),
  getCheckoutCMSData: () => ApiClient.get("/_svc/catalog/api/v3/u/checkout"),
};
