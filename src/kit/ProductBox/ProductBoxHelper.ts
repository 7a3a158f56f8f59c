/*
 * Holds the rules that the tiles share: price decimals, the service mode, and the flyout that
 * offers other delivery modes before the product page. The flyout needs both a free turn under the
 * experiment's limit and a hit with a choice. Its turns are remembered in the platform's storage,
 * not in memory, and an action chosen in it ends in a deep link or a product page.
 */
import dayjs from "dayjs";
import { platform } from "../../../platform";
import { EventEmitter } from "../../links/EventEmitter";
import type { AbTest } from "../../marketplace/WhoamiData";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { amountOf } from "../../utils/amountOf";
import { offerQuery } from "../../utils/offerQuery";
import { ProductFlag } from "../ProductFlag";
import type { CatalogHit } from "./CatalogHit";
import { hitPath } from "./hitPath";
import type { ParentContext } from "./ParentContext";

export type FlyoutAction = "instant" | "dartex" | "express";
type Flags = CatalogHit["flags"];

/**
 * Being in storage, the mark does not end with the session by itself; clearFlyoutSession has to
 * remove it.
 */
const SESSION_KEY = "@ZarnAppStore:flyout-once-per-session";
const DAY_KEY = "@ZarnAppStore:flyout-24hrs-timer";

/** Each answers whether the flyout may show now, and remembers that it did. */
const frequencies: Record<number, () => Promise<boolean>> = {
  0: async () => true,
  1: async () => {
    if (await platform.storage.getItem(SESSION_KEY)) return false;
    await platform.storage.setItem(SESSION_KEY, "true");
    return true;
  },
  2: async () => {
    const last = await platform.storage.getItem(DAY_KEY);
    // diff drops the fraction: after 23 hours and 59 minutes it gives 23, which is still too soon.
    if (last && dayjs().diff(last, "hour") < 24) return false;
    await platform.storage.setItem(DAY_KEY, dayjs().format());
    return true;
  },
};

/**
 * An express offer needs another mode beside it, by flag or by record. A dartex offer needs
 * instant, or a flag for fbz or marketplace. An instant sku is enough alone.
 */
function hasChoice({ instant, dartex, express, flags }: CatalogHit): boolean {
  const isInstant = Boolean(instant?.sku);
  const isDartex = Boolean(dartex?.sku_config);
  if (express?.sku_config) return ProductFlag.isDartex(flags) || isInstant || isDartex;
  if (isDartex) return isInstant || ProductFlag.isFbz(flags) || ProductFlag.isMarketplace(flags);
  return isInstant;
}

/** What the main shop's tiles have in common beside their looks. */
export class ProductBoxHelper {
  /** The decimals that a tile has room for. */
  static getPricePrecision(price: number, isRoomy = false): 0 | 2 {
    const amount = amountOf(price);
    // The two limits differ at the edge: 99.99 keeps its decimals and 100 loses them, while in a
    // roomy tile 999.98 keeps them and 999.99 does not.
    return (isRoomy ? amount >= 999.99 : amount > 99.99) ? 0 : 2;
  }

  static getServiceMode(flags: Flags): "mp" | "dartex" | "express" {
    if (ProductFlag.isMarketplace(flags)) return "mp";
    return ProductFlag.isDartex(flags) ? "dartex" : "express";
  }

  /** Whether to offer the product's other delivery modes first. Asking uses up the customer's patience. */
  static async shouldShowFlyoutBasedOn(
    abTests: Readonly<Record<string, AbTest>> | undefined,
    hit: CatalogHit,
  ): Promise<boolean> {
    // 3 has no entry in frequencies, so a product without the experiment never gets the flyout;
    // nor does a value that is text.
    const value = abTests?.pdp_flyout?.config?.flyout_value ?? 3;
    const isDue = typeof value === "number" ? frequencies[value] : undefined;
    try {
      // The order counts: isDue writes its mark before the hit is looked at, so a hit without a
      // choice spends the turn as well.
      return isDue !== undefined && (await isDue()) && hasChoice(hit);
    } catch {
      // If storage cannot be read or written, the flyout stays away and the caller still gets an
      // answer.
      return false;
    }
  }

  static async clearFlyoutSession(): Promise<void> {
    await platform.storage.removeItem(SESSION_KEY).catch(() => undefined);
  }

  static showFlyoutForQuickATC(
    navigator: ScreenNavigator,
    data: CatalogHit,
    showQuickAtc: boolean,
    onPress: () => void,
    parentContext?: ParentContext,
    analytics?: object,
  ): void {
    void navigator.showOverlay({
      screen: "zarn.IntermediatePDPScreen",
      passProps: {
        data,
        showQuickAtc,
        onPress,
        onActionPress: (action: FlyoutAction) =>
          ProductBoxHelper.handleFlyoutAction(action, data, navigator, parentContext, analytics),
      },
    });
  }

  static handleFlyoutAction(
    action: FlyoutAction,
    hit: CatalogHit,
    navigator: ScreenNavigator,
    parentContext?: ParentContext,
    analytics?: object,
  ): void {
    if (action === "instant") {
      // Instant leads to a link of its own; without one the action does nothing.
      const link = hit.instant?.link_url;
      if (link) EventEmitter.handleDeepLink({ link, payload: "inAppDeepLink" });
      return;
    }
    // The offer of the chosen mode, not the hit's own, decides what the product page opens with.
    // The path takes the fixed word product in place of the hit's url.
    const offerCode = hit[action]?.offer_code;
    void navigator.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: {
        unstructured: `${hitPath({ ...hit, url: "product" })}/${offerQuery(offerCode)}`,
        offerCode,
        recommendationToken: hit.recommendationToken,
        parentContext,
        analytics,
      },
    });
  }
}
