import type { AxiosRequestConfig, AxiosResponse } from "axios";
import { ApiClient } from "../../src/api/ApiClient";
import { FoodBaseUrl } from "./FoodBaseUrl";

/** Most answers of the food API stand in a record of their own. */
export interface FoodAnswer<Payload> {
  data: Payload;
}

/** Restaurants, baskets and orders. */
export const foodOrdering = "/_svc/mp-food-api-mpzarn";
/** Pages, searches and favourites. */
export const foodCatalog = "/_svc/mp-food-api-catalog/api";

export const getFood = <Body>(path: string, options?: AxiosRequestConfig): Promise<AxiosResponse<Body>> =>
  ApiClient.get<Body>(path, { ...options, ...FoodBaseUrl.getUrl() });

export const postFood = <Body>(
  path: string,
  body: object,
  options?: AxiosRequestConfig,
): Promise<AxiosResponse<Body>> => ApiClient.post<Body>(path, body, { ...options, ...FoodBaseUrl.getUrl() });
