/*
 * Lays out a store's categories as tiles that wrap into rows below a title, and opens the pressed
 * one within that store. The number in a row is not enforced by the layout: it follows from the
 * tile size, and tiles too wide would wrap early.
 */
import { View } from "react-native";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import type { HTWidgetData } from "../catalog/HTWidgetData";
import { htNavigation } from "../navigation/htNavigation";
import { DeviceWidth, HTSpacing } from "../theme/tokens";
import { HTCategoryItem } from "./HTCategoryItem";
import { HTModuleHeader } from "./HTModuleHeader";

export interface HTCategoryGridProps {
  data: HTWidgetData;
  navigator: ScreenNavigator;
  title?: string;
  storeCode?: string;
}

/** The shelves of a store. */
export function HTCategoryGrid({ data, navigator, title, storeCode }: HTCategoryGridProps) {
  // Only a missing innerSpacing gets the default; a zero is kept and puts the tiles edge to edge.
  const { superCategories = [], numPerRow, innerSpacing: gap = HTSpacing.level4 } = data;
  if (superCategories.length === 0) return null;
  const perRow = numPerRow || 4;
  // Rounded down so that fractions can't add up and push out the last tile. A width of 375 with a
  // gap of 10 and 4 in a row leaves 375 - 20 - 20 - 30 = 305, so each gets 76.
  const size = Math.floor((DeviceWidth - 2 * gap - 20 - (perRow - 1) * gap) / perRow);
  return (
    <View style={styles.grid}>
      <HTModuleHeader title={title} spacing={gap} />
      <View style={styles.tiles}>
        {superCategories.map((category) => (
          <View key={category.superCategoryCode} style={{ marginStart: gap }}>
            <HTCategoryItem
              text={category.title}
              image={category.iconImage}
              size={size}
              onPress={() => htNavigation(navigator).goToStoreCategory(storeCode, category)}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { marginHorizontal: HTSpacing.level2 },
  tiles: { flexDirection: "row", flexWrap: "wrap", rowGap: HTSpacing.level4, marginTop: 10 },
});
