/** The words by which this marketplace's servers name things. Each is compared as it stands. */

export const HTWidgetType = {
  Departments: "departmentBannerModule",
  DepartmentsNew: "bannerModule",
  CampaignBanners: "bannerModuleCarousel",
  RecentOrders: "orderCarouselReorder",
  PromotionBanners: "bannerSlider",
  TopOffers: "storeCarousel",
  FeatureBanners: "bannerModuleStrip",
  NearbyStores: "nearbyStores",
  StoreHeaderModule: "storeHeaderModule",
  StoreHeader: "storeHeader",
  StoreModule: "storeModule",
  QueryResults: "searchQueryResults",
  ProductTopOffers: "productCarouselOffers",
  StoreList: "storeList",
  SuperCategories: "superCategories",
  StoreCarouselMini: "storeCarouselMini",
  SuggestionModule: "suggestionModule",
  CategoryCarousel: "categoryCarousel",
  SuperCategoryCarousel: "superCategoryCarousel",
  SuperCategoryBannerModule: "superCategoryBannerModule",
  ProductModule: "productModule",
  GroupedProductsModule: "groupedProductsModule",
} as const;

/** The card that a list of stores, products or orders is made of. */
export const HTListModuleCardType = {
  ShortStoreCard: "shortStoreCard",
  MiniStoreCard: "miniStoreCard",
  RegularStoreCard: "regularStoreCard",
  NewStoreCard: "newStoreCard",
  RecentOrderCard: "recentOrderCard",
  ProductCardSmall: "productCardSmall",
  ProductCardSlim: "productCardSlim",
  ProductCardRegular: "productCardRegular",
  ProductCardSelectable: "productCardSelectable",
} as const;
export type HTListModuleCardType = (typeof HTListModuleCardType)[keyof typeof HTListModuleCardType];

/** Who brings an order: the marketplace's own riders, or the store. */
export const HTDeliveryTypeCodes = { HASTIO: "hastio", DROPSHIP: "dropship" } as const;

/** What came of checking a basket before its checkout. */
export const HTCartStatus = {
  Successful: "SUCCESSFUL",
  AllItemsOutOfStock: "ALL_ITEMS_ARE_OUT_OF_STOCK",
  FewItemsOutOfStock: "FEW_ITEMS_ARE_OUT_OF_STOCK",
  FewItemsOutOfAvailableQuantity: "FEW_ITEMS_ARE_OUT_OF_AVAILABLE_QUANTITY",
  FewItemsOutOfStockAndOutOfAvailableQuantity: "FEW_ITEMS_ARE_OUT_OF_STOCK_AND_OUT_OF_AVAILABLE_QUANTITY",
} as const;

export const HTCouponEligibilityStatus = { Eligible: "ELIGIBLE", Ineligible: "INELIGIBLE" } as const;

/** An order's `orderStatusCode`, which the shop works with; customers see its `customerStatusCode`. */
export const OrderStatus = {
  PENDING_ACCEPTANCE: "pending_acceptance",
  PENDING_APPROVAL: "pending_approval",
  APPROVED: "approved",
  READY_TO_PACK: "ready_to_pack",
  READY_FOR_PICKUP: "ready_for_pickup",
  REPLACED: "replaced",
  APPROVED_PAYMENT_UPDATED: "approved_payment_updated",
  PENDING_CX_APPROVAL: "pending_cx_approval",
  PENDING_PAYMENT_UPDATE: "pending_payment_update",
  PENDING_RETURN: "pending_return",
  PICKED_UP: "picked_up",
  REJECTED: "rejected",
  FAILED: "failed",
  CANCELED: "canceled",
  RETURNED: "returned",
} as const;

/** A change that a store proposes for one line of an order. */
export const AdjustmentType = { EXCHANGE: "exchange", CANCEL: "cancel", Edit: "edit" } as const;

export const PaymentMethod = {
  ApplePay: "ApplePay",
  Card: "Card",
  Prepaid: "prepaid",
  None: "",
  nopayment: "nopayment",
} as const;

/** Where a card's payments are set up. */
export const subscriptionContext = {
  PLACE_ORDER_PAYMENT_SCREEN: "PLACE_ORDER_PAYMENT_SCREEN",
  PAYMENT_REVIEW_SCREEN: "PAYMENT_REVIEW_SCREEN",
  ACCOUNT_SECTION_PAYMENT_METHODS_SCREEN: "ACCOUNT_SECTION_PAYMENT_METHODS_SCREEN",
} as const;

/** What became of one line of an order. */
export const HTOrderProductStatusCode = {
  CANCELED: "canceled",
  RETURNED: "returned",
  REPLACED: "replaced",
} as const;
