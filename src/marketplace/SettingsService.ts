import { ApiClient } from "../api/ApiClient";
import config from "../api/altConfig";
import { withoutNulls } from "../utils/withoutNulls";
import type { GrocerySettings } from "./settings";

export const SettingsService = {
  /**
   * Always asks the grocery host, whichever marketplace is selected. Its settings go over the marketplace's own, and those
   * that it sends as null are none.
   */
  async getGrocerySettings() {
    const baseURL = config.env === "staging" ? config.stagingGroceryApiUrl : config.productionGroceryApiUrl;
    const answer = await ApiClient.post<GrocerySettings>("/_svc/order/config/get", {}, { baseURL });
    return { ...answer, data: withoutNulls(answer.data) };
  },
};
