/*
 * Reports a click with a POST to the given url.
 */
import { ApiClient } from "../../src/api/ApiClient";

/** Advertisements of restaurants. */
export const FoodAdmon = {
  trackClick: (clickUrl: string) => ApiClient.post(clickUrl),
};
