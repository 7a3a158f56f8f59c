/*
 * Draws one option as a pill that acts as a checkbox. It holds no state: a press only reports the
 * code, and the pill looks selected once the parent passes `isSelected`.
 */
import { Text } from "../../../kit/Text";
import { Touchable } from "../../../kit/Touchable";
import { StyleSheet } from "../../../theme/StyleSheet";

interface Props {
  filterOption: { filter: string; text: string };
  isSelected: boolean;
  onToggleOption: (filter: string) => void;
}

export const MidRollFilterOptions = ({ filterOption, isSelected, onToggleOption }: Props) => (
  <Touchable
    accessibilityLabel={filterOption.text}
    accessibilityRole="checkbox"
    accessibilityState={{ checked: isSelected }}
    onPress={() => onToggleOption(filterOption.filter)}
    style={[styles.pill, isSelected && styles.selected]}
  >
    <Text style={[styles.text, isSelected && styles.selectedText]}>{filterOption.text}</Text>
  </Touchable>
);

/**
 * The radius is half the least height, which makes the ends round. Both states have the same
 * border width, so selecting changes only its colour.
 */
const styles = StyleSheet.create({
  pill: {
    justifyContent: "center",
    minHeight: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: "#DADCE3",
    borderRadius: 18,
    backgroundColor: "$whiteColor",
  },
  selected: { borderColor: "$accentColor" },
  text: { fontSize: 14 },
  selectedText: { fontWeight: "600", color: "$accentColor" },
});
