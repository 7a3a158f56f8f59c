/*
 * Draws the content page for the path "/" together with the cart indicator and the tab buttons. It
 * keeps no state of its own and starts no chores, so it can stand alone or be the last step of
 * `HomeScreen`.
 */
import { View } from "react-native";
import { DynamicLoaderScreen, type DynamicLoaderScreenProps } from "../../cms/DynamicLoaderScreen";
import { ExperienceUtil } from "../../marketplace/ExperienceUtil";
import { BottomTabsCartIndicator } from "../../navigation/BottomTabsCartIndicator";
import { coveredStatusBar } from "../../navigation/coveredStatusBar";
import { DynamicTabButtons } from "../../navigation/DynamicTabButtons";
import type { ScreenComponent } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";

/** A marketplace's own page; by itself the home of those that do nothing else at their start. */
export const HomePage: ScreenComponent = (props: DynamicLoaderScreenProps) => {
  const isExpandable = useAppSelector(({ whoami }) =>
    ExperienceUtil.isCurrentExperienceExpandable(whoami.data),
  );
  // The fixed props follow the spread, so a caller can't override them; others, such as
  // `takeAhead`, pass through to the loader screen.
  return (
    <View style={styles.screen}>
      <BottomTabsCartIndicator />
      <DynamicTabButtons />
      <DynamicLoaderScreen {...props} isHomeScreen unstructured="/" isExpandableSwitcher={isExpandable} />
    </View>
  );
};

HomePage.options = () => ({
  topBar: { visible: false, height: 0 },
  ...coveredStatusBar(),
});

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: "$whiteColor" } });
