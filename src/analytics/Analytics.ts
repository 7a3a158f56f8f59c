/*
 * Takes each thing the customer does and passes it on to the services that should hear of it: the
 * platform's analytics through the bridge, attribution, customer messaging and the in-house
 * tracker. Each service gets its own names and shapes for the same event, which the small
 * functions at the end help to build. Orders share one path that converts the total to dollars
 * once. The module remembers whether a customer is tied to the reports, so a start without a
 * customer can undo an earlier sign-in.
 */
import config from "../api/altConfig";
import { platformName } from "../api/defaultHeaders";
import { DeviceUtils } from "../device/DeviceUtils";
import { pushTokenToFireStore } from "../device/pushTokenToFireStore";
import { Visitor } from "../device/Visitor";
import { I18n } from "../i18n/I18n";
import { normalizePath } from "../links/normalizePath";
import { parseLink } from "../links/parseLink";
import type { ZoneCodes } from "../marketplace/ExperienceUtil";
import { getDynamicTabInfo } from "../marketplace/getDynamicTabInfo";
import { Marketplace } from "../marketplace/Marketplace";
import { appStore } from "../store/appStore";
import { AnalyticsAdjust, type TrackedPage } from "./AnalyticsAdjust";
import { AnalyticsBraze } from "./AnalyticsBraze";
import { AnalyticsBridge } from "./AnalyticsBridge";
import { AnalyticsHelper, type TrackedCart, type TrackedItem } from "./AnalyticsHelper";
import { AnalyticsZAT } from "./AnalyticsZAT";
import { harmless } from "./harmless";

type Params = Record<string, unknown>;
/**
 * Becomes part of the event names, as in "add_to_savedcart", so a new kind also means new event
 * names in every service.
 */
type CartKind = "cart" | "savedcart";
type CustomerId = string | number;

/**
 * The order is the contract: a tab's index picks its name, so index 1 gives "rsl_tab_watch".
 */
const gameTabNames: readonly string[] = [
  "rsl_tab_home",
  "rsl_tab_watch",
  "rsl_tab_schedule",
  "rsl_tab_leaderboard",
  "rsl_tab_predict",
];

/** One tap that changed a cart. */
export interface CartEvent {
  skuConfig?: string;
  offerCode?: string;
  /**
   * Sent to the in-house tracker when a product is added. On removal the count comes from the
   * cart's line instead.
   */
  quantity?: number;
  /** The screen or widget of the tap, such as "page_cart". */
  eventLocation?: string;
  parent_sku_config?: string;
  ix?: number | string;
  widgetName?: string;
  hitId?: string;
  isDartex?: boolean;
  serviceMode?: string;
}

export interface InstantCartEvent {
  plx?: string;
  /**
   * Customer messaging and attribution receive this value as "skuConfig".
   */
  sku?: string;
  q?: number;
  ix?: number | string;
  wc?: string;
  aid?: string;
  phid?: string;
  price?: number;
  /**
   * Used with the price for the attribution partners only; the in-house event carries neither.
   */
  salePrice?: number | null;
  td?: unknown;
  recTabCode?: string;
  ac?: string;
  lcksku?: string;
}

/** Whether events, push messages and the like are tied to a customer. */
let isTied = false;

/** The front door for everything the app reports about what the customer does. */
export const Analytics = harmless({
  ...AnalyticsBridge,

  // The in-house tracker is initialised first, and its launch event is sent last, after the
  // customer has been set or cleared there. A start without a customer signs out only if one was
  // tied before, so an ordinary guest start reports no sign-out.
  init(customerId?: CustomerId): void {
    AnalyticsZAT.init();
    Analytics.userProperties();
    AnalyticsBridge.track("launch");
    AnalyticsBraze.launch();
    AnalyticsBraze.setUserAlias();
    if (customerId) Analytics.trackLogin(customerId);
    else if (isTied) Analytics.trackLogout();
    AnalyticsZAT.track("launch", DeviceUtils.isFoldable ? { isfd: true } : undefined);
  },

  userProperties(extra: Record<string, string | number | boolean> = {}): void {
    // The extra values are spread last, so a caller can override any of the standard properties by
    // using the same key.
    AnalyticsBridge.setUserProperties({
      locale: I18n.selectedLocale(),
      idfv: DeviceUtils.getDeviceIdfv(),
      platform: platformName,
      appBuild: config.build,
      appVersion: AnalyticsHelper.getAppVersion(),
      visitorId: Visitor.ID,
      mpCode: Marketplace.getSelectedMarketplace(),
      ...extra,
    });
    // Attribution gets only the extra values here, because its own setup registers the version,
    // the marketplace and the visitor.
    AnalyticsAdjust.userProperties(extra);
  },

  trackZoneCode({ zoneZarn, zoneDaily, zoneFood, zoneInstant, zoneDartex }: ZoneCodes): void {
    AnalyticsBridge.track("selected_zone", { zoneZarn, zoneDaily, zoneFood, zoneInstant, zoneDartex });
    AnalyticsZAT.track("selected_zone", {
      szn: zoneZarn,
      szd: zoneDaily,
      szf: zoneFood,
      szi: zoneInstant,
      szr: zoneDartex,
    });
  },

  trackPage(pageType: string, params: Params = {}, pageData: TrackedPage = {}): void {
    // The previous position is taken out to be sent as JSON text. The other parameters are spread
    // last and win over the page type and the canonical address where they share a key.
    const { previousPosition, ...rest } = params;
    AnalyticsBridge.track(`page_${pageType}`, {
      pageType,
      canonicalUrl: pageData.canonical_url,
      previousPosition: toJson(previousPosition),
      ...rest,
    });
    // Many page types end here without an event, since attribution builds parameters only for
    // product, catalog and cart pages.
    AnalyticsAdjust.trackPage(pageType, params.skuConfig as string | undefined, pageData);
  },

  trackTab(tabIndex: number, isGameTab = false): void {
    const navBar = isGameTab ? gameTabNames[tabIndex] : Marketplace.shop.tabs[tabIndex]?.report;
    // An index outside the list gives no name, and the tap is then reported nowhere.
    if (!navBar) return;
    AnalyticsBridge.track("navigation", { navBar });
    AnalyticsZAT.track(navBar, tabParameters(tabIndex));
  },

  trackSearchType(navBar: string): void {
    AnalyticsBridge.track("navigation", { navBar });
  },

  trackSearch(): void {
    AnalyticsAdjust.track("search");
  },

  // The event describes the tap and goes to three services, while the items describe the products
  // and are used only for the attribution partners.
  trackAddToCart(
    kind: CartKind,
    event: CartEvent,
    items: readonly TrackedItem[] = [],
    storeCode?: string,
  ): void {
    AnalyticsBridge.track(`add_to_${kind}`, { ...event });
    AnalyticsAdjust.track(`add_to_${kind}`, { params: productParameters(items) });
    AnalyticsBraze.trackAddToCart(kind, event);
    // The operators differ on purpose of the data: "||" turns a quantity of 0 into 1, while "??"
    // keeps an index of 0, the first place in a list.
    AnalyticsZAT.track(`add_to_${kind}`, {
      ...cartParameters(event, storeCode),
      q: event.quantity || 1,
      parent_sku_config: event.parent_sku_config || "",
      ix: event.ix ?? "",
      hid: event.hitId || "",
    });
  },

  trackRemoveFromCart(
    kind: CartKind,
    event: CartEvent,
    items: readonly TrackedItem[] = [],
    storeCode?: string,
  ): void {
    AnalyticsBridge.track(`remove_from_${kind}`, { ...event });
    AnalyticsAdjust.track(`remove_from_${kind}`, { params: productParameters(items) });
    AnalyticsBraze.trackRemoveFromCart(kind, event);
    // The count is that of the first line passed in, or 1 without lines. An event with quantity 9
    // and a line with quantity 2 reports 2.
    AnalyticsZAT.track(`remove_from_${kind}`, {
      ...cartParameters(event, storeCode),
      q: items[0]?.quantity || 1,
    });
  },

  trackInstantAddToCart(event: InstantCartEvent, skus: readonly TrackedItem[] = []): void {
    // A list takes precedence: the single event is then ignored and customer messaging is not
    // told.
    if (skus.length > 0) {
      AnalyticsZAT.track("add_to_cart", { skus });
      AnalyticsAdjust.track("add_to_cart", { params: productParameters(skus) });
      return;
    }
    const { plx, sku, q, ix, wc, ac, aid, phid, td, recTabCode, lcksku, price, salePrice } = event;
    AnalyticsZAT.track("add_to_cart", { plx, sku, q, ix, wc, ac, aid, phid, td, recTabCode, lcksku });
    AnalyticsBraze.track("add_to_cart", { skuConfig: sku, quantity: q });
    // Gives the single product the same shape as a list entry, so both branches build their
    // partner parameters in the same way.
    const item = { skuConfig: sku, quantity: q, price, salePrice };
    AnalyticsAdjust.track("add_to_cart", { params: productParameters([item]) });
  },

  trackDeeplink(url: string): void {
    // Whoever reads the reports must not be able to use the customer's one-time link.
    const link = url.replace(/([?&]token=)[^&#]*/gi, "$1");
    // From here on only the shortened link may be used. With "?token=abc&utm_source=mail" it reads
    // "?token=&utm_source=mail", so the campaign values are still found.
    const { path, query, params } = parseLink(Marketplace.normalizeDeeplinkUrl(link));
    AnalyticsBridge.track("deeplink", {
      path: normalizePath(path),
      query,
      urlstring: link,
      ...AnalyticsHelper.getUtmParams(params),
    });
    // Not awaited, because resolving the link takes a request to the server and the other reports
    // need not wait for it.
    void AnalyticsAdjust.trackDeepLink(link);
    AnalyticsZAT.track("deeplink", { ...AnalyticsHelper.getUtmParamsForZATSDK(params), url: link });
  },

  trackPushToken(token: string): void {
    AnalyticsAdjust.setPushToken(token);
    AnalyticsBridge.track("pushtoken", { pushtoken: token });
  },

  trackFirebasePushToken(token: string): void {
    AnalyticsBridge.track("firebase_pushtoken", { firebase_pushtoken: token });
  },

  // Whatever is tied to the customer here has to be undone in the sign-out, so a new service must
  // be added to both.
  trackLogin(customerId: CustomerId): void {
    const id = String(customerId);
    isTied = true;
    void pushTokenToFireStore(id);
    AnalyticsBridge.setUserProperties({ userId: id });
    AnalyticsBridge.setUserId(id);
    AnalyticsBridge.track("signin", { uid: id });
    AnalyticsAdjust.addSessionCallbackParameter("customer_id", id);
    AnalyticsAdjust.addSessionPartnerParameter("customer_id", id);
    AnalyticsZAT.setUserId(id);
  },

  trackLogout(): void {
    isTied = false;
    void pushTokenToFireStore("");
    AnalyticsBridge.setUserProperties({ userId: null });
    AnalyticsBridge.setUserId(null);
    AnalyticsBridge.track("signout");
    AnalyticsBraze.track("user_sign_out");
    AnalyticsAdjust.removeSessionCallbackParameter("customer_id");
    AnalyticsAdjust.removeSessionPartnerParameter("customer_id");
    AnalyticsZAT.setUserId(null);
  },

  /** Reports the promotions that stand anywhere in a page module's data. */
  trackGapt({
    type,
    data,
    fromUrl = "",
    toUrl = "",
    analytics,
  }: {
    type: "impression" | "click";
    data: unknown;
    fromUrl?: string;
    toUrl?: string;
    analytics?: unknown;
  }): void {
    // Finds promotions at any depth, whether they stand as a list or as a single object.
    const promotions = AnalyticsHelper.searchFlattenDeep(data, "gapt");
    const cmsEids = mergedIds(data);
    // A module with ids but no promotions is still reported, with an empty list. A module with
    // neither is skipped.
    if (promotions.length === 0 && Object.keys(cmsEids).length === 0) return;
    AnalyticsBridge.track(`promotion_${type}`, { promotions, fromUrl, toUrl });
    const { assetList, positionList } = AnalyticsHelper.getAssetsAndWidgetList(promotions);
    // Keeps two sets of ids apart: "cmsEids" comes from the module's own data, "ed" from the
    // analytics data of the page around it.
    AnalyticsZAT.track(`promotion_${type}`, {
      aid: assetList.join(","),
      wid: positionList.join(","),
      aidMap: AnalyticsHelper.formatAssetIdAndWidgetId(promotions),
      curl: fromUrl,
      toUrl,
      ed: mergedIds(analytics),
      cmsEids,
      deliverySlot: Marketplace.isGrocery()
        ? appStore.getState()?.groceryCart.cartData?.deliverySlot?.code
        : undefined,
    });
  },

  trackTransaction(orderNr: string, cart: TrackedCart): void {
    // Only the attribution step differs between the two kinds of order, so it is handed over as a
    // function that receives the dollar total.
    reportTransaction(orderNr, cart, (total) => AnalyticsAdjust.trackTransation(orderNr, cart, total));
  },

  trackInstantTransaction(orderNr: string, cart: TrackedCart, isFirst?: boolean): void {
    reportTransaction(orderNr, cart, (total) =>
      AnalyticsAdjust.trackInstantTransaction(orderNr, cart, total, isFirst),
    );
  },

  trackAddress(eventAction: string): void {
    AnalyticsBridge.track("address_flow", { eventAction });
  },

  trackTouch(params: Params): void {
    AnalyticsBridge.track("ui_click", params);
  },
});

/**
 * A circular structure or a BigInt makes the conversion throw; the page is then reported without
 * this value.
 */
function toJson(value: unknown): string | undefined {
  try {
    return JSON.stringify(value);
  } catch {
    return undefined;
  }
}

/** The server's ids for a tab whose page it chooses itself. */
function tabParameters(tabIndex: number): Params | undefined {
  const settings = appStore.getState()?.settings;
  // In the instant shop index 1 is the secondary dynamic tab and index 2 the main one.
  if (Marketplace.isInstant() && (tabIndex === 1 || tabIndex === 2)) {
    const isSecondary = tabIndex === 1;
    const tab = getDynamicTabInfo(
      isSecondary ? settings?.secondaryDynamicTab : settings?.dynamicTab,
      isSecondary,
    );
    return { i: tab.icon, toUrl: tab.link_url };
  }
  if (Marketplace.has("game") && tabIndex === 2) {
    // The test counts as on only for the number 1; true or "1" leaves the dynamic tab's own link
    // in the report.
    const isGame = settings?.abTests.zur_entrypoint_v2?.config?.enabled === 1;
    return { curl: isGame ? config.zurPelantoUrl : getDynamicTabInfo(settings?.dynamicTab).link_url };
  }
  return undefined;
}

function productParameters(items: readonly TrackedItem[]): Params {
  return {
    fb_content_type: "product",
    fb_currency: "USD",
    fb_contents: AnalyticsHelper.facebookContents(items),
    fb_content_id: AnalyticsHelper.facebookIDs(items),
  };
}

/**
 * The last two fields exist only where the marketplace has the feature. Elsewhere the keys are
 * left out and not sent as false or empty.
 */
function cartParameters(event: CartEvent, storeCode = ""): Params {
  return {
    sc: storeCode,
    plx: event.eventLocation || "",
    sku: event.skuConfig,
    ofc: event.offerCode,
    wn: event.widgetName || "",
    ...(Marketplace.has("quickerWays")
      ? { is_dartex: event.isDartex ?? false, service_mode: event.serviceMode || "" }
      : {}),
  };
}

/**
 * Merges into a new object, so the page's data stays unchanged and no ids give an empty object.
 * Later ids win: {a: 1, b: 1} and {b: 2} become {a: 1, b: 2}.
 */
const mergedIds = (data: unknown): Params =>
  Object.assign({}, ...AnalyticsHelper.searchFlattenDeep(data, "ed"));

function reportTransaction(orderNr: string, cart: TrackedCart, attribute: (totalUSD: number) => void): void {
  // Converted once, so the bridge, attribution and customer messaging all work with the same
  // amount. An unknown currency gives 0 and the order is still reported.
  const transactionTotal = AnalyticsHelper.toUSD(cart.currencyCode, cart.invoice?.total);
  AnalyticsBridge.track("transaction", {
    transactionId: orderNr,
    transactionCurrency: "USD",
    transactionTotal,
  });
  attribute(transactionTotal);
  AnalyticsBraze.trackTransaction(cart, transactionTotal);
  AnalyticsZAT.track("transaction", { oid: orderNr });
}
