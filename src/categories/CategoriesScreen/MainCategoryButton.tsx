/*
 * Draws one entry of the side list as a tab. It holds no state: the parent decides which entry is
 * selected.
 */
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import type { MainCategory } from "../CategoryMenuData";
import { styles } from "./styles";

interface Props {
  category: MainCategory;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * A "bold" category gets the accent colour here; the heavier type is kept for the selected entry.
 */
export function MainCategoryButton({ category, isSelected, onPress }: Props) {
  return (
    <Touchable
      accessibilityLabel={category.name}
      accessibilityRole="tab"
      aria-selected={isSelected}
      onPress={onPress}
      style={[styles.main, isSelected && styles.selectedMain]}
    >
      <Text style={[styles.mainText, isSelected && styles.bold, category.style === "bold" && styles.accent]}>
        {category.name}
      </Text>
    </Touchable>
  );
}
