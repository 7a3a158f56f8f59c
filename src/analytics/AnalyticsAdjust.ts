/*
 * Sends events, session parameters and links to the platform's attribution service and brings back
 * what that service knows about the installation. Outgoing events are looked up by name in a table
 * of codes, get their values turned into text and carry the current marketplace. Incoming
 * attribution goes to the bridge, and a deferred link goes to the store. The listeners, the
 * started flag and the last deferred link are static and shared by the whole app. Calls to the
 * service run inside a wrapper that keeps a failure from reaching the caller.
 */
import { platform, type Subscription } from "../../platform";
import { ApiClient } from "../api/ApiClient";
import config from "../api/altConfig";
import { Visitor } from "../device/Visitor";
import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import { appStore } from "../store/appStore";
import { DeferredDeeplinkActions } from "../store/deferredDeeplink";
import { AnalyticsBridge } from "./AnalyticsBridge";
import { AnalyticsHelper, type TrackedCart } from "./AnalyticsHelper";
import { attributionSettings } from "./attributionSettings";
import { attempt } from "./harmless";

export interface AttributionData {
  /**
   * An amount of 0 counts as no revenue and is left out of the event.
   */
  revenueUSD?: number;
  transactionId?: string;
  /**
   * Values become text on the way out, and anything falsy becomes an empty text.
   */
  params?: Record<string, unknown>;
}

/** What page tracking reads of a page's answer. */
export interface TrackedPage extends TrackedCart {
  canonical_url?: string;
  product?: { brand?: string };
  /**
   * Only the first three are reported for a catalog page.
   */
  hits?: readonly { sku?: string }[];
}

/**
 * The codes also act as a filter: an event whose name is not in them is never sent.
 */
const { eventCodes, partnerIds, defaultPartnerId, appToken } = attributionSettings;

/** The front of the attribution service, which learns what brought a customer to the app. */
export class AnalyticsAdjust {
  static listeners: Subscription[] = [];
  private static isStarted = false;
  /** The service may name the same link again whenever it is asked; the customer follows it once. */
  private static deferredLink = "";

  static init(): void {
    void attempt(AnalyticsAdjust.registerListeners);
  }

  static registerListeners(): void {
    // The methods are taken off the class and called without it. That works because they name the
    // class and do not use "this".
    const { handleAttribution, handleDeferredDeeplink, listeners } = AnalyticsAdjust;
    const { attribution } = platform;
    // Empties the shared array in place while removing the old listeners, so a repeated start
    // leaves one pair and the pushes below fill the same array.
    for (const listener of listeners.splice(0)) listener.remove();
    // Asks at once as well as on each event, since the answer may have been there before anyone
    // listened.
    void handleAttribution();
    listeners.push(attribution.addListener("adjust_attribution", () => void handleAttribution()));
    void handleDeferredDeeplink();
    listeners.push(attribution.addListener("adjust_deferred_deeplink", () => void handleDeferredDeeplink()));
  }

  static handleAttribution(): Promise<void> {
    return attempt(async () => {
      const records = await platform.attribution.getAttribution();
      records.forEach(AnalyticsAdjust.adjustAttributionCallback);
    });
  }

  static adjustAttributionCallback(attribution: Record<string, string>): void {
    AnalyticsBridge.track("attribution", { attribution });
  }

  static handleDeferredDeeplink(): Promise<void> {
    return attempt(async () => {
      const link = await platform.attribution.getDeferredDeeplink();
      // Both the start and the event lead here, so the same link can arrive several times; only a
      // new one goes on to the store.
      if (!link || link === AnalyticsAdjust.deferredLink) return;
      // Stored before the dispatch, so a further call during it already sees the link as handled.
      AnalyticsAdjust.deferredLink = link;
      appStore.dispatch(DeferredDeeplinkActions.setDeeplink(link));
    });
  }

  static setup(): void {
    void attempt(() => {
      // The service has to be started first, and the launch event comes last so that the session
      // parameters are registered before it.
      AnalyticsAdjust.start();
      const { addSessionCallbackParameter, addSessionPartnerParameter } = AnalyticsAdjust;
      const locale = I18n.selectedLocale();
      const version = AnalyticsHelper.getAppVersion();
      const marketplace = Marketplace.getSelectedMarketplace();
      addSessionCallbackParameter("nlocale", locale);
      addSessionCallbackParameter("app_version", version);
      addSessionCallbackParameter("app_build", config.build);
      addSessionCallbackParameter("visitorId", Visitor.ID);
      addSessionPartnerParameter("nlocale", locale);
      addSessionPartnerParameter("app_version", version);
      addSessionPartnerParameter("visitorId", Visitor.ID);
      addSessionCallbackParameter("mpCode", marketplace);
      addSessionPartnerParameter("mpCode", marketplace);
      AnalyticsAdjust.track("launch");
    });
  }

  private static start(): void {
    // The setup may run again, for example to renew the parameters, but the service itself is
    // started only once.
    if (AnalyticsAdjust.isStarted) return;
    // Any environment other than "production" reports to the sandbox.
    const environment = config.env === "production" ? "production" : "sandbox";
    platform.attribution.start({ appToken, environment });
    // Set only after the call has returned, so a start that threw is tried again at the next
    // setup.
    AnalyticsAdjust.isStarted = true;
  }

  static userProperties(extra: Record<string, unknown> = {}): void {
    for (const [key, value] of Object.entries(extra)) {
      // Unlike event parameters, false and 0 are kept here as "false" and "0".
      AnalyticsAdjust.addSessionCallbackParameter(key, String(value));
      AnalyticsAdjust.addSessionPartnerParameter(key, String(value));
    }
  }

  static addSessionCallbackParameter(key: string, value: string): void {
    // Each call has its own wrapper, so a failure with one parameter does not stop the ones after
    // it.
    void attempt(() => platform.attribution.addSessionCallbackParameter(key, value));
  }

  static removeSessionCallbackParameter(key: string): void {
    void attempt(() => platform.attribution.removeSessionCallbackParameter(key));
  }

  static addSessionPartnerParameter(key: string, value: string): void {
    void attempt(() => platform.attribution.addSessionPartnerParameter(key, value));
  }

  static removeSessionPartnerParameter(key: string): void {
    void attempt(() => platform.attribution.removeSessionPartnerParameter(key));
  }

  static track(name: string, { revenueUSD, transactionId, params = {} }: AttributionData = {}): void {
    const code = eventCodes[name];
    if (!code) return;
    void attempt(() => {
      // A revenue of 0 turns into an empty text here, as do undefined, null and false.
      const texts = Object.entries(params).map(([key, value]) => [key, value ? String(value) : ""]);
      // The marketplace and the partner id follow the caller's parameters, so a parameter with the
      // same key cannot replace them.
      platform.attribution.trackEvent({
        code,
        ...(revenueUSD ? { revenue: { amount: revenueUSD, currency: "USD" } } : {}),
        ...(transactionId ? { transactionId } : {}),
        partnerParameters: {
          ...Object.fromEntries(texts),
          mpCode: Marketplace.getSelectedMarketplace(),
          facebook_partner_id: AnalyticsAdjust.getPartnerId(),
        },
      });
    });
  }

  static trackPage(pageType: string, sku?: string, pageData?: TrackedPage): void {
    const params = pageParameters(pageType, sku, pageData);
    // The page type is also the event's name, so a page needs both parameters and a code to be
    // reported.
    if (params) AnalyticsAdjust.track(pageType, { params });
  }

  /**
   * The amount appears once as the event's revenue and twice among the partner values, because the
   * partners read it under their own keys.
   */
  static getTransactionData(orderNr: string, cart: TrackedCart, revenueUSD: number): AttributionData {
    return {
      revenueUSD,
      transactionId: orderNr,
      params: {
        transaction_id: orderNr,
        revenue_usd: revenueUSD,
        criteo_p: AnalyticsHelper.formatCriteoItems(cart),
        fb_content_type: "product",
        fb_currency: "USD",
        fb_value: revenueUSD,
        fb_contents: AnalyticsHelper.formatFacebookItems(cart),
        fb_content_id: AnalyticsHelper.formatFacebookIDs(cart),
      },
    };
  }

  static trackTransation(orderNr: string, cart: TrackedCart, revenueUSD: number): void {
    const { trackingUrl } = cart;
    // Opens the order's tracking link before the event is sent, in a wrapper of its own so that a
    // failure there does not lose the order.
    if (trackingUrl) void attempt(() => platform.attribution.appWillOpenUrl(trackingUrl));
    AnalyticsAdjust.track("transaction", AnalyticsAdjust.getTransactionData(orderNr, cart, revenueUSD));
  }

  static trackInstantTransaction(
    orderNr: string,
    cart: TrackedCart,
    revenueUSD: number,
    isFirst?: boolean,
  ): void {
    const data = AnalyticsAdjust.getTransactionData(orderNr, cart, revenueUSD);
    // A first order is reported in addition to the ordinary event, with the same data and the same
    // transaction id.
    if (isFirst) AnalyticsAdjust.track("first_transaction_quickos", data);
    AnalyticsAdjust.track("transaction_quickos", data);
  }

  static trackZarnTransaction(orderNr: string, cart: TrackedCart, isFirst?: boolean): void {
    // Converts the total itself, while the two methods above expect an amount already in dollars.
    const revenueUSD = AnalyticsHelper.toUSD(cart.currencyCode, cart.invoice?.total);
    const data = AnalyticsAdjust.getTransactionData(orderNr, cart, revenueUSD);
    if (isFirst) AnalyticsAdjust.track("first_transaction_zarn", data);
    AnalyticsAdjust.track("transaction_zarn", data);
  }

  /** Some links of campaigns only show their source once the server has resolved them. */
  static trackDeepLink(url: string): Promise<void> {
    return attempt(async () => {
      const { data } = await ApiClient.post<{ url?: string }>("/_svc/com-app/_deeplink", { url });
      // Without a link in the answer nothing is opened, not even the link that was sent.
      if (data?.url) platform.attribution.appWillOpenUrl(data.url);
    });
  }

  static setPushToken(token: string): void {
    void attempt(() => platform.attribution.setPushToken(token));
  }

  static getPartnerId(): string {
    // A marketplace without an entry of its own uses the default id.
    return partnerIds[Marketplace.getSelectedMarketplace()] ?? defaultPartnerId;
  }
}

/**
 * Returns undefined for pages that attribution should not hear of, which stops the report in the
 * caller.
 */
function pageParameters(
  pageType: string,
  sku?: string,
  pageData?: TrackedPage,
): Record<string, unknown> | undefined {
  // A product page needs no page data. Without a brand the key drops out of the JSON, as in
  // [{"id":"Z1","quantity":1}].
  if (pageType === "detail") {
    return {
      sku,
      criteo_p: sku,
      fb_content_type: "product",
      fb_contents: JSON.stringify([{ id: sku, quantity: 1, brand: pageData?.product?.brand || undefined }]),
      fb_content_id: JSON.stringify([sku]),
    };
  }
  if (pageType === "catalog" && pageData) {
    // With no hits the lists are sent as "[]", so an empty catalog page still counts as a visit.
    const skus = (pageData.hits ?? []).slice(0, 3).map((hit) => hit.sku);
    return {
      criteo_p: JSON.stringify(skus),
      fb_content_type: "product",
      fb_contents: JSON.stringify(skus.map((id) => ({ id, quantity: 1 }))),
      fb_content_id: JSON.stringify(skus),
    };
  }
  // Uses the same formatters as an order, so partners see the lines of a cart and of its order in
  // one shape.
  if (pageType === "cart" && pageData) {
    return {
      criteo_p: AnalyticsHelper.formatCriteoItems(pageData),
      fb_content_type: "product",
      fb_currency: "USD",
      fb_contents: AnalyticsHelper.formatFacebookItems(pageData),
      fb_content_id: AnalyticsHelper.formatFacebookIDs(pageData),
    };
  }
  return undefined;
}
