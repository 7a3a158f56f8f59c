import { createContext } from "react";
import { platform } from "../../platform";
import { I18n } from "../i18n/I18n";
import { appStore } from "../store/appStore";
import { names } from "../store/names";
import { amountOf } from "../utils/amountOf";
import { Log } from "../utils/Log";
import { availableMarketplaces, getAvailableExperiences } from "./experiences";
import { isLinkOfMarketplace, marketplaceOfLink, normalizeLink } from "./links";
import type { MarketplaceContext, MarketplaceKey } from "./MarketplaceContext";
import { MarketplaceActions } from "./marketplaceSlice";
import { openPayment } from "./openPayment";
import { afresh, type RenderOptions } from "./RenderOptions";
import type { Offer, Shop } from "./Shop";
import { firstGroceries, shops } from "./shops";
import type { Experience, WhoamiData } from "./WhoamiData";

/** What the registry needs from above; handed over when the app starts. */
export interface MarketplaceConnections {
  /** Goes through the splash screen to a new root. */
  rerender(options: RenderOptions): void;
  /** Shows another tab set of the present root. */
  fastSwitch(index: number, options: RenderOptions): void;
  track(event: string, parameters: Record<string, unknown>): void;
}

export interface StyleVariants<Styles> {
  default: Styles;
  moneyStyles?: Styles;
  foodStyles?: Styles;
  instantStyles?: Styles;
  groceryStyles?: Styles;
  htStyles?: Styles;
}

const fromHeldAnswer: RenderOptions = { ...afresh, loadWhoami: false };

const contextOf = (key: MarketplaceKey | ""): MarketplaceContext => ({
  isZarn: () => key === "zarn",
  isInstant: () => key === "zarninstant",
  isFood: () => key === "food",
  isMoney: () => key === "money",
  isGrocery: () => key === "daily" && Marketplace._isDailyV2,
  isHastio: () => key === "rerududire",
  currentMarketplace: key,
});

/** Which marketplaces there are, which one is selected, and how to get to another. */
export class Marketplace {
  static readonly availableMarketplaces = availableMarketplaces;
  static readonly supporetedMarketplaces = names(
    "zarn",
    "daily",
    "food",
    "zarninstant",
    "money",
    "rerududire",
  );
  static readonly fastSwitchMarketplaces: readonly string[] = ["money"];
  static readonly fallbackMarketplace: MarketplaceKey = "zarn";
  static readonly ASYNC_STORAGE_MARKETPLACE_KEY = "@ZarnAppStore:marketplace";
  static readonly ASYNC_STORAGE_MARKETPLACE_URL_KEY = "@ZarnAppStore:marketplace-url";
  static readonly ASYNC_STORAGE_MARKETPLACE_LAST_ACTIVE_TIME_KEY =
    "@ZarnAppStore:marketplace-last-active-time";

  static _selectedMarketplace: MarketplaceKey | undefined;
  /** The key "daily" runs as the grocery generation, unless the phone starts the app with the first one. */
  static _isDailyV2: boolean = true;

  static readonly contextObj = contextOf("");
  static readonly zarnContext = contextOf("zarn");
  static readonly instantContext = contextOf("zarninstant");
  static readonly foodContext = contextOf("food");
  static readonly moneyContext = contextOf("money");
  static readonly groceryContext = contextOf("daily");
  static readonly hastioContext = contextOf("rerududire");
  /** Tells every component below a screen which marketplace the screen belongs to. */
  static readonly context = createContext(Marketplace.zarnContext);

  /** From the choice of another marketplace until the present tabs give way to the splash screen. */
  static isLeavingRoot = false;

  /** Whoever follows a link has come for its screen, and is not idle. */
  static linkFollowedAt = 0;

  private static connections: MarketplaceConnections | undefined;
  /** False while a write is under way and after it failed: storage then holds an older selection. */
  private static isSelectionStored = true;

  static connect(connections: MarketplaceConnections): void {
    Marketplace.connections = connections;
  }

  static getSelectedMarketplace(): MarketplaceKey {
    return Marketplace._selectedMarketplace || Marketplace.fallbackMarketplace;
  }

  /** What a marketplace is made of. */
  static shopOf(key: MarketplaceKey): Shop {
    return key === "daily" && !Marketplace._isDailyV2 ? firstGroceries : shops[key];
  }

  /** What the selected one is made of. */
  static get shop(): Shop {
    return Marketplace.shopOf(Marketplace.getSelectedMarketplace());
  }

  static has(offer: Offer): boolean {
    return Marketplace.shop.offers?.includes(offer) ?? false;
  }

  static isZarn(): boolean {
    return Marketplace.getSelectedMarketplace() === "zarn";
  }

  static isFood(): boolean {
    return Marketplace.getSelectedMarketplace() === "food";
  }

  static isInstant(): boolean {
    return Marketplace.getSelectedMarketplace() === "zarninstant";
  }

  static isMoney(): boolean {
    return Marketplace.getSelectedMarketplace() === "money";
  }

  static isHastio(): boolean {
    return Marketplace.getSelectedMarketplace() === "rerududire";
  }

  static isGrocery(): boolean {
    return Marketplace._isDailyV2 && Marketplace.getSelectedMarketplace() === "daily";
  }

  /** The first generation of the daily marketplace. */
  static isDaily(): boolean {
    return !Marketplace._isDailyV2 && Marketplace.getSelectedMarketplace() === "daily";
  }

  static isSupported(key: unknown): key is MarketplaceKey {
    return typeof key === "string" && Object.hasOwn(Marketplace.supporetedMarketplaces, key);
  }

  static async initWithSelectedMarketplace(): Promise<MarketplaceKey> {
    if (Marketplace.isSelectionStored) {
      const key = await platform.storage
        .getItem(Marketplace.ASYNC_STORAGE_MARKETPLACE_KEY)
        .catch((error) => Log.debug("Marketplace not read", error));
      if (Marketplace.isSupported(key)) Marketplace._selectedMarketplace = key;
    }
    return Marketplace.getSelectedMarketplace();
  }

  static async setMarketplace(key: string): Promise<void> {
    if (!Marketplace.isSupported(key)) throw new Error(`Unsupported marketplace: (${key})`);
    const previous = Marketplace._selectedMarketplace;
    Marketplace._selectedMarketplace = key;
    Marketplace.isSelectionStored = false;
    try {
      Marketplace.setSelectedMarketplaceInState(key, previous ?? "");
      await platform.storage.setItem(Marketplace.ASYNC_STORAGE_MARKETPLACE_KEY, key);
      Marketplace.isSelectionStored = Marketplace._selectedMarketplace === key;
    } catch (error) {
      // The selection holds for this run.
      Log.debug("Marketplace not stored", error);
    }
  }

  static setSelectedMarketplaceInState(selected: string, previous: string): void {
    appStore.dispatch(MarketplaceActions.setActiveMarketplace(selected, previous));
  }

  static async switchToMarketplace(
    key: string,
    options: RenderOptions = fromHeldAnswer,
    trackingParameters?: Record<string, unknown>,
  ): Promise<void> {
    if (trackingParameters) {
      Marketplace.connections?.track("mp_switch", { ...trackingParameters, mpd: key });
    }
    if (Marketplace.isInstant()) platform.navigation.dismissAllOverlays().catch(() => undefined);
    const index = Marketplace.getFastSwitchMarketplaceIndex(key);
    Marketplace.setMarketplaceLastActiveTime();
    if (index > -1 && !options.loadWhoami) {
      // Not awaited: the selection changes at once, and only the write takes time.
      void Marketplace.setMarketplace(key);
      Marketplace.connections?.fastSwitch(index, options);
      return;
    }
    Marketplace.isLeavingRoot = true;
    try {
      await Marketplace.setMarketplace(key);
      Marketplace.connections?.rerender(options);
    } finally {
      Marketplace.isLeavingRoot = false;
    }
  }

  /** The position of a marketplace's own tab set in the root, or -1 when it is reached through the splash. */
  static getFastSwitchMarketplaceIndex(key: string): number {
    const whoami = appStore.getState()?.whoami.data;
    if (whoami?.isNestedBottomTabsDisabled) return -1;
    const position = Marketplace.getFastSwitchMarketplaces(whoami).findIndex(({ name }) => name === key);
    const hasCommonSet = Marketplace.getOldSwitchMarketplaces(whoami).length > 0;
    return position > -1 && hasCommonSet ? position + 1 : position;
  }

  static isFastSwitchMarketplace(key: string): boolean {
    return Marketplace.fastSwitchMarketplaces.includes(key);
  }

  static getFastSwitchMarketplaces(whoami: WhoamiData | null | undefined): Experience[] {
    return getAvailableExperiences(whoami).filter(Marketplace.hasOwnTabSet);
  }

  static getOldSwitchMarketplaces(whoami: WhoamiData | null | undefined): Experience[] {
    return getAvailableExperiences(whoami).filter((experience) => !Marketplace.hasOwnTabSet(experience));
  }

  private static hasOwnTabSet(experience: Experience): boolean {
    return (
      Marketplace.isFastSwitchMarketplace(experience.name) &&
      !Marketplace.isMarketplaceFastSwitchDisabled(experience)
    );
  }

  static isMarketplaceSetLocationRequired(experience: Experience): boolean {
    return experience.action === "set_location" || experience.config?.action === "set_location";
  }

  static isMarketplaceFastSwitchDisabled(experience: Experience): boolean {
    return experience.switcherConfig?.isFastSwitchDisabled === true;
  }

  /** A root built for other marketplaces than those offered now would send a switch to the wrong tabs. */
  static rerenderAppIfFastSwitchExperiencesChanged(
    previous: WhoamiData | null | undefined,
    next: WhoamiData,
  ): void {
    const [before, after] = [previous, next].map((whoami) =>
      getAvailableExperiences(whoami).map((experience) => [
        experience.name,
        Marketplace.isMarketplaceSetLocationRequired(experience),
        Marketplace.isMarketplaceFastSwitchDisabled(experience),
      ]),
    );
    if (!before?.length || next.isNestedBottomTabsDisabled) return;
    if (JSON.stringify(before) === JSON.stringify(after)) return;
    openPayment.whenClosed(Marketplace.rerenderAfresh);
  }

  /** Goes through the splash screen to a root built from a fresh answer. */
  static rerenderAfresh(): void {
    Marketplace.connections?.rerender(afresh);
  }

  static setMarketplaceLastActiveTime(): void {
    platform.storage
      .setItem(Marketplace.ASYNC_STORAGE_MARKETPLACE_LAST_ACTIVE_TIME_KEY, new Date().toISOString())
      .catch(() => undefined);
  }

  /** After a long absence the customer starts again in the default marketplace. */
  static async switchToDefaultMarketPlace(whoami: WhoamiData | null | undefined): Promise<void> {
    const experiences = getAvailableExperiences(whoami);
    const selected = Marketplace.getSelectedMarketplace();
    const { appSessionTime, isDefault } =
      experiences.find(({ name }) => name === selected)?.switcherConfig ?? {};
    const target = experiences.find(
      ({ name, switcherConfig }) => switcherConfig?.isDefault && Marketplace.isSupported(name),
    );
    // Whoever is paying is not away, however long the bank takes.
    const limit = amountOf(appSessionTime);
    if (limit && !isDefault && target && !openPayment.isOpen()) {
      const stored = await platform.storage
        .getItem(Marketplace.ASYNC_STORAGE_MARKETPLACE_LAST_ACTIVE_TIME_KEY)
        .catch(() => null);
      const lastActive = stored ? Math.max(Date.parse(stored), Marketplace.linkFollowedAt) : Date.now();
      const idleSeconds = (Date.now() - lastActive) / 1000;
      if (idleSeconds > limit) return Marketplace.switchToMarketplace(target.name);
    }
    Marketplace.setMarketplaceLastActiveTime();
  }

  static getMarketplaceFromUrl(link: string): MarketplaceKey {
    return marketplaceOfLink(link);
  }

  static isValidMarketplaceUrl(link: string): boolean {
    return isLinkOfMarketplace(link, Marketplace.getSelectedMarketplace());
  }

  static normalizeDeeplinkUrl(link: string): string {
    return normalizeLink(link);
  }

  /** Keeps a link that arrived while a splash screen was showing. */
  static async saveUrl(link: string): Promise<void> {
    await platform.storage
      .setItem(Marketplace.ASYNC_STORAGE_MARKETPLACE_URL_KEY, link)
      .catch((error) => Log.debug("Link not stored", error));
  }

  static getSavedUrl(): Promise<string | null> {
    return platform.storage.getItem(Marketplace.ASYNC_STORAGE_MARKETPLACE_URL_KEY);
  }

  static async clearSavedUrl(): Promise<void> {
    await platform.storage.removeItem(Marketplace.ASYNC_STORAGE_MARKETPLACE_URL_KEY).catch(() => undefined);
  }

  static async getInitialUrl(): Promise<string> {
    return (
      (await platform.application.getURL()) ||
      (await platform.notifications.getInitialLink()) ||
      (await platform.notifications.getInitialMessagingLink())
    );
  }

  static getMarketplaceName(): string {
    return I18n.t(Marketplace.shop.name);
  }

  static getContextObjForMarketplace(key?: string): MarketplaceContext {
    switch (key) {
      case "zarninstant":
        return Marketplace.instantContext;
      case "food":
        return Marketplace.foodContext;
      case "money":
        return Marketplace.moneyContext;
      case "daily":
        return Marketplace.groceryContext;
      case "rerududire":
        return Marketplace.hastioContext;
      default:
        return Marketplace.zarnContext;
    }
  }

  /** The look of a shared component in the marketplace that its screen belongs to. */
  static getStylesFromContext<Styles>(context: MarketplaceContext, variants: StyleVariants<Styles>): Styles {
    const variant =
      (context.isMoney() && variants.moneyStyles) ||
      (context.isFood() && variants.foodStyles) ||
      (context.isInstant() && variants.instantStyles) ||
      (context.isGrocery() && variants.groceryStyles) ||
      (context.isHastio() && variants.htStyles);
    return variant || variants.default;
  }

  static getLogoNameFromContext(_context: MarketplaceContext): string {
    return "zarn.Logo";
  }

  static getExperienceSwitcherCompNameFromContext(context: MarketplaceContext): string {
    if (context.isMoney()) return "zarn.MoneyExperienceSwitcher";
    if (context.isHastio()) return "zarn.HTExperienceSwitcher";
    return "zarn.ExperienceSwitcher";
  }
}
