/*
 * Shows a sideways list of short texts in rounded boxes that lead to links. Seen pills are
 * reported through the list's tracking, pressed ones just before the link is handled, and
 * `eventOf` gives both events the same fields. The place in the list is kept with the row's item,
 * which is also what `isFirstTime` is asked about.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import type { Frame } from "../../../src/cms/CmsPage";
import { ModuleHelper } from "../../../src/cms/ModuleHelper";
import { EmptyRow } from "../../../src/cms/ModuleWrapper";
import type { ModuleInputs } from "../../../src/cms/moduleTable";
import { isFirstTime } from "../../../src/cms/rowMemory";
import { useKeptPlace } from "../../../src/cms/useKeptPlace";
import { OptimizedFlatList } from "../../../src/kit/OptimizedFlatList";
import { OptimizedView } from "../../../src/kit/OptimizedView";
import { Text } from "../../../src/kit/Text";
import { Touchable } from "../../../src/kit/Touchable";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../src/theme/ThemeManager";

interface Pill {
  text?: string;
  /**
   * A pill without one is still drawn and its impression reported, but it cannot be pressed.
   */
  link?: string;
  /**
   * This and the two colours below replace those of the stylesheet one by one; a missing or empty
   * one leaves the default.
   */
  bgColor?: string;
  borderColor?: string;
  textColor?: string;
}

export interface WordPills extends Frame {
  pills?: readonly Pill[];
  /**
   * Space between neighbouring pills, 8 if left out. A 0 from the server is kept.
   */
  innerSpacing?: number;
}

/** What others look for, a press away. */
export function InstantWordPillModule(inputs: ModuleInputs) {
  const { navigator, canonicalUrl, isTrackable, isInScreenBounds } = inputs;
  const item: WordPills = inputs.item;
  const { pills = [], innerSpacing = 8, widgetCode } = item;
  const place = useKeptPlace(item);
  // Stands below `useKeptPlace`, since hooks must run in the same order when the pills are empty.
  if (pills.length === 0) return <EmptyRow />;
  // The pill is optional because `trackPill` looks it up by index; without one just the widget
  // code carries a value.
  const eventOf = (pill?: Pill) => ({ wc: widgetCode, pt: pill?.text, url: pill?.link });
  const trackPill = (isSeen: boolean, index: number) => {
    // `isFirstTime` is asked last, so that a pill out of sight or not yet trackable keeps its one
    // report.
    if (!isTrackable || !isSeen || !isFirstTime(item, `pill ${index}`)) return;
    AnalyticsZAT.track("word_pill_impression", eventOf(pills[index]));
  };
  const open = (pill: Pill) => {
    AnalyticsZAT.track("word_pill_click", eventOf(pill));
    // The link alone decides where this leads; the handler gets an empty item instead of the row.
    ModuleHelper.handlePress({ item: {}, linkUrl: pill.link, navigator, canonicalUrl });
  };
  // The outer margin of the first and last pill, in place of padding on the list. Three pills with
  // the default spacing start with edge, 8 and 8 and end with 0, 0 and edge. A single pill gets
  // the edge on both sides.
  const edge = ThemeManager.metrics.staticPagePadding();
  return (
    <OptimizedView isVisible={isInScreenBounds} height={44}>
      <OptimizedFlatList
        {...place}
        horizontal
        data={pills}
        showsHorizontalScrollIndicator={false}
        automaticallyAdjustContentInsets={false}
        initialVisibleItems={6}
        isTrackable={isTrackable}
        waitForInteraction
        onItemTrackingChange={trackPill}
        renderItem={({ item: pill, index }) => (
          <View
            style={{
              marginStart: index === 0 ? edge : innerSpacing,
              marginEnd: index === pills.length - 1 ? edge : 0,
            }}
          >
            <Touchable
              accessibilityLabel={pill.text}
              disabled={!pill.link}
              onPress={() => open(pill)}
              style={[
                styles.pill,
                pill.bgColor ? { backgroundColor: pill.bgColor } : null,
                pill.borderColor ? { borderColor: pill.borderColor } : null,
              ]}
            >
              <Text style={[styles.text, pill.textColor ? { color: pill.textColor } : null]}>
                {pill.text}
              </Text>
            </Touchable>
          </View>
        )}
      />
    </OptimizedView>
  );
}

/**
 * A radius of half the minimum height makes the ends round. The 40 stays within the 44 given to
 * the `OptimizedView` around the list.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 40,
    justifyContent: "center",
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: "#DBE0EC",
    backgroundColor: "$whiteColor",
  },
  text: { fontSize: 14, fontWeight: "600", color: "$blackColor" },
});
