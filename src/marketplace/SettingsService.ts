import { ApiClient } from "../api/ApiClient";
import config from "../api/altConfig";
import type { GrocerySettings } from "./settings";

export const SettingsService = {
  /** Always asks the grocery host, whichever marketplace is selected. */
  getGrocerySettings: () =>
    ApiClient.post<GrocerySettings>(
      "/_svc/order/config/get",
      {},
      { baseURL: config.env === "staging" ? config.stagingGroceryApiUrl : config.productionGroceryApiUrl },
    ),
};
