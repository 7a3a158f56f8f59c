/*
 * Puts together the main shop's account tab, from the greeting down to signing out. One wrapped
 * navigator is shared by the sections that navigate, by the cover wrapper and by the listeners of
 * the effect. Those listeners track a page view when the screen appears and scroll to the top on
 * request. The sections read what they need from the store themselves, so the screen passes no
 * customer data down.
 */
import { useEffect, useMemo, useRef } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { ScrollView, type ScrollViewHandle } from "../../kit/ScrollView";
import { EventEmitter } from "../../links/EventEmitter";
import { Marketplace } from "../../marketplace/Marketplace";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import { Loyalty } from "../../membership/Loyalty";
import { oneAtATime } from "../../navigation/oneAtATime";
import { StillWhileCovered } from "../../navigation/StillWhileCovered";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import type { AppState } from "../../store/AppState";
import { AccountBanners } from "./AccountBanners";
import { accountOptions } from "./AccountPage";
import { AppUpdateBanner } from "./AppUpdateBanner";
import { ContactMenu } from "./ContactMenu";
import { Greeting } from "./Greeting";
import { HeaderRow } from "./HeaderRow";
import { MyAccountMenu } from "./MyAccountMenu";
import { SettingsMenu } from "./SettingsMenu";
import { SignOut } from "./SignOut";
import { styles } from "./styles";

/** The main shop's account tab: who the customer is, and the way to everything that is theirs. */
export const AccountScreen: ScreenComponent = (props: ScreenProps) => {
  // Memoised because the effect below depends on it: a new wrapper on each render would remove and
  // add the listeners every time.
  const navigator = useMemo(() => oneAtATime(props.navigator), [props.navigator]);
  // The store itself and not a selector, since the profile's completeness is needed only at the
  // moment of appearing. This way the listener reads the latest value, and a change does not
  // render the whole screen again.
  const store = useStore<AppState>();
  const page = useRef<ScrollViewHandle>(null);

  useEffect(() => {
    const subscriptions = [
      navigator.onAppear(() => {
        // Other marketplaces send no page view from here.
        if (!Marketplace.isZarn()) return;
        const completeness = store.getState().customer.profileCompletionPercentage;
        const profile_banner = completeness === 100;
        AnalyticsZAT.trackPage("account", { curl: "/account", profile_banner, completeness });
      }),
      EventEmitter.onScrollToTop(() => {
        // The ref is empty until the scroll view is mounted, hence the optional steps.
        if (navigator.screenIsCurrentlyVisible()) page.current?.scrollViewRef?.scrollTo({ y: 0 });
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigator, store]);

  return (
    <StillWhileCovered navigator={navigator}>
      <ScrollView ref={page} style={styles.screen} contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Greeting navigator={navigator} />
          <HeaderRow navigator={navigator} />
        </View>
        <AppUpdateBanner />
        <AccountBanners navigator={navigator} />
        <Loyalty navigator={navigator} />
        <MyAccountMenu navigator={navigator} />
        <SettingsMenu navigator={navigator} />
        <ContactMenu navigator={navigator} />
        <SignOut />
      </ScrollView>
    </StillWhileCovered>
  );
};

AccountScreen.options = accountOptions(TabBarItemIndex.MY_ACCOUNT);
