/*
 * Draws the marketplaces as a single row of names that scrolls once there are too many to share
 * the width. The sizes are worked out first, from the screen width, the platform and whether a tab
 * is given. The same numbers then go to useEntryInView, whose result is spread on the ScrollView,
 * and to the buttons' styles, so the two must agree. The active entry gets its own colours and
 * can't be pressed; another one goes straight to openExperience.
 */
import { useContext, useMemo } from "react";
import { I18nManager, Platform, ScrollView, View } from "react-native";
import { platform } from "../../../platform";
import { HapticsView } from "../../kit/HapticsView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { ExperienceUtil } from "../../marketplace/ExperienceUtil";
import { Marketplace } from "../../marketplace/Marketplace";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { ExperienceSwitcher as sizes } from "../constants";
import { isActiveExperience, openExperience } from "../experience";
import { useEntryInView } from "../useEntryInView";
import { GAP, INSET, styles } from "./styles";

/**
 * White with no opacity, not the keyword transparent, which is black with no opacity and can tint
 * a fade grey.
 */
const transparent = "rgba(255, 255, 255, 0)";

/** Lets the row fade out at its ends. */
function EdgeShadow({ isAtEnd = false, offset = 0 }) {
  // The gradient runs from left to right in both directions of writing, so the colours are swapped
  // by hand. For the start edge isAtEnd is false: left to right, false === false puts white on the
  // left; right to left, false === true fails and white comes on the right, where the start then
  // is.
  const { Gradient } = platform.views;
  const white = ThemeManager.colors.whiteColor();
  return (
    <Gradient
      colors={isAtEnd === I18nManager.isRTL ? [white, transparent] : [transparent, white]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.edgeShadow, isAtEnd ? { end: offset } : { start: offset }]}
    />
  );
}

interface Props {
  /** The tab that the top bar belongs to. A screen that heads no tab has a back button beside the row. */
  tab?: number;
}

/** The marketplaces by name, in the title of a top bar. */
export function ExperienceSwitcherCompact({ tab }: Props) {
  const context = useContext(Marketplace.context);
  const whoami = useAppSelector((state) => state.whoami.data);
  const entries = useMemo(() => ExperienceUtil.getAvailableExperiencesConfig(whoami), [whoami]);
  const screenWidth = ThemeManager.metrics.screenWidth();
  const isLargeScreen = screenWidth > sizes.SMALL_SCREEN_WIDTH_THRESHOLD;
  const isScrolling = entries.length > sizes.MAX_NON_SCROLLABLE_MARKETPLACES;
  const isBesideBack = tab === undefined;
  // On Android the title is as wide as the screen and begins after the back button.
  const hidden = isBesideBack && Platform.OS === "android" ? 63 : 0;
  // On a screen 390 wide the row gets 366 under a tab. Beside a back button it gets 303 on iOS,
  // and on Android all 390, of which 327 can be seen. The empty view after the buttons is as wide
  // as the hidden 63, so the last button can still be scrolled fully into view.
  const width = isBesideBack ? screenWidth - (Platform.OS === "ios" ? 87 : 0) : screenWidth - 24;

  // This is -1 if no entry is active.
  const active = entries.findIndex((entry) => isActiveExperience(entry, context));
  const buttonWidth = isLargeScreen ? 80 : 70;
  // These must match the layout below: with buttons of 80, the entry at index 3 begins at 16 + 3 *
  // (80 + 6) = 274. A row that doesn't scroll passes a count of 0.
  const inView = useEntryInView(active, {
    width: width - hidden,
    inset: INSET,
    entry: buttonWidth,
    gap: GAP,
    count: isScrolling ? entries.length : 0,
  });

  // Without scrolling the content is given the row's own width, because flex: 1 on the buttons
  // needs a bounded width to divide.
  return (
    <HapticsView style={{ width }}>
      <ScrollView
        {...inView}
        horizontal
        scrollEnabled={isScrolling}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.row, !isScrolling && { width }]}
      >
        {entries.map((entry, index) => {
          const isActive = isActiveExperience(entry, context);
          const { key, name, code, bkgColorCode, textColorCode } = entry;
          return (
            <Touchable
              key={key}
              testID={`switcher_button_${isActive ? "active_" : ""}${code}`}
              accessibilityLabel={name}
              accessibilityState={{ selected: isActive }}
              disabled={isActive}
              onPress={() => void openExperience(entry)}
              style={[
                styles.touchArea,
                isScrolling ? { width: buttonWidth } : styles.sharing,
                index < entries.length - 1 && styles.gap,
              ]}
            >
              <View style={[styles.button, isActive && { backgroundColor: bkgColorCode }]}>
                <Text
                  numberOfLines={1}
                  style={[
                    styles.title,
                    { fontSize: isLargeScreen ? 14 : 12 },
                    isActive && { color: textColorCode },
                  ]}
                >
                  {name}
                </Text>
              </View>
            </Touchable>
          );
        })}
        <View style={{ width: hidden }} />
      </ScrollView>
      {isScrolling && <EdgeShadow />}
      {isScrolling && <EdgeShadow isAtEnd offset={hidden} />}
    </HapticsView>
  );
}
