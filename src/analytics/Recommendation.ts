import { ApiClient } from "../api/ApiClient";
import type { CatalogHit } from "../kit/ProductBox/CatalogHit";
import { AnalyticsZAT } from "./AnalyticsZAT";

interface ReportedPage {
  canonical_url?: string;
  skuConfig?: string;
  /** Came with a product that was recommended. */
  recommendationToken?: string;
}

export interface RecommendedList {
  products: readonly CatalogHit[];
  analytics?: Record<string, unknown>;
}

/** What goes with a product; any list may be missing. */
export interface ProductRecommendations {
  similarProductsData?: RecommendedList | null;
  sameBrandProductsData?: RecommendedList | null;
  sponsoredProductsData?: RecommendedList | null;
}

/** Learns from the pages that customers see and what they do there, and says what else may suit them. */
export const Recommendation = {
  EVENTS: Object.freeze({
    PAGE_STATIC: "page_static",
    PAGE_CATALOG: "page_catalog",
    PAGE_DETAIL: "page_detail",
    PAGE_CART: "page_cart",
    PAGE_CHECKOUT: "page_checkout",
    ADD_TO_CART: "add_to_cart",
    REMOVE_FROM_CART: "remove_from_cart",
    ADD_TO_SAVEDCART: "add_to_savedcart",
    REMOVE_FROM_SAVEDCART: "remove_from_savedcart",
    TRANSACTION: "transaction",
  }),

  getRecommendedProductsPDP: async (page: string, parameters: object) =>
    (await ApiClient.post<ProductRecommendations>(`/_svc/catalog/api/recommendations/${page}`, parameters))
      .data,

  /** What goes with what the customer has just done; `data` says with what it was. */
  getRecommendedProducts: ({ event, data }: { event: string; data?: object }) =>
    ApiClient.post<RecommendedList>(`/_svc/catalog/api/recommendations/${event}`, data),

  /** Reports the cart, and hears which products may go with it. */
  trackCart: async (cart: object) => {
    Recommendation.track(Recommendation.EVENTS.PAGE_CART);
    const event = Recommendation.EVENTS.PAGE_CART;
    return (
      await ApiClient.post<{ skus?: readonly string[] | null; recommendationToken?: string }>(
        `/_svc/catalog/api/recommendations/${event}`,
        cart,
      )
    ).data;
  },

  track(event: string, reported: ReportedPage | Record<string, unknown> = {}): void {
    const { canonical_url, skuConfig, recommendationToken } = reported;
    AnalyticsZAT.track("recommendation", {
      event,
      curl: canonical_url,
      sku: skuConfig,
      rt: recommendationToken,
    });
  },
};

export type RecommendationEvent = (typeof Recommendation.EVENTS)[keyof typeof Recommendation.EVENTS];
