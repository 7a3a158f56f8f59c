import { createClient, getServiceBaseUrl } from "../../src/api/ApiClient";
import config from "../../src/api/altConfig";

const getAddress = () => (config.env === "staging" ? config.stagingApiUrl : config.productionApiUrl);

/** Money is reached the same way whichever marketplace is selected. */
export const moneyHttpClient = createClient({
  baseURL: getAddress(),
  headers: { "x-experience": "money", "X-Mp": "zarn" },
});

/** Follows a change of the environment. */
export function setMoneyBaseUrl(): void {
  moneyHttpClient.defaults.baseURL = getAddress();
}

const atCredits = () => ({ baseURL: getServiceBaseUrl("st", "mp-payment-api-comcredit") });

/** The service that moves credits between customers. */
export const creditsApi = {
  get: <Answer>(path: string) => moneyHttpClient.get<Answer>(path, atCredits()),
  post: <Answer>(path: string, body: unknown) => moneyHttpClient.post<Answer>(path, body, atCredits()),
};
