/*
 * Sends the shop's events to `zatSdk` and leaves a trail of them in the crash reports. Page and
 * carousel events get their name prefixed and their fields renamed, then go through `track`, which
 * starts the SDK if needed, adds the common parameters, sends the event and records the
 * breadcrumb. The customer's code, the locale and the request to send at once go to the SDK
 * directly.
 */
import { platform } from "../../platform";
import config from "../api/altConfig";
import { platformName } from "../api/defaultHeaders";
import { Visitor } from "../device/Visitor";
import { I18n } from "../i18n/I18n";
import { Marketplace } from "../marketplace/Marketplace";
import { appStore } from "../store/appStore";
import { attempt } from "./harmless";
import { type TrackerParameters, zatSdk } from "./zatSdk";

const APP_CODE = "zarn";

/** Too many to be of use in a crash report. */
const withoutBreadcrumb = ["promotion_impression", "product_impression", "banner_impression"];

export interface TrackerCommonParams {
  mc: string;
  an: string;
  av: string;
  ab: string;
  mpe: string;
  whCode?: string;
}

export interface CarouselRecord {
  canonicalUrl?: string;
  widgetName?: string;
  position?: number | string;
  productUrl?: string;
  skuConfig?: string;
  pageName?: string;
  widgetType?: string;
  widgetId?: string;
  assetId?: string;
  widgetCode?: string;
  td?: unknown;
  ed?: unknown;
  phid?: string;
  title?: string;
}

/** The front of the shop's own event tracker. */
export class AnalyticsZAT {
  static init(): void {
    // `track` calls this before each event, so callers needn't start the tracker first; once the
    // SDK is initialized it costs only this check.
    if (zatSdk.initialized) return;
    const url = config.env === "production" ? config.productionZATUrl : config.stagingZATUrl;
    void attempt(() => zatSdk.init(url, APP_CODE, Visitor.ID, I18n.selectedLocale(), platformName));
  }

  static getCommonParams(whCode?: unknown): TrackerCommonParams {
    const { report } = Marketplace.shop;
    // The marketplace's `report` name goes out twice, as `mc` and as `mpe`. The version loses its
    // "v": "v1.2.3" is sent as "1.2.3".
    const common = {
      mc: report,
      an: APP_CODE,
      av: config.version.replace("v", ""),
      ab: config.build,
      mpe: report,
    };
    if (!Marketplace.isInstant()) return common;
    // The caller's warehouse code wins, then the one of the instant cart, then "". `||` lets an
    // empty code fall through as well, and `String` turns a number into text.
    return { ...common, whCode: String(whCode || appStore.getState()?.instantCart?.cartData?.whCode || "") };
  }

  static track(eventType: string, params: TrackerParameters = {}): void {
    void attempt(() => {
      AnalyticsZAT.init();
      // The common parameters come last, so a caller can't replace them. Outside the instant
      // marketplace they have no `whCode`, and one given by the caller stays as it was.
      const parameters = { ...params, ...AnalyticsZAT.getCommonParams(params.whCode) };
      zatSdk.track(eventType, parameters);
      // Checked after sending: these events reach the tracker and are left out of the breadcrumbs
      // only.
      if (withoutBreadcrumb.includes(eventType)) return;
      // Reached only if sending didn't throw; it carries the same parameters as the event.
      platform.crashReporter.addBreadcrumb({
        category: "event",
        message: eventType,
        level: "info",
        data: { eventType, ...parameters },
      });
    });
  }

  static trackPage(page: string, params?: TrackerParameters): void {
    AnalyticsZAT.track(`page_${page}`, params);
  }

  static trackCarouselImpression(kind: "impression" | "click" | "scroll", carousel: CarouselRecord): void {
    AnalyticsZAT.track(`widget_${kind}`, {
      curl: carousel.canonicalUrl,
      wn: carousel.widgetName,
      ix: carousel.position,
      toUrl: carousel.productUrl,
      sku_config: carousel.skuConfig,
      pn: carousel.pageName,
      wt: carousel.widgetType,
      wid: carousel.widgetId,
      aid: carousel.assetId,
      wc: carousel.widgetCode,
      td: carousel.td,
      ed: carousel.ed,
      phid: carousel.phid,
      title: carousel.title,
    });
  }

  static trackInstantCrossMPCarouselImpression(kind: string, params?: TrackerParameters): void {
    AnalyticsZAT.track(`widget_${kind}`, params);
  }

  static setUserId(id: string | number | null): void {
    // Null is passed on as null and not as the text "null"; a number becomes text, 42 being sent
    // as "42".
    zatSdk.updateCustomerCode(id === null ? null : String(id));
  }

  static updateLocale(locale: string): void {
    zatSdk.updateLocale(locale);
  }

  /** For an app about to restart, which would lose the events that wait. */
  static sendNow(): Promise<void> {
    return zatSdk.sendNow();
  }
}
