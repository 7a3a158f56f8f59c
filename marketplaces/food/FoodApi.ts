import type { AxiosRequestConfig, AxiosResponse } from "axios";
import { ApiClient } from "../../src/api/ApiClient";
import { FoodBaseUrl } from "./FoodBaseUrl";

/** Most answers of the food API stand in a record of their own. */
export interface FoodAnswer<Payload> {
  data: Payload;
}

const isWrapped = <Payload extends object>(
  data: Payload | FoodAnswer<Payload>,
): data is FoodAnswer<Payload> => "data" in data;

/** Some answers come wrapped once more. */
export const payloadOf = <Payload extends object>({
  data,
}: FoodAnswer<Payload | FoodAnswer<Payload>>): Payload => (isWrapped(data) ? data.data : data);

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
