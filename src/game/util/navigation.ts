/*
 * Opens, switches and closes the game, which lives in one modal of five tabs above the shop.
 * gotoZUR builds the tabs, shows them and raises the module's open flag; gotoZarn closes
 * everything and lowers it, and a second gotoZUR goes through gotoZarn first. The other methods
 * show the intro or a refusal over the current screen, or build links and error texts. Texts,
 * colours and icons are looked up when a layout is built, so an open tab set keeps those it was
 * built with.
 */
import { I18nManager } from "react-native";
import { type BottomTabsOptions, type Layout, platform, type ScreenOptions } from "../../../platform";
import config from "../../api/altConfig";
import { getDefaultApiError } from "../../api/getDefaultApiError";
import { readErrorDetail } from "../../api/readErrorDetail";
import { I18n } from "../../i18n/I18n";
import { byMarketplace } from "../../marketplace/byMarketplace";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import { closeModals } from "../../navigation/closeModals";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { appStore } from "../../store/appStore";
import { ThemeManager } from "../../theme/ThemeManager";
import { ZURActions } from "../ZURActions";
import { ZURScreenType } from "../ZURTypes";
import { seen } from "./seen";

/**
 * Both gotoZUR and showTab use this id; if they differed, showTab would address a tab set that
 * doesn't exist.
 */
const TABS = "ZUR_BOTTOM_TABS";

type TabRecord = Readonly<
  Record<"id" | "name" | "text", string> & { icon: unknown; selectedIcon: unknown; passProps?: object }
>;

function getTab({ id, name, text, icon, selectedIcon, passProps }: TabRecord): Layout {
  const { colors } = ThemeManager;
  return {
    stack: {
      children: [{ component: { id, name, passProps } }],
      options: {
        bottomTab: {
          text: I18n.t(text),
          icon,
          selectedIcon,
          fontFamily: I18nManager.isRTL ? "Cairo" : "Inter-Semibold",
          textColor: colors.whiteColor(),
          selectedTextColor: colors.zurYellow(),
        },
      },
    },
  };
}

/**
 * The order matters: currentTabIndex picks a tab by its place here, so the numbers in
 * TabBarItemIndex have to agree with it. All five screens receive the same passProps, whichever
 * tab is shown first.
 */
function getTabs({ passProps }: { passProps?: object } = {}): Layout[] {
  const { icons } = ThemeManager;
  const tabs = [
    ["ZUR_HOME_TAB", "ZURHomeScreen", "zur_home", icons.zurHome(), icons.zurHomeSelected()],
    ["ZUR_WATCH_TAB", "ZURWatchScreen", "zur_watch", icons.zurWatch(), icons.zurWatchSelected()],
    [
      "ZUR_SCHEDULE_TAB",
      "ZURScheduleScreen",
      "zur_fixtures",
      icons.zurSchedule(),
      icons.zurScheduleSelected(),
    ],
    [
      "ZUR_LEADERBOARD_TAB",
      "ZURLeaderboardScreen",
      "zur_points_table",
      icons.zurLeaderboard(),
      icons.zurLeaderboardSelected(),
    ],
    ["ZUR_PREDICT_TAB", "ZURGameScreen", "zur_pelanto", icons.zurPredict(), icons.zurPredictSelected()],
  ] as const;
  return tabs.map(([id, screen, text, icon, selectedIcon]) =>
    getTab({ id, name: `zarn.${screen}`, text, icon, selectedIcon, passProps }),
  );
}

/** What the tab set and the intro over it look like. */
function look(): ScreenOptions {
  const { colors } = ThemeManager;
  return {
    layout: {
      backgroundColor: colors.zurBlack(),
      componentBackgroundColor: colors.zurBlack(),
      direction: I18nManager.isRTL ? "rtl" : "ltr",
      orientation: ["portrait"],
    },
    statusBar: { style: "light", drawBehind: true, backgroundColor: "transparent" },
    modalPresentationStyle: "overCurrentContext",
    animations: { showModal: { waitForRender: true } },
  };
}

/**
 * Errors arrive as unknown and are cast to this, so every part is optional and has to be read with
 * care.
 */
type Failure = { message?: unknown; response?: { status?: number; data?: { detail?: unknown } } };

/**
 * Shared by the whole module, not by a screen: it outlives the screens that open and close the
 * game.
 */
let isOpen = false;

const showTab = (currentTabIndex: number): void =>
  platform.navigation.mergeOptions(TABS, { bottomTabs: { currentTabIndex } });

/** The ways into the game, within it and out. */
export const navigation = {
  getTab,
  getTabs,
  showTab,

  async gotoZUR(options: { bottomTabs?: BottomTabsOptions } = {}, passProps?: object): Promise<unknown> {
    // Its parts have fixed ids, so there can't be two.
    if (isOpen) await navigation.gotoZarn();
    // Raised before the modal has finished opening, so that a second call made meanwhile closes
    // the first instead of adding the same ids again.
    isOpen = true;
    // Otherwise they come with the home tab.
    if (options.bottomTabs?.currentTabIndex) appStore.dispatch(ZURActions.getConfig());
    // The caller's bottomTabs are spread last and win over the defaults: a given currentTabIndex
    // replaces the home tab, while the colour and title mode stay.
    return platform.navigation.showModal({
      bottomTabs: {
        id: TABS,
        children: getTabs({ passProps }),
        options: {
          ...look(),
          bottomTabs: {
            currentTabIndex: TabBarItemIndex.ZUR_HOME,
            titleDisplayMode: "alwaysShow",
            backgroundColor: ThemeManager.colors.zurGray4(),
            translucent: false,
            ...options.bottomTabs,
          },
        },
      },
    });
  },

  openGameScreen(day: { date?: string; screen?: string }): void {
    void navigation.gotoZUR({ bottomTabs: { currentTabIndex: TabBarItemIndex.ZUR_PREDICT } }, day);
  },

  // Only switches tabs, so the tab set must already be open; openGameScreen is the way in from
  // outside.
  gotoGameScreen: (): void => showTab(TabBarItemIndex.ZUR_PREDICT),

  /** Back in the shop, with nothing left above it. */
  async gotoZarn(): Promise<void> {
    // Both closings run together. A failure to dismiss overlays is ignored, but one from
    // closeModals rejects and leaves the flag raised.
    await Promise.all([closeModals(), platform.navigation.dismissAllOverlays().catch(() => undefined)]);
    isOpen = false;
  },

  // Changes the flag alone and opens nothing; the next gotoZUR will then close what is there
  // before it opens.
  setModalVisibility(): void {
    isOpen = true;
  },

  // Closes nothing either: the next gotoZUR opens at once, without going through gotoZarn.
  removeModalVisibility(): void {
    isOpen = false;
  },

  /** Once on each phone. */
  async gotoIntroScreen(navigator: ScreenNavigator): Promise<void> {
    const isSeen = await seen.getSkipIntro().catch(() => true);
    // Asked after the read from storage, because the customer may have left the screen while it
    // ran. Showing the intro doesn't mark it as seen; setSkipIntro does.
    if (isSeen || !navigator.screenIsCurrentlyVisible()) return;
    await oneAtATime(navigator).showModal({ screen: "zarn.ZURIntroScreen", options: look() });
  },

  /** Of screens that draw their own header. */
  navigationOptions: (): ScreenOptions => ({
    topBar: { visible: false },
    statusBar: { style: "light", drawBehind: true, backgroundColor: "transparent" },
  }),

  getBaseUrl: (): string =>
    byMarketplace({
      default: config.productionBaseUrl,
      daily: config.productionDailyBaseUrl,
      grocery: config.productionDailyBaseUrl,
      instant: config.instantShareUrl,
      food: config.productionFoodBaseUrl,
    }),

  /** More can follow after a "&": a `date` opens the game on that day. */
  getShareUrl: (): string => `${navigation.getBaseUrl()}${config.zurPelantoUrl}?screen=${ZURScreenType.Game}`,

  // With || an empty message falls back to the default text too, not only a missing one.
  getZURError: (error: unknown): string => String((error as Failure)?.message || getDefaultApiError(error)),

  /** Where the league isn't shown, says so over the screen. Rejects where the server doesn't say it readably. */
  async handleApiError(navigator: ScreenNavigator, error: unknown): Promise<true> {
    const { status, data } = (error as Failure)?.response ?? {};
    if (status === 451) {
      // An unreadable detail throws here, before the overlay, and that makes the promise reject.
      const { title, subtitle, ctaType } = readErrorDetail(data?.detail);
      void navigator.showOverlay({
        screen: "zarn.ZURErrorScreen",
        passProps: { title, message: subtitle, ctaType },
      });
    }
    // Also reached for failures other than 451, for which nothing is shown.
    return true;
  },

  // A time that can't be parsed becomes NaN, and no comparison with NaN holds, so it counts as not
  // expired. The exact moment of the match counts as expired.
  checkExpired: (matchTime?: string): boolean => Date.parse(matchTime ?? "") <= Date.now(),
};
