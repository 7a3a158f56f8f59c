import type { ParamsOf } from "../navigation/ScreenParams";
import type { Screens } from "../navigation/screens";
import type { HeaderNudgesScreenProps } from "./HeaderNudgesScreen";

declare module "../navigation/ScreenParams" {
  interface ScreenParams {
    ExperienceSwitcher: object;
    MoneyExperienceSwitcher: object;
    HTExperienceSwitcher: object;
    HeaderNudgesScreen: ParamsOf<HeaderNudgesScreenProps>;
  }
}

const load = () => import("./ExperienceSwitcherCompact");

/** The switcher as the title of top bars, each in its marketplace's context, and the nudge to try another. */
export const screens: Screens = {
  ExperienceSwitcher: { load },
  MoneyExperienceSwitcher: { load, marketplace: "money" },
  HTExperienceSwitcher: { load, marketplace: "rerududire" },
  HeaderNudgesScreen: { load: () => import("./HeaderNudgesScreen") },
};
