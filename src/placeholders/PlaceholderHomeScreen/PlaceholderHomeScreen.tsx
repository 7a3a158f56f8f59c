/*
 * Fills a marketplace's home with the experience switcher on top and a coming-soon notice in the
 * space below. Whether the switcher is expanded follows from the account data in the store, and
 * the navigator is passed on to it.
 */
import { View } from "react-native";
import { ExperienceUtil } from "../../marketplace/ExperienceUtil";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import { coveredStatusBar } from "../../navigation/coveredStatusBar";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { ExperienceSwitcher } from "../../switcher/ExperienceSwitcher";
import { ThemeManager } from "../../theme/ThemeManager";
import { ComingSoon } from "../PlaceholderScreen/ComingSoon";
import { styles } from "../PlaceholderScreen/styles";

/** The way to the other marketplaces stands on every home, also where there is nothing else yet. */
export const PlaceholderHomeScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  // The selector reads whoami from the store, so the switcher follows when other account data
  // gives another answer.
  const isExpandable = useAppSelector(({ whoami }) =>
    ExperienceUtil.isCurrentExperienceExpandable(whoami.data),
  );
  return (
    <View style={styles.screen}>
      <ExperienceSwitcher
        isHomeScreen
        isActiveScreen
        expandedSwitcher={isExpandable}
        tab={TabBarItemIndex.HOME}
        navigator={navigator}
        style={{ marginTop: ThemeManager.metrics.homeSwitcherTopOffset(true) }}
      />
      <View style={styles.content}>
        <ComingSoon area="home" message="placeholder_home_message" />
      </View>
    </View>
  );
};

// Hiding the bar and giving it no height leaves the top to the switcher. The status bar's options
// are spread last, so they win wherever both set the same key.
PlaceholderHomeScreen.options = () => ({
  topBar: { visible: false, height: 0 },
  ...coveredStatusBar(),
});
