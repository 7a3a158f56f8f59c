/*
 * Posts to the grocery catalogue for one product's details or for the category tree. Each method
 * hands back what `ApiClient.post` gives, with no handling of failure here.
 */
import { ApiClient } from "../../../src/api/ApiClient";
import type { GroceryProductDetailData } from "./GroceryProductDetailData";

export interface ProductDetailsRequest {
  sku?: string;
  psku_code?: string;
  id_partner?: string;
  expiry_level?: string | number | null;
}

export interface GroceryCategory {
  code: string;
  name?: string;
  image?: string;
  /** The path of its page. */
  url?: string;
  children?: readonly GroceryCategory[] | null;
}

export const GroceryCatalogService = {
  getProductDetails: (offer: ProductDetailsRequest) =>
    ApiClient.post<GroceryProductDetailData>("/_svc/catalog/pdp", offer),
  // The list may be missing or null, so a caller must allow for both.
  getCategories: () =>
    ApiClient.post<{ categories?: readonly GroceryCategory[] | null }>("/_svc/catalog/categories", {}),
};
