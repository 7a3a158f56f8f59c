import { useContext, useEffect } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";
import { ExperienceUtil } from "../../marketplace/ExperienceUtil";
import { Marketplace } from "../../marketplace/Marketplace";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import { BottomTabsCartIndicator } from "../../navigation/BottomTabsCartIndicator";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import type { AppState } from "../../store/AppState";
import { ExperienceSwitcher } from "../../switcher/ExperienceSwitcher";
import { HeaderNudgesUtil } from "../../switcher/HeaderNudgesUtil";
import { ThemeManager } from "../../theme/ThemeManager";
import { ComingSoon } from "../PlaceholderScreen/ComingSoon";
import { styles } from "../PlaceholderScreen/styles";

interface Props extends ScreenProps {
  skipHeaderNudge?: boolean;
}

/** The way to the other marketplaces stands on every home, also where there is nothing else yet. */
export const PlaceholderHomeScreen: ScreenComponent = ({ navigator, skipHeaderNudge }: Props) => {
  const context = useContext(Marketplace.context);
  const { getState } = useStore<AppState>();
  const isExpandable = useAppSelector(({ whoami }) =>
    ExperienceUtil.isCurrentExperienceExpandable(whoami.data),
  );
  useEffect(() => {
    if (skipHeaderNudge || !(context.isZarn() || context.isGrocery())) return;
    const timer = setTimeout(() => {
      if (navigator.screenIsCurrentlyVisible()) HeaderNudgesUtil.present(getState().whoami.data);
    }, 500);
    return () => clearTimeout(timer);
  }, [skipHeaderNudge, context, navigator, getState]);

  return (
    <View style={styles.screen}>
      {!context.isMoney() && <BottomTabsCartIndicator />}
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

PlaceholderHomeScreen.options = () => ({
  topBar: { visible: false, height: 0 },
  statusBar: { style: "dark", drawBehind: true, backgroundColor: "transparent" },
});
