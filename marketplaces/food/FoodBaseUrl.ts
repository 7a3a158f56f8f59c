import config from "../../src/api/altConfig";

/** Points a request at the food API. */
export const FoodBaseUrl = {
  getUrl: () => ({
    baseURL: config.env === "staging" ? config.stagingFoodApiUrl : config.productionFoodApiUrl,
  }),
};
