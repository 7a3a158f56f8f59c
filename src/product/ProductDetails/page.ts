import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { BackInStockSubscriptionState } from "../backInStockSubscription";
import type { OfferData, OfferTerms, ProductData, ProductVariant } from "../ProductDetailData";
import type { OverallRating } from "../reviewsOfProduct";

/** What the rows of the page have in common. */
export interface ProductPage {
  product: ProductData;
  variant?: ProductVariant;
  offer?: OfferData;
  terms: OfferTerms;
  overallRating: OverallRating;
  navigator: ScreenNavigator;
  parentContext?: ParentContext;
  recommendationToken?: string;
  /** Of the store that the page belongs to. */
  storeCode?: string;
  canonicalUrl: string;
  /** The deal of the chosen offer has not begun: nothing can be bought with it yet. */
  flurraDealIsLocked: boolean;
  isZuviraSelected: boolean;
  isBackInStockEnabled: boolean;
  skuMap: BackInStockSubscriptionState["skuListMap"];
}

/** Rows that the page can scroll to, and that are told when they are seen. */
export const renderKeys = Object.freeze({
  ESTIMATED_DELIVERY: "estimatedDelivery",
  BUYER_OPTIONS: "buyerOptions",
  FREQUENTLY_BOUGHT_TOGETHER: "frequentlyBoughtTogether",
  OFFERS: "offers",
  REVIEWS: "reviews",
  PRODUCT_RECOMMENDATIONS: "productRecommendations",
  BRAND_RECOMMENDATIONS: "brandRecommendations",
  SPONSORED_RECOMMENDATIONS: "sponsoredRecommendations",
});
