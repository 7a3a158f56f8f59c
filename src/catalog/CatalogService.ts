import { ApiClient } from "../api/ApiClient";
import config from "../api/altConfig";
import { isSafeCatalogPath } from "../links/catalogPath";
import { Marketplace } from "../marketplace/Marketplace";

const FOOD_TIMEOUT = 20_000;

/** The answer for a page of the shop, whatever it shows. */
export interface CatalogPageAnswer {
  type?: string;
  html?: string;
}

export const CatalogService = {
  async getDynamicLoaderData(path: string) {
    if (!isSafeCatalogPath(path)) throw new Error("The path leads out of the catalog");
    if (Marketplace.isFood()) {
      const baseURL = config.env === "staging" ? config.stagingFoodApiUrl : config.productionFoodApiUrl;
      const address = `/_svc/mp-food-api-catalog/api${path}`;
      return ApiClient.get<CatalogPageAnswer>(address, { baseURL, timeout: FOOD_TIMEOUT });
    }
    const catalog = Marketplace.isInstant() || Marketplace.isGrocery() ? "" : "/api/v3/u";
    return ApiClient.get<CatalogPageAnswer>(`/_svc/catalog${catalog}${path}`);
  },
};
