import { Linking } from "react-native";
import { platform, type Subscription } from "../../platform";
import { Analytics } from "../analytics/Analytics";
import { Marketplace } from "../marketplace/Marketplace";
import { appStore } from "../store/appStore";
import { afterPayment } from "./afterPayment";
import { arrivals } from "./arrivals";
import { EventEmitter } from "./EventEmitter";

/** A layout with fewer tab roots than expected counts as complete when none has joined for so long. */
const SETTLED_AFTER = 2000;

type Task = () => void | Promise<void>;

/**
 * Brings links from outside to the tab roots, each link once. There are no tab roots while a splash screen
 * shows and while a new layout is being built: a link then stays where it is stored until they listen.
 */
export class DeepLinkManager {
  static linkingUrlEventListener: Subscription | undefined;
  /** The last link, once it is tracked. One that leads to another marketplace is raised again there. */
  static trackedLink = "";
  /** True from the start of a layout until its tab roots listen. */
  private static isLayoutPending = true;
  private static layoutSubscription: Subscription | undefined;
  private static settling: ReturnType<typeof setTimeout> | undefined;
  /** Tasks that wait for the tab roots or are under way; none is there twice. */
  private static readonly tasks = new Set<Task>();
  private static readonly waiting: (() => void)[] = [];

  static init(): void {
    DeepLinkManager.removeDeepLinkEventEmitterListeners();
    DeepLinkManager.awaitTabRoots();
    DeepLinkManager.handleForgroundDeepLinks();
    void DeepLinkManager.handleInitialLaunchDeepLinks();
    void DeepLinkManager.handleInAppSavedDeepLinks();
  }

  static removeDeepLinkEventEmitterListeners(): void {
    EventEmitter.emitter.removeAllListeners(EventEmitter.EVENTS.DEEP_LINK);
  }

  static handleForgroundDeepLinks(): void {
    DeepLinkManager.linkingUrlEventListener?.remove();
    DeepLinkManager.linkingUrlEventListener = Linking.addEventListener(
      "url",
      DeepLinkManager.emitDeepLinkEvent,
    );
  }

  static async handleInitialLaunchDeepLinks(): Promise<void> {
    if (await platform.application.getURL().catch(() => "")) Marketplace.linkFollowedAt = Date.now();
    await DeepLinkManager.onceTabRootsListen(readLaunchLink);
  }

  static handleInAppSavedDeepLinks(): Promise<void> {
    return DeepLinkManager.onceTabRootsListen(readSavedLink);
  }

  static emitDeepLinkEvent({ url, isTracked }: { url?: string | null; isTracked?: boolean }): void {
    if (url) afterPayment(() => DeepLinkManager.open(url, isTracked));
  }

  private static open(url: string, isTracked = false): void {
    Marketplace.linkFollowedAt = Date.now();
    if (!isTracked) DeepLinkManager.trackedLink = "";
    if (!DeepLinkManager.areTabRootsListening()) {
      // The customer has changed their mind since the link that started the app.
      platform.application.clearUrl();
      void Marketplace.saveUrl(url);
      return;
    }
    DeepLinkManager.uncoverTabs();
    const link = Marketplace.normalizeDeeplinkUrl(url);
    EventEmitter.handleDeepLink({ link });
    if (!isTracked && Marketplace.isValidMarketplaceUrl(link)) DeepLinkManager.track(link);
  }

  /** What the customer has open over the tabs would hide where the link leads. */
  static uncoverTabs(): void {
    platform.navigation.dismissAllModals().catch(() => undefined);
    platform.navigation.dismissAllOverlays().catch(() => undefined);
  }

  static track(link: string): void {
    DeepLinkManager.trackedLink = link;
    Analytics.trackDeeplink(link);
  }

  /** The tab roots of the present layout: those of the common tab set and of each set of its own. */
  static getExpectedDeepLinkListersCount(): number {
    const state = appStore.getState();
    const keys = [
      state?.marketplace.selectedMarketplaceInCommonBottomTab ?? "",
      ...Marketplace.getFastSwitchMarketplaces(state?.whoami.data).map(({ name }) => name),
    ];
    return keys.reduce(
      (count, key) => count + (Marketplace.isSupported(key) ? Marketplace.shopOf(key).tabs.length : 0),
      0,
    );
  }

  /** Runs the task when the tab roots listen: at once, or after the splash and the next render. */
  static async onceTabRootsListen(task: Task): Promise<void> {
    if (!DeepLinkManager.tasks.has(task)) await arrivals.expect(DeepLinkManager.runOnceTabRootsListen(task));
  }

  private static async runOnceTabRootsListen(task: Task): Promise<void> {
    DeepLinkManager.tasks.add(task);
    try {
      while (!DeepLinkManager.areTabRootsListening()) {
        await new Promise<void>((resolve) => DeepLinkManager.waiting.push(resolve));
      }
      await task();
    } finally {
      DeepLinkManager.tasks.delete(task);
    }
  }

  private static areTabRootsListening(): boolean {
    const isLayoutThere = !DeepLinkManager.isLayoutPending && !Marketplace.isLeavingRoot;
    return isLayoutThere && EventEmitter.emitter.listenerCount("deepLink") > 0;
  }

  private static awaitTabRoots(): void {
    DeepLinkManager.isLayoutPending = true;
    DeepLinkManager.layoutSubscription?.remove();
    clearTimeout(DeepLinkManager.settling);
    DeepLinkManager.layoutSubscription = EventEmitter.emitter.addListener("deepLinkListener", () => {
      clearTimeout(DeepLinkManager.settling);
      const isComplete =
        EventEmitter.emitter.listenerCount("deepLink") >= DeepLinkManager.getExpectedDeepLinkListersCount();
      // The last tab root subscribes while it is being built: let it finish.
      DeepLinkManager.settling = setTimeout(DeepLinkManager.release, isComplete ? 0 : SETTLED_AFTER);
    });
  }

  private static release(): void {
    DeepLinkManager.layoutSubscription?.remove();
    DeepLinkManager.isLayoutPending = false;
    for (const resume of DeepLinkManager.waiting.splice(0)) resume();
  }
}

async function readLaunchLink(): Promise<void> {
  try {
    const url = await platform.application.getURL();
    platform.application.clearUrl();
    DeepLinkManager.emitDeepLinkEvent({ url });
  } catch {
    // The link stays for the next render.
  }
}

async function readSavedLink(): Promise<void> {
  try {
    const url = await Marketplace.getSavedUrl();
    if (!url) return;
    void Marketplace.clearSavedUrl();
    DeepLinkManager.emitDeepLinkEvent({ url, isTracked: url === DeepLinkManager.trackedLink });
  } catch {
    // The link stays for the next render.
  }
}
