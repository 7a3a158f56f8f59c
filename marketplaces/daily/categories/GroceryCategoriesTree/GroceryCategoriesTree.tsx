/*
 * Draws one category as a radio row, and its children beneath it by rendering itself again for
 * each. The selected code and the callback are handed down unchanged, so the choice lives with the
 * caller while each level keeps only whether it is open.
 */
import { useState } from "react";
import { View } from "react-native";
import type { CategoriesTreeProps } from "../../../../src/categories/CategoriesTree";
import { CategoriesUtil } from "../../../../src/categories/CategoriesUtil";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";

/** An aisle or a shelf to choose. What is inside opens with the choice, and stays open. */
export function GroceryCategoriesTree(props: CategoriesTreeProps) {
  const { category, selectedCategory, selectCategory, lastItem } = props;
  const { code = "", name, count } = category;
  const children = present(category.children);
  // Worked out once, when the row first appears: it starts open if the selected category is found
  // from here on down. A selection that changes later from outside doesn't open it.
  const [isExpanded, setExpanded] = useState(() =>
    Boolean(selectedCategory && CategoriesUtil.getSelectedCategory(category, selectedCategory)),
  );
  const isSelected = code === selectedCategory;
  const { radio2CheckedGreen, radio2UncheckedGreen } = ThemeManager.icons;
  // Opens and never closes, so pressing an open row again only repeats the selection. A category
  // with children can be chosen itself, but its name turns bold only when it has none.
  const select = () => {
    setExpanded(true);
    selectCategory(code);
  };
  return (
    <View>
      <RadioRow
        isSelected={isSelected}
        mark={isSelected ? radio2CheckedGreen() : radio2UncheckedGreen()}
        title={name}
        titleStyle={[styles.name, isSelected && children.length === 0 && styles.chosen]}
        onPress={select}
        style={styles.row}
      >
        <Text allowFontScaling style={styles.count}>
          {count}
        </Text>
      </RadioRow>
      {isExpanded && children.length > 0 ? (
        <View style={[styles.inside, !lastItem && styles.guide]}>
          {children.map((child, index) => (
            <GroceryCategoriesTree
              key={child.id_category ?? child.code}
              category={child}
              selectedCategory={selectedCategory}
              selectCategory={selectCategory}
              lastItem={index === children.length - 1}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

/**
 * The border beside the children is there even when transparent, so the indent is the same with or
 * without a visible guide. The last sibling draws none, as nothing follows for the line to lead
 * to.
 */
const styles = StyleSheet.create({
  row: { minHeight: 44, paddingVertical: 10 },
  name: { fontSize: "$increasedBaseFont", fontWeight: "400", color: "$charcoalGreyColor" },
  chosen: { fontWeight: "bold" },
  count: { fontSize: "$increasedBaseFont", color: "$charcoalGreyColor" },
  inside: { marginStart: 10, paddingStart: 16, borderStartWidth: 1, borderColor: "transparent" },
  guide: { borderColor: "$lightGrayColor" },
});
