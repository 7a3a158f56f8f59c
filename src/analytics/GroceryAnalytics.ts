/*
 * Names the grocery marketplace's events and hands them to `AnalyticsZAT` together with the
 * delivery slot of the grocery cart. The methods go through one of two functions: `trackZAT` for
 * events, where the cart's slot replaces the caller's, and `trackZATPage` for pages, where the
 * caller's comes first. The slot is read from the store at each call, so nothing is kept here.
 * Since the methods call these functions directly, an error in them rises to the `harmless`
 * wrapper around the method that was called.
 */
import { isAxiosError } from "axios";
import { appStore } from "../store/appStore";
import { GroceryCartAddOrRemoveTrackingSource } from "../store/statuses";
import { AnalyticsZAT } from "./AnalyticsZAT";
import { harmless } from "./harmless";

/**
 * Passed on so that callers can take the sources from the same module as the events.
 */
export { GroceryCartAddOrRemoveTrackingSource };

/**
 * The union of the object's values, so a source added there is accepted here without a change.
 */
export type GroceryCartTrackingSource =
  (typeof GroceryCartAddOrRemoveTrackingSource)[keyof typeof GroceryCartAddOrRemoveTrackingSource];

type Parameters = Record<string, unknown>;

export interface GroceryProductImpression {
  ix?: number;
  sku?: string;
  psku?: string;
  curl?: string;
  deliverySlot?: string;
  widgetId?: string;
  pageNum?: number;
}

interface ItemCartActivity {
  isAddition: boolean;
  /** By how many: fewer than none where some were taken out. */
  qty: number;
  sku?: string;
  psku?: string;
  price?: number;
  dealPrice?: number | null;
  source?: GroceryCartTrackingSource;
  curl?: string;
  /** Of the page that led here. */
  hid?: string;
  cartCode?: string;
  widgetId?: string;
  visiblePskuCode?: string;
}

interface CouponError {
  couponCode: string;
  errorType?: string;
  isCustomError?: boolean;
  link?: unknown;
}

/**
 * Undefined while there is no state or the cart has no slot; both functions below allow for that.
 */
const slot = () => appStore.getState()?.groceryCart.cartData.deliverySlot;

/** With the time for which the groceries are ordered, whatever the caller says of it. */
function trackZAT(name: string, parameters: Parameters = {}): void {
  // The slot's fields come after the caller's in the event, even when undefined: with no slot in
  // the cart, a caller's "s2" is not sent either.
  const { code: deliverySlot, deliveryDate: deliverySlotDate } = slot() ?? {};
  AnalyticsZAT.track(name, { ...parameters, deliverySlot, deliverySlotDate });
}

function trackZATPage(page: string, parameters: Parameters = {}): void {
  // The cart's code fills in only where the caller gives null or undefined. Pages carry no date
  // for the slot, unlike events.
  AnalyticsZAT.trackPage(page, { ...parameters, deliverySlot: parameters.deliverySlot ?? slot()?.code });
}

/** The grocery marketplace's own events. None of them ever fails its caller. */
export const GroceryAnalytics = harmless({
  trackZAT,
  trackZATPage,

  // `isAddition` is taken out because the event's name already says it: `{ isAddition: false, qty:
  // -2, sku: "a" }` becomes "item_cart_remove" with `qty` -2 and `sku` "a". The sign of `qty` is
  // sent as given.
  trackItemCartActivity: ({ isAddition, ...change }: ItemCartActivity) =>
    trackZAT(isAddition ? "item_cart_add" : "item_cart_remove", change),

  // A `deliverySlot` among the page's parameters is kept, as for the other pages.
  trackPLPPageView: (page: Parameters) => trackZATPage("catalog", page),
  trackApplyFilterPlp: (search: object, nbHitsBefore: number, nbHitsAfter: number) =>
    trackZAT("plp_filter_applied", { search, nbHitsBefore, nbHitsAfter }),
  trackApplyFilterPlpV2: (
    mainCategory: string | undefined,
    subCategory: string | undefined,
    selectedPills: readonly string[],
  ) => trackZAT("plp_pills_applied", { mainCategory, subCategory, selectedPills }),

  // The spread makes a plain record of the typed impression, which `trackZAT` can accept; its
  // `deliverySlot` gives way to that of the cart.
  trackProductImpression: (impression: GroceryProductImpression) =>
    trackZAT("product_impression", { ...impression }),
  // `trackZAT` puts the cart's slot in place of the one passed here, so the event tells the slot
  // held when it is sent.
  trackCarouselImpression: (
    widgetId: string,
    curl: string | undefined,
    skus: readonly string[],
    deliverySlot?: string,
  ) => trackZAT("carousel_impression", { widgetId, curl, skus, deliverySlot }),
  trackMiniCarouselImpression: (widgetId: string | undefined) =>
    trackZAT("mini_carousel_impression", { widgetId }),

  // As a page, this keeps the slot of its caller; undefined makes `trackZATPage` take the cart's
  // code instead.
  trackCartView: (deliverySlot: string | undefined, skus: readonly string[]) =>
    trackZATPage("cart", { deliverySlot, skus }),
  trackCheckoutView: (
    deliverySlot: string | undefined,
    skus: readonly string[],
    fees: readonly string[],
    subtotal: number | undefined,
  ) => trackZATPage("checkout", { deliverySlot, skus, fees, subtotal }),
  trackCredits: (isUsed: boolean, balance: number | undefined) =>
    trackZAT("credits_switched", { isUsed, balance }),
  trackOrderPlaced: (gsaCode: string | undefined, orderNr: string) =>
    trackZAT("order_placed", { gsaCode, orderNr }),
  /** An error of the network holds headers and bodies, which are nobody's business. */
  trackOrderError: (step: "place_order" | "get_order", request: object, error: unknown) =>
    trackZAT("order_error", {
      step,
      request,
      message: error instanceof Error ? error.message : undefined,
      status: isAxiosError(error) ? error.response?.status : undefined,
    }),
  // `before` may be undefined, `now` may not: the event always names the method chosen.
  trackPaymentMethodSelect: (before: string | undefined, now: string) =>
    trackZAT("payment_method_selected", { before, now }),
  // Has nothing of its own to say and so carries only the slot and the common parameters.
  trackAddPayment: () => trackZAT("payment_card_added"),
  trackGmmInfoView: (deliverySlot: string | undefined, source: string | undefined) =>
    trackZAT("gmm_info_view", { deliverySlot, source }),
  // Being switched on or off is told by the event's name alone; `isOn` is not among the
  // parameters.
  trackGmmActivation: (isOn: boolean, deliverySlot: string | undefined, source: string | undefined) =>
    trackZAT(isOn ? "gmm_activated" : "gmm_deactivated", { deliverySlot, source }),

  trackAddAddress: () => trackZAT("address_add"),
  /** Positions are in the server's scale. */
  trackAddressSwitch: (lat?: number, lng?: number, deliverySlot?: string) =>
    trackZAT("address_switched", { lat, lng, deliverySlot }),
  trackAddressCreated: (lat?: number, lng?: number) => trackZAT("address_created", { lat, lng }),
  trackAccountSection: (section: string) => trackZAT("account_section", { section }),

  trackOrderDetailsView: (orderNr: string) => trackZATPage("order_details", { orderNr }),
  // Without parameters the page still gets the cart's slot code.
  trackCancelItemView: () => trackZATPage("cancel_items"),
  trackReorderFromList: (ordered: readonly string[], added: readonly string[]) =>
    trackZAT("reorder", { ordered, added }),

  trackCouponUse: (couponCode: string) => trackZAT("coupon_used", { couponCode }),
  trackCouponSuccess: (couponCode: string) => trackZAT("coupon_accepted", { couponCode }),
  // Copied into a plain record for `trackZAT`, with the fields under the names they have in
  // `CouponError`.
  trackCouponError: (error: CouponError) => trackZAT("coupon_refused", { ...error }),
});
