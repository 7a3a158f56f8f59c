/*
 * Registers the game's screens twice: for the type checker, by adding their parameters to the
 * shared ScreenParams, and for run time, in the screens map. A screen needs an entry under the
 * same name in both. Each map entry holds a function that imports the screen's module when it is
 * called, so listing a screen doesn't load it. The props are imported as types only, which vanish
 * when compiled and so don't pull the modules in early.
 */
import { TabBarItemIndex } from "../marketplace/TabBarItemIndex";
import { HeaderTypes } from "../navigation/HeaderTypes";
import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { ZURPlayerScreenProps } from "./watch/ZURPlayerScreen";
import type { ZURVideosCategoryScreenProps } from "./watch/ZURVideosCategoryScreen";
import type { ZURErrorScreenProps } from "./ZURErrorScreen";
import type { ZURFavoriteTeamConfirmationScreenProps } from "./ZURFavoriteTeamConfirmationScreen";
import type { ZURFavoriteTeamScreenProps } from "./ZURFavoriteTeamScreen";
import type { ZURGameScreenProps } from "./ZURGameScreen";
import type { ZURLevelUpScreenProps } from "./ZURLevelUpScreen";
import type { ZURPhoneVerificationScreenProps } from "./ZURPhoneVerificationScreen";
import type { ZURShareScreenProps } from "./ZURShareScreen";
import type { ZURStaticScreenProps } from "./ZURStaticScreen";

/**
 * This merges into the interface that the navigation module declares and doesn't replace it. It
 * has no effect at run time. The path must lead to that module, or the names would land elsewhere.
 */
declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    /**
     * Plain object marks a screen for which no particular parameters are declared.
     */
    ZUREmptyScreen: object;
    /**
     * The parameters are derived from the component's own props, so a change to those reaches the
     * callers' types without an edit here.
     */
    ZURErrorScreen: ParamsOf<ZURErrorScreenProps>;
    ZURFavoriteTeamConfirmationScreen: ParamsOf<ZURFavoriteTeamConfirmationScreenProps>;
    /**
     * useInvitations opens this screen as "zarn.ZURFavoriteTeamScreen"; the keys here and in the
     * map go without that prefix.
     */
    ZURFavoriteTeamScreen: ParamsOf<ZURFavoriteTeamScreenProps>;
    ZURGameScreen: ParamsOf<ZURGameScreenProps>;
    ZURHomeScreen: object;
    ZURHowToPlayScreen: object;
    ZURIntroScreen: object;
    ZURLevelUpScreen: ParamsOf<ZURLevelUpScreenProps>;
    ZURPhoneVerificationScreen: ParamsOf<ZURPhoneVerificationScreenProps>;
    ZURRewardsScreen: object;
    ZURShareScreen: ParamsOf<ZURShareScreenProps>;
    ZURStaticScreen: ParamsOf<ZURStaticScreenProps>;
    /**
     * From here on the modules lie in the watch and fixtures folders, those of the entries above
     * in the game's own.
     */
    ZURAccountScreen: object;
    ZURLeaderboardScreen: object;
    ZURPlayerScreen: ParamsOf<ZURPlayerScreenProps>;
    ZURScheduleScreen: object;
    ZURVideosCategoryScreen: ParamsOf<ZURVideosCategoryScreenProps>;
    ZURWatchScreen: object;
  }
}

/**
 * Most tabs are named like their screens, but ZURGameScreen goes under ZUR_PREDICT and
 * ZUREmptyScreen under DYNAMIC. An entry without a tabIndex names no tab.
 */
const { DYNAMIC, ZUR_HOME, ZUR_WATCH, ZUR_SCHEDULE, ZUR_LEADERBOARD, ZUR_PREDICT } = TabBarItemIndex;

/** All but the shop's tab draw their headers themselves. */
export const screens: Screens = {
  ZUREmptyScreen: { load: () => import("./ZUREmptyScreen"), header: HeaderTypes.EMPTY, tabIndex: DYNAMIC },
  ZURErrorScreen: { load: () => import("./ZURErrorScreen") },
  ZURFavoriteTeamConfirmationScreen: { load: () => import("./ZURFavoriteTeamConfirmationScreen") },
  ZURFavoriteTeamScreen: { load: () => import("./ZURFavoriteTeamScreen") },
  ZURGameScreen: { load: () => import("./ZURGameScreen"), tabIndex: ZUR_PREDICT },
  ZURHomeScreen: { load: () => import("./ZURHomeScreen"), tabIndex: ZUR_HOME },
  ZURHowToPlayScreen: { load: () => import("./ZURHowToPlayScreen") },
  ZURIntroScreen: { load: () => import("./ZURIntroScreen") },
  ZURLevelUpScreen: { load: () => import("./ZURLevelUpScreen") },
  ZURPhoneVerificationScreen: { load: () => import("./ZURPhoneVerificationScreen") },
  ZURRewardsScreen: { load: () => import("./ZURRewardsScreen") },
  ZURShareScreen: { load: () => import("./ZURShareScreen") },
  ZURAccountScreen: { load: () => import("./watch/ZURAccountScreen") },
  ZURLeaderboardScreen: { load: () => import("./fixtures/ZURLeaderboardScreen"), tabIndex: ZUR_LEADERBOARD },
  ZURPlayerScreen: { load: () => import("./watch/ZURPlayerScreen") },
  ZURScheduleScreen: { load: () => import("./fixtures/ZURScheduleScreen"), tabIndex: ZUR_SCHEDULE },
  ZURVideosCategoryScreen: { load: () => import("./watch/ZURVideosCategoryScreen") },
  ZURWatchScreen: { load: () => import("./watch/ZURWatchScreen"), tabIndex: ZUR_WATCH },
  ZURStaticScreen: { load: () => import("./ZURStaticScreen") },
};
