/*
 * Lays a scrolling strip of tab buttons over the views and shows the view whose index is open.
 * `Tabs` keeps that index itself: a press goes through `pick`, which also tells the parent, while
 * `setActiveIndex` on the ref changes it without calling `onTabChange`. Buttons report their
 * places when they are laid out, and `show` uses these to bring the open tab to the middle. Views
 * and icons belong to tabs by index, so the lists must keep the same order.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { ThemeManager } from "../../theme/ThemeManager";
import type { ImageSource } from "../Image";
import { CustomTabButton } from "./CustomTabButton";
import { styles } from "./styles";
import { TabButton, type TabButtonProps } from "./TabButton";

/** A tab of a page that the server describes. */
export interface CustomTab {
  title?: string;
  iconUrl?: string;
  /** Lies over the button while the tab is open. */
  activeIconUrl?: string;
}

export interface TabsHandle {
  setActiveIndex(index: number): void;
}

export interface TabsProps {
  ref?: Ref<TabsHandle>;
  /** Titles, or with `customTabButtons` the server's records. */
  tabs: readonly (string | CustomTab)[];
  views: readonly ReactNode[];
  icons?: readonly ((() => ImageSource) | undefined)[];
  /**
   * Read on the first render only; to open another tab later, use the ref.
   */
  initialActiveTabIndex?: number;
  /** The customer has picked another tab. */
  onTabChange?: (index: number) => void;
  /** Takes the other views down instead of hiding them. */
  shouldRemoveInactive?: boolean;
  customTabButtons?: boolean;
  style?: StyleProp<ViewStyle>;
  slideStyle?: StyleProp<ViewStyle>;
  tabContainerStyle?: StyleProp<ViewStyle>;
  activeStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  customTabHeight?: number;
  customTabBorderHeight?: number;
}

/**
 * A record without a title gets an empty one, which is then its accessibility label too.
 */
const titleOf = (tab: string | CustomTab) => (typeof tab === "string" ? tab : (tab.title ?? ""));

/** A strip of tabs over one view for each. */
export function Tabs(props: TabsProps) {
  const {
    ref,
    tabs,
    views,
    icons,
    initialActiveTabIndex = 0,
    customTabButtons,
    shouldRemoveInactive,
  } = props;
  const { customTabHeight = 40, customTabBorderHeight = 3 } = props;
  // May point past the end when tabs leave, so the rest of the code uses `active`. With 4 picked
  // and three tabs left, index 2 is open; `picked` stays 4, so that tab opens again if it comes
  // back. With no tabs at all, `active` is 0.
  const [picked, setActive] = useState(initialActiveTabIndex);
  // The open tab may have left.
  const active = Math.min(picked, Math.max(0, tabs.length - 1));
  useImperativeHandle(ref, () => ({ setActiveIndex: setActive }), []);

  const strip = useRef<ScrollView>(null);
  // Where each tab lies in the strip, by index. A ref, because a new measurement may scroll the
  // strip but needs no new render.
  const places = useRef<{ x: number; width: number }[]>([]);
  // Scrolls until the middle of the tab is in the middle of the screen: on a screen 400 wide, a
  // tab at 300 that is 100 wide needs 300 + 50 - 200 = 150. For the first tabs this would be
  // negative, so it is held at 0. A tab that hasn't been measured yet is skipped.
  const show = (index: number, animated: boolean) => {
    const place = places.current[index];
    const middle = ThemeManager.metrics.screenWidth() / 2;
    if (place) strip.current?.scrollTo({ x: Math.max(0, place.x + place.width / 2 - middle), animated });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the strip moves when another tab opens
  useEffect(() => show(active, true), [active]);

  const pick = (index: number) => {
    // Pressing the open tab is no change, so the parent isn't told. The test is against `active`,
    // as `picked` may name a tab that has left.
    if (index === active) return;
    setActive(index);
    props.onTabChange?.(index);
  };

  return (
    <View style={styles.container}>
      <View style={[styles.strip, customTabButtons && styles.customStrip, props.style]}>
        {!customTabButtons && (
          <View
            style={[
              styles.baseline,
              { top: customTabHeight - customTabBorderHeight, height: customTabBorderHeight },
            ]}
          />
        )}
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.scroller}
          contentContainerStyle={styles.scrolled}
        >
          <View style={styles.tabs} accessibilityRole="tablist">
            {tabs.map((tab, index) => {
              const title = titleOf(tab);
              const button = {
                title,
                isActive: index === active,
                touchable: {
                  accessibilityRole: "tab",
                  accessibilityLabel: title,
                  "aria-selected": index === active,
                  onPress: () => pick(index),
                  onLayout: ({ nativeEvent }) => {
                    places.current[index] = nativeEvent.layout;
                    // The effect can run before the open tab has been measured and then does
                    // nothing, so the scrolling is made up for here. Without animation, the strip
                    // doesn't slide as the page opens.
                    if (index === active) show(index, false);
                  },
                },
              } satisfies TabButtonProps;
              // Both checks are needed: a plain title has no pictures to draw, and a record
              // without `customTabButtons` is shown as an ordinary tab by its title.
              return customTabButtons && typeof tab === "object" ? (
                <CustomTabButton key={index} {...button} tab={tab} />
              ) : (
                <TabButton
                  key={index}
                  {...button}
                  icon={icons?.[index]}
                  height={customTabHeight}
                  borderHeight={customTabBorderHeight}
                  style={[props.tabContainerStyle, index === active && props.activeStyle]}
                  textStyle={[props.textStyle, index === active && props.activeTextStyle]}
                />
              );
            })}
          </View>
        </ScrollView>
      </View>
      {views.map((view, index) =>
        index !== active && shouldRemoveInactive ? null : (
          <View key={index} style={[styles.slide, props.slideStyle, index !== active && styles.hidden]}>
            {view}
          </View>
        ),
      )}
    </View>
  );
}
