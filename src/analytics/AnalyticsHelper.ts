/*
 * Turns carts, products, promotions and query parameters into the shapes that the trackers send.
 * Three small functions settle an item's code, its price and a cart's list of items, and the
 * Facebook and Criteo formatters build on them, so they agree on those choices. The methods keep
 * no state; the app's version comes from the configuration and the currency from the store at the
 * time of the call.
 */
import config from "../api/altConfig";
import { appStore } from "../store/appStore";
import { amountOf } from "../utils/amountOf";
import { Log } from "../utils/Log";
import { present } from "../utils/present";
import { searchProperty } from "../utils/searchProperty";
import { toAmount } from "../utils/toAmount";

/** A cart line or product, as tracking callers describe it. */
export interface TrackedItem {
  skuConfig?: string;
  sku?: string;
  price?: number;
  salePrice?: number | null;
  /** What carts and orders call the price. */
  unitPrice?: number;
  quantity?: number;
  brand?: string;
}

/** The parts of a cart or order that tracking reads. */
export interface TrackedCart {
  currencyCode?: string;
  invoice?: { total?: number };
  trackingUrl?: string;
  items?: readonly TrackedItem[] | Readonly<Record<string, TrackedItem>>;
}

interface Promotion {
  name?: string;
  position?: string | number;
}

/** What one US dollar costs. The dirham and the riyal are pegged to it. */
const dollarRates: Record<string, number> = { USD: 1, AED: 3.6725, SAR: 3.75, EGP: 48 };

/**
 * Only a null or undefined `skuConfig` gives way to `sku`; an empty one is kept.
 */
const skuOf = (item: TrackedItem) => item.skuConfig ?? item.sku;
/**
 * A sale price of 0 or null means no sale, hence `||`: with `salePrice` 0 and `price` 50, 50 is
 * used. A `price` of 0 is kept, and `unitPrice` serves only where `price` is missing.
 */
const priceOf = (item: TrackedItem) => toAmount(item.salePrice || (item.price ?? item.unitPrice));
/**
 * Takes both forms of `items`, the list and the record, and gives an empty list for a cart without
 * any.
 */
const itemsOf = (cart: TrackedCart): TrackedItem[] => present(Object.values(cart.items ?? {}));

export class AnalyticsHelper {
  static getAppVersion(): string {
    return config.version;
  }

  static getCurrencyCode(): string {
    // Empty while the store has no state; `toUSD` then finds no rate and gives 0.
    return appStore.getState()?.settings.country.currencyCode ?? "";
  }

  /** 0 for an unknown currency: no revenue is better than a wrong one. */
  static toUSD(currencyCode: string | undefined, amount: number | undefined): number {
    // Rates are units per dollar, so the sum is divided and then rounded to cents: 100 AED /
    // 3.6725 is 27.229…, which gives 27.23.
    const rate = dollarRates[currencyCode ?? ""];
    const sum = amountOf(amount);
    return rate && sum ? Math.round((sum / rate) * 100) / 100 : 0;
  }

  static facebookContents(items: readonly TrackedItem[] = []): string {
    // A missing or zero quantity is sent as 1. An item without a code loses its `id` key in the
    // JSON.
    return JSON.stringify(
      items.map((item) => ({ id: skuOf(item), quantity: item.quantity || 1, item_price: priceOf(item) })),
    );
  }

  static facebookIDs(items: readonly TrackedItem[] = []): string {
    // An item without a code becomes `null` here, so the list keeps one entry for each item.
    return JSON.stringify(items.map(skuOf));
  }

  static formatFacebookItems(cart: TrackedCart): string {
    return AnalyticsHelper.facebookContents(itemsOf(cart));
  }

  static formatFacebookIDs(cart: TrackedCart): string {
    return AnalyticsHelper.facebookIDs(itemsOf(cart));
  }

  static formatCriteoItems(cart: TrackedCart): string {
    return JSON.stringify(
      itemsOf(cart).map((item) => ({ i: skuOf(item), pr: priceOf(item), q: item.quantity || 1 })),
    );
  }

  static getUtmParams(query: Readonly<Record<string, string>>): Record<string, string> {
    return Object.fromEntries(Object.entries(query).filter(([name]) => name.startsWith("utm_")));
  }

  /** "utm_campaign" is "utmCampaign" there. */
  static getUtmParamsForZATSDK(query: Readonly<Record<string, string>>): Record<string, string> {
    // Each underscore goes and the character after it is capitalised, so "utm_source_platform"
    // becomes "utmSourcePlatform".
    return Object.fromEntries(
      Object.entries(AnalyticsHelper.getUtmParams(query)).map(([name, value]) => [
        name.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase()),
        value,
      ]),
    );
  }

  /**
   * Flattening comes before filtering so that nulls in nested lists are dropped too: `[["a",
   * [null]], "b"]` ends as `["a", "b"]`. Values such as 0 and "" stay.
   */
  static searchFlattenDeep(data: unknown, key: string): unknown[] {
    // A place that waits for its advertisement has an empty record.
    return searchProperty(data, key)
      .flat(Number.POSITIVE_INFINITY)
      .filter((value) => value !== null && value !== undefined);
  }

  /**
   * Both lists are as long as `promotions` and share its order. An empty place gives "" in each,
   * which keeps the indexes paired for `formatAssetIdAndWidgetId`.
   */
  static getAssetsAndWidgetList(promotions: readonly unknown[]): {
    assetList: string[];
    positionList: string[];
  } {
    const list = promotions as readonly (Promotion | null | undefined)[];
    return {
      assetList: list.map((promotion) => promotion?.name ?? ""),
      positionList: list.map((promotion) => String(promotion?.position ?? "")),
    };
  }

  static formatAssetIdAndWidgetId(promotions: readonly unknown[]): Record<string, string> {
    const { assetList, positionList } = AnalyticsHelper.getAssetsAndWidgetList(promotions);
    // A repeated name keeps its last position: A, B, A at 1, 2, 3 give A "3" and B "2". Promotions
    // without a name share the key "".
    return Object.fromEntries(assetList.map((asset, index) => [asset, positionList[index] ?? ""]));
  }

  static debug(failure: unknown): void {
    Log.debug("Not tracked", failure);
  }
}
