/*
 * Puts together the marketplace's start screen: the switcher on top, the distance warning, the
 * modules found by a search for stores, and the banners for the cart and active orders. Two flags
 * live here because siblings share them: the list reports when the switcher's bar should hide, the
 * tooltip reports whether it is shown, and the switcher reads both. The basket hook's members are
 * spread into the list, so that its cards can use them.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { tellThatHomeIsShown } from "../../../../src/home/homeShown";
import { TabBarItemIndex } from "../../../../src/marketplace/TabBarItemIndex";
import { coveredStatusBar } from "../../../../src/navigation/coveredStatusBar";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { ExperienceSwitcher } from "../../../../src/switcher/ExperienceSwitcher";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { HTCartAndActiveOrdersBanners } from "../../basket/HTCartAndActiveOrdersBanners";
import { useHTBasket } from "../../basket/useHTBasket";
import { useHTContentSearchPaginated } from "../../catalog/useHTContentSearchPaginated";
import { HTLoader } from "../../kit/HTLoader";
import { HTColors } from "../../theme/tokens";
import { HTFarAwayTooltip } from "../HTFarAwayTooltip";
import { HTModuleWrapper } from "../HTModuleWrapper";
import { NothingHere } from "../NothingHere";

/** The first tab: the stores that deliver to the customer's door, and what is on its way from them. */
export const HTLandingScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const [isBarHidden, setBarHidden] = useState(false);
  const [isWarningShown, setWarningShown] = useState(false);
  const { data, isLoading, error, loadMore, reload } = useHTContentSearchPaginated(
    { type: "store" },
    navigator,
  );
  // Its `isLoading` is an object with a flag for each action and travels with the spread below.
  // That of the search is a plain boolean and goes separately, as `isDataLoading`.
  const basket = useHTBasket({ storeCode: "", navigator });
  // Looks only at the flag, so a search that ended in an error counts as shown too. Each later
  // load that sets and clears the flag tells it again.
  useEffect(() => {
    if (!isLoading) tellThatHomeIsShown();
  }, [isLoading]);

  // Comes after all the hooks, whose order must not change. While a reorder runs, the loader takes
  // the place of the whole tree, so everything below mounts anew afterwards; the two flags above
  // survive.
  if (basket.isLoading.reorder) return <HTLoader />;
  // The warning keeps the switcher's bottom bar in place: with the bar reported hidden and the
  // warning shown, `!true && true` is false, so the bar stays. `expandedSwitcher` ignores the
  // warning and follows the list alone.
  return (
    <View style={styles.screen}>
      <ExperienceSwitcher
        tab={TabBarItemIndex.HOME}
        expandedSwitcher={!isBarHidden}
        style={styles.switcher}
        navigator={navigator}
        isHomeScreen
        isExpandableSwitcher
        isActiveScreen
        isSwitcherBottomBarHidden={!isWarningShown && isBarHidden}
      />
      <HTFarAwayTooltip navigator={navigator} setBannerVisibility={setWarningShown} />
      <HTModuleWrapper
        {...basket}
        modules={data}
        navigator={navigator}
        showHeaders
        loadMore={loadMore}
        onReload={reload}
        isDataLoading={isLoading}
        onSwitcherBottomBarHidden={setBarHidden}
        emptyView={<NothingHere error={error} onRetry={reload} />}
      />
      <HTCartAndActiveOrdersBanners navigator={navigator} />
    </View>
  );
};

// Sits on the component itself, so the options can be read without rendering the screen.
HTLandingScreen.options = () => ({ topBar: { visible: false, height: 0 }, ...coveredStatusBar() });

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "stretch", backgroundColor: HTColors.pageBackground },
  switcher: { marginTop: "$homeSwitcherTopOffset" },
});
