/*
 * Draws one group of choices as radio buttons or as checkboxes, depending on whether it takes one
 * answer or several. It holds no state: what is chosen comes in, and a press goes out as the
 * modifier's code for the parent to apply. From the number chosen it derives whether the group is
 * full and whether its minimum is met.
 */
import { View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import { RadioRow } from "../../../../src/kit/RadioRow";
import { Text } from "../../../../src/kit/Text";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { present } from "../../../../src/utils/present";
import type { InstantModifierGroup } from "../../catalog/InstantProductDetails";
import { takesOne } from "../modifierSelection";

interface Props {
  group: InstantModifierGroup;
  /**
   * Codes of this group's modifiers; their number is compared with the group's limits.
   */
  chosen: readonly string[];
  /**
   * Also called for a modifier that is already chosen, so the receiver decides what a second press
   * means.
   */
  onModifierPress: (code: string) => void;
}

/** One question about a product, with its answers. */
export function ModifierGroup({ group, chosen, onModifierPress }: Props) {
  const { title, subtitle, minSelection, maxSelection } = group;
  const isMulti = !takesOne(group);
  // A group that takes one answer is never full, as its other answers must stay open for a change
  // of mind.
  const isFull = isMulti && chosen.length >= maxSelection;
  // Changes the colours of the "required" mark and nothing else. With a minSelection of 2, one
  // choice leaves it as it was and the second settles it; with 0 there is no mark.
  const isSettled = chosen.length >= minSelection;
  // Screen readers hear a group of radio buttons with the title as its name; checkboxes stand for
  // themselves and get neither role nor label.
  return (
    <View
      accessibilityRole={isMulti ? undefined : "radiogroup"}
      accessibilityLabel={isMulti ? undefined : title}
      style={styles.group}
    >
      <View style={styles.line}>
        <Text accessibilityRole="header" allowFontScaling style={styles.title}>
          {title}
        </Text>
        {minSelection > 0 ? (
          <Text style={[styles.required, isSettled && styles.settled]}>{I18n.t("instant_required")}</Text>
        ) : null}
      </View>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      {present(group.modifiers).map(({ modifierCode, title, priceText }) => {
        const isSelected = chosen.includes(modifierCode);
        // In a full group the chosen answers stay active, or nothing could be taken back. With a
        // maxSelection of 2 and two chosen, a third is disabled until one of them is released.
        const isDisabled = isFull && !isSelected;
        // The disabled mark is passed just for a row that can't be pressed; undefined leaves the
        // mark to RadioRow.
        return (
          <RadioRow
            key={modifierCode}
            title={title}
            titleStyle={styles.option}
            isMulti={isMulti}
            isSelected={isSelected}
            isMarkLast
            disabled={isDisabled}
            mark={isDisabled ? ThemeManager.icons.instantCheckboxUncheckedDisabled() : undefined}
            onPress={() => onModifierPress(modifierCode)}
            style={isDisabled && styles.disabled}
          >
            {priceText ? <Text style={styles.price}>{priceText}</Text> : null}
          </RadioRow>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { padding: "$edgeSpacing", borderTopWidth: 8, borderColor: "$instantScreensBGColor" },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: "bold", color: "$instantCTAColor" },
  required: {
    flexShrink: 0,
    overflow: "hidden",
    paddingHorizontal: 8,
    borderRadius: 6,
    fontSize: 12,
    lineHeight: 22,
    fontWeight: "bold",
    color: "$instantPrimaryColor",
    backgroundColor: "$instantFadedBlueColor",
  },
  settled: { color: "#17753A", backgroundColor: "#E3F4E9" },
  subtitle: { marginTop: 2, marginBottom: 4, fontSize: 13, color: "$steelColor" },
  option: { fontSize: 15 },
  price: { fontSize: 14, color: "$steelColor" },
  disabled: { opacity: 0.4 },
});
