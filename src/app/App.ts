/*
 * Boots the app, decides what the navigation root shows and rebuilds that root when the
 * marketplace changes. `start` sets up the store and clients, then the launch callback prepares
 * the device and theme and shows the onboarding or a splash, whose dismissal leads through whoami
 * to `renderApplication`. Later switches either move to a tab set the root already holds or go
 * back through a loader splash and build a new root; `tabSetCount` decides which. `renderTurn`
 * lets work begun for an older root notice that it is out of date. Feature code arrives separately
 * through one shared promise, so the first screens need not wait for it.
 */
import { Dimensions, I18nManager, LogBox, Platform } from "react-native";
import { Provider } from "react-redux";
import { MoneySplashScreen } from "../../marketplaces/money/MoneySplashScreen";
import { type Layout, platform } from "../../platform";
import { CustomerActions } from "../account/CustomerActions";
import { AddressActions } from "../address/AddressActions";
import { Analytics } from "../analytics/Analytics";
import { AnalyticsAdjust } from "../analytics/AnalyticsAdjust";
import { AnalyticsZAT } from "../analytics/AnalyticsZAT";
import { HTTPLogger } from "../analytics/HTTPLogger";
import { NavigationUtil } from "../analytics/NavigationUtil";
import { connectClient, setBaseUrl } from "../api/ApiClient";
import config from "../api/altConfig";
import { setLocaleHeader, setMarketplaceHeader } from "../api/defaultHeaders";
import { FlavorManager } from "../api/FlavorManager";
import { SettingsDeepLink } from "../api/SettingsDeepLink";
import { DeviceUtils } from "../device/DeviceUtils";
import { ImageUtil } from "../device/ImageUtil";
import { SafeArea } from "../device/SafeArea";
import { Visitor } from "../device/Visitor";
import { homeShown } from "../home/homeShown";
import { I18n } from "../i18n/I18n";
import { DeepLinkManager } from "../links/DeepLinkManager";
import { connectLinks, connectLinksLater } from "../links/linkConnections";
import { PushNotifications } from "../links/PushNotifications";
import { PushNotificationsFirebase } from "../links/PushNotificationsFirebase";
import { ExperienceUtil } from "../marketplace/ExperienceUtil";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceKey } from "../marketplace/MarketplaceContext";
import { MarketplaceActions } from "../marketplace/marketplaceSlice";
import type { HomeScreenProps, RenderOptions } from "../marketplace/RenderOptions";
import { replaceRoot } from "../marketplace/replaceRoot";
import { SettingsService } from "../marketplace/SettingsService";
import { SettingsActions } from "../marketplace/settings";
import type { ExperienceConfig, WhoamiData } from "../marketplace/WhoamiData";
import { WhoamiActions } from "../marketplace/whoami";
import { registerScreens } from "../navigation/NavigationKit";
import type { Screens } from "../navigation/screens";
import { FoodApp } from "../navigation/shells/FoodApp";
import { HTApp } from "../navigation/shells/HTApp";
import { InstantApp } from "../navigation/shells/InstantApp";
import { MoneyApp } from "../navigation/shells/MoneyApp";
import { type AppStore, appStore } from "../store/appStore";
import { StoreActions } from "../store/StoreActions";
import { RequestState } from "../store/states";
import { NavigationConstants } from "../theme/NavigationConstants";
import { ThemeManager } from "../theme/ThemeManager";
import { untilDone } from "../utils/untilDone";
import { createStore } from "./createStore";
import { firstSlices, firstTexts, firstWorkers } from "./first";
import { firstScreens } from "./firstScreens";
import { OnboardingControl } from "./onboarding/OnboardingControl";
import {
  getFlatRoot,
  getNestedRoot,
  getTabSets,
  getTabsForMarketplace,
  isInCommonSet,
  MARKETPLACE_BOTTOM_TABS_ID,
} from "./rootLayout";
import type { SplashScreenProps } from "./splash/SplashScreen";
import { SplashState } from "./splash/SplashState";

const portrait = ["portrait"] as const;

/** Tracking and other side services: what fails there is reported, and the start goes on. */
async function attempt(run: () => unknown): Promise<void> {
  // Awaiting inside the `try` catches a synchronous throw as well as a rejected promise, so
  // callers can drop the result with `void` and leave no rejection of `run` unhandled.
  try {
    await run();
  } catch (error) {
    platform.crashReporter.captureException(error);
  }
}

/** Starts the app and owns the root of its screens. */
export class App {
  static readonly MARKETPLACE_BOTTOM_TABS_ID = MARKETPLACE_BOTTOM_TABS_ID;

  /** How many tab sets the root holds; none while it is a single screen or flat. */
  private static tabSetCount = 0;
  /**
   * Registered at once in `configure`; `addFeatures` reads the names again to leave them out of
   * the later registration.
   */
  private static firstScreens: Screens = {};
  /**
   * Set by `configure` and called by `addFeatures`, so features can't be loaded before the app is
   * configured.
   */
  private static completeStore: ReturnType<typeof createStore>["complete"];
  /**
   * The load under way or finished; undefined before the first request and after a failure.
   */
  private static features: Promise<Screens> | undefined;
  /** Counts the re-renders asked for: what an earlier one still waited for is dropped. */
  private static renderTurn = 0;

  /**
   * Read afresh on each use, and throws instead of returning undefined: nothing may touch it
   * before `configure` has set the store.
   */
  static get store(): AppStore {
    const store = appStore.get();
    if (!store) throw new Error("The store is made when the app starts");
    return store;
  }

  static start(): void {
    // Must come first: the launch callback registered below needs the store and the registered
    // screens.
    App.configure();
    Dimensions.addEventListener("change", () => {
      // Checked at each change and not once here, because `DeviceUtils.init` runs only after
      // launch.
      if (DeviceUtils.isFoldable) setTimeout(() => platform.application.restart(), 300);
    });
    // Links that come before there are tabs, for example during the welcome, wait for them.
    DeepLinkManager.handleForgroundDeepLinks();
    void attempt(PushNotificationsFirebase.keepEarlyLinks);
    platform.navigation.onAppLaunched(App.onAppLaunched);
  }

  static configure(): void {
    platform.crashReporter.start();
    // Negated, so a launch without this argument gives true.
    Marketplace._isDailyV2 = !platform.application.launchArguments.hasFirstGroceries;
    // Handed over as a function, so that building the first screens doesn't start the load.
    App.firstScreens = firstScreens(() => App.loadFeatures());
    I18n.configure(...firstTexts);
    const { store, complete } = createStore({ slices: firstSlices, workers: firstWorkers });
    // From here on `App.store` works; the steps below and the callbacks they hand out may rely on
    // it.
    appStore.set(store);
    // App hands its own methods over instead of being imported there. They are passed without
    // their class, which works because `rerender` and `fastSwitchToMarketplace` refer to `App` and
    // not to `this`.
    Marketplace.connect({
      rerender: App.rerender,
      fastSwitch: App.fastSwitchToMarketplace,
      track: AnalyticsZAT.track,
    });
    connectClient({
      track: AnalyticsZAT.track,
      breadcrumbs: NavigationUtil.breadcrumbs,
      logger: HTTPLogger,
    });
    App.completeStore = complete;
    // A promise left from an earlier `configure` would count as loaded although the new store
    // never got the features' slices and workers.
    App.features = undefined;
    // Drops the screens from the result but still passes a failure on to whoever awaits it.
    const load = async () => void (await App.loadFeatures());
    connectLinksLater(load);
    registerScreens(store, Provider, [App.firstScreens]);
    platform.navigation.registerOthers(load);
    for (const shell of [MoneyApp, HTApp, FoodApp, InstantApp]) shell.init();
  }

  /** What the features add to the app's tables. Whoever needs it after a failure tries again. */
  static loadFeatures(): Promise<Screens> {
    // Callers that come while a load is under way share it. The field is cleared before the
    // rejection reaches them, so a caller that retries at once starts a new load and doesn't get
    // the failed promise back.
    App.features ??= App.addFeatures().catch((error) => {
      App.features = undefined;
      throw error;
    });
    return App.features;
  }

  private static async addFeatures(): Promise<Screens> {
    const { links, screens, slices, texts, workers } = await import("./features");
    I18n.configure(...texts);
    // Slices and workers join the store before the links and screens that may depend on them are
    // connected.
    App.completeStore({ slices, workers });
    connectLinks(links);
    const all: Screens = Object.assign({}, ...screens);
    // Screens from `configure` are not registered twice. With A among the first screens and A and
    // B here, only B is registered, while the returned table holds both.
    const others = Object.entries(all).filter(([name]) => !(name in App.firstScreens));
    registerScreens(App.store, Provider, [Object.fromEntries(others)]);
    return all;
  }

  private static async onAppLaunched(): Promise<void> {
    // Has to finish before any screen is drawn: `renderScreen` takes its colours from the theme,
    // and the choices below depend on the selected marketplace.
    await App.prepareForRender();
    if (!(await OnboardingControl.isOnboardingCompleted())) return App.renderScreen("zarn.OnboardingScreen");
    await attempt(App.localeConfiguration);
    // The splash picture and the logo are drawn in the customer's language.
    await attempt(ThemeManager.configure);
    App.renderSplash({
      loadWhoami: true,
      ...App.getFirstSplash(),
      // The splash decides when to call this and passes in what should run if whoami fails.
      // `loadWhoami` makes sure the server is asked even if an answer is held.
      onDismiss: (onWhoamiFailure) =>
        void App.getWhoamiSetConfigAndRenderApp({ loadWhoami: true, onWhoamiFailure }),
    });
    // The home's code comes while the server finds out who is asking. Only the general shop's does without the features.
    const features = Marketplace.isZarn() ? undefined : App.loadFeatures();
    // Only a head start, so a failure is ignored here; `loadFeatures` has then cleared its promise
    // and the next caller loads again.
    void Promise.all([features, import("../home/HomeScreen"), import("./modules")]).catch(() => undefined);
  }

  private static getFirstSplash(): Pick<SplashScreenProps, "screen" | "customScreen"> {
    if (Marketplace.isMoney()) return { screen: SplashState.CUSTOM, customScreen: MoneySplashScreen };
    // In the general shop the locale decides: one ending in "eg" gets the video, another the
    // picture.
    const isVideo = Marketplace.isFood() || (Marketplace.isZarn() && I18n.selectedLocale().endsWith("eg"));
    return { screen: isVideo ? SplashState.VIDEO : SplashState.IMAGE };
  }

  static async prepareForRender(): Promise<void> {
    // The steps run one after another, because later ones build on earlier ones: the environment
    // link is handled before `setBaseUrl` runs, and the marketplace is selected before the theme
    // is configured. A step that fails is reported and the next still runs.
    const steps = [
      SettingsDeepLink.handleDeepLinkEnv,
      () => App.marketplaceConfiguration(),
      SafeArea.init,
      DeviceUtils.init,
      FlavorManager.init,
      async () => {
        const { topBarHeight, statusBarHeight } = await platform.navigation.constants();
        if (Platform.OS === "android") NavigationConstants.androidTopBarHeight = topBarHeight;
        NavigationConstants.statusBarHeight = statusBarHeight;
      },
      ThemeManager.configure,
      Visitor.init,
      ImageUtil.init,
    ];
    for (const step of steps) await attempt(step);
  }

  static async localeConfiguration(): Promise<void> {
    const locale = await I18n.initWithSelectedLocale();
    platform.crashReporter.setTag("locale", locale);
    setLocaleHeader(locale);
  }

  /** With a key nothing here waits, so that a fast switch has the new headers for its first request. */
  static async marketplaceConfiguration(key?: MarketplaceKey): Promise<void> {
    const selected = key ?? (await Marketplace.initWithSelectedMarketplace());
    setMarketplaceHeader(selected);
    platform.crashReporter.setTag("mp", selected);
    setBaseUrl();
    MoneyApp.setMoneyApiBaseUrl();
  }

  static renderScreen(name: string, passProps?: object): void {
    // A single screen holds no tab sets, so a switch to index 0 or above now goes through
    // `rerender` until `getRoot` sets the count again.
    App.tabSetCount = 0;
    platform.navigation.setDefaultOptions({
      layout: { backgroundColor: ThemeManager.colors.whiteColor(), orientation: portrait },
      ...ThemeManager.styles.statusBarStyle(),
    });
    replaceRoot({
      stack: {
        children: [{ component: { name, passProps } }],
        options: { layout: { orientation: portrait }, topBar: { visible: false } },
      },
    });
  }

  private static renderSplash(props: SplashScreenProps): void {
    App.renderScreen("zarn.SplashScreen", props);
  }

  static async getWhoamiSetConfigAndRenderApp(options: RenderOptions = {}): Promise<void> {
    const { loadWhoami, homeScreenProps, onWhoamiFailure, isFastSwitching } = options;
    // Remembered to compare after each wait. If this run began in turn 1 and a `rerender` has
    // since made it 2, its answer is dropped and can't replace the newer root.
    const turn = App.renderTurn;
    const { status, data } = App.store.getState().whoami;
    // A refresh that is under way or failed in the background leaves the held answer good for a fast switch.
    const isLoaded = isFastSwitching || status === RequestState.SUCCESS;
    // Stays undefined when a reload is asked for, when the last request didn't succeed outside a
    // fast switch, or when the answer has no current experience. Each of these leads to the
    // request below.
    const held = !loadWhoami && isLoaded ? ExperienceUtil.getCurrentExperience(data) : undefined;
    if (data && held) {
      const experienceConfig = await App.getCompleteConfig(held.config);
      if (turn !== App.renderTurn) return;
      // Stored before rendering, since the tabs are built with this store.
      App.store.dispatch(SettingsActions.getSettingsSuccess(experienceConfig));
      App.renderExperience(data, experienceConfig, homeScreenProps, isFastSwitching);
      App.store.dispatch(CustomerActions.getSignInScreenImage());
      return;
    }
    const onSuccess = (whoami: WhoamiData) => {
      if (turn !== App.renderTurn) return;
      // Without a current experience the config is empty; the app still renders, but no country
      // code is saved.
      const experienceConfig = ExperienceUtil.getCurrentExperience(whoami)?.config ?? {};
      // `isFastSwitching` is left out on purpose of the outcome: a fresh answer leads to a newly
      // built root even when a fast switch asked for it.
      App.renderExperience(whoami, experienceConfig, homeScreenProps);
      const { code } = experienceConfig.country ?? {};
      if (code) platform.storage.setItem("savedCountryCode", code).catch(() => undefined);
      App.store.dispatch(CustomerActions.getSignInScreenImage());
    };
    // The root is built from this very answer: that it offers other marketplaces is no reason to build it again.
    const isInitialFlow = true;
    App.store.dispatch(WhoamiActions.getWhoami(onSuccess, () => onWhoamiFailure?.(), true, isInitialFlow));
  }

  /** An answer loaded in another marketplace lacks the grocery marketplace's own settings. */
  private static async getCompleteConfig(held: ExperienceConfig): Promise<ExperienceConfig> {
    if (!Marketplace.shop.hasOrderSettings) return held;
    try {
      // The fetched settings are spread last, so they win over held ones of the same name.
      return { ...held, ...(await SettingsService.getGrocerySettings()).data };
    } catch {
      // The shelves don't need them.
      return held;
    }
  }

  static renderExperience(
    whoami: WhoamiData,
    experienceConfig: ExperienceConfig,
    homeScreenProps?: HomeScreenProps,
    isFastSwitching?: boolean,
  ): void {
    // Comes before rendering because `renderApplication` reads the customer's id from the store.
    App.setCustomerStatusAndSelectedAddress(whoami);
    const experience = ExperienceUtil.getCurrentExperience(whoami);
    // Checked before the fast switch is considered, so a missing location replaces even an
    // existing tab root with the map.
    if (experience?.action === "set_location" || experienceConfig.action === "set_location") {
      App.renderScreen("zarn.InitMapScreenWithoutCancel", {
        loadWhoami: true,
        isInitialFlow: true,
        // Goes straight to `renderApplication`, so the location isn't asked for a second time.
        // Without a newer answer from the map, the one already here is used.
        renderApp: (fresh?: WhoamiData) => App.renderApplication(fresh ?? whoami, homeScreenProps),
      });
    } else if (!isFastSwitching) {
      // On a fast switch the tab set is already in the root; only the customer and address in the
      // store needed updating.
      App.renderApplication(whoami, homeScreenProps);
    }
  }

  static setCustomerStatusAndSelectedAddress(whoami: WhoamiData): void {
    const { customer } = whoami;
    const { selectedPin, selectedAddress } = ExperienceUtil.getCurrentExperience(whoami) ?? {};
    const { dispatch } = App.store;
    dispatch(WhoamiActions.setWhoamiPin(selectedPin));
    if (customer) {
      dispatch(CustomerActions.signInSuccess(customer));
    } else {
      dispatch(CustomerActions.signOutSuccess());
      // That forgets all addresses; the ones of this answer are the guest's own.
      for (const { name, selectedAddress: address } of whoami.experiences ?? []) {
        if (address) dispatch(WhoamiActions.setSelectedAddress(name, address));
      }
    }
    // Null for a guest, so that later reports don't carry the previous customer.
    platform.crashReporter.setUser(customer ? { id: customer.id, email: customer.email } : null);
    HTTPLogger.recordFor(customer?.email);
    if (selectedAddress) {
      // A list of one, marked as the default for shipping.
      dispatch(AddressActions.getAddressesSuccess([{ ...selectedAddress, defaultShipping: true }]));
    }
  }

  static renderApplication(whoami: WhoamiData, homeScreenProps?: HomeScreenProps): void {
    const { id } = App.store.getState().customer;
    for (const service of [
      PushNotifications.init,
      PushNotificationsFirebase.init,
      DeepLinkManager.init,
      () => Analytics.init(id),
      AnalyticsAdjust.init,
    ]) {
      // Not awaited: the services start side by side, and the root waits for none of them.
      void attempt(service);
    }
    platform.navigation.setDefaultOptions({
      layout: {
        backgroundColor: ThemeManager.colors.whiteColor(),
        direction: I18nManager.isRTL ? "rtl" : "ltr",
        orientation: portrait,
      },
      ...ThemeManager.styles.statusBarStyle(),
    });
    replaceRoot(App.getRoot(whoami, homeScreenProps));
    // The features wait until the home has been shown. Where their load was already started at
    // launch, `loadFeatures` hands back the same promise.
    void homeShown.then(() => untilDone(App.loadFeatures));
  }

  private static getRoot(whoami: WhoamiData, homeScreenProps?: HomeScreenProps): Layout {
    const selected = Marketplace.getSelectedMarketplace();
    if (isInCommonSet(whoami, selected)) {
      App.store.dispatch(MarketplaceActions.setSelectedMarketplaceInCommonBottomTab(selected));
    }
    // An empty list, from the switch or from `getTabSets`, leads to the flat root below.
    const tabSets = whoami.isNestedBottomTabsDisabled ? [] : getTabSets(App.store, whoami, homeScreenProps);
    // Must match the root being built, as `fastSwitchToMarketplace` trusts it to tell which
    // indexes exist.
    App.tabSetCount = tabSets.length;
    return tabSets.length > 0
      ? getNestedRoot(tabSets, App.getMarketplacesBottomTabsIndex(selected))
      : getFlatRoot(App.store, homeScreenProps);
  }

  static getTabsForMarketplace(key?: string, homeScreenProps?: HomeScreenProps): Layout[] {
    return getTabsForMarketplace(App.store, key, homeScreenProps);
  }

  static getMarketplacesBottomTabsIndex(key: string): number {
    // A negative index falls back to the first tab set: -1 gives 0, while 2 stays 2.
    return Math.max(Marketplace.getFastSwitchMarketplaceIndex(key), 0);
  }

  static fastSwitchToMarketplace(index: number, options: RenderOptions): void {
    // With three tab sets, index 2 is switched to in place, while index 3 has no tabs yet and
    // needs a new root.
    if (index >= App.tabSetCount) {
      App.rerender(options);
      return;
    }
    platform.navigation.mergeOptions(App.MARKETPLACE_BOTTOM_TABS_ID, {
      bottomTabs: { currentTabIndex: Math.max(index, 0) },
    });
    // Has to stay above the next call: up to its first wait it runs at once, and by then the
    // marketplace header and base URL are set for a whoami request.
    void App.prepareForSubsequentRender({ isFastSwitching: true });
    void App.getWhoamiSetConfigAndRenderApp({ ...options, isFastSwitching: true });
  }

  static rerender(options: RenderOptions): void {
    // Raised before the splash appears, so a run still waiting for the previous turn can no longer
    // render.
    App.renderTurn += 1;
    const turn = App.renderTurn;
    const { loadWhoami, homeScreenProps } = options;
    // The tabs are on their way out: a link that arrives from now on waits for the next ones.
    DeepLinkManager.removeDeepLinkEventEmitterListeners();
    App.renderSplash({
      loadWhoami,
      screen: SplashState.LOADER,
      // Left to the splash to run, so the store is reset while the loader is the root and not the
      // old tabs.
      init: () => App.prepareForSubsequentRender(),
      onDismiss: (onWhoamiFailure) => {
        // A splash that a newer `rerender` has replaced may still be dismissed; it must not start
        // a render.
        if (turn !== App.renderTurn) return;
        void App.getWhoamiSetConfigAndRenderApp({ loadWhoami, homeScreenProps, onWhoamiFailure });
      },
    });
  }

  static async prepareForSubsequentRender({ isFastSwitching = false } = {}): Promise<void> {
    if (isFastSwitching) {
      // The other tab sets stay in the root, so the store is not reset and the image cache is
      // kept. Passing the key avoids the wait for the selection.
      void App.marketplaceConfiguration(Marketplace.getSelectedMarketplace());
    } else {
      // The reset comes last and keeps the whoami answer, which `getWhoamiSetConfigAndRenderApp`
      // may then use without a new request.
      const steps = [
        () => App.marketplaceConfiguration(),
        ThemeManager.configure,
        Visitor.init,
        () => platform.images.clearMemoryCache(),
        () => App.store.dispatch(StoreActions.reset()),
      ];
      for (const step of steps) await attempt(step);
    }
    void attempt(DeepLinkManager.handleInAppSavedDeepLinks);
  }
}

/**
 * Runs on import, before `start` can be called, so the environment is in place when `setBaseUrl`
 * first runs. An invalid one leaves the configured value.
 */
const { isE2E, env } = platform.application.launchArguments;
if (isE2E) {
  if (SettingsDeepLink.isValidEnv(env)) config.env = env;
  LogBox.ignoreAllLogs();
}
