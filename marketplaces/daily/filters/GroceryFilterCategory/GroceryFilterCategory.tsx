/*
 * Lets the customer narrow a search to one category, with the path to it above and the tree below.
 * The chosen code is local state, so a press shows at once, and onSelect tells the caller; a new
 * search object then sets the choice afresh. The path follows from the code, and the last entry of
 * the path decides what the tree shows.
 */
import { useState } from "react";
import { View } from "react-native";
import type { CatalogSearchQuery } from "../../../../src/catalog/CatalogPageData";
import { codesOf } from "../../../../src/catalog/filters/searchChanges";
import { CategoriesUtil, type CategoryNode } from "../../../../src/categories/CategoriesUtil";
import { I18n } from "../../../../src/i18n/I18n";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { GroceryCategoriesTree } from "../../categories/GroceryCategoriesTree";

interface Props {
  /** All categories, in one that holds them. */
  data: readonly CategoryNode[];
  /**
   * Compared by identity, so a new object resets the choice to what it says, even if its contents
   * are the same.
   */
  search: CatalogSearchQuery;
  /** Given the code of one category, or an empty text for all of them. */
  onSelect: (code: string) => void;
}

/** The categories: all of the first level, or those around the chosen one, with the way back above. */
export function GroceryFilterCategory({ data, search, onSelect }: Props) {
  const [root] = data;
  const [known, setKnown] = useState(search);
  // Only the first code counts, and a search without a category gives the empty text.
  const [selected, setSelected] = useState(() => codesOf(search.f?.category)[0] ?? "");
  // Set during rendering and not in an effect, so React starts over before the old choice is shown
  // with the new search. setKnown makes the condition false the next time; without it this would
  // repeat without end.
  if (known !== search) {
    setKnown(search);
    setSelected(codesOf(search.f?.category)[0] ?? "");
  }
  // Stands after the hooks, which React needs in the same order on each render, even when data is
  // empty.
  if (!root) return null;

  const select = (code: string) => {
    setSelected(code);
    onSelect(code);
  };
  // An empty list if nothing is selected or no path is found for the code; the tree then shows the
  // first level.
  const path = (selected && CategoriesUtil.getSelectedCategoryPath(root, selected)) || [];
  const branch = path.at(-1);
  const shown = branch ? [branch] : present(root.children);
  // The row of names starts with the entry for all categories, so it is one longer than path. With
  // a path of two the places are 0, 1 and 2: the first two can be pressed, and 2, equal to
  // path.length, is the current one in plain text. Pressing place 0 selects the empty code, which
  // lifts the choice.
  return (
    <View>
      {selected ? (
        <View style={styles.path}>
          {[{ code: "", name: I18n.t("grocery_all_categories") }, ...path].map(
            ({ code = "", name }, place) =>
              place === path.length ? (
                <Text
                  key={code}
                  allowFontScaling
                  numberOfLines={1}
                  style={styles.current}
                >{`< ${name ?? ""}`}</Text>
              ) : (
                <Touchable
                  key={code}
                  accessibilityLabel={name}
                  onPress={() => select(code)}
                  style={styles.step}
                >
                  <Text allowFontScaling>{place === 0 ? name : `< ${name ?? ""}`}</Text>
                </Touchable>
              ),
          )}
        </View>
      ) : null}
      {shown.map((category, index) => (
        <GroceryCategoriesTree
          key={category.id_category}
          category={category}
          selectedCategory={selected}
          selectCategory={select}
          lastItem={index === shown.length - 1}
        />
      ))}
    </View>
  );
}

/**
 * The width of the current name grows with the text scale, from 125 to 187.5 at 1.5, so larger
 * letters don't cut it off sooner.
 */
const styles = StyleSheet.create({
  path: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
  step: { minHeight: 36, justifyContent: "center" },
  current: { maxWidth: "125 * $textScale", fontWeight: "bold" },
});
