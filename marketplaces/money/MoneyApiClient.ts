import { createClient } from "../../src/api/ApiClient";
import config from "../../src/api/altConfig";

const getAddress = () => (config.env === "staging" ? config.stagingApiUrl : config.productionApiUrl);

/** Money is reached the same way whichever marketplace is selected. */
export const MoneyApiClient = createClient({
  baseURL: getAddress(),
  headers: { "x-experience": "money", "X-Mp": "zarn" },
});

/** Follows a change of the environment. */
export function setMoneyBaseUrl(): void {
  MoneyApiClient.defaults.baseURL = getAddress();
}
