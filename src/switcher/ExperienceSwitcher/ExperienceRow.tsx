/*
 * Lays out the marketplace buttons in a row that grows and shrinks with isExpanded. The number of
 * entries and their subtexts settle the shape, and the number also settles whether the row scrolls
 * or shares out its width. One animated value drives both the row's height and the buttons within
 * it, so the two can't drift apart.
 */
import { memo, useContext } from "react";
import { Animated, ScrollView, type StyleProp, type TextStyle, type ViewStyle } from "react-native";
import { HapticsView } from "../../kit/HapticsView";
import { useExpansion } from "../../kit/useExpansion";
import type { SwitcherEntry } from "../../marketplace/ExperienceUtil";
import { Marketplace } from "../../marketplace/Marketplace";
import { ThemeManager } from "../../theme/ThemeManager";
import { ExperienceSwitcher as sizes } from "../constants";
import { isActiveExperience } from "../experience";
import { useEntryInView } from "../useEntryInView";
import { ExperienceButton } from "./ExperienceButton";
import { GAP, styles, TOUCH_MARGIN } from "./styles";

interface Props {
  entries: readonly SwitcherEntry[];
  isExpanded: boolean;
  isWhite?: boolean;
  /** That of the screen when absent. */
  width?: number;
  /** The marketplace to bring into view, where the row is longer than the screen; else the active one. */
  shownKey?: string;
  /**
   * Asked for each entry on each render. Returning the same object for the same entry lets the
   * memoised button skip a render.
   */
  buttonStyle?: (entry: SwitcherEntry) => StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress: (entry: SwitcherEntry) => void;
}

/**
 * Height of the collapsed buttons, whatever their shape.
 */
const COLLAPSED = 34;

/** Heights of the expanded buttons, and how far their titles move down from the middle. */
function getShape(entries: readonly SwitcherEntry[]) {
  // Up to two buttons are wide enough for a picture beside the texts, where the title doesn't
  // move.
  if (entries.length <= 2) return { isColumn: false, height: 56, titleShift: 0 };
  // A single subtext makes the whole row 88 high, as the buttons share one height. The title then
  // moves down less, 9 and not 20, to leave room below it.
  return entries.some(({ subtext }) => subtext)
    ? { isColumn: true, height: 88, titleShift: 9 }
    : { isColumn: true, height: 68, titleShift: 20 };
}

export const ExperienceRow = memo(function ExperienceRow(props: Props) {
  const { entries, isExpanded, isWhite = false, shownKey, buttonStyle, textStyle, onPress } = props;
  // The marketplace of the surrounding screens, which may differ from the selected one.
  const context = useContext(Marketplace.context);
  const expansion = useExpansion(isExpanded);
  const screenWidth = ThemeManager.metrics.screenWidth();
  // The row may be narrower than the screen, but isLargeScreen below still goes by the screen.
  const { width = screenWidth } = props;
  const { isColumn, height, titleShift } = getShape(entries);
  // A scrolling row gives each button a fifth of the width, 75 of 375. Otherwise the content is as
  // wide as the row and the buttons divide it.
  const isScrolling = entries.length > sizes.MAX_NON_SCROLLABLE_MARKETPLACES;
  // Gives -1 when nothing matches, be it an unknown shownKey or no active entry.
  const shown = entries.findIndex((entry) =>
    shownKey === undefined ? isActiveExperience(entry, context) : entry.key === shownKey,
  );
  // The entry size has to agree with the width given to the buttons below, or the wrong place is
  // scrolled to. A count of 0 stands for a row that doesn't scroll.
  const inView = useEntryInView(shown, {
    width,
    inset: ThemeManager.metrics.edgeSpacing(),
    entry: width / 5,
    gap: GAP,
    count: isScrolling ? entries.length : 0,
  });

  // The touch margin is added above and below at both ends: three entries without subtexts go from
  // 34 to 68, plus twice TOUCH_MARGIN.
  return (
    <Animated.View
      style={{
        height: expansion.interpolate({
          inputRange: [0, 1],
          outputRange: [COLLAPSED + 2 * TOUCH_MARGIN, height + 2 * TOUCH_MARGIN],
        }),
      }}
    >
      <HapticsView style={styles.sharing}>
        <ScrollView
          {...inView}
          horizontal
          scrollEnabled={isScrolling}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[styles.entries, !isScrolling && { width }]}
        >
          {entries.map((entry, index) => (
            <ExperienceButton
              key={entry.key}
              entry={entry}
              isActive={isActiveExperience(entry, context)}
              isLast={index === entries.length - 1}
              width={isScrolling ? width / 5 : undefined}
              isColumn={isColumn}
              isLargeScreen={screenWidth > sizes.SMALL_SCREEN_WIDTH_THRESHOLD}
              isWhite={isWhite}
              titleShift={titleShift}
              expansion={expansion}
              buttonStyle={buttonStyle?.(entry)}
              textStyle={textStyle}
              onPress={onPress}
            />
          ))}
        </ScrollView>
      </HapticsView>
    </Animated.View>
  );
});
