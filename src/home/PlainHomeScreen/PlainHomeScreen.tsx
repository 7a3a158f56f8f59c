/*
 * Draws a marketplace's content page for the path "/" with the cart indicator, and nothing more:
 * unlike `HomeScreen`, it runs no start-up, waits for no cart and adds no listeners of its own.
 */
import { View } from "react-native";
import { DynamicLoaderScreen } from "../../cms/DynamicLoaderScreen";
import { ExperienceUtil } from "../../marketplace/ExperienceUtil";
import { BottomTabsCartIndicator } from "../../navigation/BottomTabsCartIndicator";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";

/** A marketplace's page with nothing around it, until its own home is there. */
export const PlainHomeScreen: ScreenComponent = (props: ScreenProps) => {
  const isExpandable = useAppSelector(({ whoami }) =>
    ExperienceUtil.isCurrentExperienceExpandable(whoami.data),
  );
  return (
    <View style={styles.screen}>
      <BottomTabsCartIndicator />
      <DynamicLoaderScreen {...props} isHomeScreen unstructured="/" isExpandableSwitcher={isExpandable} />
    </View>
  );
};

// The hidden top bar takes no height and the status bar is transparent with the page drawn behind
// it, so the content begins at the very top edge.
PlainHomeScreen.options = () => ({
  topBar: { visible: false, height: 0 },
  statusBar: { style: "dark", drawBehind: true, backgroundColor: "transparent" },
});

const styles = StyleSheet.create({ screen: { flex: 1 } });
