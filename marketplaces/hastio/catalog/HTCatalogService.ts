/*
 * Asks the catalogue for stores, categories, products and suggestions. Calls go through one helper
 * that adds the catalogue's address and hands the parameters on. Callers get the whole response of
 * axios and read `data` from it.
 */
import type { AxiosResponse } from "axios";
import { ApiClient } from "../../../src/api/ApiClient";
import { toPath } from "../../../src/api/toPath";
import { HTCatalogBaseUrl } from "../baseUrls";
import type { HTContentEntry, HTContentSearchData } from "./HTWidgetData";

/** What is searched for, and where. */
export interface HTContentSearch {
  type: "store" | "page" | "super_category" | "product" | "suggest" | "grouped_product";
  q?: string;
  page?: number;
  limit?: number;
  page_location_code?: "store";
  "f[store_code]"?: string;
  "f[department_code]"?: string;
  "f[super_category_code]"?: string;
  "f[collection_key]"?: string;
}

/**
 * The address is read anew for each call.
 */
const get = <Answer>(path: string, params?: object): Promise<AxiosResponse<Answer>> =>
  ApiClient.get<Answer>(path, { ...HTCatalogBaseUrl.getUrl(), params });

/** Stores and what is on their shelves. Nearly all that the screens show comes from the one search. */
export const HTCatalogService = {
  // `Entry` is just the caller's word for what `results` holds; it depends on `type`, and nothing
  // checks it when the answer arrives.
  getContentSearch: <Entry = HTContentEntry>(search: HTContentSearch) =>
    get<HTContentSearchData<Entry>>("v2/content/search", search),

  getImageTemplates: () => get<unknown>("/image-templates"),
  getHomepage: () => get<unknown>("/v1/homepage"),
  getStoreList: (options: { department_code?: string; limit?: number; page?: number }) =>
    get<unknown>("/v1/store/list", options),
  getStoreInternalDetails: (storeCode: string) => get<unknown>(toPath`/v1/store/internal/${storeCode}`),
  // toPath encodes the code, so "a/b" becomes "a%2Fb" and can't add a further part to the path.
  getStoreDetails: (storeCode: string) => get<unknown>(toPath`/v1/store/${storeCode}`),
  getStoreCategories: (storeCode: string, superCategoryCode: string, page: number, limit: number) =>
    get<unknown>(toPath`/v1/store/${storeCode}/${superCategoryCode}?page=${page}&limit=${limit}`),
};
