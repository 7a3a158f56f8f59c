/*
 * Wraps the content of an account tab in a scroll view that can be sent back to its top, and
 * builds the options for the tab's top bar. The page listens for the scroll event while it is
 * mounted and moves the scroll view through a ref.
 */
import { type ReactNode, useEffect, useRef } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { ScrollView, type ScrollViewHandle, type ScrollViewProps } from "../../kit/ScrollView";
import { EventEmitter } from "../../links/EventEmitter";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { StillWhileCovered } from "../../navigation/StillWhileCovered";
import type { ScreenComponent } from "../../navigation/screens";

/**
 * Besides navigator and children, these props go on to ScrollView untouched.
 */
interface Props extends Pick<ScrollViewProps, "offsetHeader"> {
  navigator: ScreenNavigator;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The account tab of any marketplace. A second press on the tab leads back to its top. */
export function AccountPage({ navigator, children, ...look }: Props) {
  const page = useRef<ScrollViewHandle>(null);
  useEffect(() => {
    const subscription = EventEmitter.onScrollToTop(() => {
      // The event does not say which tab it is meant for, so a page that is out of sight has to
      // ignore it.
      if (navigator.screenIsCurrentlyVisible()) page.current?.scrollViewRef?.scrollTo({ x: 0, y: 0 });
    });
    // Without this, a page that is gone or has a new navigator would leave its old listener
    // behind.
    return () => subscription.remove();
  }, [navigator]);
  return (
    <StillWhileCovered navigator={navigator}>
      <ScrollView ref={page} {...look}>
        {children}
      </ScrollView>
    </StillWhileCovered>
  );
}

/** Its top bar has the way to the other marketplaces. */
export const accountOptions =
  (tab: number): NonNullable<ScreenComponent["options"]> =>
  () => ({
    topBar: {
      title: {
        component: { name: "zarn.ExperienceSwitcher", alignment: "center", passProps: { tab } },
      },
    },
  });
