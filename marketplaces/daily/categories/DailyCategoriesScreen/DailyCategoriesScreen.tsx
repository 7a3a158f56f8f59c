/*
 * Puts off a server-made page until its tab first appears. An empty view stands in until the
 * navigator reports the appearance; from then on DynamicLoaderScreen takes over with the same
 * navigator and tab.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { DynamicLoaderScreen } from "../../../../src/cms/DynamicLoaderScreen";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { TabBarItemIndex } from "../../../../src/marketplace/TabBarItemIndex";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";

/** All aisles of the grocer, on a page of the server's that loads when the tab is first opened. */
export const DailyCategoriesScreen: ScreenComponent = ({
  navigator,
  componentId,
  screenTabIndex,
}: ScreenProps) => {
  // Never goes back to false, so leaving the tab and returning keeps the page mounted.
  const [firstAppearDone, setFirstAppearDone] = useState(false);
  // Later appearances set true again, which changes nothing; the subscription ends with the
  // screen.
  useEffect(() => {
    const subscription = navigator.onAppear(() => setFirstAppearDone(true));
    return () => subscription.remove();
  }, [navigator]);

  // Comes after the hooks, which have to run in the same order on each drawing.
  if (!firstAppearDone) return <View />;
  return (
    <DynamicLoaderScreen
      componentId={componentId}
      unstructured={Marketplace.isGrocery() ? "/page/categories_app_mobile_ae" : "/categories"}
      isTabRoot
      isCategoriesScreen
      navigator={navigator}
      screenTabIndex={screenTabIndex}
    />
  );
};

// The title is a component given by its registered name, and `tab` tells it where it stands.
DailyCategoriesScreen.options = () => ({
  topBar: {
    title: {
      component: {
        name: "zarn.ExperienceSwitcher",
        alignment: "center",
        passProps: { tab: TabBarItemIndex.CATEGORIES },
      },
    },
  },
});
