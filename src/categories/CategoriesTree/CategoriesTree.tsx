/*
 * Draws a category tree by recursion: an entry with children becomes a branch that renders this
 * component for each of them, any other a radio row. The chosen code and its handler pass down
 * unchanged, while each branch keeps its own open state.
 */
import { useState } from "react";
import { View } from "react-native";
import { I18n } from "../../i18n/I18n";
import { Image } from "../../kit/Image";
import { RadioRow } from "../../kit/RadioRow";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { StyleSheet } from "../../theme/StyleSheet";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { CategoriesUtil, type CategoryNode } from "../CategoriesUtil";

export interface CategoriesTreeProps {
  category: CategoryNode;
  /** The code of the chosen category. */
  selectedCategory?: string;
  selectCategory: (code: string) => void;
  /** The last of its level. */
  lastItem?: boolean;
}

/** An entry of a category tree. A branch opens and closes; its own code is chosen by the first entry inside. */
export function CategoriesTree(props: CategoriesTreeProps) {
  const children = present(props.category.children);
  return children.length > 0 ? <Branch {...props} items={children} /> : <Leaf {...props} />;
}

function Leaf({ category, selectedCategory, selectCategory }: CategoriesTreeProps) {
  const { code = "", name } = category;
  const isSelected = code === selectedCategory;
  return <RadioRow title={name} isSelected={isSelected} isMarkLast onPress={() => selectCategory(code)} />;
}

function Branch(props: CategoriesTreeProps & { items: readonly CategoryNode[] }) {
  const { category, selectedCategory, selectCategory, lastItem, items } = props;
  // Worked out once, at mount: a branch starts open when it or something inside it is chosen. A
  // later choice neither opens nor closes it.
  const [isOpenedBranch, setOpenedBranch] = useState(() =>
    Boolean(selectedCategory && CategoriesUtil.getSelectedCategory(category, selectedCategory)),
  );
  // Keeps the branch's code, so choosing this entry chooses the branch itself. Without children it
  // becomes a leaf; with them it would nest inside itself without end.
  const all = { ...category, children: undefined, name: `${I18n.t("all_in")} ${category.name ?? ""}` };
  // Kitchen with the single child Pans gives two entries, and Pans at index 1 is the last.
  const inside = [all, ...items];
  const { categoryMinus, categoryPlus } = ThemeManager.icons;
  // Closing unmounts the entries, so branches inside lose their state and work it out afresh on
  // reopening.
  return (
    <View>
      <Touchable
        accessibilityLabel={undefined}
        accessibilityState={{ expanded: isOpenedBranch }}
        onPress={() => setOpenedBranch(!isOpenedBranch)}
        style={styles.row}
      >
        <Image source={isOpenedBranch ? categoryMinus() : categoryPlus()} style={styles.toggle} />
        <Text style={styles.name}>{category.name}</Text>
      </Touchable>
      {isOpenedBranch && (
        <View style={[styles.inside, !lastItem && styles.guide]}>
          {inside.map((child, index) => (
            <CategoriesTree
              key={`${child.id_category ?? child.code}-${index}`}
              category={child}
              selectedCategory={selectedCategory}
              selectCategory={selectCategory}
              lastItem={index === inside.length - 1}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The line of inside is transparent but takes up its width, so guide only colours it and the
 * indent stays equal.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 10, minHeight: 44 },
  name: { flex: 1, fontSize: 14, color: "$charcoalGreyColor" },
  toggle: { width: 16, height: 16 },
  inside: { marginStart: 7, paddingStart: 18, borderStartWidth: 1, borderColor: "transparent" },
  guide: { borderColor: "$borderColor" },
});
