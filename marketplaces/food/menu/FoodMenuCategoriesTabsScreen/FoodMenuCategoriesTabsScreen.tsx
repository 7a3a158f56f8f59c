/*
 * Shows the categories of a menu in a sheet, each with its number of dishes, and reports the one
 * that is tapped. The sheet's props and the function that closes it come from the same useSheet
 * call, so closing acts on this very overlay. The title stands outside the scrolling list and
 * stays in place while the rows move under it. The only state kept here is whether the list has
 * left its top.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { SafeArea } from "../../../../src/device/SafeArea";
import { I18n } from "../../../../src/i18n/I18n";
import { Overlay, useSheet } from "../../../../src/kit/Overlay";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import type { FoodMenuCategoryData } from "../../FoodMenuData";

export interface FoodMenuCategoriesTabsScreenProps extends ScreenProps {
  categories: readonly FoodMenuCategoryData[];
  /**
   * Without it, no category that has a code is marked.
   */
  selectedCategoryCode?: string;
  /**
   * The index is the position in the categories as passed in, which tells two entries with the
   * same code apart.
   */
  onSelectCategory: (category: FoodMenuCategoryData, index: number) => void;
}

/** The courses of a menu with the number of their dishes. */
export function FoodMenuCategoriesTabsScreen(props: FoodMenuCategoriesTabsScreenProps) {
  const { navigator, categories, selectedCategoryCode, onSelectCategory } = props;
  const { sheet, close } = useSheet();
  // Set on each scroll event, but React draws again only when the value flips, so a long scroll
  // costs little.
  const [isScrolled, setScrolled] = useState(false);
  // The choice is reported before the sheet is asked to close, so the caller hears of it without
  // waiting for the closing.
  const select = (category: FoodMenuCategoryData, index: number) => {
    onSelectCategory(category, index);
    close();
  };
  return (
    <Overlay
      scrollsItself
      {...sheet}
      navigator={navigator}
      accessibilityLabel={I18n.t("food_menu_categories")}
      contentContainerStyle={styles.sheet}
      closeButtonStyle={styles.close}
    >
      {() => (
        <>
          <View style={[styles.header, isScrolled && styles.raised]}>
            <Text accessibilityRole="header" style={styles.title}>
              {I18n.t("food_menu_categories")}
            </Text>
          </View>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}
            style={styles.list}
            contentContainerStyle={styles.content}
          >
            {categories.map((category, index) => {
              // Compares codes, not positions, so entries that share the selected code are all
              // marked. The row's key adds the index for the same reason: codes alone could
              // repeat.
              const isSelected = category.categoryCode === selectedCategoryCode;
              return (
                <Touchable
                  key={`${category.categoryCode}-${index}`}
                  accessibilityLabel={undefined}
                  aria-current={isSelected || undefined}
                  onPress={() => select(category, index)}
                  style={[styles.row, index === categories.length - 1 && styles.lastRow]}
                >
                  <Text style={[styles.name, isSelected && styles.selected]}>{category.name}</Text>
                  <Text style={styles.count}>{present(category.items).length}</Text>
                </Touchable>
              );
            })}
          </ScrollView>
        </>
      )}
    </Overlay>
  );
}

/**
 * Order matters where styles are joined: lastRow follows row to remove its line, and raised sets
 * its own offset after spreading the shared shadow. The header's zIndex and white ground keep its
 * shadow above the list and the rows hidden behind it. The list grows with its rows up to half the
 * screen's height and scrolls from there.
 */
const styles = StyleSheet.create({
  sheet: { borderTopStartRadius: 14, borderTopEndRadius: 14 },
  close: { top: -43 },
  header: {
    padding: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$foodLightBlueColor",
    backgroundColor: "$whiteColor",
    zIndex: 1,
  },
  raised: { ...ThemeManager.styles.shadow(0.08), shadowOffset: { width: 1, height: 4 } },
  title: { fontSize: "$appFontTitleSmall", fontWeight: "bold", color: "$foodChineseBlack" },
  list: { maxHeight: "0.5 * $screenHeight" },
  content: { paddingBottom: () => (SafeArea.isRequired() ? "$safeAreaBottomSpacing" : "$edgeSpacing") },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    marginHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$foodLightBlueColor",
  },
  lastRow: { borderBottomWidth: 0 },
  name: { flex: 1, fontSize: "$appFontSubhead", color: "$foodChineseBlack" },
  selected: { ...ThemeManager.styles.semiboldTextStyle(), color: "$pinkColor" },
  count: { fontSize: "$appFontCallout", color: "$foodSlateGray" },
});
