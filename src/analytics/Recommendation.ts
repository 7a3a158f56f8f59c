import { AnalyticsZAT } from "./AnalyticsZAT";

interface ReportedPage {
  canonical_url?: string;
  skuConfig?: string;
}

/** What the recommendation service learns from: the pages that customers see, and what they do there. */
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

  track(event: string, { canonical_url, skuConfig }: ReportedPage = {}): void {
    AnalyticsZAT.track("recommendation", { event, curl: canonical_url, sku: skuConfig });
  },
};
