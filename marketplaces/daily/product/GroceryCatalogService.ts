import { ApiClient } from "../../../src/api/ApiClient";
import type { GroceryProductDetailData } from "./GroceryProductDetailData";

export interface ProductDetailsRequest {
  sku?: string;
  psku_code?: string;
  id_partner?: string;
  expiry_level?: string | number | null;
}

export const GroceryCatalogService = {
  getProductDetails: (offer: ProductDetailsRequest) =>
    ApiClient.post<GroceryProductDetailData>("/_svc/catalog/pdp", offer),
  getCategories: () => ApiClient.post<unknown>("/_svc/catalog/categories", {}),
};
