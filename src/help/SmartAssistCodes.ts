/** The places of the app that may lead into the help. */
export const SmartAssistEntryPoints = {
  ACCOUNT: "account_page",
  ORDER_LISTING: "order_listing_page",
  ORDER_TRACKING: "tracking_details_page",
  ORDER_SUMMARY: "order_summary_page",
  CREDITS: "credit_index_page",
  WARRANTY_CLAIMS: "warranty_index_page",
  ADDRESSES: "address_index_page",
  RETURNS: "returns_index_page",
  PAYMENT_CARDS: "payment_page",
  PROFILE: "profile_page",
} as const;

/** What the buttons of a help page can do. */
export const SmartAssistButtonCodes = {
  VIEW_ORDER_TRACKING: "view_tracking_details",
  VIEW_ORDER_LISTING: "view_order_listing",
  VIEW_ORDER_SUMMARY: "view_order_summary",
  VIEW_RETURNS: "view_returns_index",
  VIEW_WISHLIST: "view_wishlist",
  VIEW_ADDRESSES: "view_address_index",
  VIEW_PAYMENTS: "view_payments_index",
  VIEW_WARRANTY_CLAIMS: "view_warranty_index",
  VIEW_CREDITS: "view_credits_index",
  VIEW_GIFT_CARDS: "view_gift_cards",
  VIEW_PROFILE: "view_profile",
  VIEW_QR_CODE: "view_qr_code",
  OPEN_FRESHDESK_CHAT: "freshdesk_chat",
} as const;

/**
 * The kinds of help page, as plain strings with literal types, so that a comparison with a
 * misspelt kind can be caught by the type checker. The keys don't always mirror the values:
 * ANSWERS is the singular "answer", while QUESTIONS is plural in both. Compare with these
 * constants and don't derive the string from the key.
 */
export const SmartAssistPageTypes = {
  FEEDBACK: "feedback",
  ANSWERS: "answer",
  QUESTIONS: "questions",
  VERTICAL_SELECTION: "vertical_selection",
} as const;
