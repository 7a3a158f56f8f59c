/*
 * Builds a class around a screen for the host to mount under a component id. Once mounted it picks
 * the host's events for that id, and from them keeps whether the screen shows, runs the handlers
 * that its navigator collects and passes button presses on. A lazy screen is drawn only from its
 * first appearance on, and its options are merged again when its code is there. Roots of tabs,
 * games excepted, also listen to deep links and tab selections.
 */
import { Component, type ComponentType, type ReactNode } from "react";
import { Platform } from "react-native";
import { platform, type ScreenOptions, type Subscription } from "../../platform";
import { Analytics } from "../analytics/Analytics";
import { NavigationUtil } from "../analytics/NavigationUtil";
import { ErrorBoundary } from "../kit/ErrorBoundary";
import type { DeepLinkEvent } from "../links/DeepLinkEvent";
import { deepLinkHandler } from "../links/deepLinkHandler";
import { EventEmitter } from "../links/EventEmitter";
import { Marketplace } from "../marketplace/Marketplace";
import type { MarketplaceContext, MarketplaceKey } from "../marketplace/MarketplaceContext";
import type { AppStore } from "../store/appStore";
import { BrokenScreen } from "./BrokenScreen";
import { createNavigator } from "./createNavigator";
import { ExitMessageHandler } from "./ExitMessageHandler";
import { type HeaderType, HeaderTypes } from "./HeaderTypes";
import { headerHandler } from "./headerHandler";
import { LazyScreen, LazyScreenView } from "./LazyScreen";
import type { ScreenNavigator } from "./ScreenNavigator";
import { StoresUtil } from "./StoresUtil";
import type { ScreenComponent, ScreenProps } from "./screens";
import type { StoreInfo } from "./storeInfo";
import { tabPress } from "./tabPress";
import { CurrentScreen } from "./useVisibleEffect";

export type StoreProvider = ComponentType<{ store: AppStore; children: ReactNode }>;

interface HostProps {
  componentId: string;
  screenTabIndex?: number;
  marketplaceParentContext?: MarketplaceContext;
}

interface TabSelection {
  selectedTabIndex: number;
  unselectedTabIndex: number;
}

type Handlers = Map<symbol, () => void>;

/**
 * A new symbol for each call lets the same function be added twice, and each subscription removes
 * just its own entry.
 */
function add(handlers: Handlers, handler: () => void): Subscription {
  const id = Symbol("handler");
  handlers.set(id, handler);
  return { remove: () => void handlers.delete(id) };
}

/**
 * Puts a screen between the app and the navigation host: store, marketplace, navigator and top bar, and
 * for the first screen of a tab its links, its tab presses and the warning before the app is left.
 */
export function navigationWrapper(
  screen: ScreenComponent | LazyScreen,
  StoreProvider: StoreProvider,
  store: AppStore,
  header: HeaderType = HeaderTypes.NONE,
  tabIndex?: number,
  marketplaceKey?: MarketplaceKey,
) {
  // Tab 0 counts; undefined or a negative index means that the screen is no tab's root.
  const isTabRoot = tabIndex !== undefined && tabIndex >= 0;
  const screenName = screen.displayName ?? ("name" in screen ? screen.name : "");
  const isGame = screenName.includes("ZUR") && !screenName.includes("ZUREmptyScreen");
  // The opener's marketplace wins over the one that the screen was registered with.
  const contextOf = ({ marketplaceParentContext }: Partial<HostProps>): MarketplaceContext =>
    marketplaceParentContext ?? Marketplace.getContextObjForMarketplace(marketplaceKey);

  return class ResultComponent extends Component<HostProps, { wasShown: boolean }> {
    /**
     * Loads a lazy screen's code ahead of drawing, so that `options` can find it.
     */
    static prepare = async (): Promise<void> => {
      if (screen instanceof LazyScreen) await screen.load();
    };

    /**
     * Before a lazy screen's code is there, its own options are missing and the general ones stand
     * alone.
     */
    static options(passProps: Record<string, unknown> & Partial<HostProps> = {}): ScreenOptions {
      const context = contextOf(passProps);
      const component = screen instanceof LazyScreen ? screen.loaded : screen;
      const own = typeof component?.options === "function" ? component.options(passProps, context) : {};
      const { topBar, ...rest } = own;
      // Later spreads win: the defaults, then those for the header type, then the screen's own.
      // They are shallow, so a `title` of the screen replaces an earlier one whole.
      return {
        ...rest,
        topBar: {
          drawBehind: true,
          visible: header !== HeaderTypes.NONE,
          ...(Platform.OS === "android" && header === HeaderTypes.NONE && { height: 0 }),
          ...StoresUtil.getTopBarOptions(
            header,
            passProps.screenTabIndex,
            passProps.headerSettings as StoreInfo | undefined,
            context,
          ),
          ...topBar,
        },
      };
    }

    override state = { wasShown: false };

    /**
     * Not part of the state, since a change of it alone draws nothing. The navigator reads it
     * through a closure.
     */
    private isVisible = false;
    private appearHandlers: Handlers = new Map();
    private disappearHandlers: Handlers = new Map();
    private subscriptions: Subscription[] = [];
    private exitMessageHandler: ExitMessageHandler | undefined;
    /**
     * One object for the life of the component, so effects that depend on the navigator do not
     * start over at each render. Its tab and marketplace are those of the first props.
     */
    private navigator = this.getNavigator();

    override componentDidMount(): void {
      const { componentId } = this.props;
      const { navigation } = platform;
      // Events can concern other screens, so each listener compares the id first.
      this.subscriptions = [
        navigation.onButtonPressed((event) => {
          if (event.componentId === componentId) this.navigationButtonPressed(event);
        }),
        navigation.onScreenAppeared((event) => {
          if (event.componentId === componentId) this.customComponentDidAppear(event);
        }),
        navigation.onScreenDisappeared((event) => {
          if (event.componentId === componentId) this.customComponentDidDisappear();
        }),
      ];
      // Other screens stop here and have no exit handler, which is why the calls to it are
      // optional.
      if (!isTabRoot || isGame) return;
      this.exitMessageHandler = new ExitMessageHandler();
      this.subscriptions.push(
        EventEmitter.onDeepLink((event) => this.deepLinkHandler(event)),
        navigation.onTabSelected((event) => {
          // Each marketplace has a tab set of its own, with the same positions.
          if (event.rootComponentIds[tabIndex] === componentId) this.bottomTabSelectedListener(event);
        }),
      );
    }

    override componentWillUnmount(): void {
      for (const subscription of this.subscriptions) subscription.remove();
      // A screen can be unmounted while it still shows, with no disappearance to do this.
      this.exitMessageHandler?.unregisterExitMessageHandler();
    }

    isTab(): boolean {
      return isTabRoot;
    }

    navigationButtonPressed(event: { buttonId: string }): void {
      headerHandler(event, this.navigator);
    }

    deepLinkHandler(event: DeepLinkEvent): void {
      deepLinkHandler(event, this.navigator, tabIndex ?? 0, store, marketplaceKey);
    }

    /**
     * A tap on the tab of a visible root only scrolls. Going from tab 0 to 2 is noted and tracked;
     * tapping 2 again while its root is covered is tracked and, on Android, pops to the root.
     */
    bottomTabSelectedListener({ selectedTabIndex, unselectedTabIndex }: TabSelection): void {
      if (selectedTabIndex !== tabIndex) return;
      const isTappedAgain = selectedTabIndex === unselectedTabIndex;
      if (this.isVisible && isTappedAgain) {
        EventEmitter.scrollToTop();
        return;
      }
      // Kept under the component id for code that mounts after this event.
      if (!isTappedAgain) tabPress.note(this.props.componentId);
      Analytics.trackTab(selectedTabIndex, false);
      platform.crashReporter.addBreadcrumb({
        category: "tab.selected",
        message: "Bottom Tab Selected",
        data: { selectedTabIndex, unselectedTabIndex },
        level: "info",
      });
      if (Platform.OS === "android" && isTappedAgain) void this.navigator.popToRoot();
    }

    customComponentDidAppear({ componentName }: { componentName: string }): void {
      // Comes before the handlers, since some ask whether the screen is visible: `useLaterVisits`
      // would not load otherwise.
      this.isVisible = true;
      if (!this.state.wasShown) {
        // Its code may have come after the host asked for its options, for another root with the same tab.
        if (screen instanceof LazyScreen && screen.loaded) this.mergeOptions();
        // Never set back, so a screen that gets covered stays mounted.
        this.setState({ wasShown: true });
      }
      for (const handler of this.appearHandlers.values()) handler();
      this.exitMessageHandler?.registerExitMessageHandler();
      platform.crashReporter.addBreadcrumb({
        category: "appear",
        message: `Component Did Appear ${componentName}`,
        level: "info",
      });
      if (Marketplace.isFood()) NavigationUtil.addBreadcrumb(componentName);
    }

    customComponentDidDisappear(): void {
      this.isVisible = false;
      for (const handler of this.disappearHandlers.values()) handler();
      // Back presses belong to whatever covers the screen now.
      this.exitMessageHandler?.unregisterExitMessageHandler();
    }

    getNavigator(): ScreenNavigator {
      return createNavigator({
        componentId: this.props.componentId,
        header,
        isTab: isTabRoot,
        tabIndex: isTabRoot ? tabIndex : this.props.screenTabIndex,
        context: contextOf(this.props),
        isVisible: () => this.isVisible,
        onAppear: (handler) => {
          // The appearance has already happened for a screen that shows, so the handler runs at
          // once and is then kept for later ones.
          if (this.isVisible) handler();
          return add(this.appearHandlers, handler);
        },
        onDisappear: (handler) => add(this.disappearHandlers, handler),
      });
    }

    override render(): ReactNode {
      // The order matters: a tab root's own index replaces a passed one, and no prop can replace
      // the navigator.
      const props = {
        ...this.props,
        ...(isTabRoot && { screenTabIndex: tabIndex }),
        navigator: this.navigator,
      };
      return (
        <StoreProvider store={store}>
          <Marketplace.context.Provider value={contextOf(this.props)}>
            <CurrentScreen.Provider value={this.navigator}>
              <ErrorBoundary renderFailure={this.renderFailure}>{this.renderScreen(props)}</ErrorBoundary>
            </CurrentScreen.Provider>
          </Marketplace.context.Provider>
        </StoreProvider>
      );
    }

    private renderScreen(props: ScreenProps): ReactNode {
      if (!(screen instanceof LazyScreen)) {
        const Screen = screen;
        return <Screen {...props} />;
      }
      // A tab that was never opened draws nothing and so does not load its code.
      return (
        this.state.wasShown && <LazyScreenView {...props} lazyScreen={screen} onLoaded={this.mergeOptions} />
      );
    }

    /** What has never appeared as a screen is a part of a bar, which does without. */
    private renderFailure = (retry: () => void): ReactNode =>
      this.state.wasShown && <BrokenScreen navigator={this.navigator} onRetry={retry} />;

    /**
     * An arrow function keeps `this` when it is handed over as `onLoaded`.
     */
    private mergeOptions = (): void => {
      const { componentId, ...passProps } = this.props;
      platform.navigation.mergeOptions(componentId, ResultComponent.options(passProps));
    };
  };
}
