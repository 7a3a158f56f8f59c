/*
 * Draws the courses of a menu as a strip of tabs with a fixed button in front that opens the full
 * list. The selected tab belongs to the parent: a press here and a choice in the list both go to
 * the same callback, and the new index has to come back as a prop. The only state kept here is
 * whether the strip has been scrolled, which gives the button its shadow.
 */
import { useState } from "react";
import { I18nManager, type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HorizontalScrollView } from "../../../../src/kit/HorizontalScrollView";
import { Image } from "../../../../src/kit/Image";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { FoodMenuCategoryData } from "../../FoodMenuData";
import { FoodHeightsUtil } from "../FoodHeightsUtil";

export interface FoodCategoryTabsProps {
  /**
   * Opens the overlay with the list of courses.
   */
  navigator: ScreenNavigator;
  categories: readonly FoodMenuCategoryData[];
  /**
   * A position in categories. One outside the list highlights no tab and gives the overlay no
   * selected code.
   */
  selectedIndex: number;
  /**
   * Handed on to the overlay as well, so it should work no matter which of the two calls it.
   */
  onSelectCategory: (category: FoodMenuCategoryData, index: number) => void;
}

/** How far a row has been scrolled from its first entry, in both directions of writing. */
function scrolledBy({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent): number {
  // From right to left the first entry lies at the far end of the content, so the offset is taken
  // from there. With content 900 wide in a window of 400, an offset of 500 gives 0, the start, and
  // an offset of 300 gives 200.
  return I18nManager.isRTL ? contentSize.width - layoutMeasurement.width - contentOffset.x : contentOffset.x;
}

/** The courses of a menu side by side, and a button that lists them all. */
export function FoodCategoryTabs(props: FoodCategoryTabsProps) {
  const { navigator, categories, selectedIndex, onSelectCategory } = props;
  // Changes only when scrolling crosses the threshold; setting the same value again on each scroll
  // event leaves the state as it is.
  const [isScrolled, setScrolled] = useState(false);
  // The overlay is told the code of the selected course and not its index. The optional access
  // covers an empty menu, where there is no course at that index.
  const openList = () =>
    void navigator.showOverlay({
      screen: "zarn.FoodMenuCategoriesTabsScreen",
      passProps: {
        categories,
        selectedCategoryCode: categories[selectedIndex]?.categoryCode,
        onSelectCategory,
      },
    });
  // extraData carries the selected index because the tabs depend on it while the data stays the
  // same; without it a list may keep the old highlight. Keys include the index so that repeated
  // codes don't clash. The threshold of 1 ignores fractions of a point and the negative offsets of
  // a bounce at the start.
  return (
    <View style={[styles.row, { height: FoodHeightsUtil.getCategoriesTabsHeight() }]}>
      <Touchable
        accessibilityLabel={I18n.t("food_menu_categories")}
        onPress={openList}
        style={[styles.menu, isScrolled && styles.raised]}
      >
        <Image source={ThemeManager.icons.foodHamburgerMenu()} style={styles.menuIcon} />
      </Touchable>
      <HorizontalScrollView
        data={categories}
        selectedIndex={selectedIndex}
        extraData={selectedIndex}
        keyExtractor={({ categoryCode }, index) => `${categoryCode}-${index}`}
        onScroll={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
          setScrolled(scrolledBy(nativeEvent) >= 1)
        }
        style={styles.strip}
        contentContainerStyle={styles.tabs}
        renderItem={({ item, index }) => {
          // Compared by position, so that of two courses with the same code only one is
          // highlighted.
          const isSelected = index === selectedIndex;
          // Tabs that aren't selected get undefined, which leaves the attribute out altogether.
          return (
            <Touchable
              accessibilityLabel={item.name}
              aria-current={isSelected || undefined}
              onPress={() => onSelectCategory(item, index)}
              style={[styles.tab, isSelected && styles.selectedTab]}
            >
              <Text style={[styles.name, isSelected && styles.selectedName]}>{item.name}</Text>
            </Touchable>
          );
        }}
      />
    </View>
  );
}

/**
 * Each tab has a border, transparent until it is selected, so that selecting one doesn't change
 * its size through the border. The button's zIndex keeps its shadow above the strip that scrolls
 * beside it. A radius of 19 is half the tab's height of 38, which makes the ends round.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    overflow: "hidden",
    backgroundColor: "$whiteColor",
  },
  menu: {
    width: 60,
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$whiteColor",
    zIndex: 1,
  },
  raised: { shadowColor: "#000000", shadowOpacity: 0.12, shadowRadius: 6, elevation: 3 },
  menuIcon: { width: 24, height: 24 },
  strip: { flex: 1 },
  tabs: { alignItems: "center", paddingEnd: "$edgeSpacing" },
  tab: {
    height: 38,
    justifyContent: "center",
    marginEnd: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "transparent",
    borderRadius: 19,
  },
  selectedTab: { borderColor: "$accentColor", backgroundColor: "$softBrandColor" },
  name: { fontSize: 14, color: "$foodSlateGray" },
  selectedName: { fontWeight: "bold", color: "$accentColor" },
});
