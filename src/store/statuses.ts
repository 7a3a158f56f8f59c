/**
 * Holds the fixed codes for orders, payments, filters, tracking and the like, so that other code
 * can compare with a named member instead of a literal. The tables stand alone, except that the
 * seller badges take their values from the metric types, which must therefore be declared before
 * them. Members are plain strings and numbers, so freezing a table fixes all of it. Unlike in a
 * table made by `names`, a value may differ from its key, and comparisons have to go by the value.
 */
export const OrderStatusValues = Object.freeze({
  ORDERED: "ordered",
  PROCESSING: "processing",
  CONFIRMED: "confirmed",
  SHIPPED: "shipped",
  OUT_FOR_DELIVERY: "out_for_delivery",
  DELIVERED: "delivered",
  CANCELLED: "cancelled",
  PARTIALLY_DELIVERED: "partially_delivered",
});

/**
 * Case counts: `pkg_rcv_FDC` and `OFD` have capitals where the other values have none. Received
 * and arrived are separate codes for each place.
 */
export const ShipmentStatuses = Object.freeze({
  READY: "pkg_ready",
  RECEIVED_AT_FACILITY: "pkg_rcv_facility",
  ARRIVED_AT_FACILITY: "pkg_arrive_facility",
  RECEIVED_AT_FDC: "pkg_rcv_FDC",
  ARRIVED_AT_FDC: "pkg_arrive_FDC",
  IN_TRANSIT: "pkg_transit",
  OFD: "OFD",
  DELIVERED: "delivered",
});

/**
 * "cancelled" is an order status as well, so the string alone doesn't tell which table it belongs
 * to.
 */
export const ReturnItemStatuses = Object.freeze({
  SUBMITTED: "submitted",
  DECLINED: "declined",
  APPROVED: "approved",
  CANCELLED: "cancelled",
});

/**
 * Compare whole values: "processing" is also the beginning of "processing_credit".
 */
export const BankTransferStatuses = Object.freeze({
  CONFIRMED: "confirmed",
  PROCESSING: "processing",
  PROCESSING_CREDIT: "processing_credit",
  PROCESSED: "processed",
  REJECTED: "rejected",
  NEW: "new",
});

/**
 * The keys are in Pascal case, unlike those of the food and grocery tables, so a key can't be
 * carried over from one to the other.
 */
export const PaymentStatus = Object.freeze({
  PaymentPending: "payment_pending",
  PaymentReadyToRedirect: "payment_ready_to_redirect",
  PaymentCancelled: "payment_cancelled",
  PaymentConfirmed: "payment_confirmed",
  PaymentCaptured: "payment_captured",
  PaymentRejected: "payment_rejected",
  PaymentReversed: "payment_reversed",
  PaymentRefunded: "payment_refunded",
  PaymentExpired: "payment_expired",
  PaymentFailed: "payment_failed",
  SubscriptionConfirmed: "subscription_confirmed",
});

/**
 * "confirmed" and "payment_confirmed" are two values; a check for one misses the other.
 */
export const FoodPaymentStatus = Object.freeze({
  PAYMENT_PENDING: "payment_pending",
  PAYMENT_READY_TO_REDIRECT: "payment_ready_to_redirect",
  CONFIRMED: "confirmed",
  PAYMENT_CONFIRMED: "payment_confirmed",
  PAYMENT_FAILED: "payment_failed",
  AUTH_REQUIRED: "auth_required",
});

/**
 * The numbers start at 1, so no status is falsy. They are no scale of progress: CANCELLED is 5 and
 * FAILED 6, and a test such as `status >= DONE` would take in both.
 */
export const GroceryPlaceOrderStatus = Object.freeze({
  INITIAL: 1,
  PENDING: 2,
  CONFIRMED: 3,
  DONE: 4,
  CANCELLED: 5,
  FAILED: 6,
  SHIPPED: 7,
  DELIVERED: 8,
  UNDELIVERED: 9,
});

/** How the server's work on a subscription stands. */
export const VIPCreateSubscriptionStatus = Object.freeze({
  FAILED: "failed",
  PROCESSING: "processing",
  PENDING: "pending",
  MEMBERSHIP_CREATED: "created",
});

export const OpenSolvedStatuses = Object.freeze({ OPEN: "open", SOLVED: "solved" });

export const AlreadyCompletedCodes = Object.freeze({ ALREADY_COMPLETED: "ALREADY_COMPLETED" });

export const OTPLocations = Object.freeze({
  PRE_CHECKOUT: "precheckout",
  DAILY_ADD_TO_CART: "dailyAddToCart",
});

export const AddressActionLocation = Object.freeze({ ADDRESS_SELECTION_SCREEN: "ADDRESS_SELECTION_SCREEN" });

/**
 * Reads both ways: `AddressTabType.COLLECTION` is 1 and `AddressTabType[1]` is "COLLECTION".
 * `Object.values` thus gives four entries for two tabs. ADDRESSES is 0 and so falsy; a truthiness
 * test would take it for no tab.
 */
export const AddressTabType = Object.freeze({ ADDRESSES: 0, COLLECTION: 1, 0: "ADDRESSES", 1: "COLLECTION" });

/** The kinds of blocks that the categories tab can draw. */
export const CategoryTypes = Object.freeze({
  COLUMN_1: "1-column",
  COLUMN_2: "2-column",
  COLUMN_3: "3-column",
  SUBMENU: "submenu",
  HEADING: "heading",
  HISTORY: "history",
  SIMPLE_TEXT: "simple-text",
});

/**
 * PRICE, PRICE_RANGE and INSTANT_PRICE are three different values, so code that means them all has
 * to check each. The spelling follows no single pattern, as "priceRange" beside "product_rating"
 * shows.
 */
export const FilterTypes = Object.freeze({
  CATEGORY: "category",
  BRAND: "brand",
  PRICE: "price",
  PRODUCT_RATING: "product_rating",
  PRICE_RANGE: "priceRange",
  FOOD_TAGS: "tags",
  FACETS: "facets",
  PARTNER: "partner",
  INSTANT_PRICE: "filter_attr_price",
});

export const EMITagTypes = Object.freeze({
  PDP: "pdp",
  CART: "cart",
  CHECKOUT: "checkout",
  ORDER_SUMMARY: "order_summary",
});

/** Where the quantity of a product was changed. */
export const GroceryCartAddOrRemoveTrackingSource = Object.freeze({
  PLP: "plp",
  PDP: "pdp",
  CAROUSEL: "carousel",
  REORDER_CAROUSEL: "reorder_carousel",
  PRODUCT_HIGHLIGHT: "highlight",
  CART: "cart",
  VARIANT_SELECTOR_PDP: "variant_selector_pdp",
  VARIANT_SELECTOR_PLP: "variant_selector_plp",
});

/** How the figures that speak for a seller are shown. */
export const SellerBadgesMetricTypes = Object.freeze({
  PROGRESS_BAR: "progress_bar",
  COLORED_TEXT: "colored_text",
});

/** By the figure's key; a key that isn't here is a plain badge. */
export const PdpReinforcementSellerBadges: Readonly<Record<string, string>> = Object.freeze({
  as_described_rate: SellerBadgesMetricTypes.PROGRESS_BAR,
  partner_since: SellerBadgesMetricTypes.COLORED_TEXT,
});

/**
 * All in lower case; "Visa" would equal none of them.
 */
export const CardBrand = Object.freeze({
  VISA: "visa",
  MADA: "mada",
  MASTERCARD: "mastercard",
  AMEX: "amex",
});

/**
 * A count beside two ids, not a set of alternatives to loop over.
 */
export const ProfileOnboardingConstants = Object.freeze({
  NUM_OF_ONBOARDING_FIELDS: 3,
  MALE_GENDER_ID: "M",
  FEMALE_GENDER_ID: "F",
});

/**
 * A value can't be derived from its key by lowering the case: DELIVERY_CODE is
 * "view_delivery_code", VIEW_QR_CODE is "view_cp_qr_code" and WHATSAPP is "whatsapp_agent".
 */
export const OrderActionTypes = Object.freeze({
  RESCHEDULE: "reschedule_order",
  VERIFY_PAYMENT: "verify_payment",
  VERIFY_PHONE: "verify_phone",
  CALL_AGENT: "call_agent",
  DELIVERY_CODE: "view_delivery_code",
  LOCKER_CODE: "view_locker_code",
  CANCEL_ITEMS: "cancel_items",
  CANCEL_SHIPMENT: "cancel_shipment",
  TRACK_SHIPMENT: "track_shipment",
  VIEW_LOCATION: "view_location",
  UPDATE_ADDRESS: "update_address",
  VIEW_DELIVERY_INSTRUCTIONS: "view_delivery_instructions",
  VIEW_QR_CODE: "view_cp_qr_code",
  CONTACT_CUSTOMER_SUPPORT: "contact_customer_support",
  VIEW_TRACKING: "view_tracking",
  WHATSAPP: "whatsapp_agent",
});

export const GroceryOrderComplaintCenterActionTypes = Object.freeze({
  EXIT: "exit",
  CALL_CS: "call_cs",
  REPORT_AN_ISSUE: "report_an_issue",
  ORDER_DETAILS: "order_details",
});

/**
 * Has the same members and values as `FoodPaymentStatus`, but is an object of its own: a change to
 * one doesn't reach the other.
 */
export const GroceryPaymentStatus = Object.freeze({
  PAYMENT_PENDING: "payment_pending",
  PAYMENT_READY_TO_REDIRECT: "payment_ready_to_redirect",
  CONFIRMED: "confirmed",
  PAYMENT_CONFIRMED: "payment_confirmed",
  PAYMENT_FAILED: "payment_failed",
  AUTH_REQUIRED: "auth_required",
});

/**
 * Without "confirmed" and "auth_required", which the food and grocery tables have; those two match
 * nothing here.
 */
export const VIPSubscriptionPaymentIntentStatus = Object.freeze({
  PAYMENT_PENDING: "payment_pending",
  PAYMENT_READY_TO_REDIRECT: "payment_ready_to_redirect",
  PAYMENT_CONFIRMED: "payment_confirmed",
  PAYMENT_FAILED: "payment_failed",
});

/**
 * Equal in content to `VIPSubscriptionPaymentIntentStatus`, and just as separate.
 */
export const InstantPaymentIntentStatus = Object.freeze({
  PAYMENT_PENDING: "payment_pending",
  PAYMENT_READY_TO_REDIRECT: "payment_ready_to_redirect",
  PAYMENT_CONFIRMED: "payment_confirmed",
  PAYMENT_FAILED: "payment_failed",
});
