import type { CancelTokenSource } from "axios";
import { FoodBaseUrl } from "../../marketplaces/food/FoodBaseUrl";
import { ApiClient } from "../api/ApiClient";
import { Marketplace } from "../marketplace/Marketplace";
import type { SearchSuggestionsData } from "./SearchSuggestionsData";

export const SearchService = {
  /** `query` is "?q=" with the encoded text, and what else narrows the search. Food answers in a form of its own. */
  getSearchSuggestions<Answer = SearchSuggestionsData>(query: string, cancelSource?: CancelTokenSource) {
    if (Marketplace.isFood()) {
      return ApiClient.get<Answer>(`/_svc/mp-food-api-catalog/api/suggestions${query}`, FoodBaseUrl.getUrl());
    }
    if (Marketplace.shop.hasPlainCatalog) {
      return ApiClient.get<Answer>(`/_svc/catalog/suggestions${query}`, { cancelToken: cancelSource?.token });
    }
    return ApiClient.get<Answer>(`/_svc/catalog/api/suggestions${query}`);
  },
};
