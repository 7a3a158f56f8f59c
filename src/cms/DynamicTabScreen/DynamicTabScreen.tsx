/*
 * Puts a DynamicLoaderScreen on the path chosen for this tab. An empty View holds the place until
 * the navigator first tells of an appearance; after that hasAppeared stays true, so the page is
 * not taken down when the customer goes to another tab. Each appearance is tracked with the link
 * of that moment.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { type DynamicTabInfo, getDynamicTabInfo } from "../../marketplace/getDynamicTabInfo";
import { Marketplace } from "../../marketplace/Marketplace";
import type { MarketplaceContext } from "../../marketplace/MarketplaceContext";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { DynamicLoaderScreen } from "../DynamicLoaderScreen";

export interface DynamicTabScreenProps extends ScreenProps {
  /** In place of the settings' own. */
  dynamicTab?: DynamicTabInfo;
  /** The instant marketplace has two such tabs. */
  isSecondary?: boolean;
}

/** The tab whose title, icon and page the server chooses. Its page loads when it is first opened. */
export const DynamicTabScreen: ScreenComponent = (props: DynamicTabScreenProps) => {
  const { navigator, screenTabIndex, componentId, isSecondary } = props;
  const chosen = useAppSelector(({ settings }) =>
    isSecondary ? settings.secondaryDynamicTab : settings.dynamicTab,
  );
  const { link_url } = getDynamicTabInfo(props.dynamicTab ?? chosen, isSecondary);
  const [hasAppeared, setHasAppeared] = useState(false);

  // An effect event sees the current link_url, so the subscription below needs renewing only when
  // the navigator changes.
  const appear = useEffectEvent(() => {
    setHasAppeared(true);
    AnalyticsZAT.trackPage("dynamic", { curl: link_url });
  });
  useEffect(() => {
    const subscription = navigator.onAppear(() => appear());
    return () => subscription.remove();
  }, [navigator]);

  if (!hasAppeared) return <View />;
  // usePage reads its path on the first render alone, so a new link_url must come as a new key to
  // be loaded.
  return (
    <DynamicLoaderScreen
      key={link_url}
      componentId={componentId}
      unstructured={link_url}
      isTabRoot
      navigator={navigator}
      screenTabIndex={screenTabIndex}
    />
  );
};

const tabOf = (isSecondary: boolean, context: MarketplaceContext): number => {
  const { DYNAMIC, FOOD_DYNAMIC, INSTANT_SECONDARY_DYNAMIC } = TabBarItemIndex;
  // Secondary wins over the marketplace; without it food has its own index and the others share
  // DYNAMIC.
  if (isSecondary) return INSTANT_SECONDARY_DYNAMIC;
  return context.isFood() ? FOOD_DYNAMIC : DYNAMIC;
};

DynamicTabScreen.options = ({ isSecondary }, context) => ({
  topBar: {
    title: {
      component: {
        name: Marketplace.getExperienceSwitcherCompNameFromContext(context),
        alignment: "center",
        passProps: { tab: tabOf(isSecondary === true, context) },
      },
    },
  },
});
