/*
 * Draws a row of tabs, one for the whole aisle and one for each of its shelves, and starts a
 * catalog search when another tab is pressed. Which tab is lit comes from useAhead: the pressed
 * one while isFiltering holds, otherwise the one the listing marks as selected. The props that the
 * row doesn't use itself go on unchanged to GroceryCatalogUtils, together with the chosen
 * category.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { HorizontalScrollView } from "../../../../src/kit/HorizontalScrollView";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import type { CategoryNavigationStructure, GrocerySubCategory } from "../CategoryNavigationStructure";
import { type FilterRequest, GroceryCatalogUtils } from "../GroceryCatalogUtils";
import { useAhead } from "../useAhead";

interface Props
  extends Omit<FilterRequest, "payload">,
    Pick<CategoryNavigationStructure, "mainCategory" | "subCategories"> {
  isFiltering: boolean;
}

/** The shelves of an aisle, and all of it. */
export function GroceryPLPTopFilters({ mainCategory, subCategories, isFiltering, ...request }: Props) {
  const shelves = present(subCategories);
  // When no shelf is marked as selected this is undefined, and the main category takes its place
  // below, so the tab for the whole aisle is lit.
  const [selected, choose] = useAhead(shelves.find(({ isSelected }) => isSelected)?.code, isFiltering);
  if (shelves.length === 0) return null;

  const whole: GrocerySubCategory[] = mainCategory?.code
    ? [{ code: mainCategory.code, name: I18n.t("grocery_whole_aisle") }]
    : [];
  const tabs = [...whole, ...shelves];
  const current = selected ?? mainCategory?.code;
  const select = (code: string) => {
    // The lit tab's goods are shown or already asked for, so pressing it again sends nothing.
    if (code === current) return;
    // The payload names the category alone, so the values of pills are not carried over to another
    // shelf. After a press on "dairy" it is { f: { category: ["dairy"] } }.
    GroceryCatalogUtils.handleFilteringCatalogItems({
      ...request,
      payload: { f: { category: [choose(() => code) ?? code] } },
    });
  };
  return (
    <View style={styles.bar}>
      <HorizontalScrollView
        accessibilityRole="tablist"
        data={tabs}
        extraData={current}
        keyExtractor={({ code }) => code}
        selectedIndex={tabs.findIndex(({ code }) => code === current)}
        contentContainerStyle={styles.row}
        renderItem={({ item: { code, name } }) => {
          const isSelected = code === current;
          return (
            <Touchable
              accessibilityLabel={undefined}
              accessibilityRole="tab"
              aria-selected={isSelected}
              onPress={() => select(code)}
              style={[styles.tab, isSelected && styles.selected]}
            >
              <Text style={[styles.name, isSelected && styles.selectedName]}>{name}</Text>
            </Touchable>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 44, borderBottomWidth: 1, borderColor: "$borderColor" },
  row: { paddingHorizontal: 8 },
  tab: {
    height: 44,
    justifyContent: "center",
    paddingHorizontal: 10,
    borderBottomWidth: 3,
    borderColor: "transparent",
  },
  selected: { borderColor: "$accentColor" },
  name: { fontSize: 14, color: "$groceryShuttleGray" },
  selectedName: { fontWeight: "bold", color: "$blackColor" },
});
