/*
 * Fetches the products of a row: it builds the path, picks host and headers by module type, then
 * keeps the hits and analytics of the answer. A row names its products by SKU or by `productUrl`,
 * and SKUs win where both are given. A row that names nothing, a refused path and a failed request
 * all end in the same empty result.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../api/ApiClient";
import config from "../api/altConfig";
import type { CatalogHit } from "../kit/ProductBox/CatalogHit";
import { isSafeCatalogPath } from "../links/catalogPath";
import { Marketplace } from "../marketplace/Marketplace";
import { getInstantSavedLatLng } from "../marketplace/requestContext";
import { withoutNulls } from "../utils/withoutNulls";
import type { CmsModuleItem } from "./CmsPage";
import { StaticModuleTypes } from "./StaticModuleTypes";

const { PRODUCT_CAROUSEL_DAILY, PRODUCT_CAROUSEL_INSTANT, ZARN_IN_INSTANT_MODULE } = StaticModuleTypes;

const DEFAULT_LIMIT = 18;

export interface ModuleProducts {
  products: readonly CatalogHit[];
  /** The listing analytics that came with them. */
  analytics: Record<string, unknown>;
}

/**
 * An empty list joins to an empty text, so `||` then falls back to the single `sku`.
 */
const skusOf = ({ skus, sku }: CmsModuleItem) => skus?.join(",") || sku;

/** Where the products of a row are asked for. */
export function getCatalogApiUrl(item: CmsModuleItem, storeCode?: string): string {
  const { type, productUrl = "", baseUrl, limit, canonicalUrl } = item;
  const skus = skusOf(item);
  if (skus) {
    if (Marketplace.isGrocery()) return `/_svc/catalog/search?sku=${skus}`;
    // The leading slash goes: "/phones" becomes "&category=phones".
    const category = canonicalUrl ? `&category=${canonicalUrl.replace(/^\//, "")}` : "";
    return `/_svc/catalog/api/search?sku=${skus}${category}${storeCode ? `&store=${storeCode}` : ""}`;
  }
  // The instant carousel is plain in every shop, and `ZARN_IN_INSTANT_MODULE` in none.
  const isPlainCatalog =
    (Marketplace.shop.hasPlainCatalog && type !== ZARN_IN_INSTANT_MODULE) ||
    type === PRODUCT_CAROUSEL_INSTANT;
  // The plain catalog comes before `baseUrl`; otherwise a row with its own host gets no service
  // prefix.
  const service = isPlainCatalog ? "/_svc/catalog" : baseUrl ? "" : "/_svc/catalog/api/u";
  const path = `${service}${productUrl}`;
  if (path.includes("limit=")) return path;
  // A missing limit or one of 0 becomes the default: "/x?sort=a" turns into "/x?sort=a&limit=18".
  return `${path}${path.includes("?") ? "&" : "?"}limit=${limit || DEFAULT_LIMIT}`;
}

function getRequestConfig({ type, baseUrl }: CmsModuleItem): AxiosRequestConfig {
  const isStaging = config.env === "staging";
  switch (type) {
    case PRODUCT_CAROUSEL_DAILY:
      return {
        baseURL: isStaging ? config.stagingDailyApiUrl : config.productionDailyApiUrl,
        headers: { "X-Mp": "daily" },
      };
    case PRODUCT_CAROUSEL_INSTANT: {
      // The position may be unknown; the two headers are sent together or not at all.
      const { lat, lng } = getInstantSavedLatLng() ?? {};
      return {
        baseURL: isStaging ? config.stagingInstantApiUrl : config.productionInstantApiUrl,
        headers: { "X-Mp": "zarninstant", ...(lat && lng && { "x-lat": lat, "x-lng": lng }) },
      };
    }
    case ZARN_IN_INSTANT_MODULE:
      return {
        baseURL: isStaging ? config.stagingApiUrl : config.productionApiUrl,
        headers: { "X-Mp": "zarn" },
      };
    default:
      return baseUrl ? { baseURL: baseUrl } : {};
  }
}

/** Never fails: a row without products hides itself. */
export async function getModuleProducts(item: CmsModuleItem, storeCode?: string): Promise<ModuleProducts> {
  const none: ModuleProducts = { products: [], analytics: {} };
  const path = getCatalogApiUrl(item, storeCode);
  // The check runs on the finished path, before any request is sent.
  if (!(skusOf(item) || item.productUrl) || !isSafeCatalogPath(path)) return none;
  try {
    const { data } = await ApiClient.get<{
      hits?: ModuleProducts["products"];
      analytics?: ModuleProducts["analytics"];
    }>(path, getRequestConfig(item));
    return { products: withoutNulls(data.hits) ?? [], analytics: data.analytics ?? {} };
  } catch {
    return none;
  }
}
