/*
 * Shows the categories as trees in which one can be chosen, and applies the choice through the
 * frame. A press changes a copy of the search held here, and the trees take their mark from that
 * copy. The listing gets it when the apply button asks for it.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { CategoriesTree } from "../../../categories/CategoriesTree";
import type { CategoryNode } from "../../../categories/CategoriesUtil";
import type { ScreenProps } from "../../../navigation/screens";
import { FilterTypes } from "../../../store/statuses";
import { present } from "../../../utils/present";
import type { FilterDetailProps } from "../FilterDetailProps";
import { FilterFrame } from "../FilterFrame";
import { choicesIn, withChoices } from "../searchChanges";

const { CATEGORY } = FilterTypes;

/** The one category that a listing is narrowed to. */
export function FilterCategoryScreen(props: FilterDetailProps & ScreenProps) {
  // Begins with the search that was passed in and then goes its own way, so leaving without
  // applying changes nothing.
  const [search, setSearch] = useState(props.search);
  // Undefined when the search has no category, and then no tree is given one to mark.
  const [selected] = choicesIn(search, CATEGORY);
  const categories = present(props.data as readonly CategoryNode[]);
  return (
    <FilterFrame {...props} isOverlay={false} getSearch={() => search}>
      <ScrollView accessibilityRole="radiogroup" showsVerticalScrollIndicator={false} style={{ flex: 1 }}>
        {categories.map((category, index) => (
          <CategoriesTree
            key={category.id_category ?? category.code}
            category={category}
            selectedCategory={selected}
            selectCategory={(code) => setSearch(withChoices(search, CATEGORY, [code]))}
            lastItem={index === categories.length - 1}
          />
        ))}
      </ScrollView>
    </FilterFrame>
  );
}
