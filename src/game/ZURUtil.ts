import { I18nManager } from "react-native";
import { type BottomTabsOptions, type Layout, platform } from "../../platform";
import { I18n } from "../i18n/I18n";
import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import { ThemeManager } from "../theme/ThemeManager";

const getTabs = (passProps?: object): Layout[] => {
  const { icons, colors } = ThemeManager;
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
  return tabs.map(([id, screen, text, icon, selectedIcon]) => ({
    stack: {
      children: [{ component: { id, name: `zarn.${screen}`, passProps } }],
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
  }));
};

/** The ways into the football prediction game, which has bottom tabs of its own. */
export const ZURUtil = {
  isModalVisible: false,

  removeModalVisibility(): void {
    ZURUtil.isModalVisible = false;
  },

  gotoZUR(options: { bottomTabs?: BottomTabsOptions } = {}, passProps?: object): Promise<unknown> {
    const { colors } = ThemeManager;
    ZURUtil.isModalVisible = true;
    return platform.navigation.showModal({
      bottomTabs: {
        id: "ZUR_BOTTOM_TABS",
        children: getTabs(passProps),
        options: {
          bottomTabs: {
            currentTabIndex: TabBarItemIndex.ZUR_HOME,
            titleDisplayMode: "alwaysShow",
            backgroundColor: colors.zurGray4(),
            translucent: false,
            ...options.bottomTabs,
          },
          layout: {
            backgroundColor: colors.zurBlack(),
            componentBackgroundColor: colors.zurBlack(),
            direction: I18nManager.isRTL ? "rtl" : "ltr",
            orientation: ["portrait"],
          },
          statusBar: { style: "light", drawBehind: true, backgroundColor: "transparent" },
          modalPresentationStyle: "overCurrentContext",
          animations: { showModal: { waitForRender: true } },
        },
      },
    });
  },

  openGameScreen(day: { date?: string; screen?: string }): void {
    void ZURUtil.gotoZUR({ bottomTabs: { currentTabIndex: TabBarItemIndex.ZUR_PREDICT } }, day);
  },
};
