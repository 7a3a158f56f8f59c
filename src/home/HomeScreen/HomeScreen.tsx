/*
 * Runs the home tab: it starts the home's chores, listens for as long as it is mounted, and
 * chooses what to draw. In daily and grocery a required update comes first, then the cart's state
 * decides between a blank view, a loader, a retry and the page. Elsewhere the page is drawn
 * whatever the cart's state. The cart also feeds the page, with extra sections from the store and
 * with `takePage`. The `home` object is the context that the hooks and chores share.
 */
import { useEffect, useMemo, useRef } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";
import { FoodHomeOverlaysQueue } from "../../../marketplaces/food/FoodHomeOverlaysQueue";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { NavigationUtil } from "../../analytics/NavigationUtil";
import type { CmsSection } from "../../cms/CmsPage";
import { lazyModule } from "../../cms/lazyModule";
import { StaticPageUtil } from "../../cms/StaticPageUtil";
import { EmptyView } from "../../kit/EmptyView";
import { Loader } from "../../kit/Loader";
import { ExperienceUtil } from "../../marketplace/ExperienceUtil";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import type { AppState } from "../../store/AppState";
import { ScreenState } from "../../store/states";
import { ExperienceSwitcher } from "../../switcher/ExperienceSwitcher";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { HomePage } from "../HomePage";
import { startUp } from "../startUp";
import { useDeferredLink } from "../useDeferredLink";
import { useForeground } from "../useForeground";
import { useHomeCart } from "../useHomeCart";
import { watchGameTab } from "../watchGameTab";

const DailyUpdateRequiredView = lazyModule(
  async () =>
    (await import("../../../marketplaces/daily/notices/DailyUpdateRequiredView")).DailyUpdateRequiredView,
);

export interface HomeScreenProps extends ScreenProps {
  /** The customer has just chosen this marketplace: no invitation into another one now. */
  skipHeaderNudge?: boolean;
}

/** The cart's answer may bring sections for the home. */
const getCartSections = ({ cart }: AppState): CmsSection[] =>
  present(cart.cms?.data).filter(({ position }) => position === StaticPageUtil.cmsPosition.PAGE_HOME);

/** Every answer brings them anew; the page is drawn again only for other ones. */
const areSame = (one: CmsSection[], other: CmsSection[]) => JSON.stringify(one) === JSON.stringify(other);

/** The first tab of the main shop, of food and of daily. */
export const HomeScreen: ScreenComponent = (props: HomeScreenProps) => {
  const { navigator, screenTabIndex, componentId, skipHeaderNudge } = props;
  const store = useStore<AppState>();
  // Memoized because the effect below depends on its identity: a new object on each render would
  // remove the listeners, flush the overlay queue and run `startUp` again.
  const home = useMemo(() => ({ navigator, store }), [navigator, store]);
  // `useRef` keeps the value of the first render, so a later change of the prop neither counts nor
  // restarts the effect.
  const skipNudge = useRef(skipHeaderNudge);
  const cart = useHomeCart(home);
  useDeferredLink(useForeground(home));

  useEffect(() => {
    startUp(home, skipNudge.current);
    const subscriptions = [
      home.navigator.onAppear(() => {
        // The marketplace is asked at each appearance, not once at mounting.
        if (Marketplace.isZarn()) AnalyticsZAT.trackPage("home", { curl: "/" });
      }),
      NavigationUtil.registerModalListeners(),
      watchGameTab(home),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      FoodHomeOverlaysQueue.flush();
      // What was shown, or waited for this home, goes with it.
      FoodHomeOverlaysQueue.runNext();
    };
  }, [home]);

  const isExpandable = useAppSelector(({ whoami }) =>
    ExperienceUtil.isCurrentExperienceExpandable(whoami.data),
  );
  const isUpdateRequired = useAppSelector(({ settings }) => settings.updateRequired);
  // `filter` returns a new array on each run, so compared by reference the sections would seem to
  // change with every dispatch. `areSame` compares their content instead.
  const extraCmsData = useAppSelector(getCartSections, areSame);

  if (Marketplace.isDaily() || Marketplace.isGrocery()) {
    if (isUpdateRequired) return <DailyUpdateRequiredView isExpandableSwitcher={isExpandable} />;
    if (cart.screenState === ScreenState.DEFAULT) return <View />;
    // Any state left here except LOADING ends in the `EmptyView`, whose button calls `cart.load`
    // again.
    if (cart.screenState !== ScreenState.SUCCESS) {
      return (
        <View style={styles.screen}>
          <ExperienceSwitcher
            isHomeScreen
            navigator={navigator}
            expandedSwitcher={isExpandable}
            style={{ marginTop: ThemeManager.metrics.homeSwitcherTopOffset(true) }}
          />
          {cart.screenState === ScreenState.LOADING ? (
            <Loader style={styles.loader} />
          ) : (
            <EmptyView message={cart.message} buttonAction={cart.load} />
          )}
        </View>
      );
    }
  }
  // The props are named one by one because `HomePage` spreads what it gets into the loader screen;
  // `skipHeaderNudge` stays behind here.
  return (
    <HomePage
      componentId={componentId}
      navigator={navigator}
      screenTabIndex={screenTabIndex}
      extraCmsData={extraCmsData}
      takeAhead={cart.takePage}
      shouldRenderExperienceSwitch
    />
  );
};

// Shared, so the bars look the same whether `HomePage` stands alone or is drawn in here.
HomeScreen.options = HomePage.options;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$whiteColor" },
  loader: { flex: 1 },
});
