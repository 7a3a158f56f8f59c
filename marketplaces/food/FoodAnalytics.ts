/*
 * Turns what happens in the food marketplace into events for up to four trackers: the bridge,
 * Braze, Adjust and the in-house AnalyticsZAT. Callers pass plain objects such as OutletVisit or
 * CheckoutVisit; the methods choose the trackers and rename fields to the short keys of the
 * in-house events. The event methods are wrapped by harmless, so an error in one doesn't reach the
 * caller. They share no state, though FoodAnalytics also carries a Map of how the customer came to
 * an outlet.
 */
import { AnalyticsAdjust } from "../../src/analytics/AnalyticsAdjust";
import { AnalyticsBraze } from "../../src/analytics/AnalyticsBraze";
import { AnalyticsBridge } from "../../src/analytics/AnalyticsBridge";
import { AnalyticsHelper } from "../../src/analytics/AnalyticsHelper";
import { AnalyticsZAT } from "../../src/analytics/AnalyticsZAT";
import { harmless } from "../../src/analytics/harmless";
import type { FoodTrackingContext } from "../../src/cms/foodTracking";
import { getSelectedAddressCode } from "../../src/marketplace/requestContext";
import { amountOf } from "../../src/utils/amountOf";
import { countUnits } from "./countUnits";
import type { FoodCheckoutSessionData, FoodDeliveryType } from "./FoodCheckoutSessionData";

/**
 * Every field is optional, so an impression goes out with whatever is known. An absent campaignId
 * leaves its key out of the event; the other keys stay, with undefined.
 */
export interface OutletImpression {
  outletCode?: string;
  widgetId?: string;
  canonicalUrl?: string;
  source?: string | null;
  pageName?: string;
  position?: number;
  widgetName?: string | null;
  campaignId?: string;
  isServiceGuarantee?: boolean;
  deliveryFee?: number;
  isFavorite?: boolean;
}

/**
 * Borrowed through Pick, so a change to the type of one of these fields in OutletImpression
 * applies here too.
 */
export interface SuggestionImpression
  extends Pick<OutletImpression, "widgetId" | "canonicalUrl" | "source" | "pageName" | "position"> {
  toUrl?: string;
}

export interface BasketChange {
  itemCode: string;
  /**
   * Passed on as given: isAdded picks the event, not the sign of this number.
   */
  qty: number;
  isAdded: boolean;
  hasModifiers: boolean;
}

export interface OutletVisit {
  outletCode: string;
  /** What the customer pays for it. */
  deliveryFee?: number;
  /**
   * Sent in the house as faf for a visit to the outlet, but as LDF at checkout.
   */
  longDistanceFee?: number;
  distance?: number;
  source?: string | null;
  pageName?: string;
  closeMsg?: string;
  isServiceGuarantee?: boolean;
  hasReorder?: boolean;
  vipMessage?: string;
  isFavorite?: boolean;
  campaignId?: string;
  deliveryType?: FoodDeliveryType;
}

export interface CheckoutVisit {
  checkoutStep: string;
  outletCode?: string;
  subTotal?: number;
  /** With a minus. */
  discount: number;
  deliveryFee: number;
  smallOrderFee?: number;
  longDistanceFee?: number;
  total?: number;
  vipMessage?: string;
  vipBannerUrl?: string;
  deliveryType?: FoodDeliveryType;
}

export interface FoodTransaction {
  transactionId: string;
  transactionTotal?: number;
  /**
   * The currency of transactionTotal, from which the total is converted to dollars.
   */
  transactionCurrency?: string;
  campaignId?: string;
}

export interface SentRating {
  orderNr: string;
  foodRating: number;
  hasFoodReview: boolean;
  deliveryRating: number;
  hasDeliveryReview: boolean;
  pills: readonly string[];
  deliveryPills: readonly string[];
  mode: string;
}

/** How the customer came to a restaurant. */
export interface OutletSource {
  context?: FoodTrackingContext;
  sourceIsHomeScreen?: boolean;
  campaignId?: string;
}

/**
 * A function and not a constant, so that each event gets the address selected at that moment.
 */
const shared = () => ({ mpExperience: "food", addressCode: getSelectedAddressCode() });
/**
 * params come last, so a field of the same name there wins over the shared one.
 */
const toBridge = (event: string, params: object) => AnalyticsBridge.track(event, { ...shared(), ...params });

/**
 * Anything but the exact "self_pickup" counts as delivery, also undefined. The events below
 * therefore check for a value first, and leave del_type out rather than report a delivery that
 * nobody stated.
 */
const mapDeliveryType = (deliveryType?: string): "pickup" | "delivery" =>
  deliveryType === "self_pickup" ? "pickup" : "delivery";

/**
 * A throw still ends the method in which it happens, so trackers that come later in that method
 * get nothing.
 */
const events = harmless({
  /** After every change of a basket, with what the basket is now. */
  trackCart({ itemCode, qty, isAdded, hasModifiers }: BasketChange, session: FoodCheckoutSessionData): void {
    const event = isAdded ? "add_to_cart" : "remove_from_cart";
    // A null session throws here, before the first tracker is called, so the change isn't reported
    // in part.
    const { outletCode, deliveryType, scheduleAt, orderSubtotal } = session;
    toBridge(event, { outletCode, itemCode, quantity: qty });
    AnalyticsBraze.track(event, { outletCode, itemCode });
    // These describe the whole basket after the change, not the changed item, with the value
    // converted to dollars from the current currency. trackTransaction sets both back to 0.
    AnalyticsBraze.setProfileAttributes({
      total_value_cart_food: AnalyticsHelper.toUSD(AnalyticsHelper.getCurrencyCode(), orderSubtotal),
      total_qty_cart_food: countUnits(session.items),
    });
    AnalyticsAdjust.track(event, { params: { outletCode, itemCode } });
    // A basket without scheduleAt leaves schd out instead of sending false.
    AnalyticsZAT.track(event, {
      q: qty,
      oc: outletCode,
      ic: itemCode,
      hm: hasModifiers,
      aq: false,
      ...(deliveryType && { del_type: mapDeliveryType(deliveryType) }),
      ...(scheduleAt && { schd: true }),
    });
  },

  trackNotificationsOverlayImpression({ orderNr }: { orderNr: string }): void {
    AnalyticsZAT.track("pn_overlay_impression", { oid: orderNr });
  },
  /** The customer's answer to the offer of notifications. */
  trackNotificationsOverlay(isTurnedOn: boolean, { orderNr }: { orderNr: string }): void {
    // The two answers differ in the event's name, not in a param.
    AnalyticsZAT.track(isTurnedOn ? "pn_overlay_on" : "pn_overlay_skip", { oid: orderNr });
  },

  trackRatingImpression({ orderNr, mode }: { orderNr: string; mode: string }): void {
    AnalyticsZAT.track("rating_screen_impression", { oid: orderNr, mode });
  },
  trackRatingPopupImpression({ orderNr }: { orderNr: string }): void {
    AnalyticsZAT.track("rating_popup_impression", { oid: orderNr });
  },
  trackRatingPopupClick({ orderNr, rating }: { orderNr: string; rating: number }): void {
    AnalyticsZAT.track("rating_popup_click", { oid: orderNr, rt: rating });
  },
  trackRatingFeedback({ orderNr }: { orderNr: string }): void {
    AnalyticsZAT.track("rating_feedback_click", { oid: orderNr });
  },
  trackRating(rating: SentRating): void {
    // Short keys have their meaning per event: hr is hasFoodReview here, but hasReorder in
    // trackPageOutlet.
    AnalyticsZAT.track("rating_screen_click", {
      oid: rating.orderNr,
      fr: rating.foodRating,
      hr: rating.hasFoodReview,
      dr: rating.deliveryRating,
      hd: rating.hasDeliveryReview,
      fp: rating.pills,
      dp: rating.deliveryPills,
      mode: rating.mode,
    });
  },

  trackPageCheckout(visit: CheckoutVisit): void {
    // The bridge gets the visit under its own field names; Braze, next, gets no more than the
    // event's name.
    toBridge("page_checkout", visit);
    AnalyticsBraze.track("page_checkout");
    // A discount of 0 is left out, while one of -5 goes as dscnt: -5. A deliveryFee of 0 is still
    // sent as df.
    AnalyticsZAT.track("page_checkout", {
      cks: visit.checkoutStep,
      oc: visit.outletCode,
      itc: visit.subTotal,
      ...(visit.discount !== 0 && { dscnt: visit.discount }),
      ...(visit.deliveryType && { del_type: mapDeliveryType(visit.deliveryType) }),
      df: visit.deliveryFee,
      sof: visit.smallOrderFee,
      LDF: visit.longDistanceFee,
      tc: visit.total,
      viptxt: visit.vipMessage,
      vipbanner: visit.vipBannerUrl,
    });
  },

  trackTransaction(transaction: FoodTransaction): void {
    const { transactionId, transactionCurrency = "", campaignId } = transaction;
    // The total may be absent, and the conversion and the events below need a number.
    const transactionTotal = amountOf(transaction.transactionTotal);
    const revenueUSD = AnalyticsHelper.toUSD(transactionCurrency, transactionTotal);
    // Includes shared() itself, because the in-house tracker is called directly and not through
    // toBridge. Without a campaignId there is no admonid key.
    const order = { ...shared(), transactionId, ...(campaignId && { admonid: campaignId }) };
    // An order of 100 AED leaves here as its worth in dollars with "USD", and in the next call as
    // 100 with "AED". Amount and currency must change together, or the total would be read in the
    // wrong currency.
    toBridge("transaction", { ...order, transactionCurrency: "USD", transactionTotal: revenueUSD });
    AnalyticsZAT.track("transaction", { ...order, transactionCurrency, transactionTotal });
    AnalyticsBraze.trackTransaction({ orderNr: transactionId }, revenueUSD);
    // The order ends the basket, so the profile totals that trackCart keeps up to date go back to
    // 0.
    AnalyticsBraze.setProfileAttributes({ total_value_cart_food: 0, total_qty_cart_food: 0 });
    // The dollar amount goes twice, as the revenue of the event and again among its params, where
    // the currency is named beside it.
    AnalyticsAdjust.track("transaction", {
      revenueUSD,
      transactionId,
      params: {
        transaction_id: transactionId,
        transaction_currency: "USD",
        transaction_total: revenueUSD,
      },
    });
  },

  // Goes to the bridge, Braze and Adjust; unlike trackPageOutlet, it sends no in-house event.
  trackPageItem(params: { itemCode: string; outletCode?: string }): void {
    toBridge("page_item", params);
    AnalyticsBraze.trackPage("item", params);
    AnalyticsAdjust.track("item", { params });
  },

  trackPageOutlet(visit: OutletVisit): void {
    toBridge("page_outlet", visit);
    AnalyticsBraze.trackPage("outlet", { ...visit });
    // Overwritten at each visit, so the profile names just the latest outlet.
    AnalyticsBraze.setProfileAttributes({ latest_outlet_code: visit.outletCode });
    AnalyticsAdjust.track("outlet", { params: { ...visit } });
    // Unlike the trackers above, which get the visit under its own field names, this one needs
    // each field mapped by hand: a new field of OutletVisit reaches it only when it is added here.
    AnalyticsZAT.trackPage("outlet", {
      oc: visit.outletCode,
      df: visit.deliveryFee,
      src: visit.source,
      pn: visit.pageName,
      dst: visit.distance,
      xmsg: visit.closeMsg,
      sg: visit.isServiceGuarantee,
      faf: visit.longDistanceFee,
      hr: visit.hasReorder,
      viptxt: visit.vipMessage,
      fav: visit.isFavorite,
      ...(visit.campaignId && { admonid: visit.campaignId }),
      ...(visit.deliveryType && { del_type: mapDeliveryType(visit.deliveryType) }),
    });
  },

  // The direction is in the event's name; both codes go along, since outlet and restaurant are
  // identified separately.
  trackFavorite(isAdded: boolean, outlet: { outletCode: string; restaurantCode: string }): void {
    AnalyticsZAT.track(isAdded ? "add_fav" : "delete_fav", {
      oc: outlet.outletCode,
      rc: outlet.restaurantCode,
    });
  },

  trackVipNavigation({
    source,
    text,
    vipBannerUrl,
  }: {
    source: string;
    text?: string;
    vipBannerUrl?: string;
  }) {
    // txt and vipbanner appear only when they have a value, while src is always there.
    AnalyticsZAT.track("vip_navigation", {
      src: source,
      ...(text && { txt: text }),
      ...(vipBannerUrl && { vipbanner: vipBannerUrl }),
    });
  },

  trackPageCatalog(params: { canonicalUrl?: string }): void {
    // The bridge and Braze get the canonicalUrl; Adjust gets the bare event.
    toBridge("page_catalog", params);
    AnalyticsBraze.trackPage("catalog", params);
    AnalyticsAdjust.track("catalog");
  },

  trackOutletImpression(impression: OutletImpression): void {
    // The outlet's code goes as aid here, and not as oc like in the visit, cart and favorite
    // events.
    AnalyticsZAT.track("outlet_impression", {
      aid: impression.outletCode,
      wid: impression.widgetId,
      curl: impression.canonicalUrl,
      toUrl: "",
      src: impression.source,
      pn: impression.pageName,
      ix: impression.position,
      wn: impression.widgetName,
      sg: impression.isServiceGuarantee,
      df: impression.deliveryFee,
      fav: impression.isFavorite,
      ...(impression.campaignId && { admonid: impression.campaignId }),
    });
  },

  // Has the same keys for place and source as trackOutletImpression, but takes toUrl from the
  // suggestion.
  trackSearchSuggestionImpression(impression: SuggestionImpression): void {
    AnalyticsZAT.track("search_suggestion_impression", {
      wid: impression.widgetId,
      curl: impression.canonicalUrl,
      toUrl: impression.toUrl,
      src: impression.source,
      pn: impression.pageName,
      ix: impression.position,
    });
  },

  /** One event for each promotion that stands anywhere in the banners. */
  trackGridGaptImpression(banners: unknown, curl = "", toUrl = ""): void {
    // With no promotion in the banners the loop doesn't run, and nothing is sent.
    for (const promotion of AnalyticsHelper.searchFlattenDeep(banners, "gapt")) {
      // Asked for one promotion at a time, so that the first asset and the first position belong
      // to the same one.
      const { assetList, positionList } = AnalyticsHelper.getAssetsAndWidgetList([promotion]);
      AnalyticsZAT.track("banner_impression", { aid: assetList[0], wid: positionList[0], curl, toUrl });
    }
  },

  trackTouch(params: Record<string, unknown>): void {
    // The details go to the bridge alone; the in-house event carries just its name.
    toBridge("ui_click", params);
    AnalyticsZAT.track("ui_click");
  },
});

/** The food marketplace's own events. */
export const FoodAnalytics = {
  /** By outlet code, for who opens a restaurant once more to finish a basket. */
  outletPrevContextLookup: new Map<string, OutletSource>(),
  mapDeliveryType,
  ...events,
};
